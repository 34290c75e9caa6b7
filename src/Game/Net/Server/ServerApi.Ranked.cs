/*
 * Gives each ranked event its own methods over the shared event calls. The tournament and the
 * golden hat read from paths of their own but use the shared paths for scores and rewards. Rainbow
 * rush, fruit run and super chef use shared paths throughout, so Named writes the event's name
 * into the request first. To add an event of the second kind, wrap the shared calls in the same
 * way with its name.
 */
namespace Tobrellan.Game.TobrellanApi;

// Each ranked event by its name. Callers of the tournament and the golden hat set that name themselves.
public static partial class ServerApi
{
    /// <summary>
    /// Passing a path picks the overload that sends only eventId, so the event's name plays no part
    /// in this read.
    /// </summary>
    public static void GetTournamentData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        GetEventData(ApiCalls.GetTournamentData, request, done, failed);

    public static void GetTournamentUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        GetEventUserData(ApiCalls.GetTournamentUserData, request, done, failed);

    /// <summary>
    /// Goes to the path that ranked events share, where the name in the request tells them apart.
    /// Nothing sets it on the way, so it must be there already.
    /// </summary>
    public static void UpdateTournamentUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserScore(request, done, failed);

    public static void GrantTournamentUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        GrantEventUserRewards(request, done, failed);

    /// <summary>
    /// Differs from the tournament's read in the path alone; request and result have the same
    /// types.
    /// </summary>
    public static void GetGoldenHatData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        GetEventData(ApiCalls.GetGoldenHatData, request, done, failed);

    public static void GetGoldenHatUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        GetEventUserData(ApiCalls.GetGoldenHatUserData, request, done, failed);

    public static void UpdateGoldenHatUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserScore(request, done, failed);

    /// <summary>
    /// As with the tournament, the request passes through unchanged, so a wrong eventName would
    /// claim for another event.
    /// </summary>
    public static void GrantGoldenHatUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        GrantEventUserRewards(request, done, failed);

    /// <summary>
    /// Without a path the overload on the shared path is picked, which sends name and id. For
    /// eventId 12 the bare values are the name in RankingEvents.RainbowRush, then 12.
    /// </summary>
    public static void GetRainbowRushData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        GetEventData(Named(request, RankingEvents.RainbowRush), done, failed);

    public static void GetRainbowRushUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        GetEventUserData(Named(request, RankingEvents.RainbowRush), done, failed);

    /// <summary>
    /// Named runs while the arguments are evaluated, so the name is in place before the request is
    /// sent.
    /// </summary>
    public static void UpdateRainbowRushUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserScore(Named(request, RankingEvents.RainbowRush), done, failed);

    /// <summary>
    /// A name the caller had set is overwritten, so the reward can only be asked for under this
    /// event.
    /// </summary>
    public static void GrantRainbowRushUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        GrantEventUserRewards(Named(request, RankingEvents.RainbowRush), done, failed);

    public static void GetFruitRunData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        GetEventData(Named(request, RankingEvents.FruitRun), done, failed);

    /// <summary>
    /// The user travels as a named value here, since the shared path takes the event's name and id
    /// as the bare ones.
    /// </summary>
    public static void GetFruitRunUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        GetEventUserData(Named(request, RankingEvents.FruitRun), done, failed);

    public static void UpdateFruitRunUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserScore(Named(request, RankingEvents.FruitRun), done, failed);

    public static void GrantFruitRunUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        GrantEventUserRewards(Named(request, RankingEvents.FruitRun), done, failed);

    /// <summary>
    /// Among the events here, only fruit run has a call for the character. It shares the naming
    /// step with the score, but has a path of its own.
    /// </summary>
    public static void UpdateFruitRunCharacterId(UpdateEventUserCharacterIdRequest request, Action<UpdateEventUserCharacterIdResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserCharacterId(Named(request, RankingEvents.FruitRun), done, failed);

    public static void GetSuperChefData(GetEventDataRequest request, Action<GetEventDataResult>? done, Action<ResultError>? failed) =>
        GetEventData(Named(request, RankingEvents.SuperChef), done, failed);

    /// <summary>
    /// autoJoin and eventDetail pass through as the caller set them; only the name is replaced.
    /// </summary>
    public static void GetSuperChefUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult>? done, Action<ResultError>? failed) =>
        GetEventUserData(Named(request, RankingEvents.SuperChef), done, failed);

    public static void UpdateSuperChefUserScore(UpdateEventUserScoreRequest request, Action<UpdateEventUserScoreResult>? done, Action<ResultError>? failed) =>
        UpdateEventUserScore(Named(request, RankingEvents.SuperChef), done, failed);

    /// <summary>
    /// The constant must match the one used for the score, or points and rewards would belong to
    /// different events.
    /// </summary>
    public static void GrantSuperChefUserRewards(GrantEventUserRewardsRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        GrantEventUserRewards(Named(request, RankingEvents.SuperChef), done, failed);

    /// <summary>
    /// Generic so that the request keeps its own type: returned as IEventRequest, it would not fit
    /// the shared methods without a cast.
    /// </summary>
    static TRequest Named<TRequest>(TRequest request, string eventName) where TRequest : IEventRequest
    {
        // Writes to the request itself and makes no copy. If the request is a class, the caller's
        // object keeps the name afterwards, and using it for two events at once would let the
        // later name replace the earlier.
        request.eventName = eventName;
        return request;
    }
}
