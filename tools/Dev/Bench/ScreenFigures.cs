/*
 * Goes through a table of screens and times 120 drawn frames of each in one shared window. Every
 * entry carries the action that brings its screen up, and Measure gives it a fresh Headless run,
 * so no screen inherits the panels or the player of the one before. The actions use the stands to
 * enter a map, an event or a level and then open a panel; some also set something in motion.
 * Measure alone does the timing and sets the global switch for still pictures.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What drawing costs on the screens between the levels, where panels lie over a whole scene.</summary>
sealed class ScreenFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int Reached = 25;

    /// <summary>
    /// An action gets a run that has only been started: it must create its player itself and return
    /// with the screen open or opening.
    /// </summary>
    static readonly (string Name, Action<Headless> Show)[] screens =
    [
        ("title", static run => PlayerStand.Start(run)),
        ("level select", static run => OverMap(run, "LevelSelectPanel")),
        ("upgrades", static run => OverMap(run, "DeviceUpgradePanel_2")),
        ("daily gift", static run => OverMap(run, "DailyRewardPanel", "ForceDay=7")),
        ("daily tasks", static run => OverMap(run, "DailyTaskDialog")),
        ("mailbox", static run => OverMap(run, "MailBoxPanel")),
        ("trophies", static run => OverMap(run, "AchievementPanel")),
        ("shop", static run => OverMap(run, "ShopPanel")),
        ("map with every event's button", WithFullHub),
        ("season pass while it scrolls", InSeason),
        ("fruit run", InRace),
        ("board of a contest while it scrolls", OnBoard),
        ("fortune wheels that turn", AtTheFair),
        ("advent calendar", InAdvent),
        ("lesson", InLesson),
        ("rewards", static run => OverMap(run, "RewardsPanel", "ids=100401 100402 100201; counts=5 200 1")),
        ("pause", static run => InKitchen(run, () => run.Key(Key.Escape))),
        ("win", static run => InKitchen(run, static () => GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin))),
    ];

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var window = new BenchWindow();
        foreach (var (name, show) in screens)
        {
            using var run = Headless.Start();
            show(run);
            // Five seconds for opening movements to end. Whatever an action wants to have measured
            // in motion must still move after them.
            run.Seconds(5);
            Screen.FitsStillPictures = true;
            var (_, seen) = window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 120);
            Screen.FitsStillPictures = false;
            yield return new Figure($"{name} at 1920 x 1080, software OpenGL", seen, "ms", 1000 * Frame);
        }
    }

    static void OverMap(Headless run, string panel, string parameters = "")
    {
        PlayerStand.EnterMap(run, "en", Reached);
        PanelStand.Open(panel, parameters);
    }

    /// <summary>
    /// Shows the hub at its fullest by making each entry claim that it runs. Those with a countdown
    /// get 9000 seconds, two and a half hours, and those without keep none. The entries are copied
    /// to an array first because the loop writes to the dictionary it reads from, and the refresh
    /// comes last so that the buttons follow the new entries.
    /// </summary>
    static void WithFullHub(Headless run)
    {
        PlayerStand.EnterMap(run, "en", Reached);
        var hub = ActivityPanelNew.OnMap!;
        foreach (var entry in hub.Entries.Values.ToArray())
            hub.Entries[entry.Button] = entry with { Runs = static () => true, SecondsLeft = entry.SecondsLeft is null ? null : static () => 9000 };
        hub.RefreshInfo();
    }

    static void InSeason(Headless run)
    {
        PlayerStand.EnterMap(run, "en", Reached);
        SeasonStand.Begin(104);
        // The panel is opened only once the season has its data, and its list is looked up only
        // after the panel is there.
        run.Until(static () => BattlePassActivity.Instance.isInited, 10, "the season");
        SeasonStand.Open();
        run.Seconds(3);
        var list = UIManager.GetPanelByName<PassScreen>(BattlePassActivity.Instance.GetBattlePassDialogName())!.Content;
        // The list is moved back and forth by a tween, since a list at rest would not show what
        // scrolling costs.
        Tweens.To(list, static list => list.Offset.X, static (list, x) => list.Offset = list.Offset with { X = x }, -9000f, 9).Loops(0, backAndForth: true);
    }

    static void InRace(Headless run)
    {
        FruitRunStage.Begin(run);
        FruitRunStage.Gain();
        UIManager.OpenPanel("FruitRunPanel");
    }

    static void OnBoard(Headless run)
    {
        RainbowRushStage.Begin(run);
        RainbowRushStage.Join();
        UIManager.OpenPanel("RainbowRushDialog");
        run.Seconds(3);
        var list = World.First<RankBoard>()!.List.Content;
        // The movement starts from the offset the list has after the three seconds and goes to 0
        // and back, so the wait before it also decides how far it scrolls.
        Tweens.To(list, static list => list.Offset.Y, static (list, y) => list.Offset = list.Offset with { Y = y }, 0f, 9).Loops(0, backAndForth: true);
    }

    static void AtTheFair(Headless run)
    {
        PlayerStand.EnterMap(run, "en", Reached);
        FortuneWheelActivity.Instance.Begin(days: 3);
        UIManager.OpenPanel(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME);
        run.Seconds(3);
        // The wheels are set turning after the panel had three seconds to come up, as they exist
        // only with it.
        foreach (var wheel in World.First<FortuneWheelSubPanel>()!.TurntableList)
            wheel.Wheel.Idle();
    }

    static void InAdvent(Headless run)
    {
        PlayerStand.EnterMap(run, "en", Reached);
        Game.ChristmasSign.ChristmasSignMgr.Begin(day: 20);
        Game.ChristmasSign.ChristmasSignMgr.BuyChristmasSignTicket(0);
        UIManager.OpenPanel("ChristmasSignPanel");
    }

    /// <summary>
    /// Lessons are switched on and initialised before the level is entered, so that the guide is
    /// ready when the level starts. The wait then makes sure that a lesson is open before the five
    /// seconds in Measure begin.
    /// </summary>
    static void InLesson(Headless run)
    {
        PlayerStand.Start(run);
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        Level.Enter(run, 10010011);
        run.Until(static () => BeginnerGuideManager.IsTutorialOpening, 30, "the first lesson");
    }

    /// <summary>
    /// The level runs for eight seconds before the last step, so pause and win lie over a kitchen
    /// in use and not over an empty one.
    /// </summary>
    static void InKitchen(Headless run, Action then)
    {
        PlayerStand.Start(run, reached: Reached);
        Level.Enter(run, 10020251);
        run.Seconds(8);
        then();
    }
}
