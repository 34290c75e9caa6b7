/*
 * Answers like a store that is never ready: no titles, no price texts, and a price of -1 or 0. A
 * purchase fails at once, and a seller that passes a callback is answered before OnPurchaseClicked
 * returns.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PurchaseManager : Component
{
    public static float GetProductPriceByProductID(string productId) => -1;
    public static bool isInitialized => false;

    public bool CheckInitialized() => false;

    public static void GetProductPriceAndText(string productId, out string priceTxt, out decimal price)
    {
        priceTxt = "";
        price = 0;
    }

    public static string GetProductTitleByProductID(string productId) => "";
    public static void RefreshBtnPriceText(Button buyButton, string productId) { }
    public void OnPurchaseClicked(string productId, PurchaseCompleteDelegate? callback, bool isBanDialog = false, Image? needbuyImg = null, string needbuyName = "", Image? giftImg = null) => callback?.Invoke(false, "", 0);
    public delegate void PurchaseCompleteDelegate(bool isSuccess, string info, int treasureID);
}
