/*
 * Turns the different endings of a unit into the events of IAdsManager. Show calls go straight to
 * the unit; its Rewarded only sets a flag, which the closing then reads to choose between
 * completed and skipped. The placement plays no part, as each format has a single unit.
 */
namespace Tobrellan.Game.GameAds;

/// <summary>What both services do alike: they hold one unit of each format, and tell its end on the game's own thread.</summary>
public abstract class MediatedAds : IAdsManager
{
    protected readonly HouseAds sdk = new();
    protected readonly HouseAdUnit _rewardedAd, _interstitialAd;

    bool isRewardedVideoRewarded;

    public event Action? RewardedAdCompleted;
    public event Action? RewardedAdSkipped;
    public event Action? InterstitialAdClosed;
    public event Action<AdType>? AdDisplayed;

    protected MediatedAds(string rewardedUnit, string interstitialUnit)
    {
        _rewardedAd = new(rewardedUnit, AdType.REWARDED_VIDEO);
        _rewardedAd.Displayed += () => AdDisplayed?.Invoke(AdType.REWARDED_VIDEO);
        _rewardedAd.Rewarded += OnRewardedVideoRewarded;
        _rewardedAd.Closed += OnRewardedVideoAdClosed;
        // A failed showing ends like a closed one: no reward came before it, so it is told as
        // skipped and the caller is not left waiting.
        _rewardedAd.DisplayFailed += OnRewardedVideoAdClosed;

        _interstitialAd = new(interstitialUnit, AdType.INTERSTITIAL);
        _interstitialAd.Displayed += () => AdDisplayed?.Invoke(AdType.INTERSTITIAL);
        _interstitialAd.Closed += OnInterstitialAdClosed;
        _interstitialAd.DisplayFailed += OnInterstitialAdClosed;
    }

    public bool IsRewardedAdReady(AdPlacement placement) => _rewardedAd.IsReady;
    public bool IsInterstitialAdReady(AdPlacement placement) => _interstitialAd.IsReady;
    public void ShowRewardedAd(AdPlacement placement) => _rewardedAd.Show();
    public void ShowInterstitialAd(AdPlacement placement) => _interstitialAd.Show();

    void OnRewardedVideoRewarded() => isRewardedVideoRewarded = true;

    void OnRewardedVideoAdClosed()
    {
        // Relies on Rewarded coming before Closed. The flag is copied and cleared at once, since
        // the dispatched call may run later and the next showing must begin without a reward.
        var wasRewarded = isRewardedVideoRewarded;
        isRewardedVideoRewarded = false;
        MainThreadDispatcher.RunOnMainThread(() => (wasRewarded ? RewardedAdCompleted : RewardedAdSkipped)?.Invoke());
    }

    void OnInterstitialAdClosed() => MainThreadDispatcher.RunOnMainThread(() => InterstitialAdClosed?.Invoke());
}
