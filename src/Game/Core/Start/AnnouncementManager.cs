using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Shows at every start what the game's makers want to tell, one panel after the other.</summary>
public class AnnouncementManager : Singleton<AnnouncementManager>
{
    const string Panel = "FourceUpdatePanel";

    List<Announcement>? _announcements;   // the most urgent first

    public async Task FetchAnnouncements()
    {
        var request = new GetAnnouncementRequest { userId = Global.FBPFmanager.GetLocalPlayFabID(), lang = ServerApiSettings.GetAnnouncementLanguageCode() };
        var result = await ServerHttpApiAsync.GetAnnouncementsAsync(request);
        _announcements = result?.announcements?.OrderBy(one => one.priority).ToList();
    }

    public async Task ShowAnnouncementsIfAny()
    {
        await ShowUpdateAnnouncementIfAny();
        await ShowNormalAnnouncementsIfAny();
    }

    public async Task ShowUpdateAnnouncementIfAny()
    {
        if (FindUpdateAnnouncement() is { } update)
            await Show(update);
    }

    public async Task ShowNormalAnnouncementsIfAny()
    {
        while (FindNormalAnnouncement() is { } next)
            await Show(next);
    }

    /// <summary>Only the most urgent request to update counts, if this version is older than it wants.</summary>
    public Announcement? FindUpdateAnnouncement() =>
        _announcements?.Find(one => one.type == AnnouncementTypes.update) is { config.maxClientVersion: { Length: > 0 } wanted } update && CheckVersion(wanted) < 0
            ? update
            : null;

    public Announcement? FindNormalAnnouncement() => _announcements?.Find(one => one.type == AnnouncementTypes.normal);

    /// <summary>-1, 0 or 1: this version is older than, equal to or newer than the other one. What cannot be read counts as newer.</summary>
    public static int CheckVersion(string? version)
    {
        try
        {
            return Math.Sign(new Version(Platform.AppVersion.Split('+')[0]).CompareTo(new Version(version!)));
        }
        catch (Exception problem) when (problem is ArgumentException or FormatException or OverflowException)
        {
            Log.Warn("CheckVersion Error,ex.Message is : " + problem.Message);
            return -1;
        }
    }

    async Task Show(Announcement one)
    {
        var panel = UIManager.OpenPanel(Panel, new UIParam().SetSingParam("windowData", one), null, false, true);
        while (panel.Live() is { IsOpened: true } or { IsAnimationing: true })
            await Next.Frame();
        _announcements!.Remove(one);
    }
}
