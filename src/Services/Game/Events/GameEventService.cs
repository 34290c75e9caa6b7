using System.Globalization;
using System.Text.Json;

namespace Tobrellan.Services;

/// <summary>The list of in-game events, announcements and the time.</summary>
public sealed class GameEventService : IEndpoints
{
    const int Running = 1;

    /// <summary>Announced to everybody at every start, to try how that looks.</summary>
    public static List<Announcement> Extra = [];

    public void Map(Routes routes)
    {
        routes.Post<GetInGameEventRequest, GetInGameEventsResult>(ApiCalls.GetGameEvents, Events);
        routes.Post<GetAnnouncementRequest, GetAnnouncementResult>(ApiCalls.GetAnnouncements, Announcements);
        routes.Get<Request, GetServerTimeResult>(ApiCalls.GetServerTime, static (call, _) => new() { serverTime = TimeText(call.Now) });
        routes.Post<Request>(ApiCalls.CommitError, static (_, _) => { });   // nobody is there to read it
    }

    public static List<InGameEvent> EventsAt(DateTime now, int keys) => Calendar.Send(Channel.List, now, keys).ConvertAll(static sent => new InGameEvent
    {
        EventName = sent.Sending.Name,
        EventId = sent.Run.Number,
        StartTime = TimeText(sent.Run.Start),
        EndTime = TimeText(sent.Run.End),
        Status = Running,
        Config = JsonSerializer.SerializeToElement(sent.Payload),
    });

    // Without the "Z" the game would take it for local time.
    static string TimeText(DateTime utc) => utc.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);

    static GetInGameEventsResult Events(Call call, GetInGameEventRequest request)
    {
        // Requests for announcements and mail tell no keys; this one comes with every scene.
        call.State.User(call.Account.Id).Keys = request.keys;
        var asked = request.queryEvents?.SelectMany(static query => query?.Keys.ToArray() ?? []).ToHashSet() ?? [];
        return new() { ServerTime = Calendar.Seconds(call.Now), events = EventsAt(call.Now, request.keys).FindAll(one => asked.Contains(one.EventName!)) };
    }

    // The game remembers none that it has shown, so the server does. One a start: who wants to play is not kept at the door.
    static GetAnnouncementResult Announcements(Call call, GetAnnouncementRequest request)
    {
        var user = call.State.User(call.Account.Id);
        var news = Calendar.Send(Channel.Announcement, call.Now, user.Keys).Where(user.Announced.IsNews).Take(1);
        return new() { announcements = [.. Extra, .. news.Select((sent, place) => AsAnnouncement(sent, place, request.lang ?? ""))] };
    }

    static Announcement AsAnnouncement(Sent sent, int place, string locale) => new()
    {
        annId = sent.Run.Number,
        priority = place,
        body = $"{sent.Payload[locale] ?? sent.Payload[locale.Split('-')[0]] ?? sent.Payload["en"]}",
    };
}
