using System.Globalization;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GameNotifications;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>
/// The one object that lives as long as the game. The title scene brings it; later copies of that scene only wake it up.
/// Here: its start and its end. The other files hold what all screens share.
/// </summary>
public partial class Global : Component
{
    public static Global Instance = null!;

    /// <summary>The start has succeeded once. What is needed only once is not done again.</summary>
    public static bool GameInitialized { get; set; }

    // On the same object

    public static Notifications? NotificationManager;
    public static DmFacebookPlayFabManager FBPFmanager = null!;
    public static MessageLogicClient? MsgClient;

    public override void OnCreate()
    {
        Log.Quiet = true;   // the log file has it all
        LoginAnimLoaded = false;
        if (Instance.Live() is { } first && first != this)
        {
            Object.Root.Destroy();
            first.BackToStartResourceLoadCallback();
            return;
        }

        Instance = this;
        Object.KeepAcrossScenes();
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Rig.Season = static () => VezAnimCtrl.IsWinter ? "winter" : "";
        AddServices();
        SetServerTimeUtc(Clock.DeviceUtc);
        GameInitialized = false;
        ChangeGameStatus(EPlayerGameStatus.EPGS_WaitCompareVersion);
        ChangeConnectStatus(EPlayerConnectStatus.EPCS_Offline);
        FindTitle();
        action = CloseLimitItem;
    }

    void AddServices()
    {
        Object.Add<ServerApiHttp>();
        NotificationManager = Get<Notifications>();
        FBPFmanager = Get<DmFacebookPlayFabManager>() ?? Object.Add<DmFacebookPlayFabManager>();
        MsgClient = Object.Add<MessageLogicClient>();
        Object.Add<GuildSystem.GuildWebSocketHandle>();
    }

    public override void OnFirstFrame() => Go(InitializeOnStart());

    /// <summary>Ends when the content server has told what is new, or has not answered.</summary>
    public Task ContentIsKnown { get; private set; } = Task.CompletedTask;

    async Task InitializeOnStart()
    {
        ContentIsKnown = AssetsManager.Instance.Init();
        InitializeServices();
        await BootStrap.Instance.Init();
        InitializeAdsManager();
    }

    /// <summary>The title scene is there again, with new objects.</summary>
    public void BackToStartResourceLoadCallback()
    {
        IsBackToStart = true;
        Camera.Main.Get<SoundSource>()?.Stop();
        FindTitle();
        Go(BootStrap.Instance.Init());
    }

    void FindTitle()
    {
        MainLogo = World.Find("LogoBg/MainLogo");
        CheckPFID();
    }

    public override void OnStep()
    {
        if (GameInitialized)
            PlayerRuntimeData.FixedUpdate();
    }

    // In frames, as lessons and the store's sheet hear it: a step may come later, when they have gone and what lies below is open to it.
    public override void OnFrame()
    {
        if (Keys.Pressed(Key.Escape) && !AdScreen.Skip())
            AndroidEscapeBtnDown();
        if (Keys.Pressed(Key.F9) && GameInitialized)
            DebugDlalog.Call();
    }

    // Outside services

    public void InitializeServices()
    {
        if (GameInitialized)
            return;
        BootStrap.Try("the social network", InitializeFB);
        BootStrap.Try("analytics", InitializeFirebaseManager);
        BootStrap.Try("the store", PurchaseManager.Instance.Connect);
    }

    public void InitializeFB()
    {
        if (SocialNetwork.IsInitialized)
            SocialNetwork.ActivateApp();
        else
            SocialNetwork.Init(InitCallback, static _ => { });
    }

    public void InitCallback()
    {
        if (SocialNetwork.IsInitialized)
            SocialNetwork.ActivateApp();
        else
            Log.Info("The game goes on without the social network");
    }

    public void InitializeFirebaseManager() => BuildOnce("Prefabs/Login/FirebaseManager");

    public void InitializeAdsManager() => AdsManager.Initialize();

    public void InitializeLogReporter() => BuildOnce("Prefabs/Login/Reporter");

    static void BuildOnce(string template)
    {
        if (!GameInitialized)
            AssetsManager.LoadInstance(template)?.KeepAcrossScenes();
    }

    // About the game

    public static string CurPlatformPath => OperatingSystem.IsAndroid() ? "Android" : OperatingSystem.IsIOS() ? "Ios" : "Windows";

    public string GetGameVersion() => Platform.AppVersion;

    public void SettResolutionByPlatform() { }

    /// <summary>Who has played before is not asked for his age.</summary>
    public bool CanSkipAgeGate() => !PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstEnterGame);
}
