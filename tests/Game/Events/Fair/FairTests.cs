/*
 * Tests two wheels that share little but the way they are drawn. FortuneWheelActivity is fed news
 * as JSON to see when its three packs are sold, and its panel is then tapped through from the
 * first turn to the purchase. The jackpot wheel is loaded so that each slot wins once, and a run
 * of wins must open it while its event lasts. AssertIsOnTop serves both wheels: it compares the
 * picture on the screen with the prize that was drawn.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The fortune wheel's packs and the jackpot wheel.</summary>
public class FairTests : MapTest
{
    const string BuyPack = "Page1/Buttons/BuyButton";
    const string WheelButton = "LuckyWheelPanel/bg/WheelBg/BtnBase/GreenBtn";

    static FortuneWheelActivity Packs => FortuneWheelActivity.Instance;

    /// <summary>
    /// Found anew at each use. The panel has to be open, or the lookup fails on null.
    /// </summary>
    static FortuneWheelSubPanel Page => World.Find("Content/Page1")!.Get<FortuneWheelSubPanel>()!;

    static string InDays(int days) => DateText.Write(Global.GetServerTimeUtc().AddDays(days));

    /// <summary>
    /// Start and end are days from now, negative for the past. The last value limits how often each
    /// pack is sold: with 1 a sold pack reads "(1/1)".
    /// </summary>
    static string News(string title, int start, int end, int most = 1) =>
        $$"""{ "title": "{{title}}", "startDate": "{{InDays(start)}}", "endDate": "{{InDays(end)}}", "isJustOnce": "{{most}}" }""";

    [Test]
    public void APackIsSoldOncePerPeriodAndOnlyANewPeriodBringsItBack()
    {
        PlayerStand.Start(Run, "en", 25);
        Packs.CheckActivity(News("spring", -1, 3));
        Packs.SetFortuneWheelPackInfoByInfo(0);
        // The title is the same but the end is nearer, in 1 day and not 3. Pack 0 stays sold, and
        // more than two days must remain, so the first end still holds.
        Packs.CheckActivity(News("spring", -1, 1));
        Assert.That((Packs.GetPackCanBuy(0), Packs.GetCanBuyTimesStr(0), Packs.GetActivityLeftTime().TotalDays > 2), Is.EqualTo((false, "(1/1)", true)), "the same period");

        // Text that is no JSON leaves the running period as it is.
        Packs.CheckActivity("no news");
        Assert.That(Packs.CheckActivityActive(), Is.True);
        var isHidden = false;
        Packs.SetHideEnterAction(() => isHidden = true);
        Packs.SetFortuneWheelPackInfoByInfo(1);
        // Packs 0 and 1 are sold but 2 is not, so the entrance stays. It is hidden only once the
        // third is gone.
        Packs.CheckAndHideEnter();
        Assert.That(isHidden, Is.False);
        Packs.SetFortuneWheelPackInfoByInfo(2);
        Packs.CheckAndHideEnter();
        Assert.That((isHidden, Packs.CheckActivityActive()), Is.EqualTo((true, false)), "sold out");

        // A new title makes the packs buyable at once, but the period starts tomorrow. Two days
        // later it lies between day 1 and day 3 and is active.
        Packs.CheckActivity(News("summer", 1, 3));
        Assert.That((Packs.GetPackCanBuy(0), Packs.CheckActivityActive()), Is.EqualTo((true, false)), "not yet begun");
        Run.Travel(TimeSpan.FromDays(2));
        Assert.That(Packs.CheckActivityActive(), Is.True);
    }

    [Test]
    public void ThePriceTurnsTheWheelsAndThenBuysWhatTheyShow()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Packs.Begin(days: 3);
        UIManager.OpenPanel(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME);
        Run.Seconds(1.5);
        // The first three taps on the price turn one wheel each. Only the fourth, after the loop,
        // buys.
        for (var wheel = 0; wheel < 3; wheel++)
        {
            Run.Tap(BuyPack);
            Run.Seconds(1);
            // Closing must have no effect while a wheel turns.
            UIManager.ClosePanel(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME);
            Assert.That(IsOpen(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME), Is.True, "a wheel turns");
            Run.Seconds(6);
            AssertIsOnTop(Page.TurntableList[wheel].Wheel, Page.TurntableList[wheel].holdIndex);
        }
        // The purchase brings a fixed 100 of 100401 and the prize of each wheel. Two wheels may
        // show the same goods, so Gift.Sum adds them up before they are compared with what the
        // player owns.
        List<Goods> shown = [new(100401, 100), .. Page.TurntableList.Select(wheel => wheel.GetReward(false)!).Select(prize => new Goods(prize.id, prize.number))];
        var before = Gift.Sum(shown).ConvertAll(goods => Owned(goods.Id));
        Run.Tap(BuyPack);
        StoreStand.Answer(Run);
        Run.Seconds(0.1);
        // Killed without ReadReceipt, so the goods have to come from the store's answer alone.
        KillAndComeBack();
        Assert.That(Gift.Sum(shown).ConvertAll(goods => Owned(goods.Id)), Is.EqualTo(Gift.Sum(shown).Zip(before, (goods, had) => had + goods.Count)), "it is there before the receipt is read");
        Assert.That(PlayerRuntimeData.GetFortuneWheelPackData()!.FirstPack, Is.EqualTo(1));
    }

    [Test]
    public void TheJackpotWheelPaysWhenItIsStoppedAndLeavesNoOtherTry()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        JackpotLuckyWheelManager.Begin(wins: 3);
        for (var slot = 0; slot < 8; slot++)
        {
            // A payout leaves the state at 1, as the end of the test shows, so it is set back for
            // the next slot.
            PlayerRuntimeData.SetJackpotLuckyWheelState(0);
            var prizes = JackpotLuckyWheelManager.GetRewardItemList(1)!;
            // All the weight goes to one slot and the others get 0, so the draw is certain. The
            // entries are replaced in the list itself, and the wheel has to draw from that list.
            for (var i = 0; i < prizes.Count; i++)
                prizes[i] = prizes[i] with { wt = i == slot ? 100_000 : 0 };
            var wheel = EventWidget.Make<LuckyWheelCtrl>("Assets/Activity/LuckyWheel", UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!)!;
            wheel.InitLuckyWheel();
            Run.Seconds(2);
            Run.Tap(WheelButton);
            Run.Seconds(3.5);
            var before = Owned(prizes[slot].itemId);
            // The first tap set the wheel going and this one stops it. The prize is owned a tenth
            // of a second later, long before the wheel comes to rest.
            Run.Tap(WheelButton);
            Run.Seconds(0.1);
            Assert.That((wheel.EndRewardIdx, Owned(prizes[slot].itemId) - before), Is.EqualTo((slot, prizes[slot].num)));
            Run.Until(() => wheel.luckyWheelState == LuckyWheelCtrl.LuckyWheelState.IsWaitGetReward, 12, "the prize");
            AssertIsOnTop(wheel.Wheel, slot);
            // The next round makes a wheel of the same name, and the tap finds its button by path,
            // so the old one has to go first.
            wheel.Object.Destroy();
            Run.Seconds(0.1);
        }
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.GetJackpotLuckyWheelState(), PlayerRuntimeData.GetJackpotDataSequenWinTimes()), Is.EqualTo((1, 0)));
    }

    /// <summary>
    /// Three wins in a row open the wheel. A loss between them starts the count over, while one
    /// after the third takes nothing away.
    /// </summary>
    [TestCase(new[] { true, true, true }, true)]
    [TestCase(new[] { true, false, true }, false)]
    [TestCase(new[] { true, true, true, false }, true)]
    public void WinsInARowOpenTheWheel(bool[] levels, bool opens)
    {
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row("LuckyWheel")!];
        var run = Calendar.Rows[0].Next(Clock.DeviceUtc);
        Run.Travel(run.Start.AddHours(1) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 30);
        // Unreadable news must not stop the wins from being counted.
        JackpotLuckyWheelManager.DDNAInfoSetJackpotInfo("{ nonsense");
        foreach (var isWon in levels)
            JackpotLuckyWheelManager.RestaurantGameDoneProcess(isWon);
        GameParameters.HandOver();
        Assert.That(JackpotLuckyWheelManager.CheckIfCanDisplayLuckyWheel(), Is.EqualTo(opens));
        // Two seconds past the end even a full streak no longer opens the wheel.
        Run.Travel(run.End - Clock.DeviceUtc + TimeSpan.FromSeconds(2));
        Assert.That(JackpotLuckyWheelManager.CheckIfCanDisplayLuckyWheel(), Is.False, "it is over");
    }

    static void AssertIsOnTop(PrizeWheel wheel, int slot)
    {
        // The icon's place is measured from the wheel itself, so it does not matter where the
        // wheel stands. On top means less than 2 to either side of the middle and more than 100
        // above it.
        var way = wheel.Object.FromWorldPoint(wheel.Slots[slot].Child("PropIcon")!.Position);
        Assert.That((Math.Abs(way.X) < 2, way.Y > 100), Is.EqualTo((true, true)), $"slot {slot} is below the pointer");
    }
}
