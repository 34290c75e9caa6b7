/*
 * Drives a city scene of the running game and checks the bar of counters at its top: where the
 * counters stand, what numbers they show, and when flying rewards or returning energy change them.
 * A test changes the player's values through static calls such as PlayerRuntimeData, lets game
 * time pass with Run, and then reads the labels or places of Bar. Those values are shared game
 * state, so tests read the amount before a change or bring it to a known one. How much time passes
 * between two checks matters, because counting, sliding and flying are spread over frames.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Ui;

public class TopBarTests : CityTest
{
    /// <summary>
    /// The order counts: places are read in this order, so index 0 is the place of the gold
    /// counter.
    /// </summary>
    static readonly string[] all = ["GoldsBGImg", "DiamonsBGImg", "PowerBGImg", "StarBGImg", "TicketBGImg"];

    static Vector2 Place(string counter) => Bar.BGImg!.Child(counter)!.Box!.Offset;

    /// <summary>
    /// A counter is taken as seen by its place and not by its Shown flag: a Y offset of 100 or more
    /// means it has been moved out of view.
    /// </summary>
    static string[] Seen => Array.FindAll(all, counter => Place(counter).Y < 100);

    [Test]
    public void CountersFollowThePanelOnTop()
    {
        // Counters go by a panel's name, whatever it shows.
        var friends = AssetsManager.LoadInstance("UIWindow/DianosMesDialog.prefab")!;
        // Renamed before Register, since OpenPanel below asks for the panel by this name.
        friends.Name = "FacebookFriendDialog";
        friends.Get<WinBase>()!.Register();
        // The places at rest, read before anything moves; the end of the test compares with them.
        var places = Array.ConvertAll(all, Place);

        UIManager.OpenPanel("FacebookFriendDialog");
        Run.Seconds(0.25);
        Assert.That(Seen, Is.EqualTo(new[] { "PowerBGImg" }), "the others must be gone before the panel is under them");
        Run.Seconds(1);
        Assert.That(Seen, Is.EqualTo(new[] { "PowerBGImg" }));
        // Energy does not just stay: it moves to where gold stood, the first place of the row.
        Assert.That(Place("PowerBGImg"), Is.EqualTo(places[0]));
        Assert.That(UIManager.CheckPanelOpeningByName("MenuPanel"), Is.False);

        // This tap ends the panel's turn; after 1.2 seconds the counters must be back at their own
        // places and the left part of the menu at X 0, give or take 1.
        Run.Tap(1400, 700);
        Run.Seconds(1.2);
        Assert.That(Array.ConvertAll(all, Place), Is.EqualTo(places));
        Assert.That(Panel("MenuPanel").Child("LeftPanel")!.Box!.Offset.X, Is.EqualTo(0).Within(1));
        AssertAllIsFree();
    }

    // A million is written short and not counted; what was spent of it must show all the same.
    [TestCase(12480, "12480", 5000, "17480")]
    [TestCase(1200000, "1.2m", -900000, "300000")]
    public void GoldThatChangesIsCounted(int before, string first, int change, string then)
    {
        // Pays the difference to the wanted amount, so the test does not depend on how much gold
        // the player starts with.
        Pay(before - PlayerRuntimeData.PlayerGolds());
        Assert.That(Bar.GoldsTxt!.Text, Is.EqualTo(first));
        Pay(change);
        Assert.That(Bar.GoldsTxt.Text, Is.EqualTo(then));
        // The change still to be counted must be used up, or the next count would add it again.
        Assert.That(PlayerRuntimeData.ChangeGoldsNum, Is.Zero);

        // Changes the gold, starts the counting and waits 1.5 seconds for it to end. A negative
        // amount spends: 1200000 - 900000 leaves 300000.
        void Pay(int gold)
        {
            PlayerRuntimeData.PlayerGolds(gold, true, 1, EExpendTargetType.Undefined, 0, 0);
            Global.BeginJumpNum(RewardType.Gold);
            Run.Seconds(1.5);
        }
    }

    [Test]
    public void FiveDiamondsFlyAndTheirCounterRunsUp()
    {
        static int Flying()
        {
            var icons = new List<RewardFlyItem>();
            World.All(icons);
            return icons.Count;
        }

        var before = int.Parse(Bar.DiamonsTxt!.Text);
        var (began, calls) = (Clock.Now, new List<double>());
        // Clears what earlier changes left to be counted, so the counter runs up by these 9 alone.
        PlayerRuntimeData.ChangeDiamonsNum = 0;
        PlayerRuntimeData.PlayerDiamons(9, true, EExpendTargetType.Undefined, 0, 0);
        // Nine diamonds are shown by five icons. The callback notes its time since the start, so
        // the list tells both when and how often it was called.
        AnimationHelp.ShowSingleItemFlyAnim(100401, 9, Top, () => calls.Add(Clock.Now - began));
        Assert.That(Flying(), Is.EqualTo(5));

        var shown = new List<int>();
        // 240 frames are about four seconds, well past the 1.3 seconds of waiting and flying, so a
        // second call would be noticed too.
        for (var frame = 0; frame < 240; frame++)
        {
            Run.Frames(1);
            shown.Add(int.Parse(Bar.DiamonsTxt.Text));
        }
        Assert.That(calls, Is.EqualTo(new[] { 0.6 + 0.7 }).Within(0.06), "once, when the last one has waited and flown");
        Assert.That(Flying(), Is.Zero);
        // Distinct keeps the order of first sight, so the counter must pass through each number
        // from before to before + 9 without a gap. That makes ten values, as the old one counts
        // too.
        Assert.That(shown.Distinct(), Is.EqualTo(Enumerable.Range(before, 10)));
    }

    [Test]
    public void WhatWaitsOnTheMapFliesWhenItIsTouched()
    {
        // Put where the camera looks, with Z at 0, so that the icon is on the screen and can be
        // tapped.
        var icon = AnimationHelp.GetLevelRewardFlyItem(null, Camera.Main.Object.Position with { Z = 0 }, false, false, false)!;
        icon.FillInfo(RewardType.Diamond, 0, Bar.DiamonsImg!.Object, 0.7f, 0, true, true, false, false, 0.3f, false, Ease.OutQuad);
        Run.Seconds(2);
        // Two seconds have not sent it off; it stays in the waiting list until the tap, which
        // takes it out at once.
        Assert.That(AnimationHelp.WaitingFlyItems, Has.Count.EqualTo(1));
        Run.Tap(Headless.PlaceOf(icon.Object));
        Assert.That(AnimationHelp.WaitingFlyItems, Is.Empty);
        Run.Seconds(3);
        // The variable is never assigned again, so this holds only through an overloaded == that
        // takes a destroyed object for null. The pattern "is null" would look at the reference and
        // fail.
        Assert.That(icon == null);
    }

    [Test]
    public void EndlessEnergyRunsOutWhileTheComputerSleeps()
    {
        PropManager.AddProp(EProp.EP_PropHeart30, 1, true);
        Run.Seconds(2);
        Run.Travel(TimeSpan.FromMinutes(10));
        Run.Seconds(2);
        // Of 30 minutes, 10 minutes and about 4 seconds are gone. That leaves 19 minutes and some
        // 56 seconds, of which the whole minutes are told.
        Assert.That(Global.Minute, Is.EqualTo(19));
        Run.Travel(TimeSpan.FromHours(2));
        Run.Seconds(2);
        Assert.That(PropManager.IsUseSuperHeart, Is.False);
    }

    [Test]
    public void EnergyComesBackWhileTheGameIsMinimisedOrTheComputerSleeps([Values] bool isMinimised)
    {
        // Two energies are taken one at a time, which leaves 3 and sets the recovery going.
        PlayerRuntimeData.PlayerEnergy(-1, false);
        PlayerRuntimeData.PlayerEnergy(-1, false);
        Run.Frames(2);
        Assert.That(Global.CurrentPower, Is.EqualTo(3));
        if (isMinimised)
        {
            // While paused, a single frame of 31 minutes stands for the whole time away; the other
            // way moves the clock with no frame in between.
            Loop.Pause(true);
            Loop.Frame(31 * 60);
            Loop.Pause(false);
        }
        else
        {
            Run.Travel(TimeSpan.FromMinutes(31));
        }
        Run.Seconds(1.6);
        Assert.That(Bar.PowerCountTxt!.Text, Is.EqualTo("4"));
        // One energy takes 30 minutes, so after 31 the next is 29 minutes off. The 1.6 seconds
        // that follow bring it just below, and the pattern leaves room for a few seconds.
        Assert.That(Bar.RecoveryTimeTxt!.Text, Does.Match("^(29m 0|28m 5[789])s$"));
    }

    [Test]
    public void TheFreeBarHoldsACountBackUntilItsFlightHasCome()
    {
        const int diamonds = 100401;
        // The same currency asked for twice must give one entry, not two.
        var hud = UIManager.GetUIHud([diamonds, diamonds])!;
        Assert.That(hud.currencyList, Has.Count.EqualTo(1));
        var count = hud.GetGeneralHudCurrencyTargetByItemID(diamonds)!.Get<CurrencyItem>()!.countText;
        var before = int.Parse(count.Text);

        // Must come before the payment, or the counter could show the new amount while the icons
        // still fly.
        hud.SetCurrencyItemCanRefreshCount(diamonds, false);
        PlayerRuntimeData.PlayerDiamons(20, true, EExpendTargetType.Undefined, 0, 0);
        // The refresh is handed over as the callback of the flight, so the count is brought up to
        // date on arrival: still old after 1.4 seconds, new after 2.6.
        hud.FlyCurrencyToTarget(diamonds, Top, hud.RefreshAllCurrencyCount);
        Run.Seconds(1.4);
        Assert.That(count.Text, Is.EqualTo($"{before}"));
        Run.Seconds(1.2);
        Assert.That(count.Text, Is.EqualTo($"{before + 20}"));
    }
}
