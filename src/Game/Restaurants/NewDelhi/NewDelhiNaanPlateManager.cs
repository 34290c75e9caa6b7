namespace Tobrellan.Game;

/// <summary>The basket that one baking fills with naan.</summary>
public class NewDelhiNaanPlateManager(Stock stock, SceneObject basket) : MultiplePlateManager(stock, basket)
{
    public void AddNaan() => AddProduct();
    public void ReduceNaan() => ReduceProduct();
    public SceneObject GetNaanTrans() => GetProductTrans();
}
