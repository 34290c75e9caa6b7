/*
 * Keeps the player's state in the top event and on the jackpot wheel, both inside the save record.
 * AddNewEvent moves the running event to the previous one and starts a fresh one, whose progress,
 * status and rank are then set one by one. A rank also moves the cooking level, which is how the
 * league goes up and down. Events of the ScoreRank type also count failures per level.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The top event with its league, and the jackpot wheel.
public static partial class PlayerRuntimeData
{
    const int ScoreRank = 2;   // the only kind of event that counts failures

    // The running event
    public static int EventID() => Read(save => save.RunningTopData?.id, -1);
    public static void EventID(int EventID) => Write(save => save.RunningTopData, top => top.id = EventID);
    public static int EventProgress() => Read(save => save.RunningTopData?.progress, -1);
    public static int GetEventType() => Read(save => save.RunningTopData?.actype, -1);
    public static int GetEventRank() => Read(save => save.RunningTopData?.rank, -1);
    public static ETopEventStatus GetEventStatus() => (ETopEventStatus)Read(save => save.RunningTopData?.status, (int)ETopEventStatus.ETES_Gameover);
    public static void SetEventStatus(ETopEventStatus status) => WriteLater(save => save.RunningTopData, top => top.status = (int)status);
    public static List<FailureRecord>? GetRunningActivityData() => Read(save => save.RunningTopData)?.activityData;

    // The one before
    public static int GetPreviousEventID() => Read(save => save.PreviousTopData?.id, 0);
    public static int GetPreviousEventProgress() => Read(save => save.PreviousTopData?.progress, 0);
    public static int GetPreviousEventRank() => Read(save => save.PreviousTopData?.rank, 0);
    public static List<FailureRecord>? GetPreviousActivityData() => Read(save => save.PreviousTopData)?.activityData;

    public static void AddNewEvent(int eventID, int eventType, bool isForce)
    {
        // The same id again is ignored, so progress survives repeated calls. With isForce the
        // event starts over and its own old state becomes the previous one.
        if (!isForce && eventID == EventID())
            return;
        Write(save =>
        {
            // The first event has no predecessor; an empty one stands in, so a previous event
            // exists from then on.
            var old = save.RunningTopData ?? new();
            // Copied before RunningTopData is replaced. The failures are not carried over, so
            // GetPreviousActivityData gives null after this.
            save.PreviousTopData = new()
            {
                id = old.id,
                progress = old.progress,
                rank = old.rank,
                actype = old.actype,
                status = (int)ETopEventStatus.ETES_Gameover,
                activityData = null,
            };
            save.RunningTopData = new() { id = eventID, actype = eventType, status = (int)ETopEventStatus.ETES_Running };
        });
    }

    public static void EventProgress(int Progress, bool isInc) => WriteLater(save => save.RunningTopData, top =>
    {
        // Joining is recorded at the first progress, so the test has to see the old value. Adding
        // 3 to 0 records it; adding 2 more makes 5 and does not.
        if (Progress > 0 && top.progress == 0)
            DataAnalysis.RecordJoinActivity(CDManager.Data<ActivityInfoTable>().getIDFromType(top.actype));
        top.progress = isInc ? top.progress + Progress : Progress;
    });

    /// <summary>The first ten rise in the league, the fortieth and all behind fall.</summary>
    public static void SetEventRank(int value)
    {
        // Without a running event there is no rank to store, and the cooking level must not move
        // either.
        if (!WriteLater(save => save.RunningTopData, top => top.rank = value))
            return;
        // Rank 10 still rises, 11 to 39 stay, 40 falls. The level moves on each call, even with
        // the same rank, so a result should be reported once.
        if (value <= 10)
            SetCookingLevel(GetCookingLevel() + 1);
        else if (value >= 40)
            SetCookingLevel(GetCookingLevel() - 1);
    }

    public static int GetCookingLevel() => Read(save => save.CookingLevel, 0);

    // Tries of a level that were not won
    public static void IncGameFailureToScoreRank(int level, int value)
    {
        if (Read(save => save.RunningTopData) is not { actype: ScoreRank } top)
            return;
        // A missing list is attached to the event itself, so that the records added below are part
        // of the save.
        var failures = top.activityData ??= [];
        if (failures.Find(known => known.level == level) is { } record)
        {
            record.count += value;
            /// <summary>
            /// A level already known is only marked for a later save, while a new one is saved at
            /// once. Level 12 failed twice with value 1 ends as one record with count 2.
            /// </summary>
            PlayerNeedSave = true;
            return;
        }
        failures.Add(new(level, value));
        Save();
    }

    /// <summary>
    /// Gives 0 for events of another type and for levels without a record.
    /// </summary>
    public static int GetGameFailureCountFromScroeRank(int level) =>
        Read(save => save.RunningTopData) is { actype: ScoreRank } top ? top.activityData?.Find(known => known.level == level)?.count ?? 0 : 0;

    // The jackpot wheel
    public static void CreatNewJackpotDataInfo(double endtimeticks) => Write(save => save.JackpotPlayerData = new() { EndTimeTicks = endtimeticks });
    public static double GetJackPotDataInfoEndTimeTicks() => Read(save => save.JackpotPlayerData?.EndTimeTicks, 0.0);
    public static void SetJackpotLuckyWheelState(int state) => WriteLater(save => save.JackpotPlayerData, wheel => wheel.LuckyWheelSate = state);
    public static int GetJackpotLuckyWheelState() => Read(save => save.JackpotPlayerData?.LuckyWheelSate, 0);
    public static void SetJackpotDataRollTimes(int times) => WriteLater(save => save.JackpotPlayerData, wheel => wheel.HavenRollTimes = times);
    public static int GetJackpotDataRollTimes() => Read(save => save.JackpotPlayerData?.HavenRollTimes, 0);
    public static int GetJackpotDataSequenWinTimes() => Read(save => save.JackpotPlayerData?.SequenWinTimes, 0);

    /// <summary>
    /// Wins add up and one loss clears them: 2 becomes 3 after a win and 0 after a loss.
    /// </summary>
    public static void SetJackpotDataSequenWinTimes(bool isafterwin) =>
        WriteLater(save => save.JackpotPlayerData, wheel => wheel.SequenWinTimes = isafterwin ? wheel.SequenWinTimes + 1 : 0);

    public static void JackpotLuckyWheelDonePart() => WriteLater(save => save.JackpotPlayerData, wheel =>
    {
        // The state climbs by one and stays at 2: 0, 1, 2, 2. The wins start again from 0 for the
        // next part.
        wheel.LuckyWheelSate = Math.Min(wheel.LuckyWheelSate + 1, 2);
        wheel.SequenWinTimes = 0;
    });
}
