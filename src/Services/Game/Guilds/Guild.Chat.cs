/*
 * Builds a guild's chat by merging the stored lines with neighbours' lines that are worked out
 * anew at each reading. Lines does this for one span of time, and LinesBefore, Line and News ask
 * it for different spans. The computed lines are not saved, so their draws may depend only on
 * lasting values such as the seed, the guild's id, the day, the turn and line ids; otherwise an id
 * that the game holds would no longer lead to its line. Say and Mark change the stored File and
 * raise its Version, from which News tells what has changed.
 */
using System.Text.Json.Nodes;

namespace Tobrellan.Services;

// What people say is stored; what neighbours say follows from the clock, and from what people have said
public sealed partial class Guild
{
    public const int HelpMax = 5;

    const int MostLines = 200, DaysBack = 14;
    const int LinesOfADay = 16;
    /// <summary>
    /// Sixteen turns make slots of 90 minutes.
    /// </summary>
    const double MinutesBetween = 24 * 60 / (double)LinesOfADay;
    /// <summary>
    /// The masks with ~3 below do this rounding and have to change together with this number.
    /// </summary>
    const int IdStep = 4;   // neighbours' ids are rounded down to it
    const int QuietMinutes = 10;   // people who go on talking get no further smiley

    /// <summary>
    /// These are slots of the day: turn 2 lies between 3:00 and 4:30, turn 7 between 10:30 and
    /// 12:00, turn 12 between 18:00 and 19:30.
    /// </summary>
    static readonly int[] requestTurns = [2, 7, 12];
    const int NoticeTurn = 9;

    // Minutes after which neighbours help. Among themselves they leave the last place to people.
    static readonly double[] helpToPeople = [1, 3, 8, 15, 30];
    static readonly double[] helpToNeighbours = [20, 90, 240, 600];

    /// <summary>
    /// Stored ids count from here, so another date would move every stored line in time. An int of
    /// seconds reaches into the year 2092.
    /// </summary>
    static readonly DateTime epoch = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    // Ids are seconds, so that they rise with time: odd ones for what is stored, even ones for neighbours.
    public static DateTime TimeOf(int id) => epoch.AddSeconds(id);
    static int IdOf(DateTime time) => (int)(time - epoch).TotalSeconds;

    /// <summary>Stores a line. Without content it asks for hearts.</summary>
    public GuildLine Say(string type, string from, string? content, DateTime? at = null)
    {
        hall.Keep(this);
        // Setting the lowest bit makes the id odd, and steps of 2 keep it odd: a second line in
        // second 1001 gets 1003. Neighbours' ids are multiples of 4, or 2 more than one, and so
        // cannot collide with it.
        var id = IdOf(at ?? Now) | 1;
        while (File.Lines.Exists(line => line.Id == id))
            id += 2;
        // Versions of stored lines start at 1; News takes a Version of 0 as the sign of a computed
        // line.
        var said = new GuildLine { Id = id, Type = type, From = from, Content = content, Version = ++File.Version };
        File.Lines.Add(said);
        if (File.Lines.Count > MostLines)
            File.Lines.RemoveAt(0);
        // Marks have a limit of their own because they may belong to neighbours' lines, which are
        // not in File.Lines. The lowest id is the oldest line.
        if (File.Marks.Count > MostLines)
            File.Marks.Remove(File.Marks.Keys.Min());
        return said;
    }

    /// <summary>Tells all that something has happened to a member.</summary>
    public void Tell(string from, string name, JsonObject? details = null)
    {
        var content = new JsonObject { ["event"] = name };
        // A JsonNode can have only one parent, so the values are cloned; adding them directly
        // would throw while they still belong to details.
        foreach (var (key, value) in details ?? [])
            content[key] = value?.DeepClone();
        if (GuildLists.Shipped.Gifts.GetValueOrDefault(name) is { } gifts)
            content["gifts"] = System.Text.Json.JsonSerializer.SerializeToNode(gifts);
        Say("SYS_MSG", from, content.ToJsonString());
    }

