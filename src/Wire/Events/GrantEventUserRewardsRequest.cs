/*
 * Asks for a player's rewards from one run of a ranked event.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GrantEventUserRewardsRequest : Request, IEventRequest
{
    public string? userId { get; set; }
    public int eventId { get; set; }
    public string? eventName { get; set; }
}
