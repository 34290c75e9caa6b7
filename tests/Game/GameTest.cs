using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game;

/// <summary>A new game for each test: no player, no tables, nothing loaded.</summary>
public abstract class GameTest : EngineTest
{
    [SetUp]
    public void StartGame() => Statics.Reset();

    [TearDown]
    public void EndGame() => Statics.Reset();

    /// <summary>The tables that ship with the game.</summary>
    protected static void LoadTables()
    {
        Assets.Open(Bakery.EnsureReady());
        CDManager.LoadConfig();
    }

    static Dictionary<string, ConfigureData>? tables;

    /// <summary>The same, read once for all tests that leave them as they are.</summary>
    protected static void ShareTables()
    {
        Assets.Open(Bakery.EnsureReady());
        if (tables is null)
            CDManager.LoadConfig();
        CDManager.Configuries = tables ??= CDManager.Configuries;
        CDManager.ExtraConfigHandles ??= new() { [nameof(ComboInfoTable)] = new ComboInfoTable() };
    }
}
