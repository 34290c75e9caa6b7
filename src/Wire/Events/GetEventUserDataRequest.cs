/*
 * Asks how a player stands in an event. As autoJoin starts true, a caller that only wants to look
 * must clear it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetEventUserDataRequest : Request, IEventRequest
{
    public string? userId { get; set; }
    public string? eventName { get; set; }
    public int eventId { get; set; }
    public bool autoJoin { get; set; } = true;
    public bool eventDetail { get; set; }
}
