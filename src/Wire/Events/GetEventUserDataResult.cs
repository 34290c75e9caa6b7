/*
 * Gives the player's standing, and the event's run or null beside it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetEventUserDataResult : EventStanding
{
    public EventDetail? eventDetail { get; set; }
}
