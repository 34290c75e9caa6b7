using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

/// <summary>Runs the Christmas land: a long path with a level button at every step.</summary>
[Order(Create = -10)]
public partial class ActivitySceneManager : Component
{
    const int Christmas = 71, FirstLesson = 2440;
    const float OpenSize = 7.68f;

    public static ActivitySceneManager? instance;

    public Button? ReturnBtn;
    public SceneObject? FinalRewardTrans;
    public SceneObject? MainBgObj;
    public int CurrentCityID;
    public Dictionary<int, ActivityLevelBtn> levelBtns = [];

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    public override void OnCreate()
    {
        instance = this;
        MultiPanelCtrl.Instance.CheckScene();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", false, true);
        CurrentCityID = PlayerRuntimeData.PlayerSelectedWorld;
        if (Festival.GetActivityMapID() != CurrentCityID)
            Festival.CreateActivityRestaurantInfo(CurrentCityID, Festival.GetActivityRestaurantIdArray());
        ActivityMapDataHandle.ActivityMapInitialData();
        PlayerRuntimeData.PlayerSelectedLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(-1);
        Tweens.KillAll();
        Global.IsCityCameraMoving = Global.IsCityCameraScale = false;
        MainBgObj = World.Tagged("MapCanvas")?.Child("MainCity/MainCityLongBg");
        FinalRewardTrans = MainBgObj?.Child("FinalReward");
    }

    public override void OnFirstFrame()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "MainStart", true, true);
        CameraHandle.Instance.Live()?.SetScreenSizeLimite(OpenSize, OpenSize);
        if (World.Tagged("UICanvas") is { } hud)
        {
            hud.Get<Canvas>()!.Camera = World.Tagged("UICamera")?.Get<Camera>();
            ReturnBtn ??= MapTemplates.Make("pieces/land-return", hud.Child("Bottom"))?.Get<Button>();
        }
        ReturnBtn?.Click.Add(OnReturnBtnClick);
        InitLevelBtns();
        EachBelow<ActivityMapGiftBox>("MapRewards", static chest => chest.Init());
        EachBelow<ActivityMapBuildingCtrl>("Buildings", static sight => sight.Init());
        Touches.Multi = true;
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        DataAnalysis.ClearFailTimes();
        UIManager.ShowPanelsInCity();
        HiddenTopUI._instance.Live()?.ChoseImgIncludeSpecial(Festival.GetActivityCurrency(), Diamond, Power, Multifarious);
        HiddenTopUI._instance.Live()?.SetHUDDisPlay(Diamond, Power, Multifarious);
        UIManager.OpenPanel("FestivalActivityPanelNew");
        CheckCameraPos(PlayerRuntimeData.GetTutorialStatusByID(FirstLesson) == 0 ? 1 : -1);
        if (Global.IsPauseClickReturenMainCity)
        {
            Global.IsPauseClickReturenMainCity = false;
            After(0.5, static () =>
            {
                if (!BeginnerGuideManager.IsTutorialOpening)
                    UIManager.OpenPanel("LevelSelectPanel");
            });
        }
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterActivityScene, Christmas);
    }

    public override void OnDestroy()
    {
        if (!ReferenceEquals(instance, this))
            return;
        instance = null;
        GameModeBase.PrevLevelState = 0;
    }

    void EachBelow<T>(string group, Action<T> act) where T : Component
    {
        var found = new List<T>();
        MainBgObj?.Child(group)?.AllBelow(found, hidden: true);
        found.ForEach(act);
    }

    // Levels

    void InitLevelBtns()
    {
        EachBelow<ActivityLevelBtn>("LevelBtns", button =>
        {
            // "ActBtn-1-12" is level 12.
            if (button.Object.Name.Split('-') is not [_, _, var number] || !int.TryParse(number, out var level))
                return;
            button.Init(level);
            levelBtns[level] = button;
            button.Object.Shown = false;
        });
        UpdateActivityLevel();
    }

    public void UpdateActivityLevel()
    {
        foreach (var (level, status) in Festival.GetActivityRestaurantLevels(-1))
        {
            if (levelBtns.TryGetValue(level, out var button) && Levels.GetLevelInfo(CurrentCityID, level, 0) is { } info)
                button.RefreshLevelBtn(status, info.checkPoint || info.nextId is not { Count: > 0 } && info.repeatMission == 0);
        }
    }

    public SceneObject? GetLevelBtn(int level) => levelBtns.GetValueOrDefault(level)?.Object;
    public Vector3 GetLevelPos(int level) => GetLevelBtn(level)?.Position ?? default;

    // The camera

    public void CheckCameraPos(int targetLevel)
    {
        if (targetLevel == -1)
            targetLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(-1);
        if ((targetLevel < 1 || targetLevel >= Levels.GetActivityRestaurantMaxMainLevel(CurrentCityID, -1)) && Festival.GetActivityRestaurantPreSelectLevels(CurrentCityID, -1) is [var open, ..])
            targetLevel = open;
        if (GetLevelBtn(targetLevel) is { } button)
            CameraHandle.Instance.Live()?.MoveToTarget(button, 0);
    }

    public void MoveToFinalRewardPos(float moveDuration)
    {
        if (FinalRewardTrans.Live() is { } end)
            CameraHandle.Instance.Live()?.MoveToTarget(end, moveDuration);
    }

    public void OnReturnBtnClick() => Global.JumpToLastSelectCity(true);

    public void OnCloseUIClick() => World.First<HiddenTopUI>()?.PanelNameToHidde2("AchievementPanel");
}
