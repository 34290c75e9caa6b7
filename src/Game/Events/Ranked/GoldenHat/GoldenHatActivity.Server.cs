using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// What it asks of the server, and the status that follows.
public partial class GoldenHatActivity
{
    protected override void CallEventData(GetEventDataRequest request, Action<GetEventDataResult> done, Action<ResultError> failed) => ServerApi.GetGoldenHatData(request, done, failed);
    protected override void CallUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult> done, Action<ResultError> failed) => ServerApi.GetGoldenHatUserData(request, done, failed);

    public override bool CheckIfHaveQualificationConnectSever() =>
        EActivityStatus != EventActivityStatus.IsJustShow && PlayerRuntimeData.CheckHavePassedLevelByLevelUID(SeventhLevel);

    public override void CheckActivityStatus()
    {
        // Most of the time the player has not joined.
        if (Record is null && EActivityStatus is not EventActivityStatus.isWaitRegister)
            return;
        if (EActivityStatus == EventActivityStatus.isWaitRegister && GetEndtimeRemainTime() < 1)
            EActivityStatus = EventActivityStatus.IsMissTheEvent;
        if (IsServersToChange || GetStartTimeRemainTime() > 0)
            return;
        if (!CheckIfIsQualified())
            EActivityStatus = EventActivityStatus.None;
        else
            FollowClock();
    }

    public override void SeverInitGetEventData() => AskEventData(data =>
    {
        if (!IsSound(data))
        {
            EActivityStatus = EventActivityStatus.None;
            return;
        }
        var end = (float)data.endTime;
        var isKnown = Record is { } record && record.EventSerialNum == data.eventId && record.EndTime == end;
        if (!isKnown && Record is not null)
            ClearActLocalSaveData();
        CurrentEventSerilaNum = data.eventId;
        if (!isKnown && GetTimeRemainTime(end) < 0)
        {
            EActivityStatus = EventActivityStatus.None;
            return;
        }
        (minKeysToShow, minKeysToJoin) = (data.minKeysToShow, data.minKeysToJoin);
        (startTime, endTime, resultTime, showduration) = (data.startTime, end, data.resultTime, data.resultDuration);
        if (data.eventStatus is not ("PENDING" or "RESULT_READY" or "ACTIVE"))
            return;
        SetCurrentGoldenHatStageInfo(data.stages);
        SetCurrentRewardsDic(data.rewards);
        // Whoever plays on while the next answer is under way keeps his points.
        if (isKnown)
            CheckActivityStatus();
        else
            EActivityStatus = EventActivityStatus.None;
        if (CheckIfIsQualified())
            GetEventUserData();
    });

    protected override string? FaultOf(GetEventDataResult data) => data.stages?.Count == StageCount ? null : $"has {data.stages?.Count ?? 0} stages instead of {StageCount}";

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

    public override void UpdateUserEventScore() => SendScore(TempSelfScore);

    public override void GrandUserEventRewards() => SettleClaim(() => AskForRating(DmSaveData.RateUsType.GoldenHatPlayerRank));

    public override void RefreshSeverData()
    {
        if (EActivityStatus == EventActivityStatus.IsAcitve && CheckNetwork.Check())
            GetEventUserData();
    }
}
