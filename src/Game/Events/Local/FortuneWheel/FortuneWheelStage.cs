/*
 * Plays the sale of the first pack from entering the map to turning the page, with checks in
 * between. Each step builds on the state that the one before has left, so their order and their
 * waits matter. The waits fit the wheel's default times: 3 seconds of turning, then 3 of showing
 * the result.
 */
namespace Tobrellan.Game;

/// <summary>A pack is turned out of three wheels, and bought.</summary>
public sealed class FortuneWheelStage : Stage
{
    const string Buy = "Page1/Buttons/BuyButton";

    static FortuneWheelActivity Event => FortuneWheelActivity.Instance;

    static FortuneWheelSubPanel Page => World.Find("Content/Page1")!.Get<FortuneWheelSubPanel>()!;

    protected override void Play()
    {
        Step("come to the fair", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            Event.Begin(days: 3);
            Seconds(1);
            Tap(HubEntries.FortuneWheel);
            Seconds(2);
        });
        Step("turn the first wheel", () =>
        {
            Tap("Page1/Spin1/Button");
            // After 4.5 seconds the turn is over but the result still shows, which is what the
            // next check looks for.
            Seconds(4.5);
        });
        Expect("it lights its prize", () => Page.TurntableList[0].mState, ETurntableState.ETS_Result);
        Step("turn the others with the price", () =>
        {
            // Two presses are enough, as the first wheel has its prize already and each press
            // turns the next empty one.
            for (var wheel = 0; wheel < 2; wheel++)
            {
                Seconds(3);
                Tap(Buy);
                Seconds(4);
            }
            Seconds(3);
        });
        Expect("all hold a prize", () => Page.TurntableList.TrueForAll(static wheel => wheel.CanGetReward()), true);
        Step("buy the pack", () =>
        {
            Tap(Buy);
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            Seconds(2);
        });
        Expect("bought", () => Event.GetCanBuyTimesStr(0), "(1/1)");
        Step("see the next page", () =>
        {
            RewardsStand.TapAway(Run);
            Tap("FortuneWheelPanel/BG/NextBtn");
            Seconds(1);
        });
    }
}
