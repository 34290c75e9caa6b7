/*
 * Describes the exchange to the hub: its condition holds while the running exchange belongs to the
 * selected city, and it takes its time from ExchangeActivityTime. Both are lambdas, so they are
 * read anew when asked.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game.ExchangeLastCityGold;

// What the rest of the game knows of it.
public partial class ExchangeLastCityGoldManager
{
    const string Panel = "LastCityGoldExchangePanel";

    public static readonly HubEntry Entry = new(HubEntries.CityExchange, static () => Instance.ActivityCityID == PlayerRuntimeData.PlayerSelectedWorld, static () => ExchangeActivityTime, HubEntry.Opens(Panel))
    {
        ComesFirst = true,
        Above = ([Gold, Diamond, Power], Panel),
    };
}
