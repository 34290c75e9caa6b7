/*
 * Tells the server which character a player uses in a ranked event, named by both eventName and
 * eventId.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateEventUserCharacterIdRequest : Request, IEventRequest
{
    public string? userId { get; set; }
    public string? eventName { get; set; }
    public int eventId { get; set; }
    public int characterId { get; set; }
}
