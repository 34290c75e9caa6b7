/*
 * Plays through two offers: gold from a dialog that the counter's plus opens, and diamonds from
 * AdsDialog, asked for three times. Both compare the purse with the amount noted in before, which
 * is taken anew whenever an offer is opened.
 */
namespace Tobrellan.Game;

/// <summary>Gold behind the plus of its counter, and the diamonds that dwindle from video to video.</summary>
public sealed class VideoOffersStage : VideoStage
{
    const string WatchForGold = "FreeCoinsDialog/BG/WatchAdBtn";

    int before;

    protected override void Play()
    {
        Step("ask for gold", () =>
        {
            Prefs.Set($"EGNT_{EGameNoticeType.EGNT_FirstWatchAD}", 1);
            PlayerStand.EnterMap(Run, Language, 3);
            before = Gold;
            Run.Tap(Headless.PlaceOf(Get<PlayerInfoPanel>().AddGoldsBtn!.Object));
            Seconds(1);
        });
        Step("close the video early", () =>
        {
            Tap(WatchForGold);
            CloseEarly();
        });
        // A video closed early pays nothing. The dialog has to stay open, since the next step taps
        // the same button.
        Expect("gold", () => Gold - before, 0);
        Step("watch it", () =>
        {
            Tap(WatchForGold);
            Watch();
            TakeRewards();
        });
        // Still measured from the amount before the dialog opened, so it covers both videos: 0 and
        // 40.
        Expect("gold", () => Gold - before, 40);
        // The order matters: the reward falls with each video watched.
        foreach (var diamonds in new[] { 5, 2, 1 })
            AskForDiamonds(diamonds);
    }

    void AskForDiamonds(int expected)
    {
        Step("ask for diamonds", () =>
        {
            before = Diamonds;
            UIManager.OpenPanel("AdsDialog");
            Seconds(1);
        });
        Step("watch", () =>
        {
            Tap("AdsDialog/BG/EnterBtn");
            Watch();
            TapAndWait("WatchAdsRewardsPanel/bg/Buttons/continue", 2);
        });
        Expect("diamonds", () => Diamonds - before, expected);
    }
}
