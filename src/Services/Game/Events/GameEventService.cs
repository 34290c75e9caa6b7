namespace Tobrellan.Services;

/// <summary>Announcements.</summary>
public sealed class GameEventService : IEndpoints
{
    /// <summary>Announced to everybody at every start, to try how that looks.</summary>
    public static List<Announcement> Extra = [];

    public void Map(Routes routes) =>
        routes.Post<GetAnnouncementRequest, GetAnnouncementResult>(ApiCalls.GetAnnouncements, static (_, _) => new() { announcements = Extra });
}
