namespace Tobrellan.Game;

/// <summary>Buy, come back, get the gift: three pictures, one after another.</summary>
public class GrowthPackageHelpPanel : Component
{
    // From the template
    public List<SceneObject> Steps = [];

    public void Open()
    {
        Object.Shown = true;
        Tweens.Kill(Object);
        var line = Tweens.Line(Object);
        foreach (var step in Steps)
        {
            step.LocalScale = Vector3.Zero;
            line.Then(step.ScaleTo(1, 0.3).Ease(Ease.OutBack));
        }
    }

    public void Close()
    {
        Tweens.Kill(Object);
        Object.Shown = false;
    }
}
