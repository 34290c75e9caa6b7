using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The calls of a ranked event. An answer that comes when another run has begun is dropped.
public abstract partial class EventActivityBaseManager<T>
{
    const int BestRanks = 10;

    const double SecondsBetweenResults = 30;

    bool isClaimKnown;
    double asksResultsFrom;
    int toldFaultOf = -1;

    /// <summary>Each event asks for its data in a way of its own.</summary>
    protected abstract void CallEventData(GetEventDataRequest request, Action<GetEventDataResult> done, Action<ResultError> failed);
    protected abstract void CallUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult> done, Action<ResultError> failed);

    protected void AskEventData(Action<GetEventDataResult> done) => AfterClaim(
        () => CallEventData(new() { eventId = -1, eventName = eventType.ToString(), userKeys = PlayerRuntimeData.PlayerAllKeys() }, done, static _ => { }),
        static () => { });

    /// <summary>Where the player stands. Exactly one of the three runs.</summary>
    protected void AskUserData(bool joins, bool wantsDetail, Action<GetEventUserDataResult> done, Action outdated, Action failed) => AfterClaim(() =>
    {
        var run = CurrentEventSerilaNum;
        var request = new GetEventUserDataRequest { userId = Me, eventName = eventType.ToString(), eventId = run, autoJoin = joins, eventDetail = wantsDetail };
        CallUserData(request, result =>
        {
            if (run == CurrentEventSerilaNum)
                done(result);
            else
                outdated();
        }, _ => failed());
    }, failed);

    /// <summary>Takes over the run that the server tells of. False when there is nothing to show.</summary>
    protected bool TakeRun(GetEventDataResult data)
    {
        if (!IsSound(data))
        {
            EActivityStatus = EventActivityStatus.None;
            return false;
        }
        var end = (float)data.endTime;
        if (Record is { } record && (record.EventSerialNum != data.eventId || record.EndTime != end))
            EndRun();
        CurrentEventSerilaNum = data.eventId;
        // A run that was missed, or shown to its end
        if (Record is null && GetTimeRemainTime(end) < 0)
        {
            EActivityStatus = EventActivityStatus.None;
            return false;
        }
        (minKeysToShow, minKeysToJoin) = (data.minKeysToShow, data.minKeysToJoin);
        (startTime, endTime, resultTime, showduration) = (data.startTime, end, data.resultTime, data.resultDuration);
        return data.eventStatus is "PENDING" or "RESULT_READY" or "ACTIVE";
    }

    /// <summary>Asks where the player stands, in an event that he joins by a button.</summary>
    protected void AskStanding(bool joins, Action? done, Action? failed) => AskUserData(joins, wantsDetail: false, data =>
    {
        if (data.groupId == 0)
        {
            EActivityStatus = GetEndtimeRemainTime() < 1 ? EventActivityStatus.IsMissTheEvent : EventActivityStatus.isWaitRegister;
            EventStateManager.Instance.CloseLoadingPanel();
            RefreshCityMapActIconBtn();
            return;
        }
        if (!TakeStanding(data))
            return;
        ServerInitOver();
        RefreshCityMapActIconBtn();
        done?.Invoke();
    }, EventStateManager.Instance.CloseLoadingPanel, () =>
    {
        EventStateManager.Instance.CloseLoadingPanel();
        failed?.Invoke();
    });

    /// <summary>The answer to a player who has joined: rewards that can be claimed, or how the run goes on, and the group's scores.</summary>
    protected bool TakeStanding(GetEventUserDataResult data)
    {
        if (data.groupUsers is not { Count: > 0 } group)
        {
            TellFault(data.eventId, "has an empty group");
            EActivityStatus = EventActivityStatus.None;
            EventStateManager.Instance.CloseLoadingPanel();
            return false;
        }
        CheckCreateEmptyLocalSave();
        // An answer that was under way during the claim still lists what has been paid.
        if (data.rewards is { } rewards && Record is not { ShutDownTime: > 0 })
        {
            var isNews = EActivityStatus != EventActivityStatus.IsCanGetReward;
            SetCurrentRewardsDic(rewards);
            EActivityStatus = EventActivityStatus.IsCanGetReward;
            if (isNews)
                ShowResults();
        }
        else
        {
            EActivityStatus = EventActivityStatus.IsAcitve;
            CheckActivityStatus();
        }
        var isAhead = CheckSelfScoreInSeverGroup(group);
        SaveUserGroupWithSorted(group);
        if (isAhead)
            UpdateUserEventScore();
        return true;
    }

    // The map may have opened its panels before the answer came.
    void ShowResults()
    {
        if (!MultiPanelCtrl.Instance.HasRoom)
            return;     // the next one asks
        CheckIfNeedAutoShowPanel();
        if (MultiPanelCtrl.Instance.IsCheckAutoOpenQueue)
            After(static () => MultiPanelCtrl.Instance.CheckAutoOpenPanel());
    }

    // The group is stored by then.
    static void After(Action call) => Tweens.Call(0.1, call);

    protected void SendScore(int score)
    {
        var run = CurrentEventSerilaNum;
        ServerApi.UpdateEventUserScore(new() { userId = Me, eventName = eventType.ToString(), eventId = run, score = score }, result =>
        {
            if (run == CurrentEventSerilaNum && result.groupUsers is { Count: > 0 } group)
                SaveUserGroupWithSorted(group);
        }, null);
    }

    /// <summary>The player has been paid: the event stays on show for a while, and the server is told.</summary>
    protected void SettleClaim(Action? done = null)
    {
        resultTime = endTime;
        Store.SetEventResultTime((int)eventType, resultTime);
        shutdownTime = showduration + EventStateManager.GetUtcTime();
        Store.SetEventShutDownTime((int)eventType, shutdownTime);
        isClaimKnown = false;
        EActivityStatus = EventActivityStatus.IsJustShow;
        RefreshCityMapActIconBtn();
        AfterClaim(done ?? (static () => { }), static () => { });
    }

    /// <summary>
    /// A claim that did not get through is sent again before anything else is asked: until the server knows, it would offer
    /// the same rewards once more. So the record of a claimed run also stays until then.
    /// </summary>
    void AfterClaim(Action next, Action failed)
    {
        if (isClaimKnown || Record is not { ShutDownTime: > 0 } claimed)
        {
            next();
            return;
        }
        ServerApi.GrantEventUserRewards(new() { userId = Me, eventId = claimed.EventSerialNum, eventName = eventType.ToString() }, _ =>
        {
            isClaimKnown = true;
            if (claimed == Record && GetTimeRemainTime(claimed.ShutDownTime) < 0)
                EndRun();
            next();
        }, _ => failed());
    }

    void EndShow()
    {
        if (isClaimKnown)
            EndRun();
        else
            ClearActTempData();
    }

    /// <summary>Asks those who did well how they like the game.</summary>
    protected void AskForRating(DremloFile.DmSaveData.RateUsType reason)
    {
        if (SelfRank <= BestRanks)
            RateDialog.AskWhenFree(reason);
    }

    /// <summary>An answer that makes no sense hides the event. The log tells it once for each run.</summary>
    protected bool IsSound(GetEventDataResult data)
    {
        if (data.eventId == -1)
            return false;
        var fault = data.startTime >= data.endTime || data.endTime > data.resultTime ? "has its times in the wrong order" : FaultOf(data);
        if (fault is not null)
            TellFault(data.eventId, fault);
        return fault is null;
    }

    protected void TellFault(int run, string fault)
    {
        if (toldFaultOf == run)
            return;
        toldFaultOf = run;
        Log.Warn($"Run {run} of {eventType} {fault}, so it is not shown");
    }

    protected virtual string? FaultOf(GetEventDataResult data) => null;

    /// <summary>For the hub, which is refreshed after every answer: it must not ask again with each.</summary>
    public void AskForResults()
    {
        if (status == EventActivityStatus.IsCanGetReward || Clock.RealNow < asksResultsFrom)
            return;
        asksResultsFrom = Clock.RealNow + SecondsBetweenResults;
        GetEventUserData();
    }

    /// <summary>The results may be fetched by a tap: they are due, and the server can be reached.</summary>
    protected bool CanFetchResults => resultTime != 0 && GetResulttimeRemainTime() < 0 && CheckNetwork.Check() && !string.IsNullOrEmpty(DmFacebookPlayFabManager.SessionTicket);

    /// <summary>A tap on the icon while the results are counted.</summary>
    protected void FetchResults(string board)
    {
        if (resultTime == 0 || GetResulttimeRemainTime() >= 0)
            return;
        if (CheckNetwork.CheckNetError(true))
            return;
        if (string.IsNullOrEmpty(DmFacebookPlayFabManager.SessionTicket))
            return;
        UIManager.OpenPanel(EventStateManager.Busy);
        GetEventUserData(false, () =>
        {
            EventStateManager.Instance.CloseLoadingPanel();
            MultiPanelCtrl.Instance.RemoveQueueAssignPanel(board);
            if (EActivityStatus == EventActivityStatus.IsCanGetReward && !UIManager.CheckPanelOpeningByName(board))
                UIManager.OpenPanel(board);
        });
    }
}
