/*
 * Reports a player's jackpot, with the stage and the event it belongs to.
 */
namespace Tobrellan.Game.TobrellanApi;

public class RecordJackpotRequest : Request
{
    public string? userId { get; set; }
    public int eventId { get; set; }
    public int stage { get; set; }
    public int jackpot { get; set; }
}
