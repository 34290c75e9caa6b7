/*
 * Runs a city's map from its creation to its end. OnCreate blocks touches, resets the panels and
 * camera flags and looks up the scene's objects. OnFirstFrame then frees touches, wires the level
 * buttons and the ship, and places the camera, which needs the city and the first-visit flag that
 * OnCreate has set. After that OnFrame answers a one-time request in CanStartLoginedHandle and
 * does the idle work. Other classes reach the live map through the static Instance, and flags in
 * Global carry wishes across scenes, such as a level to reopen, and are cleared as they are taken
 * up.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A city's map: wires buildings, level buttons, ship and sounds, and looks after what happens on it.</summary>
[Order(Create = -10)]
public partial class MainSceneManager : Component
{
    const string MapPath = "MainCity/MainCityLongBg";

    /// <summary>
    /// Rows go up by LastCity, and SetZoomLimits takes the first one that reaches the current city,
    /// so a new row must keep this order. City 5 passes over 1 and 3 and gets the row of 7, with 9
    /// and 3.4. A city above 16 finds no row, and the camera keeps the limits it has.
    /// </summary>
    static readonly (int LastCity, float Max, float Min)[] zoomLimits = [(1, 11, 4.7f), (3, 8, 4.7f), (7, 9, 3.4f), (16, 8, 4)];

    public static MainSceneManager? Instance;

    public int CurrentCityID;
    public SceneObject? MainCanvasObj;
    public SceneObject? MainBgObj;
    public SceneObject? buildingsParent;
    public SceneObject? OverGround;
    public SceneObject? TellurionGo;
    public SceneObject? AdPops;
    public SceneObject? PosRoot;
    public VezAnimCtrl? Vez;
    public float vezSize = 1.8f;
    /// <summary>
    /// Filled by WireLevels, with the number from the button's name as key. MapStand.Return waits
    /// until something is in it and takes that as the sign that the map stands.
    /// </summary>
    public Dictionary<int, LevelBtn> levelBtns = [];
    public List<CityBuilding> buildings = [];
    public ActivityPanelNew? mActivityDialog;
    public AdsBubbleCtr? adsBubbleCtr;
    public Button? starShipBtn;
    public SceneObject? btnUnlockEffectObj;
    public bool CanStartLoginedHandle;
    public bool CongratulateRestaurantFlag;
    public bool isContratulateRestOpen;
    public bool isShowCityBox;
    public bool AfterForceEvent;
    public bool isFirstEnterMap;

    public static MainSceneManager? instance => Instance;

    public bool IsFirstEnterMap => isFirstEnterMap;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    public override void OnCreate()
    {
        Instance = this;
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        // The block is set under the name "MainStart" and lifted under the same name in
        // OnFirstFrame, so a touch cannot reach buttons that are not wired yet.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", false, true);
        CurrentCityID = Math.Max(1, PlayerRuntimeData.GetLastActiveCity());
        CheckIfEnoughKeysAndTicket();
        GameParameters.HandOver();
        ActivityTaskManager.Instance.Load();
        ActivityTaskManager.Instance.Setup();
        isFirstEnterMap = CheckFirstEnterMap();
        Tweens.KillAll();
        // These flags are static and outlive a scene. A camera move cut off by KillAll would leave
        // them set, and then OnFrame and CheckMapMove would go on waiting for its end.
        Global.IsCityCameraMoving = Global.IsCityCameraScale = false;
        AfterForceEvent = false;
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
        var map = World.Tagged("MapCanvas");
        FindPlaces(map);
        FindSounds();
        AnnounceArrival(map);
    }

    public override void OnFirstFrame()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", true, true);
        SetZoomLimits();
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        DataAnalysis.ClearFailTimes();
        if (PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameFailed)
            BattlePassActivity.Instance.CheckWinDouble();
        mActivityDialog = UIManager.OpenPanel("ActivityPanelNew") as ActivityPanelNew;
        WireLevels();
        WireShip();
        if (Global.IsPauseClickReturenMainCity)
            Run(OpenLevelAgain());
        PlayerRuntimeData.PlayerBlueBtnLevel = -1;
        CameraHandle.Instance.Live()?.UpdateScreenSize(StartSize, 0);
        CheckMapMove(0);
        StartSounds();
        ReadPicturesAhead();
        RefreshHasAni();
        OfferAds();
        // CheckCompletRestauant runs now only if no question is open; otherwise the dialog holds
        // it as MainSceneStartAct.
        if (!AskAboutCloudProgress())
            CheckCompletRestauant();
    }

    public override void OnFrame()
    {
        // A request waits here, frame after frame, until camera, ship and tutorial are all at
        // rest. It is cleared before the work, so it is answered once. A city that has just been
        // passed ends the frame early: its animation goes before downloads, daily tasks and idle
        // work.
        if (CanStartLoginedHandle && !Global.IsCityCameraMoving && !ShipIsMoving && !BeginnerGuideManager.IsTutorialOpening)
        {
            CanStartLoginedHandle = false;
            if (CityIsPassedNow())
            {
                isShowCityBox = true;
                PlayCityPassedAnimation();
                return;
            }
            if (Global.IsJumpingScene)
                return;
            if (AssetUpdateHelper.CanAutoDownloadAsset)
                AssetUpdateHelper.TryUpdateCityAllRes();
            DailyTaskManager.Instance.CheckDailyTaskGoToInCity();
        }
        if (PlayerStatus.PlayerGS == PlayerStatus.EPlayerGameStatus.EPGS_Idle)
            Idle();
    }

    public override void OnLateFrame() => PlayAmbience();

    public override void OnDestroy()
    {
        PropManager.IsUsingProp_VezSkin -= RefreshVezPos;
        // The next map may have been created before this one goes. Then Instance is already the
        // new map and must stay, while the handler above has to be taken off in either case.
        if (!ReferenceEquals(Instance, this))
            return;
        Instance = null;
        GameModeBase.PrevLevelState = 0;
    }

    static bool ShipIsMoving => ShipMoveManager.Instance.Live()?.IsStart ?? false;

    /// <summary>
    /// City 4 starts at 6 on the first visit and at 3.4 later; other cities start at 5.5 on both.
    /// </summary>
    internal float StartSize => CurrentCityID != 4 ? 5.5f : isFirstEnterMap ? 6 : 3.4f;

    void FindPlaces(SceneObject? map)
    {
        // The counters and panels stand still while the map moves below them.
        if (World.Tagged("UICanvas")?.Get<Canvas>() is { } hud)
            hud.Camera = World.Tagged("UICamera")?.Get<Camera>();
        MainCanvasObj = World.Find("MainUICanvas");
        MainBgObj = map?.Child(MapPath);
        buildingsParent = MainBgObj?.Child("Buildings");
        OverGround = MainBgObj?.Child("OverGround");
        TellurionGo = MainBgObj?.Child("Tellurion");
        AdPops = map?.Child("MainCity/AdPops");
        PosRoot ??= map?.Child("MainCity/PosRoot");
        btnUnlockEffectObj = AssetsManager.Load("Assets/Effect/prefab/BtnUnlockEffect.prefab");
        // Without the buildings or the prefab there is no Vez on this map, and the field stays
        // null, so users of it have to check.
        if (buildingsParent is not null && AssetsManager.Load("Assets/Common/Prefab/NPC/Vez.prefab")?.Copy(buildingsParent) is { } vez)
        {
            vez.LocalScale = new Vector3(vezSize);
            Vez = vez.Get<VezAnimCtrl>();
        }
        PropManager.IsUsingProp_VezSkin += RefreshVezPos;
    }

    void SetZoomLimits()
    {
        foreach (var (lastCity, max, min) in zoomLimits)
        {
            if (CurrentCityID > lastCity)
                continue;
            CameraHandle.Instance.Live()?.SetScreenSizeLimite(max, min);
            break;
        }
        Touches.Multi = true;
    }

    void WireLevels()
    {
        if (MainBgObj?.Child("LevelBtns") is { } row)
        {
            for (var i = 0; i < row.Count; i++)
            {
                // A child without a LevelBtn, or without a number as the third part of its name,
                // is passed over. If two buttons bear the same number both are set up, but the
                // later one is kept in the dictionary.
                if (row[i].Get<LevelBtn>() is not { } button || NumberOf(row[i]) is not { } level)
                    continue;
                button.Init(this, level);
                levelBtns[level] = button;
            }
        }
        ReFreshFriendPicWithLevelBtn();
        if (!UnlockNewCity() && PlayerRuntimeData.PlayerMaxLevel(-1) <= 9)
            PlayerRuntimeData.UnlockNewWatchMaxLevels(-1);
        UpdateActivityLevel(false);
        // AllBelow adds to the list it is given, so the list is emptied first; otherwise a second
        // wiring would hold buildings twice. Hidden buildings count too.
        buildings.Clear();
        buildingsParent?.AllBelow(buildings, hidden: true);
        RefreshVezPos();
    }

    void WireShip()
    {
        starShipBtn = World.Tagged("Ship")?.Get<Button>();
        // Old handlers go first, so that wiring the ship again does not make one click answer
        // twice.
        starShipBtn?.Click.Clear();
        starShipBtn?.Click.Add(OnClickStarShip);
    }

    // The cloud holds other progress than this device. Nothing begins until the player has chosen.
    bool AskAboutCloudProgress()
    {
        var differs = Global.Instance.Live()?.AfterCompareTimeStamp_NeedReplace == true;
        Log.Info("On the map: progress in the cloud " + (differs ? "differs" : "is the same"));
        // During a tutorial the flag is left set, so the question is put off and not lost. It is
        // cleared only below, when the dialog is about to open.
        if (!differs || BeginnerGuideManager.IsTutorialOpening)
            return false;
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        Global.Instance.AfterCompareTimeStamp_NeedReplace = false;
        if (UIManager.OpenPanel("GameProgressReplaceDialog") is not ReplaceProgressDialog dialog)
            return false;
        dialog.MainSceneStartAct = CheckCompletRestauant;
        return true;
    }

    // The player has left a level half-way: its panel comes back, so that one tap starts it anew.
    IEnumerator<Wait> OpenLevelAgain()
    {
        Global.IsPauseClickReturenMainCity = false;
        yield return Wait.Seconds(0.5);
        // Checked after the pause and not before it, because a tutorial, the ship or the event
        // dialog may have started in that half second.
        if (BeginnerGuideManager.IsTutorialOpening || ShipIsMoving || UIManager.GetExistencePanelByName<WinBase>("StageClearEventDialog") is { IsOpened: true })
            yield break;
        var panels = MultiPanelCtrl.Instance;
        // On an empty screen the panel opens at once. Behind another panel it is queued, unless it
        // already waits or is already open, so it does not come twice.
        if (!panels.IsAnyOnScreen)
            UIManager.OpenPanel("LevelSelectPanel");
        else if (!panels.LevelPanelIsWaitingOpen() && !UIManager.CheckPanelOpeningByName("LevelSelectPanel"))
            Queue("LevelSelectPanel");   // behind the gift of a day that began meanwhile, say
    }

    /// <summary>Where the camera goes first: a ticket or key that waits, else whatever needs the player.</summary>
    void CheckMapMove(float duration)
    {
        // The order counts: CheckUnlockBuinding is asked only when a camera is there and nothing
        // moves. If it answers true the method ends here, and a wish for a ticket stays set for a
        // later call.
        if (CameraHandle.Instance.Live() is not { } camera || Global.IsCityCameraMoving || ShipIsMoving || camera.CheckUnlockBuinding(duration))
            return;
        var wantsTicket = Global.IsCheckTicket && CheckFirstRestauantUnlocked();
        // Cleared before the search, and also when the first restaurant is still locked, so one
        // wish leads to one try. If no ticket level is found, the key level is tried next.
        Global.IsCheckTicket = false;
        if (wantsTicket)
        {
            Global.IsWantGetTicket = true;
            if (CheckMoveToTicketLevel(duration, out var level))
            {
                UIManager.CheckOpenLevelPanel(level, false);
                return;
            }
        }
        if (CheckMoveToKeyLevel(duration, false))
            return;
        if (isFirstEnterMap && PosRoot?.Child("FirstEnterMapCameraPos") is { } start)
            camera.MoveToTarget(start, duration);
        else
            camera.CheckContentMove(duration);
    }

    void Idle()
    {
        RefreshEventButtons();
        // Idle runs frame after frame, and without CongratulateRestaurantFlag the panel would be
        // opened again each time. isShowCityBox holds it back once the animation of a passed city
        // has begun.
        if (!Global.IsCityCameraMoving && PlayerRuntimeData.sCongratulateRestaurant > 0 && !isShowCityBox && !CongratulateRestaurantFlag)
        {
            CongratulateRestaurantFlag = true;
            UIManager.OpenPanel("CongratulatePassedLevel");
        }
    }

    // "SelBtn-1-12" is level 12.
    static int? NumberOf(SceneObject button) =>
        button.Name.Split('-') is [_, _, var number] && int.TryParse(number, out var level) ? level : null;
}
