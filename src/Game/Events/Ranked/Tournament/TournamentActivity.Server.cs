using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// What it asks of the server, and the status that follows.
public partial class TournamentActivity
{
    protected override void CallEventData(GetEventDataRequest request, Action<GetEventDataResult> done, Action<ResultError> failed) => ServerApi.GetTournamentData(request, done, failed);
    protected override void CallUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult> done, Action<ResultError> failed) => ServerApi.GetTournamentUserData(request, done, failed);

    /// <summary>At the start only those far on the tour ask; for the others it comes with the first scene.</summary>
    public override bool CheckIfHaveQualificationConnectSever() => base.CheckIfHaveQualificationConnectSever() && PlayerRuntimeData.CanSelectWorld() > CitiesToStartEarly;

    public override void SeverInitGetEventData() => AskEventData(data =>
    {
        if (!IsSound(data))
        {
            EActivityStatus = EventActivityStatus.None;
            return;
        }
        var end = (float)data.endTime;
        if (Record is { } record && (record.EventSerialNum != data.eventId || record.EndTime != end))
            ClearActLocalSaveData();
        CurrentEventSerilaNum = data.eventId;
        // A run that was missed, or shown to its end
        if (Record is null && GetTimeRemainTime(end) < 0)
        {
            EActivityStatus = EventActivityStatus.None;
            return;
        }
        (minKeysToShow, minKeysToJoin) = (data.minKeysToShow, data.minKeysToJoin);
        (startTime, endTime, resultTime, showduration) = (data.startTime, end, data.resultTime, data.resultDuration);
        if (data.eventStatus is not ("PENDING" or "RESULT_READY" or "ACTIVE"))
            return;
        SetCurrentRewardsDic(data.rewards);
        if (CheckIfIsQualified())
            GetEventUserData();
        else
            RefreshCityMapActIconBtn();
    });

    public override void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null) => AskUserData(isNeedAutoJoin, wantsDetail: false, data =>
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
        callback?.Invoke();
    }, EventStateManager.Instance.CloseLoadingPanel, () =>
    {
        EventStateManager.Instance.CloseLoadingPanel();
        failCallback?.Invoke();
    });

    public override void UpdateUserEventScore() => SendScore(Store.GetEventsSelfScore(Type, CurrentEventSerilaNum));

    public override void GrandUserEventRewards() => SettleClaim(() => AskForRating(DmSaveData.RateUsType.TournamentPlayerRank));

    public override void RefreshSeverData()
    {
        if (EActivityStatus == EventActivityStatus.IsAcitve && IsTournamentLevel && CheckNetwork.Check())
            GetEventUserData();
    }
}
