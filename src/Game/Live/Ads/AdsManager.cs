/*
 * Stands between the game and whichever advertising service the account gets. Callers set their
 * handlers, then show; Begin makes sure of a service, remembers the placement and turns the sound
 * off, and the service's events come back through Count and End. The placement, the display mark
 * and the handlers are single static fields, so they describe one advertisement at a time.
 */
namespace Tobrellan.Game.GameAds;

/// <summary>Every advertisement of the game goes through here. Before the start has made a service, none is ready.</summary>
public static class AdsManager
{
    static readonly DateTime secondServiceFrom = new(2021, 10, 13), secondServiceUntil = new(2023, 2, 28);

    static IAdsManager? instance;
    static AdPlacement curAdPlacement;
    static bool wasDisplayed;
    static Action? RewardedAdCompleted, RewardedAdSkipped, InterstitialAdClosed;

    public static void Initialize()
    {
        // Repeated calls do nothing once a service exists; only RefreshAdsService replaces one.
        if (instance is null)
            InitializeAdsManager();
    }

    static void InitializeAdsManager()
    {
        // The dispatcher has to exist before the service, which uses it for delayed loads and for
        // work on the main thread.
        MainThreadDispatcher.Init();
        instance = CreateAdsService();
        instance.AdDisplayed += Count;
        instance.RewardedAdCompleted += OnRewardedAdCompleted;
        instance.RewardedAdSkipped += OnRewardedAdSkipped;
        instance.InterstitialAdClosed += onInterstitialAdClosed;
    }

    static IAdsManager CreateAdsService() => IsUseAppLovinAds() ? new AppLovinAdsManager() : new LevelPlayAdsManager(LevelPlayAdsManager.DefaultAppKey);

    /// <summary>All accounts get the first service, but for those that were made while the second one was tried.</summary>
    public static bool IsUseAppLovinAds()
    {
        // An account without a readable creation time gets the first service.
        if (DateText.Read(PlayerRuntimeData.GetCreateTime()) is not { } created)
            return true;
        Log.Info($"The account was made on {DateText.Write(created)}");
        // Both comparisons are strict, so a time equal to either limit still belongs to the second
        // service.
        return created < secondServiceFrom || created > secondServiceUntil;
    }

    /// <summary>After a login, which tells the account's age.</summary>
    public static void RefreshAdsService()
    {
        // Keeps the running service when it already fits the account, and builds one only if there
        // is none or it is of the other kind.
        if (instance is null || (IsUseAppLovinAds() ? instance is LevelPlayAdsManager : instance is AppLovinAdsManager))
            InitializeAdsManager();
    }

    public static bool IsRewardedAdReady(AdPlacement adPlacement) => instance?.IsRewardedAdReady(adPlacement) == true;
    public static bool IsInterstitialAdReady(AdPlacement placement) => instance?.IsInterstitialAdReady(placement) == true;

    /// <summary>
    /// Replaces both handlers together, and they stay until the next call. Set them before showing,
    /// since End calls whatever is stored when the advertisement finishes.
    /// </summary>
    public static void SetRewardAdsHandlers(Action? onCompleted, Action? onSkipped) => (RewardedAdCompleted, RewardedAdSkipped) = (onCompleted, onSkipped);
    public static void SetInterstitialAdHandler(Action? onClosed) => InterstitialAdClosed = onClosed;

    /// <summary>Exactly one of the two handlers follows, in a later frame.</summary>
    public static void ShowRewardedAd(AdPlacement placement) => Begin(placement).ShowRewardedAd(placement);

    public static void ShowInterstitialAd(AdPlacement placement) => Begin(placement).ShowInterstitialAd(placement);

    static IAdsManager Begin(AdPlacement placement)
    {
        Initialize();
        curAdPlacement = placement;
        // Cleared for each advertisement, so one that fails before it is displayed isn't recorded
        // as ended on the strength of the previous one.
        wasDisplayed = false;
        VoiceManager.ChangeAllSoundState(false);
        return instance!;
    }

    /// <summary>
    /// Runs when the advertisement is displayed, whether or not it is watched to its end. A
    /// rewarded video counts for the daily task and the activity task, an interstitial for the
    /// activity task alone.
    /// </summary>
    static void Count(AdType type)
    {
        wasDisplayed = true;
        DataAnalysis.RecordAdShow(curAdPlacement, type);
        if (type == AdType.REWARDED_VIDEO)
            DailyTaskManager.Instance.CheckDailyTask(ConfigureTable.EDailyTaskType.EDTT_WatchAds, 1);
        ActivityTaskManager.Instance.CheckActivityTask(ConfigureTable.EActivityTaskType.WatchAds, 1);
    }

    static void OnRewardedAdCompleted()
    {
        Log.Info("[AdsManager]: Rewarded Ad Completed.");
        End(AdType.REWARDED_VIDEO, RewardedAdCompleted);
    }

    static void OnRewardedAdSkipped() => End(AdType.REWARDED_VIDEO, RewardedAdSkipped);
    static void onInterstitialAdClosed() => End(AdType.INTERSTITIAL, InterstitialAdClosed);

    // The sound is back first, so that the reward is heard.
    static void End(AdType type, Action? handler)
    {
        VoiceManager.ChangeAllSoundState(true);
        if (wasDisplayed)
            DataAnalysis.RecordADShowEnd(curAdPlacement, type);
        handler?.Invoke();
    }
}
