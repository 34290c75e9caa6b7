/*
 * Keeps two saved scores and derives the control point from their sum. BalancePoints swings
 * quickly within 25 either way, while BasePoints moves slowly from 0 to 100. The mission events
 * pass each result to PlayerStatistics, and only completion and failure then move the scores
 * through Move. CheckIfNeedSimpleMode stands apart: it reads those statistics, not the scores, and
 * draws by chance.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DynamicBalancing;

/// <summary>Turns wins and failures into one number, the control point: 0 is easiest, 1 hardest.</summary>
public class DynamicDifficulty
{
    public const float MaxPoints = 100;
    public const float MaxBalance = 25;
    public const float DefaultBasePoints = 0;

    // By sub-level, from 1
    public static readonly float[] BalanceIncreaseOnMissionCompleted = [10, 15, 25];
    public static readonly float[] BalanceDecreaseOnMissionFailed = [10, 10, 10];
    /// <summary>
    /// The base gains 6 for the third sub-level but loses only 3 there, so wins and failures in
    /// turn still raise it. On the first two, gain and loss are equal.
    /// </summary>
    public static readonly float[] BaseIncreaseOnMissionCompleted = [1, 2, 6];
    public static readonly float[] BaseDecreaseOnMissionFailed = [1, 2, 3];

    static DynamicDifficulty? instance;

    DifficultyMode _mode = DifficultyMode.DynamicMode;

    public static DynamicDifficulty Instance => instance ??= new();

    public DifficultyMode Mode { get => _mode; set => _mode = value; }

    // The record reaches its file with the next save.
    public float BalancePoints
    {
        // Reads as 0 while no save is loaded; a value set then is dropped.
        get => (float)(PlayerRuntimeData.SaveDataRef?.BalancePoints ?? 0);
        set
        {
            if (PlayerRuntimeData.SaveDataRef is { } save)
                save.BalancePoints = Math.Clamp(value, -MaxBalance, MaxBalance);
        }
    }

    public float BasePoints
    {
        get => (float)(PlayerRuntimeData.SaveDataRef?.BasePoints ?? DefaultBasePoints);
        set
        {
            if (PlayerRuntimeData.SaveDataRef is { } save)
                save.BasePoints = Math.Clamp(value, 0, MaxPoints);
        }
    }

    public float ControlPoint => CalculateControlPoint();

    /// <summary>
    /// The default arm serves DynamicMode and any undefined value. Base 40 and balance 10 give 0.5;
    /// base 90 and balance 25 are cut from 115 to 100 and give 1.
    /// </summary>
    float CalculateControlPoint() => _mode switch
    {
        DifficultyMode.MinMode => 0,
        DifficultyMode.MidMode => 0.5f,
        DifficultyMode.MaxMode => 1,
        _ => Math.Clamp(BasePoints + BalancePoints, 0, MaxPoints) / MaxPoints,
    };

    // What the level tells

    public void OnMissionStartedEvent(LevelInfo levelInfo)
    {
        PlayerStatistics.Instance.OnMissionStarted(levelInfo);
        Tell("Started", levelInfo);
    }

    public void OnMissionCompletedEvent(LevelInfo levelInfo)
    {
        PlayerStatistics.Instance.OnMissionCompleted(levelInfo);
        Tell("Completed", levelInfo);
        Move(levelInfo, BalanceIncreaseOnMissionCompleted, BaseIncreaseOnMissionCompleted, 1);
    }

    /// <summary>
    /// Recorded only; the points fall in OnMissionFailedEvent.
    /// </summary>
    public void OnMissionFailTriggeredEvent(LevelInfo levelInfo)
    {
        PlayerStatistics.Instance.OnMissionFailTriggered(levelInfo);
        Tell("Fail Triggered", levelInfo);
    }

    public void OnMissionFailedEvent(LevelInfo levelInfo)
    {
        PlayerStatistics.Instance.OnMissionFailed(levelInfo);
        Tell("Failed", levelInfo);
        Move(levelInfo, BalanceDecreaseOnMissionFailed, BaseDecreaseOnMissionFailed, -1);
    }

    static void Tell(string what, LevelInfo level) => Log.Info($"Dynamic Difficulty: Mission {what} Event Received!{level.lvl}-{level.subLvl}");

    void Move(LevelInfo level, float[] balance, float[] basis, int direction)
    {
        // Sub-levels count from 1 and the arrays from 0; numbers outside 1 to 3 use the nearest
        // entry. A failure on sub-level 3 takes 10 from the balance and 3 from the base, before
        // the setters clamp.
        var index = Math.Clamp(level.subLvl - 1, 0, 2);
        BalancePoints += direction * balance[index];
        BasePoints += direction * basis[index];
        Log.Info($"Dynamic Difficulty: {BasePoints}:{BalancePoints}");
    }

    // Simple mode

    /// <summary>Whether this try is made much easier: more likely the longer a key level has held the player up.</summary>
    public bool CheckIfNeedSimpleMode(LevelInfo levelInfo)
    {
        if (!levelInfo.IsCityLevel() || !IsKeyLevel(levelInfo.id))
            return false;
        var boosts = PlayerStatistics.Instance.GetMissionContinueBoostUsedCount(levelInfo.id);
        var hours = (int)(TimeSinceFirstFailedInLevel(levelInfo.id)?.TotalHours ?? 0);
        var fails = FailedTimesInLevel(levelInfo.id);
        // The first 30 hours and the first 4 failures count nothing. One boost, 40 hours and 5
        // failures give 0.35 + 0.15 + 0.2 = 0.7. From 1 upwards the answer is practically certain.
        var odds = (0.35f * boosts) + (0.015f * Math.Max(hours - 30, 0)) + (0.2f * Math.Max(fails - 4, 0));
        Log.Info("boost used count: " + boosts);
        Log.Info("hours count: " + hours);
        Log.Info("fail count: " + fails);
        Log.Info("odds: " + odds);
        return Rand.Float(0, 1) < odds;
    }

    public bool IsKeyLevel(int levelId) => CDManager.Data<LevelInfoTable>().IsKeyLevel(levelId);

    /// <summary>
    /// Zero, not null, when the level has no record or no first failure. A device clock set back
    /// can make the span negative, which the Math.Max in CheckIfNeedSimpleMode absorbs.
    /// </summary>
    public TimeSpan? TimeSinceFirstFailedInLevel(int levelId) =>
        PlayerStatistics.Instance.GetMissionData(levelId)?.FirstDateTimeMissionFailed is { } first && first != DateTime.MinValue
            ? Clock.DeviceUtc - first
            : TimeSpan.Zero;

    public int FailedTimesInLevel(int levelId) => PlayerStatistics.Instance.GetMissionFailCount(levelId);
}
