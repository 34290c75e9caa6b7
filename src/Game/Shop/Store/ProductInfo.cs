/*
 * Carries one product's shop data and scene object, without logic.
 */
namespace Tobrellan.Game;

public class ProductInfo
{
    public string? productID;
    public float productPrice;
    public int bundleTextID;
    public ConfigureTable.StoreInfo? storeInfo;
    public SceneObject? trans;
}
