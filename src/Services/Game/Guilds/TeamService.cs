/*
 * Answers the calls about guilds: founding, joining, leaving, searching, inviting and applying. A
 * handler makes one GuildHall per call, gets its guild from Find, or from Led when only the leader
 * may act, and then changes the guild's file or the hall's book. Joining by oneself and accepting
 * an invitation both end in Enter, and answers that show a whole guild are built by Fill.
 * Invitations and applications draw their numbers from one rising counter, LastLetter, and Page
 * uses these numbers to leaf through them. Refuse and Forbid end a handler, so what follows them
 * relies on the check.
 */
namespace Tobrellan.Services;

/// <summary>Guilds, their members, invitations and requests to join. It checks who may do what.</summary>
public sealed class TeamService : IEndpoints
{
    // The game has words for these.
    const int InGuildAlready = 101, Full = 102, Gone = 103, AppliedAlready = 104;
    const int NotPossible = 1;

    const int ChatLines = 30, JoinableGuilds = 20, InvitablePlayers = 10, FirstInvitations = 3;
    const int LongestName = 40, LongestWords = 300;

    static readonly string[] types = ["Open", "Close"];

    public void Map(Routes routes)
    {
        routes.Get<GetTeamDataRequest, GetTeamDataResult>(ApiCalls.GetTeamData, Data);
        routes.Put<JoinTeamRequest, JoinTeamResult>(ApiCalls.JoinTeam, Join);
        routes.Post<CreateTeamRequest, CreateTeamResult>(ApiCalls.CreateTeam, Create);
        // The userId here may be another member's, whom the leader puts out; Leave itself checks
        // who may do that.
        routes.Delete<LeaveTeamRequest, LeaveTeamResult>(ApiCalls.LeaveTeam, Leave).ForAnyUser();
        routes.Put<UpdateTeamProfileRequest, UpdateTeamProfileResult>(ApiCalls.UpdateTeamProfile, Update);
        routes.Get<QueryTeamRequest, QueryTeamResult>(ApiCalls.QueryTeam, static (call, request) => Fill<QueryTeamResult>(call, Find(call, request.teamId)));
        routes.Get<SearchTeamRequest, SearchTeamResult>(ApiCalls.SearchTeam, Search);
        routes.Get<GetTopTeamsRequest, GetTopTeamsResult>(ApiCalls.GetTopTeams, Top);
        routes.Get<GetJoinableTeamsRequest, GetJoinableTeamsResult>(ApiCalls.GetJoinableTeams, Joinable);
        routes.Get<GetInvitablePlayersRequest, GetInvitablePlayersResult>(ApiCalls.GetInvitablePlayers, Players);
        routes.Get<GetInvitableFriendsRequest, GetInvitableFriendsResult>(ApiCalls.GetInvitableFriends, Friends);
        routes.Post<InviteUsersRequest, InviteUsersResult>(ApiCalls.InviteUsers, Invite);
        routes.Get<GetTeamInvitationsRequest, GetTeamInvitationsResult>(ApiCalls.GetTeamInvitations, Invitations);
        routes.Delete<ResolveInvitationRequest, ResolveInvitationResult>(ApiCalls.ResolveInvitation, AnswerInvitation);
        routes.Post<RequestTeamsRequest>(ApiCalls.RequestTeams, Apply);
        routes.Get<GetTeamRequestsRequest, GetTeamRequestsResult>(ApiCalls.GetTeamRequests, Applications);
        // The userId here is the applicant's, not the caller's; AnswerApplication lets only the
        // leader through.
        routes.Delete<ResolveRequestRequest, ResolveRequestResult>(ApiCalls.ResolveRequest, AnswerApplication).ForAnyUser();
    }

    public void Forget(GameState state, string account)
    {
        state.Guilds.People.Remove(account);
        // Goes through all files and not just the person's own guild, because applications may lie
        // with several guilds and lines or marks may remain in one he has left.
        foreach (var file in state.Guilds.Files.Values)
        {
            file.Mates.RemoveAll(mate => mate.Id == account);
            file.Lines.RemoveAll(line => line.From == account);
            file.Applications.RemoveAll(letter => letter.Who == account);
            foreach (var marks in file.Marks.Values)
            {
                marks.Helpers.RemoveAll(helper => helper.Id == account);
                marks.Taken.Remove(account);
            }
            // Runs after the person was taken from Mates, so he cannot be chosen again. The first
            // mate in the list whose Until is null becomes leader.
            if (file.Face is { } face && face.Leader == account)
                face.Leader = file.Mates.Find(static mate => mate.Until is null)?.Id ?? "";
        }
    }

