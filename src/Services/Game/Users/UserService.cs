/*
 * Answers for profiles, friends and the leaderboard by mixing real players with neighbours, whose
 * level and stars are worked out for the present moment. Delete takes a player out of the whole
 * server by calling Forget on each of its parts, and then removes the account.
 */
namespace Tobrellan.Services;

/// <summary>Profiles, friends and the board of stars.</summary>
sealed class UserService : IEndpoints
{
    const string StarBoard = "Stars";
    const int BoardLength = 100;
    const int NoSuchThing = 1;

    public void Map(Routes routes)
    {
        routes.Get<GetUserProfileRequest, GetUserProfileResult>(ApiCalls.GetUserProfile, Profile, "userId").ForAnyUser();
        routes.Get<GetFriendsRequest, GetFriendsResult>(ApiCalls.GetUserFriends, Friends);
        routes.Get<GetLeaderboardRequest, GetLeaderboardResult>(ApiCalls.GetLeaderboard, Board, "name");
        routes.Put<UpdateUserAvatarFrameRequest>(ApiCalls.UpdateUserAvatarFrame, static (call, request) => call.State.User(call.Account.Id).Frame = request.avatarFrame);
        routes.Post<SendReviewRequest>(ApiCalls.SendReview, static (_, _) => { });   // nobody is there to read it
        routes.Post<DeleteUserRequest>(ApiCalls.DeleteUser, Delete);
    }

    public void Forget(GameState state, string account) => state.Users.Remove(account);

    static GetUserProfileResult Profile(Call call, GetUserProfileRequest request) =>
        new() { userProfile = call.Profile<UserProfile>(request.userId) ?? throw call.Refuse(NoSuchThing, "No such player") };

    /// <summary>
    /// An account without friends gets an empty list, not a refusal.
    /// </summary>
    static GetFriendsResult Friends(Call call, GetFriendsRequest request) =>
        new() { friends = call.Account.HasFriends ? [.. call.Neighbours.Friends.Select(friend => AsFriend(friend, call.Now))] : [] };

    static Friend AsFriend(Neighbour neighbour, DateTime now)
    {
        var friend = neighbour.Profile<Friend>();
        (friend.level, friend.stars) = (neighbour.Level(now), neighbour.Stars(now));
        return friend;
    }

    static GetLeaderboardResult Board(Call call, GetLeaderboardRequest request)
    {
        if (request.name != StarBoard)
            call.Refuse(NoSuchThing, "No such board");
        // Real players without a star stay off the board.
        var people = call.People.Where(static person => person.Stars > 0).Select(static person => (person.Id, person.Level, person.Stars));
        // As many neighbours as the board has rows, so it can be filled even if no real player is
        // on it.
        var neighbours = call.Neighbours.Best(BoardLength, call.Now).Select(one => (one.Id, Level: one.Level(call.Now), Stars: one.Stars(call.Now)));
        var board = new List<LeaderboardUser>();
        // The sort is stable and real players come first in the joined list, so at equal stars a
        // real player stands above a neighbour.
        foreach (var (id, level, stars) in people.Concat(neighbours).OrderByDescending(static one => one.Stars).Take(BoardLength))
        {
            // Positions count rows and are not shared: 90, 40 and 40 stars give 1, 2 and 3.
            var row = call.Profile<LeaderboardUser>(id)!;
            (row.position, row.level, row.stars) = (board.Count + 1, level, stars);
            board.Add(row);
        }
        return new() { leaderboard = board };
    }

    // The account goes last: until then its ticket can ask again.
    static void Delete(Call call, DeleteUserRequest request)
    {
        // Forget removes by key, which does nothing for a missing entry, so a repeated request can
        // pass through here again.
        foreach (var part in GameServer.Parts)
            part.Forget(call.State, call.Account.Id);
        // The emptied state is written before the account goes. If the account then can't be
        // deleted, the player's data is already gone, but he can still repeat the request.
        call.Store();
        ServicesFolder.ForgetOlderCopy(GameServer.StateName);
        if (!AccountServer.Delete(call.Account.Id))
            throw new Refusal(500, "The account could not be deleted");
    }
}
