/*
 * Describes a new announcement. Left alone, it is a normal one of priority 0 that asks for
 * translation, and its Type travels as a number.
 */
namespace Tobrellan.Game.TobrellanApi;

public class CreateAnnouncementRequest : Request
{
    public AnnouncementTypes Type { get; set; }
    public int Priority { get; set; }
    public int Lang { get; set; }
    public string? Body { get; set; }
    public bool AutoTranslate { get; set; } = true;
    public UpdateAnnouncementConfig? Config { get; set; }
    public string? Cond { get; set; }
}
