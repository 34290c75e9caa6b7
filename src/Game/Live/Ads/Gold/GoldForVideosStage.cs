/*
 * Plays the offer from start to end: the losses that begin it, a video closed early, six paid
 * shares and the closing. Each step builds on the state left by the one before, and the promised
 * total is noted as soon as the offer exists, to be compared with the gold at the end.
 */
namespace Tobrellan.Game;

/// <summary>A player without gold loses three times in a row, and watches six videos for an upgrade.</summary>
public sealed class GoldForVideosStage : VideoStage
{
    const string Panel = WatchAdsGetGoldActivity.ACTIVITY_PANEL_NAME;

    int promised;

    static WatchAdsGetGoldActivity Offer => WatchAdsGetGoldActivity.Instance;

    protected override void Play()
    {
        Step("lose twice, win, and lose twice", () =>
        {
            PlayerStand.Start(Run, Language, 22);
            PlayerRuntimeData.PlayerGolds(0, false, 1, EExpendTargetType.Undefined, 0, 0);
            // The count goes 1, 2, 0, 1, 2: the win breaks the row, so a third loss is still
            // missing.
            foreach (var isWin in new[] { false, false, true, false, false })
                Offer.SetFailedCount(isWin);
        });
        Expect("an offer", () => Offer.CheckActivityIsActive(), false);
        Step("lose again, and come to the map", () =>
        {
            Offer.SetFailedCount(false);
            promised = Offer.TotalGold;
            Global.JumpSceneAsync(PlayerStand.Map, false);
            Until(() => IsOpen(Panel), 30);
            Seconds(1.5);
        });
        // This uses up no share, so the loop below still begins with share 1.
        Step("close a video early", () =>
        {
            Tap(Claim(1));
            CloseEarly();
        });
        Expect("gold", () => Gold, 0);
        for (var share = 1; share <= WatchAdsGetGoldActivity.Shares; share++)
            Take(share);
        // The last share takes the rounding remainder, so the sum must match exactly; the test
        // above zero keeps 0 == 0 from passing.
        Expect("all that was promised", () => promised > 0 && Gold == promised, true);
        Step("close it", () => TapAndWait($"{Panel}/BG/CloseBtn", 2));
        // Closing after six shares sets the end to now, so the offer is over and its pause has
        // just begun.
        Expect("it runs, another may begin", () => (Offer.CheckActivityIsActive(), Offer.CheckActivityCanActivated()), (false, false));
        Expect("the upgrades", () => IsOpen("DeviceUpgradePanel_2"), true);
    }

    static string Claim(int share) => $"{Panel}/BG/Share{share}/ClaimBtn";

    void Take(int share) => Step($"take share {share}", () =>
    {
        Tap(Claim(share));
        Watch(then: 2);
    });
}
