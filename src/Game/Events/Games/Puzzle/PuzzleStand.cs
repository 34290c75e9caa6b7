/*
 * Sets up a jigsaw event without a server: Event builds the message, Begin hands it to
 * PuzzleActivityManager, and Finish does the tasks of single pieces. Begin must come before
 * Finish, which looks its task up in the manager. Two debug commands change the kind of the
 * running event or finish all its tasks.
 */
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A jigsaw that has begun an hour ago, for stages, pictures and tests.</summary>
public static class PuzzleStand
{
    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    /// <summary>
    /// The event lasts the given days, counted from its start and not from now. With the defaults
    /// it began 1 hour ago and ends in 7 * 24 - 1 = 167 hours.
    /// </summary>
    public static InGameEvent Event(string kind = "Easter", double hoursAgo = 1, double days = 7) => new()
    {
        EventName = RemoteActivityManager.PuzzleActivity,
        StartTime = Time(-hoursAgo),
        EndTime = Time(days * 24 - hoursAgo),
        Config = JsonSerializer.SerializeToElement(new PuzzleActivityData
        {
            eventType = kind,
            avatarRewardId = 103492,
            frameRewardId = 104071,
            puzzleChests = [.. Enumerable.Range(0, 7).Select(static box => new DmSaveData.PuzzleTreasureChestInfo { ChestIndex = box, Rewards = [new() { id = 100401, Amount = 5 }, new() { id = 100101, Amount = 1 }] })],
            specialeRewards = [new() { PuzzleIndex = 6, Rewards = [new() { id = 100401, Amount = 10 }] }],
        }),
    };

    public static void Begin(string kind = "Easter", params ReadOnlySpan<int> claimed)
    {
        Puzzle.InitPuzzleActivityInfo(Event(kind));
        foreach (var piece in claimed)
        {
            // The task is finished first and then marked as claimed, as in a real game.
            Finish(piece);
            Puzzle.SetPuzzleIsClaimed(piece);
        }
    }

    /// <summary>Does the task of a piece.</summary>
    public static void Finish(int piece)
    {
        var task = Puzzle.GetPuzzleTaskItemByPuzzleIndex(piece)!;
        // Adds only what is missing: 3 for a target of 5 with 2 done. Progress is counted by type
        // and not by piece, so another task of that type may move too.
        Puzzle.AddProgressByComplateType((ConfigureTable.PuzzleTaskType)task.CompleteType, task.TargetProgress - task.CurrentProgress);
    }

    [DebugCommand("Jigsaw: begin another one")]
    public static void Next()
    {
        var kinds = Enum.GetNames<PuzzleActivityManager.PuzzleEventType>();
        // Goes round the kinds: after the last, the remainder is 0 and the first comes again.
        Puzzle.InitPuzzleActivityInfo(Event(kinds[((int)Puzzle.GetPuzzleActivityEventType() + 1) % kinds.Length]));
    }

    [DebugCommand("Jigsaw: finish all tasks")]
    public static void FinishAll()
    {
        for (var piece = 1; piece <= Puzzle.PuzzleCount; piece++)
            Finish(piece);
    }

    /// <summary>
    /// Negative hours lie in the past. The quoted T and Z are plain letters, and the invariant
    /// culture keeps digits and calendar the same on each device.
    /// </summary>
    static string Time(double hours) => Global.GetServerTimeUtc().AddHours(hours).ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", System.Globalization.CultureInfo.InvariantCulture);
}
