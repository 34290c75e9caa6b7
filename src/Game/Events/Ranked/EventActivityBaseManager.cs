/*
 * Carries a ranked event through one run, from the record on the device or the server's answer
 * until it is dropped. ActLocalInit restores the fields from Store, lets CheckActivityStatus work
 * out the status and finishes in LocalInitOver. CheckServerInfo asks the server for the run first
 * and for the player's data on later calls. Derived events fill in the empty virtual methods.
 * ClearActTempData resets the fields only, while ClearActLocalSaveData removes the record too.
 */
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>What the ranked events have in common: a run with its times, how the player stands in it, his group and the rewards.</summary>
/// <remarks>Times are seconds since 1970 in single precision, which keeps them to 128 s. They are only ever compared as such.</remarks>
public abstract partial class EventActivityBaseManager<T> : Singleton<T>, IRankedContest where T : class, new()
{
    const int RestaurantsForTournament = 3;

    public virtual ActivityEventType eventType { get; set; }

    /// <summary>The server's number of this run; -1 without one.</summary>
    public int CurrentEventSerilaNum;
    /// <summary>
    /// Set by LocalInitOver once the record has led to a status other than None; while it is true,
    /// ActLocalInit returns at once.
    /// </summary>
    public bool HavenLocalInit;
    public bool HavenServerInit;

    /// <summary>
    /// In these times 0 means not known. Read against the clock it is long gone by, so code that
    /// needs the difference tests for 0 first.
    /// </summary>
    public float startTime;
    public float endTime;
    public float resultTime;
    public float showduration;
    public float shutdownTime;

    public int LevelPoolIdx;
    public int minKeysToShow;
    public int minKeysToJoin;
    public bool HavenShownIntroducePanel;
    public bool HavenShownMainActUIPanel;

    protected static DmEventsDataFile Store => DmEventsDataFile.Instance;

    /// <summary>What the device keeps of the event; null before the player has joined.</summary>
    protected EventInfo? Record => Store.GetEvent((int)eventType);

    // Taking it up and dropping it

    public virtual void ActLocalInit()
    {
        if (HavenLocalInit)
            return;
        // No record means that there is nothing to remove from the store, so clearing the fields
        // is enough.
        if (Record is not { } record)
        {
            ClearActTempData();
            return;
        }
        // Here the record itself goes as well, so the next start finds no tournament to restore.
        if (eventType == ActivityEventType.tournament && PlayerRuntimeData.PlayerMaxRegion() < RestaurantsForTournament)
        {
            ClearActLocalSaveData();
            return;
        }
        // The record supplies the number, end, results and shutdown. startTime is not set here,
        // and at 0 it counts as begun.
        CurrentEventSerilaNum = record.EventSerialNum;
        TempSelfScore = Store.GetEventsSelfScore((int)eventType);
        LastSelfRank = GetMySelfRankInUserGrops();
        (endTime, resultTime, shutdownTime) = (record.EndTime, record.ResultTime, record.ShutDownTime);
        // Needs the times set just above, and LocalInitOver goes by the status that it leaves.
        CheckActivityStatus();
        LocalInitOver();
    }

    public virtual void LocalInitOver()
    {
        // With None the flag stays false, so the next ActLocalInit reads the record again.
        if (EActivityStatus == EventActivityStatus.None)
            return;
        HavenLocalInit = true;
        GetMySelfRankInUserGrops();
        ActDebugLog($"{eventType} {CurrentEventSerilaNum}: {EActivityStatus}");
    }

    /// <summary>Besides the prize, which the server keeps.</summary>
    protected virtual Owed? Owes => null;

    /// <summary>The run is over for good, or the next one takes its place.</summary>
    void EndRun()
    {
        // Owes is read and paid before the clearing, because that removes the record and sets
        // score and rank to 0.
        if (Owes is { } owed)
            LateGifts.Pay(owed);
        ClearActLocalSaveData();
    }

    /// <summary>
    /// The record goes first, because clearing the fields notifies the red dot and refreshes the
    /// map, and whoever asks then should already find it gone.
    /// </summary>
    public virtual void ClearActLocalSaveData()
    {
        Store.RemoveEventData((int)eventType);
        ClearActTempData();
    }

    /// <summary>
    /// Both collections are emptied in place, so whoever holds a reference to them sees them empty
    /// too.
    /// </summary>
    public virtual void ClearActTempData()
    {
        (HavenLocalInit, HavenServerInit, HavenShownIntroducePanel, HavenShownMainActUIPanel) = (false, false, false, false);
        TempUserGroupList.Clear();
        CurrentActRewardsDic.Clear();
        CurrentEventSerilaNum = -1;
        startTime = endTime = resultTime = showduration = shutdownTime = 0;
        LevelPoolIdx = SelfRank = LastSelfRank = TempSelfScore = 0;
        // These two come last, for the hub asks for all of the above.
        EActivityStatus = EventActivityStatus.None;
        RefreshCityMapActIconBtn();
    }

