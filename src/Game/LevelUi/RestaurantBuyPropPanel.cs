/*
 * Holds one purchase offer: FillInfo replaces store, item, count and cost together, so nothing of
 * an earlier offer stays behind.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RestaurantBuyPropPanel : WinBase
{
    public int StoreID;
    public int ItemID;
    public int ItemCount;
    public int ItemCost;

    public void FillInfo(int StoreID, int ItemID, int ItemCount, int ItemCost)
    {
        this.StoreID = StoreID;
        this.ItemID = ItemID;
        this.ItemCount = ItemCount;
        this.ItemCost = ItemCost;
    }

    public void EnterBuyBtnClick() { }
}
