/*
 * Plays an arrival in the second city and two trades there, one paid with gold alone and one that
 * also needs a video. The expected sums are all measured from the gold held after the arrival, so
 * they add up from step to step.
 */
namespace Tobrellan.Game;

/// <summary>The arrival in London with the gold of Los Angeles.</summary>
public sealed class GoldExchangeStage : VideoStage
{
    const int London = 2;
    const string Rows = "LastCityGoldExchangePanel/BG/ScrollView/Viewport/Content/";

    int before;

    protected override void Play()
    {
        Step("arrive", () =>
        {
            PlayerStand.SeesOffers = true;
            PlayerStand.Prepare = static _ => PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstChargePackage, 1, 0);
            PlayerStand.EnterMap(Run, Language, 0, London);
            Seconds(3);
            before = Gold;
        });
        Step("choose two diamonds", () => TapAndWait(Rows + "Item100401/ChangeNum/Add", 0.3));
        Step("trade", () => TapAndWait(Rows + "Item100401/ExchangeBtn", 0.5));
        // The first unit costs 2000 and the second 3000, as PriceOf adds them.
        Expect("the second was dearer", () => before - Gold, 2000 + 3000);
        Step("break off the video for hearts", () =>
        {
            Seconds(2);
            Tap(Rows + "Item100501/ExchangeBtn");
            CloseEarly();
        });
        // The trade runs only as the video's callback, so breaking it off leaves the sum at 5000.
        Expect("nothing more is paid", () => before - Gold, 5000);
        Step("watch it", () =>
        {
            Seconds(5);
            Tap(Rows + "Item100501/ExchangeBtn");
            Watch();
        });
        // The hearts add 1500 to the 5000 paid before.
        Expect("now it is", () => before - Gold, 6500);
    }
}
