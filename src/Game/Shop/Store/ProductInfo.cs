namespace Tobrellan.Game;

public class ProductInfo
{
    public string? productID;
    public string? productPrice;
    public int bundleTextID;
    public ConfigureTable.StoreInfo? storeInfo;
    public SceneObject? trans;
}
