using System.Globalization;
using System.Text.Json.Nodes;

namespace Tobrellan.Services;

/// <summary>Something that comes back for ever. Its runs are numbered from 1, and all of a run follows from that number.</summary>
public sealed class CalendarRow
{
    public string Name { get; init; } = "";

    /// <summary>1 to 5: a lane holds one thing at a time. 0: outside the lanes.</summary>
    public int Lane { get; init; }

    /// <summary>ISO weeks of every year, in rising order. Without them: <see cref="Every"/> so many weeks.</summary>
    public int[] Weeks { get; init; } = [];
    public int Every { get; init; }

    /// <summary>The first run's week, counted from the epoch.</summary>
    public int First { get; init; }

    public DayOfWeek Day { get; init; } = DayOfWeek.Monday;
    public int Days { get; init; }

    /// <summary>So many days ahead it is sent already.</summary>
    public int HeraldDays { get; init; }

    /// <summary>What a player must have won to be told.</summary>
    public int Keys { get; init; }

    /// <summary>Taken in rotation, one for each run.</summary>
    public JsonArray Turns { get; init; } = [];

    /// <summary>The name of an earlier row whose sendings this one has too.</summary>
    public string? Like { get; init; }
    public List<Sending> Sends { get; init; } = [];

    public CalendarRun Run(int number)
    {
        var start = MondayOf(number).AddDays(((int)Day + 6) % 7);
        return new(this, number, start, start.AddDays(Days));
    }

    /// <summary>The latest run that has begun, also when it is over. Null before the first.</summary>
    public CalendarRun? LatestStarted(DateTime utc)
    {
        var number = Weeks.Length > 0
            ? (ISOWeek.GetYear(utc) - Calendar.Epoch.Year + 1) * Weeks.Length
            : ((int)((utc - Calendar.Epoch).TotalDays / 7) / Every) + 1;
        while (number > 0 && Run(number).Start > utc)
            number--;
        return number > 0 ? Run(number) : null;
    }

    /// <summary>The same, counting a run from its herald on.</summary>
    public CalendarRun? LatestAnnounced(DateTime utc) => LatestStarted(utc.AddDays(HeraldDays));

    /// <summary>The first run that begins after this moment.</summary>
    public CalendarRun Next(DateTime utc) => Run((LatestStarted(utc)?.Number ?? 0) + 1);

    DateTime MondayOf(int number)
    {
        if (Weeks.Length == 0)
            return Calendar.Epoch.AddDays(7.0 * (First + ((number - 1) * Every)));
        var (years, index) = Math.DivRem(number - 1, Weeks.Length);
        var monday = ISOWeek.ToDateTime(Calendar.Epoch.Year + years, Weeks[index], DayOfWeek.Monday);
        return DateTime.SpecifyKind(monday + Calendar.Epoch.TimeOfDay, DateTimeKind.Utc);
    }
}
