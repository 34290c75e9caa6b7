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

    /// <summary>True: begins only in that of its weeks which leads up to Easter. False: only in its others.</summary>
    public bool? Easter { get; init; }

    public DayOfWeek Day { get; init; } = DayOfWeek.Monday;
    public int Days { get; init; }

    /// <summary>A run over the turn of the year lasts a week longer when the old one has 53.</summary>
    public bool LeapWeek { get; init; }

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
        var monday = MondayOf(number);
        var start = monday.AddDays(((int)Day + 6) % 7);
        var isLonger = LeapWeek && ISOWeek.GetWeeksInYear(ISOWeek.GetYear(monday)) > CalendarCheck.LastWeek;
        return new(this, number, start, start.AddDays(isLonger ? Days + 7 : Days));
    }

    /// <summary>The latest run that has begun, also when it is over. Null before the first.</summary>
    public CalendarRun? LatestStarted(DateTime utc)
    {
        var number = Weeks.Length > 0
            ? (ISOWeek.GetYear(utc) - Calendar.Epoch.Year + 1) * RunsOfAYear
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
        var (years, index) = Math.DivRem(number - 1, RunsOfAYear);
        var year = Calendar.Epoch.Year + years;
        var monday = ISOWeek.ToDateTime(year, WeeksOf(year)[index], DayOfWeek.Monday);
        return DateTime.SpecifyKind(monday + Calendar.Epoch.TimeOfDay, DateTimeKind.Utc);
    }

    int RunsOfAYear => Easter switch
    {
        null => Weeks.Length,
        true => 1,
        false => Weeks.Length - 1,
    };

    int[] WeeksOf(int year)
    {
        if (Easter is null)
            return Weeks;
        var easter = Weeks.Last(week => week <= ISOWeek.GetWeekOfYear(EasterOf(year)) || week == Weeks[0]);
        return [.. Weeks.Where(week => week == easter == Easter)];
    }

    /// <summary>The Sunday after the first full moon of spring, by the tables of the church.</summary>
    public static DateTime EasterOf(int year)
    {
        var (century, yearOfMoon) = (year / 100, year % 19);
        var moon = (century - (century / 4) - (((8 * century) + 13) / 25) + (19 * yearOfMoon) + 15) % 30;
        moon -= moon / 28 * (1 - (29 / (moon + 1) * ((21 - yearOfMoon) / 11)));
        var weekday = (year + (year / 4) + moon + 2 - century + (century / 4)) % 7;
        return new DateTime(year, 3, 28).AddDays(moon - weekday);
    }
}
