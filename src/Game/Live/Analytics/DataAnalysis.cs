namespace Tobrellan.Game;

/// <summary>What the makers learn about how the game is played.</summary>
[Pending]
public static partial class DataAnalysis
{
    public static List<int> UsePropsBeforGame = [];
    public static int FailTimes;
    public static int FailTriggerCount;
    public static EShopEnterSource shopEnterSource;
    public static string mShopName = "";

    public static void RecordLogMessage(string logMessage) => Log.Info(logMessage);
    public static void RecordGameGuide(int id) { }
    public static void RecordGameGuideBufflevelup(int cityIndex, int shop, string kind, int id, int oldLevel, int newLevel) { }
    public static void RecordJoinActivity(int activityID) { }
    public static void RecordUseGolds(int cityIndex, EExpendTargetType target, int amount) { }
    public static void RecordUseYachtGolds(EExpendTargetType target, int amount) { }
    public static void RecordVirtualCurrencyRewarded(VirtualCurrency currency, int amount) { }
    public static void RecordVirtualCurrencySpent(VirtualCurrency currency, EExpendTargetType target, int amount) { }
    public static void RecordRegionUnlocked(int cityID, int restaurantID, int buildingID, int Gold, int userHeart, int Diamond) { }
    public static void RecordGameInit(string step) { }
    public static void RecordSceneEntered(double seconds) { }
    public static void RecordUIInteraction(string location, string scene, string panel, string action) { }

    // State of the dispatcher
    public static void SetUsePropsBeforGame(List<int> list) => UsePropsBeforGame = list;
    public static void AddOneFailTimes() => FailTimes++;
    public static void AddFailTriggerCount() => FailTriggerCount++;

    public static void ClearFailTimes()
    {
        FailTimes = 0;
        FailTriggerCount = 0;
    }

    public static void SetShopEnterSource(EShopEnterSource source) => shopEnterSource = source;

    public static void ReSetShopParam()
    {
        mShopName = "";
        shopEnterSource = EShopEnterSource.None;
    }

    // Levels
    public static void RecordMissionStarted() { }
    public static void RecordMissionCompleted() { }
    public static void RecordMissionFailed(string failReason) { }
    public static void RecordMissionFailedTrigger(string failReason) { }
    public static void RecordMissionFailedContinue(string failReason, bool isTutorial) { }
    public static void RecordMissionAbandoned() { }

    // Money, goods and offers
    public static void RecordBoostBought(int boostID, int amount, int price, BoostBoughtLocation boostBoughtLocation) { }
    public static void RecordBoostUsed(int boostID, BoostUsedLocation boostUsedLocation) { }
    public static void RecordShopEntered(EShopEnterSource enterSource, string shopName = "") { }
    public static void RecordShopEntered() { }
    public static void RecordGiftShow(string productId, string activityname) { }
    public static void RecordAdShow(GameAds.AdPlacement adPlacement, GameAds.AdType adType) { }
    public static void RecordADShowEnd(GameAds.AdPlacement adPlacement, GameAds.AdType adType) { }
    public static void RecordAdPlacementImpression(GameAds.AdPlacement adPlacement, GameAds.AdType adType) { }

    // Tasks, tutorials and screens
    public static void RecordDailyTaskEntered() { }
    public static void RecordDailyTaskGetReward(int dailyTaskID) { }
    public static void RecordDailyTaskGoTapped(int dailyTaskID) { }
    public static void RecordTutorialCompleted(int tutorialID) { }
    public static void StartCartoonStarted() { }
    public static void StartCartoonSkipped() { }
    public static void StartCartoonCompleted() { }
}
