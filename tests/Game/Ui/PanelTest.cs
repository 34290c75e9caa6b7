using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Ui;

/// <summary>The whole game with a new player who stands in a city.</summary>
public abstract class PanelTest : EngineTest
{
    protected Headless Run { get; private set; } = null!;

    protected static MultiPanelCtrl Queue => MultiPanelCtrl.Instance;

    [SetUp]
    public void EnterCity()
    {
        Bakery.EnsureReady();
        Run = Headless.Start();
        PanelStand.Enter(Run);
        // Nothing opens by itself before the ship has been there.
        ShipMoveManager.Instance = new SceneObject("Ship").Add<ShipMoveManager>();
    }

    [TearDown]
    public void LeaveCity() => Run.Dispose();

    protected static bool IsSeen(string panel) => UIManager.GetExistencePanelByName<WinBase>(panel) is { Object.ShownInTree: true };

    protected static SceneObject Panel(string name) => UIManager.GetExistencePanelByName<WinBase>(name)!.Object;
}
