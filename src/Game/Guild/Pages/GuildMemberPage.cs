/*
 * Shows the guild's members in order, with the player's own row pinned at an edge when it is out
 * of sight. Setup starts without a remembered scroll position, Refresh keeps it, and Inspect
 * redraws only if the status of the members has changed since they were shown. These paths meet in
 * Player_RoleListRefresh, which clears the list and leaves it to the member data to call Fill.
 * Removing a member arrives as a message and, on success, goes on to the main panel, which is told
 * to refresh.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The members of the player's guild, best first.</summary>
public class GuildMemberPage : Component
{
    const string Messages = nameof(GuildMemberPage);

    // From the template
    public Label infoMemberTxt = null!;
    public SceneObject playerLoadImg = null!, playerModelTra = null!;
    public ScrollList playerPageScr = null!;
    public GuildPinnedRow Pinned = null!;
    public GuildMemberRole playerHangItem = null!;
    public Button buttonInviteBtn = null!, AboutBtn = null!;

    DataLoadingStatus playerLoadStatus;   // of the members, as far as the page has shown them
    /// <summary>
    /// The last position that the list has reported, given back to Unfold so that a redraw stays in
    /// place; -1 while there is none.
    /// </summary>
    float playerPageIndex = -1;
    bool isInit;

    static GuildManager Guild => GuildManager.Instance;

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        playerModelTra.Shown = playerHangItem.Object.Shown = false;
        // One callback serves both: it remembers the position for the next Fill and lets the
        // pinned row follow.
        playerPageScr.SetValueChangeCallback(position =>
        {
            playerPageIndex = position;
            Pinned.Follow(position);
        });
        buttonInviteBtn.Click.Add(Button_InviteButtonListener);
        AboutBtn.Click.Add(Button_AboutButtonListener);
    }

    public void Open()
    {
        var messages = MessageManager.Instance;
        messages.RegisterMessage(Messages, "Setup", Setup);
        messages.RegisterMessage(Messages, "Refresh", Refresh);
        messages.RegisterMessage(Messages, "Inspect", PlayerInspect);
        messages.RegisterMessage<GuildPlayerAttribute>(Messages, "Kickout", Kickout);
    }

    public void Close() => MessageManager.Instance.RemoveMessage(Messages);

    public void Setup()
    {
        playerPageIndex = -1;
        Refresh();
    }

    public void Refresh()
    {
        var guild = Guild.DataGuild.DataGuild;
        // Without a guild both halves are empty and the label reads "/"; with 12 of 50 members it
        // reads "12/50".
        infoMemberTxt.Text = $"{guild?.SizeCurrent}/{guild?.SizeMax}";
        buttonInviteBtn.Object.Shown = Guild.DataGuild.PlayerStatus == GuildPlayerStatus.Leader;
        // Forgets what was shown, so a redraw that does not reach Fill still differs from the
        // loaded data, and PlayerInspect tries again.
        playerLoadStatus = DataLoadingStatus.None;
        Player_RoleListRefresh();
    }

    public void PlayerInspect()
    {
        if (playerLoadStatus != Guild.DataMember.Status)
            Player_RoleListRefresh();
    }

    void Player_RoleListRefresh()
    {
        // The pinned row goes before the rows do, since its place was worked out for the old list.
        Pinned.Clear();
        playerPageScr.StopMovement();
        playerPageScr.ResetChildren();
        Guild.PanelGeneralAnimation_Load(playerLoadImg, false);
        // Noted so that an inspection during the same load does not start the drawing over.
        if (Guild.DataMember.Status == DataLoadingStatus.Loading)
            playerLoadStatus = DataLoadingStatus.Loading;
        Guild.DataMember.ShowOn(playerLoadImg, "GuildMemberPage_Player_RoleListRefresh", Fill);
    }

    void Fill()
    {
        // Out of sight nothing is drawn and the status is not set to Success, so a later
        // inspection sees a difference and fills the list.
        if (!playerPageScr.IsActive)
            return;
        playerLoadStatus = DataLoadingStatus.Success;
        if (Guild.DataMember.DataMember is not { Count: > 0 } members)
            return;
        // The player's own entry is updated before sorting, so that his place follows from his
        // present values.
        Guild.HandlePlayerListUpdateSelf(members);
        Guild.HandlePlayerListSort(members);
        var leader = Guild.DataGuild.DataGuild?.LeaderID;
        playerPageScr.Unfold(playerModelTra, members.Count, (index, row) => row.Get<GuildMemberRole>()!.Refresh(members[index], index, leader), playerPageIndex);
        // Looked up only after sorting, since the index is both his place and the row to pin. If
        // he is not in the list it is -1: the hanging row keeps its old content, and Pin is told
        // -1.
        var own = members.FindIndex(static member => member.UID == Global.FBPFmanager.GetLocalPlayFabID());
        if (own >= 0)
            playerHangItem.Refresh(members[own], own, leader);
        Pinned.Pin(own);
    }

    void Kickout(GuildPlayerAttribute role)
    {
        if (Common.OpenCommNetErrorDialog())
            return;
        UIManager.OpenPanel(Common.BusyPanel);
        // The busy panel covers the wait, and both outcomes must close it or it would stay. The
        // row is not taken out here; the refresh of the main panel follows instead.
        Guild.KictoutPlayer(role, () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Refresh");
        }, code =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            GuildWords.Tip(GuildBanner.Refusal, GuildWords.Refusal(code));
        });
    }

    void Button_InviteButtonListener()
    {
        VoiceManager.PlayTouch(true);
        if (Common.OpenCommNetErrorDialog())
            return;
        UIManager.OpenPanel(Common.GuildInvitePanel);
        MessageManager.Instance.DispatchMessage(Common.GuildInvitePanel, "Setup");
    }

    void Button_AboutButtonListener()
    {
        VoiceManager.PlayTouch(true);
        // With no guild loaded there is nothing to show, and the tap only sounds.
        if (Guild.DataGuild.DataGuild is not { } guild)
            return;
        UIManager.OpenPanel(Common.GuildViewPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildViewPanel, "Setup_Auto", guild);
    }
}
