/*
 * Keeps the player's run of rainbow rush in step with the clock, the local record and the server.
 * TakeEventData accepts a run, GetEventUserData then fetches the group, and SetEventUserData
 * stores it. CurrentStatus derives the status from all of these, and most decisions here rest on
 * it, so CheckActivityStatus has to run after any of them changes. Won hearts go into the store
 * first and to the server when there is a network.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Rainbow rush: each happy guest of a won level brings one to five hearts.</summary>
public partial class RainbowRushActivity : EventActivityBaseManager<RainbowRushActivity>, IEventActivity
{
    const string Board = "RainbowRushDialog";
    const string ResultIsReady = "RESULT_READY";
    const int Type = (int)ActivityEventType.rainbowrush;
    const int SeventhLevel = 10010071;

    public override ActivityEventType eventType { get; set; } = ActivityEventType.rainbowrush;

    /// <summary>Hearts that the map, and the board, have not shown yet.</summary>
    public int EnterButtonShowLocalAddScore, DialogItemShowLocalAddScore;

    /// <summary>
    /// Starts at the earliest date, so the first question to the server is due at once.
    /// </summary>
    public DateTime lastTimeOfGetDataFromSever;
    public TimeSpan updateUserDataTnterval = TimeSpan.FromMinutes(5);
    public string serverEventStatus = "";
    public bool userHasRewardsData;
    public bool isInitScore;

    /// <summary>
    /// True while a question about the group is under way; it holds back the icon's animation and a
    /// second fetch by click.
    /// </summary>
    bool isGettingUserData;

    public string GetActivityName() => "RainbowRush";
    public bool CheckRainbowRushIsActive() => EActivityStatus == EventActivityStatus.IsAcitve;
    public string GetNowMySelfRank() => CheckNetwork.Check() && SelfRank != 0 ? $"{SelfRank}" : "";

    public override void ClearActTempData()
    {
        EnterButtonShowLocalAddScore = DialogItemShowLocalAddScore = 0;
        (serverEventStatus, userHasRewardsData, isInitScore) = ("", false, false);
        base.ClearActTempData();
    }

    /// <summary>
    /// A run that is just on show needs nothing more from the server.
    /// </summary>
    public override bool CheckIfHaveQualificationConnectSever() =>
        EActivityStatus != EventActivityStatus.IsJustShow && PlayerRuntimeData.CheckHavePassedLevelByLevelUID(SeventhLevel);

    public override bool CheckNeedShowNotice() => base.CheckNeedShowNotice() && CheckIfIsQualified();

    // A won level

    public void CheckAddActivityScore(int addScore)
    {
        // Uses the status as last worked out; hearts won outside an active run are dropped.
        if (addScore <= 0 || EActivityStatus != EventActivityStatus.IsAcitve)
            return;
        // Two counts of the same hearts, as map and board each empty their own when they show
        // them.
        EnterButtonShowLocalAddScore += addScore;
        DialogItemShowLocalAddScore += addScore;
        // Added to the stored score rather than to the one in memory: 300 stored and 12 won give
        // 312. Offline, the sum stays in the store.
        TempSelfScore = addScore + Store.GetEventsSelfScore(Type);
        Store.SetEventsSelfScore(Type, TempSelfScore, -1);
        if (CheckNetwork.Check())
            UpdateUserEventScore();
    }

    // Where the player stands, by the clock and by the server's last answer

    public override void CheckActivityStatus() => EActivityStatus = CurrentStatus();

    /// <summary>
    /// The checks follow the course of a run: start, end, shutdown, result, reward. Each relies on
    /// the earlier ones having failed, so their order matters. A phase counts as over once less
    /// than one second of it is left.
    /// </summary>
    EventActivityStatus CurrentStatus()
    {
        if (Record is not { } record || record.EventSerialNum == -1 || !CheckIfIsQualified() || GetStartTimeRemainTime() >= 1)
            return EventActivityStatus.None;
        var hasJoined = record.UserEventsGroup is { Count: > 0 };
        if (GetEndtimeRemainTime() >= 1)
            return hasJoined ? EventActivityStatus.IsAcitve : EventActivityStatus.isWaitRegister;
        // Who hasn't joined by the end has no result to wait for.
        if (!hasJoined)
            return EventActivityStatus.None;
        // A shutdown time takes the place of the result phases: the board is only on show until
        // then, and afterwards the event is gone.
        if (shutdownTime != 0)
            return GetShutDowntimeRemainTime() >= 1 ? EventActivityStatus.IsJustShow : EventActivityStatus.None;
        if (GetResulttimeRemainTime() >= 1)
            return EventActivityStatus.IsPending;
        // The clock alone isn't enough: until the server's answer says that the result is ready,
        // the player keeps waiting. The status is empty after ClearActTempData, so it has to be
        // fetched again.
        if (serverEventStatus != ResultIsReady)
            return EventActivityStatus.SettlementNotReward;
        return userHasRewardsData ? EventActivityStatus.IsCanGetReward : EventActivityStatus.None;
    }

    // On the map

    /// <summary>To the end, then to the result.</summary>
    public long SecondsLeft => GetEndtimeRemainTime() >= 1 ? GetEndtimeRemainTime() : Math.Max(0, GetResulttimeRemainTime());

    public override bool CheckIfCanDisplayOnCityMapUI()
    {
        CheckActivityStatus();
        return EActivityStatus is not (EventActivityStatus.None or EventActivityStatus.IsMissTheEvent);
    }

    public override bool CheckPlayEnterAnimation() => EActivityStatus switch
    {
        EventActivityStatus.isWaitRegister or EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow => true,
        EventActivityStatus.IsPending or EventActivityStatus.SettlementNotReward => !isGettingUserData && CanFetchResults,
        _ => false,
    };

    public override void CheckIfNeedAutoShowPanel()
    {
        CheckActivityStatus();
        if (EActivityStatus == EventActivityStatus.IsCanGetReward)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Board, null, null, -1);
    }

    public override void ActivityUIIconBtnOnClick()
    {
        CheckActivityStatus();
        // Which panel opens depends on whether the player has joined; with the result still due,
        // it is fetched first and the board's name passed along.
        if (EActivityStatus == EventActivityStatus.isWaitRegister)
            UIManager.OpenPanel("RainbowRushIntroducePanel", new UIParam().SetSingParam("justForNotice", false));
        else if (EActivityStatus is EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow)
            UIManager.OpenPanel(Board);
        else if (EActivityStatus is EventActivityStatus.IsPending or EventActivityStatus.SettlementNotReward && !isGettingUserData)
            FetchResults(Board);
    }

    // The server

    protected override void CallEventData(GetEventDataRequest request, Action<GetEventDataResult> done, Action<ResultError> failed) => ServerApi.GetRainbowRushData(request, done, failed);
    protected override void CallUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult> done, Action<ResultError> failed) => ServerApi.GetRainbowRushUserData(request, done, failed);

    public override void CheckServerInfo()
    {
        // A game may run for days: when this run is over, the next one is asked for.
        if (HavenServerInit && GetEndtimeRemainTime() < 1)
        {
            CheckActivityStatus();
            // Only a status of None allows a new question; a run still waiting for its result or
            // reward is kept.
            HavenServerInit = EActivityStatus != EventActivityStatus.None;
        }
        base.CheckServerInfo();
    }

    public override void SeverInitGetEventData() => AskEventData(TakeEventData);

    internal void TakeEventData(GetEventDataResult data)
    {
        // Once a run is accepted, further answers are ignored until HavenServerInit is false
        // again.
        if (HavenServerInit || !IsSound(data))
            return;
        // The same number with another end time also counts as a new run.
        var isNew = Record is not { } record || record.EventSerialNum != data.eventId || record.EndTime != data.endTime;
        // Has to come before the new values are set, as it also clears what is kept in memory.
        if (isNew)
            ClearActLocalSaveData();
        CurrentEventSerilaNum = data.eventId;
        (startTime, endTime, showduration) = (data.startTime, data.endTime, data.resultDuration);
        // With a shutdown time set, the earlier result time stays.
        if (shutdownTime == 0)
            resultTime = data.resultTime;
        (minKeysToShow, minKeysToJoin) = (data.minKeysToShow, data.minKeysToJoin);
        // HavenServerInit stays false here, so a player who qualifies later can still get in.
        if (!CheckIfIsQualified())
        {
            CheckActivityStatus();
            return;
        }
        if (isNew)
        {
            CheckCreateEmptyLocalSave();
            ActLocalInit();
        }
        SetCurrentRewardsDic(data.rewards);
        CheckActivityStatus();
        HavenServerInit = true;
        RefreshCityMapActIconBtn();
        // By now the record and times are in place, which the check inside GetEventUserData needs.
        if (data.eventStatus is "PENDING" or ResultIsReady or "ACTIVE")
            GetEventUserData();
    }

    public override void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null)
    {
        CheckActivityStatus();
        // Joining skips the check, as it must go out even if the last answer is fresh.
        if (!isNeedAutoJoin && !CheckNeedGetEventUserData())
            return;
        isGettingUserData = true;
        AskUserData(isNeedAutoJoin, wantsDetail: true, data =>
        {
            isGettingUserData = false;
            // Noted before the group is checked, so an answer without a group also starts the
            // five-minute wait.
            lastTimeOfGetDataFromSever = Global.GetServerTimeUtc();
            if (data.groupId == 0 || data.groupUsers is not { Count: > 0 })
            {
                // What is known of the group stays.
                if (data.groupId != 0)
                    TellFault(data.eventId, "has an empty group");
                EventStateManager.Instance.CloseLoadingPanel();
                return;
            }
            SetEventUserData(data);
            callback?.Invoke();
        }, AskAgainSoon, () =>
        {
            AskAgainSoon();
            failCallback?.Invoke();
        });
    }

    void AskAgainSoon()
    {
        isGettingUserData = false;
        // Sets the last answer back so that only 30 seconds of the wait remain: a failure at
        // 12:00:00 is noted as 11:55:30, and the five minutes are over just after 12:00:30.
        lastTimeOfGetDataFromSever = Global.GetServerTimeUtc() - updateUserDataTnterval + TimeSpan.FromSeconds(30);
        EventStateManager.Instance.CloseLoadingPanel();
    }

    public bool CheckNeedGetEventUserData()
    {
        if (!CheckIfIsQualified() || GetStartTimeRemainTime() >= 1)
            return false;
        if (Record is null)
            return true;
        // While the result is due, the five-minute wait doesn't apply; once it is in or the run is
        // just on show, there is nothing left to ask.
        return CurrentEventSerilaNum != -1 && EActivityStatus switch
        {
            EventActivityStatus.IsPending or EventActivityStatus.SettlementNotReward => true,
            EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow => false,
            _ => Global.GetServerTimeUtc() - lastTimeOfGetDataFromSever > updateUserDataTnterval,
        };
    }

    public void SetEventUserData(GetEventUserDataResult data)
    {
        if (Record is null)
            CheckCreateEmptyLocalSave();
        // An answer without details leaves the last known status in place.
        if (data.eventDetail is { } detail)
            serverEventStatus = detail.eventStatus ?? "";
        userHasRewardsData = data.rewards is { Count: > 0 };
        // An empty list must not wipe the event's general prizes set by TakeEventData.
        if (userHasRewardsData)
            SetCurrentRewardsDic(data.rewards);
        // Compared before the group is stored; if there is news, the score is sent only after
        // storing.
        var isNews = CheckSelfScoreInSeverGroup(data.groupUsers);
        SaveUserGroupWithSorted(data.groupUsers);
        if (isNews)
            UpdateUserEventScore();
        // The first answer sets the earlier rank equal to the present one, so no change of rank
        // appears out of nothing.
        if (!isInitScore)
            (isInitScore, LastSelfRank) = (true, SelfRank);
        // Has to come last, as the status depends on the group, the server's status and the
        // rewards set above.
        CheckActivityStatus();
        RefreshCityMapActIconBtn();
    }

    public override void UpdateUserEventScore() => SendScore(TempSelfScore);

    public override void GrandUserEventRewards()
    {
        // With the status emptied, CurrentStatus no longer offers the reward while the claim is
        // settled.
        serverEventStatus = "";
        SettleClaim(() => AskForRating(DremloFile.DmSaveData.RateUsType.RainbowRushPlayerRank));
    }
}
