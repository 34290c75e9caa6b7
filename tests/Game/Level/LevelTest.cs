using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Level;

/// <summary>A level with its scene, panels and guests.</summary>
public abstract class LevelTest : GameTest
{
    protected const int Bakery = 10010011;

    [SetUp]
    public void ReadTables() => ShareTables();

    protected static Headless Enter(int level, int seed = 1, params int[] boosters)
    {
        var run = Headless.Start(seed);
        ShareTables();
        Assert.That(Dev.Level.Enter(run, level, boosters));
        return run;
    }

    /// <summary>A restaurant with all that it will ever have, in a level that nothing ends.</summary>
    protected static Headless EnterKitchen(int region, int machines = 1, int seed = 1, int fps = 30, System.Action? before = null)
    {
        var run = Headless.Start(seed, fps);
        ShareTables();
        before?.Invoke();
        Assert.That(Dev.Level.EnterUpgraded(run, LastLevelOf(region), machines));
        PlayOn();
        run.Seconds(3);
        return run;
    }

    protected static int LastLevelOf(int region) =>
        CDManager.Data<LevelInfoTable>().LevelInfo.Last(level => level.region == region && level.subLvl == 1 && level.IsCityLevel()).id;

    protected static void PlayOn()
    {
        (GameModeBase.MaxTime, GameModeBase.DemandGold, GameModeBase.MaxCustomerNum) = (100_000, 100_000_000, 0);
        GameModeBase.IsCanBurned = GameModeBase.IsCanAbandon = GameModeBase.IsCanLastCustomer = true;
    }

    protected static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;
    protected static CustomerManager Guests => Kitchen.CusManager;
}
