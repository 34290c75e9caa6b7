/*
 * Answers the hub as if no sale pack existed: the list is empty and no panel is due.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RemoteGiftManager : Singleton<RemoteGiftManager>
{
    public void AddGift(DmSaveData.SalePackData packData) { }
    public bool CheckIfNeedAutoShowGiftPanel() => false;

    // What the hub asks
    public List<DmSaveData.SalePackData> GetAllSalePackTempInfo() => [];
    public void OpenGiftPanel(string name) { }
}
