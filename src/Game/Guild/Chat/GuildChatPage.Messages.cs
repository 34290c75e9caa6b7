/*
 * Shows the chat as a list that is rebuilt from DataChat at each change and then scrolled so that
 * the reader notices no jump. FillMessages acts on the loading status, and ShowMessages does the
 * work: RememberPosition notes a visible message and its distance from the window's edge,
 * CollectRows rebuilds listData, and ReturnToPosition finds that message again. The first showing
 * after ForgetPosition skips this and goes to the newest message. LoadOlder uses the same steps
 * when an older page has come.
 */
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Game.GuildSystem;

// The list of messages. What is being read stays where it is when others come; at the end the list follows the newest.
public partial class GuildChatPage
{
    /// <summary>
    /// The scroll position is 0 at the newest message; anything below this still counts as being at
    /// the end.
    /// </summary>
    const float NearBottom = 0.05f;
    const int MostShown = 20;
    const string FillKey = "GuildChatPage_List_RefreshList";

    /// <summary>
    /// A content type that is missing here gets no row, as MakeRow then returns null. A new kind of
    /// message needs its template added.
    /// </summary>
    static readonly Dictionary<GuildChatAttributeContentType, string> templates = new()
    {
        [Time] = "GuildChatPageTime",
        [Load] = "GuildChatPageLoad",
        [User_Message_Text_Player] = "GuildChatPageMessageSelf",
        [User_Message_Text_Other] = "GuildChatPageMessageOther",
        [User_Message_Emoji_Player] = "GuildChatPageEmojiPlayer",
        [User_Message_Emoji_Other] = "GuildChatPageEmojiOther",
        [User_Help_Request_Self] = "GuildChatPageRequestSelf",
        [User_Help_Request_Other] = "GuildChatPageRequestOther",
        [System_Message_Join] = "GuildChatPageJoin",
        [System_Message_Jackpot_Player] = "GuildChatPageJackpotPlayer",
        [System_Message_Jackpot_Other] = "GuildChatPageJackpotOther",
        [System_Message_Season_Player] = "GuildChatPageSeason",
        [System_Message_Season_Other] = "GuildChatPageSeason",
        [System_Message_Tournament] = "GuildChatPageTournament",
        [System_Message_MapComplete] = "GuildChatPageMapComplete",
        [System_Message_DuvedeDevivComplete] = "GuildChatPageDuvedeDeviv",
        [System_Message_MapPurchase_Player] = "GuildChatPageMapPurchase",
        [System_Message_MapPurchase_Other] = "GuildChatPageMapPurchase",
        [System_Message_GuildGift_Player] = "GuildChatPageGuildGiftPlayer",
        [System_Message_GuildGift_Other] = "GuildChatPageGuildGiftOther",
        [System_Message_Puzzle_AllClear] = "GuildChatPagePuzzleActivity",
    };

    // From the template
    public RowList listPageScr = null!;
    public SceneObject listLoadTra = null!;

    /// <summary>The chat, with rows that tell the time.</summary>
    public List<GuildChatAttributeBase> listData = [];

    /// <summary>
    /// True once the list has been filled since the last ForgetPosition. It decides between a first
    /// fill and an update in place.
    /// </summary>
    public bool listInit;
    public bool listPositionBottom = true;
    public float listPositionOffset;                            // of the remembered row, from the window's upper edge
    public GuildChatAttributeBase? listPositionAttribute;

    Box ListContent => listPageScr.Scroll.Content;

    void ForgetPosition()
    {
        listPositionAttribute = null;
        listPositionBottom = true;
        listPositionOffset = 0;
        listInit = false;
    }

    void StopWaiting() => Guild.PanelGeneralAnimation_Load(listLoadTra, false);