    public virtual void CheckCreateEmptyLocalSave() => Store.AddEvents(NewRecord());

    /// <summary>
    /// Built from the present fields, so the run's number and its times have to be set before
    /// CheckCreateEmptyLocalSave is called.
    /// </summary>
    protected virtual EventInfo NewRecord() => new()
    {
        EventTypeId = (int)eventType,
        EventSerialNum = CurrentEventSerilaNum,
        EndTime = endTime,
        ResultTime = resultTime,
        UserEventsGroup = [],
        LevelPlayedCountDic = [],
    };

    // What each event adds

    public virtual void DDNATriggerMsgSetDDNACtrlInfo(DateTime dateTime, int eventID, string DDNADataStr) { }
    public virtual void ServerInitOver() { }
    public virtual bool CheckPlayEnterAnimation() => true;
    public virtual void CheckIfNeedAutoShowPanel() { }
    public virtual void ActProcessDataAfterWin() { }
    public virtual void SeverInitGetEventData() { }
    public virtual void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null) { }
    public virtual void UpdateUserEventScore() { }
    public virtual void GrandUserEventRewards() { }
    public virtual void RefreshSeverData() { }
    public virtual void ActivityUIIconBtnOnClick() { }
    public virtual void ActDebugLog(string logstr) { }

    /// <summary>
    /// Does nothing without a network or a login. For a player whose status is None, the user data
    /// is fetched only if his keys allow him both to see the event and to join it.
    /// </summary>
    public virtual void CheckServerInfo()
    {
        if (!CheckNetwork.Check() || !UserLogin.Instance.IsPlayFabLoggedIn)
            return;
        if (!HavenServerInit)
            SeverInitGetEventData();
        else if (EActivityStatus != EventActivityStatus.None || CheckIfIsQualified())
            GetEventUserData();
    }

    // Plain questions
    public int GetActivityID() => CurrentEventSerilaNum;
    public long GetEndTime() => (long)endTime;
    public long GetStartTimeRemainTime() => GetTimeRemainTime(startTime);
    public long GetEndtimeRemainTime() => GetTimeRemainTime(endTime);
    public long GetResulttimeRemainTime() => GetTimeRemainTime(resultTime);
    public long GetShutDowntimeRemainTime() => GetTimeRemainTime(shutdownTime);
    /// <summary>
    /// Seconds left, negative once the time has gone by: a time of 1000 against a clock of 940
    /// gives 60, against 1010 it gives -10. That is why callers test for at least 1 when something
    /// must still lie ahead.
    /// </summary>
    public long GetTimeRemainTime(float time) => (long)time - EventStateManager.GetUtcTime();
    public void SetHavenShownIntroducePanel() => HavenShownIntroducePanel = true;
    public void SetHavenShownMainActUIPanel() => HavenShownMainActUIPanel = true;
    public virtual bool CheckIfIsQualified() => CheckIfIsQualifiedToJoin() && CheckIfIsQualifiedToShow();
    /// <summary>
    /// The threshold itself is enough: with minKeysToJoin at 20, a player with 20 keys may join and
    /// one with 19 may not.
    /// </summary>
    public virtual bool CheckIfIsQualifiedToJoin() => PlayerRuntimeData.PlayerAllKeys() >= minKeysToJoin;
    public virtual bool CheckIfIsQualifiedToShow() => PlayerRuntimeData.PlayerAllKeys() >= minKeysToShow;
    /// <summary>
    /// Holds from the second of the start until one second is left, and not while the number is -1,
    /// which is what clearing leaves behind.
    /// </summary>
    public virtual bool CheckNeedShowNotice() => CurrentEventSerilaNum != -1 && GetStartTimeRemainTime() <= 0 && GetEndtimeRemainTime() >= 1;
    public bool ActivityIsNeedDDNAInfo() => EActivityStatus is EventActivityStatus.None or EventActivityStatus.NoQualify or EventActivityStatus.IsJustShow;
    public bool CheckDDNAEndTime(DateTime dt) => dt > Global.GetServerTimeUtc();

    /// <summary>
    /// OnMap may be null, and then there is no button to refresh.
    /// </summary>
    public void RefreshCityMapActIconBtn() => ActivityPanelNew.OnMap?.RefreshInfo();
}
