/*
 * Works out which stage a ranked event has reached for this player and holds it in one field.
 * CheckActivityStatus weighs the run's times and the player's keys against the present and passes
 * to FollowClock once the player may join. Stages listed in IsServersToChange are not moved on
 * from there. Changes go through EActivityStatus, which also notifies the event's red dot.
 */
namespace Tobrellan.Game;

// How the player stands in the event, and what follows from the clock.
public abstract partial class EventActivityBaseManager<T>
{
    EventActivityStatus status;

    public EventActivityStatus EActivityStatus
    {
        get => status;
        // The subject is notified after the field is set, so a listener reads the new status;
        // setting the same value notifies as well.
        set
        {
            status = value;
            if (DotSubject is { } subject)
                RedPointEventSystem.Instance.NotifySubject(subject);
        }
    }

    /// <summary>Tells its red dot that the status has changed.</summary>
    protected virtual ESubjectType? DotSubject => null;

    public EventActivityStatus GetActivityStatus() => status;
    public bool CheckIsWaitingForRegister() => status == EventActivityStatus.isWaitRegister;
    public bool CheckIsWaitingForGetReward() => status == EventActivityStatus.IsCanGetReward;
    public bool CheckIsNeedNotice() => CheckIsWaitingForRegister() || CheckIsWaitingForGetReward();

    public virtual bool CheckIfHaveQualificationConnectSever() => status is not (EventActivityStatus.None or EventActivityStatus.IsJustShow);

    public virtual bool CheckIfCanDisplayOnCityMapUI()
    {
        // The clock is consulted first, so that a run which has just ended is not shown on the
        // strength of its old status.
        CheckActivityStatus();
        return status is not (EventActivityStatus.None or EventActivityStatus.IsMissTheEvent or EventActivityStatus.SettlementNotReward);
    }

    public virtual void CheckActivityStatus()
    {
        if (status == EventActivityStatus.isWaitRegister && GetEndtimeRemainTime() <= 1)
            EActivityStatus = EventActivityStatus.IsMissTheEvent;
        // No answer of the server ends this, and the button would stay until the next run.
        if (status == EventActivityStatus.NoQualify && GetEndtimeRemainTime() < 1)
            EActivityStatus = EventActivityStatus.None;
        // A start time of 0 lies in the past, so a run without one counts as begun.
        if (IsServersToChange || GetStartTimeRemainTime() >= 1)
            return;
        if (!CheckIfIsQualifiedToShow())
            EActivityStatus = EventActivityStatus.None;
        else if (!CheckIfIsQualifiedToJoin())
            EActivityStatus = GetEndtimeRemainTime() >= 1 ? EventActivityStatus.NoQualify : EventActivityStatus.None;
        else
            FollowClock();
    }

    protected bool IsServersToChange =>
        status is EventActivityStatus.NoQualify or EventActivityStatus.IsMissTheEvent or EventActivityStatus.isWaitRegister or EventActivityStatus.IsCanGetReward;

    /// <summary>Running, waiting for the results, or on show after the claim.</summary>
    protected void FollowClock()
    {
        // Once shutdownTime is set, the end and the results no longer count. With 0 seconds left
        // the event is still on show; EndShow is called only below that. With shutdownTime 0, the
        // end gone by and no resultTime, the status stays as it is.
        if (shutdownTime != 0)
        {
            if (GetShutDowntimeRemainTime() < 0)
                EndShow();
            else
                EActivityStatus = EventActivityStatus.IsJustShow;
        }
        else if (GetEndtimeRemainTime() >= 1)
            EActivityStatus = EventActivityStatus.IsAcitve;
        else if (resultTime != 0)
            EActivityStatus = EventActivityStatus.IsPending;
    }
}
