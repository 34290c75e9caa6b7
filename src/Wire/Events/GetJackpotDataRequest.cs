/*
 * Asks for an event's latest jackpot on behalf of a player.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetJackpotDataRequest : Request
{
    public int eventId { get; set; }
    public string? userId { get; set; }
}
