/*
 * Sells one pack for a limited time. Fill takes the current pack and shows its contents, price and
 * time; the purchase and the delivery then use that same pack. OnBoughtResult records a successful
 * purchase before it delivers, and that record stops BuyNoticeGiftPack from selling again.
 */
namespace Tobrellan.Game;

/// <summary>The special offer. Each time that it runs out unbought, it comes back with more in it.</summary>
public class NoticeGiftDialog : OfferPanel
{
    public const int ActivityId = 100011;

    const int NameText = 500007;

    // From the template
    public PackBoard Board = null!;
    public Image BuyImage = null!;

    // As it was shown: the gear may move on while the dialog is open.
    NoticeGiftPackProduct pack = new();

    public override void Init()
    {
        base.Init();
        Board.BuyBtn.Click.Add(BuyNoticeGiftPack);
        Board.TimeText?.Over.Add(() => Board.BuyBtn.Usable = false);
    }

    protected override void Fill()
    {
        pack = NoticeGiftPackItem.Current;
        Board.ShowContents(PackSale.ContentsOf(pack.BundleId));
        // The saving is worked out once ShowPrice has succeeded, as Find must give a product here.
        // A price of 10 with a discount of 30 gives 3.
        if (Board.ShowPrice(pack.ProductId, discount: 0))
            Board.ShowSaving(StoreClient.PriceText(StoreClient.Find(pack.ProductId)!.Price * pack.Discount / 100), NoticeGiftPackItem.GetDiscountText());
        SetLeftTimeUpdate();
    }

    public void SetLeftTimeUpdate()
    {
        // The remaining seconds are turned into a fixed end once, and the countdown measures
        // against that.
        var end = Global.GetServerTimeUtc().AddSeconds(PlayerRuntimeData.sLocalActMag.GetActivityRemainSec(ELocalActType.ELAT_NoticeGiftDialog));
        Board.ShowTime(() => HubEntries.Until(end));
        // The countdown's end turns the button off, so each fill has to turn it on again.
        Board.BuyBtn.Usable = true;
    }

    public void BuyNoticeGiftPack()
    {
        if (!PlayerRuntimeData.IsRechargedGift(EBoughtGiftType.EBGT_Notice) && !CommonDefine.Common.OpenCommNetErrorDialog())
            PurchaseManager.Instance.OnPurchaseClicked(pack.ProductId, OnBoughtResult, false, BuyImage, Text(NameText));
    }

    public void OnBoughtResult(bool isSucc, string info, int treasureID)
    {
        // A failed purchase leaves the dialog open to try again.
        if (!isSucc)
            return;
        PlayerRuntimeData.RechargeGift(EBoughtGiftType.EBGT_Notice);
        PackSale.Deliver(PackSale.ContentsOf(pack.BundleId), Close);
    }
}
