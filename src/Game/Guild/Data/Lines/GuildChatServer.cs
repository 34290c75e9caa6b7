/*
 * Holds the chat rows and what is needed to fetch older ones. SetValue replaces the rows,
 * InsertValue puts older ones in front, and both end in AdjustValue, which sorts, weeds out and
 * sets the bounds for the next fetch. AddValue takes a single row and skips that step. The two red
 * dots notify their subject when they change.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild's chat, oldest first.</summary>
public class GuildChatServer : DataLoadingAttribute<GuildChatServer>
{
    public bool BanPullData;   // there is nothing older to fetch, or enough is held
    /// <summary>
    /// The id of the oldest row held, or 0 when there is none.
    /// </summary>
    public int MessageIDMin;
    public List<string?> NewlyRequestFull = [];   // whose request for hearts was found full
    public bool redpointNewUserMessage, redpointNewHelpRequest;
    public Action? ChatPlayerRequestAction;
    public GuildChatAttributeUserHelpRequest? ChatPlayerRequestAttribute;

    public List<GuildChatAttributeBase> ChatAttributeList { get; private set; } = [];

    static GuildManager Guild => GuildManager.Instance;

    // Others have written while the chat was out of sight.
    public bool RedpointNewUserMessage
    {
        get => redpointNewUserMessage;
        set => Mark(ref redpointNewUserMessage, value, ESubjectType.ENET_GuildChatGetNewUserMessage);
    }

    public bool RedpointNewHelpRequest
    {
        get => redpointNewHelpRequest;
        set => Mark(ref redpointNewHelpRequest, value, ESubjectType.ENET_GuildChatGetNewHelpRequest);
    }

    public void SetValue(List<Message>? messages)
    {
        var rows = Guild.HandleChatConvert(messages);
        NewlyRequestFull.Clear();
        ChatAttributeList = rows ?? [];
        // Counts messages, not rows, since some may give no row. Fewer than a full page means that
        // the server has nothing older.
        BanPullData = messages is null || messages.Count < GuildDefine.Chat_Limit_Single;
        AdjustValue();
    }

    public void AdjustValue()
    {
        Guild.HandleChatSortTime(ChatAttributeList, false);
        Guild.HandleChatRemoveLeave(ChatAttributeList);
        Guild.HandleChatRemoveHelped(ChatAttributeList);
        Guild.HandleChatUpdatePlayer(ChatAttributeList);
        Guild.HandleChatRemoveRequestFull(ChatAttributeList);
        Guild.HandleChatRemoveRequestRepeated(ChatAttributeList);
        // Relies on the sorting above, and comes after the removals so that the id belongs to a
        // row still held.
        MessageIDMin = ChatAttributeList is [var oldest, ..] ? oldest.MID : 0;
        // Can switch the ban on but not lift it, so a ban set by the caller for a short page
        // survives.
        BanPullData |= ChatAttributeList.Count >= GuildDefine.Chat_Limit_Max;
    }

    public void InsertValue(List<GuildChatAttributeBase>? older) => InsertValue(older, older?.Count ?? 0);

    /// <summary>Older rows have come. Some of the messages may have given none.</summary>
    public void InsertValue(List<GuildChatAttributeBase>? older, int messages)
    {
        BanPullData = older is not { Count: > 0 } || messages < GuildDefine.Chat_Limit_Single;
        if (older is not { Count: > 0 })
            return;
        // A row that is held already gives way to the fetched one, so no message stands twice.
        ChatAttributeList.RemoveAll(row => older.Exists(one => one.MID == row.MID));
        ChatAttributeList.InsertRange(0, older);
        AdjustValue();
    }

    /// <summary>False: the row has replaced an older state of itself.</summary>
    public bool AddValue(GuildChatAttributeBase value)
    {
        // An id of -1 matches no row, so such rows are added even if another -1 is in the list.
        var known = value.MID == -1 ? -1 : ChatAttributeList.FindIndex(row => row.MID == value.MID);
        Guild.HandleChatUpdatePlayerRequestNewly(value);
        if (known < 0)
            ChatAttributeList.Add(value);
        else
            ChatAttributeList[known] = value;
        return known < 0;
    }

    public void RefreshPanel(GuildChatAttributeBase value)
    {
        if (UIManager.GetExistencePanelByName<GuildMainPanel>(CommonDefine.Common.GuildMainPanel) is { IsOpened: true } panel)
            panel.ChatReceive(value);
    }

    static void Mark(ref bool flag, bool value, ESubjectType dot)
    {
        // An unchanged flag sends no notice, so setting a dot again is harmless.
        if (flag == value)
            return;
        flag = value;
        RedPointEventSystem.Instance.NotifySubject(dot);
    }
}
