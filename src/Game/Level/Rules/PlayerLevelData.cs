using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What the player has done in the level so far.</summary>
public static partial class PlayerLevelData
{
    public static int CurAbandonCount;   // foods thrown away
    public static int CurBurnedCount;
    public static int CurComboScore;   // lengths of all settled combos
    public static int CurMaxCombo;   // combos that reached the full length
    public static int CurProductCount;   // dishes served
    public static int CurEarnGolds;   // gold of the dishes
    public static int CurServerCustomerCount;
    public static int CurGoodCount;
    public static int CurComboGolds;
    public static int CurComboDishGolds;
    public static int CurLastCustomerCount;   // walked off angry
    public static int LevelMaxComboCount;
    public static int CurFurintCount;
    public static int CurTip;
    public static int CurRainbowHeartCount;
    public static Dictionary<int, int> BoostUsed = [];
    public static bool IsUseResume;   // went on after a failing result
    public static float IntervalTime;   // seconds the level has run
    public static float KeepGoalTime;

    public static void Initialize()
    {
        CurAbandonCount = CurBurnedCount = CurComboScore = CurMaxCombo = CurProductCount = CurEarnGolds = CurServerCustomerCount = 0;
        CurGoodCount = CurComboGolds = CurComboDishGolds = CurLastCustomerCount = LevelMaxComboCount = CurFurintCount = CurTip = CurRainbowHeartCount = 0;
        IsUseResume = false;
        IntervalTime = KeepGoalTime = 0;
        BoostUsed.Clear();
        PlayerRuntimeData.sLocalActMag.InitTmpPackage();
    }

    /// <summary>For when the result panel closes, which has shown these until then.</summary>
    public static void GameWinOrFailReset() => CurEarnGolds = CurTip = CurComboGolds = CurComboDishGolds = CurComboScore = 0;

    /// <summary>One more chance: what the level does not forgive is forgotten.</summary>
    public static void ResumeLimitTarget()
    {
        if (!GameModeBase.IsCanAbandon)
            CurAbandonCount = 0;
        if (!GameModeBase.IsCanBurned)
            CurBurnedCount = 0;
        if (!GameModeBase.IsCanLastCustomer)
            CurLastCustomerCount = 0;
    }

    public static void OnBoostUsed(int boostId) => BoostUsed[boostId] = BoostUsed.GetValueOrDefault(boostId) + 1;
    public static bool ContinueBoostUsed() => IsUseResume;
    public static int GetGameSceneTotalGolds() => CurEarnGolds + CurTip + CurComboGolds;
    public static int GetGameSceneComboGolds() => CurComboGolds + CurComboDishGolds;
    public static int GetGameSceneComboAllGolds() => CurComboGolds;
    public static void UpdateComboGolds(int pirce) => CurComboDishGolds += pirce;
    public static float ComboPerDish() => CurProductCount == 0 ? 0 : (float)CurComboGolds / CurProductCount;
    public static void UpdateKeepGoalTime(float value) => KeepGoalTime = value;
    public static float GetKeepGoalTime() => KeepGoalTime;

    public static int GoalReached(LevelInfo levelInfo) => levelInfo.Goal switch
    {
        GoalType.ForGolds => GetGameSceneTotalGolds(),
        GoalType.ForDishes => CurProductCount,
        GoalType.ForLikes => CurGoodCount,
        GoalType.ForRainbowHeart => CurRainbowHeartCount,
        _ => 0,
    };
}
