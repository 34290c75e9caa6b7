/*
 * Plays lessons inside kitchens and checks which steps appear, which clicks get through and
 * whether the player can carry on afterwards. Each test begins with Enter, which starts a fresh
 * game in a prepared level with lessons switched on. Pupil then goes to a certain step or answers
 * the current one, while FollowLesson and LessonWitness carry a lesson through to its end. IsFree
 * is the shared check that nothing of the lesson is left behind.
 */
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Baker.Tables;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Restaurants;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>Lessons in a kitchen.</summary>
public class LessonTests : RestaurantTest
{
    const int NoLessonOfItsOwn = 10010091, NoWaste = 10020161;
    const string Batter = "CakeIngredients 1", Oven = "CakeCookedPlates 1", Plate = "CakeProductPlates 1";

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;
    static TutorialInfoTable Steps => CDManager.Data<TutorialInfoTable>();

    /// <summary>
    /// Besides the state of guide, input, kitchen and guests, this looks up which control lies on
    /// top at the pause button. A mask left over from a lesson would be found there instead and
    /// make the result false.
    /// </summary>
    static bool IsFree => !BeginnerGuideManager.IsTutorialOpening && UiInput.Enabled && Kitchen.CanTouch() && !Guests.SuspensionReducesSatisfaction
        && UiInput.ControlAt(Headless.PlaceOf("InteractionPanel/PauseBtn"))?.Name == "PauseBtn";

    /// <summary>
    /// Replaces Run with a new game. Lessons are switched on before the level is entered, because a
    /// level's own lesson is triggered by entering it.
    /// </summary>
    void Enter(int level, params int[] boosters)
    {
        Run = Headless.Start();
        LoadTables();
        new SceneObject("Voice").Add<VoiceManager>();
        BeginnerGuideManager.GivesLessons = true;
        Assert.That(Dev.Level.EnterPrepared(Run, level, boosters));
        Run.Frames(2);
        // These two could break in at any moment and mix their steps with those under test, so
        // they are marked as finished beforehand.
        Guide.FinishedOptTutorialsByType(TriggerType.RewardTip, false);
        Guide.FinishedOptTutorialsByType(TriggerType.CustomeWaitLeft, false);
    }

    /// <summary>
    /// Answers each step until AwaitStep gives 0, and returns the ids in the order shown. The list
    /// is empty if no lesson was open, so it can also be called where one may or may not come.
    /// </summary>
    List<int> FollowLesson()
    {
        List<int> shown = [];
        while (Pupil.AwaitStep(Run) is not 0 and var step)
        {
            shown.Add(step);
            Pupil.Answer(Run);
        }
        Run.Frames(2);
        return shown;
    }

    /// <summary>
    /// NUnit needs the cases before any game is running, so they are read from the content folder
    /// and not from loaded tables. Only a lesson's first step, whose id equals its lessonId,
    /// carries the level that starts it; a flag of -1 leaves the lesson out.
    /// </summary>
    static IEnumerable<int> LevelsWithLessons() => TableStep.Lessons(Path.Combine(BakeOptions.FindRoot(), "content")).Select(lesson => lesson.Step)
        .Where(step => step.id == step.lessonId && step.flag != -1 && step.trigger == (int)TriggerType.EnterGameScene).Select(step => step.triggerParameter);

    [TestCaseSource(nameof(LevelsWithLessons))]
    public void ALevelsLessonCanBeFollowedAndLeavesTheKitchenFree(int level)
    {
        Enter(level);
        var lesson = Steps.GetLesson(Steps.GetIDFromTriggerParameter((int)TriggerType.EnterGameScene, level));
        // The steps that must follow without anything else happening: the first in any case, then
        // those with a group or with the trigger FinishLastGuide. If the third step has no group
        // and waits for food to be cooked, only the first two are expected.
        var atOnce = lesson.TakeWhile((step, place) => place == 0 || Steps.GetGroupID(step) > 0 || Steps.GetTriggerType(step) == (int)TriggerType.FinishLastGuide);
        var witness = new LessonWitness(Run);
        Assert.That(witness.Follow().Where(lesson.Contains), Is.EqualTo(atOnce));   // another may follow on its heels
        Assert.That(witness.Complaints, Is.Empty);
        Assert.That(IsFree);
        Assert.That(GameInstance.PlayedSeconds, Is.LessThan(0.5), "the lesson took from the level's time");
    }

