/*
 * Sends the calls that the ranked events have in common, plus the wheel and error reports. Reads
 * go through Get, which takes a path, a list of bare values and a list of named ones; changes and
 * reports hand the whole request to Put or Post. An answer comes back through done or failed,
 * since the methods return nothing. The named ranked events are thin layers over the calls here.
 */
namespace Tobrellan.Game.TobrellanApi;

// What all ranked events share, the lucky wheel, and reports of errors
public static partial class ServerApi
{
    public static void GetServerTime(Action<GetServerTimeResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetServerTime, [], [], done, failed);

    /// <summary>
    /// For an event with a path of its own. Only eventId is sent: eventName, userKeys and
    /// clientVersion are not read here.
    /// </summary>
    public static void GetEventData(string path, GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        Get(path, [request.eventId], [], done, failed);

    /// <summary>
    /// The shared path serves many events, so the name must be set and comes first. Bare values
    /// carry no label, so their order matters.
    /// </summary>
    public static void GetEventData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetEventData, [request.eventName, request.eventId], [("userKeys", request.userKeys), ("clientVersion", request.clientVersion)], done, failed);

    /// <summary>
    /// The user comes before the event here, while the overload on the shared path sends the
    /// event's name and id bare and the user as a named value.
    /// </summary>
    public static void GetEventUserData(string path, GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        Get(path, [request.userId, request.eventId], [("autoJoin", request.autoJoin), ("eventDetail", request.eventDetail)], done, failed);

    public static void GetEventUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetEventUserData, [request.eventName, request.eventId], [("userId", request.userId), ("autoJoin", request.autoJoin), ("eventDetail", request.eventDetail)], done, failed);

    /// <summary>
    /// The path is the same for whichever event is meant, so eventName must be in the request
    /// before this call.
    /// </summary>
    public static void UpdateEventUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateEventUserScore, request, done, failed);

    public static void UpdateEventUserCharacterId(UpdateEventUserCharacterIdRequest request, Action<UpdateEventUserCharacterIdResult>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateEventUserCharacterId, request, done, failed);

    public static void GrantEventUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.GrantEventUserRewards, request, done, failed);

    public static void GetJackpotData(GetJackpotDataRequest request, Action<GetJackpotDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetJackpotData, [request.eventId], [("userId", request.userId)], done, failed);

    public static void RecordJackpot(RecordJackpotRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.RecordJackpot, request, done, failed);

    public static void RecordError(CommitErrorRequest request, Action<CommitErrorResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.CommitError, request, done, failed);

    /// <summary>Neither callback is ever called.</summary>
    public static void CommitError(CommitErrorRequest request, Action<CommitErrorResult>? done, Action<ResultError>? failed)
    {
        // Missing texts become empty ones, so the body has no null in these three members. Their
        // spelling, userId in small and the others in capitals, is part of the body.
        var body = new { userId = request.UserId ?? "", ClientErrorId = request.ClientErrorId ?? "", ServerErrorId = AsText(request.ServerErrorId), Msg = request.Msg ?? "" };
        ServerApiHttp.Instance.Post(ServerApiSettings.GetFullUrl(ApiCalls.CommitError), WireJson.Text(body), static _ => { });
    }
}
