/*
 * Registers the festival tasks with the hub: the entry is open only while the task season runs and
 * the festival's id is 0, and it leads to the task panel.
 */
namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class FestivalActivityTaskData
{
    public static readonly HubEntry Entry = new(HubEntries.FestivalTasks, static () => !Instance.CheckIfTaskTimeOut() && !Instance.CheckIfTaskNotYetTime() && Festival.GetFestivalID() == 0,
        static () => HubEntries.Until(Instance.GetFestivalTaskEndTime()), HubEntry.Opens("ChristmasTaskPanel"))
    {
        // When the season is over, the stars are settled against the chest, too.
        Owes = new(204136, static () => ActivityTaskManager.Instance.IsDayOver, static () => ActivityTaskManager.Instance.TakeWhatWaits(isOver: ActivityTaskManager.LastDay < 1)),
        Parameter = ("festivalTask", static text => Instance.TaskInitialzed(text)),
    };
}
