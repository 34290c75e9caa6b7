/*
 * Decides which of the four buttons a guild offers and carries out what they ask for. ButtonSetup
 * works from dataInfo and the player's Status. Join and Apply both go through Enter, which tests
 * the connection, the room and the stars and then opens the busy panel; each of their answers has
 * to close it again. Edit and AskToLeave shut this panel, open another one and hand it OnOpen as
 * the way back.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

// Joining, applying, editing and leaving
public partial class GuildViewPanel
{
    const int SentText = 300108, StarsText = 300114, FullText = 300115;
    const int LeaveTitle = 200609, LastMember = 200610, OneOfMany = 200611, CancelText = 300051, LeaveText = 200231;

    // From the template
    public Button buttonJoinBtn = null!, buttonSendBtn = null!, buttonQuitBtn = null!, buttonEditBtn = null!;
    public UIBubbleHandle tipsBubble = null!;

    void InitButtons()
    {
        buttonJoinBtn.Click.Add(() => Enter(buttonJoinBtn, Join));
        buttonSendBtn.Click.Add(() => Enter(buttonSendBtn, Apply));
        buttonEditBtn.Click.Add(Edit);
        buttonQuitBtn.Click.Add(AskToLeave);
    }

    void HideButtons()
    {
        tipsBubble.Clear();
        foreach (var button in (Button[])[buttonJoinBtn, buttonSendBtn, buttonQuitBtn, buttonEditBtn])
            button.Object.Shown = false;
    }

    void ButtonSetup()
    {
        // Starts from nothing shown, so without dataInfo there are no buttons.
        HideButtons();
        if (dataInfo is not { } info)
            return;
        var isStranger = Status is GuildPlayerStatus.None or GuildPlayerStatus.Free;
        var isOpen = info.LimitType == nameof(GuildInfoLimitType.Open);
        // A player who is Free sees Join at an open guild and Apply at one that is not. A leader
        // sees Quit and Edit at his own guild, another member only Quit. A member who looks at a
        // different guild sees none of the four.
        buttonJoinBtn.Object.Shown = isStranger && isOpen;
        buttonSendBtn.Object.Shown = isStranger && !isOpen;
        buttonQuitBtn.Object.Shown = !isStranger && IsOwn;
        buttonEditBtn.Object.Shown = Status == GuildPlayerStatus.Leader && IsOwn;
        // Enter repeats the tests on a click and explains a failure in the bubble.
        buttonJoinBtn.ShowReady(HasStars(info));
        buttonSendBtn.ShowReady(HasStars(info) && HasRoom(info));
    }

    static bool HasStars(GuildInfoAttribute info) => PlayerRuntimeData.PlayerGetTotalStars() >= info.LimitStars;
    static bool HasRoom(GuildInfoAttribute info) => info.SizeCurrent < info.SizeMax;

    // Becoming a member

    void Enter(Button button, Action<int> ask)
    {
        VoiceManager.PlayTouch(true);
        if (dataInfo is not { } info || Common.OpenCommNetErrorDialog())
            return;
        // Room goes before stars. At a guild with 50 of 50 members, a player who also lacks stars
        // is told FullText; StarsText appears only if there is room.
        if (!HasRoom(info) || !HasStars(info))
        {
            tipsBubble.Setup(GuildWords.Of(HasRoom(info) ? StarsText : FullText), button.Object);
            return;
        }
        // Opened after the last early return, because from here on only the callbacks of the
        // request close it.
        UIManager.OpenPanel(Common.BusyPanel);
        ask(info.GID);
    }

    /// <summary>
    /// The success callback works through UIManager and messages only, so it needs no test of
    /// Object as Apply does. The main panel is set up anew because the player now has a guild.
    /// </summary>
    void Join(int guild) => Guild.JoinGuild(guild, () =>
    {
        UIManager.ClosePanel(Common.BusyPanel);
        UIManager.ClosePanel(Common.GuildViewPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup");
        MessageManager.Instance.DispatchMessage(Common.GuildSearchPanel, "OnClose");
    }, Refused);

    void Apply(int guild) => Guild.ApplyGuild([guild], () =>
    {
        // The busy panel has to close even if this one has gone meanwhile; the banner belongs to
        // this panel and is used only while Object exists.
        UIManager.ClosePanel(Common.BusyPanel);
        if (Object != null)
            Banner!.Show(GuildBanner.News, GuildWords.Of(SentText));
    }, Refused);

    void Refused(int code)
    {
        UIManager.ClosePanel(Common.BusyPanel);
        if (Object != null)
            Banner!.Show(GuildBanner.Refusal, GuildWords.Refusal(code));
    }

    // One's own guild

    void Edit()
    {
        VoiceManager.PlayTouch(true);
        if (dataInfo is not { } info)
            return;
        OnShut();
        UIManager.OpenPanel(Common.GuildEditPanel);
        Send(Common.GuildEditPanel, "Setup", info);
        Send<Action>(Common.GuildEditPanel, "CloseAction", OnOpen);
    }

    void AskToLeave()
    {
        VoiceManager.PlayTouch(true);
        if (dataInfo is not { } info || Common.OpenCommNetErrorDialog())
            return;
        OnShut();
        UIManager.OpenPanel(Common.GuildConfirmPanel);
        // With SizeCurrent 1 the player is the last member and reads LastMember; with 2 or more he
        // reads OneOfMany. Cancelling and closing both lead to Stay, and only confirming calls
        // Quit.
        Send(Common.GuildConfirmPanel, "Setup", new GuildConfirmPanel.GuildConfirmPanel_Data
        {
            titleTxt = GuildWords.Of(LeaveTitle),
            ContentTxt = GuildWords.Of(info.SizeCurrent == 1 ? LastMember : OneOfMany),
            cancelTxt = GuildWords.Of(CancelText),
            confirmTxt = GuildWords.Of(LeaveText),
            cancelAct = Stay,
            closeAct = Stay,
            confirmAct = Quit,
        });

        void Stay()
        {
            UIManager.ClosePanel(Common.GuildConfirmPanel);
            OnOpen();
        }
    }

    /// <summary>
    /// Uses nothing of the instance, which has been shut by now, and reaches all panels by name. On
    /// success the confirmation closes and the view and search panels are told to close too. On
    /// refusal the confirmation stays open and shows the reason, so the player can try again or
    /// cancel.
    /// </summary>
    static void Quit()
    {
        UIManager.OpenPanel(Common.BusyPanel);
        Guild.LeaveGuild(() =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            UIManager.ClosePanel(Common.GuildConfirmPanel);
            var messages = MessageManager.Instance;
            messages.DispatchMessage(Common.GuildMainPanel, "Setup");
            messages.DispatchMessage(Common.GuildViewPanel, "OnClose");
            messages.DispatchMessage(Common.GuildSearchPanel, "OnClose");
        }, code =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            MessageManager.Instance.DispatchMessage(Common.GuildConfirmPanel, "Tips", GuildBanner.Refusal, GuildWords.Refusal(code));
        });
    }
}
