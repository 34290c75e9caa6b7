namespace Tobrellan.Services;

/// <summary>All guilds, for the time of one call.</summary>
public sealed class GuildHall(Call call)
{
    public const double OnlineMinutes = 5;
    const double SeenStep = 1;   // minutes; finer steps would write the file at every call

    readonly Dictionary<int, Guild> open = [];

    public DateTime Now => call.Now;
    public Neighbours Neighbours => call.Neighbours;
    public GuildBook Book => call.State.Guilds;
    public GuildRoster Roster { get; } = GuildRoster.Of(call.Neighbours);
    public DateTime Monday { get; } = call.Now.Date.AddDays(-(((int)call.Now.DayOfWeek + 6) % 7));

    // Guilds

    /// <summary>Null for one that never was, or whose last member has left.</summary>
    public Guild? Find(int id)
    {
        if (open.TryGetValue(id, out var known))
            return known.Size > 0 ? known : null;
        var file = Book.Files.GetValueOrDefault(id);
        if (file is null && Roster.Members(id).Length == 0)
            return null;
        var guild = new Guild(this, id, file);
        open[id] = guild;
        return guild.Size > 0 ? guild : null;
    }

    public List<Guild> All => [.. Enumerable.Range(1, GuildRoster.GuildCount).Union(Book.Files.Keys).Select(Find).OfType<Guild>()];

    /// <summary>Where the person is a member. An application may have been accepted meanwhile.</summary>
    public Guild? Of(string person)
    {
        foreach (var (id, file) in Book.Files.ToList())
        {
            if (file.Applications.Exists(letter => letter.Who == person) || file.Mates.Exists(mate => mate.Id == person && mate.Until is null))
                Find(id);
        }
        return Book.Files.FirstOrDefault(one => one.Value.Mates.Exists(mate => mate.Id == person && mate.Until is null)) is { Value: not null } found ? Find(found.Key) : null;
    }

    /// <summary>Something about it is worth remembering.</summary>
    public void Keep(Guild guild) => Book.Files[guild.Id] = guild.File;

    // Who is who

    public bool IsPerson(string id) => Neighbours.ById(id) is null;
    public Person? Person(string id) => call.People.Find(person => person.Id == id);
    public bool IsMember(string id) => Book.Files.Values.Any(file => file.Mates.Exists(mate => mate.Id == id && mate.Until is null));
    public string? NameOf(string id) => Neighbours.ById(id)?.Name ?? Person(id)?.Name;

    /// <summary>One without a guild and with so many stars by then, by chance that is always the same.</summary>
    public Neighbour? FreeNeighbour(long guild, int turn, int stars, DateTime then)
    {
        for (var attempt = 0; attempt < 400; attempt++)
        {
            var neighbour = Neighbours[1 + Hash.Below(Neighbours.Count, Neighbours.Seed, guild, turn, attempt)];
            if (!Roster.HasGuild(neighbour) && (stars == 0 || neighbour.Stars(then) >= stars) && !IsMember(neighbour.Id))
                return neighbour;
        }
        return null;
    }

    public T Member<T>(string id) where T : TeamMember, new()
    {
        var member = call.Profile<T>(id) ?? new T { userId = id };
        var seen = Book.Person(id).Seen;
        (member.userLevel, member.userStars) = Person(id) is { } person ? (person.Level, person.Stars) : (0, 0);
        member.helps = HelpsOf(id);
        member.online = (Now - seen).TotalMinutes < OnlineMinutes ? 1 : 0;
        member.lastLoginTime = Calendar.Seconds(seen);
        return member;
    }

    /// <summary>Null unless the person played this tournament for this guild.</summary>
    public GuildCup? CupOf(string id, int run, int guild) => Book.People.GetValueOrDefault(id)?.Cups.Find(cup => cup.Run == run && cup.Team == guild);

    public int HelpsOf(string id) => Book.People.GetValueOrDefault(id) is { } person && person.HelpWeek == Monday ? person.Helps : 0;

    public void CountHelp(string id)
    {
        var person = Book.Person(id);
        (person.Helps, person.HelpWeek) = (HelpsOf(id) + 1, Monday);
    }

    /// <summary>The person is here now. True when that was worth noting.</summary>
    public bool Greet(string id, double step = SeenStep)
    {
        var person = Book.Person(id);
        if ((Now - person.Seen).TotalMinutes <= step)
            return false;
        person.Seen = Now;
        return true;
    }

    /// <summary>In the language that the caller plays in.</summary>
    public string Say(Dictionary<string, string> words) => words.In(call.State.Users.GetValueOrDefault(call.Account.Id)?.Language);
}
