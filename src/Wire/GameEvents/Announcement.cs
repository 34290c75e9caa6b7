namespace Tobrellan.Game.TobrellanApi;

/// <summary>A note of the game's makers to the player.</summary>
public class Announcement
{
    public int annId { get; set; }
    public AnnouncementTypes type { get; set; }
    public UpdateAnnouncementConfig? config { get; set; }
    public bool autoTranslate { get; set; }
    public int priority { get; set; }   // low ones come first
    public string? body { get; set; }
}
