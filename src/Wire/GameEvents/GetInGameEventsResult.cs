/*
 * Gives the scheduled events with the server's clock to measure them against.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetInGameEventsResult
{
    public long ServerTime { get; set; }   // seconds since 1970
    public List<InGameEvent>? events { get; set; }
}
