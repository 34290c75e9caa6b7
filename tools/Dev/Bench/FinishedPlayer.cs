/*
 * Brings the game's global state to that of a player who owns everything, by calling the stands
 * and debug helpers one after another. Nothing is returned: callers such as SaveFigures pass in a
 * started Headless run, and afterwards measure the game as it stands. The player has to exist
 * before cities, yacht, props and guild are given to him, and the events come after those.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Dev;

/// <summary>A player with everything: all cities won, the yacht full, a guild of his own, and a part in all events at once.</summary>
static class FinishedPlayer
{
    const int Season = 104, Festival = 16, Weeks = 4;
    const int MostOfAProp = 25;

    /// <summary>He stands at the title.</summary>
    public static void Start(Headless run)
    {
        PlayerStand.Start(run);
        WinAllCities();
        DebugDlalog.JumpAllBeginner();
        YachtStand.Furnish(int.MaxValue);
        HomePetManager.OwnAll();
        foreach (var prop in CDManager.Data<BoosterInfoTable>().BoosterInfo)
            DebugDlalog.AddProp(prop.id, MostOfAProp);
        GuildStand.Found(run);
        JoinEvents();
        PlayerStand.HearTheNews();
        run.Seconds(1);
    }

    /// <summary>
    /// The last city is the one with the highest id, and its top level is both travelled to and
    /// marked as passed. The upgrades then go through the regions of all cities, not only the last
    /// one.
    /// </summary>
    static void WinAllCities()
    {
        var levels = CDManager.Data<LevelInfoTable>();
        var last = CDManager.Data<CityInfoTable>().CityInfo.Max(city => city.id);
        PlayerStand.Travel(last, levels.GetMaxLevelInCity(last));
        PlayerStand.Reach(levels.GetMaxLevelInCity(last), last, isPassed: true);
        foreach (var restaurant in CDManager.Data<CityInfoTable>().CityInfo.SelectMany(city => city.regions))
            DebugDlalog.UpgradeShopDevice($"{restaurant.id}");
    }

    static void JoinEvents()
    {
        // Street and season are begun before anything is won in them; keep each Begin ahead of its
        // Win.
        StreetStand.Begin(Festival, Weeks);
        StreetStand.Win(40);
        SeasonStand.Begin(Season);
        SeasonStand.Win(5000);
        PuzzleStand.Next();
        Anniversary2ndLogicManager.Begin();
        ChristmasSignMgr.Begin(day: 20);
        WeeklyEventStand.BeginBurger(score: 300);
        WeeklyEventStand.BeginGreenHouse(score: 300);
        WeeklyEventStand.BeginChallenge(region: 5, progress: 5);
        WeeklyEventStand.BeginStockExchange(results: "wwlwlwwwlwwlwlww");
    }
}
