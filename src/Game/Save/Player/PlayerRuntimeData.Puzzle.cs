/*
 * Keeps the picture puzzle event inside the player's record, where one PuzzleInfo holds it all and
 * is null until the event is created. A piece starts with a task drawn from the table into
 * TaskList; progress that reaches the target puts its number into WaitUnlockPuzzles, and claiming
 * moves it on to UnlockPuzzles. Boxes go the same way, from WaitClaimChests to ClaimedChests. The
 * getters hand out the stored lists themselves, so a change made to one of them changes the record
 * but still needs a save.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The picture puzzle: every piece has a task, every full row and column a box.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// The longest an event can run, counted from the moment it is created.
    /// </summary>
    const int PuzzleDays = 7;

    /// <summary>
    /// Null without a record as well as without an event, so the getters below fall back to a
    /// default in both cases.
    /// </summary>
    static PuzzleInfo? Puzzle => Read(save => save.PuzzleActivityData);

    // The event
    public static void CreatNewPuzzleActivityDataInfo(string eventType, string startTime, string endTime, List<PuzzleTreasureChestInfo>? puzzleChests,
        List<PuzzleSpecialRewardsInfo>? specialRewards, int finaleAvatarId, int frameRewardId)
    {
        var now = Global.GetServerTimeUtc();
        // The end passed in counts only when it can be read and comes no later than this. Created
        // on the 1st, an event said to end on the 5th ends then, but one said to end on the 20th
        // ends on the 8th.
        var last = now.AddDays(PuzzleDays);
        Write(save => save.PuzzleActivityData = new()
        {
            EventType = eventType,
            StartDate = DateText.Write(now),
            EndDate = DateText.Write(DateText.Read(endTime) is { } end && end <= last ? end : last),
            TaskList = [],
            PuzzleChests = puzzleChests,
            UnlockPuzzles = [],
            WaitUnlockPuzzles = [],
            ClaimedChests = [],
            WaitClaimChests = [],
            LastLoginTime = "",
            PuzzleSpecialRewards = specialRewards,
            AvatarRewardId = finaleAvatarId,
            FrameRewardId = frameRewardId,
        });
    }

    public static bool CheckPuzzleActivityDataIsNotInited() => Puzzle is null;
    public static string GetPuzzleActivityEventType() => Puzzle?.EventType ?? "";
    public static string? GetPuzzleActivityStartTime() => Puzzle?.StartDate;
    public static string? GetPuzzleActivityEndDate() => Puzzle?.EndDate;
    public static int GetPuzzleActivityAvatarId() => Puzzle?.AvatarRewardId ?? -1;
    public static int GetPuzzleActivityFrameId() => Puzzle?.FrameRewardId ?? -1;
    public static bool CheckIsClaimedPuzzleAvatarReward() => Puzzle?.IsObtainedAvatarReward == true;
    public static bool CheckIsClaimedPuzzleFrameReward() => Puzzle?.IsObtainedFrameReward == true;
    /// <summary>
    /// Without an event the part is null, so Write changes nothing and saves nothing.
    /// </summary>
    public static void SetIsClaimedPuzzleAvatarReward() => Write(_ => Puzzle, static puzzle => puzzle.IsObtainedAvatarReward = true);
    public static void SetIsClaimedPuzzleFrameReward() => Write(_ => Puzzle, static puzzle => puzzle.IsObtainedFrameReward = true);
    public static string? GetPuzzleLastUpdateTime() => Puzzle?.LastLoginTime;
    public static void SetPuzzleLastUpdateTime(string newTime) => Write(_ => Puzzle, puzzle => puzzle.LastLoginTime = newTime);

    /// <summary>
    /// True when the event has to be created anew: its start can't be read, its type differs, or it
    /// began before the new start. One that began exactly then is kept.
    /// </summary>
    public static bool CheckRefreshPuzzleActivityDataInfo(DateTime newStartTime, string eventType) =>
        DateText.Read(GetPuzzleActivityStartTime()) is not { } start || GetPuzzleActivityEventType() != eventType || start < newStartTime;

    // Tasks. Positions count from 0, pieces from 1
    public static List<PuzzleTaskItem>? GetPuzzleTasks() => Puzzle?.TaskList;
    public static PuzzleTaskItem? GetPuzzleTaskItemById(int taskId) => GetPuzzleTasks()?.Find(task => task.Id == taskId);
    public static PuzzleTaskItem? GetPuzzleTaskItemByPuzzleIndex(int puzzleIndex) => GetPuzzleTasks()?.Find(task => task.PuzzleIndex == puzzleIndex);

    /// <summary>
    /// Finds the first task of the kind, finished or not, whereas AddProgressByComplateType passes
    /// over finished ones.
    /// </summary>
    public static PuzzleTaskItem? GetPuzzleTaskItemByComplateType(PuzzleTaskType puzzleComplateType) =>
        GetPuzzleTasks()?.Find(task => task.CompleteType == (int)puzzleComplateType);

    public static int GetCompleteParamById(int taskId) => GetPuzzleTaskItemById(taskId)?.TargetProgress ?? -1;
    /// <summary>
    /// Until this is called, the gap between the two values is the progress made since the last
    /// call.
    /// </summary>
    public static void UpdateLastProgressById(int taskId) => Write(_ => GetPuzzleTaskItemById(taskId), task => task.LastProgress = task.CurrentProgress);

    public static PuzzleSpecialRewardsInfo? GetPuzzleSpecialRewards(int PuzzleIndex) =>
        Puzzle?.PuzzleSpecialRewards?.Find(rewards => rewards.PuzzleIndex == PuzzleIndex);

    public static PuzzleTaskInfo? GetRandomTasksByPuzzleIndex(int puzzleIndex)
    {
        if (Puzzle is null)
            return null;
        var tasks = CDManager.Data<PuzzleTaskInfoTable>().PuzzleTaskInfo.FindAll(task => task.PuzzleIndex == puzzleIndex);
        // The count is the open upper end of the draw, so the result is a valid index. An empty
        // list has to be caught first.
        return tasks.Count == 0 ? null : tasks[Rand.Int(0, tasks.Count)];
    }

    public static void AddTaskByPuzzleIndex(int puzzleIndex)
    {
        // Turns the position into a piece number: position 0 draws from the rows of piece 1.
        // Nothing is added without an event, a matching row or its conditions.
        if (GetRandomTasksByPuzzleIndex(puzzleIndex + 1) is not { TaskConditions: { } wanted } drawn)
            return;
        // The task gets its own values from the drawn row, so the draw stays settled in the save.
        Write(_ => Puzzle, puzzle => (puzzle.TaskList ??= []).Add(new(drawn.Id, drawn.PuzzleIndex, wanted.DesTextId, (PuzzleTaskType)wanted.CompleteType,
            wanted.CompleteParam, wanted.ExtendParam, drawn.RewardId, GetPuzzleSpecialRewards(puzzleIndex + 1)?.Rewards)));
    }

    /// <summary>Advances the first unfinished task of a kind: two pieces may have the same one.</summary>
    public static void AddProgressByComplateType(PuzzleTaskType puzzleComplateType, int Increment)
    {
        // Finished tasks are skipped, so a second piece with the same kind of task starts to fill
        // only once the first is done.
        if (GetPuzzleTasks()?.Find(task => task.CompleteType == (int)puzzleComplateType && task.CurrentProgress < task.TargetProgress) is not { } task)
            return;
        // What exceeds the target is not carried over: 4 of 5 plus 3 gives 7, and the next task of
        // the kind gets nothing.
        task.CurrentProgress += Increment;
        // Reached once for a task, because the search above no longer finds it afterwards. That
        // keeps the piece from being queued twice.
        if (task.CurrentProgress >= task.TargetProgress)
            (Puzzle!.WaitUnlockPuzzles ??= []).Add(task.PuzzleIndex);
        Save();
    }

    // Pieces
    public static List<int>? GetWaitClaimPuzzles() => Puzzle?.WaitUnlockPuzzles;
    /// <summary>
    /// Complete and claimed pieces are the same list; one that still waits to be claimed is in
    /// neither answer.
    /// </summary>
    public static List<int>? GetAllComplatePuzzles() => Puzzle?.UnlockPuzzles;
    public static List<int>? GetAllClaimedPuzzles() => Puzzle?.UnlockPuzzles;

    /// <summary>
    /// Creates the claimed list if the save lacks it, so that it is null only when there is no
    /// event.
    /// </summary>
    public static void SetPuzzleIsClaimed(int puzzleId) =>
        Claim(Puzzle?.WaitUnlockPuzzles, Puzzle is { } puzzle ? puzzle.UnlockPuzzles ??= [] : null, puzzleId);

    // Boxes
    public static List<PuzzleRewardInfo>? GetRewardsByBoxId(int boxId) => Puzzle?.PuzzleChests?.Find(box => box.ChestIndex == boxId)?.Rewards;
    public static List<int>? GetWaitClaimBoxs() => Puzzle?.WaitClaimChests;
    public static List<int>? GetAllClaimedBox() => Puzzle?.ClaimedChests;
    public static bool CheckBoxIsClaimedOrWaitClaim(int boxId) => GetWaitClaimBoxs()?.Contains(boxId) == true || GetAllClaimedBox()?.Contains(boxId) == true;
    public static void SetBoxIsClaimed(int boxId) => Claim(Puzzle?.WaitClaimChests, Puzzle is { } puzzle ? puzzle.ClaimedChests ??= [] : null, boxId);

    public static void AddWaitClaimChests(int boxId)
    {
        // Keeps a box from being queued again while it waits or after it was claimed.
        if (!CheckBoxIsClaimedOrWaitClaim(boxId))
            Write(_ => Puzzle, puzzle => (puzzle.WaitClaimChests ??= []).Add(boxId));
    }

    static void Claim(List<int>? waiting, List<int>? claimed, int id)
    {
        // Only marks the record as changed. If the id was claimed already, AddOnce does not save,
        // and this mark still gets the removal into the next write.
        if (waiting?.Remove(id) == true)
            PlayerNeedSave = true;
        // Also runs for an id that was not waiting, which then counts as claimed all the same.
        AddOnce(claimed, id);
    }
}
