/*
 * Ties the two units of its base to loading, logging and revenue reports, then loads each of them.
 * A rewarded video is loaded anew when one has closed; the interstitial is not, so it stays
 * unready after its showing.
 */
namespace Tobrellan.Game.GameAds;

/// <summary>The second service, for accounts of a certain age. It never tries a load again, and has one interstitial a run.</summary>
public sealed class LevelPlayAdsManager : MediatedAds, IDisposable
{
    public LevelPlayAdsManager(string appKey) : base(RewardedADUnitID, InterstitialADUnitID)
    {
        sdk.Initialize(appKey, Global.FBPFmanager?.GetLocalPlayFabID());
        _rewardedAd.Closed += _rewardedAd.Load;
        _rewardedAd.LoadFailed += static reason => Log.Error($"The rewarded video could not be loaded: {reason}");
        _rewardedAd.RevenuePaid += OnImpressionSuccess;
        _interstitialAd.LoadFailed += OnInterstitialAdLoadFailed;
        _interstitialAd.RevenuePaid += OnImpressionSuccess;
        // Loading comes last, because a unit raises Loaded or LoadFailed within the call, and a
        // handler added later would miss it.
        _rewardedAd.Load();
        _interstitialAd.Load();
    }

    public static string DefaultAppKey => Settings.Text("secondAdsKey");
    static string RewardedADUnitID => Settings.Text("secondAdsRewardedUnit");
    static string InterstitialADUnitID => Settings.Text("secondAdsInterstitialUnit");

    public void Dispose()
    {
        _rewardedAd.Dispose();
        _interstitialAd.Dispose();
    }

    static void OnInterstitialAdLoadFailed(string reason) => Log.Error($"The interstitial could not be loaded: {reason}");

    /// <summary>
    /// Raised when the film appears, not when it ends, so a video closed early is reported too.
    /// </summary>
    static void OnImpressionSuccess(AdInfo adInfo) => DataAnalysis.RecordAdRevenue("ironSource", adInfo.Network, adInfo.UnitId, adInfo.Format, "USD", adInfo.Revenue);
}
