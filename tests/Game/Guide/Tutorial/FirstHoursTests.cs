/*
 * Checks which lessons are still due for a given save, what a player can click while one runs on
 * the map, and what is left after the game dies. Most tests put a player on the map at a reached
 * level, switch lessons on, fire a trigger and let Pupil advance to the step of interest. Waits
 * shows which lessons are pending, and forcing Guide.Init rebuilds that state from the save. The
 * test that kills the game in each step starts its own runs in a loop instead of using the shared
 * one.
 */
using System.Numerics;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>Lessons across scenes, restarts and saves.</summary>
public class FirstHoursTests : MapTest
{
    const string London = "City2_London";

    /// <summary>
    /// A type of its own, so that the catch below swallows only the deliberate kill and a real
    /// failure still ends the test.
    /// </summary>
    sealed class Killed : Exception;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;
    static TutorialInfoTable Steps => CDManager.Data<TutorialInfoTable>();

    /// <summary>
    /// True if a step with exactly this parameter is pending under the trigger, in either of the
    /// guide's two dictionaries. The default 0 stands for steps whose parameter is 0.
    /// </summary>
    static bool Waits(TriggerType trigger, int param = 0) =>
        Guide.AllOptTutorialIdDict[trigger].Concat(Guide.AllActTutorialIdDict[trigger]).Any(step => Steps.GetTriggerParameter(step) == param);

    [Test]
    public void AKillInEachStepOfTheFirstLevelsLeavesAGameThatGoesOn()
    {
        Files.UseFolder(Files.Data);
        HashSet<int> killedIn = [];
        var day = Headless.FirstDay;
        // Each pass plays on until a step appears that no earlier pass has died in, and dies
        // there. Steps already in killedIn are played through, so the loop ends with the first run
        // that reaches the goal without meeting a new one.
        for (var isThrough = false; !isThrough; day = day.AddHours(3))   // a kill in a level costs a heart
        {
            var run = Pupil.Start(killedIn.Count, day, step =>
            {
                if (killedIn.Add(step))
                    throw new Killed();
            });
            try
            {
                PlayUntilLevel5(run);
                isThrough = true;
            }
            catch (Killed)
            {
                // Stops the loop if new steps keep turning up without the goal ever being reached.
                Assert.That(killedIn, Has.Count.LessThan(60));
            }
        }
        Assert.That(killedIn, Is.SupersetOf(Steps.TutorialInfos.Values.Where(step => step.groupId is >= 1 and <= 4).Select(step => step.id)));
    }

