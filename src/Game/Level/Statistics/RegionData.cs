/*
 * Counts a restaurant's starts, completions, failures and fail triggers in arrays of four. The
 * event methods share Count, which picks the slots to raise.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>How a restaurant's levels went: all of them, then by sub-level from 1 to 3.</summary>
public class RegionData
{
    readonly int[] _missionStartedCount = new int[4];
    readonly int[] _missionCompletedCount = new int[4];
    readonly int[] _missionFailedCount = new int[4];
    readonly int[] _missionFailTriggeredCount = new int[4];
    readonly int[] _missionAbandonedCount = new int[4];

    public IReadOnlyList<int> Abandoned => _missionAbandonedCount;
    public IReadOnlyList<int> Started => _missionStartedCount;
    public IReadOnlyList<int> Completed => _missionCompletedCount;

    public void OnMissionStarted(LevelInfo levelInfo) => Count(_missionStartedCount, levelInfo);
    public void OnMissionCompleted(LevelInfo levelInfo) => Count(_missionCompletedCount, levelInfo);
    public void OnMissionFailed(LevelInfo levelInfo) => Count(_missionFailedCount, levelInfo);
    public void OnMissionFailTriggered(LevelInfo levelInfo) => Count(_missionFailTriggeredCount, levelInfo);

    /// <summary>
    /// Sub-level 2 raises slots 0 and 2. Sub-level 0 or 4 raises slot 0 alone, so the total can
    /// exceed the sum of the other slots, and the range check keeps the index inside the array.
    /// </summary>
    static void Count(int[] counts, LevelInfo level)
    {
        counts[0]++;
        if (level.subLvl is > 0 and < 4)
            counts[level.subLvl]++;
    }
}
