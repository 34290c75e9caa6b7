/*
 * Sets up a festival's land and runs it until the player leaves. OnCreate prepares the record, the
 * selected level and the scene references; OnFirstFrame then builds the buttons, chests and sights
 * that rely on them and opens the panels. Subclasses change the counters, the welcome, the buttons
 * and the behaviour at the end through the virtual members. The festival's state stays in
 * FestivalActivityData, while levelBtns and the scene references belong to this object.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

/// <summary>
/// Runs the land of a festival with one restaurant: a long path with a level button at every step, and levels that repeat at its end.
/// As it stands it is Christmas; the other festivals add to it.
/// </summary>
[Order(Create = -10)]
public partial class ActivitySceneManager : Component
{
    const int FirstLesson = 2440;
    const float OpenSize = 7.68f;
    const double LoadSeconds = 0.5;

    /// <summary>
    /// The current manager, set in OnCreate and cleared in OnDestroy.
    /// </summary>
    public static ActivitySceneManager? instance;

    public Button? ReturnBtn;
    public SceneObject? MainBgObj;
    public SceneObject? FinalRewardTrans;   // where the path ends
    public VezAnimCtrl? Vez;
    public ActivityRepeatManager? RepeatManager;
    public int CurrentCityID;
    public int[] restaurantIds = [];
    /// <summary>
    /// Buttons by level number, filled by InitLevelBtns.
    /// </summary>
    public Dictionary<int, ActivityLevelBtn> levelBtns = [];

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;
    protected static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    protected virtual HiddenTopUI.HUDType[] Counters => [Diamond, Power, Multifarious];

    /// <summary>Where the player waits for the end, he is sent home.</summary>
    protected virtual bool LeavesAtEnd => true;

    public override void OnCreate()
    {
        instance = this;
        restaurantIds = Festival.GetActivityRestaurantIdArray();
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        // Map touches are off until OnFirstFrame turns them on under the same "MainStart" key, so
        // the player cannot tap a land that is half built.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", false, true);
        CurrentCityID = PlayerRuntimeData.PlayerSelectedWorld;
        // A record of another map, or none at all, is replaced before the lines below read levels
        // from it.
        if (Festival.GetActivityMapID() != CurrentCityID)
            Festival.CreateActivityRestaurantInfo(CurrentCityID, restaurantIds);
        ActivityMapDataHandle.ActivityMapInitialData();
        PlayerRuntimeData.PlayerSelectedLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(-1);
        Tweens.KillAll();
        // Clears what a camera move in the scene before may have left set, as its tween has just
        // been ended.
        Global.IsCityCameraMoving = Global.IsCityCameraScale = false;
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
        // Each step allows for a missing object and leaves null, so later users test these
        // references before use.
        MainBgObj = World.Tagged("MapCanvas")?.Child("MainCity/MainCityLongBg");
        FinalRewardTrans = MainBgObj?.Child("FinalReward");
        Vez = MainBgObj?.Child("Vez")?.Get<VezAnimCtrl>();
        RepeatManager = FinalRewardTrans?.GetBelow<ActivityRepeatManager>(hidden: true);
    }

    public override void OnFirstFrame()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", true, true);
        CameraHandle.Instance.Live()?.SetScreenSizeLimite(OpenSize, OpenSize);
        if (World.Tagged("UICanvas") is { } hud)
        {
            hud.Get<Canvas>()!.Camera = World.Tagged("UICamera")?.Get<Camera>();
            if (MapTemplates.Make("pieces/land-hud", hud.Child("Bottom")) is { } buttons)
                FindButtons(buttons);
        }
        // Comes before CheckCameraPos below, which needs the buttons to find its target.
        InitLevelBtns();
        EachBelow<ActivityMapGiftBox>("MapRewards", static chest => chest.Init());
        EachBelow<ActivityMapBuildingCtrl>("Buildings", static sight => sight.Init());
        RepeatManager.Live()?.Init();
        Touches.Multi = true;
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        DataAnalysis.ClearFailTimes();
        UIManager.ShowPanelsInCity();
        ShowCounters();
        UIManager.OpenPanel("FestivalActivityPanelNew");
        RefreshVezSkin();
        CheckCameraPos(-1);
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        // Waits in the background, so Welcome runs without waiting for the delayed panel.
        Run(WaitLoadFinish());
        Welcome();
    }

    public override void OnDestroy()
    {
        // The next scene's manager may already have taken the instance; an older one must not
        // clear it.
        if (!ReferenceEquals(instance, this))
            return;
        instance = null;
        GameModeBase.PrevLevelState = 0;
    }

    protected virtual void FindButtons(SceneObject hud)
    {
        // The template has to contain ReturnBtn with a Button, and Sign/Time with a Countdown;
        // neither is tested for null.
        ReturnBtn = hud.Child("ReturnBtn")!.Get<Button>()!;
        ReturnBtn.Click.Add(OnReturnBtnClick);
        CountDown(hud.Child("Sign/Time")!.Get<Countdown>()!);
    }

    /// <summary>The time that the festival has left, and home when it is over.</summary>
    protected void CountDown(Countdown time)
    {
        // Where LeavesAtEnd is false the countdown still runs, but its end does not send the
        // player away.
        if (LeavesAtEnd)
            time.Over.Add(SendHome);
        time.Ask(static () => Festival.GetFestivalLeftTime(), GetActivityRemainTimeTxt);
    }

    protected virtual void ShowCounters()
    {
        if (HiddenTopUI._instance.Live() is not { } bar)
            return;
        // Multifarious stands for a changing currency, so the bar has to be told which one the
        // festival uses.
        if (Counters.Contains(Multifarious))
            bar.ChoseImgIncludeSpecial(Festival.GetActivityCurrency(), Counters);
        else
            bar.ChoseImgByType(Counters);
        bar.SetHUDDisPlay(Counters);
    }

    /// <summary>What opens by itself soon after the player has come.</summary>
    public virtual IEnumerator<Wait> WaitLoadFinish()
    {
        RepeatManager.Live()?.UpdateActivityRepeat(false);
        yield return Wait.Seconds(LoadSeconds);
        // The flag asks for the level panel on arrival. A tutorial that is open goes first, and
        // the panel is then skipped.
        if (Global.IsPauseClickReturenMainCity && !BeginnerGuideManager.IsTutorialOpening)
            UIManager.OpenPanel("LevelSelectPanel");
        // Cleared whether or not the panel opened, so one request counts for one visit.
        Global.IsPauseClickReturenMainCity = false;
    }

    protected virtual void Welcome()
    {
        // Until the first lesson has a status, the camera goes to level 1, in place of the
        // position chosen in OnFirstFrame. This has to come before the tutorial check, which may
        // begin that lesson.
        if (PlayerRuntimeData.GetTutorialStatusByID(FirstLesson) == 0)
            CheckCameraPos(1);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterActivityScene, CurrentCityID);
    }

    public void RefreshVezSkin()
    {
        if (Vez.Live() is not { } heroine)
            return;
        // Exactly one of the two figures is shown, by isActivityType. A missing child is passed
        // over.
        heroine.Object.Child("Girl")?.Shown = heroine.isActivityType;
        heroine.Object.Child("Girl_DB")?.Shown = !heroine.isActivityType;
    }

    protected void EachBelow<T>(string group, Action<T> act) where T : Component
    {
        var found = new List<T>();
        // Hidden objects are included, since level buttons can be hidden. They are collected first
        // and acted on afterwards, and a missing group leaves the list empty.
        MainBgObj?.Child(group)?.AllBelow(found, hidden: true);
        found.ForEach(act);
    }

    static void SendHome()
    {
        // The countdown may end while a jump to another scene is under way; a second one must not
        // start then.
        if (!Global.IsJumpingScene)
            Festival.SendHome();
    }

    public void OnReturnBtnClick()
    {
        // Repeated taps during a jump are ignored.
        if (!Global.IsJumpingScene)
            Global.JumpToLastSelectCity(true);
    }

    /// <summary>
    /// Does nothing where the scene has no HiddenTopUI.
    /// </summary>
    public void OnCloseUIClick() => World.First<HiddenTopUI>()?.PanelNameToHidde2("AchievementPanel");
}
