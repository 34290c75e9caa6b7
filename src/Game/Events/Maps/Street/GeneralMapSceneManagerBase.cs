/*
 * Sets up an event street, watches its clock and passes events on to the restaurants and passes.
 * OnCreate settles the data: which city, which restaurants and which one is selected. OnFirstFrame
 * then finds the scene's pieces, fills the restaurants, places camera and heroine, and starts
 * either the key effect or the lessons. After that OnFrame moves the background, ends the event
 * when its time is up and opens new restaurants when the player is idle. The flags for the key
 * effect, the unlock animation and the end of the event keep these from running into each other.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

/// <summary>
/// Runs the street of an event map: four restaurants, the heroine before the newest one, the passes below. It offers the next
/// level, shows how restaurants open, and sends the player home when the event is over.
/// </summary>
[Order(Create = -10)]
public partial class GeneralMapSceneManagerBase : Component
{
    const double offerDelay = 0.5;

    public static GeneralMapSceneManagerBase? instance;

    // From the scene
    public Button? returnBtn;
    public VezAnimCtrl? Vez;
    public SceneObject? mainCamera;
    public List<GeneralMapRestaurantCtrl> restaurantCtrls = [];   // in the order of the festival's restaurants
    public ActivityMapCityBackground? activityMapCityBackground;
    public ActivityMapCityVipCtrl? cityVipCtrl;
    public List<Vector3> vezPosition = [];   // for one open restaurant, for two ...

    public int currentCityID;
    public int[] restaurantIds = [];
    public int currentSelectedRestaurantId;
    public bool isPlayVipKeyEffect;
    public bool isPlayRestaurantUnlockAnim;
    public bool isTutorialOpenVipPanel;
    public bool isDebugLog;

    /// <summary>
    /// NaN is unequal to every number, itself included, so the first MapMove places the background
    /// wherever the camera stands.
    /// </summary>
    float lastMainCameraPosX = float.NaN;
    bool isOver;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// A festival that counts no open restaurant is treated as having one. So UnlockedCount - 1 can
    /// be used as an index without turning negative, though it may still lie past the end of a
    /// short list.
    /// </summary>
    static int UnlockedCount => Math.Max(1, Festival.unlockActivityRestaurantCount);

    public override void OnCreate()
    {
        instance = this;
        isDebugLog = true;
        restaurantIds = Festival.GetActivityRestaurantIdArray(-1);
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        // The map takes no touches from here until OnFirstFrame gives them back under the same
        // key.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", false, true);
        currentCityID = PlayerRuntimeData.PlayerSelectedWorld;
        // Needs the city and the restaurant ids set above. It goes before ChooseRestaurant, which
        // reads the festival's data for this map.
        CheckNewActMap();
        ChooseRestaurant();
        Tweens.KillAll();
        Global.IsCityCameraMoving = Global.IsCityCameraScale = false;
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
    }

    public override void OnFirstFrame()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", true, true);
        // First, because the camera and the passes used further down may only be found here.
        FindPlaces();
        InitLeftTime();
        // Restaurants and ids are paired by position, and what is left over in the longer list is
        // passed by. A restaurant without an id is skipped in ShowNewWeek too.
        for (var i = 0; i < restaurantCtrls.Count && i < restaurantIds.Length; i++)
            restaurantCtrls[i].Init(restaurantIds[i]);
        Touches.Multi = true;
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        DataAnalysis.ClearFailTimes();
        UIManager.ShowPanelsInCity();
        if (Festival.CheckBattlePassWinDouble_ActivityMap() && PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameFailed)
            BattlePassActivity.Instance.CheckWinDouble();
        ShowCounters();
        UIManager.OpenPanel("FestivalActivityPanelNew");
        RefreshVezSkin();
        CheckVezPosition();
        CheckCameraPosWithRestaurantId(currentSelectedRestaurantId, 0);
        // After the camera has been placed, so that the background fits its position from the
        // start.
        MapMove();
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        After(offerDelay, WaitLoadFinish);
        cityVipCtrl.Live()?.Init();
        ReadPicturesAhead();
        // A key bought before this visit flies first, and the lessons then start when its effect
        // ends. Otherwise they start here.
        isPlayVipKeyEffect = CheckNeedShowBuyVipEffect(true);
        if (!isPlayVipKeyEffect)
            LoadTutorial();
    }

    public override void OnFrame()
    {
        MapMove();
        // Once the end has been noticed, or while a scene change is under way, the clock is not
        // acted on again.
        if (!isOver && !Global.IsJumpingScene && Festival.GetFestivalLeftTime() <= 0)
            RefreshLeftTime(0);
        else if (!isPlayRestaurantUnlockAnim && !BeginnerGuideManager.IsTutorialOpening && MultiPanelCtrl.Instance.GetPanelShowListCount() == 0 && Festival.OpenNextInTime())
            ShowNewWeek();
    }

    void ShowNewWeek()
    {
        // Only restaurants that were given an id are filled again. This comes before the animation
        // check, which asks them whether they have just opened.
        foreach (var restaurant in restaurantCtrls.Where(static restaurant => restaurant.RestaurantId > 0))
            restaurant.Init(restaurant.RestaurantId);
        CheckPlayRestaurantUnlockAnim();
    }

    public override void OnDestroy()
    {
        // If another street has already taken over instance, this one must not clear it.
        if (!ReferenceEquals(instance, this))
            return;
        instance = null;
        GameModeBase.PrevLevelState = 0;
    }

    void FindPlaces()
    {
        // The counters and panels stand still while the street moves below them.
        if (World.Tagged("UICanvas") is { } hud)
        {
            hud.Get<Canvas>()!.Camera = World.Tagged("UICamera")?.Get<Camera>();
            var below = MapTemplates.Make("pieces/street-passes", hud.Child("Bottom"));
            below?.Name = "StreetPasses";
            below?.ToBack();
            // Pieces set in the scene are kept, and only missing ones are taken from the template.
            cityVipCtrl ??= below?.Get<ActivityMapCityVipCtrl>();
            returnBtn ??= below?.Child("ReturnBtn")?.Get<Button>();
        }
        returnBtn?.Click.Add(OnReturnBtnClick);
        mainCamera ??= World.Tagged(Camera.MainTag);
        CameraHandle.Instance.Live()?.SetScreenSizeLimite(7.68f, 7.68f);
    }

    /// <summary>A festival that the player enters for the first time begins with closed doors and an empty purse.</summary>
    public virtual void CheckNewActMap()
    {
        // A stored map id other than the present city means that this festival is new to the
        // player. Coming back to the same one leaves restaurants and bag alone, while the initial
        // data below is run on every visit.
        if (Festival.GetActivityMapID() != currentCityID)
        {
            Festival.CreateActivityRestaurantInfo(currentCityID, restaurantIds);
            GeneralMapExchangeShopDataCtr.Instance.ClearnBag();
        }
        ActivityMapDataHandle.ActivityMapInitialData();
    }

    void ChooseRestaurant()
    {
        currentSelectedRestaurantId = Festival.GetActivityLastEnteredRestaurantId();
        // The remembered restaurant may belong to another event. The first one then takes its
        // place, so restaurantIds must hold at least one id.
        if (!restaurantIds.Contains(currentSelectedRestaurantId))
        {
            currentSelectedRestaurantId = restaurantIds[0];
            Festival.SetActivityLastEnteredRestaurantId(currentSelectedRestaurantId);
        }
        PlayerRuntimeData.PlayerSelectedLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(currentSelectedRestaurantId);
    }

    void ShowCounters()
    {
        if (HiddenTopUI._instance.Live() is not { } bar)
            return;
        if (Festival.CheckShowMultiHUD_ActivityScene(PlayerRuntimeData.PlayerSelectedWorld))
        {
            bar.ChoseImgIncludeSpecial(Festival.GetActivityCurrency(), Diamond, Power, Multifarious);
            bar.SetHUDDisPlay(Diamond, Power, Multifarious);
            return;
        }
        bar.ChoseImgByType(Diamond, Power);
        bar.SetHUDDisPlay(Diamond, Power);
    }

    // The heroine

    public virtual void RefreshVezSkin()
    {
        if (Vez.Live() is not { } heroine)
            return;
        // The two figures are opposites, so where both exist just one of them is seen.
        heroine.Object.Child("Girl")?.Shown = heroine.isActivityType;
        heroine.Object.Child("Girl_DB")?.Shown = !heroine.isActivityType;
    }

    public virtual void CheckVezPosition()
    {
        // The newest place that has a position is used. Two open restaurants with four positions
        // give index 1, and six open ones still give index 3.
        if (Vez.Live() is { } heroine && vezPosition.Count > 0)
            heroine.Object.LocalPosition = vezPosition[Math.Min(UnlockedCount, vezPosition.Count) - 1];
    }

    // Time

    public virtual void InitLeftTime() => RefreshLeftTime(Festival.GetFestivalLeftTime());

    public virtual void RefreshLeftTime(double sec)
    {
        if (isOver || Festival.GetFestivalLeftTime() > 0)
            return;
        // Set before SendHome, so later frames do not send the player home a second time.
        isOver = true;
        Festival.SendHome();
    }

    // Taps

    public virtual void OnReturnBtnClick() => Global.JumpToLastSelectCity(true);

    public void OnCloseUIClick() => World.First<HiddenTopUI>()?.PanelNameToHidde2("AchievementPanel");

    // Passes

    public virtual void BoughtVipCallback(int restaurantId)
    {
        if (GetGeneralMapRestaurantCtrlWithId(restaurantId) is { } restaurant)
            restaurant.BoughtVipCallback();
        else
            Log.Warn($"A key was bought for restaurant {restaurantId}, which is not on this map");
    }

    /// <summary>
    /// With false, the end of the effect only unlocks the map and does not start the lessons.
    /// </summary>
    public virtual void CloseVipPanelCallBack() => CheckNeedShowBuyVipEffect(false);

    /// <summary>A bought key flies to the others. True when it does.</summary>
    public virtual bool CheckNeedShowBuyVipEffect(bool isInit)
    {
        var restaurant = Festival.buyKeyRestaurantId;
        if (restaurant <= 0)
            return false;
        // Taken out before anything is shown, so one purchase gives one effect.
        Festival.buyKeyRestaurantId = -1;
        if (!restaurantIds.Contains(restaurant))
            return false;   // bought as the event before this one ended
        LockMap("BuyVipEffect", true);
        // Each way out of the effect has to pass through here, or the map stays locked. Without
        // the passes it is called at once, and the method still returns true, which tells
        // OnFirstFrame not to load the lessons again.
        void End()
        {
            LockMap("BuyVipEffect", false);
            if (isInit)
                LoadTutorial();
        }
        if (cityVipCtrl.Live() is { } passes)
            passes.ShowVipActivationEffect(restaurant, End);
        else
            End();
        return true;
    }

    /// <summary>
    /// Touching and dragging are locked together under one key. Unlock with the same key that was
    /// used to lock.
    /// </summary>
    static void LockMap(string key, bool locked)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, key, !locked, true);
        TouchEventsManager.SetMoveable(TouchEventsType.Map, key, !locked);
    }

    public GeneralMapRestaurantCtrl? GetGeneralMapRestaurantCtrlWithId(int id) => restaurantCtrls.Find(restaurant => restaurant.RestaurantId == id);
    public GeneralMapRestaurantCtrl? GetGeneralMapRestaurantCtrlWithIndex(int index) => restaurantCtrls.Find(restaurant => restaurant.RestaurantIndex == index);

    public virtual void DebugLog(string message)
    {
        if (isDebugLog)
            Log.Info($"Event map {Festival.GetFestivalID()}: {message}");
    }

    // Read only when they are dragged into view, they would make the street stutter.
    void ReadPicturesAhead()
    {
        var tiles = new List<SceneSprite>();
        // Hidden pictures are included, since they may be shown later.
        Object.AllBelow(tiles, hidden: true);
        foreach (var tile in tiles)
            Assets.Prepare(tile.Sprite);
    }
}