    void FillMessages()
    {
        switch (DataChat.Status)
        {
            // Must stand before the plain Loading case, which would cover the messages already
            // shown with the loading sign.
            case DataLoadingStatus.Loading when listInit:
                // An older page is on its way; news are shown in the meantime.
                ShowMessages();
                break;
            case DataLoadingStatus.Loading:
                Guild.PanelGeneralAnimation_Load(listLoadTra, true);
                DataChat.SetSuccessAction(() => this.Live()?.ShowMessages(), FillKey);
                DataChat.SetFailureAction(() => this.Live()?.FailMessages(), FillKey);
                break;
            case DataLoadingStatus.Success:
                ShowMessages();
                break;
            case DataLoadingStatus.Failure:
                FailMessages();
                break;
            default:
                Log.Error("The guild's chat was opened before anybody asked for it");
                break;
        }
    }

    void ShowMessages()
    {
        if (slideCor is null)
            StopWaiting();
        // Leaves listInit as it is, so a list that has not been seen yet still gets its first fill
        // later.
        if (!listPageScr.Object.ShownInTree)
            return;
        // Has to run before CollectRows, while the rows on screen still match listData and lie
        // where the player sees them.
        RememberPosition();
        CollectRows();
        if (listInit)
        {
            listPageScr.SetCount(listData.Count);
            listPageScr.Refresh();
            ReturnToPosition();
        }
        else
        {
            listInit = true;
            listPageScr.Fill(listData.Count, MakeRow);
            GoToNewest();
        }
    }

    void FailMessages()
    {
        StopWaiting();
        if (Object.ShownInTree)
            ShowTip(FailedTip);
    }

    void CollectRows()
    {
        // Time and loading rows go into this copy only, so the chat's own list keeps nothing but
        // what it was given.
        listData.Clear();
        listData.AddRange(DataChat.ChatAttributeList);
        Guild.HandleChatAddTimeline(listData);
        // Added after the time rows, so that it stands first of all.
        if (isLoadingOlder)
            listData.Insert(0, new GuildChatAttributeBase { ContentType = Load });
    }

    ListRow? MakeRow(int index)
    {
        if (index < 0 || index >= listData.Count || !templates.TryGetValue(listData[index].ContentType, out var template))
            return null;
        var row = listPageScr.NewRow(template);
        row?.Get<GuildChatPageBase>()!.Refresh(listData[index]);
        return row;
    }

    // What is being read

    void RememberPosition()
    {
        if (!listInit)
            return;
        // At the end no message is noted; ReturnToPosition looks at this flag first and follows
        // the newest.
        listPositionBottom = listPageScr.Scroll.Position.Y < NearBottom;
        if (listPositionBottom)
            return;
        (listPositionAttribute, listPositionOffset) = (null, 0);
        for (var place = 0; place < MostShown && listPageScr.ShownRow(place) is { } row; place++)
        {
            // Time and loading rows are made anew by CollectRows and could not be found again, so
            // a real message is needed.
            if (row.Get<GuildChatPageBase>()?.chatAttribute is not { ContentType: not (None or Time or Load) } message)
                continue;
            // Content scrolled by 500 with a row at -300 gives -500 + 300 = -200: its top is above
            // the window, so it is passed over. The next at -620 gives 120 and is remembered with
            // that offset.
            var below = -ListContent.Offset.Y - row.Object.Box!.Offset.Y;
            if (below <= 0)
                continue;
            (listPositionAttribute, listPositionOffset) = (message, below);
            return;
        }
    }

    void ReturnToPosition()
    {
        // It goes on by itself while the player pulls.
        if (listPageScr.Scroll.Dragging && !listPositionBottom)
            return;
        // PlaceOf looks for the same record first, then for its number. Messages not yet numbered
        // share -1, so only numbers above 0 are compared. If the message is gone, the list goes to
        // the newest.
        if (listPositionBottom || listPositionAttribute is not { } message)
            GoToNewest();
        else if (PlaceOf(message) is >= 0 and var place)
            listPageScr.GoTo(place, listPositionOffset);
        else
            GoToNewest();
    }

    // A message that changed has become another record with the same number.
    int PlaceOf(GuildChatAttributeBase message) =>
        listData.IndexOf(message) is >= 0 and var place ? place : message.MID > 0 ? listData.FindIndex(row => row.MID == message.MID) : -1;

    /// <summary>
    /// The index comes from listData, so the list must already have been given that count.
    /// </summary>
    void GoToNewest() => listPageScr.GoTo(listData.Count - 1);
}
