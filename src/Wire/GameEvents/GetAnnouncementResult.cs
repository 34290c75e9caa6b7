/*
 * Wraps the announcements in an object; the list is null when absent.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetAnnouncementResult
{
    public List<Announcement>? announcements { get; set; }
}
