/*
 * Answers that no rewarded or interstitial ad is ready, and its other methods return without doing
 * anything. While that answer stands, LoadAds in WatchAdsRewardsPanel keeps asking and leaves its
 * button grey.
 */
namespace Tobrellan.Game.GameAds;

[Pending]
public partial class AdsManager
{
    public static bool IsRewardedAdReady(AdPlacement adPlacement) => false;
    public static void Initialize() { }
    public static bool IsInterstitialAdReady(AdPlacement placement) => false;
    public static void ShowInterstitialAd(AdPlacement placement) { }
    public static void ShowRewardedAd(AdPlacement placement) { }
    public static void SetRewardAdsHandlers(Action onCompleted, Action onSkipped) { }
}
