/*
 * Feeds hand-written JSON messages to the festival singleton and reads back what it remembers,
 * which restaurants it calls closed and how it names products for the statistics. A test first
 * sends an event through MapInitialzed and then, where opening matters, a schedule through Unlock.
 * Dates are offsets in days from the server time, so the tests do not depend on the day they are
 * run. Messages build on the state left by earlier ones, so their order within a test matters.
 */
using Tobrellan.Game;
using Tobrellan.Tests.Game.Save;

namespace Tobrellan.Tests.Game.Events;

/// <summary>What the schedule does to the map of an event, and which restaurants it opens.</summary>
public class EventMapTests : PlayerTest
{
    const int First = 706, Second = 707, Third = 708;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    static string In(double days) => DateText.Write(Global.GetServerTimeUtc().AddDays(days));

    static string Event(int id, string end) => $$"""{"eventId": {{id}}, "startTime": "{{In(0)}}", "endTime": "{{end}}"}""";

    static void Unlock(int restaurants, double saleDays) => Festival.MapLockInitialzed($$"""{"restaurantUnlockCount": {{restaurants}}, "vipSaleEndTime": "{{In(saleDays)}}"}""");

    [Test]
    public void OnlyAnotherFestivalOrEndBeginsAnew()
    {
        var end = In(28);
        Festival.MapInitialzed(Event(5, end));
        Festival.CreateActivityRestaurantInfo(76, Festival.GetActivityRestaurantIdArray());
        Festival.SetActivityPurchaseVip(First);
        // None of these may disturb event 5 or its pass: the same message again, ids 3 and 17 with
        // the same end, an end that is no date, broken JSON and empty text.
        foreach (var message in (string[])[Event(5, end), Event(3, end), Event(17, end), Event(6, "soon"), "{", ""])
            Festival.MapInitialzed(message);
        Assert.That((Festival.GetFestivalID(), Festival.GetActivityVipState(First)), Is.EqualTo((5, true)));

        // The id stays 5 but the end moves from 28 to 30 days, which makes it a new festival: the
        // pass is gone, and the notice waits for a schedule.
        Festival.MapInitialzed(Event(5, In(30)));
        Assert.That(Festival.CheckShowFestivalNoticeDialog(), Is.False, "nobody knows when it opens");
        Unlock(1, saleDays: 7);
        Assert.That(Festival.CheckShowFestivalNoticeDialog());
        Assert.That((Festival.GetFestivalID(), Festival.GetActivityVipState(First)), Is.EqualTo((5, false)));
    }

    [Test]
    public void ARestaurantHasItsWeekAndItsPassKeepsItOpen()
    {
        Festival.MapInitialzed(Event(5, In(28)));
        Festival.CreateActivityRestaurantInfo(76, Festival.GetActivityRestaurantIdArray());
        Unlock(2, saleDays: 3);
        bool[] Closed() => [.. new[] { First, Second, Third }.Select(Festival.CheckActivityRestaurantClose)];
        // With two restaurants unlocked only the second is open: the first has had its time, and
        // the third has yet to come.
        Assert.That(Closed(), Is.EqualTo(new[] { true, false, true }));
        // The countdown is in seconds, hence the division by 86400. The third restaurant opens
        // when the sale ends, in 3 days.
        Assert.That(Festival.GetRestaurantUnlockCountDown(Third) / 86400, Is.EqualTo(3).Within(0.01));
        // 709 does not follow a week after the third, at 3 + 7 = 10 days, but at 28 - 7 = 21, one
        // week before the event ends.
        Assert.That(Festival.GetRestaurantUnlockCountDown(709) / 86400, Is.EqualTo(21).Within(0.01));

        Festival.SetActivityPurchaseVip(First);
        Assert.That(Closed(), Is.EqualTo(new[] { false, false, true }));
        // The sale is over but the count is still 2, so the second closes, the third stays shut
        // and only the pass holds the first open.
        Unlock(2, saleDays: -1);
        Assert.That(Closed(), Is.EqualTo(new[] { false, true, true }));
        // A message without a sale end still raises the count.
        Festival.MapLockInitialzed("""{"restaurantUnlockCount": 3}""");
        Assert.That(Festival.GetUnlockRestaurantCount(), Is.EqualTo(3));
    }

    /// <summary>
    /// For a restaurant isEarly decides the prefix first, and otherwise the product does: vipkey
    /// gives discount and vipkey10 gives back. With -1 the name passes unchanged.
    /// </summary>
    [TestCase(708, false, "vipkey", "discount_vipkey_sapphire_5")]
    [TestCase(708, false, "vipkey10", "back_vipkey_sapphire_15")]
    [TestCase(708, true, "vipkey", "earlyaccess_vipkey_sapphire_15")]
    [TestCase(-1, false, "vipkey", "vipkey")]
    public void TheStatisticsTellThePassesApart(int restaurant, bool isEarly, string product, string told)
    {
        Festival.MapInitialzed(Event(5, In(28)));
        Festival.SetPurchaseVipRestaurantData(restaurant, isEarly);
        Assert.That(Festival.CheckTransactionProductId_PurchaseVip(product), Is.EqualTo(told));
    }
}
