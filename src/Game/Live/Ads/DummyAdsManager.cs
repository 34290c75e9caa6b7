/*
 * Reports no advertisement as ready and drops event subscriptions, so a caller that asks for
 * readiness first never gets as far as a show call.
 */
namespace Tobrellan.Game.GameAds;

/// <summary>The service of a build without advertisements: none is ever ready.</summary>
public sealed class DummyAdsManager : IAdsManager
{
    public event Action? RewardedAdCompleted { add { } remove { } }
    public event Action? RewardedAdSkipped { add { } remove { } }
    public event Action? InterstitialAdClosed { add { } remove { } }
    public event Action<AdType>? AdDisplayed { add { } remove { } }

    public bool IsRewardedAdReady(AdPlacement placement) => false;
    public bool IsInterstitialAdReady(AdPlacement placement) => false;
    public void ShowRewardedAd(AdPlacement placement) => Refuse(placement);
    public void ShowInterstitialAd(AdPlacement placement) => Refuse(placement);

    /// <summary>
    /// The log alone tells of such a call: no event follows, so a handler waiting for an end is not
    /// called.
    /// </summary>
    static void Refuse(AdPlacement placement) => Log.Error($"Advertisements are blocked; none should be shown for {placement}");
}
