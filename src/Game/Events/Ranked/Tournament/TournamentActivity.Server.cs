/*
 * Ties the shared event manager to the tournament's own server calls. The event's data come first,
 * and only a qualified player goes on from there to ask for the standing. Scores and claims go
 * through the helpers of the base class.
 */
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
        // Data that TakeRun turns down must not replace the rewards.
        if (!TakeRun(data))
            return;
        SetCurrentRewardsDic(data.rewards);
        if (CheckIfIsQualified())
            GetEventUserData();
        else
            RefreshCityMapActIconBtn();
    });

    public override void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null) => AskStanding(isNeedAutoJoin, callback, failCallback);

    /// <summary>
    /// Sends the stored total and not the last gain, so a sending that was missed is made good by
    /// the next.
    /// </summary>
    public override void UpdateUserEventScore() => SendScore(Store.GetEventsSelfScore(Type, CurrentEventSerilaNum));

    public override void GrandUserEventRewards() => SettleClaim(() => AskForRating(DmSaveData.RateUsType.TournamentPlayerRank));

    public override void RefreshSeverData()
    {
        // The network is checked last, and so only when there is something to ask for.
        if (EActivityStatus == EventActivityStatus.IsAcitve && IsTournamentLevel && CheckNetwork.Check())
            GetEventUserData();
    }
}
