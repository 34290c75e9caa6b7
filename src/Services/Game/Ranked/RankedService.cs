/*
 * Answers for ranked events from two sources: the calendar, which tells the latest run, and the
 * standings in the game state, one for each account and event name. UserData lets a player join;
 * Score, Choose and Claim then change the standing that Find returns, and Tell builds the answer
 * for all but Claim. The scores of the neighbours are not stored: Rivals works them out again from
 * the event, the run, the account and the time of joining. As the next join overwrites the
 * standing, MailForgottenReward has to settle the old one first.
 */
using System.Text.Json;

namespace Tobrellan.Services;

/// <summary>
/// The ranked events. Who joins meets a group of neighbours whose scores count from that moment. Results are ready some
/// minutes after the end, and a reward that is still there when the next run begins comes by mail.
/// </summary>
public sealed class RankedService : IEndpoints
{
    public const string Tournament = "tournament";
    public const string GoldenHat = "goldenhat";

    const int NotPossible = 1;
    const int CountingSeconds = 640;   // like all times here a multiple of 128, which the game's numbers keep exactly
    const int ShowSeconds = 86400;

    static Letter? forgotten;

    public void Map(Routes routes)
    {
        routes.Get<GetEventDataRequest, GetEventDataResult>(ApiCalls.GetEventData, EventData, "eventName", "eventId");
        routes.Get<GetEventDataRequest, GetEventDataResult>(ApiCalls.GetTournamentData, Named<GetEventDataRequest, GetEventDataResult>(Tournament, EventData), "eventId");
        routes.Get<GetEventDataRequest, GetEventDataResult>(ApiCalls.GetGoldenHatData, Named<GetEventDataRequest, GetEventDataResult>(GoldenHat, EventData), "eventId");
        routes.Get<GetEventUserDataRequest, GetEventUserDataResult>(ApiCalls.GetEventUserData, UserData, "eventName", "eventId");
        routes.Get<GetEventUserDataRequest, GetEventUserDataResult>(ApiCalls.GetTournamentUserData, Named<GetEventUserDataRequest, GetEventUserDataResult>(Tournament, UserData), "userId", "eventId");
        routes.Get<GetEventUserDataRequest, GetEventUserDataResult>(ApiCalls.GetGoldenHatUserData, Named<GetEventUserDataRequest, GetEventUserDataResult>(GoldenHat, UserData), "userId", "eventId");
        routes.Put<UpdateEventUserScoreRequest, UpdateEventUserScoreResult>(ApiCalls.UpdateEventUserScore, Score);
        routes.Put<UpdateEventUserCharacterIdRequest, UpdateEventUserCharacterIdResult>(ApiCalls.UpdateEventUserCharacterId, Choose);
        routes.Put<GrantEventUserRewardsRequest>(ApiCalls.GrantEventUserRewards, Claim);
    }

    /// <summary>
    /// Takes the account's standings in all events at once; UserService.Delete calls this for each
    /// part of the server.
    /// </summary>
    public void Forget(GameState state, string account) => state.Standings.Remove(account);

    /// <summary>
    /// Sets the name before the shared handler runs, for the calls that have an event of their own.
    /// A name that came with the request is overwritten.
    /// </summary>
    static Func<Call, TRequest, TResult> Named<TRequest, TResult>(string name, Func<Call, TRequest, TResult> handler) where TRequest : IEventRequest => (call, request) =>
    {
        request.eventName = name;
        return handler(call, request);
    };

    // Whatever run is asked for: the game only ever cares for the latest.
    static GetEventDataResult EventData(Call call, GetEventDataRequest request)
    {
        if (Contest.Latest(request.eventName, call.Now) is not var (run, contest))
            return new() { eventId = -1, eventName = request.eventName, eventStatus = "INACTIVE", rewards = [], stages = [] };
        // Asking for the event is enough to settle an older run; the player need not join the new
        // one.
        MailForgottenReward(call, request.eventName!, run.Number);
        // Seeing the event never takes more keys than joining it: with 10 to show and 5 in the
        // row, both are 5.
        return Fill(new GetEventDataResult { minKeysToShow = Math.Min(contest.KeysToShow, run.Row.Keys), minKeysToJoin = run.Row.Keys }, request.eventName!, run, contest, call.Now);
    }

