/*
 * Passes calls from the game on to the ranked events and supplies the server's time that they
 * compare with. The list of events is built from the hub's entries when it is first needed and
 * then kept. Some calls go to all events, others to those picked by type, where actTotalCount
 * stands for all of them in the methods that use Of. Errors are reported from here too, after the
 * waiting panel has been closed.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>The ranked events as a group, and the clock that all of them go by.</summary>
public partial class EventStateManager : Singleton<EventStateManager>
{
    public const int WaitingResultTextID = 200446;
    public const int CheckResultTextID = 200462;

    internal const string Busy = "BusynessDialog";

    /// <summary>
    /// Null until EventActivityList is first read. Calling IEventActivityBaseListInit directly
    /// builds the list anew and replaces this one.
    /// </summary>
    List<IEventActivity>? _eventActivityList;

    /// <summary>What is named in the report of an error.</summary>
    public enum RequestType
    {
        GetUserEvents = 1,
        GetUserEventsData = 2,
        UpdateUserEventScore = 3,
        GrantUserEventRewards = 4,
    }

    public List<IEventActivity> EventActivityList => _eventActivityList ?? IEventActivityBaseListInit();

    /// <summary>
    /// OfType drops entries whose Contest is null or does not produce an IEventActivity. Sorting by
    /// eventType fixes the order in which the group calls below reach the events.
    /// </summary>
    public List<IEventActivity> IEventActivityBaseListInit() =>
        _eventActivityList = [.. HubEntries.Everything.Select(static entry => entry.Contest).OfType<Func<IEventActivity>>().Select(static contest => contest()).OrderBy(static ranked => ranked.eventType)];

    /// <summary>Whole seconds since 1970 by the server's clock.</summary>
    public static long GetUtcTime() => (Global.GetServerTimeUtc().Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    // All at once
    public void ESManagerLocalInit() => EventActivityList.ForEach(static ranked => ranked.ActLocalInit());
    public void RefreshActivitySeverData() => EventActivityList.ForEach(static ranked => ranked.RefreshSeverData());
    public void AutoShowActivityPanel() => EventActivityList.ForEach(static ranked => ranked.CheckIfNeedAutoShowPanel());
    public void CheckEventState() => EventActivityList.ForEach(static ranked => ranked.CheckServerInfo());

    /// <summary>Another record has taken the player's place: groups and scores were those of the old one.</summary>
    public void ClearActivitySaveAndTempData() => EventActivityList.ForEach(static ranked => ranked.ClearActLocalSaveData());

    // One of them, or all

    public void ESManagerSeverInit(ActivityEventType eventType)
    {
        // Requests need the ticket of the session, so before there is one nothing is sent and
        // nothing is reported.
        if (string.IsNullOrEmpty(DmFacebookPlayFabManager.SessionTicket))
            return;
        // Has to be set before the requests below; CommitError also looks at it to decide whether
        // it can report.
        TBRequestData.sessionTicket = DmFacebookPlayFabManager.SessionTicket;
        // A call for a single event also fetches the remote activity data; a call for all of them
        // does not.
        if (eventType != ActivityEventType.actTotalCount)
            RemoteActivityManager.Instance.GetServerActivityData();
        foreach (var ranked in Of(eventType))
        {
            // By the base rule, events with the status None or IsJustShow are passed over.
            if (ranked.CheckIfHaveQualificationConnectSever())
                ranked.SeverInitGetEventData();
        }
    }

    public void AfterGameWinActProcess(ActivityEventType eventType)
    {
        foreach (var ranked in Of(eventType))
            ranked.ActProcessDataAfterWin();
    }

    /// <summary>
    /// Only an equal type matches here, so actTotalCount does not stand for all, and a type that is
    /// not in the list does nothing.
    /// </summary>
    public void GrandUserEventRewards(ActivityEventType eventType) => EventActivityList.Find(ranked => ranked.eventType == eventType)?.GrandUserEventRewards();

    public void SetDDNAMsgCtrlInfo(ActivityEventType eventType, DateTime dateTime, int eventID, string DDNADataStr) =>
        EventActivityList.Find(ranked => ranked.eventType == eventType)?.DDNATriggerMsgSetDDNACtrlInfo(dateTime, eventID, DDNADataStr);

    IEnumerable<IEventActivity> Of(ActivityEventType type) => EventActivityList.Where(ranked => type == ActivityEventType.actTotalCount || type == ranked.eventType);

    // Waiting and errors

    public void CloseLoadingPanel()
    {
        if (UIManager.CheckPanelOpeningByName(Busy))
            UIManager.ClosePanel(Busy);
    }

    public void CommitErrorCheck(int eventId, RequestType requestType, int ServerErrId, string Msg)
    {
        // The player is freed from the waiting panel first, whether or not the report can be sent.
        CloseLoadingPanel();
        // The two parts are joined without a separator: event 3 and GetUserEvents give
        // 3GetUserEvents.
        CommitError($"{eventId}{requestType}", ServerErrId, Msg);
    }

    public void CommitError(string ClientErrId, int ServerErrId, string Msg)
    {
        // Offline or without a ticket the error is dropped; it is not kept for later.
        if (CheckNetwork.Check() && !string.IsNullOrEmpty(TBRequestData.sessionTicket))
            ServerApi.CommitError(new(Global.FBPFmanager.GetLocalPlayFabID(), ClientErrId, ServerErrId, Msg), null, null);
    }
}