    // With this booster the soup is done before it is taught, and the eggs are as soft as they can be.
    [TestCase(10320811)]
    [TestCase(10170981)]
    [TestCase(10090371)]
    public void ALessonKeepsPaceWithAFasterKitchen(int level)
    {
        Enter(level, (int)EProp.EP_PropSpeed);
        var witness = new LessonWitness(Run);
        witness.Follow();
        Assert.That((witness.Complaints, PlayerLevelData.CurProductCount), Is.EqualTo((Array.Empty<string>(), 1)));
        Assert.That(IsFree);
    }

    // A number is a wait in seconds.
    [Test]
    public void TheMeatIsDoneWhenTheLessonGoesOn()
    {
        Enter(10340011);
        // By the third step the meat must be ready, or the lesson would ask for something that
        // cannot be done yet.
        Pupil.GoTo(Run, 3);
        Assert.That(World.First<BeachBarbecueMachineManager>()!.IsDone());
    }

    [TestCase(10150321, 1508, "YuluTeaManager")]
    [TestCase(10150421, 10150421, "IngredientSlots#10 9 3.pans")]
    [TestCase(10160621, 1601, "IngredientSlots#1 skewersContainerObjList#1 IngredientSlots#1 skewersContainerObjList#1")]
    [TestCase(10200891, 2006, "IngredientSlots#5 7 2.pans")]
    [TestCase(10230371, 2303, "IngredientSlots#5 IngredientSlots#6 8 2.pans IngredientSlots#6")]
    [TestCase(10250921, 2508, "4.cups")]
    [TestCase(10251031, 2507, "purplePotatoBoardCtrl 9 purplePotatoBoardCtrl")]
    [TestCase(10260291, 2605, "IngredientSlots#7")]
    [TestCase(10270591, 2702, "breadOven 8 breadOven customBreadArray 3 IngredientSlots#1")]
    [TestCase(10280891, 2806, "IngredientSlots#2 PotatoBowls")]
    [TestCase(10291191, 2901, "1 IngredientSlots#1 IngredientSlots#2 6 1.pans sausageArray")]
    [TestCase(17300061, 4021, "IngredientSlots#6")]
    [TestCase(17500011, 4214, "pushMilk 6")]
    public void AKitchenHintsAtWhatIsMissing(int level, int hint, string taps)
    {
        Enter(level);
        FollowLesson();
        // Taps are carried out from left to right: "IngredientSlots#10 9 3.pans" taps the slot,
        // waits nine seconds and taps the pan.
        foreach (var tap in taps.Split(' '))
        {
            if (int.TryParse(tap, out var seconds))
                Run.Seconds(seconds);
            else
                new Cook(Run).Tap(tap);
        }
        // The hint is told by its trigger parameter, not by its step id. With no current step the
        // value is null, which fails the comparison.
        Assert.That(Steps.TutorialInfo.Find(step => step.id == Guide.CurrentID)?.triggerParameter, Is.EqualTo(hint));
        Assert.That(FollowLesson(), Has.Count.EqualTo(1));
        Assert.That(IsFree);
    }

    [Test]
    public void FishThatGetsWarmWantsIceAndWhatHasThawedADoubleClick()
    {
        const string tuna = "IngredientSlots#2";
        const int moreIce = 2342, thawed = 2402;
        Enter(10240611);
        FollowLesson();
        var chest = World.First<FreezerMachine>()!;
        Run.Until(() => Guide.CurrentID == moreIce && Guide.AwaitsPlayer, 60, "the warning");
        // Skipping the warning adds no ice, so the tuna goes on to thaw, which the second half of
        // the test needs.
        Guide.Skip();
        Run.Until(() => chest.state == FreezerMachine.EMachineState.EMS_WaitMaking, 60, "the thaw");
        new Cook(Run).Tap(tuna);
        Assert.That(Guide.Step?.triggerParameter, Is.EqualTo(thawed));
        FollowLesson();
        // Following the second hint must have set the chest working again, not just closed the
        // lesson.
        Assert.That((chest.CheckIsMaking(), IsFree), Is.EqualTo((true, true)));
    }

