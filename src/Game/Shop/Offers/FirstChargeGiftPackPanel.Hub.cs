/*
 * Offers the first purchase gift on the hub for as long as it is unclaimed, with no time limit.
 * The dot's condition holds once something has been bought, and the panel queues itself if it has
 * not opened automatically before.
 */
namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class FirstChargeGiftPackPanel
{
    const string Own = nameof(FirstChargeGiftPackPanel);

    public static readonly HubEntry Entry = new(HubEntries.FirstCharge, static () => IsUnclaimed, null, HubEntry.Opens(Own))
    {
        Dot = (RedPoint.ERedPointEventType.ERPET_FirstChargeGiftBtn, ESubjectType.ENET_FirstChange, static () => !PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstCharge)),
        Arrivals = [Arrival.Offer(Turn.Offers, HubEntry.Queues(Own, static () => MainSceneManager.CanSell && IsUnclaimed && !MultiPanelCtrl.Instance.CheckPanelHaveAutoOpened(Own)))],
        Lesson = new(4937) { Number = static () => 4934 },
        Above = ([], Own),
    };
}
