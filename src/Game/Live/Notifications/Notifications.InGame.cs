namespace Tobrellan.Game.GameNotifications;

// What the player has asked to be told of is told while the game runs, as soon as he has a moment.
public partial class Notifications
{
    const string Banner = "Assets/CommonPanel/Prefab/Common/ReminderBanner.prefab";
    const float Hidden = 260, Seen = -150;
    const double ReadSeconds = 4;

    readonly List<GameNotificationType> untold = [];
    int restingAdPops;

    static bool HasAMoment => !Global.IsJumpingScene && !BeginnerGuideManager.IsTutorialOpening && !MultiPanelCtrl.Instance.IsAnyOnScreen
        && (MainSceneManager.instance.Live() is not null || HomeSceneManager.instance.Live() is not null);

    // A map gets its gifts when it is entered.
    static bool HasGifts => MainSceneManager.instance.Live() is not { LiveAdPopsGoList.Count: 0 };

    public override void OnCreate() => Every(1, 1, Look);

    /// <summary>Something is there again. Only who has asked for it hears of it.</summary>
    public void Tell(GameNotificationType type)
    {
        if (PlayerRuntimeData.CheckNotificationByIndex((int)type) && !untold.Contains(type))
            untold.Add(type);
    }

    void Look()
    {
        if (PlayerRuntimeData.SaveDataRef is null)
            return;
        var resting = AdPopRests().Count();
        if (resting < restingAdPops)
            Tell(GameNotificationType.GNT_Advertising);
        restingAdPops = resting;
        if (untold.Count == 0 || !HasAMoment)
            return;
        var next = untold.FindIndex(static type => type != GameNotificationType.GNT_Advertising || HasGifts);
        if (next < 0)
            return;
        Show(LanguageManager.Instance.GetText(untold[next] == GameNotificationType.GNT_Advertising ? AdPopText : SlotMachineText));
        untold.RemoveAt(next);
    }

    static void Show(string text)
    {
        if (AssetsManager.LoadInstance(Banner, UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)) is not { } banner)
            return;
        banner.Child("Text")!.Get<Label>()!.Text = text;
        VoiceManager.PlayRemaindSound(true);
        Tweens.Line(banner)
            .Then(banner.OffsetYTo(Seen, 0.4).Ease(Ease.OutBack))
            .Wait(ReadSeconds)
            .Then(banner.OffsetYTo(Hidden, 0.3).Ease(Ease.InCubic))
            .Do(banner.Destroy);
    }
}
