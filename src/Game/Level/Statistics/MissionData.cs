/*
 * Gathers the counts, records and dates of one level over its tries. PlayerStatistics calls the
 * event methods, which read the try's results from the static PlayerLevelData and, after a
 * failure, the level controller's figures. They must therefore run before those results are reset.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>How one level went so far, and the targets of its last failed try.</summary>
public class MissionData
{
    int _missionStartedCount;
    int _missionCompletedCount;
    int _missionFailedCount;
    int _missionFailTriggeredCount;
    int _missionAbandonedCount;
    int _boosterUsedCount;

    public int MissionAbandonedCount { get => _missionAbandonedCount; set => _missionAbandonedCount = value; }
    public int MissionFailedCount { get => _missionFailedCount; set => _missionFailedCount = value; }
    public int BoosterUsedCount { get => _boosterUsedCount; set => _boosterUsedCount = value; }
    public float ComboPerDishMax { get; set; }
    public float ComboPerDishMin { get; set; }
    public int GoalReachedMax { get; set; }

    // The last failed try
    public float Spawn { get; set; }
    public float WaitTime { get; set; }
    public float Density { get; set; }
    public float Complexity { get; set; }
    public int Combo { get; set; }
    public float TipsRate { get; set; }
    public float ComboPerDish { get; set; }
    public int DishNum { get; set; }
    public int OrderNum { get; set; }
    public float ControlPoint { get; set; }

    public int ContinueBoostUsedCount { get; set; }   // failed after going on once
    public DateTime? LastDateTimeMissionFailed { get; set; }
    public DateTime? LastDateTimeMissionStarted { get; set; }
    public DateTime? FirstDateTimeMissionFailed { get; set; }
    public float LostCustomerHappinessMax { get; set; }

    public void OnMissionStarted(LevelInfo levelInfo)
    {
        _missionStartedCount++;
        LastDateTimeMissionStarted = Clock.DeviceUtc;
    }

    public void OnMissionCompleted(LevelInfo levelInfo)
    {
        _missionCompletedCount++;
        KeepComboPerDish();
        KeepGoal(levelInfo);
    }

    public void OnMissionFailed(LevelInfo levelInfo)
    {
        _missionFailedCount++;
        KeepComboPerDish();
        var level = GameModeBase.LevelController;
        // A try that went on after a failing result only raises its own counter and leaves the
        // goal record alone, so the extra chance can't lift it. Simple mode is kept out too, but a
        // missing controller is not taken for simple mode.
        if (PlayerLevelData.IsUseResume)
            ContinueBoostUsedCount++;
        else if (level is not { SimpleMode: true })
            KeepGoal(levelInfo);
        // Without a controller the figures of the previous failed try stay in place.
        if (level is not null)
            KeepTargets(level);

        LastDateTimeMissionFailed = Clock.DeviceUtc;
        // The counter has been raised above, so 1 means this is the first failure; both dates then
        // hold the same instant.
        if (_missionFailedCount == 1)
            FirstDateTimeMissionFailed = LastDateTimeMissionFailed;
    }

    public void OnMissionFailTriggered(LevelInfo levelInfo) => _missionFailTriggeredCount++;

    public void OnBoostUsed(LevelInfo levelInfo) => _boosterUsedCount++;

    void KeepComboPerDish()
    {
        // Combo gold is divided by dishes served: 60 gold over 4 dishes offers 15 to the maximum,
        // and a try without dishes offers 0.
        ComboPerDishMax = MathF.Max(ComboPerDishMax, PlayerLevelData.ComboPerDish());
        ComboPerDishMin = MathF.Min(ComboPerDishMin, PlayerLevelData.ComboPerDish());
    }

    /// <summary>
    /// The goal's kind decides what is compared. For a gold goal, 300 from dishes, 20 in tips and
    /// 30 from combos offer 350; a goal kind that GoalReached doesn't know offers 0, which leaves a
    /// positive record as it was.
    /// </summary>
    void KeepGoal(LevelInfo levelInfo) => GoalReachedMax = Math.Max(GoalReachedMax, PlayerLevelData.GoalReached(levelInfo));

    void KeepTargets(DynamicBalancing.LevelController level)
    {
        Combo = level.Combo;
        WaitTime = level.WaitTime;
        Spawn = level.Spawn;
        Density = level.Density;
        Complexity = level.Complexity;
        TipsRate = level.TipsRate;
        OrderNum = level.OrderNum;
        DishNum = level.DishNum;
        ComboPerDish = level.ComboPerDish;
        ControlPoint = level.ControlPoint;
    }
}
