/*
 * Starts a fresh headless game before each test, walks the player onto the map and disposes the
 * run afterwards. EnterCity fixes the order: the run starts at the rate given by Fps, Prepare may
 * then change things, and only after that is the map entered. One second later no panel may be
 * queued, so a test begins from a quiet screen. Derived tests drive the game through Run and can
 * end with AssertAllIsFree to prove that they left nothing blocked.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Ui;

/// <summary>The whole game, from the title to the map of Los Angeles, where nothing goes on.</summary>
public abstract class CityTest : EngineTest
{
    protected const string Menu = "UICanvas/Bottom/MenuPanel/";
    protected const string Counters = "UICanvas/Top/PlayerInfoPanel/BGImg/";

    protected Headless Run { get; private set; } = null!;

    protected static MultiPanelCtrl Queue => MultiPanelCtrl.Instance;

    protected static PlayerInfoPanel Bar => World.First<PlayerInfoPanel>()!;

    protected static SceneObject Top => UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!;

    /// <summary>
    /// Read once, when the run starts; an override must not depend on anything that Prepare sets
    /// up.
    /// </summary>
    protected virtual int Fps => 60;

    [SetUp]
    public void EnterCity()
    {
        Bakery.EnsureReady();
        Run = Headless.Start(fps: Fps);
        Prepare();
        PlayerStand.EnterMap(Run, "en", 9);
        Run.Seconds(1);
        Assert.That(Queue.IsNeedAddQueue(), Is.False, "a panel opened by itself");
    }

    [TearDown]
    public void LeaveCity() => Run.Dispose();

    /// <summary>
    /// Runs when the game has started but the map is not yet entered, so Run can already be used
    /// here.
    /// </summary>
    protected virtual void Prepare() { }

    /// <summary>
    /// False for a panel that does not exist as well as for one that is hidden, itself or through a
    /// parent.
    /// </summary>
    protected static bool IsSeen(string panel) => UIManager.GetExistencePanelByName<WinBase>(panel) is { Object.ShownInTree: true };

    protected static SceneObject Panel(string name) => UIManager.GetExistencePanelByName<WinBase>(name)!.Object;

    protected void Arrive(string scene)
    {
        Run.Until(() => Scenes.Active.Name == scene, 10, scene);
        Run.Frames(3);
    }

    /// <summary>Taps, the map and the top bar are the player's again.</summary>
    protected static void AssertAllIsFree()
    {
        // Multiple reports all the failed checks together instead of stopping at the first.
        Assert.Multiple(() =>
        {
            Assert.That(TouchEventsManager.CheckTouchEnable(), "taps are off");
            Assert.That(TouchEventsManager.TouchEventsDict, Is.Empty);
            Assert.That(TouchEventsManager.MoveableDict, Is.Empty);
            Assert.That(Queue.IsNeedAddQueue(), Is.False, "the queue still counts a panel");
            Assert.That(Bar.BtnArr.TrueForAll(button => button.Enabled), "the top bar is dead");
            Assert.That(UIManager.CheckPanelOpeningByName("MenuPanel"), "the menu is gone");
        });
    }
}
