/*
 * Lets a guild member sign in with a score from 1 to 3, claim reward boxes and read the guild's
 * total. The handlers pass through Own, which admits only members of the guild asked for. SignIn
 * and Claim then change the person's GuildDay, which they get from Today, and answer through Tell.
 * People's days are kept in hall.Book, while the sign-ins of neighbours are worked out from draws
 * for the date.
 */
namespace Tobrellan.Services;

/// <summary>The guild's daily sign-in. Its day is the one of UTC.</summary>
public sealed class CheckInService : IEndpoints
{
    const int NotPossible = 1;
    const double Comes = 0.85;
    const int AllBoxes = 31;
    const int MostSigned = 20;   // a day

    public void Map(Routes routes)
    {
        routes.Get<GetTeamCheckInDataRequest, GetTeamCheckInDataResult>(ApiCalls.GetTeamCheckInData, static (call, request) => Tell<GetTeamCheckInDataResult>(call, request.teamId));
        routes.Put<CheckInTeamRequest, CheckInTeamResult>(ApiCalls.CheckInTeam, SignIn);
        routes.Put<ClaimTeamCheckInRewardsRequest, ClaimTeamCheckInRewardsResult>(ApiCalls.ClaimTeamCheckInRewards, Claim);
    }

    static CheckInTeamResult SignIn(Call call, CheckInTeamRequest request)
    {
        Own(call, request.teamId, out var hall);
        var day = Today(call, hall.Book.Person(call.Account.Id), request.teamId);
        // Repeating the same score is accepted, so a request that is sent twice does no harm: 2
        // after 2 passes, 3 after 2 is refused.
        if (request.score is < 1 or > 3 || day.Score > 0 && day.Score != request.score)
            call.Refuse(NotPossible, "Signed in already");
        day.Score = request.score;
        return Tell<CheckInTeamResult>(call, request.teamId);
    }

    static ClaimTeamCheckInRewardsResult Claim(Call call, ClaimTeamCheckInRewardsRequest request)
    {
        Own(call, request.teamId, out var hall);
        // The mask keeps the five lowest bits, and the OR only adds boxes: with 1 already claimed,
        // a request for 4 gives 5, and one for 32 adds nothing.
        Today(call, hall.Book.Person(call.Account.Id), request.teamId).Boxes |= request.rewardStageClaimed & AllBoxes;
        return Tell<ClaimTeamCheckInRewardsResult>(call, request.teamId);
    }

    /// <summary>
    /// People count against the limit whether they have signed in or not: three people in the guild
    /// leave 17 places for neighbours.
    /// </summary>
    static T Tell<T>(Call call, int team) where T : GetTeamCheckInDataResult, new()
    {
        var guild = Own(call, team, out var hall);
        // Looks the person up without creating a record, unlike Today.
        var today = hall.Book.People.GetValueOrDefault(call.Account.Id)?.Day is { } day && day.Date == call.Now.Date ? day : null;
        // Neighbours leave room for everybody else, and who has come first stays.
        var signed = guild.NeighboursAt(call.Now).OrderBy(mate => HourOf(mate, call.Now)).Select(mate => (mate.Id, Score: ScoreOf(mate, call.Now)))
            .Where(static one => one.Score > 0).Take(MostSigned - guild.People.Count())
            .Concat(guild.People.Select(person => (Id: person, Score: ScoreOf(hall, person, team, call.Now))).Where(static one => one.Score > 0)).ToList();
        return new()
        {
            userId = call.Account.Id,
            teamId = team,
            checkedInTeamMembers = signed.ConvertAll(static one => new CheckedInTeamMember { userId = one.Id, score = one.Score }),
            teamSize = guild.Size,
            teamScore = signed.Sum(static one => one.Score),
            score = today?.Score ?? 0,   // also for the guild that he has left meanwhile: today is done
            rewardStageClaimed = today?.Team == team ? today.Boxes : 0,
            timestamp = Calendar.Seconds(call.Now),
        };
    }

    // At an hour of its own; most take the free one.
    static int ScoreOf(Neighbour mate, DateTime now)
    {
        var day = now.Date.Ticks;
        // HourOf is compared as a fraction of the day: a draw of 0.5 lets the neighbour appear
        // from noon on.
        if (mate.Chance("sign in", day) > Comes || HourOf(mate, now) > now.TimeOfDay.TotalDays)
            return 0;
        return mate.Chance("tier", day) switch { < 0.4 => 1, < 0.75 => 2, _ => 3 };
    }

    static double HourOf(Neighbour mate, DateTime now) => mate.Chance("hour", now.Date.Ticks);

    /// <summary>
    /// Gives 0 for a day that is over and for one spent in another guild, so neither enters this
    /// guild's total.
    /// </summary>
    static int ScoreOf(GuildHall hall, string person, int team, DateTime now) =>
        hall.Book.People.GetValueOrDefault(person)?.Day is { } day && day.Date == now.Date && day.Team == team ? day.Score : 0;

    // A member who changes his guild on the same day has signed in for the old one.
    static GuildDay Today(Call call, GuildPerson person, int team)
    {
        if (person.Day.Date == call.Now.Date && person.Day.Team != team && person.Day.Score > 0)
            call.Refuse(NotPossible, "Signed in for another guild");
        // A record of another date or guild is replaced by an empty one, which also drops its
        // boxes. Nothing resets the days at midnight; the next sign-in or claim does it here.
        return person.Day.Date == call.Now.Date && person.Day.Team == team ? person.Day : person.Day = new() { Date = call.Now.Date, Team = team };
    }

    static Guild Own(Call call, int team, out GuildHall hall)
    {
        hall = new(call);
        // Somebody without a guild is turned away just like a member of another one.
        return hall.Of(call.Account.Id) is { } guild && guild.Id == team ? guild : throw call.Forbid();
    }
}
