/*
 * Base of the map tests: it starts the headless game before a test, ends it afterwards and offers
 * the steps and questions the tests share. Content is prepared first, then Run plays the game and
 * the static properties read its singletons, so they are of use only once a map has been entered.
 * EnterMap waits for a new MainSceneManager, KillAndComeBack restarts the game on the files it had
 * written, and TimeUntil measures in the game's clock.
 */
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Map;

/// <summary>The real game with its shipped content, played by taps.</summary>
public abstract class MapTest : EngineTest
{
    protected const string LevelPanel = "LevelSelectPanel";

    protected Headless Run { get; set; } = null!;

    protected static MainSceneManager City => MainSceneManager.instance!;
    protected static ShipMoveManager Ship => ShipMoveManager.Instance!;
    /// <summary>
    /// The map answers only when input is on, nobody has an entry in TouchEventsDict and the camera
    /// may pan, so all three are asked. It needs a scene with a CameraHandle.
    /// </summary>
    protected static bool MapIsFree => UiInput.Enabled && TouchEventsManager.TouchEventsDict.Count == 0 && CameraHandle.Instance!.Camera2D!.PanAllowed;

    [SetUp]
    public void StartRun()
    {
        Bakery.EnsureReady();
        Run = Headless.Start();
    }

    [TearDown]
    public void EndRun()
    {
        Run.Dispose();
        Statics.Reset();
    }

    /// <summary>The game dies without a last word, and is started again as far as the map's first frames.</summary>
    protected void KillAndComeBack(TimeSpan later = default, string scene = PlayerStand.Map)
    {
        // Files, time and calendar are taken from the old game before the new one starts, then put
        // back. What was only in memory is lost, which is the point of the restart; later moves
        // the clock on, such as by a day.
        var disk = Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Files.Data, file), File.ReadAllBytes);
        var now = Clock.DeviceUtc + later;
        var calendar = Calendar.Rows;
        Run = Headless.Start(utc: now);
        Calendar.Rows = calendar;
        foreach (var (file, bytes) in disk)
            Files.Write(file, bytes);
        // The new game was started before the files were back, so the preferences have to be read
        // again.
        Prefs.Reload();
        PlayerStand.ReachTitle(Run);
        EnterMap(scene);
    }

    protected void EnterMap(string scene = PlayerStand.Map)
    {
        // The old manager is remembered so that entering the same map again waits for a new one,
        // and for its level buttons, instead of passing at once.
        var before = MainSceneManager.instance;
        Global.JumpSceneAsync(scene, false);
        Run.Until(() => !ReferenceEquals(MainSceneManager.instance, before) && MainSceneManager.instance?.levelBtns.Count > 0, 10, "the map");
    }

    /// <summary>A player who has just won the key of this level.</summary>
    protected void WinKey(int level)
    {
        PlayerStand.Start(Run, reached: level);
        MapStand.WinKey(Run, level);
    }

    /// <summary>Seconds until it holds.</summary>
    protected double TimeUntil(Func<bool> test, string what, double limit = 20)
    {
        var began = Clock.Now;
        Run.Until(test, limit, what);
        return Clock.Now - began;
    }

    protected void Tap(SceneObject thing) => Run.Tap(Headless.PlaceOf(thing));

    /// <summary>As soon as a button works, nothing covers it and it has come to rest.</summary>
    protected void TapWhenItCan(string path, double limit = 20)
    {
        var last = Vector2.Zero;
        Run.Until(() =>
        {
            if (!UiInput.Enabled || World.Find(path) is not { } thing || thing.Get<Button>() is not { Usable: true })
                return false;
            var before = last;
            last = Headless.PlaceOf(thing);
            // The place must equal that of the check before, so a button still sliding in is
            // passed over, and the control found there must be the button itself and not something
            // on top.
            return last == before && UiInput.ControlAt(last) == thing;
        }, limit, path);
        Run.Tap(path);
    }

    protected void TapAwayRewards(string panel)
    {
        Run.Until(() => World.Find(panel)?.Get<Button>()?.Usable == true && UiInput.Enabled, 20, panel);
        Run.Tap(Screen.Size / 2);
    }

    protected static bool IsOpen(string panel) => UIManager.CheckPanelOpeningByName(panel);

    protected static CityBuilding Building(int id) => City.GetCityBuilding(id)!;

    /// <summary>
    /// Hidden labels are included, so the tip can be read while it isn't shown.
    /// </summary>
    protected static string TipOf(int building) => Building(building).BuildingTip!.GetBelow<Label>(hidden: true)!.Text;

    /// <summary>
    /// Null as well while the building's animation plays, so a result means scissors that are on
    /// the screen and at rest.
    /// </summary>
    protected static SceneObject? ScissorsOf(int building) =>
        Building(building).waitUnlockAnimHandle?.Child("QusetBG/Quset") is { ShownInTree: true } scissors && !Building(building).isAnimPlaying ? scissors : null;

    /// <summary>
    /// Gold has a counter of its own and isn't among the props.
    /// </summary>
    protected static int Owned(int item) => item == (int)EProp.EP_PropGolds ? PlayerRuntimeData.PlayerGolds() : PropManager.GetPropCount(item);

    /// <summary>How many times over the player has got all that a treasure holds, from now on.</summary>
    protected static Func<double[]> Watch(int treasure)
    {
        var items = CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure)!.Where(item => item.itemId < 100500).ToList();
        // The counts are fixed here, while the returned function counts anew at each call. With 5
        // of an item owned and 2 in the treasure, 7 gives 1, 9 gives 2 and 6 gives 0.5.
        var before = items.ConvertAll(item => Owned(item.itemId));
        return () => [.. items.Select((item, i) => (Owned(item.itemId) - before[i]) / (double)item.param)];
    }
}