    static T Fill<T>(T detail, string name, CalendarRun run, Contest contest, DateTime now) where T : EventDetail
    {
        detail.eventId = run.Number;
        detail.eventName = name;
        detail.startTime = run.StartSeconds;
        detail.endTime = run.EndSeconds;
        detail.resultTime = run.EndSeconds + CountingSeconds;
        detail.resultDuration = ShowSeconds;
        // Latest gives only runs that have begun, so one that is not on has ended. If it ends at
        // 12:00:00 it is PENDING until 12:10:40, which is 640 seconds later, and RESULT_READY from
        // then on.
        detail.eventStatus = run.IsOn(now) ? "ACTIVE" : HasResults(run, now) ? "RESULT_READY" : "PENDING";
        detail.rewards = contest.Rewards;
        detail.stages = contest.Stages;
        return detail;
    }

    static bool HasResults(CalendarRun run, DateTime now) => now >= run.End.AddSeconds(CountingSeconds);

    static GetEventUserDataResult UserData(Call call, GetEventUserDataRequest request)
    {
        var result = new GetEventUserDataResult();
        // An id other than that of the latest run joins nothing and gets no event detail, only the
        // bare standing from Tell.
        if (Contest.Latest(request.eventName, call.Now) is not var (run, contest) || run.Number != request.eventId)
            return Tell(call, result, request.eventName, request.eventId);

        // Who is already in this run is left alone, since a new standing would reset his score,
        // his runner and the time from which the neighbours count.
        if (request.autoJoin && run.IsOn(call.Now) && Find(call, request.eventName, run.Number) is null)
        {
            // Must come before the next line, which replaces the only record of the earlier run.
            MailForgottenReward(call, request.eventName!, run.Number);
            StandingsOf(call)[request.eventName!] = new() { Run = run.Number, Joined = call.Now };
        }
        if (request.eventDetail)
            result.eventDetail = Fill(new EventDetail(), request.eventName!, run, contest, call.Now);
        return Tell(call, result, request.eventName, request.eventId);
    }

    static UpdateEventUserScoreResult Score(Call call, UpdateEventUserScoreRequest request)
    {
        // The score can only rise: with 300 stored, a late 250 changes nothing. After the claim it
        // is fixed, and a score for a run that the player is not in is dropped, though all of
        // these still get an answer.
        if (Find(call, request.eventName, request.eventId) is { IsClaimed: false } standing)
            standing.Score = Math.Max(standing.Score, request.score);
        return Tell(call, new UpdateEventUserScoreResult(), request.eventName, request.eventId);
    }

    static UpdateEventUserCharacterIdResult Choose(Call call, UpdateEventUserCharacterIdRequest request)
    {
        if (Find(call, request.eventName, request.eventId) is not { } standing)
            throw call.Refuse(NotPossible, "Join first");
        standing.Character = request.characterId;
        return Tell(call, new UpdateEventUserCharacterIdResult(), request.eventName, request.eventId);
    }

    // The game has paid before it calls, so a claim that comes again, or too late, is as good as the first.
    static void Claim(Call call, GrantEventUserRewardsRequest request)
    {
        if (Find(call, request.eventName, request.eventId) is not { } standing)
            return;
        // Only the latest run can be too early. An older one has no such check, so its claim goes
        // straight through.
        if (Contest.Latest(request.eventName, call.Now) is var (run, _) && run.Number == request.eventId && !HasResults(run, call.Now))
            call.Refuse(NotPossible, "The results are not ready");
        standing.IsClaimed = true;
    }

    /// <summary>Without a group for who has not joined this run, and without rewards until they can be claimed.</summary>
    static T Tell<T>(Call call, T result, string? name, int number) where T : EventStanding
    {
        result.userId = call.Account.Id;
        result.eventId = number;
        result.characterId = -1;
        // Whoever has no standing in this run, or asks for an older one, gets no score, no group
        // and -1 as his runner.
        if (Find(call, name, number) is not { } standing || Contest.Latest(name, call.Now) is not var (run, contest) || run.Number != number)
            return result;

        result.groupId = 1 + Hash.Below(int.MaxValue - 1, Occasion(call, name!, number));
        result.currentScore = standing.Score;
        result.characterId = standing.Character;
        result.rewards = HasResults(run, call.Now) && !standing.IsClaimed ? contest.Rewards : null;
        // The player comes last whatever his score; the list is not sorted by rank.
        result.groupUsers = [.. Rivals(call, name!, run, contest, standing), Own(call, standing)];
        return result;
    }

    static GroupUser Own(Call call, Standing standing)
    {
        var own = call.Profile<GroupUser>(call.Account.Id) ?? new GroupUser { userId = call.Account.Id };
        own.currentScore = standing.Score;
        own.characterId = standing.Character;
        return own;
    }