    // Membership

    static GetTeamDataResult Data(Call call, GetTeamDataRequest request)
    {
        // The guild comes from the account and not from the request. Having none is a normal
        // answer here, not an error.
        var hall = new GuildHall(call);
        if (hall.Of(call.Account.Id) is not { } guild)
            return new();
        hall.Greet(call.Account.Id);
        // Fill can only build a JoinTeamResult or its heirs, so its three parts are carried over
        // into this answer.
        var data = Fill<JoinTeamResult>(call, guild);
        return new() { teamProfile = data.teamProfile, teamMembers = data.teamMembers, messages = data.messages };
    }

    static JoinTeamResult Join(Call call, JoinTeamRequest request)
    {
        var guild = Find(call, request.teamId, out var hall);
        // Stands before the checks for closed guilds and stars, so a member who repeats the call
        // is not turned away by them.
        if (guild.Has(call.Account.Id))
            return Fill<JoinTeamResult>(call, guild);   // the first answer was lost
        if (guild.IsClosed)
            call.Refuse(NotPossible, "This guild wants to be asked");
        if (Math.Max(request.userKeys, call.Account.Stars) < guild.Stars)
            call.Refuse(NotPossible, "Too few stars");
        return Enter<JoinTeamResult>(call, hall, guild);
    }

    /// <summary>
    /// Checks only that the person is free and the guild has room. Whether a guild is closed or
    /// wants stars is asked in Join alone, so an invitation leads past both.
    /// </summary>
    static T Enter<T>(Call call, GuildHall hall, Guild guild) where T : JoinTeamResult, new()
    {
        if (hall.Of(call.Account.Id) is not null)
            call.Refuse(InGuildAlready, "In a guild already");
        if (!guild.HasRoom)
            call.Refuse(Full, "The guild is full");
        // Must come before Fill, which shows the chat only to those whom the guild has.
        guild.Join(call.Account.Id, call.Now);
        hall.Greet(call.Account.Id);
        return Fill<T>(call, guild);
    }

    static CreateTeamResult Create(Call call, CreateTeamRequest request)
    {
        var hall = new GuildHall(call);
        if (hall.Of(call.Account.Id) is not null)
            call.Refuse(InGuildAlready, "In a guild already");
        var id = ++hall.Book.LastFounded;
        // The entry is put into Files only after Write has accepted the profile, so a refused one
        // leaves no guild behind, though LastFounded has moved on by then.
        hall.Book.Files[id] = new()
        {
            Face = Write(call, request, new() { Leader = call.Account.Id, Founded = call.Now, Country = call.State.User(call.Account.Id).Country }),
            Mates = [new() { Id = call.Account.Id, From = call.Now }],
        };
        // Looked up again because the book holds files, while Announce and Fill need the Guild
        // that the hall makes available.
        var guild = hall.Find(id)!;
        guild.Announce(call.Account.Id, call.Now);
        hall.Greet(call.Account.Id);
        return Fill<CreateTeamResult>(call, guild);
    }

    static UpdateTeamProfileResult Update(Call call, UpdateTeamProfileRequest request)
    {
        // Led refuses a guild without a Face, so it is not null here. Write changes it in place,
        // and leader, country and day of founding stay.
        Write(call, request, Led(call, request.teamId, out _).File.Face!);
        return new();
    }

    /// <summary>
    /// Used for founding and for changing. All checks come before the assignment, so a refused
    /// profile leaves the face untouched. The name is measured after trimming: 40 characters with
    /// spaces around them still pass.
    /// </summary>
    static GuildFace Write(Call call, CreateTeamRequest request, GuildFace face)
    {
        if (request.name?.Trim() is not { Length: > 0 and <= LongestName } name || (request.description?.Length ?? 0) > LongestWords || !types.Contains(request.type) || request.minStar < 0)
            throw call.Refuse(NotPossible, "This is no guild's profile");
        (face.Name, face.Words, face.Type, face.Logo, face.Stars) = (name, request.description ?? "", request.type!, request.avatar, request.minStar);
        return face;
    }

