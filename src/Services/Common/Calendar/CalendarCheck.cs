/*
 * Checks calendar rows in two stages. FaultOfRhythm tests the numbers of a single row, and
 * Calendar.Parse rejects a calendar over it. Mistakes expects rows that passed, and looks for
 * faults in names, payloads and overlapping runs up to LastYear, with FirstOverlap comparing the
 * runs for single rows, lanes and shared names alike. It yields its findings lazily, so nothing is
 * checked until a caller enumerates them.
 */
using System.Text.RegularExpressions;

namespace Tobrellan.Services;

/// <summary>Finds the mistakes in a calendar, each with the row that has it.</summary>
public static partial class CalendarCheck
{
    /// <summary>
    /// Lanes count from 1; a row with lane 0 is in none and may overlap others.
    /// </summary>
    public const int Lanes = 5;

    internal const int LastWeek = 52;   // not every year has one more
    const int LastYear = 2100;

    static readonly string[] triggers = ["GameStart", "ReturnMainScene", "MissionCompletion", "MissionFailed"];

    public static IEnumerable<(CalendarRow Row, string Fault)> Mistakes(List<CalendarRow> rows)
    {
        foreach (var row in rows)
        {
            // Find returns the first row of that name, so the later ones are reported.
            if (rows.Find(other => other.Name == row.Name) != row)
                yield return (row, "another row has this name");
            foreach (var fault in row.Sends.SelectMany(sending => FaultsOf(sending, row)).Distinct())
                yield return (row, fault);
            if (FirstOverlap([row], withHerald: true) is { } own)
                yield return (row, $"a run begins before the last one is over, on {own.Day:yyyy-MM-dd}");
        }
        foreach (var lane in rows.Where(static row => row.Lane > 0).GroupBy(static row => row.Lane))
        {
            // A row that overlaps itself is left to the check above. Only the first clash in a
            // lane is found, so mending it can reveal another.
            if (FirstOverlap(lane, withHerald: false) is { } clash && clash.Earlier != clash.Later)
                yield return (clash.Later, $"overlaps {clash.Earlier.Name} in lane {lane.Key} on {clash.Day:yyyy-MM-dd}");
        }
        foreach (var senders in SendersOfOneName(rows))
        {
            // The herald counts here because Calendar.Send already sends for a run that is only
            // announced.
            if (FirstOverlap(senders, withHerald: true) is { } clash && clash.Earlier != clash.Later)
                yield return (clash.Later, $"sends \"{senders.Key}\" on {clash.Day:yyyy-MM-dd}, as {clash.Earlier.Name} does");
            if (senders.SelectMany(static row => row.Sends).Where(sending => sending.Name == senders.Key).DistinctBy(static sending => sending.Trigger).Count() > 1)
                yield return (senders.Last(), $"\"{senders.Key}\" has two triggers, and the game would keep both");
        }
    }

    /// <summary>Without a sound rhythm a row has no runs at all.</summary>
    internal static string? FaultOfRhythm(CalendarRow row) =>
        row.Weeks.Length > 0 == row.Every > 0 ? "needs either \"weeks\" or \"every\""
        : !row.Weeks.SequenceEqual(row.Weeks.Distinct().Order()) || row.Weeks.Any(static week => week is < 1 or > LastWeek) ? $"weeks rise from 1 to {LastWeek}"
        : row.Every > LastWeek ? "must come back every year"
        : row.Easter is not null && row.Weeks.Length < 2 ? "needs two \"weeks\" or more for Easter to choose from"
        : row.Days < 1 || row.First < 0 || row.HeraldDays < 0 ? "needs \"days\", and no number below 0"
        : row.Lane is < 0 or > Lanes ? $"lanes go from 1 to {Lanes}"
        : null;

    static IEnumerable<string> FaultsOf(Sending sending, CalendarRow row)
    {
        if (sending.Name == "")
            yield return "what it sends needs a name";
        if (!triggers.Contains(sending.Trigger))
            yield return $"there is no trigger \"{sending.Trigger}\"";
        // A fixed date such as 2025-12-24 would be the same in each run, while the blanks follow
        // the run's own days.
        if (FixedDate().Match(sending.Payload.ToJsonString() + row.Turns.ToJsonString()) is { Success: true } date)
            yield return $"{date.Value} is a fixed date; write {{start}} or {{end}}";
        // With three turns, runs 1 to 3 are tried; a row without turns still gets one try.
        for (var number = 1; number <= Math.Max(1, row.Turns.Count); number++)
        {
            if (Unfilled(row.Run(number), sending) is { } blank)
                yield return blank;
        }
    }

    /// <summary>
    /// Fills the payload only to see whether it works; the message of a FormatException becomes the
    /// fault.
    /// </summary>
    static string? Unfilled(CalendarRun run, Sending sending)
    {
        try
        {
            run.Payload(sending, run.Start);
            return null;
        }
        catch (FormatException problem)
        {
            return problem.Message;
        }
    }

    static IEnumerable<IGrouping<string, CalendarRow>> SendersOfOneName(List<CalendarRow> rows) =>
        from row in rows
        from sending in row.Sends
        where sending.Channel is Channel.Key or Channel.Parameter or Channel.List
        group row by sending.Name;

    /// <summary>
    /// Comparing neighbours in order of beginning is enough: up to the first overlap each run is
    /// over before the next begins, so the one before has the latest end.
    /// </summary>
    static (CalendarRow Earlier, CalendarRow Later, DateTime Day)? FirstOverlap(IEnumerable<CalendarRow> rows, bool withHerald)
    {
        CalendarRun? before = null;
        foreach (var run in rows.SelectMany(RunsOf).OrderBy(Begin))
        {
            // A run may begin at the very moment the last one ends. With three herald days, a
            // start on the 17th counts as the 14th and clashes with an end on the 15th.
            if (before is not null && Begin(run) < before.End)
                return (before.Row, run.Row, Begin(run));
            before = run;
        }
        return null;

        DateTime Begin(CalendarRun run) => run.Start.AddDays(withHerald ? -run.Row.HeraldDays : 0);
    }

    /// <summary>
    /// OrderBy reads all runs before the first comparison, so the endless numbering has to be cut
    /// off, here at the first run that starts after LastYear.
    /// </summary>
    static IEnumerable<CalendarRun> RunsOf(CalendarRow row) => Enumerable.Range(1, int.MaxValue).Select(row.Run).TakeWhile(static run => run.Start.Year <= LastYear);

    [GeneratedRegex(@"\d\d?/\d\d?/\d{4}|\d{4}[-/]\d\d?[-/]\d\d?")]
    private static partial Regex FixedDate();
}
