/*
 * A window that keeps its gift items in an array, empty until one is assigned.
 */
namespace Tobrellan.Game;

[Pending]
public partial class GameFailGiftShopPanel : WinBase
{
    public GameFailGiftItem[] GiftItems = [];

    public void PurchaseComplete(bool isSuccess) { }
    public void ReturnWaitfinishPanel(bool isBuySuccess) { }
    public int GetTargetIndex() => 0;
}
