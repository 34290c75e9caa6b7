using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Dev;

/// <summary>What every kitchen has to stand, for the tests and for "dev kitchen".</summary>
static class KitchenTrial
{
    const int wildSeconds = 600;

    /// <summary>The first sub-level of each of a restaurant's levels.</summary>
    public static List<int> LevelsOf(int region)
    {
        if (CDManager.Configuries is null)
            CDManager.LoadConfig();
        List<LevelInfo> all = [.. CDManager.Data<LevelInfoTable>().LevelInfos.Values.Where(level => level.region == region && level.subLvl == 1 && level.repeatMission == 0)];
        var usual = all.FindAll(level => level.IsCityLevel());
        return all.Count > 0 ? (usual.Count > 0 ? usual : all).ConvertAll(level => level.id) : throw new InvalidOperationException($"restaurant {region} has no levels");
    }

    /// <summary>A restaurant with all that it will ever have, in a level that nothing ends.</summary>
    public static void Enter(Headless run, int region, int machines)
    {
        Level.EnterUpgraded(run, LevelsOf(region)[^1], machines);
        PlayOn();
        run.Seconds(3);
    }

    public static void PlayOn()
    {
        (GameModeBase.MaxTime, GameModeBase.DemandGold, GameModeBase.MaxCustomerNum) = (100_000, 100_000_000, 0);
        GameModeBase.IsCanBurned = GameModeBase.IsCanAbandon = GameModeBase.IsCanLastCustomer = true;
    }

    /// <summary>Ten minutes of taps on anything; then every dish can still be made.</summary>
    public static void TapWildly(Headless run, int region)
    {
        var chance = Rand.New(region);
        var things = new List<TouchResponser>();
        World.All(things);
        for (var end = Clock.Now + wildSeconds; Clock.Now < end; run.Frames(chance.Int(1, 12)))
        {
            var point = Cook.PointOf(things[chance.Int(0, things.Count)].Object);
            for (var taps = chance.Int(1, 3); taps > 0; taps--)
                run.Tap(point);
        }
        if (PlayerLevelData.CurProductCount == 0)
            throw new InvalidOperationException("ten minutes of taps served nothing");

        var cook = new Cook(run);
        for (var round = 0; round < 3; round++)
        {
            cook.Tidy(10);
            cook.Clear();
        }
        cook.ServeAll(Cook.Menu(region));
    }
}
