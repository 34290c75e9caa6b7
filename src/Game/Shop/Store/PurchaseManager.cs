namespace Tobrellan.Game;

[Pending]
public partial class PurchaseManager : Component
{
    /// <summary>In dollars. Without any, the store is not ready; stages and tests put some in.</summary>
    public static Dictionary<string, decimal> Prices = [];
    public static bool Pays;

    public static PurchaseManager Instance => World.First<PurchaseManager>() ?? new SceneObject(nameof(PurchaseManager)).Add<PurchaseManager>();
    public static bool isInitialized => Prices.Count > 0;

    public static float GetProductPriceByProductID(string productId) => (float)Prices.GetValueOrDefault(productId, -1);
    public bool CheckInitialized() => isInitialized;

    public static void GetProductPriceAndText(string productId, out string priceTxt, out decimal price) =>
        priceTxt = Prices.TryGetValue(productId, out price) ? FormattableString.Invariant($"${price}") : "";

    public static string GetProductTitleByProductID(string productId) => "";
    public static void RefreshBtnPriceText(Button buyButton, string productId) { }
    public void OnPurchaseClicked(string productId, PurchaseCompleteDelegate? callback, bool isBanDialog = false, Image? needbuyImg = null, string needbuyName = "", Image? giftImg = null) => callback?.Invoke(Pays && Prices.ContainsKey(productId), "", 0);
    public delegate void PurchaseCompleteDelegate(bool isSuccess, string info, int treasureID);
}
