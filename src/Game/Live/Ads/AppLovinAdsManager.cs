/*
 * Keeps one rewarded video and one interstitial loaded, and reports what they earn. The
 * constructor starts the SDK; once that is ready, OnSdkInitialized ties each advertisement's
 * events to the next load, so closing or failing leads to a new one. All delays run on the main
 * thread's dispatcher. Showing the advertisements is left to the base class.
 */
namespace Tobrellan.Game.GameAds;

/// <summary>The first service, that of nearly all accounts. It tries a failed load again, waiting longer each time.</summary>
public sealed class AppLovinAdsManager : MediatedAds
{
    const int RewardedVideoRetryLimit = 3, InterstitialRetryLimit = 3;
    /// <summary>
    /// Reports above this are left out of all revenue tracking; a report of exactly this amount
    /// still counts.
    /// </summary>
    const float HighestBelievableRevenue = 0.9f;
    const string Platform = "AppLovin", Currency = "USD";

    int _rewardedVideoRetryCount, _interstitialRetryCount;

    public AppLovinAdsManager() : base(RewardedVideoAdUnitId, InterstitialAdUnitId)
    {
        // Subscribed before the start, so the event can't be missed however soon it comes.
        sdk.Initialized += OnSdkInitialized;
        sdk.Initialize(SdkKey);
    }

    static string SdkKey => Settings.Text("firstAdsKey");
    static string RewardedVideoAdUnitId => Settings.Text("firstAdsRewardedUnit");
    static string InterstitialAdUnitId => Settings.Text("firstAdsInterstitialUnit");

    public bool IsInitialized => sdk.IsInitialized;

    public void ShowDebugger()
    {
        if (!IsInitialized)
            Log.Warn("The advertising service has not been initialised");
        sdk.ShowDebugger();
    }

    void OnSdkInitialized()
    {
        // A successful load gives back all the retries.
        _rewardedAd.Loaded += () => _rewardedVideoRetryCount = 0;
        _rewardedAd.LoadFailed += _ => InvokeRewardedVideoLoad();
        // A failed display loads again at once and uses up no retry, unlike a failed load.
        _rewardedAd.DisplayFailed += LoadRewardedAd;
        _rewardedAd.Closed += () => DelayLoadAd(AdType.REWARDED_VIDEO, 1);
        _rewardedAd.RevenuePaid += OnRevenuePaid;
        LoadRewardedAd();

        _interstitialAd.Loaded += () => _interstitialRetryCount = 0;
        _interstitialAd.LoadFailed += _ => InvokeLoadInterstitial();
        _interstitialAd.DisplayFailed += LoadInterstitial;
        _interstitialAd.Closed += OnInterstitialDismissedEvent;
        _interstitialAd.RevenuePaid += OnRevenuePaid;

        // The rewarded video was already asked for above and is asked for once more after two
        // seconds; the interstitial's first load waits for four.
        DelayLoadAd(AdType.REWARDED_VIDEO, 2);
        DelayLoadAd(AdType.INTERSTITIAL, 4);
    }

    void LoadRewardedAd() => _rewardedAd.Load();
    void LoadInterstitial() => _interstitialAd.Load();
    void OnInterstitialDismissedEvent() => DelayLoadAd(AdType.INTERSTITIAL, 1);
    void InvokeRewardedVideoLoad() => Retry(AdType.REWARDED_VIDEO, ref _rewardedVideoRetryCount, RewardedVideoRetryLimit);
    void InvokeLoadInterstitial() => Retry(AdType.INTERSTITIAL, ref _interstitialRetryCount, InterstitialRetryLimit);

    /// <summary>
    /// Waits 2, 4 and then 8 seconds, as the count rises to 1, 2 and 3. A further failure schedules
    /// nothing; loading resumes only through another event, such as a close. The count is passed by
    /// reference so that both kinds share this code with their own counters.
    /// </summary>
    void Retry(AdType type, ref int count, int limit)
    {
        if (count >= limit)
            return;
        count++;
        DelayLoadAd(type, Math.Pow(2, count));
    }

    void DelayLoadAd(AdType type, double seconds) => DelayInvokeInSeconds(type == AdType.INTERSTITIAL ? LoadInterstitial : LoadRewardedAd, seconds);

    // The dispatcher outlives the scenes.
    static void DelayInvokeInSeconds(Action action, double seconds) => MainThreadDispatcher.Instance.After(seconds, action);

    static void OnRevenuePaid(AdInfo adInfo)
    {
        Log.Info($"An advertisement has earned {adInfo.Revenue}");
        // The figures are handed to the main thread before they are recorded.
        MainThreadDispatcher.RunOnMainThread(() => TrackAdRevenue(adInfo));
    }

    static void TrackAdRevenue(AdInfo adInfo)
    {
        if (adInfo.Revenue > HighestBelievableRevenue)
            return;
        AnalyticsSink.Take(Receiver.SecondAttribution, "adRevenue", ("platform", Platform), ("currency", Currency), ("revenue", adInfo.Revenue));
        DataAnalysis.RecordAdImpression(Platform, adInfo.Network, adInfo.UnitId, adInfo.Format, Currency, adInfo.Revenue);
        DataAnalysis.RecordAdRevenue(Platform, adInfo.Network, adInfo.UnitId, adInfo.Format, Currency, adInfo.Revenue);
    }
}