    static LeaveTeamResult Leave(Call call, LeaveTeamRequest request)
    {
        var hall = new GuildHall(call);
        // Without a userId the caller himself leaves; with one, the leader puts that member out.
        var leaving = string.IsNullOrEmpty(request.userId) ? call.Account.Id : request.userId;
        // The caller's own guild counts, not the teamId asked for. Who is in none gets a plain
        // answer, so leaving twice does no harm.
        if (hall.Of(call.Account.Id) is not { } guild)
            return new();
        if (leaving != call.Account.Id && guild.Leader != call.Account.Id)
            call.Forbid();
        guild.Leave(leaving);
        return new();
    }

    // Lists

    static SearchTeamResult Search(Call call, SearchTeamRequest request)
    {
        var name = request.name?.Trim() ?? "";
        // Searching for "12" finds the guild with number 12 and also those with 12 in their names.
        // The limit is applied after the filter.
        return new() { teams = [.. new GuildHall(call).All.Select(static guild => guild.Profile<Team>()).Where(team => $"{team.teamId}" == name || team.teamName!.Contains(name, StringComparison.OrdinalIgnoreCase)).Take(Limit(request.limit))] };
    }

    static GetTopTeamsResult Top(Call call, GetTopTeamsRequest request)
    {
        // Without a country code the guilds of all countries compete.
        var all = new GuildHall(call).All.Where(guild => string.IsNullOrEmpty(request.countryCode) || guild.Country == request.countryCode);
        // The profiles are made before sorting because the score is read from them.
        return new() { teams = [.. all.Select(static guild => guild.Profile<Team>()).OrderByDescending(static team => team.score).Take(Limit(request.limit))] };
    }

    /// <summary>
    /// Keeps the lists of Search and Top between one entry and GuildCount, so 0 or a negative
    /// number gives one.
    /// </summary>
    static int Limit(int asked) => Math.Clamp(asked, 1, GuildRoster.GuildCount);

    /// <summary>Another choice in each quarter of an hour, with a few that want to be asked.</summary>
    static GetJoinableTeamsResult Joinable(Call call, GetJoinableTeamsRequest request)
    {
        // Counts whole quarters of an hour: from 10:00 until just before 10:15 the number, and
        // with it the order by hash, stays the same.
        var turn = call.Now.Ticks / TimeSpan.FromMinutes(15).Ticks;
        // Closed guilds are not filtered out, as one can apply to them; full ones and those
        // wanting more stars are.
        var all = new GuildHall(call).All.Where(guild => guild.HasRoom && guild.Stars <= request.userStar);
        // Guilds with people go first and the hash only mixes within the two groups, so the others
        // just fill what is left of the twenty places.
        return new() { teams = [.. all.OrderByDescending(static guild => guild.HasPeople).ThenBy(guild => Hash.Of(guild.Id, turn)).Take(JoinableGuilds).Select(static guild => guild.Profile<Team>())] };
    }

    static GetInvitablePlayersResult Players(Call call, GetInvitablePlayersRequest request)
    {
        var guild = Led(call, request.teamId, out var hall);
        // Real people take at most five of the ten places; neighbours fill the rest.
        var people = call.People.Where(person => person.Id != call.Account.Id && person.Stars >= request.userStar && !hall.IsMember(person.Id)).Take(InvitablePlayers / 2);
        var players = people.Select(person => hall.Member<TeamMember>(person.Id)).ToList();
        // FreeNeighbour may find nobody, or somebody listed or asked already, so the loop gives up
        // after 100 tries and the list may stay shorter than ten.
        for (var turn = 0; players.Count < InvitablePlayers && turn < 10 * InvitablePlayers; turn++)
        {
            // The seed is the number of the day plus 1000 for each turn: on 1 January 2024, day
            // 45292, the third try uses 47292. The wide step keeps today's second try from being
            // tomorrow's first.
            if (hall.FreeNeighbour(guild.Id, (int)call.Now.Date.ToOADate() + (turn * 1000), request.userStar, call.Now) is { } free && !IsAsked(guild, free.Id) && !players.Exists(player => player.userId == free.Id))
                players.Add(guild.Member<TeamMember>(free));
        }
        return new() { players = players };
    }

