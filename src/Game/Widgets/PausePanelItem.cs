namespace Tobrellan.Game;

/// <summary>A booster in the pause: what is chosen is used when the level goes on.</summary>
public partial class PausePanelItem : SelectPanelItem
{
    public bool propReadyToUse => IsUsed && !IsWorking;

    bool IsWorking => PropManager.GetPropStatus(itemID);

    public bool ReadyToUse() => propReadyToUse;
    public int GetPropID() => itemID;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (!IsWorking)
            return;
        SelectItemOnClick();   // works already: ticked for good
        Get<Button>()?.Click.Clear();
        if (LockTxt is not null)
            LockTxt.Object.Shown = false;
    }

    public void PausePropQuickBuyRefresh() => SelectPropQuickBuyRefresh();
}
