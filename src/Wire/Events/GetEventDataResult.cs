/*
 * Adds to an event's run the least keys for seeing and joining it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetEventDataResult : EventDetail
{
    public int minKeysToShow { get; set; }
    public int minKeysToJoin { get; set; }
}
