/*
 * Runs the tournament page: it loads the data, picks the view for the phase and handles the tabs
 * and countdowns. Init must come first, since Open and Shut do nothing without it; Open registers
 * the messages, and the "Setup" message starts the loading. Setup clears the page and asks the
 * server, and OnLoaded or OnFailed continues from there. When a countdown ends, BeginNextPhase
 * runs Setup again, so each phase starts from a cleared page. Answers can arrive after the page is
 * closed, which is why the callbacks test HasGone.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;
using Action = System.Action;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The tournament in the guild's panel: what it shows follows from the phase.</summary>
public partial class GuildTournamentPage : Component
{
    public const string Messages = "GuildTournamentPage";

    const int CountingText = 200446, ResultText = 200462, FailureText = 300107, NoResultText = 300119;
    const int HeraldLesson = 25;
    const float TimeWidth = 300, CountingWidth = 500;

    // From the template
    public Toggle markGuildTge = null!, markPlayerTge = null!;
    public SceneObject guildMask = null!, playerMask = null!;
    public Button doubtBtn = null!;
    public SceneObject timeTra = null!;
    public Countdown timeTxt = null!;
    public SceneObject heraldTra = null!, heraldTimeTra = null!, heraldSoonTra = null!;
    public Label heraldBannerLevleTxt = null!;
    public Image heraldBannerBadgeImg = null!, heraldBannerBoardImg = null!, heraldBadgeImg = null!;
    public Countdown heraldTimeTxt = null!;
    public Image Light = null!;

    /// <summary>
    /// What each tab shows and hides; null from Setup until the data has come, so that a tab then
    /// changes only the masks.
    /// </summary>
    Action<bool>? markGuildTgeAct, markkPlayerTgeAct;
    bool isInit, isSettingUp;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public void Init()
    {
        // A second run would add the listeners again, and one tap would then count twice.
        if (isInit)
            return;
        isInit = true;
        activeList.Init();
        resultList.Init();
        playerList.Init();
        markGuildTge.Changed.Add(_ => OnMark(markGuildTge));
        markPlayerTge.Changed.Add(_ => OnMark(markPlayerTge));
        doubtBtn.Click.Add(OpenIntroduction);
        timeTxt.Over.Add(BeginNextPhase);
        heraldTimeTxt.Over.Add(BeginNextPhase);
        Light.Object.TurnBy(-360, 4).Ease(Ease.Linear).Loops(0);
        Light.FadeTo(0.4f, 2).Ease(Ease.Linear).Loops(0, backAndForth: true);
    }

    public void Open()
    {
        if (!isInit)
            return;
        // Removing first keeps the handlers from being registered twice when Open runs again
        // without Shut.
        MessageManager.Instance.RemoveMessage(Messages);
        MessageManager.Instance.RegisterMessage(Messages, "Setup", Setup);
        // Sent by the row of the own guild when it is tapped.
        MessageManager.Instance.RegisterMessage(Messages, "Toggle_Player", () => markPlayerTge.IsOn = true);
    }

    public void Shut()
    {
        if (!isInit)
            return;
        MessageManager.Instance.RemoveMessage(Messages);
        timeTxt.Stop();
        heraldTimeTxt.Stop();
        Active_TipsLoadImageRefresh(false);
        Result_TipsLoadImageRefresh(false);
        Player_TipsLoadImageRefresh(false);
    }

    public void Setup()
    {
        (markGuildTgeAct, markkPlayerTgeAct) = (null, null);
        // The tab actions are already null here, so turning on the guild tab below cannot bring
        // back a list of the previous phase.
        timeTra.Shown = heraldTra.Shown = false;
        timeTxt.Stop();
        heraldTimeTxt.Stop();
        ActiveReset();
        ResultReset();
        PlayerReset();
        // Setting the tab can call OnMark, which would play the page-turning sound without a tap.
        isSettingUp = true;
        markGuildTge.IsOn = true;
        isSettingUp = false;
        // Called directly, so the masks are right even if the guild tab was already on and nothing
        // changed.
        ShowMarks();
        // The result list only carries the loading image for now, whatever the phase; EndLoading
        // hides it again.
        ResultStatus(true);
        Result_TipsLoadImageRefresh(true);
        Player_TipsLoadImageRefresh(true);
        Tournament.ServerLineDataAcquisition(false, WhenLoaded("GuildTournamentPage_Setup", OnLoaded, OnFailed));
    }

    static DataLoadingParameter[] WhenLoaded(string key, Action success, Action failure) =>
    [
        new() { Type = DataLoadingParameterType.Success, Key = key, Callback = success },
        new() { Type = DataLoadingParameterType.Failure, Key = key, Callback = failure },
    ];

    /// <summary>Asked for earlier, but the page has gone since.</summary>
    bool HasGone => this.Live()?.Object.ShownInTree != true;

    void OnLoaded()
    {
        if (HasGone)
            return;
        EndLoading();
        switch (Tournament.ActivityStatus)
        {
            case ActivityStatus.Active or ActivityStatus.Clear:
                // The tab action is set before the rows are built, so the list is already shown or
                // hidden as its tab demands.
                MarkGuild(ActiveStatus);
                MarkPlayer(PlayerStatus);
                ShowTime();
                Active_ListItemSetup();
                Player_ListItemSetup();
                break;
            case ActivityStatus.Reward or ActivityStatus.Show:
                ShowResult();
                // The reward panel is given the chest in the own guild's row, so it opens only
                // when the guild data has loaded.
                if (Tournament.ActivityStatus == ActivityStatus.Reward && Tournament.DataGuild.Status == DataLoadingStatus.Success)
                    Run(OpenReward());
                break;
            default:
                // Before the tournament begins the lists stay hidden, and no tab action is set.
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, HeraldLesson);
                HeraldSetup();
                break;
        }
    }

    void OnFailed()
    {
        if (HasGone)
            return;
        EndLoading();
        // A failure uses the result view in every phase; WhenReady then puts the failure text into
        // the lists if the status is neither loading nor success.
        ShowResult();
    }

    void EndLoading()
    {
        ResultStatus(false);
        Result_TipsLoadImageRefresh(false);
        Player_TipsLoadImageRefresh(false);
    }

    void ShowResult()
    {
        MarkGuild(ResultStatus);
        MarkPlayer(PlayerStatus);
        ShowTime();
        Result_GuildItemSetup();
        Player_ListItemSetup();
    }

    IEnumerator<Wait> OpenReward()
    {
        yield return Wait.Frame;
        yield return Wait.Frame;   // the list has gone to the own row
        // The claim is tested first, so the panel is not opened for a reward already taken.
        if (PlayerRuntimeData.GetGuildTournamentPlayerRewardClaimed() || UIManager.OpenPanel("GuildTournamentReward", NeedCtrl: false) is null)
            yield break;
        MessageManager.Instance.DispatchMessage("GuildTournamentReward", "Setup", Result_GetSelfBoxTransform()!);
    }

    // Tabs

    /// <summary>What a tab shows and hides.</summary>
    public void MarkGuild(Action<bool> action)
    {
        // The action is kept for later taps and also called at once, because the tab may have been
        // switched during loading.
        markGuildTgeAct = action;
        action(markGuildTge.IsOn);
    }

    public void MarkPlayer(Action<bool> action)
    {
        markkPlayerTgeAct = action;
        action(markPlayerTge.IsOn);
    }

    void OnMark(Toggle tab)
    {
        ShowMarks();
        // Switching changes two tabs, and only the one that is turned on makes the sound.
        if (tab.IsOn && !isSettingUp)
            VoiceManager.PlayTurnOver(true);
    }

    void ShowMarks()
    {
        markGuildTgeAct?.Invoke(markGuildTge.IsOn);
        markkPlayerTgeAct?.Invoke(markPlayerTge.IsOn);
        guildMask.Shown = !markGuildTge.IsOn;
        playerMask.Shown = !markPlayerTge.IsOn;
    }

    // Time

    void ShowTime()
    {
        var phase = Tournament.ActivityStatus;
        // Relies on the order of the enum: phases that come before Active have no time box.
        timeTra.Shown = phase >= ActivityStatus.Active;
        timeTra.Box!.Size = timeTra.Box.Size with { X = phase == ActivityStatus.Clear ? CountingWidth : TimeWidth };
        // The countdown keeps the phase read above, so it runs to the end of that phase even if
        // ActivityStatus has moved on.
        if (phase is ActivityStatus.Active or ActivityStatus.Clear)
            timeTxt.Ask(() => Tournament.SecondsLeftIn(phase), seconds => (phase == ActivityStatus.Clear ? Words.Of(CountingText) + " " : "") + TimeText(seconds));
        else
            timeTxt.Get<Label>()!.Text = Words.Of(ResultText);
    }

    static string TimeText(int seconds) => seconds > 0 ? Common.GetActivityRemainTimeTxt(seconds) : EntryCountdowns.TimeIsUp;

    void BeginNextPhase()
    {
        if (HasGone)
            return;
        // The timestamp is reset before Setup asks for the data of the new phase.
        Tournament.DataLine.TimestampReset();
        Setup();
    }

    // Before it begins

    void HeraldSetup()
    {
        heraldTra.Shown = true;
        // Without guild data the lowest league, 1, is shown.
        var league = GuildManager.Instance.DataGuild.DataGuild?.LeagueLevel ?? 1;
        heraldBannerBoardImg.Sprite = TournamentPictures.Board(league);
        heraldBannerBadgeImg.Sprite = TournamentPictures.Badge(league);
        heraldBannerLevleTxt.Text = TournamentPictures.NameOf(league);
        heraldBadgeImg.Sprite = TournamentPictures.Introduction(league);
        // Only the Herald phase has a time to count down to; other phases that reach this view
        // show heraldSoonTra instead.
        heraldTimeTra.Shown = Tournament.ActivityStatus == ActivityStatus.Herald;
        heraldSoonTra.Shown = !heraldTimeTra.Shown;
        if (heraldTimeTra.Shown)
            heraldTimeTxt.Ask(() => Tournament.SecondsLeftIn(ActivityStatus.Herald), TimeText);
    }

    static void OpenIntroduction()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("GuildTournamentIntroduce", NeedCtrl: false);
        MessageManager.Instance.DispatchMessage("GuildTournamentIntroduce", "Setup");
    }
}
