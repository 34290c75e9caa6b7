
namespace Tobrellan.Game;

// What scenes and panels leave for each other. Nothing of it is saved.
public partial class Global
{
    // Scenes

    public static bool IsJumpingScene;
    public static string? NextSceneName;
    public static string? PreSceneName;
    public static bool IsBackToStart;           // the title was entered from inside the game
    public static bool IsFirstEnterGame;
    public static bool IsFirstEnterMap = true;
    public static bool isFirstEnterCity = true;
    public static bool IsNeedOpenLevelPanel;
    public static bool IsPauseClickReturenMainCity;
    public static bool IsPassedMaxLevel;
    public static bool IsCityCameraMoving;
    public static bool IsCityCameraScale;
    public static int LastCanSelectShopType;

    // Prompts

    public static int comboContinuousFailCount;   // levels failed in a row
    public static DateTime RateUsCheckTime;
    public static int RateUsFormGameWinCount;
    public static bool AutoOpenDailyTaskDialog;
    public static bool IsCheckTicket;
    public static bool IsWantGetTicket;
    public static bool IsFollowLogin;
    public static bool OpenFacebook;

    // The older event server

    public static List<ServerEvent> ServerEvents = [];
    public static List<MyEvent> MyEvents = [];
    public static EventRankInf? MyEventRank;
    public static int MyCurrentRank;

    // Developers' switches

    public static bool ShowMemoryLog;
    public static int Hours, Minues, Seconds;
    public static bool failMiniStoreEnabled;
    public static bool StorePriceOrderEnabled;
    public static bool GoldenticketTest;
    public static bool GameWinPanelAdsTest;
    public static bool RewardedVideoCityMapPopTest;
    public static bool DiamondSaveTest;

    // Of this object

    public SceneObject? RewardPanel;            // on screen now
    public bool IsReplaceDialogOpne;
    public bool ShowInterstitialAd;             // the next loading screen may show one
    public bool AfterCompareTimeStamp_NeedReplace;
    public bool IsUpgradeDeliveryNeedTime = true;
    public bool IsSetFastPassLv;

    // The same through operations

    public static byte LevelTK;                 // how the current level stands
    public static bool IsNeedDiamondUpgrade;
    public static int CanAutoShowNoticeDialog;  // a bit for each gift notice that has opened by itself
    public static int Level, Golds;

    public static void SetLevelTKStatus(byte status) => LevelTK = status;
    public static byte GetLevelTKStatus() => LevelTK;
    public void SetNeedReplaceSaveData(bool isNeed) => AfterCompareTimeStamp_NeedReplace = isNeed;
    public bool GetNeedReplaceSaveData() => AfterCompareTimeStamp_NeedReplace;
    public void SetIsCanShowInterstitialAds(bool state) => ShowInterstitialAd = state;
    public bool GetIsCanShowInterstitialAds() => ShowInterstitialAd;
    public void SetIsUpgradeDeliveryNeedTime(bool isNeedTime) => IsUpgradeDeliveryNeedTime = isNeedTime;
    public bool GetIsUpgradeDeliveryNeedTime() => IsUpgradeDeliveryNeedTime;
    public void SetIsOnFastPassLv(bool isOn) => IsSetFastPassLv = isOn;
    public bool GetIsOnFastPassLv() => IsSetFastPassLv;
    public static bool GetIsNeedDiamondUpgrade() => IsNeedDiamondUpgrade;
    public static void TmpSaveLevelInfo(int _Level, int _Golds) => (Level, Golds) = (_Level, _Golds);
    public static void ResetLastCanSelectShopType() { }
    public static bool CheckIsCanAutoShowRateUs() => PlayerRuntimeData.NeedAutoOpenRateUs();

    /// <summary>The colour of a price that is too high.</summary>
    public static Color NotEnoughMoney() => Color.Parse("#FFF000");

    public bool GetCanAutoShowNoticeDialog(EBoughtGiftType state) => (CanAutoShowNoticeDialog & Bit(state)) == 0;
    public void SetCanAutoShowNoticeDialog(EBoughtGiftType state) => CanAutoShowNoticeDialog |= Bit(state);
    public void ClearShowDialogFlag(EBoughtGiftType state) => CanAutoShowNoticeDialog &= ~Bit(state);

    static int Bit(EBoughtGiftType state) => 1 << (int)state;

    /// <summary>Players who got somewhere are asked to link their account, or a new device would lose it all.</summary>
    public static bool IsNeedRemindLogFb() =>
        !UserLogin.Instance.IsFacebookAvailable && PlayerRuntimeData.GetLastFacebookLoginDate() is null or "" && PlayerRuntimeData.PlayerPassedMaxLevel(1) > 10;
}
