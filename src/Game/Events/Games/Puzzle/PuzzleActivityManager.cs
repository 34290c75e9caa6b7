/*
 * Runs the jigsaw event on top of the saved player data, which holds the tasks, dates, progress
 * and claims. InitPuzzleActivityInfo takes the server's event and, if it is new and running, Begin
 * pays the old picture's leftovers and saves a fresh one with its tasks. Progress counts while the
 * event is active. Claiming pieces through SetPuzzleIsClaimed makes full columns and rows wait as
 * boxes, and claiming all boxes completes the picture.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The jigsaw: twelve pieces with a task each, and a gift box for every full column and row.</summary>
public partial class PuzzleActivityManager : Singleton<PuzzleActivityManager>, RemoteActivity
{
    public const string PanelName = "PuzzleActivityPanel";

    /// <summary>
    /// The numbers hang together: 4 columns times 3 rows make 12 pieces, and 4 plus 3 make 7 boxes.
    /// Change one and the others must follow.
    /// </summary>
    public readonly int PuzzleCount = 12, BoxCount = 7, PuzzleHorizontalQuantity = 4, PuzzleVerticalQuantity = 3;

    static DateTime Now => Global.GetServerTimeUtc();

    // Its time

    public List<EventNameAndQueryId> GetRequestInformations() => [new(RemoteActivityManager.PuzzleActivity, -1)];

    /// <summary>The server tells of the same event again and again. Only a new one brings a new picture.</summary>
    public virtual void InitPuzzleActivityInfo(InGameEvent inGameEvent)
    {
        // A config or date that can't be read is logged, and the saved picture stays as it is.
        try
        {
            var settings = inGameEvent.ConvertConfig<PuzzleActivityData>();
            var (start, end) = (RemoteActivityManager.Utc(inGameEvent.StartTime), RemoteActivityManager.Utc(inGameEvent.EndTime));
            // Begun early, it would count as an older one once its time has come.
            if (start <= Now && Now < end && PlayerRuntimeData.CheckRefreshPuzzleActivityDataInfo(start, settings.eventType ?? ""))
                Begin(settings, start, end);
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            DataAnalysis.RecordLogMessage($"parametersDic  is not valid :  {inGameEvent.Config}, from {inGameEvent.StartTime} to {inGameEvent.EndTime}: {error.Message}");
        }
    }

    void Begin(PuzzleActivityData settings, DateTime start, DateTime end)
    {
        // Has to come before the new record is created: what still waits is read from the old one.
        LateGifts.Pay(Entry.Owes!);
        PlayerRuntimeData.CreatNewPuzzleActivityDataInfo(settings.eventType ?? "", DateText.Write(start), DateText.Write(end),
            settings.puzzleChests, settings.specialeRewards, settings.avatarRewardId, settings.frameRewardId);
        GetRandomTasks();
        // There may be no map on the screen, and then there is no button to update.
        ActivityPanelNew.OnMap?.CheckPuzzleActivityBtn();
    }

    public void GetRandomTasks()
    {
        for (var place = 0; place < PuzzleCount; place++)
            PlayerRuntimeData.AddTaskByPuzzleIndex(place);
    }

    /// <summary>
    /// The start belongs to the event, the end does not. A date that is missing reads as null, and
    /// a comparison with null is false, so without a saved event this is inactive.
    /// </summary>
    public bool CheckActivityIsActive() =>
        DateText.Read(PlayerRuntimeData.GetPuzzleActivityStartTime()) <= Now && Now < DateText.Read(PlayerRuntimeData.GetPuzzleActivityEndDate());

    public string GetEndTime() => PlayerRuntimeData.GetPuzzleActivityEndDate() ?? "";
    /// <summary>
    /// The subtraction comes before the ??, so a missing end gives zero. After the end the result
    /// is negative.
    /// </summary>
    public TimeSpan GetActivityLeftTime() => DateText.Read(GetEndTime()) - Now ?? TimeSpan.Zero;

    /// <summary>With something to collect it opens by itself, also after its end. The next picture pays what still waits.</summary>
    public bool CheckAutoOpenPanel() => PlayerRuntimeData.GetWaitClaimBoxs()?.Count > 0 || PlayerRuntimeData.GetWaitClaimPuzzles()?.Count > 0 || FinalPrizesWait;

    // Tasks

    public void AddProgressByComplateType(PuzzleTaskType type, int increment)
    {
        if (CheckActivityIsActive())
            PlayerRuntimeData.AddProgressByComplateType(type, increment);
    }

    /// <summary>Days count from the first look at the picture on.</summary>
    public void CheckLastLoginTime()
    {
        // The panel calls CountLoginDay directly and so writes the first date. Until then this
        // check does nothing.
        if (!string.IsNullOrEmpty(PlayerRuntimeData.GetPuzzleLastUpdateTime()))
            CountLoginDay();
    }

    /// <summary>
    /// Adds at most one step for a UTC date: a second call on the same day finds that date saved
    /// and returns. With no date saved yet the comparison fails, and the first day counts at once.
    /// </summary>
    public void CountLoginDay()
    {
        var today = Clock.DeviceUtc;
        if (!CheckActivityIsActive() || PlayerRuntimeData.GetPuzzleTaskItemByComplateType(PuzzleTaskType.AccumulatedLogin) is null
            || DateText.Read(PlayerRuntimeData.GetPuzzleLastUpdateTime())?.Date == today.Date)
            return;
        PlayerRuntimeData.SetPuzzleLastUpdateTime(DateText.Write(today));
        AddProgressByComplateType(PuzzleTaskType.AccumulatedLogin, 1);
    }

    public PuzzleTaskItem? GetPuzzleTaskItemById(int taskId) => PlayerRuntimeData.GetPuzzleTaskItemById(taskId);
    public PuzzleTaskItem? GetPuzzleTaskItemByPuzzleIndex(int puzzleIndex) => PlayerRuntimeData.GetPuzzleTaskItemByPuzzleIndex(puzzleIndex);
    public float GetTargetProgress(PuzzleTaskItem task) => PlayerRuntimeData.GetCompleteParamById(task.Id);
    public void UpdateLastScore(int taskId) => PlayerRuntimeData.UpdateLastProgressById(taskId);

    // Pieces and boxes

    public bool CheckPuzzleIsWaitClaim(int puzzleIndex) => PlayerRuntimeData.GetWaitClaimPuzzles()?.Contains(puzzleIndex) == true;
    public bool CheckPuzzleIsClaimed(int puzzleIndex) => PlayerRuntimeData.GetAllClaimedPuzzles()?.Contains(puzzleIndex) == true;
    public bool CheckChestIsWaitClaim(int boxId) => PlayerRuntimeData.GetWaitClaimBoxs()?.Contains(boxId) == true;
    public List<int> GetAllClaimedBoxs() => PlayerRuntimeData.GetAllClaimedBox() ?? [];
    /// <summary>
    /// Goes by the boxes, not the pieces: with all 12 pieces claimed and one box still shut, the
    /// picture is not complete.
    /// </summary>
    public bool IsComplete => GetAllClaimedBoxs().Count >= BoxCount;

    /// <summary>Boxes 0 to 3 belong to the columns, the others to the rows, from the lowest up.</summary>
    public List<int> GetBoxTargetTasksByBoxId(int boxId) => boxId < PuzzleHorizontalQuantity
        ? [.. Enumerable.Range(0, PuzzleVerticalQuantity).Select(row => row * PuzzleHorizontalQuantity + boxId + 1)]
        : [.. Enumerable.Range(1, PuzzleHorizontalQuantity).Select(column => (BoxCount - 1 - boxId) * PuzzleHorizontalQuantity + column)];

    /// <summary>
    /// A missing or empty list gives -1, which keeps it apart from a list with no piece claimed,
    /// which gives 0.
    /// </summary>
    public int GetComplateTaskNumWithList(List<int>? pieces) => pieces is { Count: > 0 } ? pieces.Count(CheckPuzzleIsClaimed) : -1;

    public void SetPuzzleIsClaimed(int puzzleIndex)
    {
        // Saved before the boxes are checked, or the check would miss this very piece. One piece
        // can fill two boxes: piece 12 belongs to column box 3 and to row box 4.
        PlayerRuntimeData.SetPuzzleIsClaimed(puzzleIndex);
        CheckAllCanClaimChest();
    }

    public void CheckAllCanClaimChest()
    {
        for (var box = 0; box < BoxCount; box++)
        {
            // Pieces are numbered from 1: box 0 needs 1, 5 and 9, box 4 needs 9 to 12, and box 6
            // needs 1 to 4.
            if (GetBoxTargetTasksByBoxId(box).TrueForAll(CheckPuzzleIsClaimed))
                PlayerRuntimeData.AddWaitClaimChests(box);
        }
    }

    public void SetBoxIsClaimed(int boxId) => PlayerRuntimeData.SetBoxIsClaimed(boxId);
}
