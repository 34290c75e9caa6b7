/*
 * Asks the server for the golden hat's run and the player's standing, and keeps the status in
 * step. SeverInitGetEventData takes over stages and rewards, updates the status and then, for a
 * qualified player, goes on to GetEventUserData. CheckActivityStatus moves the status by clock and
 * qualification. The requests themselves run through the base class, which gets the matching
 * server calls from the two overrides at the top.
 */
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
        // Whoever has still not joined when less than 1 is left has missed the event.
        if (EActivityStatus == EventActivityStatus.isWaitRegister && GetEndtimeRemainTime() < 1)
            EActivityStatus = EventActivityStatus.IsMissTheEvent;
        // While the servers change or the start lies ahead, neither qualification nor clock is
        // looked at.
        if (IsServersToChange || GetStartTimeRemainTime() > 0)
            return;
        // Comes before the clock: without qualification the status is None, whatever the time.
        if (!CheckIfIsQualified())
            EActivityStatus = EventActivityStatus.None;
        else
            FollowClock();
    }

    public override void SeverInitGetEventData() => AskEventData(data =>
    {
        // A refused answer leaves stages, rewards and status as they were.
        if (!TakeRun(data))
            return;
        // NewRecord copies the stages, so they must be in place before a record is made.
        SetCurrentGoldenHatStageInfo(data.stages);
        SetCurrentRewardsDic(data.rewards);
        // Whoever plays on while the next answer is under way keeps his points.
        if (Record is not null)
            CheckActivityStatus();
        else
            EActivityStatus = EventActivityStatus.None;
        if (CheckIfIsQualified())
            GetEventUserData();
    });

    /// <summary>
    /// Null means no fault. A missing list counts as 0 and gives "has 0 stages instead of 5".
    /// </summary>
    protected override string? FaultOf(GetEventDataResult data) => data.stages?.Count == StageCount ? null : $"has {data.stages?.Count ?? 0} stages instead of {StageCount}";

    public override void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null) => AskStanding(isNeedAutoJoin, callback, failCallback);

    /// <summary>
    /// Sends the whole sum that ActProcessDataAfterWin worked out, not just the points of the last
    /// win.
    /// </summary>
    public override void UpdateUserEventScore() => SendScore(TempSelfScore);

    public override void GrandUserEventRewards() => SettleClaim(() => AskForRating(DmSaveData.RateUsType.GoldenHatPlayerRank));

    public override void RefreshSeverData()
    {
        if (EActivityStatus == EventActivityStatus.IsAcitve && CheckNetwork.Check())
            GetEventUserData();
    }
}
