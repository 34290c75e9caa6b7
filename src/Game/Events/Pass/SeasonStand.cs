/*
 * Drives BattlePassActivity by debug commands that SeasonStage calls as well. Begin comes first,
 * since points and dialog belong to the season it starts.
 */
namespace Tobrellan.Game;

/// <summary>Begins a season and wins points, for stages, tests and developers.</summary>
public static class SeasonStand
{
    static BattlePassActivity Pass => BattlePassActivity.Instance;

    /// <summary>
    /// Saved progress is dropped only when its number differs; beginning the same season again
    /// keeps it.
    /// </summary>
    [DebugCommand("Season: begin number (102 is the mini pass)")]
    public static void Begin(int season)
    {
        // One that runs would go on.
        if (PlayerRuntimeData.SaveDataRef is { } save && PlayerRuntimeData.GetBattlePassDataInfoPhaseNum() != season)
            (save.BattlePassPlayerData, save.NewBattlePassPlayerData) = (null, null);
        // In this raw string single braces are JSON, and double ones insert a value.
        Pass.initBattlePassInfo($$"""{"eventId": {{season}}, "eventName": "trial", "miniPass": {{(season == 102 ? "true" : "false")}}}""");
    }

    [DebugCommand("Season: win points")]
    public static void Win(int points) => Pass.CheckActivityScore(points);

    [DebugCommand("Season: open the pass")]
    public static void Open() => UIManager.OpenPanel(Pass.GetBattlePassDialogName());

    [DebugCommand("Season: two hours of double points")]
    public static void Double() => PlayerRuntimeData.CheckActiveWinDouble();
}
