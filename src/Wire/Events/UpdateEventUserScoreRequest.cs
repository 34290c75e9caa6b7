/*
 * Sends a player's score in a ranked event. It is no increase, so sending the same score twice
 * does not ask for more.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateEventUserScoreRequest : Request, IEventRequest
{
    public string? userId { get; set; }
    public string? eventName { get; set; }
    public int eventId { get; set; }
    public int score { get; set; }   // the total
}
