/*
 * Loads a calendar, then steps through the days asked for, printing the runs known at each moment
 * and, with "wire", what the services would send then. Calendar.Use must succeed before anything
 * is asked of the calendar, as its rows are shared by all later calls. The number of keys narrows
 * both the runs and the wire output. At the end it sets the count of different runs against the
 * count of rows.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Dev;

/// <summary>Prints what the calendar holds for some days, lane by lane.</summary>
static class CalendarVerb
{
    public static int Run(Arguments arguments)
    {
        var first = Occasion.Date(arguments.Need(0, "the date"));
        var days = (int)arguments.Number("days", 1);
        // Without this option no row is held back for want of keys.
        var keys = (int)arguments.Number("keys", int.MaxValue);
        Assets.Open(Bakery.EnsureReady());
        try
        {
            // A file given by hand takes the place of the project's own calendar. A missing file
            // is an IOException, so it ends in a message and 1 like broken JSON does.
            Calendar.Use(File.ReadAllText(arguments.Text("file") ?? CalendarFileCheck.Place));
        }
        catch (Exception problem) when (problem is JsonException or IOException)
        {
            Console.WriteLine($"calendar: {problem.Message}");
            return 1;
        }

        // A run that spans several days is printed on each of them; the set counts runs that
        // compare equal only once.
        var runs = new HashSet<CalendarRun>();
        for (var day = 0; day < days; day++)
        {
            var now = first.AddDays(day);
            // With 5 keys a row that asks for 5 stays and one that asks for 6 drops out.
            var today = Calendar.At(now).FindAll(run => keys >= run.Row.Keys);
            Print(now, today);
            runs.UnionWith(today);
            if (arguments.Has("wire"))
                PrintWire(now, keys);
        }
        Console.WriteLine($"{runs.Count} runs of {Calendar.Rows.Count} rows");
        return 0;
    }

    static void Print(DateTime now, List<CalendarRun> runs)
    {
        Console.WriteLine($"{now:ddd yyyy-MM-dd HH:mm} UTC");
        // False sorts before true, so lane 0 comes last: lanes 0, 2, 1 are printed as 1, 2, 0.
        foreach (var run in runs.OrderBy(run => run.Row.Lane == 0).ThenBy(run => run.Row.Lane))
        {
            var lane = run.Row.Lane == 0 ? "" : $"lane {run.Row.Lane}";
            // Only a plain value fits into the column; an object or an array is left blank.
            var name = $"{run.Row.Name} {(run.Turn is JsonValue ? run.Turn : "")}";
            Console.WriteLine($"  {lane,-7} {name,-26} run {run.Number,-5} {run.Start:ddd yyyy-MM-dd HH:mm} to {run.End:ddd yyyy-MM-dd HH:mm}{(run.IsOn(now) ? "" : "  announced")}");
        }
    }

    static void PrintWire(DateTime now, int keys)
    {
        foreach (var (name, value) in ConfigServer.Entries(now, keys))
            Console.WriteLine($"    key {name} {value}");
        foreach (var (name, value) in ConfigServer.Parameters(now, keys))
            Console.WriteLine($"    parameter {name} {value}");
        foreach (var listed in GameEventService.EventsAt(now, keys))
            Console.WriteLine($"    list {WireJson.Text(listed)}");
        // Sendings on the table channel are not printed here; CalendarFileCheck compares those
        // with the weekly table.
        foreach (var sent in new[] { Channel.Announcement, Channel.Push, Channel.Server }.SelectMany(channel => Calendar.Send(channel, now, keys)))
            Console.WriteLine($"    {sent.Sending.Channel.ToString().ToLowerInvariant()} {sent.Sending.Name} {WireJson.Text(sent.Payload)}");
    }
}
