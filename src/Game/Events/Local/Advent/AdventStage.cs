/*
 * Plays the calendar through from the purchase to the time after its end. The steps build on each
 * other: the ticket bought in the second lets the doors open in the next ones, and the last step
 * replaces the whole record with one that is over. The waits give the door animation and the
 * rewards panel time to finish before the next tap.
 */
using Tobrellan.Game.ChristmasSign;

namespace Tobrellan.Game;

/// <summary>The advent calendar on its tenth day: bought, and opened door by door.</summary>
public sealed class AdventStage : Stage
{
    protected override void Play()
    {
        Step("look at the houses", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            // Day 10 counted from 1 is day 9 for the manager, so Door10 is today's and the nine
            // before it are late.
            ChristmasSignMgr.Begin(day: 10);
            Seconds(1);
            Tap(HubEntries.Advent);
            Seconds(2);
        });
        Step("buy the first one", () =>
        {
            Tap("BoxPanel1/SignBox/BuyBtn");
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            RewardsStand.TapAway(Run);
            Seconds(2);
        });
        Step("open the doors of the first week", () =>
        {
            for (var day = 1; day <= 7; day++)
                Open(day);
        });
        Step("open today's", () =>
        {
            // The wait ends before the 1.35 seconds that a door takes to hand over to the rewards
            // panel, so the gift is still out in the open here.
            Tap("BoxPanel1/SignBox/BoxP/Door10/OpenBtn");
            Seconds(1.2);
        });
        Step("see what it held", () => Seconds(1.5));
        Step("go on to the second house", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(1.5);
            Tap("ChristmasSignPanel/BG/Panel/ArrowR");
            Seconds(1);
        });
        // Seven doors of the first week and today's make eight; doors 8 and 9 stay closed.
        Expect("doors that are open", () => Enumerable.Range(0, ChristmasSignMgr.Days).Count(static day => ChristmasSignMgr.IsClaimed(row: 0, day)), 8);
        Step("come back after the end, with the second one bought", () =>
        {
            UIManager.ClosePanel(nameof(ChristmasSignPanel));
            Seconds(1);
            // The start lies 29 days back and the end 25 days after it, so the event has been over
            // for four days. With only row 1 bought, the panel turns to the second house, where
            // the right arrow is hidden.
            ChristmasSignMgr.Begin(day: 30);
            ChristmasSignMgr.BuyChristmasSignTicket(1);
            UIManager.OpenPanel(nameof(ChristmasSignPanel));
            Seconds(2);
        });
        Expect("it opens on that one", () => Get<ChristmasSignPanel>().arrowR.Object.Shown, false);
        Expect("its ribbon tells of the gifts that wait", () => World.Find("BoxPanel2/SignBox/Bought/Text")!.Get<UIText>()!.GetKey(), 210608);
    }

    void Open(int day)
    {
        Tap($"BoxPanel1/SignBox/BoxP/Door{day}/OpenBtn");
        Seconds(2);
        RewardsStand.TapAway(Run);
        Seconds(1.2);
    }
}
