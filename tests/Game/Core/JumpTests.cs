/*
 * Covers leaving the city map and what has to survive or vanish on the way. The tests ask for a
 * jump through Global or with Esc, advance the run until the loading panel appears or goes, and
 * then look at the active scene, the locks, the listeners and the log. Others make a scene fail to
 * load, take the focus from the window during a level, or quit and start again with the saved
 * file. Timing matters throughout: a request made while a jump is under way is judged differently
 * from one made after it.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;
using Tobrellan.Tests.Game.Ui;

namespace Tobrellan.Tests.Game.Core;

/// <summary>Away from the map: through the loading screen, by Esc, by minimising and closing the window.</summary>
public class JumpTests : CityTest
{
    /// <summary>
    /// Null while no loading panel is open, which the tests use to wait for both its coming and its
    /// end.
    /// </summary>
    static AsyncLoadPanel? Loading => UIManager.GetExistencePanelByName<AsyncLoadPanel>("AsyncLoadPanel");

    static bool PlayIsOffered => Global.Instance.PlayBtn.Live() is { Usable: true, Object.ShownInTree: true };

    [Test]
    public void OnlyTheFirstOfTwoJumpsIsMadeAndNothingOfTheMapIsLeft()
    {
        var heard = 0;
        var dot = new RedPointObserver();
        dot.BindingNotify(() => heard++);
        RedPointEventSystem.Instance.RegisterObserver(ESubjectType.ENET_YachtTickets, dot);
        MessageManager.Instance.RegisterMessage("map", "ready", () => { heard++; });
        UIManager.OpenPanel("DianosMesDialog");
        Run.Seconds(1);
        // Nobody releases this lock, so only the jump can clear it from the dictionaries checked
        // below.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "forgotten", false, false);
        Assert.That(UIManager.WinDic.Keys, Is.SupersetOf(new[] { "PlayerInfoPanel", "MenuPanel", "DianosMesDialog" }));

        Global.JumpSceneAsync("Showcase", true);
        // Asked for while the first jump is under way, this one must be dropped; otherwise StartUp
        // would be the active scene.
        Global.JumpSceneAsync("StartUp", true);
        Arrive("Showcase");
        Run.Seconds(2);
        // Both listeners were registered on the map and never removed by hand. A count of zero
        // after these two calls shows that the jump removed them.
        MessageManager.Instance.DispatchMessage("map", "ready");
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_YachtTickets);
        Assert.Multiple(() =>
        {
            Assert.That(Scenes.Active.Name, Is.EqualTo("Showcase"));
            Assert.That(heard, Is.Zero);
            Assert.That(UIManager.WinDic, Is.Empty);
            Assert.That(TouchEventsManager.TouchEventsDict, Is.Empty);
            Assert.That(TouchEventsManager.MoveableDict, Is.Empty);
            Assert.That(TouchEventsManager.CheckTouchEnable() && !Global.IsJumpingScene);
        });
    }

    [Test]
    public void TheLoadingPictureFillsTheScreenWhereverTheMapsCameraStands()
    {
        // The camera is moved away from its usual place, so a picture laid out around the world's
        // origin or the old position would miss the middle of the screen.
        CameraHandle.Instance!.MoveToPos(Camera.Main.Object.Position + new Vector3(9, 1, 0), 0);
        Run.Key(Key.Escape);
        Run.Until(() => World.Find("LoadingCanvas/Bottom") is not null, 1, "the loading screen");
        var picture = ScreenArea.Of(World.Find("LoadingCanvas/Bottom")!);
        // The map must still be loaded at this moment, or its camera would no longer matter to the
        // check.
        Assert.That((Scenes.IsLoaded(PlayerStand.Map), picture.MidX, picture.MidY), Is.EqualTo((true, Screen.Width / 2, Screen.Height / 2)));
    }

    [Test]
    public void ALateRefreshDoesNotLoadTheLoadingScene()
    {
        Global.Instance.RefreshScene();
        // Here the jump's flag is already down while the loading panel still stands. A refresh in
        // this gap must bring back the map and not take the loading scene for the current one.
        Run.Until(() => Loading is not null && !Global.IsJumpingScene, 1, "the last part of the jump");
        Global.Instance.RefreshScene();   // as a second tap on a language asks
        Run.Seconds(3);
        Assert.That((Scenes.Active.Name, Global.IsJumpingScene, UiInput.Enabled), Is.EqualTo((PlayerStand.Map, false, true)));
    }

    [Test]
    public void TheBarPassesItsMarksAndNeverGoesBack()
    {
        var marks = new List<int>();
        Global.JumpSceneAsync("StartUp", true);
        Run.Until(() => Loading is not null, 1);
        // Reads the bar once a frame until the panel is gone, so no value shown in between is
        // missed.
        for (; Loading is { } panel; Run.Frames(1))
        {
            marks.Add(int.Parse(panel.LoadProgressTxt!.Text.TrimEnd('%')));
            Assert.That(panel.LoadSlider!.Value, Is.EqualTo(marks[^1] / 100f));
            // As long as the old map is loaded, the bar may not pass 30.
            if (Scenes.IsLoaded(PlayerStand.Map))
                Assert.That(marks[^1], Is.AtMost(30));
        }
        Assert.That(marks, Is.Ordered);
        // Between 30 and 60 the bar jumps from mark to mark: only 30, 40 and 60 may be seen, while
        // values below and above are free as long as they never fall.
        Assert.That(marks.Distinct().Where(mark => mark is >= 30 and <= 60), Is.EqualTo(new[] { 30, 40, 60 }));
        Assert.That((marks[0], marks[^1]), Is.EqualTo((0, 100)));
    }

    [Test]
    public void NoTipComesAgainBeforeAllWereShown()
    {
        var left = LanguageManager.Instance.GetTipsLanguageIdList().ToArray();
        Assert.That(left, Has.Length.GreaterThan(5));
        var shown = new List<int>();
        foreach (var _ in left)
            shown.Add(TipOfAJump());
        // As many jumps as there are tips must show each one once, in whatever order.
        Assert.That(shown, Is.EquivalentTo(left));
        Assert.That(TipOfAJump(), Is.InRange(401001, 401999), "then they begin anew");
    }

    /// <summary>
    /// Makes one whole jump and returns the key of the tip it showed. It waits for the panel's end,
    /// because the next jump would otherwise be asked for during this one.
    /// </summary>
    int TipOfAJump()
    {
        Global.JumpSceneAsync("CityStand", true);
        Run.Until(() => Loading is not null, 1);
        var tip = Loading!.CurrentTipKey;
        Assert.That(Loading.TipsTxt!.Text, Is.EqualTo(LanguageManager.Instance.GetText(tip)));
        Run.Until(() => Loading is null, 10);
        return tip;
    }

    [Test]
    public void ASceneThatCannotBeLoadedBringsThePlayerBack()
    {
        Global.JumpSceneAsync("Atlantis", true);
        Run.Until(() => Loading is not null, 1);
        // The failed jump ends on the map it started from, and touches must be free again there.
        Arrive(PlayerStand.Map);
        Run.Seconds(4);
        ExpectLog("The scene Atlantis cannot be loaded");
        AssertAllIsFree();
    }

    [Test]
    public void WithoutAWayBackTheTitleComes()
    {
        Global.JumpSceneAsync("Atlantis", false);
        // Changed after the jump was asked for, so that the way back fails as well and the title
        // is the last resort; both failures must be logged.
        Global.PreSceneName = "Lemuria";
        Run.Until(() => PlayIsOffered, 10);
        ExpectLog("The scene Atlantis cannot be loaded");
        ExpectLog("The scene Lemuria cannot be loaded");
    }

    [Test]
    public void EscLeadsToTheTitleAndPlayBackToTheMap()
    {
        // Kept from before the jump, to compare by reference afterwards.
        var (app, levels) = (Global.Instance, CDManager.Data<LevelInfoTable>());
        Run.Key(Key.Escape);
        Run.Until(() => Scenes.Active.Name == "StartUp" && PlayIsOffered, 10, "the way back to the title");

        var apps = new List<Global>();
        World.All(apps);
        // The title scene must not bring a second Global along; the one from the first start stays
        // the only one.
        Assert.That(apps, Is.EqualTo(new[] { app }));
        Assert.That(CDManager.Data<LevelInfoTable>(), Is.SameAs(levels), "the tables were read again");
        Run.Seconds(1);
        Run.Tap("LocalLoginBtn/LocalLoginBtn");
        Arrive(PlayerStand.Map);
    }

    [Test]
    public void AForgottenLockEndsByItself()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "forgotten", false, true);
        // The lock lasts about ten seconds: at 9.8 a tap still does nothing, a quarter of a second
        // later it opens the dialog.
        Run.Seconds(9.8);
        Run.Tap(Counters + "TicketBGImg");
        Assert.That(IsSeen("DianosMesDialog"), Is.False);
        Run.Seconds(0.25);
        Run.Tap(Counters + "TicketBGImg");
        Assert.That(IsSeen("DianosMesDialog"));
    }

    [Test]
    public void LeavingTheWindowPausesALevel([Values] bool minimised)
    {
        PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(1, 9, 1);
        Global.JumpSceneAsync("GameScene1", true);
        Run.Until(() => Scenes.Active.Name == "GameScene1" && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 20);
        // Focus goes first and comes back last. Without minimising, Pause gets false both times,
        // so the lost focus alone has to pause the level; minimised, a single frame of 60 seconds
        // passes as well.
        Loop.Focus(false);
        Loop.Pause(minimised);
        Loop.Frame(minimised ? 60 : 0.02);
        Loop.Pause(false);
        Loop.Focus(true);
        Run.Seconds(1);
        Assert.That(IsSeen("PauseBgPanel"));
        Assert.That(GameInstance.LevelCurrentStatus, Is.Not.EqualTo(EGameStatus.EGSRunning));

        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSRunning), "Esc goes on cooking");
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(IsSeen("PauseBgPanel"));
    }

    [Test]
    public void ClosingTheWindowSavesAndGivesBackTicketsThatWereOnTheirWay()
    {
        var tickets = PlayerRuntimeData.PlayerTickets();
        // Two tickets are under way and not yet in the player's count, so quitting has to add them
        // to the save.
        Tobrellan.Game.CommonDefine.Common.TicketCount = 2;
        Loop.Quit();
        Files.ForceToDisk();
        // Read before the run is disposed, then written into the new run before the player's data
        // is loaded there.
        var save = Files.Read(DmFileManager.SaveFile)!;
        Run.Dispose();

        using var again = Headless.Start();
        Files.Write(DmFileManager.SaveFile, save);
        PlayerStand.Start(again);
        Assert.That(PlayerRuntimeData.PlayerTickets(), Is.EqualTo(tickets + 2));
    }
}
