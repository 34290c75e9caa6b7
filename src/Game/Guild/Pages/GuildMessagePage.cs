/*
 * Shows letters that wait for an answer: invitations to a player without a guild, applications to
 * a leader, and neither to other members. Init builds one GuildLetterList for each kind, and
 * Refresh shows the one that fits the player's status. Both lists share the pull sign and the
 * empty notice, which works because one status can never turn on both. Open hands the four answers
 * to the message data, from where they are called with a letter, and Answer takes each of them
 * through the same steps.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Guilds that invite a player without one, or players who ask the leader to take them in.</summary>
public class GuildMessagePage : Component
{
    const int NoInvitation = 211536, NoApplication = 211537;

    // From the template
    public ScrollList invitePageScr = null!, applyPageScr = null!;
    public SceneObject inviteLoadImg = null!, applyLoadImg = null!, Empty = null!;
    public GuildPullSign Slide = null!;
    public UIText EmptyTxt = null!;

    /// <summary>
    /// Both are null until Init has run, so Setup and Refresh must not be called before it.
    /// </summary>
    GuildLetterList<GuildMessageInvitationServer, GuildMessageInvitationAttribute> invitations = null!;
    GuildLetterList<GuildMessageApplicationServer, GuildMessageApplicationAttribute> applications = null!;
    bool isInit;

    static GuildManager Guild => GuildManager.Instance;

    static bool IsInvited => Guild.DataGuild.PlayerStatus == GuildPlayerStatus.Free;
    static bool IsLeader => Guild.DataGuild.PlayerStatus == GuildPlayerStatus.Leader;

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        // The list itself knows neither the server calls nor the row's component; it gets them
        // here. Placeholder makes a letter that carries only a negative MID, -1 for the empty list
        // and -2 for a row that waits, so Draw is also called with letters that nobody sent.
        invitations = new(Guild.DataMessageInvitation, invitePageScr, inviteLoadImg)
        {
            Held = static () => Guild.DataMessageInvitation.MessageInvitationAttribute,
            Placeholder = static id => new() { MID = id },
            Fetch = static (id, isPast, callbacks) => Guild.ServerMessageInvitationAcquisition(id, isPast, false, callbacks),
            Draw = static (row, letter) => row.Get<GuildMessagePageInvitation>()!.Refresh(letter),
            Row = AssetsManager.Load<SceneObject>(GuildDefine.Message_Invitation_Prefab)!,
            Sign = Slide,
            Refresh = Refresh,
            Nothing = Empty,
        };
        applications = new(Guild.DataMessageApplication, applyPageScr, applyLoadImg)
        {
            Held = static () => Guild.DataMessageApplication.MessageApplicationAttribute,
            Placeholder = static id => new() { MID = id },
            Fetch = static (id, isPast, callbacks) => Guild.ServerMessageApplicationAcquisition(id, isPast, false, callbacks),
            Draw = static (row, letter) => row.Get<GuildMessagePageApplication>()!.Refresh(letter),
            Row = AssetsManager.Load<SceneObject>(GuildDefine.Message_Application_Prefab)!,
            Sign = Slide,
            Refresh = Refresh,
            Nothing = Empty,
        };
    }

    // One page at a time: those of scenes that are gone must not answer too.
    public void Open()
    {
        // Assigned and not added, so the answers of an earlier page are replaced.
        Guild.DataMessageInvitation.MessageAccept = Invitation_Accept;
        Guild.DataMessageInvitation.MessageRefuse = Invitation_Refuse;
        Guild.DataMessageApplication.MessageAccept = Application_Accept;
        Guild.DataMessageApplication.MessageRefuse = Application_Refuse;
    }

    public void Close()
    {
        // A page that was never set up stops here, so closing it cannot take away the answers of
        // another page.
        if (!isInit)
            return;
        Guild.DataMessageInvitation.MessageAccept = Guild.DataMessageInvitation.MessageRefuse = null;
        Guild.DataMessageApplication.MessageAccept = Guild.DataMessageApplication.MessageRefuse = null;
        Guild.PanelGeneralAnimation_Load(inviteLoadImg, false);
        Guild.PanelGeneralAnimation_Load(applyLoadImg, false);
    }

    public void Setup()
    {
        // Only forgets the scroll positions. The drawing is left to Refresh, which also runs after
        // a pull has fetched letters and keeps the position then.
        invitations.Setup();
        applications.Setup();
    }

    public void Refresh()
    {
        // The sign is cleared before either list takes it over for its own rows.
        Slide.Clear();
        // The words are chosen before the lists are shown, because a list may bring up the empty
        // notice at once.
        EmptyTxt.ChangeKey(IsLeader ? NoApplication : NoInvitation, true);
        // Show(false) hides its rows and loading sign but returns before it touches the shared
        // parts, so the hidden list does not disturb the other.
        invitations.Show(IsInvited);
        applications.Show(IsLeader);
    }

    // Answers

    void Invitation_Accept(GuildMessageInvitationAttribute letter) =>
        Answer(letter, Guild.ServerMessageInvitationAccept, static () => MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup"));

    /// <summary>
    /// A refusal leaves the player's standing as it was, so redrawing this page is enough;
    /// accepting goes to the main panel.
    /// </summary>
    void Invitation_Refuse(GuildMessageInvitationAttribute letter) => Answer(letter, Guild.ServerMessageInvitationRefuse, Refresh);

    void Application_Accept(GuildMessageApplicationAttribute letter) =>
        Answer(letter, Guild.ServerMessageApplicationAccept, static () => MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Refresh"));

    void Application_Refuse(GuildMessageApplicationAttribute letter) => Answer(letter, Guild.ServerMessageApplicationRefuse, Refresh);

    /// <summary>
    /// The way that all four answers take: check the connection, block with the busy panel, send,
    /// and unblock on either outcome. Only the call to the server and the step after success
    /// differ.
    /// </summary>
    void Answer<T>(T letter, Action<T, Action?, Action<int>?> send, Action done)
    {
        if (Common.OpenCommNetErrorDialog())
            return;
        UIManager.OpenPanel(Common.BusyPanel);
        send(letter, () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            // The reply may come after the page has gone. The busy panel is closed all the same,
            // but the step after it is left out.
            if (Object != null)
                done();
        }, static code =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            // The server's code is turned into words for the player; the letters stay as they are
            // shown.
            GuildWords.Tip(GuildBanner.Refusal, GuildWords.Refusal(code));
        });
    }
}
