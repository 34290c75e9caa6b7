/*
 * Counts the panels that open on a player who has asked for nothing, with events, offers, lessons
 * and gifts all due together. Each test sets up what is due before EnterMap, since the map decides
 * on arrival, and SendAllAway then closes panel after panel until the map stays quiet. Tests that
 * need a certain date or frame rate replace Run with a new headless game first, and set their
 * switches after that. MeetALesson is the shared way into a season's lesson.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Map;

/// <summary>However much goes on at once, a player who comes to the map is soon let alone.</summary>
public class UnaskedTests : MapTest
{
    /// <summary>What opens until the map is quiet, each sent away by Esc.</summary>
    List<string> SendAllAway()
    {
        List<string> seen = [];
        // Five seconds in a row without a panel count as quiet, and any panel starts the count
        // again. The limit of twenty names ends the loop when panels keep coming.
        for (var quiet = 0; quiet < 5 && seen.Count < 20;)
        {
            Run.Seconds(1);
            if (MultiPanelCtrl.Instance.TopPanel is not { } top)
            {
                quiet++;
                continue;
            }
            quiet = 0;
            // Only a repeat directly after itself is dropped, as when a panel needs more than a
            // second to close. One that returns after another panel is listed again.
            if (seen.LastOrDefault() != top.Name)
                seen.Add(top.Name);
            Run.Key(Key.Escape);
        }
        return seen;
    }

    [TestCase("2026-11-01"), TestCase("2026-12-07")]
    public void ABusyDayOpensThreePanelsAtOnceAndFiveInAll(string day)
    {
        // Parse turns a time ending in Z into local time, so it is converted back to keep noon UTC
        // on every machine.
        Run = Headless.Start(utc: DateTime.Parse($"{day}T12:00:00Z").ToUniversalTime());
        Calendar.UseShipped();
        LocalizedActivityManager.BeginsEvents = PlayerStand.SeesOffers = true;
        PlayerStand.Start(Run, reached: 45);
        EnterMap();
        var all = SendAllAway();
        // The first arrival may open two or three panels. The two wins that follow may bring the
        // sum to five at most, not counting the level's own panel, which is expected after a win.
        Assert.That(all, Has.Count.InRange(2, 3));
        for (var wins = 0; wins < 2; wins++)
        {
            MapStand.Cook(Run, 45);
            MapStand.Win(Run);
            MapStand.Return(Run);
            all.AddRange(SendAllAway().Where(static panel => panel != LevelPanel));
        }
        Assert.That(all, Has.Count.InRange(3, 5));
    }

    [Test]
    public void ADeliveryIsOneOfTheThree()
    {
        Run = Headless.Start(utc: DateTime.Parse("2026-12-07T12:00:00Z").ToUniversalTime());
        Calendar.UseShipped();
        LocalizedActivityManager.BeginsEvents = PlayerStand.SeesOffers = true;
        PlayerStand.Start(Run, reached: 45);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(2000101, 1);
        // The delivery has to be finished before the map opens, or its panel would not be among
        // the first three.
        Run.Seconds(2);
        EnterMap();
        Assert.That(SendAllAway(), Has.Count.EqualTo(3).And.Contains("InstallRestaurantSlotPanel"));
    }

    [Test]
    public void ALessonHidesNeitherTheGiftOfTheDayNorWhatWasPaidLate()
    {
        PlayerStand.Start(Run, reached: 25);
        // A last reward dated yesterday makes today's gift due.
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
        LateGifts.Tell(DailyTaskManager.Owes.From, [new((int)EProp.EP_PropDiamonds, 5)]);
        MeetALesson();
        Run.Key(Key.Escape);
        // The order matters: lesson first, then the gift of the day, then the late payment, each
        // after the Esc that ends the one before.
        Run.Until(static () => IsOpen("DailyRewardPanel") && UiInput.Enabled, 10, "the gift of the day");
        Run.Key(Key.Escape);
        Run.Until(static () => IsOpen("RewardsPanel"), 10, "what was paid late");
    }

    [Test]
    public void TheEscThatEndsALessonDoesNotLeaveTheMap([Range(0, 2)] int frames)
    {
        Run = Headless.Start(fps: 144);   // some frames have no step
        PlayerStand.Start(Run, reached: 25);
        MeetALesson();
        // Zero to two frames move the key press against the steps of the game, so that it also
        // falls into a frame without one.
        Run.Frames(frames);
        Run.Key(Key.Escape);
        Run.Seconds(2);
        Assert.That((BeginnerGuideManager.IsTutorialOpening, Scenes.Active.Name), Is.EqualTo((false, PlayerStand.Map)));
    }

    void MeetALesson()
    {
        // Season and lessons are switched on before the map is entered, because the lesson starts
        // on arrival.
        SeasonStand.Begin(104);
        BeginnerGuideManager.GivesLessons = true;
        EnterMap();
        Run.Until(static () => BeginnerGuideManager.IsTutorialOpening, 20, "the season's lesson");
        Run.Seconds(2);
    }

    /// <summary>
    /// Without a link the gift of the day comes first and the pass second, at index 1; the link
    /// moves the pass to index 0.
    /// </summary>
    [TestCase("", 1)]
    [TestCase(DeepLinkHelper.Valentine, 0)]
    public void ALinkToThePassPutsItFirstAndNotTwice(string link, int place)
    {
        const string pass = "BattlePassDialogEvent_104";
        PlayerStand.Start(Run, reached: 25);
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime().AddDays(-1));
        SeasonStand.Begin(104);
        SeasonStand.Win(2000);
        DeepLinkHelper.OnDeepLink(null, new(DeepLinkStatus.Found, link));
        EnterMap();
        var all = SendAllAway();
        // Equal first and last positions prove that the pass came once; had it not come, both
        // would be -1 and the test would fail.
        Assert.That((all.IndexOf(pass), all.LastIndexOf(pass)), Is.EqualTo((place, place)), "beside the gift of the day");
    }
}