    static GetInvitableFriendsResult Friends(Call call, GetInvitableFriendsRequest request)
    {
        var guild = Led(call, request.teamId, out var hall);
        if (!call.Account.HasFriends)
            return new() { friends = [] };
        // Leaves out friends who are in this guild or were asked by it; members of other guilds
        // are still offered.
        var free = call.Neighbours.Friends.Where(friend => !guild.Has(friend.Id) && !IsAsked(guild, friend.Id));
        return new() { friends = [.. free.Select(guild.Member<TeamMember>)] };
    }

    static bool IsAsked(Guild guild, string id) => guild.File.Asked.Exists(asked => asked.Who == id);

    // Invitations

    static InviteUsersResult Invite(Call call, InviteUsersRequest request)
    {
        var guild = Led(call, request.teamId, out var hall);
        foreach (var id in request.users ?? [])
        {
            // IsAsked knows only neighbours, since people are not entered in Asked; for them
            // TryAdd below prevents a second letter.
            if (guild.Has(id) || IsAsked(guild, id))
                continue;
            // A person gets a numbered letter in his own record, a neighbour is noted with the
            // guild, and an unknown id is skipped. The counter rises even if the person was
            // invited before, but his letter keeps its first number.
            if (hall.Person(id) is not null)
                hall.Book.Person(id).Invited.TryAdd(guild.Id, ++hall.Book.LastLetter);
            else if (call.Neighbours.ById(id) is not null)
                guild.File.Asked.Add(new() { Who = id, At = call.Now });
        }
        return new();
    }

    static GetTeamInvitationsResult Invitations(Call call, GetTeamInvitationsRequest request) =>
        new() { invitations = Page(InvitationsOf(call, new(call)), static letter => letter.invitationId, request.invitationId, request.past, request.limit) };

    // A newcomer finds three in his letter box.
    static List<Invitation> InvitationsOf(Call call, GuildHall hall)
    {
        // An empty record stands in for a missing one, so merely reading the letter box adds
        // nothing to the book.
        var person = hall.Book.People.GetValueOrDefault(call.Account.Id) ?? new();
        // The hash of account and guild gives each person a lasting order of his own. HasRoom is
        // asked after sorting, so only as many guilds are examined as it takes to find three.
        var first = hall.All.Where(static guild => !guild.IsClosed && guild.File.Face is null && guild.Stars == 0).OrderBy(guild => Hash.Of(Hash.Text(call.Account.Id), guild.Id))
            .Where(guild => guild.HasRoom).Take(FirstInvitations).Select(static (guild, place) => (guild, Letter: place + 1));
        // Letters from guilds that can no longer be found are passed over.
        var others = person.Invited.Select(one => (guild: hall.Find(one.Key), Letter: one.Value)).Where(static one => one.guild is not null).Select(static one => (guild: one.guild!, one.Letter));
        // Answered letters are dropped after the three were picked, so no fourth guild moves up:
        // with the second answered, 1 and 3 remain.
        return [.. first.Concat(others).Where(one => !person.Answered.Contains(one.guild.Id)).Select(static one =>
        {
            var letter = one.guild.Profile<Invitation>();
            letter.invitationId = one.Letter;
            return letter;
        })];
    }

    static ResolveInvitationResult AnswerInvitation(Call call, ResolveInvitationRequest request)
    {
        var hall = new GuildHall(call);
        if (request.join && hall.Of(call.Account.Id) is { } own && own.Id == request.teamId)
            return Fill<ResolveInvitationResult>(call, own);   // the first answer was lost
        // Declining what is not there succeeds quietly; only joining needs an invitation that
        // still stands.
        if (!InvitationsOf(call, hall).Exists(letter => letter.teamId == request.teamId))
            return request.join ? throw call.Refuse(Gone, "There is no such invitation") : new();
        var person = hall.Book.Person(call.Account.Id);
        // Enter comes before the letter is marked, so if the guild is full the invitation stays
        // open for another try.
        var result = request.join ? Enter<ResolveInvitationResult>(call, hall, hall.Find(request.teamId) ?? throw call.Refuse(Gone, "The guild is gone")) : new();
        // The first three letters are worked out anew at each reading, so only Answered keeps them
        // away; Remove clears an invitation that was stored.
        person.Answered.Add(request.teamId);
        person.Invited.Remove(request.teamId);
        return result;
    }

    // Requests to join

