namespace Tobrellan.Game;

/// <summary>An arrow on the lane that lights up while its runner dashes over it.</summary>
public class FruitRunFlashArrowCtr : Component
{
    // From the template
    public FruitRunPlayerCtr target = null!;
    public SceneObject flashIm = null!;

    bool canCheck;

    public void StartCheck() => canCheck = true;

    public void StopCheck()
    {
        canCheck = false;
        flashIm.Shown = false;
    }

    public override void OnFrame()
    {
        if (canCheck)
            flashIm.Shown = MathF.Abs(Object.FromWorldPoint(target.Object.Position).X) < Object.Box!.Size.X / 2;
    }
}