    /// <summary>The lines before an id, the newest of them, in their order.</summary>
    public List<GuildLine> LinesBefore(int id, int limit)
    {
        var found = new List<GuildLine>();
        // An id of 0 or less, or one from the future, means the newest lines.
        var until = id > 0 && TimeOf(id) < Now ? TimeOf(id) : Now;
        // Goes back one day at a time and puts each older day in front, which keeps the order
        // rising. It stops once there are enough: with a limit of 20 and 16 lines on each day, two
        // days give 32, of which the last 20 are returned.
        for (var days = 0; days < DaysBack && found.Count < limit; days++)
            found.InsertRange(0, Lines(until.AddDays(-days - 1), until.AddDays(-days)).Where(line => id <= 0 || line.Id < id));
        return found.Count > limit ? found[^limit..] : found;
    }

    /// <summary>
    /// A neighbour's line is found by computing the single second that its id names. If that second
    /// is still to come, the result is null.
    /// </summary>
    public GuildLine? Line(int id) => File.Lines.Find(line => line.Id == id) ?? Lines(TimeOf(id).AddSeconds(-1), TimeOf(id)).Find(line => line.Id == id);

    /// <summary>After the first moment, up to the second one.</summary>
    public List<GuildLine> Lines(DateTime from, DateTime to)
    {
        // Two lines of one second have ids of two: the second one's time is still to come.
        var end = to < Now ? to : Now;
        var stored = File.Lines.Where(line => TimeOf(line.Id) <= end || end == Now);
        // Rounding moves an id up to three seconds before its line: one spoken at second 1003 has
        // id 1000 and belongs to a span that ends at 1001. Routine therefore looks further ahead,
        // and the filter then goes by the id's time.
        var spoken = Routine(from, to.AddSeconds(IdStep)).Concat(Replies(from, to)).Concat(Packs(from, to)).Where(line => TimeOf(line.Id) <= end);
        // The start is exclusive and the end inclusive, so neighbouring spans share no line. If
        // two computed lines round to the same id, the first in the order of Concat stays.
        return [.. stored.Concat(spoken).Where(line => TimeOf(line.Id) > from).DistinctBy(static line => line.Id).OrderBy(static line => line.Id)];
    }

    // Helping and taking

    public GuildMarks MarksOf(int id) => File.Marks.GetValueOrDefault(id) ?? new();

    /// <summary>
    /// Changes to marks must go through here: for a line without marks, MarksOf returns a new
    /// object that is not in File. The raised version makes News report the line again.
    /// </summary>
    public GuildMarks Mark(int id)
    {
        hall.Keep(this);
        var marks = File.Marks[id] = MarksOf(id);
        marks.Version = ++File.Version;
        return marks;
    }

    public List<string> HelpersOf(GuildLine line) => [.. Helps(line).Where(help => help.From <= Now).Select(static help => help.Id)];

    // People's hearts count first, neighbours fill what is left.
    List<GuildMate> Helps(GuildLine line)
    {
        // If two people have helped a person's line, three neighbours follow after 1, 3 and 8
        // minutes. A neighbour's line has only four delays, so at most four neighbours help there.
        // The result also holds hearts that are still to come; HelpersOf leaves those out.
        var people = MarksOf(line.Id).Helpers;
        var asked = TimeOf(line.Id);
        var delays = hall.IsPerson(line.From) ? helpToPeople : helpToNeighbours;
        var helpers = NeighboursAt(asked).Where(mate => mate.Id != line.From).OrderBy(mate => mate.Chance("help", line.Id)).Select(static mate => mate.Id);
        return [.. people, .. helpers.Zip(delays, (id, delay) => new GuildMate { Id = id, From = asked.AddMinutes(delay) }).Take(HelpMax - people.Count)];
    }

    // What the push link tells

