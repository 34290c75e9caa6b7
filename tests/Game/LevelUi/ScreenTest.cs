/*
 * Gives tests a whole game on the map or inside a level, with a player whose progress they choose.
 * No run exists until EnterMap or EnterLevel makes one, so one of them comes first. The Tap
 * methods end in Settle, which waits until the next tap can be taken. The static helpers read the
 * level panel and its booster rows and fail when these are not on screen.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>The whole game with a player who has come some way, before a level or in it.</summary>
public abstract class ScreenTest : GameTest
{
    protected const int DoubleGold = 100201, Turbo = 100202, NoBurn = 100203, Frost = 100204, Music = 100206, TurboForAWhile = 100901;
    protected const int AllBoostersOpen = 41;
    protected const string Select = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";
    protected const string Play = Select + "Btns/Normal/PlayBtn";
    protected const string Buy = "PurchaseItemDialog/BG/EnterBtn";

    protected Headless run = null!;

    /// <summary>
    /// A test that failed before it started a run has none to dispose of.
    /// </summary>
    [TearDown]
    public void EndRun() => run?.Dispose();

    protected static LevelSelectFillInfo Info => World.First<LevelSelectFillInfo>()!;
    protected static TargetLodingPanel Bar => TargetLodingPanel.InScene!;
    protected static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    protected void EnterMap(int reached, string language = "en")
    {
        run = Headless.Start(1);
        PlayerStand.EnterMap(run, language, reached);
    }

    protected void OpenSelect()
    {
        UIManager.OpenPanel("LevelSelectPanel");
        Settle();
    }

    /// <summary>The level's row may be changed before it begins.</summary>
    protected void EnterLevel(int id, int reached = 0, Action<LevelInfo>? change = null, string language = "en", params int[] boosters)
    {
        run = Headless.Start(1);
        PlayerStand.Start(run, language, reached);
        // The row is changed after the player is set up and before the level is entered, because
        // the level reads it on the way in.
        change?.Invoke(CDManager.Data<LevelInfoTable>().GetLevelInfo(id)!);
        Assert.That(Dev.Level.Enter(run, id, boosters));
    }

    /// <summary>
    /// The status alone would not do: the scene jump must be over, the kitchen present and the
    /// level panel gone as well.
    /// </summary>
    protected void WaitForLevel() =>
        run.Until(() => !Global.IsJumpingScene && GameLogicManager.InScene is not null && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && World.First<LevelSelectFillInfo>() is null, 40, "the level");

    /// <summary>Taps, and waits for the panel that comes or goes.</summary>
    protected void Tap(string path)
    {
        run.Tap(path);
        Settle();
    }

    protected void Tap(Component thing)
    {
        run.Tap(Headless.PlaceOf(thing.Object));
        Settle();
    }

    protected void Settle()
    {
        run.Seconds(0.6);
        // Taps are switched off while panels move. A scene jump also ends the wait, since taps may
        // stay off until it is over.
        run.Until(() => UiInput.Enabled || Global.IsJumpingScene, 2, "taps");
    }

    /// <summary>
    /// Single throws when no row or more than one has this id, so a doubled booster is noticed too.
    /// </summary>
    protected static BoosterRow Row(int booster)
    {
        List<BoosterRow> rows = [];
        World.All(rows);
        return rows.Single(row => row.ItemID == booster);
    }

    /// <summary>
    /// Null means that the thing is not there; a thing without a label throws.
    /// </summary>
    protected static string? Words(string path) => World.Find(path)?.Get<Label>()!.Text;
    protected static string Stock(int booster) => Row(booster).Child("ItemCountImg/ItemCountTxt")!.Get<Label>()!.Text;
    protected static bool IsTicked(int booster) => Row(booster).Child("UsedImg")!.Shown;
    /// <summary>
    /// With true the number is added to the balance, so the difference is passed: to get from 20 to
    /// 5 it is -15.
    /// </summary>
    protected static void SetDiamonds(int count) => PlayerRuntimeData.PlayerDiamons(count - Diamonds, true, EExpendTargetType.Undefined, 0, 0);
}
