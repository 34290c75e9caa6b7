namespace Tobrellan.Game.TobrellanApi;

/// <summary>Something that the guild should hear of.</summary>
public class SendGameEventRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public string? eventName { get; set; }
    public Dictionary<string, object>? eventParams { get; set; }
}