    static void Apply(Call call, RequestTeamsRequest request)
    {
        var hall = new GuildHall(call);
        if (hall.Of(call.Account.Id) is not null)
            call.Refuse(InGuildAlready, "In a guild already");
        foreach (var id in request.teams ?? [])
        {
            var guild = hall.Find(id) ?? throw call.Refuse(Gone, "The guild is gone");
            if (!guild.HasRoom)
                call.Refuse(Full, "The guild is full");
            if (guild.File.Applications.Exists(letter => letter.Who == call.Account.Id))
                call.Refuse(AppliedAlready, "Applied already");
            // The number from the shared counter becomes the requestId by which the leader's list
            // is sorted and paged.
            guild.File.Applications.Add(new() { Letter = ++hall.Book.LastLetter, Who = call.Account.Id, At = call.Now });
            hall.Keep(guild);
        }
    }

    static GetTeamRequestsResult Applications(Call call, GetTeamRequestsRequest request)
    {
        var guild = Led(call, request.teamId, out var hall);
        var letters = guild.File.Applications.ConvertAll(letter =>
        {
            // An applicant may be a neighbour or a person, and the two get their cards from
            // different places.
            var player = call.Neighbours.ById(letter.Who) is { } neighbour ? guild.Member<TeamRequest>(neighbour) : hall.Member<TeamRequest>(letter.Who);
            player.requestId = letter.Letter;
            return player;
        });
        // With the numbers 1 to 9 and a limit of 2, Page gives 9 and 8 for an id of 0, 6 and 7 for
        // 5, and 4 and 3 for 5 with past.
        return new() { users = Page(letters, static letter => letter.requestId, request.requestId, request.past, request.limit) };
    }

    static ResolveRequestResult AnswerApplication(Call call, ResolveRequestRequest request)
    {
        var guild = Led(call, request.teamId, out var hall);
        // Null if the application was answered before; then nobody joins and the leader just gets
        // the guild as it is.
        var letter = guild.File.Applications.Find(letter => letter.Who == request.userId);
        if (request.join && letter is not null)
        {
            // The applicant may have found another guild since he applied. This refusal comes
            // before the removal, so the letter stays until the leader declines it.
            if (hall.IsMember(letter.Who))
                call.Refuse(InGuildAlready, "In a guild already");
            if (!guild.HasRoom)
                call.Refuse(Full, "The guild is full");
            guild.Join(letter.Who, call.Now);
        }
        // Reached after accepting as well as declining, so either way the application is settled.
        guild.File.Applications.RemoveAll(one => one.Who == request.userId);
        return Fill<ResolveRequestResult>(call, guild);
    }

    // What they share

    static Guild Find(Call call, int id) => Find(call, id, out _);

    /// <summary>
    /// Hands out the hall as well, so that the caller goes on working with the one in which the
    /// guild was found.
    /// </summary>
    static Guild Find(Call call, int id, out GuildHall hall) => (hall = new(call)).Find(id) ?? throw call.Refuse(Gone, "The guild is gone");

    /// <summary>
    /// A guild without a Face is led by nobody here, so all that only a leader may do is closed to
    /// it.
    /// </summary>
    static Guild Led(Call call, int id, out GuildHall hall)
    {
        var guild = Find(call, id, out hall);
        return guild.File.Face is not null && guild.Leader == call.Account.Id ? guild : throw call.Forbid();
    }

    // Others see the guild, but not what is said in it.
    static T Fill<T>(Call call, Guild guild) where T : JoinTeamResult, new() => new()
    {
        // Whoever is not a member gets an empty list of messages and not a refusal, as QueryTeam
        // shows guilds to outsiders too.
        teamProfile = guild.Profile<Team>(),
        teamMembers = guild.Members(),
        messages = guild.Has(call.Account.Id) ? guild.LinesBefore(0, ChatLines).ConvertAll(line => guild.Show(line, call.Account.Id)) : [],
    };

    /// <summary>Newer ones than the id, or with "past" older ones; always those next to it.</summary>
    static List<T> Page<T>(List<T> letters, Func<T, int> idOf, int from, bool past, int limit) => past
        ? [.. letters.Where(letter => idOf(letter) < from).OrderByDescending(idOf).Take(limit)]
        : from == 0 ? [.. letters.OrderByDescending(idOf).Take(limit)] : [.. letters.Where(letter => idOf(letter) > from).OrderBy(idOf).Take(limit)];
}
