/*
 * Lets the leader choose between two lists of candidates, tick some and send one invitation to
 * them all. Each tab is a Candidates object that knows how to read, await and shorten its list in
 * GuildManager. Opening, changing tabs, linking and a sent invitation lead to ShowCandidates,
 * which empties the page and then fills it, waits or refuses, by the list's load status. Fill
 * makes the rows, whose ticks decide whether the invite button can be used.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The leader ticks players, strangers or friends, and invites them all at once.</summary>
public class GuildInvitePanel : GuildDialog
{
    const int SentText = 200809;
    const int Lesson = 22;
    const float LessonDelay = 0.02f;

    /// <summary>
    /// Pairs a candidate with his tick. Fill makes new ones each time, so ticks do not outlive a
    /// rebuilt page.
    /// </summary>
    public sealed class GuildInviteData(GuildPlayerAttribute role)
    {
        public readonly GuildPlayerAttribute role = role;
        public bool isSelect;
    }

    /// <summary>One of the two lists that the guild's data holds.</summary>
    sealed class Candidates(Toggle toggle, SceneObject loading)
    {
        public readonly Toggle Toggle = toggle;
        public readonly SceneObject Loading = loading;
        /// <summary>
        /// Read anew at each showing, because GuildManager owns the list and its status and may
        /// have changed both.
        /// </summary>
        public required Func<(GuildInfoLoadStatus Status, List<GuildPlayerAttribute>? List)> Held;
        /// <summary>
        /// Adds one handler for the list's arrival and one for its failure; AskToBeTold sees to it
        /// that they are not added twice during one wait.
        /// </summary>
        public required Action<Action<List<GuildPlayerAttribute>?>, Action> WhenCome;
        public required Action<GuildPlayerAttribute> Forget;

        public List<GuildInviteData> Rows = [];
        /// <summary>
        /// The position the scroll list last reported for this tab, -1 at first; Unfold gets it
        /// when the rows are built again, so each tab keeps its own.
        /// </summary>
        public float PageIndex = -1;
        public bool IsWaiting;
    }

    // From the template
    public Toggle inviteFriendTge = null!, invitePlayerTge = null!;
    public SceneObject inviteFriendLoadTra = null!, invitePlayerLoadTra = null!;
    public ScrollList invitePageScr = null!;
    public SceneObject inviteModelTra = null!;
    public GuildLinkButton inviteLinkBtn = null!;
    public Button buttonInviteBtn = null!;

    Candidates friends = null!, players = null!;

    /// <summary>
    /// Follows the toggle, so its value can change between a request and its answer; callbacks must
    /// hold on to the tab they began with.
    /// </summary>
    Candidates Chosen => inviteFriendTge.IsOn ? friends : players;

    public override void Init()
    {
        base.Init();
        friends = new(inviteFriendTge, inviteFriendLoadTra)
        {
            Held = static () => (Guild.inviteFriendRoleListLoadStatus, Guild.inviteFriendRoleList),
            WhenCome = static (success, error) => { Guild.inviteFriendRoleListActionSuccess += success; Guild.inviteFriendRoleListActionError += error; },
            Forget = Guild.RemoveInviteFriendRoleList,
        };
        players = new(invitePlayerTge, invitePlayerLoadTra)
        {
            Held = static () => (Guild.invitePlayerRoleListLoadStatus, Guild.invitePlayerRoleList),
            WhenCome = static (success, error) => { Guild.invitePlayerRoleListActionSuccess += success; Guild.invitePlayerRoleListActionError += error; },
            Forget = Guild.RemoveInvitePlayerRoleList,
        };
        inviteModelTra.Shown = false;
        invitePageScr.SetValueChangeCallback(position => Chosen.PageIndex = position);
        inviteFriendTge.Changed.Add(isOn => Turn(friends, isOn));
        invitePlayerTge.Changed.Add(isOn => Turn(players, isOn));
        inviteLinkBtn.Linked.Add(OnLinked);
        buttonInviteBtn.Click.Add(Invite);
    }

    protected override void Listen()
    {
        On("Setup", Setup);
        // RefreshButton reads the ticks, so a row's isSelect must be set before this message is
        // sent.
        On("Select", RefreshButton);
        On("Refresh", ShowCandidates);
    }

    /// <summary>Always begins with the strangers, and nobody ticked.</summary>
    public void Setup()
    {
        Banner!.Hide();
        friends.PageIndex = players.PageIndex = -1;
        inviteFriendLoadTra.Shown = false;
        // A toggle that is turned on comes to ShowCandidates through Turn; one that is on already
        // needs the direct call.
        if (invitePlayerTge.IsOn)
            ShowCandidates();
        else
            invitePlayerTge.IsOn = true;
        CDoTween.Common.delayCallLinkObj(Object, LessonDelay, static () => BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.EnterPanel, Lesson));
    }

    void Turn(Candidates tab, bool isOn)
    {
        if (!isOn)
        {
            // Only the loading sign stops: the fetch goes on, and what it brings is held by
            // GuildManager for the next showing.
            Wait(tab, false);
            return;
        }
        VoiceManager.PlayTurnOver(true);
        ShowCandidates();
    }

    void ShowCandidates()
    {
        var tab = Chosen;
        // Emptied before anything else, so that RefreshButton below finds no tick and the button
        // stays unusable until rows are filled and ticked.
        tab.Rows = [];
        Wait(tab, false);
        invitePageScr.StopMovement();
        invitePageScr.ResetChildren();
        RefreshButton();
        inviteLinkBtn.Object.Shown = false;
        // The friends' list is read only if CheckLinked agrees; otherwise the page stays empty.
        if (tab == friends && !inviteLinkBtn.CheckLinked())
            return;
        var (status, list) = tab.Held();
        // None matches no case and leaves the page empty until ShowCandidates runs again.
        switch (status)
        {
            case GuildInfoLoadStatus.Finish:
                Fill(tab, list);
                break;
            case GuildInfoLoadStatus.Failure:
                Banner!.Show(GuildBanner.Refusal, GuildWords.Of(GuildWords.Failed));
                break;
            case GuildInfoLoadStatus.Loading:
                Wait(tab, true);
                AskToBeTold(tab);
                break;
        }
    }

    void AskToBeTold(Candidates tab)
    {
        // Going from friends to players and back during one fetch comes here twice for friends;
        // the flag keeps the second visit from adding handlers again, which would fill the page
        // twice.
        if (tab.IsWaiting)
            return;
        tab.IsWaiting = true;
        tab.WhenCome(list =>
        {
            // Cleared even if the dialog's object is gone; only the drawing depends on that.
            tab.IsWaiting = false;
            if (Object != null)
                Fill(tab, list);
        }, () =>
        {
            tab.IsWaiting = false;
            if (Object != null)
                Wait(tab, false);
        });
    }

    static void Wait(Candidates tab, bool isOn) => Guild.PanelGeneralAnimation_Load(tab.Loading, isOn);

    // What comes for the other tab is shown when that is turned on.
    void Fill(Candidates tab, List<GuildPlayerAttribute>? list)
    {
        Wait(tab, false);
        if (tab != Chosen || !IsOpened || list is not { Count: > 0 })
            return;
        // Rows must be set before Unfold, whose callback looks them up by index.
        tab.Rows = list.ConvertAll(static role => new GuildInviteData(role));
        invitePageScr.Unfold(inviteModelTra, tab.Rows.Count, (index, row) => row.Get<GuildInviteRole>()!.Refresh(tab.Rows[index]), tab.PageIndex);
        RefreshButton();
    }

    void RefreshButton() => buttonInviteBtn.Usable = Chosen.Rows.Exists(static row => row.isSelect);

    void Invite()
    {
        VoiceManager.PlayTouch(true);
        var tab = Chosen;
        // Taken before the request, so the answer deals with the players who were ticked then,
        // whatever tab or rows are shown by that time.
        var invited = tab.Rows.FindAll(static row => row.isSelect);
        if (Common.OpenCommNetErrorDialog() || invited.Count == 0)
            return;
        UIManager.OpenPanel(Common.BusyPanel);
        // OfType drops missing IDs: of three ticked players, one without a UID, two are sent.
        Guild.InvitePlayer([.. invited.Select(static row => row.role.UID).OfType<string>()], () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            // Comes before the check of the object, so the invited leave GuildManager's list even
            // if the dialog is gone, and before ShowCandidates, which reads that list again.
            invited.ForEach(row => tab.Forget(row.role));
            if (Object == null)
                return;
            ShowCandidates();
            Banner!.Show(GuildBanner.News, GuildWords.Of(SentText));
        }, code =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            if (Object != null)
                Banner!.Show(GuildBanner.Refusal, GuildWords.Refusal(code));
        });
    }

    void OnLinked()
    {
        Guild.ServerGetRankGlobalPlayer();
        Guild.ServerGetRankFriendPlayer();
        // Asked for before ShowCandidates, which decides by the load status that it finds.
        Guild.GetInviteFriendRoleList();
        ShowCandidates();
    }
}
