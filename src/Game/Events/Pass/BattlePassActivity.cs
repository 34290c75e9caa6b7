namespace Tobrellan.Game;

[Pending]
public partial class BattlePassActivity : Singleton<BattlePassActivity>
{
    public bool isInited;
    public bool isFirstLevel;
    public Dictionary<int, int> TitleTextIdDic = [];

    public void initBattlePassInfo(string seasonEventInfoStr) { }
    public bool IsMiniPass() => PlayerRuntimeData.GetBattlePassIsMiniPass();
    public bool CheckActivatedMaxEnergy() => false;
    public int localEventId = -1;
    public bool CheckIfNotTimeOut() => false;
    public double SecondsLeft() => 0;

    // The season
    public virtual bool CheckActivityNotTimeOut() => false;
    public bool CheckIfActivityNotTimeOut() => false;
    public bool CheckNeedShowNotice() => false;
    public ActivityType GetActivityType() => ActivityType.Normal;
    public string GetBattlePassDialogName() => IsMiniPass() ? "BattlePassDialogEvent_mini" : $"BattlePassDialogEvent_{localEventId}";
    public string GetBattlePassWinDoublePanelName() => IsMiniPass() ? "BattlePassWinDoublePanel_mini" : $"BattlePassWinDoublePanel_{localEventId}";
    public string GetPurchaseDialogName() => IsMiniPass() ? "BattlePassPurchaseDialog_mini" : localEventId > 40 ? $"BattlePassPurchaseDialogGolden_{localEventId}" : $"BattlePassPurchaseDialog_{localEventId}";
    public int GetDynamicIconId() => -1;

    // Points and rewards
    public int GetBattlePassCurLevel() => 0;
    public bool CheckIsHaveRewardWait2Get() => false;
    public virtual void CheckActivityScore(int addScore) { }
    public void CheckAddActivityScore(int addScore) { }
    public int GetBattlePassWinScore(int levelID, int levelType) => 0;
    public bool CheckBattlePassIsFirstWin(int levelID) => false;
    public void CheckUpdateBattlePassFirstWinList(int levelID) { }
    public bool CheckCanShowBattlePassScoreIcon() => false;
    public void SetLevelWinStates(bool isWin) { }
    public void CheckWinDouble() { }

    // Tickets
    public virtual bool GetBattlePassDataTicksState(DmSaveData.NewBattlePassState purchaseState) => false;
    public bool BuyBattlePassTicks() => false;
    public bool BuyBattlePassGolden() => false;
    public bool BuyBattlePassSilver() => false;

    // What the hub asks
    public int localAddScore;
    public void RestLocalAddScore() => localAddScore = 0;
    public TimeSpan GetActivityTimeSpan() => TimeSpan.Zero;
    public double GetWinDoubleLeftTime() => 0;
}
