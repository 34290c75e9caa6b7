/*
 * Holds the rules, goals and rewards of the level being played as static state, and judges from
 * them when it ends. Initialize puts the fields back to "no rule" and then calls LoadGameMode,
 * which builds the level controller, copies limits, goals and orders out of the LevelInfo, and
 * starts the tutorials that fit them. GameLogicManager calls Check while the level runs; it
 * compares these fields with the counters in PlayerLevelData and GameInstance and returns
 * ECR_Normal as long as play goes on. With one level's state held at a time, Initialize must run
 * before each new one.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>What the level being played asks for, allows and gives.</summary>
public static partial class GameModeBase
{
    public static DynamicBalancing.LevelController? LevelController;
    /// <summary>
    /// -1 means no visitor limit in the level table; GameLogicManager.Initialize later writes the
    /// real number of customers here.
    /// </summary>
    public static int MaxCustomer = -1;
    public static int MaxTime = -1;   // -1: the level ends with its last customer
    public static bool IsCanAbandon = true;   // food may be thrown away
    public static bool IsCanBurned = true;
    public static bool IsCanLastCustomer = true;   // customers may walk off
    public static bool IsCanBooster = true;

    // Goals; 0: not asked for
    public static int DemandGold;
    public static int DemandMaxCombo;
    public static int DemandGood;
    public static int DemandProduct;
    public static int DemandComboGolds;
    public static int GoalTime;
    public static int DemandFuritCount;
    public static int DemandFuritType;
    public static int DemandComboMakeFurit;
    public static int DemandRainbowHeart;

    // Customers and their orders
    public static float StartWaitTime;
    public static float CustomerPresentDelayTime;
    public static float CustomerPresentPCPOffsetTime;
    public static float CustomerPresentNCPOffsetTime;
    public static float CustomerWaitProductTime;
    public static bool IsTips;
    public static List<int>? TipIds;
    public static int AfterCustomerInc;
    public static int AfterCustomerIncNum;
    public static float AfterCustomerPresentDelay;
    public static int OrderMaxNumPerCus;
    public static int OrderMinNumPerCus;
    public static int OrderNum;
    public static EDemandGenMethod OrderType = EDemandGenMethod.DGM_Random;
    /// <summary>
    /// The count at which Check ends a level without a time limit, before extra customers are
    /// added.
    /// </summary>
    public static int MaxCustomerNum;
    public static float MaxWaitTime;   // full patience in seconds
    public static int ExtraCustomerNum;
    public static int ExtraTime;
    public static List<List<int>>? FixedProducts;
    public static int CurActivityType;

    // Read by the map and the result screens after the level
    public static int RewardGolds;
    public static int RewardDiamonds;
    public static int RewardKeys;
    public static int RewardTicket;   // stars
    public static int PrevLevelState;
    public static bool GameWin;

    public static LevelInfo? LevelInfo;

    /// <summary>
    /// Gives 0 when no level is set, as does CurLevelTableID, so callers need no null check.
    /// </summary>
    public static int ShopType => LevelInfo?.region ?? 0;
    public static int CurLevelTableID => LevelInfo?.id ?? 0;
    public static GoalType LevelGoal => LevelInfo?.Goal ?? GoalType.Undefined;
    public static bool HasTimeLimit => MaxTime != -1;

    public static void Initialize(LevelInfo? levelInfo)
    {
        LevelInfo = levelInfo;
        // From here on come the defaults of a level without rules. They also matter for a null
        // level, since LoadGameMode then returns without loading anything.
        IsCanAbandon = IsCanBurned = IsCanLastCustomer = true;
        MaxCustomer = MaxTime = -1;
        GameWin = false;
        OrderMaxNumPerCus = OrderMinNumPerCus = OrderNum = 0;
        OrderType = EDemandGenMethod.DGM_Random;
        DemandGold = DemandMaxCombo = DemandGood = DemandProduct = DemandComboGolds = GoalTime = 0;
        DemandFuritCount = DemandFuritType = DemandComboMakeFurit = DemandRainbowHeart = 0;
        StartWaitTime = CustomerPresentDelayTime = CustomerPresentPCPOffsetTime = CustomerPresentNCPOffsetTime = CustomerWaitProductTime = 0;
        IsTips = false;
        AfterCustomerInc = AfterCustomerIncNum = CurActivityType = MaxCustomerNum = ExtraCustomerNum = ExtraTime = 0;
        AfterCustomerPresentDelay = MaxWaitTime = 0;
        LoadGameMode();
        DremloFile.DmFileManager.IsOnTrial = false;
        Log.Info("The level is set up");
    }

    public static void LoadGameMode()
    {
        if (LevelInfo is not { } level)
            return;

        var difficulty = DynamicBalancing.DynamicDifficulty.Instance;
        // Built from the player's control point and the simple-mode check, so the same level can
        // get different spawn and waiting times.
        var controller = DynamicBalancing.LevelControllerFactory.Create(level, difficulty.ControlPoint, difficulty.CheckIfNeedSimpleMode(level));
        LevelController = controller;
        LoadLimits(level);
        LoadGoals(level.goals);
        IsTips = level.giveTips;
        TipIds = level.hintTextId;
        LoadOrders(level.orders);
        // Spawn gap and patience come from the controller and not from the level's orders, so that
        // the difficulty can shift them.
        CustomerPresentDelayTime = controller.Spawn;
        MaxWaitTime = controller.WaitTime;
        Log.Info("The kitchen is loaded");
        // Last, because it reads the limits and goals loaded above.
        TeachRules();
    }

    static void LoadLimits(LevelInfo level)
    {
        var limits = level.limits;
        // The table writes 0 for "no limit", which becomes -1 here: a timer of 0 gives MaxTime -1,
        // and HasTimeLimit is false. MaxCustomerNum keeps the plain number.
        MaxCustomer = limits.visitors == 0 ? -1 : limits.visitors;
        MaxCustomerNum = limits.visitors;
        MaxTime = limits.timer == 0 ? -1 : limits.timer;
        // The table states what is forbidden and the fields what is allowed, hence the negations.
        IsCanAbandon = !limits.noTrash;
        IsCanBurned = !limits.noBurn;
        IsCanLastCustomer = !limits.noAwayVistors;
        IsCanBooster = !level.noBooster;
    }

    static void LoadGoals(Goals goals)
    {
        DemandGold = goals.gold;
        DemandMaxCombo = goals.maxCombo;
        DemandGood = goals.likes;
        DemandProduct = goals.dishes;
        DemandComboGolds = goals.combo;
        DemandRainbowHeart = goals.rainbowHeart;
        GoalTime = goals.time;
        DemandFuritCount = goals.fruit;
        DemandFuritType = goals.fruitType;
        DemandComboMakeFurit = goals.fruitCombo;
    }

    static void LoadOrders(Orders orders)
    {
        StartWaitTime = (float)orders.startWait;
        CustomerPresentPCPOffsetTime = orders.posiCorrection;
        CustomerPresentNCPOffsetTime = orders.negCorrection;
        OrderMaxNumPerCus = orders.randMax;
        OrderMinNumPerCus = orders.randBase;
        OrderType = (EDemandGenMethod)orders.type;
        // Order types outside this range leave OrderNum at the 0 set by Initialize.
        if (OrderType is >= EDemandGenMethod.DGM_Random and <= EDemandGenMethod.DGM_FixConfig)
            OrderNum = orders.num;
        if (OrderType == EDemandGenMethod.DGM_Fix)
            FixedProducts = orders.fixedOrders;
        AfterCustomerIncNum = orders.numOfVistors;
        AfterCustomerPresentDelay = orders.refreshTime;
    }

    static void TeachRules()
    {
        // A level can match several of these rules, and each is checked on its own. The second
        // argument is the rule number passed to the tutorial trigger.
        Teach(MaxTime >= 1, 4);
        Teach(DemandGood >= 1, 5);
        Teach(!IsCanBurned, 6);
        if (!IsCanBurned)
        {
            BeginnerGuideManager.Instance.FinshedOptTutorial(2050, true, false);
            BeginnerGuideManager.Instance.FinshedOptTutorial(2051, true, false);
        }
        Teach(!IsCanAbandon, 7);
        Teach(DemandComboGolds >= 1, 15);
        Teach(DemandRainbowHeart >= 1, 2870);
    }

    static void Teach(bool has, int rule)
    {
        if (has)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, rule, null, null, null);
    }

    /// <summary>Whether the level has ended, and how.</summary>
    public static ECheckResult Check()
    {
        // A level that is not running never ends, so a pause can't bring a result.
        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return ECheckResult.ECR_Normal;
        // Broken rules come before goals and time: a single discarded dish loses the level even in
        // a frame in which all goals are met. If several rules are broken at once, the first in
        // this order names the result.
        if (!IsCanAbandon && PlayerLevelData.CurAbandonCount > 0)
            return ECheckResult.ECR_Abandon;
        if (!IsCanBurned && PlayerLevelData.CurBurnedCount > 0)
            return ECheckResult.ECR_Burned;
        if (!IsCanLastCustomer && PlayerLevelData.CurLastCustomerCount > 0)
            return ECheckResult.ECR_LastCustomer;
        // The kept time has reached its goal, so the level ends now, but it is won only if the
        // other goals are met as well.
        if (GoalTime >= 1 && PlayerLevelData.KeepGoalTime >= GoalTime)
            return TimeOver();
        // With a time limit the customer count below is never looked at. MaxTime 60 with 15 extra
        // seconds ends the level at 75 played seconds; until then the result is ECR_Normal, even
        // if all goals are met.
        if (HasTimeLimit)
            return GameInstance.PlayedSeconds >= MaxTime + GameInstance.AddExtraTime ? TimeOver() : ECheckResult.ECR_Normal;
        // A level with a kept-time goal doesn't end by its customers. Otherwise 20 customers and 3
        // extra ones end it once 23 are gone.
        if (GoalTime >= 1 || GameInstance.CustomerKilledCount < MaxCustomerNum + GameInstance.AddExtraCustomer)
            return ECheckResult.ECR_Normal;
        return IsWin() ? ECheckResult.ECR_CustomerOverWin : ECheckResult.ECR_CustomerOverFail;
    }

    static ECheckResult TimeOver() => IsWin() ? ECheckResult.ECR_TimeOverWin : ECheckResult.ECR_TimeOverFail;

    /// <summary>
    /// All goals must hold together. One that is not asked for is 0 and is met by any count from
    /// zero up, so it needs no separate test.
    /// </summary>
    public static bool IsWin() =>
        PlayerLevelData.GetGameSceneTotalGolds() >= DemandGold
        && PlayerLevelData.CurProductCount >= DemandProduct
        && PlayerLevelData.CurMaxCombo >= DemandMaxCombo
        && PlayerLevelData.CurGoodCount >= DemandGood
        && PlayerLevelData.GetGameSceneComboGolds() >= DemandComboGolds
        && PlayerLevelData.CurFurintCount >= DemandFuritCount
        && PlayerLevelData.KeepGoalTime >= GoalTime
        && PlayerLevelData.CurRainbowHeartCount >= DemandRainbowHeart;

    /// <summary>
    /// Stars are stored in RewardTicket, and keys come last among the arguments; four ints in the
    /// wrong order would compile unnoticed.
    /// </summary>
    public static void SetRewards(int Golds, int Diamonds, int Star, int Key)
    {
        RewardGolds = Golds;
        RewardDiamonds = Diamonds;
        RewardTicket = Star;
        RewardKeys = Key;
    }

    public static void ClearRewards() => SetRewards(0, 0, 0, 0);
}