    // Hot chocolate needs no board; fondue with potatoes does, and there is only this one.
    [TestCase("13", false)]
    [TestCase("1 3", true)]
    public void ADishIsCalledUnwantedWhenItIsInTheWay(string ordered, bool told)
    {
        const string board = "1.plates";
        Enter(17340011);
        FollowLesson();
        var cook = new Cook(Run);
        // Leaves foods 1 and 2 on the only board, which neither of the ordered dishes can use.
        cook.Tap("IngredientSlots#1", "IngredientSlots#2", "WoodPile");
        Run.Seconds(7);
        Run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 30);
        // The string is a list of food numbers: "13" is the single food 13, while "1 3" is foods 1
        // and 3.
        var wish = Cook.Menu(734).Find(dish => KitchenFile.Same(KitchenFile.FoodsOf(dish), [.. ordered.Split(' ').Select(int.Parse)]));
        // Each seated guest is made to want this one dish, so no random order can make use of what
        // lies on the board.
        Guests.CurOnSeatCustomer.ForEach(guest => guest.DemandList.ForEach(demand => demand.DemandProductID = wish));
        cook.Tap(board);
        // The board must still hold "1 2" in both cases, since a single tap only asks for the
        // lesson and throws nothing away.
        Assert.That((Cook.On(board), Steps.TutorialInfo.Find(step => step.id == Guide.CurrentID)?.trigger == (int)TriggerType.WrongIngredients && BeginnerGuideManager.IsTutorialOpening), Is.EqualTo(("1 2", told)));
    }

    [Test]
    public void OnlyWhatIsLitCanBeClickedAndTheClickActs()
    {
        Enter(Bakery);
        Pupil.GoTo(Run, 2);
        Tap(Plate);
        Run.Tap("InteractionPanel/PauseBtn");
        Run.Seconds(1);
        // Neither the tap on the plate nor the one on the pause button may have any effect, so the
        // step is unchanged and the oven empty.
        Assert.That((Guide.CurrentID, UIManager.CheckPanelOpeningByName("PauseBgPanel"), On(Oven).Length), Is.EqualTo((1002, false, 0)));
        Tap(Batter);
        // One tap does both: it moves the lesson on and puts the batter into the oven.
        Assert.That((Guide.CurrentID, On(Oven).Length), Is.EqualTo((1003, 1)));
        FollowLesson();
        Assert.That(Guests.CurOnSeatCustomer.Count(guest => !guest.IsDemandOK), Is.EqualTo(1), "the first is served, the second is there");
    }

    [Test]
    public void EscEndsTheLessonInAnyStepAndMinimisingDoesNot([Range(1, 6)] int step)
    {
        Enter(Bakery);
        Pupil.GoTo(Run, step);
        // Stands for minimising the window and coming back. The step must still be waiting,
        // without the pause panel on top.
        Loop.Pause(true);
        Loop.Pause(false);
        Run.Frames(2);
        Assert.That((Guide.AwaitsPlayer, UIManager.CheckPanelOpeningByName("PauseBgPanel")), Is.EqualTo((true, false)));

        Run.Key(Key.Escape);
        Assert.That(IsFree);
        Assert.That(PlayerRuntimeData.IsForceTutorialsFinished(1));
        // Later lessons would catch the bot's clicks, so they are off while it shows that the
        // level can still be won after Escape.
        BeginnerGuideManager.GivesLessons = false;
        new LevelBot(Run, 1, 0.9f).Play();
        Assert.That(GameModeBase.GameWin);
    }

    [Test]
    public void TheFirstBurntFoodTeachesThrowingAwayAndTheSecondDoesNot()
    {
        Enter(NoLessonOfItsOwn);
        Tap(Batter);
        Run.Until(() => BeginnerGuideManager.IsTutorialOpening, 30, "the lesson");
        Pupil.GoTo(Run, 2);
        Tap(Oven);
        // The pause keeps the two taps from counting as a double click. The third tap follows the
        // second at once, and that pair throws the cake away.
        Run.Seconds(2.5);
        Tap(Oven);
        Assert.That(Guide.CurrentID, Is.EqualTo(2051), "two single clicks");
        Tap(Oven);
        Assert.That((Food(Oven).IsEmpty(), IsFree), Is.EqualTo((true, true)));

        Tap(Batter);
        Run.Until(() => Food(Oven).ProductIsBurned(), 30, "the second burnt cake");
        Assert.That(IsFree);
    }

    [TestCase(6010102, 6010103, false, TestName = "A plate that only lacks its topping is kept")]
    [TestCase(6010103, 6010105, true, TestName = "A plate that nobody wants teaches throwing away")]
    public void ARefusedPlate(int lying, int ordered, bool isThrown)
    {
        Enter(NoLessonOfItsOwn);
        Order(ordered);
        for (var plate = 1; World.Find($"CakeProductPlates {plate}") is not null; plate++)     // a free one would do for the guests
            Kitchen.ProductManager.CreateProduct(lying, Place($"CakeProductPlates {plate}"), true);
        Tap(Plate);
        // Does nothing where the tap has started no lesson, as in the case where the plate is
        // kept.
        FollowLesson();
        Assert.That((Food(Plate).IsEmpty(), IsFree), Is.EqualTo((isThrown, true)));
    }

    [Test]
    public void NoLessonThrowsAwayWhereThatLosesTheLevel()
    {
        Enter(NoWaste);
        // The trigger is fired by hand on a pan, and the kitchen must be free at once, since
        // following this lesson would cost the level.
        Guide.CheckTutorial(TriggerType.FoodBurned, null, Place("BeefSteakCookedPans 1"));
        Assert.That(IsFree);
    }

    [TestCase(2.8, 3.0, TestName = "A late target is found by the next search")]
    [TestCase(99, 10.0, TestName = "A target that never comes frees the game after ten seconds")]
    public void ATargetIsSearchedFor(double comesAfter, double endsAfter)
    {
        Enter(NoLessonOfItsOwn);
        // Points the step at an object that does not exist yet, so that the test decides when it
        // can be found.
        Steps.GetTriggerActionCircleClickParameter(2145)!.assetPath = "Latecomer";
        // The message is expected only where the search gives up.
        if (comesAfter > endsAfter)
            ExpectLog("Can't find the target: Latecomer");
        var (began, wentOn) = (Clock.Now, false);
        Guide.After(comesAfter, () => _ = new SceneObject("Latecomer"));
        Guide.CheckTutorial(TriggerType.FirstMaxCombo, optCompletedCb: () => wentOn = true);
        Run.Until(() => UIManager.CheckPanelOpeningByName("BeginnerGuidePanel") || !BeginnerGuideManager.IsTutorialOpening, 11);
        // A target that comes after 2.8 seconds is noticed at 3.0, the time of the next search.
        // One due after 99 seconds is given up at 10, just inside the limit of 11 for the wait
        // above.
        Assert.That(Clock.Now - began, Is.EqualTo(endsAfter).Within(0.2));
        FollowLesson();
        // The callback must run in both cases, or whatever waits for the lesson would hang. Only a
        // lesson that was really shown is recorded as finished.
        Assert.That((IsFree, wentOn, PlayerRuntimeData.IsOptionalBegginerGuideFinished(2145)), Is.EqualTo((true, true, comesAfter < endsAfter)));
    }

    [Test]
    public void ATargetThatVanishesEndsTheLesson()
    {
        Enter(Bakery);
        Pupil.GoTo(Run, 2);
        // Hiding the target leaves the player nothing to click, so the lesson must notice this by
        // itself within two frames.
        Place(Batter).Shown = false;
        Run.Frames(2);
        Assert.That(IsFree);
    }

    [Test]
    public void AskingForALessonThatIsNotDueMakesNoGarbage()
    {
        Enter(NoLessonOfItsOwn);
        TriggerType[] triggers = [TriggerType.FoodCooked, TriggerType.EnterPanel, TriggerType.PropUsingInLevel, TriggerType.CustomeWaitLeft, TriggerType.EnterGameScene];
        // The first round lets code be compiled and caches be filled, so that the second measures
        // only what each call costs. No step has the parameter 999,999, and the array of triggers
        // is made before the count begins.
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);

        void Ask()
        {
            foreach (var trigger in triggers)
                Guide.CheckTutorial(trigger, 999_999);
        }
    }

    [Test]
    public void AClosingMaskLetsClicksThroughOnlyOnItsTarget()
    {
        Enter(NoLessonOfItsOwn);
        var pause = World.Find("InteractionPanel/PauseBtn")!;
        // The mask is put together by hand, without a lesson, so that the test covers only the
        // closing hole and the passing of clicks.
        var mask = new SceneObject("Mask", World.Find("UICanvas/Top"));
        mask.Add<Box>().Fill();
        var shade = mask.Add<GuideShade>();
        mask.Add<GuidanceEventPenetrate>();
        mask.Add<RectGuidanceController>().Target = pause.Get<Image>()!;
        // Gives the hole time to shrink from the full area to the size of the button.
        Run.Seconds(3);
        Assert.That(shade.Hole.Width, Is.EqualTo(pause.Box!.Width).Within(2));
        Assert.That(UiInput.ControlAt(Headless.PlaceOf(pause)), Is.EqualTo(pause));
        // Away from the hole the mask must still take the click, so the interface counts as hit at
        // this point.
        Assert.That(UiInput.IsOver(new Vector2(1300, 700)));
    }

    [TestCase(10150311)]
    [TestCase(10160611)]
    public void TheClicksOfALessonCookAndServeAlsoWhereTapsNameLines(int level)
    {
        Enter(level);
        FollowLesson();
        // Nothing but the lesson's own clicks is made, so both dishes must have been cooked and
        // served through them.
        Assert.That(PlayerLevelData.CurProductCount, Is.EqualTo(2));
    }
}
