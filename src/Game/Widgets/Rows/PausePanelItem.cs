namespace Tobrellan.Game;

/// <summary>A booster in the pause: what is chosen is used when the level goes on.</summary>
public class PausePanelItem : BoosterRow
{
    public bool propReadyToUse => IsChosen;

    public bool ReadyToUse() => propReadyToUse;
    public int GetPropID() => ItemID;

    protected override void ShowAvailable()
    {
        if (PropManager.GetPropStatus(ItemID))
            ShowChosen(true);
        else
            ShowStock(Owned >= 1);
    }

    public override void OnAddItemBtnClick()
    {
        DataAnalysis.shopEnterSource = EShopEnterSource.INGAME_PAUSE_BOOST;
        OfferPurchase(Price, QuickBuyType.FromPauseGame);
    }

    public void PausePropQuickBuyRefresh() => ShowPurchase();

    public void MesShow() => ShowMessage();
}
