/*
 * Puts double diamonds on the hub with their state, their seconds left and their panel. The
 * introducing panel is queued while the time runs and it has not been shown before.
 */
namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class DoubleDiamondDataMgr
{
    public static readonly HubEntry Entry = new(HubEntries.DoubleDiamonds, static () => Instance.CheckDoubleDiamondState(), static () => Instance.GetLeftTime().TotalSeconds, HubEntry.Opens("DoubleDiamondPanel"))
    {
        Arrivals = [Arrival.News(Turn.News, HubEntry.Queues("DoubleDiamondIntroducePanel", static () => Instance.CheckDoubleDiamondState() && !Instance.GetIsShowedIntroducePanel()))],
        Lesson = new(4935),
        Reported = ("isDoubleDiamond", static () => Instance.IsBuyDoubleDiamond),
    };
}
