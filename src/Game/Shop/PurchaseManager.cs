namespace Tobrellan.Game;

[Pending]
public partial class PurchaseManager : Component
{
    public static float GetProductPriceByProductID(string productId) => -1;
}
