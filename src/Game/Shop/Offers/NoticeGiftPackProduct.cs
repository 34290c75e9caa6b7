/*
 * Holds the product, discount and bundle of one gear for NoticeGiftPackItem.
 */
namespace Tobrellan.Game;

public class NoticeGiftPackProduct
{
    public string ProductId = "";
    public int Discount;
    public int BundleId;
}
