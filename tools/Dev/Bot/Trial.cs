using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// First tries at a level, by a <see cref="Newcomer"/>; or by one who comes back for it from so many main levels later in the same
/// restaurant. The tables must be loaded.
/// </summary>
public sealed class Trial(LevelInfo level, int later = 0)
{
    public const float Idle = -1;

    const int Fps = 20;   // a third of the work of 60, and still quick enough for a double tap
    const double Longest = 600;

    public readonly record struct Result(bool IsWon, int Gold, double Seconds);

    readonly Newcomer player = new(level.cityId, CDManager.Data<LevelInfoTable>().RegionLevelInfos[level.region].Max(other => Math.Min(other.lvl, level.lvl + later)));
    readonly Dictionary<string, ConfigureData>? tables = CDManager.Configuries;

    public Result Play(int seed, float skill)
    {
        using var run = Headless.Start(seed, Fps);
        (CDManager.Configuries, CDManager.ExtraConfigHandles) = (tables, new() { [nameof(ComboInfoTable)] = new ComboInfoTable() });
        PlayerRuntimeData.ForbidSaveData = true;
        Level.Enter(run, level.id, player.Equip);
        if (skill == Idle)
            run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, Longest, $"the end of level {level.id}");
        else
            new LevelBot(run, seed, skill).Cook(Clock.Now + Longest);
        var gold = level.Goal == GoalType.ForComboGolds ? PlayerLevelData.CurComboGolds : PlayerLevelData.GetGameSceneTotalGolds();
        return new(GameInstance.LevelCurrentStatus == EGameStatus.EGSFinish, gold, PlayerLevelData.IntervalTime);
    }

    /// <summary>Each level has seeds of its own.</summary>
    public List<Result> Play(int seed, int times, float skill) => [.. Enumerable.Range(0, times).Select(round => Play(SeedOf(seed, round), skill))];

    public int SeedOf(int seed, int round) => (seed * 1_000_003) + (level.id % 10_000 * 1000) + round;
}