    static void PlayUntilLevel5(Headless run)
    {
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 30, "the title");
        // The condition is read from the save, so a run after a kill carries on at the level where
        // the last one stopped. The last kitchen is handed to the traveller, and is null on the
        // first round because none has been left yet.
        for (GameLogicManager? last = null; PlayerRuntimeData.GetCityLevelStatus(1, 4) < 2; last = GameLogicManager.InScene)
        {
            Assert.That(new Traveller(run, last, []).GoToKitchen());
            new LevelBot(run, 1, 0.9f).Play();
            run.Seconds(5);
        }
    }

    [Test]
    public void ASaveFromBeforeTheLessonsHearsOnlyWhatItHasNotDone()
    {
        PlayerStand.EnterMap(Run, "en", 12);
        Assert.That(Guide.CurrentForceID, Is.EqualTo(1023));   // only the yacht's is left
        Assert.That((Waits(TriggerType.FoodBurned), Waits(TriggerType.EnterPanel, 12), Waits(TriggerType.EnterGameScene, 10020111)), Is.EqualTo((false, false, false)));
        Assert.That((Waits(TriggerType.EnterPanel, 7), Waits(TriggerType.EnterGameScene, 10020121), Waits(TriggerType.UnlockBuilding, 201)), Is.EqualTo((true, true, true)));
    }

    [Test]
    public void ANewPlayerWhoNeverBurntAnythingIsStillTaughtLater()
    {
        PlayerStand.Start(Run, reached: 12);
        PlayerRuntimeData.SetBeginnerGuideStatus(1001, 1, true);
        // The guide has already read the save by now, so it must be forced to read it again for
        // the changed status to count.
        Guide.Init(forceInit: true);
        Assert.That((Waits(TriggerType.FoodBurned), Guide.CurrentForceID), Is.EqualTo((true, 1023)));
    }

    [Test]
    public void OnTheMapOnlyTheTargetTakesAClickAndAfterwardsEverythingDoes()
    {
        PlayerStand.EnterMap(Run, "en", 6);
        BeginnerGuideManager.GivesLessons = true;
        Guide.CheckTutorial(TriggerType.KeyFlyLandmark, null, Building(2).BuildingTip);
        Pupil.GoTo(Run, 2);
        Tap(City.levelBtns[4].Object);
        Run.Seconds(1);
        // The tap on level 4 must neither open its panel nor end the step, because the light is on
        // level 6.
        Assert.That((IsOpen(LevelPanel), Guide.AwaitsPlayer), Is.EqualTo((false, true)));

        Tap(City.levelBtns[6].Object);
        Run.Seconds(1.5);
        Assert.That((IsOpen(LevelPanel), BeginnerGuideManager.IsTutorialOpening), Is.EqualTo((true, false)));
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(MapIsFree);
        // With the lesson over, a button that was never its target must be reachable too.
        Assert.That(Traveller.CanBeHit(City.levelBtns[5].Object) && Traveller.CanBeHit(City.levelBtns[6].Object));
    }

    [TestCase(0.1, false, TestName = "London's first restaurant pays once, though the game dies before its lesson")]
    [TestCase(20, true, TestName = "London's first restaurant pays once, though the game dies after the welcome")]
    public void ACitysFirstRestaurantStaysOpen(double secondsAfterOpening, bool isKilledAfterWelcome)
    {
        PlayerStand.Start(Run, reached: 5);
        PlayerRuntimeData.MakeWorldInfoIfNull(2);
        (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel) = (2, 1);
        PlayerRuntimeData.SetLastCityGoldExchangeCityState(2, Tobrellan.Game.ExchangeLastCityGold.EActivateState.AS_Activated);
        BeginnerGuideManager.GivesLessons = true;
        EnterMap(London);
        Run.Until(() => Guide.IsActTutorialOpen(TriggerType.UnlockNewCity), 30, "the welcome");
        Pupil.GoTo(Run, 2);
        // In this case the game dies twice, once after the welcome and again 20 seconds after the
        // opening.
        if (isKilledAfterWelcome)
            KillAndComeBack(scene: London);
        Run.Until(() => ScissorsOf(1) is not null && MapIsFree, 30, "the scissors");
        Run.Seconds(2);
        // The watch starts before the tap and is read after the restart. Each reward must then
        // count exactly 1: 0 would mean it was lost with the kill, 2 that it was paid again.
        var given = Watch(Building(1).UnlockRewardsBoxID);
        Tap(ScissorsOf(1)!);
        Run.Seconds(secondsAfterOpening);

        KillAndComeBack(scene: London);
        Run.Seconds(15);
        Assert.That(given(), Is.All.EqualTo(1));
        Assert.That((Building(1).isLock, ScissorsOf(1), City.levelBtns[1].IsDrawn), Is.EqualTo((false, (SceneObject?)null, true)));
    }

    [Test]
    public void AClickOnTheRimOfTheLightCountsForTheButton()
    {
        PlayerStand.EnterMap(Run, "en", 3);
        BeginnerGuideManager.GivesLessons = true;
        UIManager.CheckOpenLevelPanel(3, false);
        Pupil.GoTo(Run, 1);
        var button = ScreenArea.Of(Guide.CurHighLightGo!);
        // The point lies 30 to the left of the button's edge, so it misses the button itself and
        // hits only the lit rim around it.
        Run.Tap(button.Left - 30, button.MidY);
        Assert.That(IsOpen("DeviceUpgradePanel_1"));
    }

    // At its end the bar of events, at its edge the menu
    [TestCase(240)]
    [TestCase(430)]
    public void WhatIsLitOnTheMapStandsBesideTheBars(float x)
    {
        PlayerStand.EnterMap(Run, "en", 20);
        BeginnerGuideManager.GivesLessons = true;
        var (button, camera) = (City.levelBtns[17].Object, CameraHandle.Instance!);
        // Moves the camera by the world distance between the button's left edge and x. With the
        // edge at 600 and x at 240, the camera goes right by what 360 on the screen measures in
        // the world, and the button ends up at 240.
        camera.MoveToPos(camera.Object.Position + Camera.Main.ToWorld(new Vector2(ScreenArea.Of(button).Left, 0)) - Camera.Main.ToWorld(new Vector2(x, 0)), 0);
        Assert.That(ScreenArea.Of(button).Left, Is.EqualTo(x).Within(5));
        Guide.CheckTutorial(TriggerType.WitchAds, 2, button);
        Pupil.GoTo(Run, 1);
        // The button was placed where the bars can cover it, so the lesson itself has to bring it
        // clear of the rail.
        Assert.That(ScreenArea.Of(button).Left, Is.GreaterThan(ScreenArea.Of(World.Find("ActivityPanelNew/LeftPanel/Rail")!).Right));
    }

    [Test]
    public void OfTheTriggersDuringTheChoiceOfASaveOnlyTheLastIsHeardAfterIt()
    {
        PlayerStand.EnterMap(Run, "en", 3);
        BeginnerGuideManager.GivesLessons = true;
        PlayerRuntimeData.ServerData = PlayerRuntimeData.SaveDataRef;
        var dialog = UIManager.OpenPanel("GameProgressReplaceDialog")!;
        Run.Seconds(1);
        Guide.CheckTutorial(TriggerType.CityPassed, 1);
        Guide.CheckTutorial(TriggerType.UnlockBuilding, 102);
        Run.Seconds(1);
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False);
        dialog.Close();
        Run.Seconds(1);
        // Neither trigger may open a lesson while the dialog is up. The later one replaces the
        // earlier, so UnlockBuilding is what opens once the dialog closes.
        Assert.That(Guide.IsOptTutorialOpen(TriggerType.UnlockBuilding));
    }

    [Test]
    public void APanelThatCoversTheMapEndsItsLesson()
    {
        PlayerStand.EnterMap(Run, "en", 6);
        BeginnerGuideManager.GivesLessons = true;
        Guide.CheckTutorial(TriggerType.KeyFlyLandmark, null, Building(2).BuildingTip);
        Pupil.GoTo(Run, 2);
        UIManager.CheckOpenLevelPanel(6, false);
        Run.Seconds(1.5);
        // The lit target is on the map, now behind the panel; if the lesson stayed open, the
        // player could not click what it waits for.
        Assert.That((BeginnerGuideManager.IsTutorialOpening, UiInput.Enabled), Is.EqualTo((false, true)));
    }

    [Test]
    public void APlayerWhoFindsAPanelAloneIsSparedTheLessonThatLeadsThere()
    {
        const int LevelOfTheTasks = 10010081;
        PlayerStand.EnterMap(Run, "en", 6);
        BeginnerGuideManager.GivesLessons = true;
        Assert.That(Waits(TriggerType.LevelUsable, LevelOfTheTasks));
        UIManager.OpenPanel("DailyTaskDialog");
        Assert.That(Waits(TriggerType.LevelUsable, LevelOfTheTasks), Is.False);
        // Reading the save again shows that the lesson was recorded as done there and not just
        // dropped from memory.
        Guide.Init(forceInit: true);
        Assert.That(Waits(TriggerType.LevelUsable, LevelOfTheTasks), Is.False);
    }
}
