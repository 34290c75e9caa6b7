namespace Tobrellan.Game;

/// <summary>Shows what is being poured into a cup: its clips are named by the looks of the foods.</summary>
public class UniContainerAnimCtrl : Component
{
    public ClipPlayer Pours = null!;   // from the scene

    public void PlayAddSlotAnim(string food)
    {
        if (!Pours.Has(food))
            return;
        Pours.Object.Shown = true;
        Pours.Play(food, 1, () => Pours.Object.Shown = false);
        Pours.Advance(0);
    }
}
