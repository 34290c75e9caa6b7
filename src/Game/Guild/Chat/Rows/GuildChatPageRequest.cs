/*
 * Draws a request for hearts with its helpers and handles its one button. On the player's own
 * request the button jumps to the collection; on another's it sends a heart through the server.
 * OnRefresh derives the whole look from the message and isSending, so SendHeart changes those and
 * has the row redrawn. After a success the request fades out and then leaves the chat's list.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A member asks for hearts. Everybody gives one; the player's own request leads to the hearts that have come.</summary>
public class GuildChatPageRequest : GuildChatPageBase
{
    const float NameWidth = 600;

    // From the template: five places for those who have helped
    public List<SceneObject> itemPlayerTras = [], itemHeartTras = [], itemRightTras = [];
    public Button requestBtn = null!;

    public GuildChatAttributeUserHelpRequest? requestAttribute;

    /// <summary>
    /// Belongs to the row, not to the message: one heart at a time may be under way from here.
    /// </summary>
    bool isSending;

    bool IsOwn => chatAttribute?.ContentType == GuildChatAttributeContentType.User_Help_Request_Self;

    static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();

    public override void OnInit() => requestBtn.Click.Add(() =>
    {
        if (IsOwn)
            OpenedPanel?.ChatJump(GuildChatPage.ChatMark.Collection);
        else
            SendHeart();
    });

    /// <summary>
    /// The three lists are read with the same index, so they need equal lengths. Own request, three
    /// helpers, helpClaimed 1: place 0 shows itemRightTras, places 1 and 2 show itemHeartTras, the
    /// rest stay empty.
    /// </summary>
    public override void OnRefresh()
    {
        requestAttribute = Read<GuildChatAttributeUserHelpRequest>();
        if (requestAttribute is null)
            return;
        ShowSender(NameWidth);
        var helpers = requestAttribute.helpers ?? [];
        for (var place = 0; place < itemPlayerTras.Count; place++)
        {
            var hasHelped = place < helpers.Count;
            var isTaken = hasHelped && IsOwn && place < requestAttribute.helpClaimed;
            itemPlayerTras[place].Shown = hasHelped;
            itemHeartTras[place].Shown = hasHelped && !isTaken;
            itemRightTras[place].Shown = isTaken;
            if (hasHelped)
                SetPlayerHead(itemPlayerTras[place], helpers[place].userId);
        }
        // The own request is usable at any time. Another's needs no heart under way, fewer helpers
        // than helpMax, and the player not yet among them: 4 of 5 is open, 5 of 5 is closed.
        requestBtn.Usable = IsOwn || !isSending && helpers.Count < requestAttribute.helpMax && !helpers.Exists(static helper => helper.userId == OwnId);
    }

    /// <summary>
    /// Keeps the request it started with, so the answer changes that one even if the row has moved
    /// on. The player joins its helpers before SetSending(false), whose redraw would otherwise open
    /// the button again.
    /// </summary>
    void SendHeart()
    {
        VoiceManager.PlayTouch(true);
        if (isSending || requestAttribute is not { } request || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        SetSending(true);
        Guild.ServerChatHeartHelp(request.MID, () =>
        {
            (request.helpers ??= []).Add(new() { userId = OwnId });
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_Guild_SendHeart, 1);
            PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.GivesEnergyToGuildMembers, 1);
            SetSending(false);
            // The row leaves the list only when the fade is over; until then it must stay there to
            // be seen fading.
            Guild.HandleChatRemoveDisappear(request, () => Guild.DataChat.ChatAttributeList.Remove(request));
        }, _ =>
        {
            SetSending(false);
            GuildChatPage.ShowTip(GuildChatPage.FailedTip);
        });
    }

    // The row may show somebody else by the time the answer comes.
    void SetSending(bool sending)
    {
        // The flag changes even when the row has gone; only the redraw needs a living row with a
        // message.
        isSending = sending;
        if (this.Live() is not null && chatAttribute is not null)
            OnRefresh();
    }
}
