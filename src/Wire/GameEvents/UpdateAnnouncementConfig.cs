namespace Tobrellan.Game.TobrellanApi;

/// <summary>Versions below the higher one are asked to update, those below the lower one must.</summary>
public class UpdateAnnouncementConfig
{
    public string? maxClientVersion { get; set; }
    public string? minClientVersion { get; set; }
}
