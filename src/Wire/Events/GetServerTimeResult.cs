/*
 * Gives the time as text, where GetInGameEventsResult has a number of seconds.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetServerTimeResult
{
    public string? serverTime { get; set; }
}
