/*
 * Taps the lollipop button in a running level and reads back its label, the count that PropManager
 * keeps, the diamonds and the guests' satisfaction. One test starts with no lollipop and has to
 * buy some, the other with one owned and one lent by an activity. The last test needs no level: it
 * calls a wheel that stands alone in no scene.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.LevelUi;

namespace Tobrellan.Tests.Game.Level;

public class BoosterButtonTests : ScreenTest
{
    const int Lollipop = (int)EProp.EP_PropSnack;

    [Test]
    public void WithNoneLeftItSellsSomeAndOneRefillsOneGauge()
    {
        EnterLevel(10020203, AllBoostersOpen);
        SetDiamonds(100);
        var guests = GameLogicManager.InScene!.CusManager.CurOnSeatCustomer;
        run.Until(() => guests.Count(guest => guest.IsShowMenuOver) >= 2, 60, "two guests who order");
        // The two guests are set to 0.6 and 0.3 of their maximum, so the asserts at the end can
        // tell whom a single lollipop reached.
        var (other, hungry) = (guests[0], guests[1]);
        (other.Satisfaction, hungry.Satisfaction) = (other.MaxSatisfaction * 0.6f, hungry.MaxSatisfaction * 0.3f);
        var button = World.Find("PropSockBtn")!.Get<PropItem>()!;

        Tap(button);
        // With none owned the first tap only pauses the level; no diamond is spent before Buy is
        // tapped.
        Assert.That((GameInstance.LevelCurrentStatus, Diamonds, PropManager.GetPropCount(Lollipop)), Is.EqualTo((EGameStatus.EGSPaused, 100, 0)));
        run.Tap(Buy);
        // The label is sampled in each of 150 frames, because the final "2" alone would not show
        // that it was counted up.
        var counts = new HashSet<string>();
        for (var frame = 0; frame < 150; frame++, run.Frames(1))
            counts.Add(button.PropCountTxt!.Text);

        Assert.That((GameInstance.LevelCurrentStatus, PropManager.GetPropCount(Lollipop), button.PropCountTxt!.Text), Is.EqualTo((EGameStatus.EGSRunning, 2, "2")));
        Assert.That(Diamonds, Is.InRange(1, 99));
        Assert.That(counts, Does.Contain("1").Or.Contain("3"), "the number is counted up");
        Assert.That(hungry.Satisfaction / hungry.MaxSatisfaction, Is.GreaterThan(0.85f));
        Assert.That(other.Satisfaction / other.MaxSatisfaction, Is.LessThan(0.6f));
    }

    [Test]
    public void TheStreaksLollipopIsUsedBeforeTheOwnOnes()
    {
        EnterMap(AllBoostersOpen);
        run.Seconds(7);
        PlayerRuntimeData.sLocalActMag.ActionActivity(ELocalActType.ELAT_Uninterrupt);
        PropManager.AddProp(Lollipop, 1, false);
        MapStand.Cook(run, AllBoostersOpen);
        run.Until(() => World.First<Customer>() is { IsShowMenuOver: true }, 60, "a guest who orders");
        run.Seconds(1);
        var button = World.Find("PropSockBtn")!.Get<PropItem>()!;
        // The label shows 2, the one owned and the one from the activity, while PropManager counts
        // just the first.
        Assert.That((button.PropCountTxt!.Text, PropManager.GetPropCount(Lollipop)), Is.EqualTo(("2", 1)));
        Tap(button);
        Assert.That((button.PropCountTxt.Text, PropManager.GetPropCount(Lollipop)), Is.EqualTo(("1", 1)));
    }

    [Test]
    public void TheWheelOfBoostersIgnoresATapWhileItShowsNone()
    {
        var (wheel, told) = (new SceneObject("wheel").Add<MaxCombo5But>(), 0);
        wheel.onClickEvent += _ => told++;
        wheel.OnClick();
        Assert.That(told, Is.Zero);
    }
}
