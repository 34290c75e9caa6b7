using System.Globalization;
using Tobrellan.Engine;
using Tobrellan.Game;
using Calendar = Tobrellan.Services.Calendar;

namespace Tobrellan.Dev;

/// <summary>The day on which all runs of this command begin, and what has happened before.</summary>
static class Occasion
{
    public const string Usage = "[--date 2026-03-01 | --during ROW] [--scenario NAME]";

    /// <param name="isQuietOtherwise">Without a day nothing of the calendar runs, so that no event's panel gets in the way.</param>
    public static void Take(Arguments arguments, bool isQuietOtherwise)
    {
        if (arguments.Text("date") is { } date)
            Headless.FirstDay = Date(date);
        if (arguments.Text("during") is { } name)
            Headless.FirstDay = Scenario.During(Calendar.Row(name) ?? throw UsageException.Unknown("row", name, Calendar.Rows.Select(row => row.Name)), Headless.FirstDay);
        if (isQuietOtherwise && !arguments.Has("date") && !arguments.Has("during"))
            Statics.OnReset(Calendar.UseNone);
        else
            Statics.OnReset(static () => LocalizedActivityManager.BeginsEvents = true);
        if (arguments.Text("scenario") is not { } scenario)
            return;
        if (!Scenario.Names.Contains(scenario))
            throw UsageException.Unknown("scenario", scenario, Scenario.Names);
        Statics.OnReset(() => Scenario.Use(scenario));
    }

    /// <summary>In UTC; a day alone means its noon.</summary>
    public static DateTime Date(string text)
    {
        if (!DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date))
            throw new UsageException($"\"{text}\" is no date such as 2026-03-01 or 2026-03-01T08:30");
        return text.Contains(':') ? date : date.AddHours(12);
    }
}
