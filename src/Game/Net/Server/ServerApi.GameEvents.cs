/*
 * Asks for scheduled events and announcements, and reports to the guild what a player did. The
 * guild reports form a chain: the map methods go through SendMapEvent, which like the others calls
 * TellGuild, and that builds the request for SendGameEvent. A new kind of report needs only an
 * event name and its parameters.
 */
namespace Tobrellan.Game.TobrellanApi;

// Scheduled events, announcements, and what the guild is told of the player
public static partial class ServerApi
{
    /// <summary>
    /// A read sent with Post, as the request holds a list of dictionaries and player keys, which
    /// RemoteActivityManager fills in.
    /// </summary>
    public static void GetInGameEvents(GetInGameEventRequest request, Action<GetInGameEventsResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.GetGameEvents, request, done, failed);

    public static void GetAnnouncements(GetAnnouncementRequest request, Action<GetAnnouncementResult>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.GetAnnouncements, request, done, failed);

    public static void SendGameEvent(SendGameEventRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Post(ApiCalls.SendGameEvent, request, done, failed);

    /// <summary>
    /// The event's name and the map travel apart: SendMapCompleteEvent with map "m3" gives
    /// eventName "EVENT_MAP_COMPLETE" and eventParams with "map" set to "m3".
    /// </summary>
    public static void SendMapEvent(string? userId, int teamId, string map, string mapEvent, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        TellGuild(userId, teamId, mapEvent, new() { ["map"] = map }, done, failed);

    public static void SendMapCompleteEvent(string? userId, int teamId, string map, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        SendMapEvent(userId, teamId, map, "EVENT_MAP_COMPLETE", done, failed);

    public static void SendMapKeyPurchaseEvent(string? userId, int teamId, string map, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        SendMapEvent(userId, teamId, map, "EVENT_MAP_KEY_PURCHASE", done, failed);

    /// <summary>
    /// Has nothing to add to the event's name, so eventParams stays null and is not an empty
    /// dictionary.
    /// </summary>
    public static void SendDuvedeDevivCompleteEvent(string? userId, int teamId, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        TellGuild(userId, teamId, "EVENT_DUVEDE_DEVIV_COMPLETE", null, done, failed);

    public static void SendPuzzleAllClearEvent(string? userId, int teamId, string eventType, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        TellGuild(userId, teamId, "EVENT_PUZZLE_ALLCLEAR", new() { ["eventType"] = eventType }, done, failed);

    /// <summary>
    /// The gifts are nested as they are, by reference and without a copy made here.
    /// </summary>
    public static void SendGuildGiftPurchaseEvent(string? userId, int teamId, string productId, Dictionary<string, int> gifts, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        TellGuild(userId, teamId, "EVENT_GUILD_GIFT", new() { ["productId"] = productId, ["gifts"] = gifts }, done, failed);

    /// <summary>
    /// Neither userId nor teamId is checked here, so a caller without a guild must decide
    /// beforehand whether to call.
    /// </summary>
    static void TellGuild(string? userId, int teamId, string eventName, Dictionary<string, object>? eventParams, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        SendGameEvent(new() { userId = userId, teamId = teamId, eventName = eventName, eventParams = eventParams }, done, failed);
}
