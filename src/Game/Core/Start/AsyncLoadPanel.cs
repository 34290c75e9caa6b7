/*
 * Runs a whole change of scene behind a loading picture. Init builds the display and starts
 * LoadResource, which drops the old scene, frees assets and lets an ad play. It then hands over to
 * the task AsyncLoad, which prepares services and lets Enter load the next scene.
 * Global.NextSceneName and Global.PreSceneName steer the way and must be set before the panel
 * opens. If the load fails, LoadAssetsFailedEnd starts another jump.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Covers the change from one scene to the next: the old one goes, the new one comes, and the player reads a tip.</summary>
public partial class AsyncLoadPanel : WinBase
{
    public const float TipsMaxTimer = 10;

    const string Key = "AsyncLoadPanel";
    /// <summary>
    /// The bar is shared out by step: unloading fills it to 0.3, the ad is over at 0.4, and loading
    /// starts at 0.6.
    /// </summary>
    const float Unloaded = 0.3f;
    const float Released = 0.4f;
    const float Loading = 0.6f;
    const float LastSteps = 0.05f;
    const float Read = 0.9f;      // a scene that may not come yet rests here

    public Slider? LoadSlider;
    public Label? LoadProgressTxt;
    public SceneObject? LoadingImgGroup;
    public Label? TipsTxt;
    public bool IsLoadResourcing;
    public float TipsTimer;
    public int CurrentTipKey;
    public List<int> TipsKeyList = [];   // the language's own: no tip comes again before all were shown
    public double LoadingTime1;

    /// <summary>
    /// No real percentage, so the first call with 0 still writes bar and text.
    /// </summary>
    int shownPercent = -1;
    /// <summary>
    /// Null until Enter starts the load. IsEntering reads it to see whether the new scene is still
    /// on its way.
    /// </summary>
    SceneLoad? load;

    /// <summary>The jump counts as ended by now, but another one would take away the panel that lets the new scene in.</summary>
    public static bool IsEntering => World.First<AsyncLoadPanel>() is { load.HasEnded: false };

    public override void Init()
    {
        base.Init();
        if (World.Find("LoadingCanvas/Bottom") is { } place)
            Object.SetParent(place);
        IsLoadResourcing = false;
        // The order counts: InitUI finds LoadingImgGroup, below which PlayAnimation puts the
        // picture, and LoadResource moves the bar that InitUI has made.
        InitUI();
        PlayAnimation();
        Run(LoadResource(Global.NextSceneName!));
    }

    public void InitUI()
    {
        // A missing part leaves its fields null. The panel then loads without bar or tips, as
        // their users test for that.
        if (Child("LoadingBG") is not { } back)
            return;
        LoadingImgGroup = back.Child("LoadingImgGroup");
        if (AssetsManager.LoadInstance("Assets/Common/Prefab/UI/LoadUI.prefab", back) is not { } bar)
            return;
        bar.LocalPosition = Vector3.Zero;
        bar.Name = "LoadUI";
        LoadSlider = bar.Child("LoadSlider")?.Get<Slider>();
        LoadProgressTxt = bar.Child("LoadSlider/LoadProgressTxt")?.Get<Label>();
        TipsTxt = bar.Child("TipsTxt")?.Get<Label>();
        SetSliderValue(0);
    }

    public override void Open()
    {
        base.Open();
        LoadingTime1 = Clock.RealStepNow;
        // EndJump releases this lock again under the same type and key.
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Key, false, true);
        TouchEventsManager.SetEventsEnable(TouchEventsType.JumpScene, Global.NextSceneName!, true, true);
        Object.Shown = true;
        TipsTimer = 0;
        TipsKeyList = LanguageManager.Instance.GetTipsLanguageIdList();
        SetTipsTxt();
        Global.FBPFmanager.NewGiftCallback = null;
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetAllCameraRectForX();
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
    }

    // What the player sees

    public override void OnFrame()
    {
        TipsTimer += Clock.Delta;
        if (TipsTimer < TipsMaxTimer)
            return;
        TipsTimer = 0;
        SetTipsTxt();
    }

    public void SetTipsTxt()
    {
        // With no tips left the last one stays on the screen.
        if (TipsKeyList.Count == 0 || TipsTxt.Live() is not { } line)
            return;
        var place = Rand.Int(0, TipsKeyList.Count);
        CurrentTipKey = TipsKeyList[place];
        TipsKeyList.RemoveAt(place);
        line.Text = LanguageManager.Instance.GetText(CurrentTipKey);
    }

    public void SetSliderValue(float value)
    {
        // Only whole percents are shown: 0.371 and 0.374 both give 37, and the second call changes
        // nothing.
        var percent = (int)Math.Round(Math.Clamp(value, 0, 1) * 100.0);
        if (percent == shownPercent)
            return;
        shownPercent = percent;
        if (LoadSlider.Live() is { } bar)
            bar.Value = percent / 100f;
        if (LoadProgressTxt.Live() is { } text)
            text.Text = $"{percent}%";
    }

    /// <summary>Each city has a picture of its own that moves.</summary>
    public void PlayAnimation()
    {
        // Values below 1 count as city 1, and a city without a picture of its own also gets that
        // of city 1.
        var world = Math.Max(1, PlayerRuntimeData.PlayerSelectedWorld);
        var path = CheckIsActivityWorld(world)
            ? $"Assets/Activity/ActivityMap/Event{FestivalActivityData.GetEventIdByCityId(world)}/Prefabs/LoadingAnim{world}.prefab"
            : $"Assets/Cities/City{world}/Prefab/LoadingAnim{world}.prefab";
        LoadAnimationGo(AssetsManager.CheckAssetExist(path) ? path : "Assets/Cities/City1/Prefab/LoadingAnim1.prefab");
    }

    public void LoadAnimationGo(string path)
    {
        if (AssetsManager.LoadInstance(path, LoadingImgGroup) is { } picture)
            picture.LocalPosition = Vector3.Zero;
    }

    // The change itself

    public IEnumerator<Wait> LoadResource(string SceneName)
    {
        // Gives the panel a frame to appear before the work starts.
        yield return Wait.Frame;
        var last = Global.PreSceneName!;
        // The loading scene is not dropped here, nor one that is gone already. Half unloaded shows
        // as 0.5 * 0.3, or 15%.
        if (last != GameLoadingScene && Scenes.IsLoaded(last))
        {
            var going = Scenes.Drop(last);
            while (!going.HasEnded)
            {
                SetSliderValue(going.Progress * Unloaded);
                yield return Wait.Frame;
            }
        }
        // Entering the same scene again keeps its sounds and assets, which it needs at once.
        if (SceneName != last)
        {
            VoiceManager.Release();
            AssetsManager.Instance.Release();
        }
        // Not awaited: the page loads while the change goes on.
        if (SceneName == GameWorldMapName && Loop.IsDrawn)
            _ = Assets.Prefetch("art/world");   // the earth is one large page
        SetSliderValue(Unloaded);
        yield return Wait.Frame;
        ShowInterstitialAds();
        // Loading goes on only when the ad is over.
        if (AdScreen.IsPlaying)
            yield return Wait.For(Run(WaitForInterstitial()));
        SetSliderValue(Released);
        yield return Wait.Frame;
        if (!BeginnerGuideManager.Instance.Inited)
        {
            PlayerRuntimeData.DelayLoad(AssetUpdateHelper.Instance.Updated, false);
            yield return Wait.Frame;
        }
        IsLoadResourcing = true;
        // Here the coroutine ends and the task takes over, with the bar at 0.6.
        Go(AsyncLoad(Loading));
    }

    public async Task AsyncLoad(float currentValue)
    {
        PrepareServices();
        await Next.Frame(Life);
        BootStrap.Try("events", EventStateManager.Instance.CheckEventState);
        BootStrap.Try("events", RemoteActivityManager.Instance.GetServerActivityData);
        // A failure noted before this point turns the jump towards the title scene.
        if (AssetsManager.IsLoadFailed)
            Global.NextSceneName = GameStartupScene;
        AssetsManager.IsLoadFailed = false;     // or every later jump would end at the title
        // Runs before the load, so the locks are gone even if it fails. JumpSucceed calls it once
        // more when the scene is in.
        EndJump();

        // Exists is asked first, so Enter never starts on an unknown scene.
        if (!Scenes.Exists(Global.NextSceneName!) || !await Enter(Global.NextSceneName!, currentValue))
        {
            Log.Error($"The scene {Global.NextSceneName} cannot be loaded");
            AssetsManager.IsLoadFailed = true;
            LoadAssetsFailedEnd();
        }
    }

    // On success the new scene takes this panel away, and the task with it.
    async Task<bool> Enter(string scene, float currentValue)
    {
        // Held, so that the scene appears only after Release, when the bar is full.
        load = Scenes.Replace(scene, hold: true);
        load.Done.Add(JumpSucceed);
        var shown = currentValue;
        do
        {
            SetSliderValue(shown);
            await Next.Frame(Life);
            // Max keeps the bar from running backwards. Progress 0.5 gives 0.6 + 0.5 * 0.3 = 0.75,
            // and 0.9 gives 0.87.
            shown = Math.Max(shown, currentValue + load.Progress * (Read - currentValue));
        }
        while (load.Progress < Read && !load.HasEnded);
        // From 0.87 the steps are 0.92, 0.97 and 1.02, which SetSliderValue cuts to 100%.
        for (; shown < 1; await Next.Frame(Life))
            SetSliderValue(shown += LastSteps);
        load.Release();
        while (!load.HasEnded)
            await Next.Frame(Life);
        return !load.Failed;
    }

    static void PrepareServices()
    {
        // Remote settings are fetched only on the way to a city, known by the start of the scene's
        // name.
        if (Global.NextSceneName!.StartsWith(CityScenePreName, StringComparison.Ordinal))
            BootStrap.Try("remote settings", RemoteConfigManager.Instance.FetchConfigs);
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        FruitRunActivity.Instance.ClearNeedContinueShowState();
        Global.Instance.CheckCacheAsset();
    }

    public void JumpSucceed() => EndJump();

    static void EndJump()
    {
        Global.IsJumpingScene = false;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Key, true);
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Key, true, true);
        TouchEventsManager.ClearAll();
    }

    /// <summary>Back to where the player came from; when that cannot be loaded either, to the title.</summary>
    public void LoadAssetsFailedEnd()
    {
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        AssetsManager.IsLoadFailed = false;
        Global.IsJumpingScene = false;
        // The scene that has just failed is not tried again as the way back. The title also serves
        // when there is no previous scene or it was the loading scene.
        var back = Global.PreSceneName is { } last && last != GameLoadingScene && last != Global.NextSceneName ? last : GameStartupScene;
        Global.JumpSceneAsync(back, false);
    }

    // It would go with this scene. Its cross needs the clicks that a change of scene locks.
    static IEnumerator<Wait> WaitForInterstitial()
    {
        while (AdScreen.IsPlaying)
        {
            // Set on every frame, so that a lock put on during the ad does not last.
            UiInput.Enabled = true;
            yield return Wait.Frame;
        }
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }

    public void ShowInterstitialAds()
    {
        // Returns before the request is cleared, so ShowInterstitialAd keeps its value here.
        if (PlayerRuntimeData.SeesNoForcedAds || Global.GameWinPanelAdsTest)
            return;
        if (Global.Instance.ShowInterstitialAd && AdsManager.IsInterstitialAdReady(AdPlacement.InterstitialMissionCompleted))
        {
            AdsManager.ShowInterstitialAd(AdPlacement.InterstitialMissionCompleted);
            if (RemoveAdsPackManager.Instance.SetEndTime())
                UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew")?.RefreshInfo();
        }
        // The request is used up even when no ad was ready, and does not carry over to a later
        // jump.
        Global.Instance.ShowInterstitialAd = false;
    }
}
