/*
 * Drives a level from setup to its end. Initialize resets the shared state, loads the level's
 * rules into GameModeBase and spends the heart; OnFirstFrame hooks up the props, and StartGame
 * switches the status to running and starts the customers. From then on OnFrame asks
 * GameModeBase.Check for a result each frame after a short grace, passes an ending to Settlement,
 * and otherwise serves the props. Props talk to this class through static flags and events of
 * PropManager, which OnDestroy clears.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Runs a level: seats, arrivals, serving, prices and endings. Each kitchen derives its own.</summary>
[Order(Create = -10, FirstFrame = -4)]
public partial class GameLogicManager : Component
{
    public const string ScenePath = "GameManagerSlotObject/GameLogicManagerObj";

    const float checkGrace = 1;   // seconds of play before the first check, and after each settlement

    // From the scene
    public EShopType InstanceShopType;
    public DmProductManager ProductManager = null!;
    public CustomerManager CusManager = null!;
    public GameSeatInfo[] Seats = [];
    public List<SceneObject> GlowPans = [];   // marks of the no-burn prop, three for each kind of device
    public List<DmDevice> HightLightDeviceList = [];
    public GameOverEvent GameOverNotice = new();

    public bool IsPaused;
    public double GamePauseTicks;   // when the pause began
    public Signal GamePauseEvent = new();
    public Signal GameRRuningEvent = new();
    public bool IsClearAllDemand;
    public float AutoServerTime;
    public ECheckResult GameResult;
    public ECheckResult mBakGameResult;
    public double mGameStartTime;
    public bool IsWalkOff;
    public bool mIsShowGameFinish;
    public float PrevStartTime;
    /// <summary>
    /// Filled anew in Initialize for the level's region.
    /// </summary>
    public Dictionary<int, int> ingredientSkinIDDic = [];   // dish group -> its lowest ingredient number
    /// <summary>
    /// Working copies of the stored streaks, taken at level start. A win raises them and writes
    /// them back; after a loss they are simply dropped.
    /// </summary>
    public int winningStreakNum;
    public int winningStreakNum_NotAbandon;
    public int winningStreakNum_NotAnger;
    public int winningStreakNum_NotBurn;
    public int winningStreakNum_NotUseProp;
    public int offerDishNum;
    public int offerCustomerNum;
    public bool IsHaveDelayTotorial;   // a tutorial holds customers back

    /// <summary>The one of the restaurant on screen.</summary>
    public static GameLogicManager? InScene => World.Find(ScenePath)?.Get<GameLogicManager>();

    /// <summary>
    /// Created by GameModeBase.LoadGameMode when it is given a level; until then it is null and
    /// reading LevelInfo through it throws.
    /// </summary>
    public DynamicBalancing.LevelController LevelController => GameModeBase.LevelController!;
    public LevelInfo LevelInfo => LevelController.LevelInfo;
    public int LevelRegion => LevelInfo.region;

    /// <summary>Sets the level up. Kitchens go on with their devices, ingredients and menu.</summary>
    public virtual void Initialize()
    {
        CloseForgottenTutorial();
        PlayerLevelData.Initialize();
        GameInstance.Initialize();
        // Builds the level controller and loads limits and goals, so it must come before the
        // festival step, which reads the level's subLvl, and before the customer count below.
        GameModeBase.Initialize(PlayerRuntimeData.LevelInfo);
        ChristmasActivitiesInitialize();
        HallowenActivitiesInitialize();
        ingredientSkinIDDic = CDManager.Data<IngredientInfoTable>().GetIngredientSkinIDDic(PlayerRuntimeData.LevelRegion);
        BindCombo();
        FreeSeats();
        CusManager.InitRandomSpecialCustomer();

        IsPaused = false;
        GamePauseTicks = 0;
        // Tutorial and special-guide levels set the time slightly into the past, others
        // StartWaitTime into the future, so ordinary levels hold their first customer back for
        // that long.
        LastCustomerPresentTime = IsTutorialCustomer() || CusManager.IsOpenSpecialCustomerGuide ? Clock.Now - justNow : Clock.Now + GameModeBase.StartWaitTime;
        CustomerIncTime = 0;
        CustomerIncNum = 0;
        Max5ItemIdx = 0;
        IsClearAllDemand = false;
        SpendHeart();

        // Replaces the visitor limit that LoadLimits took from the level table with the
        // controller's own order number. GameModeBase.Check ends a level without a time limit by
        // this value, so the order of the two steps matters.
        GameModeBase.MaxCustomerNum = GameModeBase.MaxCustomer = LevelController.OrderNum;
        Log.Info("Set GameModeBase.MaxCustomNum: " + GameModeBase.MaxCustomerNum);
        BindDifficulty();
        UIManager.OpenPanel("PlayerInfoPanel", null, null, false, true);
        Log.Info("Game mode initialize finish.");
        CusManager.CacheCustomers();
        DataAnalysis.RecordMissionStarted();
        OnMissionStartedEvent();
        ReSetWinningStreaking();
        ActivityFlipCardDataMgr.Instance.ResetLevelIngot();
    }

    /// <summary>
    /// A tutorial flag still raised from before would carry over into this level, so it is logged
    /// and lowered.
    /// </summary>
    static void CloseForgottenTutorial()
    {
        BeginnerGuideManager.IsClickTrue = false;
        if (!BeginnerGuideManager.IsTutorialOpening)
            return;
        var complaint = $"[Initialize Error] Enter Restaurant Tutorial Is Opening, CurrentID = {BeginnerGuideManager.Instance.CurrentID}";
        Log.Warn(complaint);
        DataAnalysis.RecordLogMessage(complaint);
        BeginnerGuideManager.SetTutorialOpening(false);
    }

    static void SpendHeart()
    {
        // The flag records whether this level cost a heart, and GiveHeartBack returns one only if
        // it did. The super heart prop leaves both the energy and the heart task untouched.
        PlayerRuntimeData.IsHeartOnUse = !PropManager.IsUseSuperHeart;
        if (!PlayerRuntimeData.IsHeartOnUse)
            return;
        PlayerRuntimeData.PlayerEnergy(-1, false);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_ReduceHeart, 1);
    }

    public virtual void ChristmasActivitiesInitialize() => CusManager.AddActivityCustomer();

    /// <summary>The spider of the festival comes more often in harder levels.</summary>
    public virtual void HallowenActivitiesInitialize()
    {
        var festival = FestivalActivityData.Instance;
        if (festival.GetFestivalID() != 9 || festival.GetFestivalLeftTime() <= 0 || !AssetsManager.IsExistActivityMapABs())
            return;
        // A draw up to and including the chance brings the spider: with subLvl 2, a draw of 60
        // passes and 61 does not. The -1 of other levels lies below the lowest draw, 0, so there
        // it never comes.
        var chance = GameModeBase.LevelInfo?.subLvl switch { 1 => 30, 2 => 60, 3 => 85, _ => -1 };
        if (chance >= Rand.Int(0, 100))
            AssetsManager.LoadInstance("Assets/Activity/ActivityMap/Event9/Prefabs/MapPrefab/HallowenSpider.prefab", World.Tagged("UICanvas")?.Child("Bottom"));
    }

    /// <summary>A level that is left or lost breaks the streaks: only a win writes them back.</summary>
    public void ReSetWinningStreaking()
    {
        // The copies must be taken before the stored values are reset below. With 4 stored, the
        // counter keeps 4 through the level, and a win stores 5.
        winningStreakNum = PlayerRuntimeData.GetDailyWinningStreaking();
        winningStreakNum_NotAbandon = PlayerRuntimeData.GetDailyWinningStreaking_NotAbandon();
        winningStreakNum_NotAnger = PlayerRuntimeData.GetDailyWinningStreaking_NotAnger();
        winningStreakNum_NotBurn = PlayerRuntimeData.GetDailyWinningStreaking_NotBurn();
        winningStreakNum_NotUseProp = PlayerRuntimeData.GetDailyWinningStreaking_NotUseProp();
        PlayerRuntimeData.ReSetWinningStreaking();
        // Reporting 0 sets the tasks' progress to the broken streak at once, so leaving the level
        // needs no further step.
        foreach (var task in streakTasks)
            DailyTaskManager.Instance.CheckDailyTask(task, 0);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.WinningStreak, 0);
    }

    public override void OnFirstFrame()
    {
        MultiPanelCtrl.Instance.CheckScene();
        Global.IsCityCameraMoving = false;
        Global.IsCityCameraScale = false;
        GameResult = ECheckResult.ECR_Normal;
        GameInstance.SwitchStatus(EGameStatus.EGSPresent);
        // The prop may be taken before the level or during it: if it is already in use the marks
        // show now, otherwise the event shows them later. LoadCompeleted treats the combo freeze
        // the same way.
        if (PropManager.IsUseNoBurn)
            ShowNoBurnPanEffect();
        else
            PropManager.IsUsingProp_NoBurn += ShowNoBurnPanEffect;
        PropManager.IsUsingProp_AddMoreVistors += UseAddMoreVistorsProp;
        InitAdditionalActivity();
    }

    public void StartGame()
    {
        LoadCompeleted();
        // If the switch is refused, clocks, failure count and customers stay untouched, while the
        // music and SpecialProcessing below still run.
        if (GameInstance.SwitchStatus(EGameStatus.EGSRunning))
        {
            PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Cooking;
            mBakGameResult = ECheckResult.ECR_Unknow;
            IsCanPresentCustomer = false;
            Touches.Multi = true;
            // Both clocks start together and the pause total returns to zero, so played time
            // counts from here and not from loading.
            GameInstance.StartTime = mGameStartTime = Clock.Now;
            GameInstance.PauseTime = 0;
            Log.Info("The level runs");
            if (CountsFailures)
                PlayerRuntimeData.IncGameFailureToScoreRank(GameModeBase.CurLevelTableID, 1);
            CustomerManager.CustomerSuffixID = 0;
            Run(CustomerSpawn());
        }
        VoiceManager.PlayGameSceneBg(true);
        mIsShowGameFinish = false;
        SpecialProcessing();
    }

    /// <summary>A ranked event runs in which lost tries count. Each try counts as lost until it is won.</summary>
    static bool CountsFailures => Global.ServerEvents is [{ ActType: 2 }];

    public virtual void LoadCompeleted()
    {
        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(TriggerType.EnterGameScene, null, null, null, null);
        if (GameModeBase.GoalTime > 0)
            guide.CheckTutorial(TriggerType.GoalTimeLevel, GameModeBase.GoalTime, null, null, null);
        if (PropManager.IsUseFreezeCombo)
            UseFreezeCombo();
        else
            PropManager.IsUsingProp_FreezeCombo += UseFreezeCombo;
    }

    /// <summary>Last step of the start; kitchens prepare tutorial levels here.</summary>
    public virtual void SpecialProcessing() { }

    public override void OnFrame()
    {
        // Before the start, while paused and after the end the status is not running, so no time,
        // checks or props advance.
        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        var delta = (float)Clock.Delta;
        PlayerLevelData.IntervalTime += delta;
        // The closed display wins over extra customers or time. When neither branch applies, the
        // flag keeps its last value.
        if (DisplayClosed())
            IsCanPresentCustomer = false;
        else if (GameModeBase.ExtraCustomerNum > 0 || GameModeBase.ExtraTime > 0)
            IsCanPresentCustomer = true;

        // Leaving at once keeps auto-serve and props from acting on a level that has just been
        // settled.
        if (HasEnded(delta))
            return;
        ServeByItself(delta);
        TakeUpProps();
    }

    bool HasEnded(float delta)
    {
        // Frame times add up until they reach checkGrace: frames of 0.4 s make 0.4, 0.8 and 1.2,
        // so the fourth frame is the first to check.
        if (PrevStartTime < checkGrace)
        {
            PrevStartTime += delta;
            return false;
        }
        var result = GameModeBase.Check();
        if (result == ECheckResult.ECR_Normal)
            return false;
        // Stored before Settlement so that code run from there can read it. The grace starts again
        // from zero, which gives a level that is continued another second before its next check.
        GameResult = result;
        PrevStartTime = 0;
        Settlement(result);
        return true;
    }

    void ServeByItself(float delta)
    {
        // The flag is taken only once the timer has run out. A second use during the effect stays
        // raised and starts a full new period afterwards, so no time is lost.
        if (PropManager.IsUseAutoServer && AutoServerTime <= 0)
        {
            AutoServerTime = CDManager.Data<BoosterInfoTable>().GetAutoServerTime();
            PropManager.IsUseAutoServer = false;
        }
        if (AutoServerTime <= 0)
            return;
        // Serves first and subtracts afterwards, so a frame that begins with any time left still
        // serves, even if the timer then drops below zero.
        AutoServer();
        AutoServerTime -= delta;
    }

    void TakeUpProps()
    {
        // Each flag is lowered as it is taken up, so one use of the prop acts once and not on
        // every frame.
        if (PropManager.IsUseOnlyDrink)
        {
            PropManager.IsUseOnlyDrink = false;
            CusManager.ChangeOnlyDrinkNum();
        }
        if (PropManager.IsUseTip)
        {
            PropManager.IsUseTip = false;
            CusManager.ChangeDoubleTipNum();
        }
    }

    /// <summary>Each frame while the auto-serve prop works.</summary>
    public virtual void AutoServer() { }

    /// <summary>
    /// The prop events are static and outlive this component; without the clearing they would go on
    /// calling handlers of a destroyed level.
    /// </summary>
    public override void OnDestroy()
    {
        PoolTools.ClearItem();
        PropManager.ClearAllUsePropDelegate();
    }
}
