/*
 * Tests the yacht as a place: arriving, trying on and buying skins, locked rooms, moving between
 * floors, and the guided way to the first bed. Arrive jumps there as the game does and returns as
 * soon as the new scene's manager exists, so the camera can be checked from the start. The other
 * tests mostly use Board and the helpers of the base class, which wait longer and clear the news
 * first. Several end with AssertAllIsFree, which shows that a dialog or hint has not left input
 * blocked.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Tests.Game.Home;

public class YachtSceneTests : YachtTest
{
    static string BedLook => Item(Bed).mSpriteRenderer.Sprite!.Name;

    void Arrive()
    {
        // The old manager is remembered because on a second arrival it may still be set; a plain
        // null check would then end the wait before the new scene is there.
        var before = HomeSceneManager.instance;
        Global.JumpSceneToHome(1);
        Run.Until(() => HomeSceneManager.instance is { } now && !ReferenceEquals(now, before), 10, "the yacht");
    }

    [Test]
    public void OnlyTheFirstVisitBeginsWithATour()
    {
        PlayerStand.EnterMap(Run, "en", 12);
        Arrive();
        Assert.That((Camera.Main.Object.Position.X, Camera.Main.Object.Position.Y, Camera.Main.HalfHeight), Is.EqualTo((25f, 18.5f, 11f)));
        // The tour starts at X 25, must be beyond -22 after 3.1 seconds, and must have settled on
        // room 1 after about six.
        Run.Seconds(3.1);
        Assert.That(Camera.Main.Object.Position.X, Is.LessThan(-22));
        Assert.That(IsOpen("HomePlayerInfoPanel"), Is.False);
        Run.Seconds(3);
        Assert.That(Camera.Main.HalfHeight, Is.EqualTo(5.5f));
        Assert.That(Camera.Main.Object.Position.X, Is.EqualTo(Floor.GetRoomWorldPosition(1).X).Within(0.05));
        AssertAllIsFree();

        // Once something is furnished the tour is left out: the camera stands at its usual height
        // and the info panel is open at once.
        YachtStand.Furnish(1);
        Arrive();
        Assert.That(Camera.Main.HalfHeight, Is.EqualTo(7.68f));
        Assert.That(IsOpen("HomePlayerInfoPanel"));
    }

    [Test]
    public void AFurnishedFloorIsEnteredWithOneWriteAtMost()
    {
        PlayerStand.EnterMap(Run, "en", 12);
        YachtStand.Furnish(int.MaxValue);
        PlayerStand.HearTheNews();
        // Gives the writes caused by the setup time to finish, so that they are not charged to the
        // arrival.
        Run.Seconds(5);
        var writes = PlayerRuntimeData.TimesWritten;
        Arrive();
        Run.Seconds(3);
        // Shows that the floor really is full; with few items the limit on writes would prove
        // little.
        Assert.That(YachtItemManager.Instance.YachtItems, Has.Count.GreaterThan(110));
        Assert.That(PlayerRuntimeData.TimesWritten - writes, Is.LessThanOrEqualTo(1));
    }

    [Test]
    public void ALongPressTriesSkinsOnAndAVideoBuysOne()
    {
        Board(() => 3);
        // 0.8 seconds must not count as a long press, while 1.2 below must.
        Hold(Bed, 0.8);
        Assert.That(IsOpen("HomeItemSkinDialog"), Is.False);
        Hold(Bed, 1.2);
        Choose(2);
        Assert.That(BedLook, Is.EqualTo("bed_2"));
        Run.Tap(Sheet + "ExitHomeItemSkinBtn");
        Run.Seconds(1.5);
        Assert.That(BedLook, Is.EqualTo("bed_1"));
        AssertAllIsFree();

        Hold(Bed, 1.2);
        Choose(3);
        Confirm();
        // A video that is skipped must not grant the skin; the second one is watched to its end
        // and does.
        AdScreen.Skip();
        Run.Seconds(1);
        Assert.That(Item(Bed).Owns(3), Is.False);
        Confirm();
        Run.Seconds(AdScreen.Seconds + 2);
        AssertAllIsFree();
        Restart();
        YachtStand.Enter(Run);
        Assert.That(BedLook, Is.EqualTo("bed_3"));
    }

    /// <summary>
    /// The skin costs 20: exactly 20 diamonds buy it and leave 0, while 19 buy nothing and stay.
    /// </summary>
    [TestCase(20, "bed_2", 0)]
    [TestCase(19, "bed_1", 19)]
    public void WithoutVideosASkinCostsDiamonds(int diamonds, string look, int left)
    {
        Board(() => 3);
        // The call adds to the balance, so it is given the difference from the amount wanted.
        PlayerRuntimeData.PlayerDiamons(diamonds - PlayerRuntimeData.PlayerDiamons(), true, EExpendTargetType.Undefined, 0, 0);
        Hold(Bed, 1.2);
        // Set after the sheet has opened and before a skin is chosen, so the purchase falls back
        // to diamonds.
        World.First<HomeItemSkinDialog>()!.IsOnLine = false;
        Choose(2);
        Confirm();
        Assert.That((BedLook, PlayerRuntimeData.PlayerDiamons()), Is.EqualTo((look, left)));
    }

    [Test]
    public void TheSwitchHidesThePartyAlsoAfterComingBack()
    {
        Board(() => Before(4006001));
        Hold(HomeSceneManager.ToggleItemID, 1.2);
        Choose(2);
        Confirm();
        // Entering again builds the scene anew, so the items must be hidden by the saved choice.
        YachtStand.Enter(Run);
        Assert.That((Item(7005033).Object.Shown, Item(7005008).Object.Shown), Is.EqualTo((false, false)));
    }

    [Test]
    public void ALockedRoomSaysSoAndCanStillBeLeft()
    {
        Board(() => 3);
        // The item lies in room 2, closed after three tasks. The short press brings up the lock
        // hint, which must not block input while shown and must be gone three seconds later.
        Hold(7002001, 0.1);
        Assert.That(World.Find("HintPoint/roomLock"), Is.Not.Null);
        AssertAllIsFree();
        Run.Seconds(3);
        Assert.That(World.Find("HintPoint/roomLock"), Is.Null);
    }

    [Test]
    public void TheTrayLeadsToOpenFloorsAndAroundTheShip()
    {
        Board(() => Before(4011003));
        Assert.That(World.Find(Menu + "LeftSideBarPanel/HomeTaskBtn"), Is.Null, "tasks are done on the highest floor");
        TapInTray("Tier3Btn");
        Assert.That(LockBubble.Shown.Live(), Is.Not.Null, "a locked floor says why");
        Run.Key(Key.Escape);
        Run.Seconds(1);
        TapInTray("TopBtn");
        Assert.That((Scenes.Active.Name, Floor.YachtMask.Shown), Is.EqualTo(("Home", true)));
        // There are two ways back from the outside view, this button and Esc. Both must remove the
        // mask and stay in the same scene.
        Run.Tap(Menu + "LeftSideBarPanel/InsideBtn");
        Run.Seconds(1);
        Assert.That(Item(Bed).Object.ShownInTree && !Floor.YachtMask.Shown);
        TapInTray("TopBtn");
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That((Scenes.Active.Name, Floor.YachtMask.Shown), Is.EqualTo(("Home", false)), "Esc leads back inside");
        TapInTray("Tier2Btn");
        Run.Seconds(2);
        Assert.That(Scenes.Active.Name, Is.EqualTo("Home2"));
        AssertAllIsFree();
    }

    void TapInTray(string button)
    {
        // The floor buttons lie inside the tray, so it is opened first and given half a second to
        // unfold.
        Run.Tap(Menu + "RightPanel/FlexibleBtn");
        Run.Seconds(0.5);
        Run.Tap($"{Menu}RightPanel/Flexible/{button}");
        Run.Seconds(1);
    }

    [Test]
    public void VezLeadsFromTheMapToTheFirstBed()
    {
        PlayerStand.Start(Run, reached: 13);
        // Marks the lessons triggered by a first unlocked prop as done, so that they do not mix
        // with the ones under test.
        foreach (var other in CDManager.Data<TutorialInfoTable>().TutorialInfo.Where(step => step.trigger == (int)TriggerType.FirstUnlockProp))
            PlayerRuntimeData.SaveOptionalBeginnerGuide(other.id, 1, false);
        BeginnerGuideManager.GivesLessons = true;
        Pupil.KnowAllBut(level: 2);
        Global.JumpSceneAsync(PlayerStand.Map, false);
        Run.Until(() => MainSceneManager.Instance != null, 10, "the map");
        var steps = new List<int>();
        while (!Tasks.IsHadCompletedTheTask(4001001))
        {
            // The last answer may finish the task without another step following, so waiting for a
            // step alone could run out of time.
            Run.Until(() => BeginnerGuideManager.IsTutorialOpening || Tasks.IsHadCompletedTheTask(4001001), 30, $"a step after {string.Join(' ', steps)}");
            if (Pupil.AwaitStep(Run) is not 0 and var step)
            {
                steps.Add(step);
                Run.Seconds(1);
                // Pictures are taken just when the environment names a folder. The step has
                // already been added, so numbering starts at 1.
                if (Environment.GetEnvironmentVariable("LESSON_PICTURES") is { } folder)
                    Run.Shot(Path.Combine(folder, $"lesson-{steps.Count}.png"), 0.35f);
                Pupil.Answer(Run);
            }
        }
        // Asks for these three steps among those seen; their order and further steps are left
        // open.
        Assert.That(steps, Is.SupersetOf((int[])[2004, 1023, 1027]));
        Assert.That(Item(Bed).UsingSkinIndex, Is.Positive);
    }
}
