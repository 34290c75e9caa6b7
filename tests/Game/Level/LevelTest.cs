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

    protected static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;
    protected static CustomerManager Guests => Kitchen.CusManager;
}
