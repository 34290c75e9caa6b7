/*
 * Describes one season by its id, name, times and list of stages; the list stays null until
 * filled.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetSeasonDataResult
{
    public int eventId { get; set; }
    public string? eventName { get; set; }
    public long startTime { get; set; }   // seconds since 1970
    public long endTime { get; set; }
    public long resultTime { get; set; }
    public List<NewSeasonStage>? stages { get; set; }
}