    public IEnumerable<GuildLine> News(DateTime since, int version) =>
        Lines(Now.AddHours(-11), Now).Where(line => line.Version > version || MarksOf(line.Id).Version > version
            || line.Version == 0 && TimeOf(line.Id) > since || line.Content is null && Helps(line).Exists(help => help.From > since && help.From <= Now));

    /// <summary>
    /// A request for hearts has no content of its own; its helpers are counted afresh each time it
    /// is shown.
    /// </summary>
    public Message Show(GuildLine line, string viewer) => new()
    {
        msgId = line.Id,
        msgType = line.Type,
        fromUserId = line.From,
        fromUserName = hall.NameOf(line.From),
        content = line.Content ?? WireJson.Text(new { helpMax = HelpMax, helpClaimed = MarksOf(line.Id).Claimed, helpers = HelpersOf(line).Select(static id => new { userId = id }) }),
        sendTime = Calendar.Seconds(TimeOf(line.Id)),
        hasInteracted = MarksOf(line.Id).Taken.Contains(viewer) ? 1 : 0,
    };

    // Neighbours

    IEnumerable<GuildLine> Routine(DateTime from, DateTime to)
    {
        for (var day = from.Date; day <= to; day = day.AddDays(1))
        {
            for (var turn = 0; turn < LinesOfADay; turn++)
            {
                // The same day and turn must give the same moment at every reading. Turn 2 with a
                // fraction of 0.5 falls on minute 225, which is 3:45.
                var time = day.AddMinutes((turn + Hash.Fraction(hall.Neighbours.Seed, Id, day.Ticks, turn)) * MinutesBetween);
                if (time > from && time <= to && (Face is null || time > Face.Founded) && Speaker(time, turn) is { } speaker)
                    yield return Spoken(speaker, time, turn);
            }
        }
    }

    GuildLine Spoken(Neighbour speaker, DateTime time, int turn)
    {
        var id = IdOf(time) & ~3;
        // The missing Content is what marks a request for hearts; Show, News and AskerOf rely on
        // it.
        if (Array.IndexOf(requestTurns, turn) >= 0)
            return new() { Id = id, Type = "USER_HELP_REQUEST", From = speaker.Id };
        return turn == NoticeTurn ? new() { Id = id, Type = "SYS_MSG", From = speaker.Id, Content = NoticeOf(time) } : Words(speaker, id, [LineOf(time.Date, turn)]);
    }

    // Nothing is said twice on one day.
    Dictionary<string, string> LineOf(DateTime day, int turn)
    {
        var lines = GuildLists.Shipped.Lines;
        // A step that shares no factor with the number of lines visits all of them before one
        // returns. With 22 lines a step of 11 would reach only two, so 13 is taken. Sixteen turns
        // need at least 16 lines.
        var step = lines.Length % 11 == 0 ? 13 : 11;
        return lines[(Hash.Below(lines.Length, hall.Neighbours.Seed, Id, day.Ticks) + (turn * step)) % lines.Length];
    }

    GuildLine Words(Neighbour speaker, int id, Dictionary<string, string>[] choices) =>
        new() { Id = id, Type = "USER_MSG", From = speaker.Id, Content = WireJson.Text(new { text = hall.Say(Hash.Pick(choices, hall.Neighbours.Seed, Id, id)) }) };

    Neighbour? Speaker(DateTime time, long turn, string? butNot = null)
    {
        var mates = NeighboursAt(time);
        mates.RemoveAll(mate => mate.Id == butNot);
        return mates.Count == 0 ? null : Hash.Pick(mates, hall.Neighbours.Seed, Id, time.Date.Ticks, turn);
    }

    // On one day a jackpot, on the next a season ticket while a season runs
    string NoticeOf(DateTime time)
    {
        // An even day without a season falls through to the jackpot. The ticket type alternates
        // between even days: day 100 gives 0, day 102 gives 1.
        if (time.DayOfYear % 2 == 0 && SeasonAt(time) is var (season, name))
            return Notice("EVENT_SEASON_TICKET", new() { ["seasonId"] = season, ["seasonName"] = name, ["ticketType"] = time.DayOfYear / 2 % 2 });
        return Notice("EVENT_JACKPOT", new() { ["jackpot"] = Hash.Pick(GuildLists.Shipped.Jackpots, hall.Neighbours.Seed, Id, time.Date.Ticks) });
    }

