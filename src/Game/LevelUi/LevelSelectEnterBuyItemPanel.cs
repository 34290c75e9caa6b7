namespace Tobrellan.Game;

[Pending]
public partial class LevelSelectEnterBuyItemPanel : WinBase
{
    public int StoreID;
    public int ItemID;
    public int ItemCount;
    public int ItemCost;
    public bool IsOpenPromptPanel;

    public void FillInfo(int StoreID, int ItemID, int ItemCount, int ItemCost)
    {
        this.StoreID = StoreID;
        this.ItemID = ItemID;
        this.ItemCount = ItemCount;
        this.ItemCost = ItemCost;
    }
}