    static IEnumerable<GroupUser> Rivals(Call call, string name, CalendarRun run, Contest contest, Standing standing)
    {
        // Neighbours stop winning at the end of the run, so a look at the results a day later
        // counts the same span of time.
        var until = call.Now < run.End ? call.Now : run.End;
        var occasion = Occasion(call, name, run.Number);
        // The runners are shuffled by the occasion, so the order is the same at each call. With
        // four in the order 2, 0, 3, 1 and a player who chose 0, the list becomes 2, 1, 3. A
        // player without a choice has -1, which is not found, and the list stays whole.
        var free = Enumerable.Range(0, contest.Characters).OrderBy(one => Hash.Of(occasion, one)).ToList();
        // Who had the player's takes the last one; all others keep theirs.
        if (free.IndexOf(standing.Character) is >= 0 and var chosen)
        {
            free[chosen] = free[^1];
            free.RemoveAt(free.Count - 1);
        }
        return call.Neighbours.Group(contest.Rivals, occasion).Select((rival, place) =>
        {
            var user = rival.Profile<GroupUser>();
            // The cast drops the fraction before the step is multiplied back. With 10 wins, 30
            // points, a step of 20 and a chance of 0, it is 10 * 30 * 0.75 = 225, then 11.25
            // steps, cut to 11, so 220. A chance of 0.5 makes the factor 1 and the score 300.
            user.currentScore = (int)(rival.Wins(standing.Joined, until) * contest.Points * (0.75 + (rival.Chance(name, run.Number) / 2)) / contest.Step) * contest.Step;   // some win more at a time
            user.characterId = free.Count > 0 ? free[place % free.Count] : -1;
            return user;
        });
    }

    /// <summary>
    /// Seeds the group, its runners and the group's id. Tell and MailForgottenReward must use the
    /// same seed, or the mailed rank would be measured against other neighbours than the player
    /// saw.
    /// </summary>
    static long Occasion(Call call, string name, int run) => (long)Hash.Of(Hash.Text(name), run, Hash.Text(call.Account.Id));

    static void MailForgottenReward(Call call, string name, int latest)
    {
        if (call.State.Standings.GetValueOrDefault(call.Account.Id)?.GetValueOrDefault(name) is not { IsClaimed: false } standing || standing.Run >= latest)
            return;
        // Marked before anything is sent, so the next request mails nothing again, even if the
        // rank turns out to be unpaid.
        standing.IsClaimed = true;
        if (Contest.Latest(name, call.Now) is not var (latestRun, contest))
            return;
        var run = latestRun.Row.Run(standing.Run);
        // Only a strictly higher score counts, so the player wins a tie. With 300 against 500, 300
        // and 300 his rank is 1, which takes the second entry of the rewards and is written as 2
        // in the letter. A rank beyond the list gets no mail.
        var rank = Rivals(call, name, run, contest, standing).Count(rival => rival.currentScore > standing.Score);
        if (rank < contest.Rewards.Count)
            MailReward(call, name, run, rank, contest.Rewards[rank]);
    }

    /// <summary>
    /// Read at the first use and kept for the life of the process. MailReward puts the rank into a
    /// new letter, so the placeholder here stays for the next one.
    /// </summary>
    static Letter Forgotten => forgotten ??= ServiceContent.Load<Letter>("forgotten-reward.json");

    /// <summary>For who has not come for it. The rank begins with 0.</summary>
    internal static void MailReward(Call call, string name, CalendarRun run, int rank, Dictionary<string, int> rewards) =>
        MailService.Send(call, new Letter
        {
            Type = "EVENT",
            Subject = Forgotten.Subject,
            Body = Forgotten.Body.ToDictionary(static text => text.Key, text => text.Value.Replace("{rank}", $"{rank + 1}")),
            Rewards = rewards,
            Params = JsonSerializer.Serialize(new { eventName = name, startDate = $"{run.Start:yyyy.MM.dd}", endDate = $"{run.End:yyyy.MM.dd}" }),
        });

    /// <summary>
    /// Null also when the standing belongs to another run. A missing name becomes an empty key
    /// because a dictionary throws on null.
    /// </summary>
    static Standing? Find(Call call, string? name, int run) =>
        call.State.Standings.GetValueOrDefault(call.Account.Id)?.GetValueOrDefault(name ?? "") is { } standing && standing.Run == run ? standing : null;

    /// <summary>
    /// Writes the dictionary back, so that what is added to a new one stays in the state. Find only
    /// reads and creates nothing.
    /// </summary>
    static Dictionary<string, Standing> StandingsOf(Call call) => call.State.Standings[call.Account.Id] = call.State.Standings.GetValueOrDefault(call.Account.Id) ?? [];
}
