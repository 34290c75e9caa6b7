/*
 * Joins what is stored about a guild with what follows from the clock and the seed. The
 * constructor takes the founding neighbours from the roster, uses the stored file or a fresh one,
 * and lets Settle catch up on visits, answers and tournaments before anybody reads the guild.
 * Values that no person has set in Face are drawn by hash, so they come out the same at each call.
 * A fresh file is remembered only once hall.Keep has put it into the book, which Join does itself.
 */
namespace Tobrellan.Services;

/// <summary>One guild as it is at the moment of a call.</summary>
public sealed partial class Guild
{
    /// <summary>
    /// Visitors stop coming by themselves at this size; invitations and applications can still fill
    /// the guild up to MostMembers.
    /// </summary>
    const int MostByThemselves = 20;
    const double VisitHours = 3, AnswerMinutes = 10, ComesWhenAsked = 2 / 3.0;

    readonly GuildHall hall;
    /// <summary>
    /// The roster hands out its own array, which outlives the call, so it must not be changed here.
    /// </summary>
    readonly Neighbour[] natives;

    internal Guild(GuildHall hall, int id, GuildFile? file)
    {
        (this.hall, Id) = (hall, id);
        natives = hall.Roster.Members(id);
        File = file ?? new() { League = natives.Length > 0 ? FirstLeague(hall, id) : 1 };
        Settle();
    }

    public int Id { get; }
    public GuildFile File { get; }

    DateTime Now => hall.Now;
    GuildFace? Face => File.Face;

    public string Leader => Face?.Leader ?? natives[0].Id;
    public bool IsClosed => Face is { } face ? face.Type != "Open" : GuildRoster.IsClosed(Id);
    /// <summary>
    /// Without a Face, six draws in ten ask for no stars; the others ask for a multiple of 25 from
    /// 0 to 475.
    /// </summary>
    public int Stars => Face?.Stars ?? (Below(10, "stars") < 6 ? 0 : 25 * Below(20, "more stars"));
    public int Size => natives.Length + File.Mates.Count(static mate => mate.Until is null);
    public bool HasRoom => Size < GuildRoster.MostMembers;
    public bool HasPeople => File.Mates.Exists(mate => mate.Until is null && hall.IsPerson(mate.Id));

    bool IsLedByPerson => Face is { } face && hall.IsPerson(face.Leader);

    // Members

    /// <summary>All that are neighbours at that moment.</summary>
    public List<Neighbour> NeighboursAt(DateTime time) =>
        [.. natives, .. File.Mates.Where(mate => mate.From <= time && (mate.Until is null || mate.Until > time)).Select(mate => hall.Neighbours.ById(mate.Id)).OfType<Neighbour>()];

    public IEnumerable<string> People => File.Mates.Where(mate => mate.Until is null && hall.IsPerson(mate.Id)).Select(static mate => mate.Id);

    public bool Has(string id) => File.Mates.Exists(mate => mate.Id == id && mate.Until is null) || Array.Exists(natives, native => native.Id == id);

    /// <summary>
    /// Checks neither room nor membership: callers must do so first, or the id is listed twice. The
    /// time may lie in the past, as when Settle catches up.
    /// </summary>
    public void Join(string id, DateTime at)
    {
        hall.Keep(this);
        File.Mates.Add(new() { Id = id, From = at });
        File.Applications.RemoveAll(letter => letter.Who == id);
        Announce(id, at);
    }

    /// <summary>Tells the others that somebody has come.</summary>
    public void Announce(string id, DateTime at) => Say("SYS_MSG", id, Event("EVENT_JOIN_TEAM"), at);

    /// <summary>The first who is left leads on; without anybody the guild is gone.</summary>
    public void Leave(string id)
    {
        // Natives have no entry in Mates, so for them nothing happens.
        if (File.Mates.Find(mate => mate.Id == id && mate.Until is null) is not { } leaving)
            return;
        // The entry stays, because NeighboursAt needs it for earlier times. It must be closed
        // before a new leader is sought, or the one leaving could be chosen again.
        leaving.Until = Now;
        Say("SYS_MSG", id, Event("EVENT_LEAVE_TEAM"), Now);
        // People come before neighbours, each in order of joining. With nobody left the leader is
        // an empty string.
        if (Face is { } face && face.Leader == id)
            face.Leader = People.FirstOrDefault() ?? File.Mates.Find(static mate => mate.Until is null)?.Id ?? "";
    }

    // What has happened since somebody looked last

    void Settle()
    {
        if (Face is { } face)
            Receive(face);
        // The list is copied because the loop removes from it. An invitation is used up whatever
        // the answer.
        foreach (var asked in File.Asked.Where(asked => AnswerTo(asked) <= Now).ToList())
        {
            File.Asked.Remove(asked);
            // An unknown id gives null, and null < ComesWhenAsked is false, so nobody joins.
            if (HasRoom && !Has(asked.Who) && hall.Neighbours.ById(asked.Who)?.Chance("invited", Id) < ComesWhenAsked)
                Join(asked.Who, AnswerTo(asked));
        }
        SettleCups();
        // A person who leads decides on applications himself; otherwise they are accepted after
        // ten minutes if there is room and the applicant has no guild by then.
        if (IsLedByPerson)
            return;
        foreach (var letter in File.Applications.Where(letter => AnswerTo(letter) <= Now).ToList())
        {
            File.Applications.Remove(letter);
            if (HasRoom && !hall.IsMember(letter.Who))
                Join(letter.Who, AnswerTo(letter));
        }
    }

    static DateTime AnswerTo(GuildApplication letter) => letter.At.AddMinutes(AnswerMinutes);

