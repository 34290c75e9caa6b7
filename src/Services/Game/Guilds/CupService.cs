/*
 * Serves the guild tournament: its times and state, the caller's standing, the scorers of a guild,
 * new scores and the claim of rewards. Data takes its run from the latest announced one, the other
 * handlers look theirs up with Find. Standing then fetches the caller's GuildCup and, while the
 * run is on, creates it, so merely reading the tournament enters a guild member. Score is open
 * until ResultTime and Claim from then on. Tell writes the standing into the answer types that
 * share the user data.
 */
namespace Tobrellan.Services;

/// <summary>The tournament between guilds. It comes by the calendar; whoever is in a guild while it runs takes part.</summary>
public sealed class CupService : IEndpoints
{
    const int NotPossible = 1;

    public void Map(Routes routes)
    {
        routes.Get<GetTeamTournamentDataRequest, GetTeamTournamentDataResult>(ApiCalls.GetTeamTournamentData, Data, "eventId").MayBeShort();
        routes.Get<GetTeamTournamentUserDataRequest, GetTeamTournamentUserDataResult>(ApiCalls.GetTeamTournamentUserData, UserData, "userId");
        routes.Get<GetTeamTournamentTeamDataRequest, GetTeamTournamentTeamDataResult>(ApiCalls.GetTeamTournamentTeamData, TeamData, "teamId", "eventId");
        routes.Put<UpdateTeamTournamentUserScoreRequest, UpdateTeamTournamentUserScoreResult>(ApiCalls.UpdateTeamTournamentUserScore, Score);
        routes.Put<ClaimTeamTournamentRewardsRequest, ClaimTeamTournamentRewardsResult>(ApiCalls.ClaimTeamTournamentUserRewards, Claim);
    }

    // An old run is still answered by its id: somebody's reward may wait there.
    static GetTeamTournamentDataResult Data(Call call, GetTeamTournamentDataRequest request)
    {
        var latest = CupRun.LatestAnnounced(call.Now);
        if (request.eventId <= 0 && latest is not null)
            MailForgottenReward(call, latest.Run.Number);
        // With 7 as the latest run, an id of 5 gives run 5, while 0, 7 and 9 give run 7. If
        // nothing is announced, the comparison with null is false and the answer is the one with
        // -1.
        if ((request.eventId > 0 && request.eventId < latest?.Run.Number ? CupRun.Of(request.eventId) : latest) is not { } cup)
            return new() { eventId = -1, eventStatus = "" };
        return new()
        {
            eventId = cup.Run.Number,
            eventName = CupRun.Row,
            startTime = cup.Run.StartSeconds,
            endTime = cup.Run.EndSeconds,
            resultTime = Calendar.Seconds(cup.ResultTime),
            resultDuration = CupRun.ShowSeconds,
            eventStatus = cup.Status(call.Now),
            scoreType = cup.ScoreType,
            userData = Standing(call, cup) is { } standing ? Tell<GetTeamTournamentUserDataResult>(call, cup, standing) : null,
        };
    }

    /// <summary>
    /// Answers about the caller, whichever userId the path names.
    /// </summary>
    static GetTeamTournamentUserDataResult UserData(Call call, GetTeamTournamentUserDataRequest request)
    {
        var cup = Find(call, request.eventId);
        return Tell<GetTeamTournamentUserDataResult>(call, cup, Standing(call, cup) ?? throw call.Refuse(NotPossible, "Not taking part"));
    }

    /// <summary>
    /// For an unknown guild the list is empty and Find is not even called, so a wrong tournament id
    /// is refused only if the guild exists.
    /// </summary>
    static GetTeamTournamentTeamDataResult TeamData(Call call, GetTeamTournamentTeamDataRequest request) =>
        new() { teamMembers = new GuildHall(call).Find(request.teamId)?.Scorers(Find(call, request.eventId)) ?? [] };

    // Totals: the higher one is the later one. What was won before the end may arrive while the results are counted.
    static UpdateTeamTournamentUserScoreResult Score(Call call, UpdateTeamTournamentUserScoreRequest request)
    {
        var cup = Find(call, request.eventId);
        if (Standing(call, cup) is not { } standing || cup.HasResults(call.Now))
            throw call.Refuse(NotPossible, "Not taking part");
        // A late or repeated request cannot lower the score: 90 after 120 leaves 120.
        standing.Score = Math.Max(standing.Score, request.newScore);
        return Tell<UpdateTeamTournamentUserScoreResult>(call, cup, standing);
    }

