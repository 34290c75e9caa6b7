using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;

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
        KitchenTrial.Enter(run, region, machines);
        return run;
    }

    protected static int LastLevelOf(int region) => KitchenTrial.LevelsOf(region)[^1];

    protected static void PlayOn() => KitchenTrial.PlayOn();

    protected static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;
    protected static CustomerManager Guests => Kitchen.CusManager;
}