    // Neighbours find a new guild by themselves: into an open one they walk, at a closed one they knock.
    void Receive(GuildFace face)
    {
        // Visitors counts the visits already dealt with: founded at 12:00, the first falls at
        // 15:00 and the second at 18:00. After a long absence the loop makes up for all that were
        // missed, up to 8760 in total.
        while (face.Founded.AddHours(VisitHours * (File.Visitors + 1)) is var time && time <= Now && File.Visitors < 24 * 365)
        {
            // Counted before any check, so a visit that comes to nothing is spent and the loop
            // moves on. The number also picks the visitor in FreeNeighbour.
            File.Visitors++;
            if (Size == 0 || Size >= MostByThemselves || hall.FreeNeighbour(Id, File.Visitors, face.Stars, time) is not { } visitor || Has(visitor.Id))
                continue;
            if (!IsClosed || !IsLedByPerson)
                Join(visitor.Id, time);
            else if (!File.Applications.Exists(letter => letter.Who == visitor.Id))
                File.Applications.Add(new() { Letter = ++hall.Book.LastLetter, Who = visitor.Id, At = time });
        }
    }

    // What others see of it

    public T Profile<T>() where T : Team, new() => new()
    {
        teamId = Id,
        teamName = Face?.Name ?? Name,
        type = IsClosed ? "Close" : "Open",
        ownerId = Leader,
        avatar = Face?.Logo ?? Logo,
        score = natives.Concat(Newcomers).Sum(member => member.Stars(Now)) + People.Sum(person => hall.Person(person)?.Stars ?? 0),
        minStar = Stars,
        description = Face?.Words ?? hall.Say(Pick(GuildLists.Shipped.Descriptions, "words")),
        maxSize = GuildRoster.MostMembers,
        curSize = Size,
        weeklyHelps = natives.Concat(Newcomers).Sum(HelpsOf) + People.Sum(hall.HelpsOf),
        country = Country,
        league = File.League,
    };

    public string? Country => Face is { } face ? face.Country : natives[0].Country;

    public List<TeamMember> Members()
    {
        // Who has just written was here, whatever his hours are.
        var heard = Lines(Now.AddDays(-1), Now).GroupBy(static line => line.From).ToDictionary(static lines => lines.Key, static lines => TimeOf(lines.Max(static line => line.Id)));
        var members = natives.Concat(Newcomers).Select(Member<TeamMember>).ToList();
        foreach (var member in members)
        {
            // A line may only move the last login forward, never back.
            if (!heard.TryGetValue(member.userId!, out var time) || Calendar.Seconds(time) <= member.lastLoginTime)
                continue;
            member.lastLoginTime = Calendar.Seconds(time);
            member.online = (Now - time).TotalMinutes < GuildHall.OnlineMinutes ? 1 : 0;
        }
        return [.. members, .. People.Select(hall.Member<TeamMember>)];
    }

    public T Member<T>(Neighbour neighbour) where T : TeamMember, new()
    {
        var member = neighbour.Profile<T>();
        member.helps = HelpsOf(neighbour);
        member.userLevel = neighbour.Level(Now);
        member.userStars = neighbour.Stars(Now);
        member.online = neighbour.IsOnline(Now) ? 1 : 0;
        member.lastLoginTime = Calendar.Seconds(neighbour.LastSeen(Now));
        return member;
    }

    IEnumerable<Neighbour> Newcomers => File.Mates.Where(static mate => mate.Until is null).Select(mate => hall.Neighbours.ById(mate.Id)).OfType<Neighbour>();

    /// <summary>
    /// The week's Monday seeds the rate, so it holds all week and the count only grows. With a
    /// chance of 0.5 it is 2 a day, which makes 7 after three and a half days.
    /// </summary>
    int HelpsOf(Neighbour neighbour) => (int)((Now - hall.Monday).TotalDays * (0.5 + (3 * neighbour.Chance("helps", hall.Monday.Ticks))));

    /// <summary>
    /// Splits the ids evenly among the name lists: with ten lists, guild 37 gets Sign 3 and the
    /// name at index 6. Names therefore needs keys from 0 and enough names in each list.
    /// </summary>
    int Sign => (Id - 1) / (GuildRoster.GuildCount / GuildLists.Shipped.Names.Count);
    string Name => GuildLists.Shipped.Names[Sign][(Id - 1) % (GuildRoster.GuildCount / GuildLists.Shipped.Names.Count)];

    // Five bits each: sign, frame, the sign's colour, the frame's inner and outer colour
    int Logo
    {
        get
        {
            // The sign's colour lies 7 steps from the inner one and the outer 1 to 19 steps,
            // modulo 20, so neither can equal it.
            var inner = Below(20, "inner");
            return Sign + (Below(12, "frame") << 5) + (((inner + 7) % 20) << 10) + (inner << 15) + (((inner + 1 + Below(19, "outer")) % 20) << 20);
        }
    }

    /// <summary>
    /// From 1 to 4. Static, so that Rivals can compare guilds without opening them.
    /// </summary>
    static int FirstLeague(GuildHall hall, int id) => 1 + Hash.Below(4, hall.Neighbours.Seed, id, Hash.Text("league"));

    /// <summary>
    /// The text keeps the draws apart; changing one changes that trait for existing guilds.
    /// </summary>
    int Below(int count, string what) => Hash.Below(count, hall.Neighbours.Seed, Id, Hash.Text(what));

    T Pick<T>(IReadOnlyList<T> choices, string what) => choices[Below(choices.Count, what)];

    static string Event(string name) => WireJson.Text(new Dictionary<string, string> { ["event"] = name });
}
