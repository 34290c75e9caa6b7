/*
 * Ties the remove-ads pack to the hub. The lambdas reach for Instance only when the hub asks for
 * activity, time left or automatic showing, not when Entry is built.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class RemoveAdsPackManager
{
    public static readonly HubEntry Entry = new(HubEntries.RemoveAds, static () => Instance.CheckActivityIsActive(), static () => Instance.GetActivityLeftTime().TotalSeconds, HubEntry.Opens("RemoveAdsPackPanel"))
    {
        Arrivals = [Arrival.Offer(Turn.News, static () => Instance.CheckNeedAutoShow())],
        Lesson = new(4937),
        Above = ([Gold, Diamond, Power], "RemoveAdsPackPanel"),
    };
}
