/*
 * Keeps the listeners for replies and a record of requests for another try. A caller notes a
 * request through CheckProtocal with IsPush, reports a failure through the same method without it,
 * and on true calls Reconnect, which repeats the request with the noted arguments. Send does not
 * write to this record, so a request that was not noted is not known here. ResetProtocalRecord
 * forgets the arguments and the count.
 */
namespace Tobrellan.Game;

// Who would hear of replies, and the book of what would be tried again
public partial class MessageLogicClient
{
    public const int MaxReconnectCount = 5;

    public delegate void NewEventDelegate(List<ServerEvent> events);
    public delegate void LinkFacebookDelegate(int Result);
    public delegate void QuerySaveDataDelegate();
    public delegate void ReciveGiftDelegate(bool result);
    public delegate void GetTopRewardDelegate(int rank);
    public delegate void GetEventRewardDelegate(bool isSuccess);

    public NewEventDelegate? NewEventCallback;
    public LinkFacebookDelegate? LinkFacebookCallback;
    public QuerySaveDataDelegate? QuerySaveDataCallback;
    public GetTopRewardDelegate? GetTopRewardCallback;
    public GetEventRewardDelegate? mGetEventRewardCallback;
    public Action? mCurSaveDataCallback;
    public Action? mQueryMyRankCallback;
    public Action? mGetFriendScoreCallback;

    /// <summary>
    /// Keyed by request code, so two requests with the same code share one entry.
    /// </summary>
    readonly Dictionary<int, MsgRecode> ErrorList = [];

    // Taking a listener out first keeps it from standing there twice.
    public void ListenerNewEvent(NewEventDelegate? listener) => NewEventCallback = NewEventCallback - listener + listener;
    public void ListenerLinkFacebook(LinkFacebookDelegate? listener) => LinkFacebookCallback = LinkFacebookCallback - listener + listener;
    public void ListenerQuerySaveData(QuerySaveDataDelegate? listener) => QuerySaveDataCallback = QuerySaveDataCallback - listener + listener;
    public void ListenEventReward(GetTopRewardDelegate? listener) => GetTopRewardCallback = GetTopRewardCallback - listener + listener;

    /// <summary>
    /// Removing a listener that is not there, or null, changes nothing.
    /// </summary>
    public void DelListenerNewEvent(NewEventDelegate? listener) => NewEventCallback -= listener;
    public void DelListenerLinkFacebook(LinkFacebookDelegate? listener) => LinkFacebookCallback -= listener;
    public void DelListenerQuerySaveData(QuerySaveDataDelegate? listener) => QuerySaveDataCallback -= listener;
    public void DelListenEventReward(GetTopRewardDelegate? listener) => GetTopRewardCallback -= listener;

    /// <summary>Notes a request or, without IsPush, its failure. False when it is not to be tried again.</summary>
    public bool CheckProtocal(int Protocal, ProtocalParam? Param, bool IsPush)
    {
        var entry = ErrorList.GetValueOrDefault(Protocal);
        if (IsPush)
        {
            // While failures are being counted, the entry stays with its first arguments and its
            // count; otherwise a new push would start the count again.
            if (entry is not { ErrorCount: > 0 })
                ErrorList[Protocal] = new() { Param = Param };
            return true;
        }
        if (entry is null)
            return false;
        // The count runs 1, 2, 3, 4 and then back to 0: four failures in a row answer true, the
        // fifth false. At 0 the next push may replace the arguments.
        entry.ErrorCount = (entry.ErrorCount + 1) % MaxReconnectCount;
        return entry.ErrorCount > 0;
    }

    public ProtocalParam? GetProtocalParam(int Protocal) => ErrorList.GetValueOrDefault(Protocal)?.Param;

    public void ResetProtocalRecord(int Protocal)
    {
        // The entry is replaced, not removed, so a later failure still counts from 1, but
        // GetProtocalParam then gives null.
        if (ErrorList.ContainsKey(Protocal))
            ErrorList[Protocal] = new();
    }

    public void Reconnect(int Protocal)
    {
        // Both the code and the type of the arguments must fit. With a code that needs arguments
        // and none noted, nothing is repeated. The failure count is not looked at here; the
        // repeated method makes its own checks again.
        Action? again = (Protocal, GetProtocalParam(Protocal)) switch
        {
            (MSG_C_LOGIN, _) => Login,
            (MSG_C_EVENT, _) => () => QueryEvent(null),
            (MSG_C_MY_EVENT, _) => QueryMyEvent,
            (MSG_C_UPDATE_MY_EVENT, ProtocalUpdateMyEvent update) => () => UpdateMyEvent(update.EventID, update.Count, update.City, update.Level),
            (MSG_C_QUERY_MY_EVENT_RANK, ProtocalQueryMyEventRank rank) => () => QueryMyEventRank(rank.EventID, null),
            (MSG_C_GET_EVENT_REWARD, ProtocalQueryReward reward) => () => GetEventReward(reward.EventID, null),
            (MSG_C_MODIFY_NAME, ProtocalModifyName rename) => () => QueryModifyName(rename.Name),
            _ => null,
        };
        again?.Invoke();
    }
}
