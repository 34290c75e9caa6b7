namespace Tobrellan.Game;

/// <summary>Counts what a curry pot is still good for, and scrubs it. The fire is out meanwhile.</summary>
public class CurryRicePotBrush : PotBrush
{
    public override void OnCreate()
    {
        base.OnCreate();
        useNum = maxUseNum;
    }

    /// <param name="needShow">Seen again when the pot is clean.</param>
    public bool CleanPot(SceneObject? needShow)
    {
        changeStainsObjState(false);
        return AddSlotToTarget(() =>
        {
            useNum = maxUseNum;
            needShow.Live()?.Shown = true;
        });
    }
}
