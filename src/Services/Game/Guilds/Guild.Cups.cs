/*
 * Ranks the guild against rivals made up of neighbours and moves it between leagues afterwards.
 * Enter freezes the league for a run in File.Cups, LeagueIn reads it back for choosing rivals, and
 * Standings computes the scores afresh from the clock. SettleCups turns standings into a new
 * league once results are out; it runs from Settle whenever a Guild is built. Packs works out the
 * gift line that follows a tournament.
 */
using System.Text.Json.Nodes;

namespace Tobrellan.Services;

// The tournaments: who stands where, and what comes of it
public sealed partial class Guild
{
    /// <summary>
    /// Ranks 1 to 3 go up a league, 4 to 7 stay, 8 and below go down.
    /// </summary>
    public const int RisesTo = 3, StaysTo = 7;

    const int BestLeague = 7, HardLeague = 4, HardLeagueWins = 2;

    /// <summary>From now on this guild takes part in the run.</summary>
    public void Enter(CalendarRun run)
    {
        // Only the first entry counts, so a later change of league alters neither the rivals nor
        // the base for promotion.
        if (!File.Cups.ContainsKey(run.Number))
        {
            // The file may so far exist only in this object; without this the entry would be gone
            // after the call.
            hall.Keep(this);
            File.Cups[run.Number] = File.League;
        }
    }

    public int LeagueIn(int run) => File.Cups.GetValueOrDefault(run, File.League);

    /// <summary>The player's guild first. The others win what its neighbours do and a little more or less, so that it is people who decide.</summary>
    public List<TeamListItem> Standings(CupRun cup)
    {
        var until = Now < cup.Run.End ? Now : cup.Run.End;
        var days = Math.Max(0, (until - cup.Run.Start).TotalDays);
        var (wins, pace) = (0.0, 0.0);
        foreach (var (mate, from) in PlayersOf(cup))
            (wins, pace) = (wins + (cup.Score(mate, from, until) / cup.Points), pace + mate.WinsPerDay);
        var lead = LeagueIn(cup.Run.Number) >= HardLeague ? HardLeagueWins : 0;
        // A negative number scales the neighbours' wins: -2 at a pace of 10 leaves 80 percent.
        // Otherwise it adds wins per day: 1 in league 4 becomes 1 + 2, so 9 wins more after three
        // days. People's scores are left out of the rivals' base, so they lift this guild alone.
        return
        [
            Row(this, (int)Math.Round(wins * cup.Points) + People.Sum(person => hall.CupOf(person, cup.Run.Number, Id)?.Score ?? 0)),
            .. Rivals(cup.Run.Number).Zip(GuildLists.Shipped.Tournament.Rivals, (rival, more) =>
                Row(rival, (int)((more < 0 ? wins * Math.Max(0, 1 + (more / Math.Max(1, pace))) : wins + ((more + lead) * days)) * cup.Points))),
        ];
    }

    /// <summary>What each neighbour has scored for the guild.</summary>
    public List<TeamTournamentTeamMember> Scorers(CupRun cup)
    {
        var until = Now < cup.Run.End ? Now : cup.Run.End;
        var scorers = new List<TeamTournamentTeamMember>();
        foreach (var (mate, from) in PlayersOf(cup))
        {
            var member = Member<TeamTournamentTeamMember>(mate);
            member.score = cup.Score(mate, from, until);
            scorers.Add(member);
        }
        foreach (var person in People)
        {
            var member = hall.Member<TeamTournamentTeamMember>(person);
            member.score = hall.CupOf(person, cup.Run.Number, Id)?.Score ?? 0;
            scorers.Add(member);
        }
        return scorers;
    }

    /// <summary>
    /// Later arrivals count from the day they came, never from before the start. ById gives null
    /// for people, who drop out here; their scores come from CupOf.
    /// </summary>
    IEnumerable<(Neighbour Mate, DateTime From)> PlayersOf(CupRun cup) =>
    [
        .. natives.Select(native => (native, cup.Run.Start)),
        .. File.Mates.Where(static mate => mate.Until is null).Select(mate => (Mate: hall.Neighbours.ById(mate.Id), From: mate.From > cup.Run.Start ? mate.From : cup.Run.Start))
            .Where(static one => one.Mate is not null).Select(static one => (one.Mate!.Value, one.From)),
    ];

    // From the same league, or from the nearest that neighbours play in
    IEnumerable<Guild> Rivals(int run) => Enumerable.Range(1, GuildRoster.GuildCount)
        .OrderBy(id => Math.Abs(FirstLeague(hall, id) - LeagueIn(run))).ThenBy(id => Hash.Of(hall.Neighbours.Seed, Id, run, id))
        .Where(id => id != Id && !hall.Book.Files.ContainsKey(id)).Take(GuildLists.Shipped.Tournament.Rivals.Length).Select(hall.Find).OfType<Guild>();

    static TeamListItem Row(Guild guild, int score) =>
        new() { teamId = guild.Id, teamName = guild.Face?.Name ?? guild.Name, avatar = guild.Face?.Logo ?? guild.Logo, currentScore = score, countryCode = guild.Country };

    void SettleCups()
    {
        foreach (var (number, league) in File.Cups.Where(cup => cup.Key > File.CupsSettled).OrderBy(static cup => cup.Key).ToList())
        {
            if (CupRun.Of(number) is not { } cup || !cup.HasResults(Now))
                continue;
            var standings = Standings(cup);
            // Only strictly higher scores count, so a tie goes to this guild.
            var rank = 1 + standings.Count(row => row.currentScore > standings[0].currentScore);
            // Steps from the frozen league: 4 with rank 2 becomes 5, with rank 8 it becomes 3, and
            // 7 with rank 1 stays 7.
            File.League = Math.Clamp(league + (rank <= RisesTo ? 1 : rank > StaysTo ? -1 : 0), 1, BestLeague);
            File.CupsSettled = number;
            Say("SYS_MSG", Leader, new JsonObject { ["event"] = "EVENT_TOURNAMENT", ["curLeague"] = File.League, ["preLeague"] = league }.ToJsonString(), cup.ResultTime);
        }
    }

    // After each tournament a neighbour buys a pack, and everybody has a share.
    IEnumerable<GuildLine> Packs(DateTime from, DateTime to)
    {
        // The pack comes 30 to 89 minutes after the results, always the same for this guild. The
        // window leaves out its start and includes its end, so adjoining windows give the line
        // once.
        if (CupRun.LatestStarted(to) is not { } cup || cup.ResultTime.AddMinutes(30 + Below(60, "pack")) is var time && (time <= from || time > to) || Speaker(time, cup.Run.Number) is not { } buyer)
            yield break;
        yield return new() { Id = IdOf(time) & ~3, Type = "SYS_MSG", From = buyer.Id, Content = Notice("EVENT_GUILD_GIFT", new() { ["productId"] = "guild_pack5" }) };
    }
}
