/*
 * Loads the event's record and table into memory and answers whether the event runs.
 * GetSavaDataRef does the loading, and CheckActiveState and TotalScore call it first; other
 * members read the fields as they were last loaded. ReadTable must run before QueueLayers, because
 * stages are counted from the points it fills in. Setters write to the save first and change
 * memory only if that succeeds.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>
/// The burger event: every win adds to the score, a loss throws away what was won within the stage. This file has its time;
/// "Score" what levels do to it, "Rewards" the chests.
/// </summary>
public partial class DuvedeDevivDataMgr : Singleton<DuvedeDevivDataMgr>
{
    public const int ACTIVITY_ID = 1;   // in the table of weekly events
    public const string DUVEDEDEVIV_NAME = "DuvedeDevivPanel";

    /// <summary>
    /// Marks a record made by CreateNewActivityInfo; CheckNeedCreateNewInfo does not take it for an
    /// older event.
    /// </summary>
    const int LocalEventId = -2;

    public DateTime StartDate, EndDate, LastAutoOpenPanelDate;
    /// <summary>
    /// True only after a record with a start time was read; without it the dates may be left over
    /// from an earlier read.
    /// </summary>
    public bool hasData;

    bool isGetSaveData;
    TableItem? source;   // the save that all of this was read from
    bool isOpenActicityPanelNew = true;

    static int EventId => PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EventId ?? 0;

    /// <summary>Reads the record, once for each event and each save.</summary>
    public void GetSavaDataRef()
    {
        // Another save forces a new read. A new record in the same save does not, so
        // CreateNewActivityInfo clears the flag.
        if (isGetSaveData && source == PlayerRuntimeData.SaveDataRef)
            return;
        (isGetSaveData, hasData, source) = (true, false, PlayerRuntimeData.SaveDataRef);
        if (PlayerRuntimeData.GetDuvedeDevivDataInfo() is not { StartTime: { Length: > 0 } } record)
        {
            (totalScore, ScoreBeforeOpen, NeedPlayBurgerAnim) = (0, 0, false);
            AnimList.Clear();
            /// <summary>
            /// The table is read even without a record, so stages and totals exist, with no chest
            /// claimed.
            /// </summary>
            ReadTable([]);
            return;
        }
        StartDate = DateText.Read(record.StartTime) ?? default;
        // A text that cannot be read gives the default date, which lies in the past, so the event
        // counts as over.
        EndDate = DateText.Read(record.EndTime) ?? default;
        LastAutoOpenPanelDate = DateText.Read(record.LastAutoOpenDate) ?? default;
        (totalScore, ScoreBeforeOpen, NeedPlayBurgerAnim) = (record.TotalScore, record.ScoreBeforeOpen, record.AnimState);
        ReadTable(record.ReceivedList ?? []);
        QueueLayers();
        hasData = true;
    }

    /// <summary>
    /// Rows stand in the order of the stages: 2, 3 and 5 give a TotalNeedScore of 10 and a
    /// FinalNeedScore of 5. Points must differ, as each is the key of its stage.
    /// </summary>
    void ReadTable(List<int> received)
    {
        PointReceivedStateDic.Clear();
        DuvedeDevivRewardDic.Clear();
        TotalNeedScore = FinalNeedScore = 0;
        foreach (var row in CDManager.Data<DuvedeDevivInfoTable>().DuvedeDevivInfo)
        {
            TotalNeedScore += row.check;
            FinalNeedScore = row.check;
            if (row.avatar != 0)
                avatarItemId = row.avatar;
            // A row with a check of 0 makes no stage.
            if (row.check != 0)
                PointReceivedStateDic[row.check] = received.Contains(row.check);
            if (row.items is { Count: > 0 })
                DuvedeDevivRewardDic[row.check] = row.items;
        }
    }

    // Layers of the burger that fell while nobody looked
    void QueueLayers()
    {
        // With points 2, 3 and 5, a shown score of 1 and a score of 5 queue layers 1 and 2. From a
        // shown score of 2 the queue also begins at 1, since a score at the end of a stage still
        // belongs to it; InitPanelState then removes that layer.
        StageBeforeOpen = GetStageByScore(ScoreBeforeOpen);
        AnimList.Clear();
        if (!NeedPlayBurgerAnim && totalScore <= ScoreBeforeOpen)
            return;
        for (var stage = StageBeforeOpen; stage < GetStageByScoreWithoutSelf(totalScore); stage++)
            AnimList.Add(stage);
        NeedPlayBurgerAnim = AnimList.Count > 0;
    }

    public bool CheckActiveState()
    {
        GetSavaDataRef();
        var now = Global.GetServerTimeUtc();
        // Both ends count as running.
        return (hasData && StartDate <= now && now <= EndDate) || LocalizedActivityManager.Instance.CheckActiveDuvedeDeviv();
    }

    /// <summary>A new event, with an empty record.</summary>
    public void CreateNewActivityInfo(DateTime _endTime)
    {
        CreateNewDuvedeDevivInfo(LocalEventId, ActiveMode.Local, Global.GetServerTimeUtc(), _endTime);
        // Without this, the read below would return early and keep the old event in memory.
        isGetSaveData = false;
        GetSavaDataRef();
    }

    public void CreateNewDuvedeDevivInfo(int _eventId, ActiveMode mode, DateTime _startTime, DateTime _endTime) => PlayerRuntimeData.CreateNewDuvedeDevivDataInfo(new()
    {
        ActiveMode = mode,
        EventId = _eventId,
        StartTime = DateText.Write(_startTime),
        EndTime = DateText.Write(_endTime),
        LastAutoOpenDate = DateText.Write(_startTime),
    });

    /// <summary>
    /// True without a record, with an unreadable end, after the end, or for a higher event id. A
    /// running record with id -2 stays, although -2 is below an id such as 7.
    /// </summary>
    public bool CheckNeedCreateNewInfo(int _eventId, ActiveMode mode, string endTime) =>
        PlayerRuntimeData.GetDuvedeDevivDataInfo() is not { } record || DateText.Read(record.EndTime) is not { } end
            || Global.GetServerTimeUtc() > end || (record.EventId < _eventId && record.EventId != LocalEventId);

    /// <summary>The event comes by its own schedule only.</summary>
    public void ParsingMessage(string messageStr) { }

    /// <summary>
    /// Does not load the record: before the first read EndDate is the default, and the event counts
    /// as timed out.
    /// </summary>
    public bool CheckActivityTimeOut() => Global.GetServerTimeUtc() > EndDate;
    public bool CheckActivityNotTimeOut() => !CheckActivityTimeOut();
    /// <summary>
    /// Negative once the event has ended.
    /// </summary>
    public TimeSpan GetActiveLeftTime() => EndDate - Global.GetServerTimeUtc();
    public string GetActivityName() => "DuvedeDeviv";

    // What opens by itself

    public bool CheckIsNeedAutoOpenPanel() => CheckActiveState() && CheckIsNeedNotice();

    /// <summary>Once in a run of the game.</summary>
    public bool CheckIsNeedAutoOpenIntroducePanel()
    {
        // The one chance is spent only while the event is active, so an event that starts later in
        // the run can still use it.
        if (!isOpenActicityPanelNew || !CheckActiveState())
            return false;
        isOpenActicityPanelNew = false;
        return true;
    }

    public bool SetLastAutoOpenPanelDate()
    {
        var now = Global.GetServerTimeUtc();
        if (!PlayerRuntimeData.SetBQLastAutoOpenDate(now))
            return false;
        LastAutoOpenPanelDate = now;
        return true;
    }

    public void RefreshCityMapActIconBtn()
    {
        if (UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew") is { IsOpened: true } hub)
            hub.RefreshInfo();
    }
}
