/*
 * Cleans a loaded list step by step and puts in the rows that tell the time. Most steps come
 * twice, for a whole list and for a single row, and the list form applies the single one. One
 * order matters: HandleChatRemoveRequestFull notes members in DataChat.NewlyRequestFull, and
 * HandleChatRemoveRequestRepeated reads those notes, so full requests must be removed first.
 */
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Game.GuildSystem;

// What a loaded chat loses before it is shown, and the rows that tell the time
public partial class GuildHandle
{
    /// <summary>
    /// With isUp the newest comes first, otherwise the oldest.
    /// </summary>
    public void HandleChatSortTime(List<GuildChatAttributeBase>? list, bool isUp) =>
        Sort(list, rows => isUp ? rows.OrderByDescending(static row => row.SendTimestamp) : rows.OrderBy(static row => row.SendTimestamp));

    public void HandleChatRemoveLeave(List<GuildChatAttributeBase> list) => list.RemoveAll(HandleChatRemoveLeave);
    /// <summary>
    /// Null rows go too, so later steps need not expect them.
    /// </summary>
    public bool HandleChatRemoveLeave(GuildChatAttributeBase? row) => row is null or { ContentType: System_Message_Leave };

    public void HandleChatRemoveHelped(List<GuildChatAttributeBase> list) => list.RemoveAll(HandleChatRemoveHelped);

    /// <summary>The player has already helped there.</summary>
    public bool HandleChatRemoveHelped(GuildChatAttributeBase? row) =>
        row is GuildChatAttributeUserHelpRequest { ContentType: User_Help_Request_Other, helpers: { } helpers } && helpers.Exists(static helper => helper.userId == OwnId);

    public void HandleChatRemoveTournamentNoUp(List<GuildChatAttributeBase> list) => list.RemoveAll(HandleChatRemoveTournamentNoUp);
    /// <summary>
    /// Only a rise stays: from league 3 to 4 is kept, 4 to 4 and 4 to 3 are removed.
    /// </summary>
    public bool HandleChatRemoveTournamentNoUp(GuildChatAttributeBase? row) =>
        row is null || row is GuildChatAttributeSystemMessageTournament { ContentType: System_Message_Tournament } league && league.curLeague <= league.preLeague;

    public void HandleChatUpdatePlayer(List<GuildChatAttributeBase> list) => list.ForEach(HandleChatUpdatePlayer);

    public void HandleChatUpdatePlayer(GuildChatAttributeBase row)
    {
        // The message holds the name from when it was sent; the player's own rows take the present
        // one.
        if (row.FromUID == OwnId)
            row.FromName = PlayerRuntimeData.PlayerLocalName();
    }

    /// <summary>Others' requests that need no more help.</summary>
    public void HandleChatRemoveRequestFull(List<GuildChatAttributeBase> list)
    {
        // Runs backwards because RemoveAt moves the later rows down, and a forward loop would skip
        // one.
        for (var place = list.Count - 1; place >= 0; place--)
        {
            // The player's own request stays even when full.
            if (list[place].ContentType == User_Help_Request_Self || !IsFull(list[place]))
                continue;
            DataChat.NewlyRequestFull.Add(list[place].FromUID);
            list.RemoveAt(place);
        }
    }

    /// <summary>Each member keeps the newest request, and none if one of them was full.</summary>
    public void HandleChatRemoveRequestRepeated(List<GuildChatAttributeBase> list)
    {
        if (list.Count < 2)
            return;
        var met = new HashSet<string?>();
        // From the end, so the first one met is the newest, provided the list runs from old to
        // new. With requests of A at 1 and 4 and of B at 3, the one at 1 goes; if A is in
        // NewlyRequestFull, 4 goes as well.
        for (var place = list.Count - 1; place >= 0; place--)
        {
            if (IsRequest(list[place]) && (!met.Add(list[place].FromUID) || DataChat.NewlyRequestFull.Contains(list[place].FromUID)))
                list.RemoveAt(place);
        }
    }

    /// <summary>For the rows on show. The gap counts from the last row with a time, not from the last message.</summary>
    public void HandleChatAddTimeline(List<GuildChatAttributeBase> list)
    {
        // Zero makes the gap to the first row huge for any real time, so the list opens with a
        // time.
        var told = 0L;
        for (var place = 0; place < list.Count; place++)
        {
            // With an interval of 300 and rows at 1000, 1200 and 1350, times go before 1000 and
            // 1350: the last is only 150 after its neighbour but 350 after the last time shown.
            if (list[place].SendTimestamp - told <= Chat_Timeline_Interval)
                continue;
            told = list[place].SendTimestamp;
            // The insertion pushes the message one place on; the extra step passes over it, or it
            // would be visited again.
            list.Insert(place++, TimeRow(told));
        }
    }

    /// <summary>
    /// Expects the row to be the last in the list already, as the time goes in just before the last
    /// place. While the list has no time row at all, nothing is added.
    /// </summary>
    public void HandleChatAddTimeline(GuildChatAttributeBase row)
    {
        var rows = DataChat.ChatAttributeList;
        if (rows.FindLast(static one => one.ContentType == Time) is { } last && row.SendTimestamp - last.SendTimestamp > Chat_Timeline_Interval)
            rows.Insert(rows.Count - 1, TimeRow(row.SendTimestamp));
    }

    static GuildChatAttributeBase TimeRow(long time) => new() { ContentType = Time, SendTimestamp = time };

    static bool IsRequest(GuildChatAttributeBase row) => row.MessageType == GuildChatAttributeMessageType.USER_HELP_REQUEST;

    /// <summary>
    /// Full means exactly helpMax helpers: 5 of 5 is full, 4 of 5 is not, and a request whose
    /// helpers are null is not.
    /// </summary>
    static bool IsFull(GuildChatAttributeBase row) =>
        IsRequest(row) && row is GuildChatAttributeUserHelpRequest { helpers: { } helpers } request && helpers.Count == request.helpMax;
}