    static string Notice(string name, JsonObject details)
    {
        details["event"] = name;
        details["gifts"] = System.Text.Json.JsonSerializer.SerializeToNode(GuildLists.Shipped.Gifts.GetValueOrDefault(name));
        return details.ToJsonString();
    }

    static (int Id, string Name)? SeasonAt(DateTime time)
    {
        foreach (var run in Calendar.At(time))
        {
            // A run counts only if its payload has an eventId; otherwise the search goes on with
            // the next run.
            if (run.IsOn(time) && run.Row.Sends.Find(static sending => sending.Name == "SeasonEvent") is { } sending
                && run.Payload(sending, time) is var told && (int?)told["eventId"] is { } id)
                return (id, $"{told["eventName"]}");
        }
        return null;
    }

    // They welcome, thank, and smile at what people write.
    IEnumerable<GuildLine> Replies(DateTime from, DateTime to)
    {
        // The loop passes through all stored lines, also those outside the span, because the pause
        // before a message must come out the same for every span. Messages at 10:00, 10:05 and
        // 10:14 get one smiley, for the first; one at 10:25 gets another.
        var talked = DateTime.MinValue;
        foreach (var line in File.Lines)
        {
            var time = TimeOf(line.Id);
            // Replies come a minute or so after their line, so lines from shortly before the span
            // have to be looked at too. Lines drops the replies that fall outside it.
            var isDue = time > from.AddMinutes(-5) && time < to;
            if (line.Type == "USER_MSG")
            {
                if (isDue && (time - talked).TotalMinutes > QuietMinutes && Reply(line.Id, time, 1, line.From) is var (mate, id))
                    yield return new() { Id = id, Type = "USER_MSG", From = mate.Id, Content = WireJson.Text(new { emoji = Hash.Pick(GuildLists.Shipped.Emojis, line.Id) }) };
                talked = time;
            }
            else if (isDue && line.Content?.Contains("EVENT_JOIN_TEAM") == true)
            {
                for (var turn = 1; turn <= (hall.IsPerson(line.From) ? 2 : 1); turn++)
                {
                    if (Reply(line.Id, time, turn, line.From) is var (mate, id))
                        yield return Words(mate, id, GuildLists.Shipped.Welcomes);
                }
            }
        }
        foreach (var (id, marks) in File.Marks)
        {
            // Only the first person who helps is thanked, 40 to 89 seconds later, and only by a
            // neighbour: AskerOf gives null for a line that a person wrote.
            if (marks.Helpers is [var first, ..] && first.From > from.AddMinutes(-5) && first.From < to && AskerOf(id) is { } asker)
                yield return Words(asker, (IdOf(first.From.AddSeconds(40 + (id % 50))) & ~3) | 2, GuildLists.Shipped.Thanks);
        }
    }

    // The neighbour that asked for hearts with this line
    Neighbour? AskerOf(int id) =>
        Routine(TimeOf(id).AddSeconds(-1), TimeOf(id).AddSeconds(IdStep)).FirstOrDefault(line => line.Id == id) is { Content: null } line ? hall.Neighbours.ById(line.From) : null;

    (Neighbour Mate, int Id)? Reply(int to, DateTime time, int turn, string butNot)
    {
        // The line's id and the turn together choose the speaker, so the two welcomes for one
        // newcomer are drawn separately.
        if (Speaker(time, to + turn, butNot) is not { } mate)
            return null;
        // Turn 1 answers after 25 to 44 seconds and turn 2 after 50 to 69, which keeps their ids
        // apart and in order. The added 2 separates replies from the routine lines, whose ids are
        // multiples of 4.
        return (mate, (IdOf(time.AddSeconds((turn * 25) + Hash.Below(20, to, turn))) & ~3) | 2);
    }
}
