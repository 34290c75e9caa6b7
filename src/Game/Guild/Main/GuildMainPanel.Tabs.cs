/*
 * Builds the tabs once and steers them from then on. InitTabs ties each toggle to its page; Setup
 * resets all tabs, shows those that fit the player's status, runs their Setup and turns the first
 * one on. From there each change of a toggle goes through Turn, which opens or closes the page and
 * lets Work send what the page is owed. Refresh updates what is in sight, and for the join and
 * member pages it notes the rest in the tab's Status.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildTournamentSystem;
using Action = System.Action;

namespace Tobrellan.Game.GuildSystem;

// The tabs: which there are, what each fetches, and what happens when one turns on or off
public partial class GuildMainPanel
{
    const float LessonDelay = 0.02f;
    const int CreateLesson = 18, JoinLesson = 19, RankLesson = 20;
    const int MostFullTabs = 5;
    const float CrowdedScale = 0.88f;
    const int Invitations = 300099, Applications = 300098;

    // Parts of the template
    public Toggle chatTge = null!, memberTge = null!, creatTge = null!, joinTge = null!, rankTge = null!, messageTge = null!, tournamentTge = null!, guildSignTge = null!;
    public GuildChatPage chatPage = null!;
    public GuildMemberPage memberItem = null!;
    public GuildCreatPage creatItem = null!;
    public GuildJoinPage joinItem = null!;
    public GuildRankPage rankPage = null!;
    public GuildMessagePage messagePage = null!;
    public GuildTournamentPage tournamentPage = null!;
    public GuildSignPage guildSignPage = null!;
    public Label messageTgeTxt = null!;

    /// <summary>
    /// Filled by InitTabs, which must run before anything calls TabOf. The Tab objects stay the
    /// same afterwards; only their Status and visibility change.
    /// </summary>
    Tab[] tabs = [];

    /// <summary>One page and its tab. The root is what is shown and hidden.</summary>
    sealed class Tab(GuildPanelMark mark, Toggle toggle, SceneObject root)
    {
        public GuildPanelMark Mark => mark;
        public Toggle Toggle => toggle;
        public SceneObject Root => root;
        /// <summary>
        /// Runs at each Setup of the panel for the tabs the player has, whether or not they are
        /// opened later.
        /// </summary>
        public required Action Setup { get; init; }
        public required Action Open { get; init; }
        public required Action Close { get; init; }

        /// <summary>The page gets its pending work as a message of this type.</summary>
        public string? Messages { get; init; }

        /// <summary>
        /// The work the page is owed: Setup after a reset, Refresh after a change out of sight,
        /// Inspect otherwise. Work sends the value's name as the message key, so renaming a value
        /// breaks the pages that listen for it.
        /// </summary>
        public GuildPanelStatus Status;

        /// <summary>
        /// The toggle stays on when the whole panel is hidden, so the root's place in the tree is
        /// asked too.
        /// </summary>
        public bool IsOpen => toggle.IsOn && root.ShownInTree;
    }

    void InitTabs()
    {
        tabs =
        [
            new(GuildPanelMark.Creat, creatTge, creatItem.Object.Parent!)
            {
                Messages = "GuildCreatPage",
                Setup = creatItem.Init,
                Open = () => { creatItem.MessageRegister(); Teach(TriggerType.EnterPanel, CreateLesson); },
                Close = creatItem.MessageRemove,
            },
            new(GuildPanelMark.Join, joinTge, joinItem.Object.Parent!)
            {
                Messages = "GuildJoinPage",
                Setup = () => { Guild.GetJoinInfoList(); joinItem.Init(); },
                Open = () => { joinItem.MessageRegister(); Teach(TriggerType.EnterPanel, JoinLesson); },
                Close = joinItem.MessageRemove,
            },
            new(GuildPanelMark.Chat, chatTge, chatPage.Object.Parent!)
            {
                Setup = SetupChat,
                Open = OpenChat,
                Close = chatPage.Close,
            },
            new(GuildPanelMark.Member, memberTge, memberItem.Object.Parent!)
            {
                Messages = "GuildMemberPage",
                Setup = () => { FetchInvitable(); memberItem.Init(); },
                Open = OpenMembers,
                Close = memberItem.Close,
            },
            new(GuildPanelMark.Rank, rankTge, rankPage.Object)
            {
                Setup = SetupRank,
                Open = () => { rankPage.Open(); Send("GuildRankPage", "Refresh"); Teach(TriggerType.EnterPanel, RankLesson); },
                Close = rankPage.Close,
            },
            new(GuildPanelMark.Message, messageTge, messagePage.Object.Parent!)
            {
                Setup = SetupLetters,
                Open = OpenLetters,
                Close = messagePage.Close,
            },
            new(GuildPanelMark.Tournament, tournamentTge, tournamentPage.Object.Parent!)
            {
                Setup = tournamentPage.Init,
                Open = OpenTournament,
                Close = tournamentPage.Shut,
            },
            new(GuildPanelMark.GuildSign, guildSignTge, guildSignPage.Object.Parent!)
            {
                Setup = SetupSignIn,
                Open = OpenSignIn,
                Close = CloseSignIn,
            },
        ];
        foreach (var tab in tabs)
        {
            // Hidden before the listener is added, so that Turn starts from a closed page.
            tab.Root.Shown = tab.Toggle.Object.Shown = false;
            tab.Toggle.Changed.Add(isOn => Turn(tab, isOn, isSilent: false));
        }
        // The other pages have their Init called in their Setup, again at each rebuild; this one
        // gets it only here.
        guildSignPage.Init();
    }

    /// <summary>All tabs anew, after the player has become somebody else in the world of guilds.</summary>
    public void Setup()
    {
        TipsBannerRefresh(false, 0, "");
        // Tabs the player no longer has must go too, so all are reset and not only those chosen
        // below.
        foreach (var tab in tabs)
            Reset(tab);
        LogoRefresh();
        GuildPanelMark[] marks = Status switch
        {
            GuildPlayerStatus.Leader => [GuildPanelMark.Chat, GuildPanelMark.Member, GuildPanelMark.Rank, GuildPanelMark.Message, GuildPanelMark.Tournament, GuildPanelMark.GuildSign],
            GuildPlayerStatus.Member => [GuildPanelMark.Chat, GuildPanelMark.Member, GuildPanelMark.Rank, GuildPanelMark.Tournament, GuildPanelMark.GuildSign],
            _ => [GuildPanelMark.Creat, GuildPanelMark.Join, GuildPanelMark.Rank, GuildPanelMark.Message],
        };
        // A leader's six tabs exceed five and shrink to 0.88; a member's five and the four of a
        // player without a guild keep their size.
        Marks.Object.LocalScale = new Vector3(marks.Length > MostFullTabs ? CrowdedScale : 1);
        foreach (var mark in marks)
        {
            var tab = TabOf(mark);
            tab.Toggle.Object.Shown = true;
            tab.Setup();
        }
        // A page that does not fit the player gives way to the first: Member, asked for by
        // somebody without a guild, becomes Creat.
        var first = TabOf(marks.Contains(DataMarkInit) ? DataMarkInit : marks[0]);
        // Cleared only after the loop, because SetupSignIn reads it. A later Setup then starts
        // with the first tab unless a new mark is set.
        DataMarkInit = GuildPanelMark.Default;
        // These two come without the sound of a turned page.
        if (first.Mark is GuildPanelMark.Chat or GuildPanelMark.Message)
            Turn(first, true, isSilent: true);
        // After a silent Turn the root is already shown, and the listener finds nothing to do. For
        // the other pages this line is what opens them.
        first.Toggle.IsOn = true;
    }

    Tab TabOf(GuildPanelMark mark) => Array.Find(tabs, tab => tab.Mark == mark)!;

    void Reset(Tab tab)
    {
        // For a moment no tab is on, which the group must permit. Turning the toggle off closes
        // the page through Turn if it is still shown.
        Marks.AllowNone = true;
        tab.Toggle.IsOn = false;
        Marks.AllowNone = false;
        tab.Toggle.Object.Shown = false;
        tab.Status = GuildPanelStatus.Setup;
    }

    void Turn(Tab tab, bool isOn, bool isSilent)
    {
        // The root tells whether the page is open. A repeated call ends here, so Open and Close
        // take turns.
        if (tab.Root.Shown == isOn)
            return;
        tab.Root.Shown = isOn;
        if (!isOn)
        {
            tab.Close();
            return;
        }
        DataMarkCurrent = tab.Mark;
        TipsVezRefresh(false, null);
        if (!isSilent)
            VoiceManager.PlayTurnOver(true);
        // Open comes before Work: the create and join pages register for messages in it, and a
        // message sent earlier could miss them.
        tab.Open();
        Work(tab);
    }

    void Work(Tab tab)
    {
        if (tab.Messages is null)
            return;
        var work = tab.Status;
        // Taken off before it is sent, so the work is done once. The first showing sends "Setup",
        // the next "Inspect", and one after a change out of sight "Refresh".
        tab.Status = GuildPanelStatus.Inspect;
        Send(tab.Messages, $"{work}");
    }

    void CloseTabs()
    {
        foreach (var tab in tabs)
        {
            if (!tab.Root.Shown)
                continue;
            tab.Close();
            // The toggle stays on until the next Setup resets it. With the root hidden, that reset
            // does not call Close a second time.
            tab.Root.Shown = false;
        }
        // The next opening starts with a fresh chat.
        Guild.DataChat.OnNone();
    }

    // Something has changed in the guild. What is out of sight catches up when it is shown.

    public void Refresh()
    {
        LogoRefresh();
        Chat_OnlineRefresh();
        // Chat, rank and letters are skipped when out of sight, since each refreshes itself
        // whenever it opens.
        if (TabOf(GuildPanelMark.Chat).IsOpen)
            chatPage.Refresh();
        Guild.GetJoinInfoList();
        RefreshOrRemember(TabOf(GuildPanelMark.Join));
        if (TabOf(GuildPanelMark.Rank).IsOpen)
            Send("GuildRankPage", "Refresh");
        FetchInvitable();
        RefreshOrRemember(TabOf(GuildPanelMark.Member));
        if (TabOf(GuildPanelMark.Message).IsOpen)
            messagePage.Refresh();
    }

    /// <summary>
    /// A tab still waiting for Setup keeps that, as the full build covers the change. It needs a
    /// tab with Messages, which join and member have.
    /// </summary>
    static void RefreshOrRemember(Tab tab)
    {
        if (tab.IsOpen)
            Send(tab.Messages!, "Refresh");
        else if (tab.Status == GuildPanelStatus.Inspect)
            tab.Status = GuildPanelStatus.Refresh;
    }

    // What single tabs do

    static void FetchInvitable()
    {
        if (Status != GuildPlayerStatus.Leader)
            return;
        Guild.GetInvitePlayerRoleList();
        if (UserLogin.Instance.IsFacebookAvailable)
            Guild.GetInviteFriendRoleList();
    }

    void OpenMembers()
    {
        memberItem.Open();
        // Only a leader can invite, and a lesson already running is not interrupted.
        if (Status == GuildPlayerStatus.Leader && !BeginnerGuideManager.IsTutorialOpening)
            Teach(TriggerType.LeaderInvite, null);
    }

    void SetupRank()
    {
        Guild.ServerGetRankGlobalGuild();
        Guild.ServerGetRankLocalGuild();
        Guild.ServerGetRankGlobalPlayer();
        if (UserLogin.Instance.IsFacebookAvailable)
            Guild.ServerGetRankFriendPlayer();
        rankPage.Init();
        rankPage.Setup();
    }

    void SetupLetters()
    {
        messageTgeTxt.Text = LanguageManager.Instance.GetText(Status == GuildPlayerStatus.Leader ? Applications : Invitations);
        FetchLetters();
        messagePage.Init();
        messagePage.Setup();
    }

    void OpenLetters()
    {
        // Setup has asked once already; opening the page asks again only if nothing was loaded or
        // the load failed.
        if (Guild.DataChat.Status is DataLoadingStatus.None or DataLoadingStatus.Failure)
            FetchLetters();
        messagePage.Open();
        messagePage.Refresh();
    }

    static void FetchLetters()
    {
        // A leader reads applications, a player without a guild invitations. A plain member has no
        // such tab and fetches nothing.
        if (Status == GuildPlayerStatus.Leader)
            Guild.ServerMessageApplicationAcquisition(0, false, true);
        else if (Status != GuildPlayerStatus.Member)
            Guild.ServerMessageInvitationAcquisition(0, false, true);
    }

    void OpenTournament()
    {
        var tournament = GuildTournamentManager.Instance;
        tournament.ServerLineDataAcquisition(false, []);
        tournamentPage.Open();
        // The mark for a new activity goes out as soon as the page is seen.
        tournament.DataActivity.RedpointNewActivitySetup(false);
        Send("GuildTournamentPage", "Setup");
    }

    void Teach(TriggerType trigger, int? param) => CDoTween.Common.delayCallLinkObj(Object, LessonDelay, () =>
    {
        // Asked after the delay and not before, since the panel may close in between.
        if (IsOpened)
            BeginnerGuideManager.Instance.CheckTutorial(trigger, param);
    });

    static void Send(string type, string key) => MessageManager.Instance.DispatchMessage(type, key);
}
