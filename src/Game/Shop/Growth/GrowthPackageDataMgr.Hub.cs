/*
 * Ties the growth package to the hub through one static entry of delegates. Each lambda looks up
 * the singleton when it is called, so the entry keeps no copy of the package's state.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class GrowthPackageDataMgr
{
    const string Panel = "GrowthPackagePanel";

    public static readonly HubEntry Entry = new(HubEntries.Growth, static () => Instance.CheckGrowthPackageState(),
        static () => (Instance.IsPurchasedBasicReward ? Instance.GetDailyRewardLeftTime() : Instance.GetPurchaseLeftTime()).TotalSeconds, HubEntry.Opens(Panel))
    {
        // Owed when a bought package is no longer running; TakeFinal records the gift before it
        // hands back the goods.
        Owes = new(204144, static () => Instance.IsPurchasedBasicReward && !Instance.CheckGrowthPackageState(), static () => Instance.TakeFinal()),
        Dot = (RedPoint.ERedPointEventType.ERPET_GrowthPackageBtn, ESubjectType.ENET_GrowthPackageCanGetReward, static () => Instance.CheckGrowthPackageRedDotTipsState()),
        Arrivals = [Arrival.Offer(Turn.Offers, HubEntry.Queues(Panel, static () => MainSceneManager.CanSell && Instance.IsNewData && Instance.CheckGrowthPackageState()))],
        Lesson = new(4932),
        Message = (RemoteConfigManager.DailyLoginSale, static value => Instance.CheckIfHasGrowthPackageMessage(value)),
        Above = ([Diamond], Panel),
    };
}
