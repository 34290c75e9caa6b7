using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>What a run sends on one channel, ready to go.</summary>
public sealed record Sent(CalendarRun Run, Sending Sending, JsonObject Payload);

/// <summary>What runs when, for all years: content/services/calendar.json.</summary>
public static class Calendar
{
    public const string File = "calendar.json";

    /// <summary>A Monday. The calendar's days change at this hour.</summary>
    public static readonly DateTime Epoch = new(2024, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    static List<CalendarRow>? rows;

    public static List<CalendarRow> Rows { get => rows ??= Shipped(); set => rows = value; }

    /// <summary>Null while the row's feature is left out.</summary>
    public static CalendarRow? Row(string name) => Rows.Find(row => row.Name == name);

    /// <summary>All that runs or is heralded at this moment.</summary>
    public static List<CalendarRun> At(DateTime utc) =>
        [.. Rows.Select(row => row.LatestAnnounced(utc)).OfType<CalendarRun>().Where(run => utc < run.End)];

    /// <summary>What a player with so many keys is sent on a channel.</summary>
    public static List<Sent> Send(Channel channel, DateTime utc, int keys) =>
    [
        .. from run in At(utc)
           where keys >= run.Row.Keys
           from sending in run.Row.Sends
           where sending.Channel == channel
           select new Sent(run, sending, run.Payload(sending, utc)),
    ];

    public static long Seconds(DateTime utc) => (utc.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    /// <summary>For tests and pictures: these rows instead of the shipped ones, until the next new game.</summary>
    public static void Use(string json) => rows = Parse(json);

    public static void UseNone() => rows = [];

    public static void UseShipped() => rows = null;

    /// <summary>Throws a <see cref="JsonException"/> for what is no calendar.</summary>
    public static List<CalendarRow> Parse(string json)
    {
        var all = ServiceContent.Parse<List<CalendarRow>>(json);
        foreach (var row in all)
        {
            if (CalendarCheck.FaultOfRhythm(row) is { } fault)
                throw new JsonException($"{row.Name}: {fault}");
            if (row.Like is { } like)
                row.Sends.InsertRange(0, all.Find(other => other.Name == like && other != row)?.Sends ?? throw new JsonException($"{row.Name}: there is no row \"{like}\""));
        }
        return all;
    }

    static List<CalendarRow> Shipped()
    {
        try
        {
            return Parse(Assets.Load<string>("services/" + File) ?? "[]");
        }
        catch (JsonException problem)
        {
            Log.Error($"content/services/{File} is unreadable, so nothing runs: {problem.Message}");
            return [];
        }
    }
}
