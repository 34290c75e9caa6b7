/*
 * Init runs the whole start as one chain: records are loaded, services started, the title built,
 * and OfferPlay hands over to the player. The helpers share the loading bar and its progress,
 * which ShowBar has to reset before the first Advance. Global.GameInitialized separates the first
 * start from later ones, which skip the config, the language, the sign-in and the fetch of
 * announcements. Optional steps go through one of the two Try methods, while LoadRecords,
 * BuildTitle and OfferPlay are called bare, so an exception that escapes them ends Init.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// All that happens between the first picture and the play button, in order. Steps that only serve outside services may
/// fail: they are logged and the start goes on. It runs again whenever the title is entered from inside the game.
/// </summary>
public partial class BootStrap : Component
{
    const string Bar = "ForceDownloadDialog";
    const string NoName = SpecialWordManager.contSpecialWordRepl;
    const int LastPassFrame = 103999;   // frames up to here belong to a season

    float progress;
    /// <summary>
    /// Null when the opened panel is not a ForceDownloadDialog; each use goes through Live()?., so
    /// the start also runs without a bar.
    /// </summary>
    ForceDownloadDialog? bar;

    public static BootStrap Instance = null!;

    /// <summary>
    /// A second component does not take the place of an instance that is still alive.
    /// </summary>
    public override void OnCreate() => Instance = Instance.Live() ?? this;

    public async Task Init()
    {
        // Panels that close during the start must not bring back the menu of the scene before.
        MultiPanelCtrl.Instance.CheckScene();
        // Comes first because CanSkipFetchTransferMessage reads the country code that this step
        // stores.
        await Try("the country", QueryClientCountryCodeAsync);
        UpdateVersionText();
        Global.Instance.InitLoadAnimStep1();
        ShowBar();
        await LoadRecords();
        await StartServices();
        await BuildTitle();
        await Try("the cloud's copy of the save", () => Finish(Global.Instance.TryUploadSaveCoro()));
        Advance(0.8f);
        Advance(1);
        await Next.Frame(Life);
        if (!Global.GameInitialized)
            await Try("announcements", AnnouncementManager.Instance.FetchAnnouncements);
        // The bar is closed a frame before announcements are shown, so the two do not share the
        // screen.
        UIManager.ClosePanel(Bar);
        await Next.Frame(Life);
        NamePlayer();
        await Try("announcements", AnnouncementManager.Instance.ShowAnnouncementsIfAny);
        // A slow content server keeps nobody waiting who has all that he needs.
        if (AssetUpdateHelper.CheckGameStartAssetNeedDownload())
            await Try("news of the content", () => Global.Instance.ContentIsKnown);
        OfferPlay();
    }

    void ShowBar()
    {
        progress = 0;
        bar = UIManager.OpenPanel(Bar, null, null, false, true) as ForceDownloadDialog;
        bar.Live()?.SetSliderValue(0);
    }

    // The bar never goes back.
    void Advance(float atLeast)
    {
        // Each call adds at least 0.05 and jumps ahead if atLeast is higher: from 0, Advance(0)
        // gives 0.05 and Advance(0.4) then gives 0.4.
        progress = Math.Max(progress + 0.05f, atLeast);
        bar.Live()?.SetSliderValue(progress);
    }

    async Task LoadRecords()
    {
        if (!Global.GameInitialized)
            await Next.Frame(Life);
        Advance(0);
        await Next.Frame(Life);
        if (!Global.GameInitialized)
            await CDManager.LoadConfig();
        // Has to stand after LoadConfig, which brings the tables, and before
        // LoadPlayerRuntimeData, which relies on them.
        StopWithoutWorld();
        await Next.Frame(Life);
        await Try("signing in", () => Finish(LoginPlayFab()));
        LoadPlayerRuntimeData();
        // Needs both the sign-in and the loaded player data: the login is saved only if there is
        // one and the data holds no earlier PlayFab ID.
        if (UserLogin.Instance.LoginResult is { } login && PlayerRuntimeData.GetPrePlayFabID() is null)
            UserLogin.Instance.SavSavePlayFab(login);
        if (!Global.GameInitialized)
            LanguageManager.Instance.LoadLanguageConfig();
    }

    // A player read without cities and levels would lose what they hold.
    static void StopWithoutWorld()
    {
        if (CDManager.HasEssentials)
            return;
        // LoadRecords loads the language only at its end, which is not reached from here, so the
        // error panel needs it loaded now.
        LanguageManager.Instance.LoadLanguageConfig();
        UIManager.OpenPanel("FilesErrorPanel");
        // LoadRecords is not wrapped in Try, so this leaves Init as well and no later step runs.
        throw new OperationCanceledException();
    }

    async Task StartServices()
    {
        Try("analytics", () => DataAnalysis.RecordGameInit("LocalArchive"));
        CheckPFID();
        Try("remote settings", RemoteConfigManager.Instance.Initialize);
        Try("analytics", () => DataAnalysis.RecordSceneEntered(Clock.RealStepNow));
        Try("the player's statistics", Global.FBPFmanager.UpPlayerStatistics);
        VoiceManager.PlayMusic(1, 1, true);
        Try("analytics", () => DataAnalysis.RecordGameInit("ConfigTable"));
        await Try("where the player heard of the game", () => Finish(StartAttribution()));
        await Try("the avatar's frame", UpdateAvatarFrame);
    }

    async Task BuildTitle()
    {
        // The frame awaited after each Advance lets the bar be drawn before the next step; without
        // it the values 0.4 to 0.55 would pass unseen.
        var app = Global.Instance;
        app.InitLoadAnimStep2();
        app.InitLoadAnimStep3();
        Advance(0.4f);
        await Next.Frame(Life);
        app.InitLoadAnimStep4();
        Advance(0.45f);
        await Next.Frame(Life);
        app.InitLoadAnimStep5();
        Advance(0.5f);
        await Next.Frame(Life);
        app.InitLoadAnimStepEnd();
        Advance(0.55f);
        await Next.Frame(Life);
    }

    void OfferPlay()
    {
        if (Global.Instance.AfterCompareTimeStamp_NeedReplace)
            UIManager.OpenPanel("GameProgressReplaceDialog", null, null, false, true);
        PlayStartUpAnimation();
        Try("analytics", () => DataAnalysis.RecordGameInit("InitFinish"));
        CheckPFID();
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        Try("events", () => EventStateManager.Instance.ESManagerSeverInit(ActivityEventType.actTotalCount));
        // On false there is no download to wait for and the game is reported ready here; on true
        // this call is left out.
        if (!AssetUpdateHelper.Instance.TryToDownloadStartGameAsset())
            Global.Instance.GameInitSuccessHandle(true);
    }

    // Steps

    public static async Task QueryClientCountryCodeAsync()
    {
        // A first guess from the device's language. A whole answer overwrites it below; without
        // one, CN stays, and for other languages the code stored earlier stays.
        if (Platform.Language == SystemLanguage.ChineseSimplified)
            Prefs.Set("CountryCode", "CN");
        var detector = new ClientCountryDetector();
        await detector.QueryCountryCodeAsync();
        if (!detector.IsReady)
            return;
        Prefs.Set("CountryCode", detector.CountryCode);
        Prefs.Set("Country", detector.Country);
    }

    public static void UpdateVersionText() => Global.Instance.GetVersionTextComponent()?.UpdateVersionText(Platform.AppVersion, "", "");

    public static IEnumerator<Wait> LoginPlayFab()
    {
        if (!Global.GameInitialized)
            yield return Wait.For(Global.Instance.Run(UserLogin.Instance.Login()));
    }

    public static void LoadPlayerRuntimeData() => PlayerRuntimeData.Load(false);

    static IEnumerator<Wait> StartAttribution()
    {
        var manager = AppsFlyerMonoBehaviour.Instance;
        // Cleared before Initialize, so that a true left from an earlier start cannot end the wait
        // at once, nor a quick new answer be wiped out.
        manager.GetConversionDataDone = false;
        manager.Initialize();
        yield return Wait.Until(() => manager.GetConversionDataDone);
        Attribution.StartSecond(Global.FBPFmanager.GetLocalPlayFabID() ?? "");
    }

    /// <summary>The frame of a season ends with it.</summary>
    public static async Task UpdateAvatarFrame()
    {
        var request = new GetUserProfileRequest { userId = Global.FBPFmanager.GetLocalPlayFabID() };
        var answer = await ServerHttpApiAsync.GetUserProfileAsync(request);
        // Only the profile's existence counts; without one the stored frame stays as it is.
        if (answer?.userProfile is null)
        {
            Log.Info("The server does not know this player's profile");
            return;
        }
        var frame = PlayerRuntimeData.GetPlayerPersonalAvatarFrameId();
        var season = BattlePassActivity.Instance;
        // A frame up to LastPassFrame is kept only while the season runs and the frame is its own.
        // With CheckIfNotTimeOut answering false, 103999 becomes -1 and 104000 stays; -1 means no
        // frame.
        if (frame is not -1 and <= LastPassFrame && !(season.CheckIfNotTimeOut() && frame == season.Frame))
            frame = -1;
        PlayerRuntimeData.SetPlayerPersonalAvatarFrameId(frame);
    }

    public static void NamePlayer()
    {
        var name = PlayerRuntimeData.PlayerLocalName();
        // An empty name or NoName becomes "Vez". Another name that fails CheckNameIsCorrection is
        // kept and marked as not default, and "Vez" itself is left unmarked.
        if (name is "" or NoName)
        {
            PlayerRuntimeData.PlayerLocalName("Vez", true);
        }
        else if (name != "Vez" && !PlayerRuntimeData.CheckNameIsCorrection())
        {
            PlayerRuntimeData.SetNotDefaultNameTag(true);
            PlayerRuntimeData.SetNameCorrection(true);
        }
    }

    public static void PlayStartUpAnimation() => Global.Instance.PlayStartUpAnimation();

    public static void CheckPFID() => Global.Instance.CheckPFID();

    /// <summary>
    /// The comparison is exact: "CN" and "US" give false, while any other text, even "cn", gives
    /// true.
    /// </summary>
    public static bool CanSkipFetchTransferMessage() => Prefs.Text("CountryCode") is not ("CN" or "US");

    // What may fail

    /// <summary>Nothing here may keep the player from playing.</summary>
    public static void Try(string what, Action step)
    {
        // Catches every exception, cancellation included, unlike the overload for tasks.
        try
        {
            step();
        }
        catch (Exception problem)
        {
            Log.Warn($"The start goes on without {what}: {problem}");
        }
    }

    static async Task Try(string what, Func<Task> step)
    {
        try
        {
            // Cancellation passes through the filter below, so a start that is being stopped is
            // not taken for a failed step and carried on.
            await step();
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            Log.Warn($"The start goes on without {what}: {problem}");
        }
    }

    async Task Finish(IEnumerator<Wait> routine)
    {
        // Turns a coroutine into a task by looking once a frame whether it has ended, so the
        // caller waits as long as the routine runs.
        var running = Run(routine);
        while (!running.HasEnded)
            await Next.Frame(Life);
    }
}
