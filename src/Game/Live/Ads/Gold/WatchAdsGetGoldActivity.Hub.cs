namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class WatchAdsGetGoldActivity
{
    public static readonly HubEntry Entry = new(HubEntries.WatchAds, static () => Instance.CheckActivityIsActive(), static () => Instance.GetLeftTime().TotalSeconds, HubEntry.Opens(ACTIVITY_PANEL_NAME))
    {
        Arrivals = [Arrival.News(Turn.News, static () => Instance.CheckNeedAutoShow())],
    };
}
