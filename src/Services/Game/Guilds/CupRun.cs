namespace Tobrellan.Services;

/// <summary>One tournament between guilds, as the calendar has it.</summary>
public sealed record CupRun(CalendarRun Run, string ScoreType)
{
    public const string Row = "GuildTournament";
    public const int ShowSeconds = 86400;

    const int CountingSeconds = 640;

    public DateTime ResultTime => Run.End.AddSeconds(CountingSeconds);

    /// <summary>What a won level brings, on average.</summary>
    public double Points => GuildLists.Shipped.Tournament.Points.GetValueOrDefault(ScoreType, 1);

    /// <summary>What a neighbour has won. One serves more in a level than the other.</summary>
    public int Score(Neighbour mate, DateTime from, DateTime until) =>
        (int)(mate.Wins(from, until) * (Points == 1 ? 1 : Points * (0.75 + (Hash.Below(100, mate.Number, Run.Number) / 200.0))));

    public bool HasResults(DateTime now) => now >= ResultTime;

    public string Status(DateTime now) => now < Run.Start ? "INACTIVE" : now < Run.End ? "ACTIVE" : HasResults(now) ? "RESULT_READY" : "PENDING";

    /// <summary>Null when there is no tournament in the calendar.</summary>
    public static CupRun? Of(int number) => Calendar.Row(Row) is { } row && number > 0 ? Make(row.Run(number)) : null;

    public static CupRun? LatestStarted(DateTime now) => Calendar.Row(Row)?.LatestStarted(now) is { } run ? Make(run) : null;
    public static CupRun? LatestAnnounced(DateTime now) => Calendar.Row(Row)?.LatestAnnounced(now) is { } run ? Make(run) : null;

    static CupRun Make(CalendarRun run) => new(run, run.Turn?.ToString() ?? nameof(TeamTournamentScoreType.LEVEL));
}
