/*
 * Asks for one run of a ranked event; without an id, the current one.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetEventDataRequest : Request, IEventRequest
{
    public int eventId { get; set; } = -1;   // the current one
    public string? eventName { get; set; }
    public int userKeys { get; set; }
}
