/*
 * Brings single messages into the open chat, one at a time. HandleChatReceiveMessage filters what
 * comes in and copies the player's own requests to the heart list; HandleChatAdditionMessage then
 * drops outdated rows, adds the rest to DataChat, sets the red dots and refreshes the panel. Rows
 * that have to go fade out first through HandleChatRemoveDisappear, which takes them from the list
 * only at the end.
 */
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Game.GuildSystem;

// Single messages that come over the link, or that the player writes
public partial class GuildHandle
{
    public void HandleChatReceiveMessage(GuildChatAttributeBase? value)
    {
        // The player's own words stand there since they were sent.
        if (value is null or { ContentType: None or User_Message_Text_Player or User_Message_Emoji_Player or System_Message_Leave })
            return;
        // Find gives null for an unknown MID, which also passes: only a known row with BanServer
        // set keeps the request out of the heart list.
        if (value is GuildChatAttributeUserHelpRequest { ContentType: User_Help_Request_Self } request && DataHeart.AttributeList.Find(row => row.MID == value.MID) is not { BanServer: true })
        {
            DataHeart.AddValue(Copy(request));
            // With the panel closed, the player's own request goes no further than the heart list.
            if (OpenedPanel is not { } panel)
                return;
            panel.ChatChatCollectionReceive(null);
        }
        HandleChatAdditionMessage(value);
    }

    public void HandleChatAdditionMessage(GuildChatAttributeBase value)
    {
        // Both tests may end the matter, and the second may also start the fade of an older
        // request, so they run before the row is added.
        if (HandleChatRemoveHelped(value) || HandleChatRemoveRequestRepeated(value))
            return;
        HandleChatUpdatePlayer(value);
        if (DataChat.AddValue(value))
            MarkUnseen(value);
        else if (IsFull(value))
            HandleChatRemoveDisappear(value, () => DataChat.ChatAttributeList.RemoveAll(row => row.MID == value.MID));
        // Compares by MID, since the row in the list may be another object than the one that has
        // just come.
        DataChat.RefreshPanel(value);
    }

    /// <summary>True: it is out of date. An older request of the same member makes room for a newer one.</summary>
    public bool HandleChatRemoveRequestRepeated(GuildChatAttributeBase value)
    {
        var rows = DataChat.ChatAttributeList;
        if (!IsRequest(value) || rows.Count < 2)
            return false;
        // Older than anything the chat has loaded.
        if (value.MID < DataChat.MessageIDMin)
            return true;
        // With no earlier request of this member, it must be newer than the last row: after MID
        // 50, 50 is dropped and 51 is added.
        if (rows.Find(row => IsRequest(row) && row.FromUID == value.FromUID) is not { } known)
            return rows[^1].MID >= value.MID;
        // Known 40, new 45: the old one fades and the new one stays. New 35 is dropped. An equal
        // MID is neither, so it goes on to AddValue.
        if (known.MID < value.MID)
            HandleChatRemoveDisappear(known, () => rows.Remove(known));
        return known.MID > value.MID;
    }

    /// <summary>
    /// The request is kept whether or not the panel is open, but the callback is cleared when it is
    /// closed, so nothing is invoked for a panel that is not on the screen.
    /// </summary>
    public bool HandleChatUpdatePlayerRequestNewly(GuildChatAttributeBase? value)
    {
        if (value is not GuildChatAttributeUserHelpRequest { ContentType: User_Help_Request_Self } request || request.FromUID != OwnId)
            return false;
        DataChat.ChatPlayerRequestAttribute = request;
        if (OpenedPanel is null)
            DataChat.ChatPlayerRequestAction = null;
        DataChat.ChatPlayerRequestAction?.Invoke();
        return true;
    }

    /// <summary>
    /// The callback does the actual removal and runs after the fade, followed by a refresh that
    /// shows the list without the row.
    /// </summary>
    public void HandleChatRemoveDisappear(GuildChatAttributeBase value, Action? callback)
    {
        var panel = UIManager.GetExistencePanelByName<GuildMainPanel>(CommonDefine.Common.GuildMainPanel);
        Tweens.Value(1f, 0f, Chat_Disappear_Time, alpha =>
        {
            value.DisappearAlphe = alpha;
            // If the panel closes midway, the row's listener is let go, yet the fade runs on and
            // the callback still removes the row.
            if (panel.Live() is not { IsOpened: true })
                value.DisappearAction = null;
            value.DisappearAction?.Invoke(value.MID, alpha);
        }).Id($"GuildChatDisappear_{value.MID}").OnDone(() =>
        {
            callback?.Invoke();
            DataChat.RefreshPanel(value);
        });
    }

    /// <summary>
    /// Nothing is unseen while the chat is the open tab. Of the rest, only others' texts and help
    /// requests set a dot.
    /// </summary>
    void MarkUnseen(GuildChatAttributeBase value)
    {
        if (GuildManager.Instance.MainPanelGetMark() == GuildPanelMark.Chat)
            return;
        if (value.ContentType == User_Message_Text_Other)
            DataChat.RedpointNewUserMessage = true;
        else if (value.ContentType == User_Help_Request_Other)
            DataChat.RedpointNewHelpRequest = true;
    }

    /// <summary>
    /// A second object, so the heart list and the chat can change their fields apart. The helpers
    /// list itself is shared: a helper added through one appears in both.
    /// </summary>
    static GuildChatAttributeUserHelpRequest Copy(GuildChatAttributeUserHelpRequest request) => new()
    {
        helpMax = request.helpMax,
        helpClaimed = request.helpClaimed,
        helpers = request.helpers,
        MID = request.MID,
        FromUID = request.FromUID,
        FromName = request.FromName,
        Content = request.Content,
        SendTimestamp = request.SendTimestamp,
        Type = request.Type,
        Interacted = request.Interacted,
        MessageType = request.MessageType,
        ContentType = request.ContentType,
    };
}
