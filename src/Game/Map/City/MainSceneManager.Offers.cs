/*
 * Puts offers before the player on arrival, provided that buying is possible at all. The notice
 * gift is checked and queued here, while RemoteGiftManager decides about its own panels.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// Offers that open by themselves on arrival.
public partial class MainSceneManager
{
    internal static bool CanSell => PurchaseManager.IsInitialized() && CheckNetwork.Check();

    public void CheckAutoShowNoticeGiftDialog()
    {
        const string panel = nameof(NoticeGiftDialog);
        if (!CanSell || !CDManager.Data<ActivityInfoTable>().isCurrentActivity(NoticeGiftDialog.ActivityId))
            return;
        // Holds back an offer that had its turn or is open now.
        if (!Global.Instance.GetCanAutoShowNoticeDialog(EBoughtGiftType.EBGT_Notice) || UIManager.CheckPanelOpeningByName(panel))
            return;
        Queue(panel, new UIParam().SetSingParam("type", 0));
        DataAnalysis.RecordShopEntered(EShopEnterSource.AUTO_OPEN, nameof(EShopName.BEGINNER_OFFER));
        // Reached after queueing, so an offer that was refused above leaves this mark untouched.
        Global.Instance.SetCanAutoShowNoticeDialog(EBoughtGiftType.EBGT_Notice);
    }

    public void CheckAutoShowRemoteGiftCommonPanel()
    {
        if (CanSell)
            RemoteGiftManager.Instance.CheckIfNeedAutoShowGiftPanel();
    }
}
