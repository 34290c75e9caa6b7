/*
 * Handles the diamond packs' side of a shop card. ShowDiamonds draws the amounts, and BuyDiamonds
 * hands the purchase to the store, which answers later through BuyDiamondsResult. That grants the
 * goods first, then redraws the card and returns to the quick purchase dialog or prepares the
 * shop's animation. Because double diamonds may start or stop in between, isBuyingDoubleDiamond
 * holds the state from the tap until the answer.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// A pack of diamonds. The first of each size brings more, and all bring twice as many while double diamonds last.
public partial class MallItem
{
    const int FirstTimeText = 200423, DoubledText = 206690;

    // From the template
    public Label? NormalDiamonT, FirstDiamonT, SaveTxt, SaleOffTxt;
    public SceneObject? doubleDiamondGo, NoAds;
    public Image? Gift;

    public bool isDoubleDiamond;
    public bool isBuyingDoubleDiamond;   // as it was when the player tapped the price

    public bool isFirstBuy => !PlayerRuntimeData.GetShopFirstBuy(Info.id);

    bool HasGift => Info.giftId != 0 && Info.giftCount != 0;

    public void StopDoubleDiamond() => SetDoubleDiamondState(false);

    public void SetDoubleDiamondState(bool state)
    {
        isDoubleDiamond = state;
        RefreshItem();
    }

    public void CheckAndRefreshNoAdsIcon() => NoAds?.Shown = Info.noAD > 0 && !PlayerRuntimeData.GetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds);

    /// <summary>
    /// Doubling replaces the first-time bonus and isn't added to it. A pack of 100 with a bonus of
    /// 20 brings 200 while doubled, 120 the first time and 100 after that.
    /// </summary>
    int Extra(bool isDoubled) => isDoubled ? Info.itemCount : isFirstBuy ? Info.bonus : 0;

    void ShowDiamonds()
    {
        var extra = Extra(isDoubleDiamond);
        ItemImg.Get<GoodsPicture>()!.Show(LevelIcons.Prop(Info.picId));
        Gift!.Object.Parent!.Shown = HasGift;
        Gift.Sprite = HasGift ? LevelIcons.Prop(Info.giftId) : null;
        NormalDiamonT!.Text = SaleOffTxt!.Text = $"{Info.itemCount}";
        FirstDiamonT!.Text = $"{Info.itemCount + extra}";
        // The extra as a whole percentage, rounded down: 25 on top of 60 shows 41%. Max keeps an
        // empty pack from dividing by zero.
        SaveTxt!.Text = string.Format(Text(isDoubleDiamond ? DoubledText : FirstTimeText), $"{extra * 100 / Math.Max(1, Info.itemCount)}%");
        FirstDiamonT.Object.Shown = extra > 0;
        NormalDiamonT.Object.Shown = extra == 0;
        doubleDiamondGo!.Shown = isDoubleDiamond;
        PurchaseManager.RefreshBtnPriceText(CostTxt, mAppleProductID);
        CheckAndRefreshNoAdsIcon();
    }

    void BuyDiamonds()
    {
        if (PurchaseManager.IsBuying || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        DoubleDiamondDataMgr.Instance.IsBuyDoubleDiamond = isBuyingDoubleDiamond = isDoubleDiamond;
        PlayerRuntimeData.SetCurPurchesInfo("Diamon", PurchaseManager.GetProductPriceByProductID(mAppleProductID));
        PurchaseManager.Instance.OnPurchaseClicked(mAppleProductID, BuyDiamondsResult, false, ItemImg, TitleTxt.Text, HasGift ? Gift : null);
    }

    public void BuyDiamondsResult(bool isSuccess, string buyInfo, int treasureID)
    {
        // Granted before the test for a destroyed card, so the player gets the goods even if the
        // shop was closed meanwhile. After a failure 0 stands for nothing sold.
        var diamonds = isSuccess ? Grant() : 0;
        DoubleDiamondDataMgr.Instance.IsBuyDoubleDiamond = isBuyingDoubleDiamond = false;
        if (this == null)
            return;
        RefreshItem();
        Shop?.RefreshAllDiamondItemAdsIcon();
        // Once something was bought, a later failure doesn't clear this.
        Shop?.IsConsumed |= isSuccess;
        // The quick purchase dialog gets its answer after a failure too; the shop's own animation
        // waits until the result dialog is closed.
        if (PurchaseItemDialog.sIsPurchasing)
            BackToQuickBuy(diamonds);
        else if (isSuccess)
            UIManager.GetExistencePanelByName<BuyResultDialog>("BuyResultDialog")?.SetCloseCallBackAct(() => ShowBought(diamonds));
    }

    int Grant()
    {
        // Summed before the first purchase is recorded below, since Extra depends on isFirstBuy.
        var diamonds = Info.itemCount + Extra(isBuyingDoubleDiamond);
        PlayerRuntimeData.AddItem2PurchesInfo();
        // A doubled purchase leaves the first-time bonus for later.
        if (!isBuyingDoubleDiamond)
            PlayerRuntimeData.SetShopFirstBuy(Info.id % StoreInfoTable.CategoryMask, true);
        PropManager.GetPlayerDiamons(diamonds);
        if (HasGift)
            PropManager.AddProp(Info.giftId, Info.giftCount, true);
        PlayerRuntimeData.Save();
        return diamonds;
    }

    void ShowBought(int diamonds)
    {
        Shop?.PlayBuyItemAnim((int)EProp.EP_PropDiamonds, diamonds, Object);
        if (HasGift)
            Shop?.PlayBuyItemAnim(Info.giftId, 1, Object);
        Shop?.CheckAutoBuyItem();
        Global.BeginJumpNum(RewardType.Diamond);
    }

    static void BackToQuickBuy(int diamonds)
    {
        // Failure arrives here as 0 diamonds. It closes the shop, while a sale lets the shop go on
        // with its automatic purchase.
        var isSold = diamonds > 0;
        var dialog = UIManager.GetExistencePanelByName<PurchaseItemDialog>("PurchaseItemDialog");
        if (isSold)
            Shop?.CheckAutoBuyItem();
        else
            Shop?.Close();
        PurchaseItemDialog.sPurchasingStatus = isSold;
        dialog?.UpdateInfo(isSold ? 1 : 0);
        if (!isSold)
            return;
        // Left for the dialog's closing, so the diamonds fly and the number jumps only then.
        dialog?.AddCloseAniFlyItem((int)EProp.EP_PropDiamonds, diamonds);
        dialog?.ADDCloseAction(static () => Global.BeginJumpNum(RewardType.Diamond));
    }
}
