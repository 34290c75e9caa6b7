/*
 * Keeps the start and end of the festival's task season, and falls back first to the player's task
 * info and then to the festival's own dates. TaskInitialzed takes the season as JSON text, stores
 * it in the static taskInfo and begins new tasks when the start has changed. The two time checks
 * compare these dates with the server's UTC clock.
 */
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The season of the festival's tasks. Without a word of its own it is the festival's time.</summary>
public partial class FestivalActivityTaskData : Singleton<FestivalActivityTaskData>
{
    public static FestivalTaskInfo? taskInfo;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public ActivityTaskInfo? taskTableInfo => PlayerRuntimeData.GetActivityTaskInfo();

    /// <summary>
    /// The festival gives -1 for none; then the ID in the player's task info is asked, and without
    /// that the result is -1 too.
    /// </summary>
    public int GetFestivalTaskID() => Festival.GetFestivalID() is not -1 and var festival ? festival : taskTableInfo?.festivalID ?? -1;

    public DateTime GetFestivalTaskStartTime() => DateText.Read(taskInfo?.startDate ?? taskTableInfo?.startTime) ?? Festival.GetFestivalStartTime();
    public DateTime GetFestivalTaskEndTime() => DateText.Read(taskInfo?.endDate ?? taskTableInfo?.endTime) ?? Festival.GetFestivalEndTime();

    public bool CheckIfTaskTimeOut() => GetFestivalTaskEndTime() < Global.GetServerTimeUtc();
    public bool CheckIfTaskNotYetTime() => GetFestivalTaskStartTime() > Global.GetServerTimeUtc();

    public void TaskInitialzed(string str)
    {
        Log.Info($"Festival tasks: {str}");
        try
        {
            var season = JsonSerializer.Deserialize<FestivalTaskInfo>(str, WireJson.Options);
            // Both dates must be readable before anything is stored, so a bad text ends in the
            // catch and leaves the earlier season and tasks untouched.
            if (season is null || DateText.Read(season.startDate) is null || DateText.Read(season.endDate) is null)
                throw new JsonException("it has no dates");
            taskInfo = season;
            // The same start text means the same season, perhaps with a new end: the running tasks
            // stay and just the times are set below. With another start the waiting gifts are paid
            // out before new tasks begin.
            if (taskTableInfo?.startTime != season.startDate)
            {
                if (ActivityTaskManager.Instance.LoadFromSaveData())
                    LateGifts.Pay(Entry.Owes! with { Take = static () => ActivityTaskManager.Instance.TakeWhatWaits(isOver: true) });
                PlayerRuntimeData.BeginActivityTasks();
            }
            PlayerRuntimeData.SetActivityTaskInfoTime(season.startDate, season.endDate);
        }
        catch (JsonException damage)
        {
            DataAnalysis.RecordLogMessage($"FestivalTask is not valid :  {str} {nameof(FestivalActivityTaskData)} TaskInitialzed()");
            Log.Warn($"The season of festival tasks \"{str}\" cannot be read: {damage.Message}");
        }
    }
}
