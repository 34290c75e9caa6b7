/*
 * Tries the Christmas doors by calling ChristmasSignMgr directly and by tapping its panel. ComeTo
 * restarts the headless game at a chosen time after the start of the Advent run, with no other
 * event in the calendar. Rows are the two houses, each with its own ticket, and days count from
 * zero. One test follows the doors over time, the other kills the game right after a purchase and
 * after a door.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

public class AdventTests : MapTest
{
    static ChristmasSignMgr Doors => ChristmasSignMgr.Instance;

    static CalendarRun December => Calendar.Row("Advent")!.Next(Clock.DeviceUtc);

    void ComeTo(TimeSpan afterStart)
    {
        // The shipped calendar has to be in place before the start, because December reads its
        // Advent row to find the date.
        Calendar.UseShipped();
        Run = Headless.Start(utc: December.Start + afterStart);
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row("Advent")!];
        PlayerStand.EnterMap(Run, "en", 30);
    }

    // The ticket is sold a day before the first door opens.
    [Test]
    public void DoorsOpenDayByDayAndWhoComesInTimeFindsMore()
    {
        ComeTo(TimeSpan.FromHours(2));
        // Day -1 is the day of sale: two hours after the start no door can be opened, even with a
        // ticket.
        Assert.That((Doors.CheckIsOpenAct(), Doors.GetCurSignDay(), Doors.CheckCanClaim()), Is.EqualTo((true, -1f, false)));
        ChristmasSignMgr.BuyChristmasSignTicket(0);
        Assert.That(Doors.OpenDoor(row: 0, day: 0), Is.Empty, "too early");

        Run.Travel(TimeSpan.FromDays(3));
        // 3 days and 2 hours after the start are three whole days, less the day of sale: day 2.
        Assert.That((Doors.GetCurSignDay(), Doors.CheckCanClaim()), Is.EqualTo((2f, true)));
        Assert.That(Doors.OpenDoor(0, 2), Has.Count.EqualTo(2), "today");
        Assert.That(Doors.OpenDoor(0, 1), Has.Count.EqualTo(1), "yesterday");
        Assert.That(Doors.OpenDoor(0, 1), Is.Empty, "once");
        Assert.That(Doors.OpenDoor(1, 1), Is.Empty, "the other house has no ticket");

        // This prop is the ticket of the second house, so the door refused just above now opens.
        PropManager.AddProp(102902, 1, false);
        Assert.That(Doors.OpenDoor(1, 1), Has.Count.EqualTo(1));
        Run.Travel(TimeSpan.FromDays(60));
        Assert.That(Doors.CheckIsOpenAct(), Is.True, "missed gifts wait");
    }

    [Test]
    public void AKilledGameLosesNeitherTheTicketNorAGift()
    {
        ComeTo(TimeSpan.FromDays(4.5));
        ChristmasSignMgr.Begin(day: 4);
        UIManager.OpenPanel("ChristmasSignPanel");
        Run.Seconds(2);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap("BoxPanel1/SignBox/BuyBtn");
        StoreStand.Answer(Run);
        // The game dies after the store's answer, yet the ticket and its 150 diamonds must be
        // there afterwards.
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, ChristmasSignMgr.CheckChristmasSignTicketStatus(0)), Is.EqualTo((150, true)));

        UIManager.OpenPanel("ChristmasSignPanel");
        Run.Seconds(2);
        // Counted afresh, so that the 5 diamonds below come from the door and not from the ticket.
        diamonds = PlayerRuntimeData.PlayerDiamons();
        // The panel numbers its doors from one, so Door3 is day 2.
        Run.Tap("BoxPanel1/SignBox/BoxP/Door3/OpenBtn");
        Run.Seconds(0.1);
        KillAndComeBack();
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, ChristmasSignMgr.IsClaimed(row: 0, day: 2)), Is.EqualTo((5, true)));
    }
}
