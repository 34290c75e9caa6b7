/*
 * Runs the guild's screen from opening to closing. Open only starts a fetch behind the busy panel;
 * Answer finds the panel again and calls Show or Close, and Show fades it in and builds the tabs.
 * The two animations share IsAnimationing: a call during a running one is ignored, and the end of
 * that one looks at IsOpened and goes on to the state wanted last. Init must have run before, as
 * it creates the tabs.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild's screen. It fetches the guild at each opening, and shows itself with the tabs that fit the player.</summary>
public partial class GuildMainPanel : WinBase
{
    const string Busy = Common.BusyPanel;
    const float FadeSeconds = 0.45f, ShadeOutSeconds = 0.3f, ShadeAlpha = 0.87f;

    static readonly Color shade = new(0.02f, 0, 0.04f, 0.01f);

    // Parts of the template
    public Fader All = null!;
    public ChoiceGroup Marks = null!;
    public SceneObject loadMask = null!;

    /// <summary>
    /// The guild before the fetch, which can change it; Show hands it on so that a lost membership
    /// can be noticed.
    /// </summary>
    int gidBefore;
    /// <summary>
    /// Keeps a panel that was reopened during its closing fade from coming back before its answer
    /// is there.
    /// </summary>
    bool hasData;   // since this opening

    /// <summary>Asked for by the opener.</summary>
    public GuildPanelMark DataMarkInit { get; set; }

    /// <summary>Turned on last.</summary>
    public GuildPanelMark DataMarkCurrent { get; set; }

    static GuildManager Guild => GuildManager.Instance;
    static GuildPlayerStatus Status => Guild.DataGuild.PlayerStatus;
    static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();

    public override void Init()
    {
        base.Init();
        isMandatoryToStay = true;
        bgCanvasGroup = All;
        if (mBaseBg is not null)
            mBaseBg.LocalScale = Vector3.One;
        UseLayer(UIManager.EUIRootType.EURT_Top);
        CloseBtn?.Click.Add(Close);
        InitTips();
        InitTabs();
    }

    public override void Open()
    {
        base.Open();
        hasData = All.TakesTaps = false;   // the tabs are still those of the last visit
        All.Alpha = 0;
        loadMask.Shown = false;   // a page was left while it fetched
        Object.ToBack();
        Listen();
        DataMarkInit = mParam?.GetParam("Mark") is GuildPanelMark mark ? mark : GuildPanelMark.Default;
        mParam = null;
        UIManager.OpenPanel(Busy);
        gidBefore = PlayerRuntimeData.GetGuildID();

        // The panel dies with its scene, a fetch does not: whichever panel is open then gets the answer.
        Guild.ServerMainDataAcquisition(false,
        [
            new() { Type = DataLoadingParameterType.Success, Key = "GuildMainPanel_Open", Callback = static () => Answer(true) },
            new() { Type = DataLoadingParameterType.Failure, Key = "GuildMainPanel_Open", Callback = static () => Answer(false) },
        ]);
        GuildTournamentManager.Instance.ServerLineDataAcquisition(false, []);
    }

    static void Answer(bool success)
    {
        UIManager.ClosePanel(Busy);
        // The player may have left while the fetch ran; then the answer only takes the busy panel
        // away.
        if (UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel).Live() is not { IsOpened: true } panel)
            return;
        if (success)
            panel.Show();
        else
            panel.Close();
    }

    void Show()
    {
        // Set before the animation. If the last closing fade still runs, PlayOpenAnimation returns
        // at once, and the end of that fade starts it on seeing hasData.
        hasData = All.TakesTaps = true;
        PlayOpenAnimation();
        Setup();
        Guild.PlayerLeaveInspect(gidBefore);
    }

    public override void Close()
    {
        base.Close();
        All.TakesTaps = false;
        MessageManager.Instance.RemoveMessage(Common.GuildMainPanel);
        CloseTabs();
        PlayReviveAnimation();
        var tournament = GuildTournamentManager.Instance;
        if (tournament.DataActivity.PostponeNewActivity && tournament.ActivityStatus == ActivityStatus.Show)
        {
            // Cleared first, so one postponed activity is taken up once.
            tournament.DataActivity.PostponeNewActivity = false;
            tournament.ManagerDataInit();
        }
    }

    public override void OnBackKey()
    {
        // The innermost thing goes first: open emojis are shut before the key can close the panel.
        if (chatPage.emojiStatus)
            chatPage.EmojiShut();
        else if (Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Loading)
            CloseBtn!.Press();   // a service that is silent keeps nobody
        else
            base.OnBackKey();
    }

    void Listen()
    {
        var messages = MessageManager.Instance;
        // Drops the registrations of an earlier opening, so that no message is handled twice.
        messages.RemoveMessage(Common.GuildMainPanel);
        messages.RegisterMessage(Common.GuildMainPanel, "Setup", Setup);
        messages.RegisterMessage(Common.GuildMainPanel, "Refresh", Refresh);
        messages.RegisterMessage(Common.GuildMainPanel, "Refresh_LogoItem", LogoRefresh);
        messages.RegisterMessage<int, string>(Common.GuildMainPanel, "Tips", Tips);
        messages.RegisterMessage<bool>(Common.GuildMainPanel, "LoadMask", isShown => loadMask.Shown = isShown);
    }

    // Coming and going

    public override void PlayOpenAnimation()
    {
        if (IsAnimationing)
            return;
        PanelOpening();
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, false, true);
        IsAnimationing = true;
        Object.Shown = true;
        if (mPanelImg.Live() is { } backdrop)
        {
            backdrop.Tint = shade;
            backdrop.FadeTo(ShadeAlpha, FadeSeconds);
        }
        All.Alpha = 0;
        All.FadeTo(1, FadeSeconds).OnDone(() =>
        {
            IsAnimationing = false;
            OpenAnimFinishCallback();
            // Closed on its way in
            if (!IsOpened)
                PlayReviveAnimation();
        });
    }

    public override void PlayReviveAnimation()
    {
        // Closed during the opening fade, the panel stays until that fade ends; its last step then
        // calls this method again.
        if (IsAnimationing)
            return;
        IsAnimationing = true;
        MultiPanelCtrl.Instance.PanelClosing(this);
        mPanelImg.Live()?.FadeTo(0, ShadeOutSeconds);
        All.FadeTo(0, FadeSeconds).OnDone(() =>
        {
            // Lowered before the checks below, or PlayOpenAnimation would return without doing
            // anything.
            IsAnimationing = false;
            ReviveAnimFinishCallback();
            // Reopened during the fade, the panel comes back at once if it has its data; if not,
            // Show brings it in when the answer arrives.
            if (!IsOpened)
                Object.Shown = false;
            else if (hasData)
                PlayOpenAnimation();
        });
    }

    /// <summary>Who was put out of the guild meanwhile is told now.</summary>
    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // Show has already run PlayerLeaveInspect by now, unless the fade ended first; the notice
        // waits until the panel is fully visible.
        Guild.PlayerLeaveNotify(null);
    }
}
