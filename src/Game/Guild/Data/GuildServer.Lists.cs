/*
 * Asks the server for what the guild pages list: guilds to view or join, players to invite,
 * invitations, applications and leaderboards. Invitations, applications and boards live in data
 * lines: a request sets the line to loading, the answer fills it, and OnSuccess or OnFailure then
 * runs whoever waits. The pages for joining and inviting use a status, a list and two one-shot
 * actions in fields instead. Accepting an invitation or an application also changes the guild's
 * own data, so those two calls go through Begin, Enter and Stay.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

// Guilds and players to look at, to ask, or to be asked by
public partial class GuildServer
{
    /// <summary>
    /// The answer's content is dropped and nothing stored changes; success tells that the server
    /// took the applications.
    /// </summary>
    public void ApplyGuild(List<int> guildIDs, Action? success, Action<int>? error) =>
        ServerApi.RequestTeams(new() { teams = guildIDs, userId = OwnId }, _ => success?.Invoke(), failure => Refused("the application", failure, error));

    public void ViewGuild(int guildID, Action<GuildInfoAttribute?, List<GuildPlayerAttribute>?>? success, Action<int>? error) =>
        ServerApi.QueryTeam(new() { teamId = guildID }, result =>
        {
            // An answer without a team counts as a failure with NoCode, so error gets 0 although
            // the server refused nothing. A guild that is found goes to the caller and leaves
            // DataGuild as it is.
            if (result?.teamProfile is { } team)
                success?.Invoke(HandleGuildConvert(team), HandlePlayerConvert(result.teamMembers));
            else
                error?.Invoke(NoCode);
        }, failure => Refused("a look at the guild", failure, error));

    /// <summary>
    /// An answer without teams is still a success: the converter then gets null, and its result is
    /// passed on.
    /// </summary>
    public void SearchGuild(string name, Action<List<GuildInfoAttribute>?>? success, Action<int>? error) =>
        ServerApi.SearchTeam(new() { name = name, limit = LimitGetGuildSearchListCount }, result => success?.Invoke(HandleInfoConvert(result?.teams)),
            failure => Refused("the search", failure, error));

    public void InvitePlayer(List<string> uids, Action? success, Action<int>? error)
    {
        // No else branch is needed: when InGuild returns false it has already called error, and a
        // second call would report the same failure twice.
        if (InGuild(out var guild, error))
            ServerApi.InviteUsers(new() { users = uids, teamId = guild.GID }, _ => success?.Invoke(), failure => Refused("the invitations", failure, error));
    }

    // Invitations to the player

    public void ServerMessageInvitationAcquisition(int mid, bool isPast, bool isSet) => ServerMessageInvitationAcquisition(mid, isPast, isSet, null);

    /// <summary>The callbacks are for this page of the list: they run also when it is refused at once.</summary>
    public void ServerMessageInvitationAcquisition(int mid, bool isPast, bool isSet, DataLoadingParameter[]? callbacks)
    {
        // The callbacks are handed over before the request goes out, so that its end, good or bad,
        // finds them waiting.
        DataMessageInvitation.OnLoading(false, callbacks);
        // The server gets the message id, the direction and the page size. isSet is not sent; it
        // decides in Take what becomes of the answer.
        ServerApi.GetTeamInvitations(new() { userId = OwnId, invitationId = mid, past = isPast, limit = Message_Invitation_Limit }, result =>
        {
            Take(DataMessageInvitation, HandleMessageInvitationConvert(result?.invitations), isSet);
        }, failure => Refused("the invitations", failure, _ => DataMessageInvitation.OnFailure()));
    }

    public void ServerMessageInvitationAccept(GuildMessageInvitationAttribute msg, Action? success, Action<int>? error)
    {
        // Sets the guild's lines to loading before the request. From here on Enter or Stay has to
        // end them.
        Begin(GuildLines);
        // The invitation is removed by the action that Enter runs once the new guild is stored. If
        // the answer names no guild, or the server refuses, the invitation stays in the list.
        ServerApi.AcceptInvitation(msg.GID, OwnId, result => Enter(result, success, error, () => DataMessageInvitation.RemoveValue(msg)),
            failure => Stay("the accepted invitation", failure, error));
    }

    public void ServerMessageInvitationRefuse(GuildMessageInvitationAttribute msg, Action? success, Action<int>? error) =>
        ServerApi.RejectInvitation(msg.GID, OwnId, _ =>
        {
            // The row goes after the server has agreed, so a refused call leaves it there to be
            // answered again. It goes before success runs, so a page that redraws then no longer
            // finds it.
            DataMessageInvitation.RemoveValue(msg);
            success?.Invoke();
        }, failure => Refused("the declined invitation", failure, error));

    // Applications to the leader

    public void ServerMessageApplicationAcquisition(int mid, bool isPast, bool isSet) => ServerMessageApplicationAcquisition(mid, isPast, isSet, null);

    public void ServerMessageApplicationAcquisition(int mid, bool isPast, bool isSet, DataLoadingParameter[]? callbacks)
    {
        DataMessageApplication.OnLoading(false, callbacks);
        // The line is already loading here, so without a guild it must be ended by OnFailure. That
        // also runs the callbacks just handed over.
        if (!InGuild(out var guild, _ => DataMessageApplication.OnFailure()))
            return;
        ServerApi.GetTeamRequests(new() { teamId = guild.GID, requestId = mid, past = isPast, limit = Message_Application_Limit }, result =>
        {
            Take(DataMessageApplication, HandleMessageApplicationConvert(result?.users), isSet);
        }, failure => Refused("the applications", failure, _ => DataMessageApplication.OnFailure()));
    }

    public void ServerMessageApplicationAccept(GuildMessageApplicationAttribute msg, Action? success, Action<int>? error)
    {
        if (!InGuild(out var guild, error))
            return;
        // Begin comes after the guild check: a return between the two would leave the lines
        // loading with no request to end them.
        Begin(GuildLines);
        // The answer carries the leader's own guild with its members, and Enter replaces the
        // stored lists with it before the application is removed.
        ServerApi.AcceptRequest(guild.GID, msg.UID, result => Enter(result, success, error, () => DataMessageApplication.RemoveValue(msg)),
            failure => Stay("the accepted application", failure, error));
    }

    public void ServerMessageApplicationRefuse(GuildMessageApplicationAttribute msg, Action? success, Action<int>? error)
    {
        if (!InGuild(out var guild, error))
            return;
        ServerApi.RejectRequest(guild.GID, msg.UID, _ =>
        {
            // As with invitations, the row is removed after the server's agreement and before the
            // caller hears of it.
            DataMessageApplication.RemoveValue(msg);
            success?.Invoke();
        }, failure => Refused("the declined application", failure, error));
    }

    /// <summary>
    /// Stores one page of letters and ends the fetch. With isSet the page replaces what the line
    /// holds; without it the page is added, so a reload passes true and scrolling on passes false.
    /// </summary>
    static void Take<TLine, T>(GuildMessageServer<TLine, T> line, List<T>? letters, bool isSet) where T : class, IGuildMessage
    {
        if (isSet)
            line.SetValue(letters);
        else
            line.AddValue(letters);
        // Comes after the rows are stored, because those who wait may read the line at once.
        line.OnSuccess();
    }

    // Lists for one page each. Its action runs once and is forgotten.

    public void GetJoinInfoList()
    {
        // The status is set before the request, so a page that looks in the meantime sees a
        // running fetch and not the last result.
        joinInfoListLoadStatus = GuildInfoLoadStatus.Loading;
        ServerApi.GetJoinableTeams(new() { limit = LimitGetGuildJoinListCount, userStar = PlayerRuntimeData.PlayerGetTotalStars() }, result =>
        {
            joinInfoListLoadStatus = GuildInfoLoadStatus.Finish;
            joinInfoList = HandleInfoConvert(result?.teams);
            // Status and list are stored first, so the action may read the fields as well as its
            // argument.
            Once(ref joinInfoListActionSuccess)?.Invoke(joinInfoList);
        }, failure => Refused("guilds to join", failure, _ =>
        {
            joinInfoListLoadStatus = GuildInfoLoadStatus.Failure;
            Once(ref joinInfoListActionError)?.Invoke();
        }));
    }

    public void GetInvitePlayerRoleList()
    {
        invitePlayerRoleListLoadStatus = GuildInfoLoadStatus.Loading;
        // Fail takes the place of the caller's error action, so a player without a guild ends in
        // the same state as a refused request and the status does not stay at Loading.
        if (!InGuild(out var guild, Fail))
            return;
        // The stars sent are the guild's own LimitStars, where GetJoinInfoList sends the player's
        // total.
        ServerApi.GetInvitablePlayers(new() { teamId = guild.GID, limit = LimitInviteDataGetPlayerMemberListCount, userStar = guild.LimitStars }, result =>
        {
            invitePlayerRoleListLoadStatus = GuildInfoLoadStatus.Finish;
            invitePlayerRoleList = HandlePlayerConvert(result?.players);
            Once(ref invitePlayerRoleListActionSuccess)?.Invoke(invitePlayerRoleList);
        }, failure => Refused("players to invite", failure, Fail));

        // Shared by the guild check and the server's refusal. The code is dropped, as the waiting
        // action takes no argument.
        void Fail(int code)
        {
            invitePlayerRoleListLoadStatus = GuildInfoLoadStatus.Failure;
            Once(ref invitePlayerRoleListActionError)?.Invoke();
        }
    }

    public void GetInviteFriendRoleList()
    {
        inviteFriendRoleListLoadStatus = GuildInfoLoadStatus.Loading;
        if (!InGuild(out var guild, Fail))
            return;
        // Friends are looked up by the player's id and the guild's id; unlike the list of players,
        // no limit and no stars are sent.
        ServerApi.GetInvitableFriends(new() { userId = OwnId, teamId = guild.GID }, result =>
        {
            inviteFriendRoleListLoadStatus = GuildInfoLoadStatus.Finish;
            inviteFriendRoleList = HandlePlayerConvert(result?.friends);
            Once(ref inviteFriendRoleListActionSuccess)?.Invoke(inviteFriendRoleList);
        }, failure => Refused("friends to invite", failure, Fail));

        void Fail(int code)
        {
            inviteFriendRoleListLoadStatus = GuildInfoLoadStatus.Failure;
            Once(ref inviteFriendRoleListActionError)?.Invoke();
        }
    }

    static T? Once<T>(ref T? action) where T : class
    {
        var known = action;
        // The field is emptied before the action runs. An action that sets a new one and asks
        // again therefore keeps it, whereas clearing afterwards would wipe the new one out.
        action = null;
        return known;
    }

    // Boards

    public void ServerGetRankGlobalGuild()
    {
        DataRankGlobalGuild.OnLoading(false, []);
        ServerApi.GetTopTeams(new() { limit = LimitGetGuildGlobalListCount }, result =>
        {
            DataRankGlobalGuild.SetValue(HandleInfoConvert(result?.teams));
            DataRankGlobalGuild.OnSuccess();
        }, failure => Refused("the world's guilds", failure, _ => DataRankGlobalGuild.OnFailure()));
    }

    public void ServerGetRankLocalGuild()
    {
        // Without a stored country code no request is sent. The check stands before OnLoading, so
        // the line keeps its status and does not hang in loading.
        if (Prefs.Text("CountryCode") is not { Length: > 0 } country)
            return;
        DataRankLocalGuild.OnLoading(false, []);
        // The same call as for the world's board; the country code is what narrows it.
        ServerApi.GetTopTeams(new() { limit = LimitGetGuildLocalListCount, countryCode = country }, result =>
        {
            DataRankLocalGuild.SetValue(HandleInfoConvert(result?.teams));
            DataRankLocalGuild.OnSuccess();
        }, failure => Refused("the country's guilds", failure, _ => DataRankLocalGuild.OnFailure()));
    }

    public void ServerGetRankGlobalPlayer()
    {
        DataRankGlobalPlayer.OnLoading(false, []);
        // The success action brings no data: the manager keeps the board itself, and it is read
        // from there once the fetch has ended.
        Global.FBPFmanager.GetGlobalLeaderboardListFromPlayFab(true, () =>
        {
            DataRankGlobalPlayer.SetValue(HandleGuildPlayerConvert(Global.FBPFmanager.GetGlobalLeaderboardList()));
            DataRankGlobalPlayer.OnSuccess();
        }, DataRankGlobalPlayer.OnFailure);
    }

    public void ServerGetRankFriendPlayer()
    {
        DataRankFrientPlayer.OnLoading(false, []);
        Global.FBPFmanager.GetFriendListFromPlayFab(true, () =>
        {
            // Read inside the success action, because before that the manager may still hold the
            // friends of an earlier fetch.
            DataRankFrientPlayer.SetValue(HandleGuildPlayerConvert(Global.FBPFmanager.GetPlayFabFriendStatistics()));
            DataRankFrientPlayer.OnSuccess();
        }, DataRankFrientPlayer.OnFailure);
    }
}
