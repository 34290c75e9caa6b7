/*
 * Checks three things and reports each fault with a file and line: fixed years in the tables,
 * mistakes within the calendar, and calendar rows that disagree with the weekly table. The tables
 * are loaded first, because two of the three read them. The years are checked outside the try, so
 * they are reported even when the calendar cannot be parsed.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;

namespace Tobrellan.Dev;

/// <summary>The calendar in itself and against the weekly table, and that no table names a year: the game must run in any.</summary>
sealed class CalendarFileCheck : ICheck
{
    const string Name = "content/services/" + Calendar.File;
    const int FixedDates = 1;
    const int SoldForEver = 999912;

    /// <summary>
    /// CalendarVerb reads this file too when it is given no other.
    /// </summary>
    public static string Place => Path.Combine(Project.Root, Name);

    public void Run(Action<string> report)
    {
        if (CDManager.Configuries is null)
            CDManager.LoadConfig();
        CheckYears(report);
        var lines = File.ReadAllLines(Place);
        try
        {
            var rows = Calendar.Parse(string.Join('\n', lines));
            foreach (var (row, fault) in CalendarCheck.Mistakes(rows).Concat(AgainstWeeklyTable(rows)))
                report($"{Name}({1 + Array.FindIndex(lines, line => line.Contains($"\"name\": \"{row.Name}\""))}): {row.Name}: {fault}");
        }
        catch (JsonException problem)
        {
            // The exception counts lines from 0, and the joined text has the same lines as the
            // file.
            report($"{Name}({1 + (problem.LineNumber ?? 0)}): {problem.Message}");
        }
    }

    /// <summary>
    /// One weekly entry with the right id and the same times is enough; a sending without any is a
    /// fault.
    /// </summary>
    static IEnumerable<(CalendarRow, string)> AgainstWeeklyTable(List<CalendarRow> rows) =>
        from row in rows
        from sending in row.Sends
        where sending.Channel == Channel.Table && !CDManager.Data<LocalActivityInfoTable>().LocalActivityInfo.Any(weekly => $"{weekly.id}" == sending.Name && Agrees(weekly, row))
        select (row, $"LocalActivityInfo {sending.Name} does not run at these times");

    /// <summary>
    /// The weekly table holds its length as text in hours, so a row of 3 days must meet "72" there.
    /// Only rows that come every single week can agree.
    /// </summary>
    static bool Agrees(LocalActivityInfo weekly, CalendarRow row) =>
        weekly.flag != 1 && row.Every == 1 && weekly.startDate == (int)row.Day && weekly.startTime == Calendar.Epoch.Hour && weekly.timeLength == $"{row.Days * 24}";

    static void CheckYears(Action<string> report)
    {
        foreach (var activity in CDManager.Data<ActivityInfoTable>().ActivityInfo.Where(activity => activity.dateType == FixedDates))
            report($"content/tables/ActivityInfo.json(1): {activity.id} has fixed dates");
        foreach (var head in CDManager.Data<HeadImageInfoTable>().HeadImageInfo.Where(head => head.SellEndTime is not (0 or SoldForEver)))
            report($"content/tables/HeadImageInfo.json(1): SellEndTime of {head.id} is 0 or {SoldForEver}");
        foreach (var frame in CDManager.Data<FrameInfoTable>().FrameInfo.Where(frame => frame.SellEndTime is not (0 or SoldForEver)))
            report($"content/tables/FrameInfo.json(1): SellEndTime of {frame.Id} is 0 or {SoldForEver}");
    }
}
