/*
 * Turns the player's open tasks into plain nodes of the save data and rebuilds them from there.
 * Finished tasks live in a separate list, so loading skips a node whose ID is in it. Load then
 * works out the unlocked rooms, and after that looks again at the tasks around the last of them.
 */
using static Tobrellan.Game.Yacht.Task;
using static Tobrellan.Game.Yacht.TaskTarget;
using Task = Tobrellan.Game.Yacht.Task;

namespace Tobrellan.Game;

// To and from the player's record.
public partial class YachtTaskManager
{
    public bool Save()
    {
        // With PlayerTasks still null nothing has been loaded, so the stored nodes stay as they
        // are instead of being overwritten.
        if (PlayerRuntimeData.SaveDataRef is not { } save || PlayerTasks is null)
            return false;
        (save.ActivedTask ??= new()).TaskInfoNodes = [.. PlayerTasks.Values.Select(NodeOf)];
        PlayerRuntimeData.PlayerNeedSave = true;
        return true;
    }

    static DmSaveData.TaskInfoNode NodeOf(Task task) => new()
    {
        ID = task.ID,
        Status = (int)task.Status,
        LaucherCode = task.LaucherCode,
        TargetProgress = task.Targets.ConvertAll(static target => (int)target.Status),
    };

    public bool Load()
    {
        // Set before the check, so that a player without stored nodes gets an empty dictionary and
        // AddTaskToPlayer, which refuses null, can work.
        PlayerTasks = [];
        if (PlayerRuntimeData.SaveDataRef?.ActivedTask?.TaskInfoNodes is not { } nodes)
            return false;
        foreach (var node in nodes.Where(node => !IsHadCompletedTheTask(node.ID)))
        {
            var task = PlayerTasks[node.ID] = new Task();
            task.Setup(node.ID, node.LaucherCode, node.TargetProgress, node.Status);
        }
        if (Table is null)
            return true;
        // Must come before CheckExistTask, which asks for the last unlocked room.
        CheckYachtRoomsUnlocked();
        CheckExistTask();
        return true;
    }

    /// <summary>The open rooms follow from the tasks that are paid.</summary>
    public void CheckYachtRoomsUnlocked()
    {
        if (PlayerRuntimeData.SaveDataRef?.YachtInfo is not { } yacht)
            return;
        // Starts from nothing but room 1, then replays the finished tasks and those in
        // ETS_WaitFinish.
        yacht.RestUnlockedRooms();
        yacht.UnlockRoom(1);
        foreach (var id in Completed.Concat(GetTasksFromStatus(ETaskStatus.ETS_WaitFinish).Select(static task => task.ID)))
        {
            if ((ETaskTargetType)Table.GetTaskActionType(id, 1) is not (ETaskTargetType.ETTT_UnlockHome or ETaskTargetType.ETTT_UnlockFloor))
                continue;
            if (Table.GetTaskParam(id, 1) is var room and not -1)
                yacht.UnlockRoom(room);
            else
                DataAnalysis.RecordLogMessage("[CheckYachtRoomsUnlocked] GetRoomID By TaskID" + id + "TaskInfoTable is not have this ID");
        }
    }

    /// <summary>Tasks that a newer table has put around those of the last room.</summary>
    public void CheckExistTask()
    {
        // Walks back from the newest finished task and stops at the first of an earlier room. With
        // finished rooms 1, 2, 3, 3 and last room 3, the neighbours of the last two are taken;
        // Except also drops duplicates.
        var lastRoom = PlayerRuntimeData.SaveDataRef?.YachtInfo?.LastUnlockedRoom() ?? 1;
        List<int> around =
        [
            .. Enumerable.Reverse(Completed)
                .TakeWhile(id => Table.GetRoomId(id) >= lastRoom)
                .SelectMany(id => (Table.GetPreTaskIDs(id) ?? []).Concat(Table.GetNextTaskIDs(id) ?? []))
                .Except(Completed),
        ];
        Log.Info($"{around.Count} tasks of the yacht are looked at again");
        foreach (var id in around)
            AddTaskToPlayer(id, IsForce: false);
    }
}
