namespace Tobrellan.Game.TobrellanApi;

/// <summary>One run of a ranked event.</summary>
public class EventDetail
{
    public int eventId { get; set; }
    public string? eventName { get; set; }
    public long startTime { get; set; }   // seconds since 1970
    public long endTime { get; set; }
    public long resultTime { get; set; }
    public int resultDuration { get; set; }   // seconds on show after the rewards are taken
    public string? eventStatus { get; set; }   // "INACTIVE", "ACTIVE", "PENDING" or "RESULT_READY"
    public List<Dictionary<string, int>>? rewards { get; set; }   // one for each rank
    public List<Stage>? stages { get; set; }
}
