/*
 * Wins or loses levels with MapStand, returns to the map and follows the sequence there: star, key
 * or ticket flight, booster bubbles, then the panel that opens by itself. Several of these compete
 * for the same moment, so the tests check order and timing as well as the result. Waiting is done
 * in simulated time, and MapIsFree tells when the map has finished its sequence. KillAndComeBack
 * restarts the game where something must survive in the save or happen only on the first map.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Map;

/// <summary>What the map makes of a level that was won or lost.</summary>
public class AfterLevelTests : MapTest
{
    /// <summary>
    /// Null as long as the level's button carries no star.
    /// </summary>
    static SceneObject? Star(int level) => City.levelBtns[level].Object.GetBelow<LevelBtnGetStartAniPlaySound>()?.Object;

    void TapNamed(string button)
    {
        // Looks the button up among all that are active and usable, and accepts it only if a tap
        // at its place would really reach it. A button covered by a panel or still moving in is
        // therefore waited for.
        SceneObject? Find()
        {
            var all = new List<Button>();
            World.All(all);
            return all.Find(one => one is { IsActive: true, Usable: true } && one.Name == button && UiInput.ControlAt(Headless.PlaceOf(one.Object)) == one.Object)?.Object;
        }
        Run.Until(() => UiInput.Enabled && Find() is not null, 30, button);
        Tap(Find()!);
    }

    [Test]
    public void TheFirstWinPopsAStarSendsItsKeyToTheNextBuildingAndOpensTheNextLevel()
    {
        PlayerStand.Start(Run);
        EnterMap();
        Assert.That(TimeUntil(() => MapIsFree, "the ship's arrival"), Is.LessThan(4.3));
        Run.Tap("SelBtn-1-1");
        TapNamed("PlayBtn");
        MapStand.WaitForGuests(Run);
        MapStand.Win(Run);
        MapStand.Return(Run);

        // A few frames in, the star is there but the key has not landed, so the building still
        // shows 0/10.
        Run.Frames(3);
        Assert.That(Star(1), Is.Not.Null);
        Assert.That(TipOf(2), Is.EqualTo("0/10"));
        Assert.That(City.levelBtns[2].ColorImg!.Sprite, Is.SameAs(City.BlueColor));
        // Held before the flight, because on landing the key is moved below the building's tip and
        // is looked for there.
        var key = City.levelBtns[1].FlyImgGO!;
        Run.Until(() => TipOf(2) == "1/10", 4, "the key's landing");
        Assert.That(Headless.PlaceOf(Building(2).BuildingTip!.Below("Count")!).Y, Is.InRange(40, Screen.Height - 40), "it lands where the player sees it");
        Assert.That(key.IsBelow(Building(2).BuildingTip!));
        Assert.That(City.levelBtns[1].Star_1!.Sprite, Is.SameAs(City.StarList[1]));
        // The next level must wait for the key to land and then follow within two seconds.
        Assert.That(IsOpen(LevelPanel), Is.False);
        Run.Until(() => IsOpen(LevelPanel), 2, "the next level");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(2));
    }

    [Test]
    public void WhoComesStraightFromTheTitleGetsTheNextLevelWhenTheShipIsIn()
    {
        PlayerStand.Start(Run);
        TapNamed("LocalLoginBtn");
        Run.Until(() => Scenes.Active.Name == "GameScene1", 30, "the first kitchen");
        MapStand.WaitForGuests(Run);
        MapStand.Win(Run);
        MapStand.Return(Run);

        Run.Until(() => IsOpen(LevelPanel), 6, "the next level");
        // The panel opens only when the ship has stopped and the key has been counted.
        Assert.That((Ship.IsStart, TipOf(2), PlayerRuntimeData.PlayerSelectedLevel), Is.EqualTo((false, "1/10", 2)));
    }

    [TestCase(2, 3.0, TestName = "A ticket flies to its counter")]
    [TestCase(3, 3.2, TestName = "Three stars become the big one")]
    public void TheNextLevelOpensOnceWhenAllIsShown(int part, double seconds)
    {
        PlayerStand.Start(Run, reached: 3);
        // The progress is written before the level is cooked, so the win adds the next part to it:
        // from 2 a ticket flies, from 3 the small stars merge.
        PlayerRuntimeData.PlayerLevelInfo(3, part, IsForce: true);
        PlayerRuntimeData.PlayerKeys(1, true);
        MapStand.Cook(Run, 3);
        MapStand.Win(Run);
        MapStand.Return(Run);
        var button = City.levelBtns[3];
        Assert.That(TimeUntil(() => IsOpen(LevelPanel), "the next level"), Is.EqualTo(seconds).Within(0.25));
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(4));
        // A flown ticket ends up inside the player's info panel; with the big star nothing flies
        // there, and the first small star is hidden.
        Assert.That(button.FlyImgGO?.GetAbove<PlayerInfoPanel>() is not null, Is.EqualTo(part == 2));
        Assert.That(button.Star_1!.Object.Shown, Is.EqualTo(part == 2));
        Run.Seconds(1);
        // Closes the panel and waits, since a second trigger still pending would open it again.
        Run.Key(Key.Escape);
        Run.Seconds(3);
        Assert.That(IsOpen(LevelPanel), Is.False);
        Assert.That(MapIsFree);
    }

    [Test]
    public void AKeyWithoutATargetLetsTheMapGoOn()
    {
        WinKey(2);
        // Removes the counter the key flies to. The sequence must still finish and leave no touch
        // event behind that would hold up the map.
        Building(2).BuildingTip!.Below("Count")!.Destroy();
        Run.Until(() => IsOpen(LevelPanel), 2, "the next level");
        Run.Seconds(1);
        Assert.That(TouchEventsManager.TouchEventsDict, Is.Empty);
    }

    [TestCase(4)]
    [TestCase(21)]
    [TestCase(60)]
    public void NoBubbleCoversALevel(int reached)
    {
        PlayerStand.EnterMap(Run, "en", reached);
        Run.Seconds(2);
        // Asks which control a tap at each level's place would hit; a booster's PropBtn there
        // means that a bubble covers the level.
        Assert.That(City.levelBtns.Values.Where(button => UiInput.ControlAt(Headless.PlaceOf(button.Object))?.Name == "PropBtn").Select(button => button.level), Is.Empty);
    }

    [Test]
    public void ABoosterWaitsInItsBubbleAndIsGivenOnce()
    {
        WinKey(4);
        var booster = City.levelBtns[5].Boosterprop!;
        var before = Owned(booster.id);
        Run.Seconds(5);
        Assert.That(IsOpen(LevelPanel), Is.False, "the bubble comes first");
        var locked = City.levelBtns[7];
        var ofLocked = Owned(locked.Boosterprop!.id);
        // Level 7 is not yet reached, so tapping its bubble must give nothing.
        Tap(locked.Object.Below("PropBtn")!);
        Assert.That(Owned(locked.Boosterprop.id), Is.EqualTo(ofLocked));

        Tap(City.levelBtns[5].Object.Below("PropBtn")!);
        Run.Until(() => IsOpen(LevelPanel), 3, "its level");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(5));
        // The restart comes before the count, so the booster must have been saved, once, and its
        // bubble must not return.
        KillAndComeBack();
        Assert.That(Owned(booster.id), Is.EqualTo(before + booster.defaultCount));
        Assert.That(City.levelBtns[5].Object.Below("PropBtn"), Is.Null);
    }

    /// <summary>
    /// Missed gold points to the ingredients and missed dishes to the devices. A time goal, or
    /// shelves already upgraded, opens nothing.
    /// </summary>
    [TestCase(GoalType.ForGolds, false, "IngredientToggle")]
    [TestCase(GoalType.ForGolds, true, null)]
    [TestCase(GoalType.ForDishes, false, "DeviceToggle")]
    [TestCase(GoalType.ForTime, false, null)]
    public void ALostLevelLeadsToTheShelvesThatWereNeglected(GoalType goal, bool isUpgraded, string? page)
    {
        const int level = 89;
        const string shelves = "DeviceUpgradePanel_3";
        PlayerStand.Start(Run, reached: level);
        if (!isUpgraded)
            PlayerRuntimeData.SaveDataRef!.PlayerWorldInfos!.Worlds[0].Shops.RemoveAt(2);
        MapStand.Cook(Run, level);
        // The goals are changed on a copy, so the level tables shared with other tests keep their
        // own.
        var lost = GameModeBase.LevelInfo = LevelInfo.DeepClone(GameModeBase.LevelInfo!);
        // The new goals are out of reach at this point, so returning to the map counts as a loss.
        lost.goals = goal switch { GoalType.ForGolds => new() { gold = 900 }, GoalType.ForDishes => new() { dishes = 20 }, _ => new() { time = 60 } };
        MapStand.Return(Run);
        Run.Seconds(1.5);
        Assert.That(IsOpen(shelves), Is.EqualTo(page is not null));
        if (page is not null)
            Assert.That(World.Find(shelves)!.Below(page)!.Get<Toggle>()!.IsOn);
    }

    [Test]
    public void ADeliveryThatCameOvernightIsUnpackedOnTheFirstMapOnly()
    {
        PlayerStand.EnterMap(Run, "en", 20);
        PlayerRuntimeData.PlayerLevelInfo(20, 4, IsForce: true);    // exactly twenty keys: the guide has a lesson there
        PlayerRuntimeData.PlayerKeys(1, true);
        // The delivery arrives during the three seconds below, while the session is already past
        // its first map.
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000101, 2);
        Run.Seconds(3);
        EnterMap();
        Run.Seconds(1);
        Assert.That(IsOpen("InstallRestaurantSlotPanel"), Is.False);
        // Only the restart makes the next map a first one again, and then the box opens by itself.
        KillAndComeBack();
        Run.Until(() => IsOpen("InstallRestaurantSlotPanel"), 2, "the box");
    }

    [Test]
    public void ALessonOnTheFirstMapComesBeforeTheDeliveryNotInsteadOfIt()
    {
        PlayerStand.EnterMap(Run, "en", 6);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000101, 1);
        Run.Seconds(2);
        Global.isFirstEnterCity = true;
        City.CheckAutoInstallRestaurantSlotPanel();
        // Clears the queue as a beginner's lesson does; the delivery queued just before must
        // survive it and open on the next check.
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(isBeginner: true);
        MultiPanelCtrl.Instance.CheckAutoOpenPanel();
        Run.Until(() => IsOpen("InstallRestaurantSlotPanel"), 2, "the box");
    }
}
