/*
 * Checks the event buttons on the city map: when they show, how their countdowns run, what a tap
 * opens and how a lesson brings one into view. Each test enters the map first, because Hub reads
 * the panel that stands there. Let replaces the rules of an entry by a run with a fixed end, so
 * that a test need not set up the event behind the button. Lessons are switched on only after the
 * map has been entered, just before the step that asks for one.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

public class HubTests : MapTest
{
    const string Right = "ActivityPanelNew/RightPanel/Viewport/Content";

    static ActivityPanelNew Hub => ActivityPanelNew.OnMap!;

    static string TimeOn(string button) => Hub.ButtonOf(button).Get<HubButton>()!.Time.Text;

    /// <summary>
    /// Fixes the end once, and both Runs and SecondsLeft count down to it, so Run.Travel shortens
    /// the time left. The copy made by "with" keeps the rest of the entry, such as its Lesson.
    /// Without an open action a tap does nothing, and RefreshInfo makes the hub take up the new
    /// entry.
    /// </summary>
    static void Let(string button, TimeSpan last, System.Action? open = null)
    {
        var end = Global.GetServerTimeUtc() + last;
        Hub.Entries[button] = Hub.Entries[button] with { Runs = () => HubEntries.Until(end) > 0, SecondsLeft = () => HubEntries.Until(end), Open = open ?? (() => { }) };
        Hub.RefreshInfo();
    }

    /// <summary>
    /// At 9 both the invitation and the left bar are missing, as the bar needs 10. At 25 both are
    /// there.
    /// </summary>
    [TestCase(9, false)]
    [TestCase(25, true)]
    public void FriendsAreInvitedOnceThePlayerKnowsTheGame(int reached, bool invites)
    {
        PlayerStand.EnterMap(Run, "en", reached);
        Assert.That(Hub.ButtonOf(HubEntries.Invite).Shown, Is.EqualTo(invites));
        Assert.That(Hub.LeftPanel.Rail.Shown, Is.EqualTo(reached >= 10), "the bar, once there are goals for the day");
        // A lock left under the hub's name would mean that it still holds touches back after the
        // map was entered.
        Assert.That(TouchEventsManager.TouchEventsDict.Values.SelectMany(locks => locks), Does.Not.Contain("ActivityPanelNew"));
        if (!invites)
            return;
        Run.Tap($"{Right}/{HubEntries.Invite}");
        Assert.That(UIManager.CheckPanelOpeningByName("InviteFriendsPanel"));
    }

    [Test]
    public void TheVideoPaysOnceAndItsButtonRests()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap($"{Right}/activity_100009");
        // The video must run to its end before it pays, and two more seconds let the reward panel
        // open.
        Run.Seconds(AdScreen.Seconds + 2);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Hub.actBtns[ActivityPanelNew.contAdsID].Shown), Is.EqualTo((5, false)));
        Assert.That(UIManager.CheckPanelOpeningByName("WatchAdsRewardsPanel"));
    }

    [Test]
    public void GoldForVideosComesToTheLeftBarAndOpensItsPanel()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        // The target must be a machine that exists, so the first one of region 2 is taken from the
        // table.
        var device = CDManager.Data<MachineInfoTable>().GetMachinesByRegion(2)[0].id;
        PlayerRuntimeData.CreateNewWatchAdsGetGoldData(new() { EndTime = DateText.Write(Global.GetServerTimeUtc().AddHours(12)), TargetDevice = device, DeviceLV = 1 });
        // The offer was created after the map was entered, so the hub has to look again before its
        // button can appear.
        Hub.RefreshInfo();
        Run.Seconds(1);
        Run.Tap($"ActivityPanelNew/LeftPanel/Viewport/Content/{HubEntries.WatchAds}");
        Assert.That(UIManager.CheckPanelOpeningByName("WatchAdsGetGoldPanel"));
    }

    [Test]
    public void ACountdownGoesOnWhileNoFrameIsDrawnAndTakesItsButtonAlong()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Let(HubEntries.DoubleDiamonds, TimeSpan.FromHours(3));
        Let(HubEntries.GreenHouse, TimeSpan.FromDays(2.5));
        Hub.RefreshInfo();
        Assert.That(Hub.RemainBtnList, Has.Count.EqualTo(2));
        // From a day upwards the time is shown in whole days, and 2.5 days read as 3.
        Assert.That(TimeOn(HubEntries.GreenHouse), Is.EqualTo("3 days"));

        Run.Travel(TimeSpan.FromHours(2));
        Run.Seconds(1.1);
        // Three hours less two hours of travel and a good second leave about 00:59:58. Leaving out
        // the last digit allows any value from 50 to 59 seconds.
        Assert.That(TimeOn(HubEntries.DoubleDiamonds), Does.StartWith("00:59:5"));

        Run.Travel(TimeSpan.FromHours(1));
        Run.Seconds(1.1);
        // Three hours and some seconds have now passed, so the first button has run out, while the
        // other still has more than two days.
        Assert.That((Hub.ButtonOf(HubEntries.DoubleDiamonds).Shown, Hub.ButtonOf(HubEntries.GreenHouse).Shown), Is.EqualTo((false, true)));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void ALessonScrollsToTheLastButtonAndItCanBeTapped(bool isGiven)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var opened = "";
        // Lets all buttons of the left bar run, so that it is too long for its window and
        // Challenge lies out of view. ToArray is needed because Let writes to Entries, which the
        // query is still reading.
        foreach (var name in Hub.Entries.Keys.Where(name => Hub.ButtonOf(name).Parent == Hub.LeftContent).ToArray())
            Let(name, TimeSpan.FromHours(1), () => opened = name);
        Run.Seconds(1);
        // Proves that there is something to scroll. Without it the tap below could succeed with no
        // scrolling at all.
        Assert.That(Hub.LeftPanel.IsInView(Hub.ButtonOf(HubEntries.Challenge)), Is.False);

        if (isGiven)
        {
            BeginnerGuideManager.GivesLessons = true;
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.MainSceneActivity, 4938, Hub.ButtonOf(HubEntries.Challenge));
            Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 20, "the lesson");
        }
        else
        {
            // Does the scrolling without a lesson, so both cases meet the same tap below.
            Hub.MoveResChallengePostion();
        }
        Run.Seconds(0.2);
        Run.Tap($"ActivityPanelNew/LeftPanel/Viewport/Content/{HubEntries.Challenge}");
        Assert.That(opened, Is.EqualTo(HubEntries.Challenge));

        if (isGiven)
            return;
        // Goes back page by page until the arrow disappears. The limit of five ends the loop if it
        // never does, and the check below then fails.
        for (var page = 0; page < 5 && Hub.LeftPanel.BackArrow.Shown; page++)
        {
            Run.Tap("LeftPanel/Back");
            Run.Seconds(0.6);
        }
        // A scroll position of 1 is the top, where there is nothing to go back to.
        Assert.That((Hub.LeftPanel.Slide.SR.Position.Y, Hub.LeftPanel.BackArrow.Shown), Is.EqualTo((1f, false)));
    }

    [TestCase(HubEntries.Burger)]
    [TestCase(HubEntries.Challenge)]
    [TestCase(HubEntries.GreenHouse)]
    [TestCase(HubEntries.Stocks)]
    public void VezShowsTheButtonOfANewWeeklyEvent(string button)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        var isOpened = false;
        Let(button, TimeSpan.FromHours(1), () => isOpened = true);
        Run.Seconds(1);
        // Switched on only now, when the button already stands on the map, so that the lesson
        // comes from EnterButtonBeginner.
        BeginnerGuideManager.GivesLessons = true;
        MainSceneManager.instance!.EnterButtonBeginner();
        Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 20, "the lesson");
        Run.Seconds(0.2);
        Run.Tap($"ActivityPanelNew/LeftPanel/Viewport/Content/{button}");
        Assert.That(isOpened);
    }

    [TestCase(HubEntries.Anniversary)]
    [TestCase(HubEntries.Puzzle)]
    public void WhoHasPressedAButtonIsNotShownIt(string button)
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Let(button, TimeSpan.FromHours(1), static () => { });
        Run.Seconds(1);
        BeginnerGuideManager.GivesLessons = true;
        // The press must come before the lesson is asked for, since it is what makes the lesson
        // needless. The same lesson is then requested by the entry's own turn.
        Run.Tap($"ActivityPanelNew/LeftPanel/Viewport/Content/{button}");
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.MainSceneActivity, Hub.Entries[button].Lesson!.Turn, Hub.ButtonOf(button));
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False);
    }
}