    static ClaimTeamTournamentRewardsResult Claim(Call call, ClaimTeamTournamentRewardsRequest request)
    {
        var cup = Find(call, request.eventId);
        // Before the results are out, Score may still raise the total on which the ranking rests.
        if (Standing(call, cup) is not { } standing || !cup.HasResults(call.Now))
            throw call.Refuse(NotPossible, "There is nothing to claim");
        standing.IsClaimed = true;
        return new();
    }

    // The game waits with the next tournament for the reward of the one before, but knows no older one.
    static void MailForgottenReward(Call call, int latest)
    {
        var hall = new GuildHall(call);
        // With 7 as the latest run this takes the unclaimed runs up to 5; run 6 is left for the
        // game to claim.
        foreach (var standing in hall.Book.People.GetValueOrDefault(call.Account.Id)?.Cups.FindAll(known => !known.IsClaimed && known.Run < latest - 1) ?? [])
        {
            // Marked before the checks below, so that a standing which earns nothing is not looked
            // at again with the next request.
            standing.IsClaimed = true;
            if (standing.Score < 1 || hall.Find(standing.Team) is not { } guild || CupRun.Of(standing.Run) is not { } cup)
                continue;
            var guilds = guild.Standings(cup);
            // The rank counts from 0 and is that of the first guild in the list. If two guilds
            // have more points it is 2, which picks the third reward; equal scores share a rank. A
            // rank beyond the list of rewards gets no mail.
            var rank = guilds.Count(other => other.currentScore > guilds[0].currentScore);
            if (rank < GuildLists.Shipped.Tournament.Rewards.Count)
                RankedService.MailReward(call, "guildtournament", cup.Run, rank, GuildLists.Shipped.Tournament.Rewards[rank]);
        }
    }

    /// <summary>
    /// A run that is announced but has not started is refused here, although Data already shows it.
    /// </summary>
    static CupRun Find(Call call, int number) => number > 0 && CupRun.Of(number) is { } cup && cup.Run.Start <= call.Now ? cup : throw call.Refuse(NotPossible, "There is no such tournament");

    /// <summary>Null for who is in no guild, or came after the end.</summary>
    static GuildCup? Standing(Call call, CupRun cup)
    {
        var hall = new GuildHall(call);
        // Who was sent away may still take what he has won.
        if (hall.Of(call.Account.Id) is not { } guild)
            return hall.Book.People.GetValueOrDefault(call.Account.Id)?.Cups.Find(known => known.Run == cup.Run.Number);
        if (hall.CupOf(call.Account.Id, cup.Run.Number, guild.Id) is { } known)
            return known;
        // Only a running tournament can be joined. After its end somebody without a standing gets
        // null, also while late scores are still accepted.
        if (!cup.Run.IsOn(call.Now))
            return null;
        guild.Enter(cup.Run);
        // The standing keeps the guild of this moment in Team, and later lookups of its guild go
        // by that.
        return hall.Book.Person(call.Account.Id).Enter(new() { Run = cup.Run.Number, Team = guild.Id });
    }

    static T Tell<T>(Call call, CupRun cup, GuildCup standing) where T : GetTeamTournamentUserDataResult, new()
    {
        // Takes the guild of the standing, not the caller's present one, so that somebody who was
        // sent away still sees the ranking he played in.
        var guild = new GuildHall(call).Find(standing.Team)!;
        return new()
        {
            userId = call.Account.Id,
            teamId = standing.Team,
            eventId = cup.Run.Number,
            score = standing.Score,
            rewardsClaimed = standing.IsClaimed,
            groupLeague = guild.LeagueIn(cup.Run.Number),
            teamLeague = guild.File.League,
            upRanking = Guild.RisesTo,
            downRanking = Guild.StaysTo,
            rewards = GuildLists.Shipped.Tournament.Rewards,
            groupTeams = guild.Standings(cup),
        };
    }
}
