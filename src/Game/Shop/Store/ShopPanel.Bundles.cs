/*
 * Fills the bundle page and carries a bundle from tap to delivery. FillInfo rebuilds BundleList
 * from the product ids, and FillBundle sizes each card and wires its price button to BuyBundle.
 * That method locks the page with BundleIsBuying, notes the double diamonds and the treasure of
 * that moment, and hands the store a callback. OnBundleBoughtResult unlocks the page, delivers
 * what was sold and draws the page again.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The page of bundles: four that are always there, and the special offer while it runs.
public partial class ShopPanel
{
    public const int contGiftActivityID = 100008;
    public const int constBundleID = 100011;

    const float PageWidth = 2100, CardGap = 24;

    /// <summary>
    /// Pairs by position with BundleTextID, so a new product needs an entry at the same place in
    /// both; Zip drops what has no partner.
    /// </summary>
    public static readonly string[] BundleID = ["offer1b", "bundle4a", "bundle3", "bundle2", "bundle1"];
    public static readonly int[] BundleTextID = [500007, 500004, 500003, 500002, 500001];

    public List<ProductInfo> BundleList = [];
    public bool BundleIsBuying;
    public bool isBuyingDoubleDiamond;   // as it was when the player tapped the price
    public bool isNeedSendBundlesRecord;
    public string curBundleID = "";

    static bool IsOfferOn => CDManager.Data<ActivityInfoTable>().isCurrentActivity(constBundleID);

    static string RowOf(string product) => product == PurchaseManager.contProductBundle4 ? "bundle4" : product;

    public void FillInfo()
    {
        BundleList.Clear();
        foreach (var (product, name) in BundleID.Zip(BundleTextID))
        {
            var row = BundleContent.Child(RowOf(product))!;
            row.Shown = product != PurchaseManager.contProductoffer1b || IsOfferOn;
            if (row.Shown)
                BundleList.Add(new ProductInfo { trans = row, productID = product, productPrice = PurchaseManager.GetProductPriceByProductID(product), bundleTextID = name });
        }
        foreach (var bundle in BundleList)
            FillBundle(bundle);
        RefreshAllDiamondItemAdsIcon();
    }

    void FillBundle(ProductInfo bundle)
    {
        var card = bundle.trans!.Get<ShopBundlesItem>()!;
        // The shown cards share the width: five get 2100 / 5 - 24 = 396 each, four get 501.
        card.Fill(width: PageWidth / BundleList.Count - CardGap);
        card.SetDoubleDiamondState(isDoubleDiamond);
        PurchaseManager.RefreshBtnPriceText(card.BoughtBtn, bundle.productID!);
        // FillInfo runs again and again on the same cards; without this, each run would add one
        // more handler that holds an outdated ProductInfo.
        card.BoughtBtn.Click.Clear();
        card.BoughtBtn.Click.Add(() => BuyBundle(bundle, card));
        if (card is not NoticeGiftPackageShopBundleItem offer)
            return;
        offer.LeftTime.Over.Clear();
        offer.LeftTime.Ask(static () => PlayerRuntimeData.sLocalActMag.GetActivityRemainSec(ELocalActType.ELAT_NoticeGiftDialog), Common.GetActivityRemainTimeTxt);
        // When the time is up the page is built again, and IsOfferOn decides anew whether the
        // offer keeps its row.
        offer.LeftTime.Over.Add(FillInfo);
    }

    void ReportBundles()
    {
        if (!isNeedSendBundlesRecord)
            return;
        // Fill sets the flag, so the bundles are reported once per opening, however often the
        // player turns to this page.
        isNeedSendBundlesRecord = false;
        foreach (var product in BundleID)
            DataAnalysis.RecordGiftShow(RowOf(product), "BundlesShop");
    }

    void BuyBundle(ProductInfo bundle, ShopBundlesItem card)
    {
        if (BundleIsBuying || Common.OpenCommNetErrorDialog())
            return;
        VoiceManager.PlayTouch(true);
        PurchaseItemDialog.Drop();
        (BundleIsBuying, curBundleID) = (true, bundle.productID!);
        // Kept from the tap, because the double time may run out before the store answers.
        DoubleDiamondDataMgr.Instance.IsBuyDoubleDiamond = isBuyingDoubleDiamond = isDoubleDiamond;
        PlayerRuntimeData.SetCurPurchesInfo("Bundle", bundle.productPrice);

        // The special offer may change while the store asks: the player gets the one that he saw.
        var treasure = card.treasureId;
        PurchaseManager.Instance.OnPurchaseClicked(curBundleID, (isSold, product, _) => OnBundleBoughtResult(isSold, product, treasure), false, card.giftImg, LanguageManager.Instance.GetText(bundle.bundleTextID));
    }

    public void OnBundleBoughtResult(bool isSucc, string info, int treasureID)
    {
        // Read before the next line clears it.
        var factor = isBuyingDoubleDiamond ? 2 : 1;
        BundleIsBuying = isBuyingDoubleDiamond = DoubleDiamondDataMgr.Instance.IsBuyDoubleDiamond = false;
        if (!isSucc)
            return;
        IsConsumed = true;
        if (info == PurchaseManager.contProductoffer1b)
            PlayerRuntimeData.RechargeGift(EBoughtGiftType.EBGT_Notice);
        PlayerRuntimeData.AddItem2PurchesInfo();
        DataAnalysis.RecordJoinActivity(contGiftActivityID);
        // With factor 2, 500 diamonds become 1000, while other goods in the same bundle keep their
        // count.
        PackSale.Deliver(PackSale.ContentsOf(treasureID).ConvertAll(goods => goods.IsDiamonds ? goods with { Count = goods.Count * factor } : goods));
        // The panel can be gone when the answer comes; the goods are handed over by then, and just
        // the redraw is left out.
        if (this == null)
            return;
        FillInfo();
        CheckDoubleDiamondState();
    }
}
