using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Save;

/// <summary>A player with the shipped tables, on a clock that only moves when a test says so.</summary>
public abstract class PlayerTest : EngineTest
{
    static Dictionary<string, ConfigureData>? tables;
    static Dictionary<string, ConfigureData>? ownTables;

    protected Headless Run { get; private set; } = null!;

    protected static DmSaveData.TableItem Record => PlayerRuntimeData.SaveDataRef!;

    [SetUp]
    public void StartPlayer()
    {
        Run = Headless.Start();
        ownTables = null;
        if (tables is null)
        {
            Assets.Open(Bakery.EnsureReady());
            CDManager.LoadConfig();
            tables = CDManager.Configuries;
        }
        Assert.That(LoadAnew(), Is.True);
        Run.Frames(1);
    }

    [TearDown]
    public void EndPlayer() => Run.Dispose();

    /// <summary>The game is left and started again, with what lies on the disk.</summary>
    protected static bool Restart()
    {
        PlayerRuntimeData.Save();
        Loop.Quit();
        Forget();
        return LoadAnew();
    }

    protected static bool LoadAnew()
    {
        CDManager.Configuries = ownTables ?? tables;
        Global.SetServerTimeUtc(Clock.DeviceUtc);
        return PlayerRuntimeData.Load(false);
    }

    /// <summary>As if the process had been killed and started anew.</summary>
    protected static void Forget()
    {
        Statics.Reset();
        CDManager.Configuries = ownTables ?? tables;
    }

    protected void Away(double seconds)
    {
        Loop.Pause(true);
        Loop.Frame(seconds);
        Loop.Pause(false);
        Run.Seconds(0.1);
    }

    /// <summary>This table in place of the shipped one, until the test ends.</summary>
    protected static void UseTable(ConfigTable table)
    {
        table.MakeDirectory();
        var name = table.GetType().Name;
        CDManager.Configuries = ownTables = new(ownTables ?? tables!) { [name] = new(name) { TableObject = table, IsLoaded = true } };
    }
}
