namespace Tobrellan.Game;

/// <summary>The special offer in its four gears. Its discount is what it is worth, in per cent of its price.</summary>
public class NoticeGiftPackItem : Singleton<NoticeGiftPackItem>
{
    const int WorthText = 201469;

    public static readonly List<NoticeGiftPackProduct> ProductIds = [Gear(250, 8101169), Gear(500, 8101170), Gear(750, 8101171), Gear(900, 8101172)];

    public static NoticeGiftPackProduct Current => ProductIds[Math.Clamp(PlayerRuntimeData.GetNotictGiftPackGear(), 0, ProductIds.Count - 1)];

    public static int GetNoticeGiftPackBundleId() => Current.BundleId;
    public static int GetNoticeGiftPackDiscount() => Current.Discount;
    public static string GetDiscountText() => PlayerRuntimeData.GetNotictGiftPackGear() == -1 ? "" : string.Format(LanguageManager.Instance.GetText(WorthText), Current.Discount);

    static NoticeGiftPackProduct Gear(int worth, int treasure) => new() { ProductId = PurchaseManager.contProductoffer1b, Discount = worth, BundleId = treasure };
}
