namespace Tobrellan.Game.GameAds;

/// <summary>A service that has advertisements to show. Every rewarded one that is asked for ends in exactly one of its two events.</summary>
public interface IAdsManager
{
    bool IsRewardedAdReady(AdPlacement placement);
    void ShowRewardedAd(AdPlacement placement);
    bool IsInterstitialAdReady(AdPlacement placement);
    void ShowInterstitialAd(AdPlacement placement);

    event Action? RewardedAdCompleted;

    /// <summary>Closed early, or never on the screen.</summary>
    event Action? RewardedAdSkipped;

    event Action? InterstitialAdClosed;

    /// <summary>It has really reached the screen.</summary>
    event Action<AdType>? AdDisplayed;
}
