/*
 * Ties the mix and match pack to the hub: Instance tells whether it is on and when it ends, and
 * the panel can open itself as an offer.
 */
namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class MixGiftPackMgr
{
    const string Panel = "MixGiftPackPanel";

    public static readonly HubEntry Entry = new(HubEntries.MixGift, static () => Instance.CheckActivityIsActive(), static () => HubEntries.Until(Instance.GetEndTime()), HubEntry.Opens(Panel))
    {
        // CanSell is asked first because CheckAutoOpenPanel uses up its one yes when it gives it.
        Arrivals = [Arrival.Offer(Turn.Offers, HubEntry.Queues(Panel, static () => MainSceneManager.CanSell && Instance.CheckAutoOpenPanel()))],
        Lesson = new(4933),
        Above = ([], Panel),
    };
}
