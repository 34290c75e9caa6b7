namespace Tobrellan.Game;

/// <summary>A tray of equal portions: it is filled whole and emptied one by one.</summary>
public class MultiplePlateManager(Stock stock, SceneObject tray)
{
    public int currentCount => stock.Count;
    public int maxCount => stock.Capacity;

    public void AddProduct() => stock.Fill();
    public void ReduceProduct() => stock.Take();
    public bool IsEmpty() => stock.IsEmpty;
    public bool IsFull() => stock.IsFull;
    public SceneObject GetProductTrans() => tray;
}
