/*
 * Carries guild chat, help with hearts, the daily sign-in and the team tournament to the server.
 * Chat methods with loose arguments build a request and pass it to the method that takes one, so
 * there is one place for each path. Answers to a message, be it help, a claim or a returned gift,
 * end in InteractMessage. The sign-in and the tournament read with Get and change with Put.
 */
namespace Tobrellan.Game.TobrellanApi;

// What guild mates do together: chat, hearts, the daily sign-in and the tournament
public static partial class ServerApi
{
    /// <summary>
    /// Sent as the action when a claim names no number of hearts.
    /// </summary>
    const int AllHearts = 5;

    /// <summary>
    /// Five named values and no bare ones, so their order here carries no meaning. Limits and
    /// defaults are up to the caller, as none are applied here.
    /// </summary>
    public static void GetMessages(GetMessagesRequest request, Action<GetMessagesResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetMessages, [], [("teamId", request.teamId), ("userId", request.userId), ("msgId", request.msgId), ("limit", request.limit), ("past", request.past)], done, failed);

    public static void GetHelpRequests(GetHelpRequestsRequest request, Action<GetHelpRequestResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetHelpRequests, [], [("teamId", request.teamId), ("userId", request.userId)], done, failed);

    public static void SendMessage(SendMessageRequest request, Action<SendMessageResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.SendMessage, request, done, failed);

    /// <summary>
    /// Sets text and leaves emoji at its default; SendEmojiMessage does the reverse. A message made
    /// by these two therefore has one of them.
    /// </summary>
    public static void SendTextMessage(string text, string? userId, int teamId, Action<SendMessageResult>? done, Action<ResultError>? failed) =>
        SendMessage(new() { text = text, userId = userId, teamId = teamId }, done, failed);

    public static void SendEmojiMessage(string emoji, string? userId, int teamId, Action<SendMessageResult>? done, Action<ResultError>? failed) =>
        SendMessage(new() { emoji = emoji, userId = userId, teamId = teamId }, done, failed);

    public static void SendHelpRequest(SendHelpRequestRequest request, Action<SendHelpRequestResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.SendHelpRequest, request, done, failed);

    public static void SendSystemMessage(SendSystemMessageRequest request, Action<SendSystemMessageResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.SendSystemMessage, request, done, failed);

    /// <summary>
    /// The three InteractMessage overloads end here. They differ in the number of arguments, which
    /// is how the compiler picks one.
    /// </summary>
    public static void InteractMessage(InteractMessageRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.InteractMessage, request, done, failed);

    /// <summary>
    /// Both msgId and action are int, so swapping them still compiles and would answer another
    /// message.
    /// </summary>
    public static void InteractMessage(string? userId, int msgId, int action, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        InteractMessage(new() { userId = userId, msgId = msgId, action = action }, done, failed);

    /// <summary>
    /// Leaves action at the default of the request type, for answers in which the message alone
    /// says what is meant.
    /// </summary>
    public static void InteractMessage(string? userId, int msgId, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        InteractMessage(new() { userId = userId, msgId = msgId }, done, failed);

    /// <summary>
    /// This method, ClaimRewards and ReciprocateGifts send the very same request. The name tells a
    /// reader the intent, but nothing sent says which one was called, so msgId must belong to a
    /// message of the fitting kind.
    /// </summary>
    public static void SendHelp(string? userId, int msgId, Action<ResultEmpty>? done, Action<ResultError>? failed) => InteractMessage(userId, msgId, done, failed);
    public static void ClaimRewards(string? userId, int msgId, Action<ResultEmpty>? done, Action<ResultError>? failed) => InteractMessage(userId, msgId, done, failed);
    public static void ReciprocateGifts(string? userId, int msgId, Action<ResultEmpty>? done, Action<ResultError>? failed) => InteractMessage(userId, msgId, done, failed);
    /// <summary>
    /// Claims all hearts at once: ClaimHelp for message 42 becomes a claim of 5 hearts, and so
    /// InteractMessage with msgId 42 and action 5.
    /// </summary>
    public static void ClaimHelp(string? userId, int msgId, Action<ResultEmpty>? done, Action<ResultError>? failed) => ClaimHelp(userId, msgId, AllHearts, done, failed);
    /// <summary>
    /// Here the action is a count of hearts, not a code for a kind of answer. No range is checked,
    /// so the caller keeps it sensible.
    /// </summary>
    public static void ClaimHelp(string? userId, int msgId, int hearts, Action<ResultEmpty>? done, Action<ResultError>? failed) => InteractMessage(userId, msgId, hearts, done, failed);

    // The daily sign-in

    public static void GetTeamCheckInData(GetTeamCheckInDataRequest request, Action<GetTeamCheckInDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamCheckInData, [], [("teamId", request.teamId), ("userId", request.userId)], done, failed);

    /// <summary>
    /// The Put carries the request whole, while the read before it picks out team and user as named
    /// values.
    /// </summary>
    public static void CheckInTeam(CheckInTeamRequest request, Action<CheckInTeamResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.CheckInTeam, request, done, failed);

    public static void ClaimTeamCheckInRewards(ClaimTeamCheckInRewardsRequest request, Action<ClaimTeamCheckInRewardsResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.ClaimTeamCheckInRewards, request, done, failed);

    // The tournament

    public static void GetTeamTournamentData(GetTeamTournamentDataRequest request, Action<GetTeamTournamentDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamTournamentData, [request.eventId], [("userId", request.userId)], done, failed);

    /// <summary>
    /// Asks without an event id, so the list of bare values is empty and the request names only the
    /// user. Use the other overload when the event is known.
    /// </summary>
    public static void GetTeamTournamentData(string? userId, Action<GetTeamTournamentDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamTournamentData, [], [("userId", userId)], done, failed);

    /// <summary>
    /// The user is the bare value here, with team and event named. Moving one between the two lists
    /// changes the request the server gets.
    /// </summary>
    public static void GetTeamTournamentUserData(GetTeamTournamentUserDataRequest request, Action<GetTeamTournamentUserDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamTournamentUserData, [request.userId], [("teamId", request.teamId), ("eventId", request.eventId)], done, failed);

    /// <summary>
    /// Team first, then event, both without a label: the order is all that tells them apart.
    /// </summary>
    public static void GetTeamTournamentTeamData(GetTeamTournamentTeamDataRequest request, Action<GetTeamTournamentTeamDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetTeamTournamentTeamData, [request.teamId, request.eventId], [], done, failed);

    public static void UpdateTeamTournamentUserScore(UpdateTeamTournamentUserScoreRequest request, Action<UpdateTeamTournamentUserScoreResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateTeamTournamentUserScore, request, done, failed);

    public static void ClaimTeamTournamentUserRewards(ClaimTeamTournamentRewardsRequest request, Action<ClaimTeamTournamentRewardsResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.ClaimTeamTournamentUserRewards, request, done, failed);
}
