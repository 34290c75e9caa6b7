/*
 * Holds one gift offer in plain public fields, with an empty name and zero numbers until they are
 * set.
 */
namespace Tobrellan.Game;

[Pending]
public partial class GameFailGiftItem : Component
{
    public string productName = "";
    public int treasureId;
    public int discount;
    public Action<bool>? purchaseCompleteCB;

    public void FillInfo(ProductInfo baseInfo, Action<bool>? callback) { }
    public void FillInfo(int treasureId, string productName, Action<bool>? callback) { }
}
