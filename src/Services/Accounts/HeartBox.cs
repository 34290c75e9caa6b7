namespace Tobrellan.Services;

/// <summary>The hearts and the requests for one that wait for a player.</summary>
sealed class HeartBox
{
    const int HeartsADay = 3, RequestsADay = 2;
    const int LongestAnswerMinutes = 30;

    public sealed record Letter(string From, DateTime Due);

    public List<Letter> Hearts { get; set; } = [];
    public List<Letter> Requests { get; set; } = [];

    /// <summary>The day on which the neighbours last called.</summary>
    public DateTime Visited { get; set; }

    public static IEnumerable<string> Senders(List<Letter> letters, DateTime now) => letters.Where(letter => letter.Due <= now).Select(static letter => letter.From).Distinct();

    /// <summary>Nobody has more than one letter lying in a box.</summary>
    public static void Post(List<Letter> letters, string from, DateTime now)
    {
        if (!Senders(letters, now).Contains(from))
            letters.Add(new(from, now));
    }

    /// <summary>False when none of them had a letter there.</summary>
    public static bool Take(List<Letter> letters, List<string> senders, DateTime now) =>
        senders.Distinct().Count(sender => letters.Find(letter => letter.From == sender && letter.Due <= now) is { } found && letters.Remove(found)) > 0;

    /// <summary>Once a day some friends send a heart and others ask for one.</summary>
    public void Visit(List<Neighbour> friends, DateTime now)
    {
        if (Visited >= now.Date)
            return;
        Visited = now.Date;
        var callers = friends.OrderBy(friend => friend.Chance("hearts", DateOnly.FromDateTime(now).DayNumber)).ToList();
        foreach (var friend in callers.Take(HeartsADay))
            Post(Hearts, friend.Id, now);
        foreach (var friend in callers.TakeLast(RequestsADay))
            Post(Requests, friend.Id, now);
    }

    /// <summary>The neighbour answers within half an hour. Its heart of the day may lie beside that one.</summary>
    public void Ask(Neighbour friend, DateTime now)
    {
        var minutes = 1 + (friend.Chance("answer", now.Ticks / TimeSpan.TicksPerHour) * (LongestAnswerMinutes - 1));
        var letters = Hearts.FindAll(letter => letter.From == friend.Id);
        if (letters.Count < 2 && letters.TrueForAll(letter => letter.Due <= now))
            Hearts.Add(new(friend.Id, now.AddMinutes(minutes)));
    }
}
