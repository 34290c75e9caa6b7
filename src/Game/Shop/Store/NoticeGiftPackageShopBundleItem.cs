namespace Tobrellan.Game;

/// <summary>The special offer's card in the shop. Each time that the offer comes back, it holds more.</summary>
public class NoticeGiftPackageShopBundleItem : ShopBundlesItem
{
    // From the template
    public Label DiscountText = null!, NormalPriceText = null!;
    public Countdown LeftTime = null!;

    public NoticeGiftPackProduct noticeGiftPackPack => NoticeGiftPackItem.Current;

    public override void Fill(float width)
    {
        var pack = noticeGiftPackPack;
        treasureId = pack.BundleId;
        DiscountText.Text = NoticeGiftPackItem.GetDiscountText();
        PurchaseManager.GetProductPriceAndText(pack.ProductId, out _, out var price);
        NormalPriceText.Text = StoreClient.PriceText(price * pack.Discount / 100);
        base.Fill(width);
    }
}
