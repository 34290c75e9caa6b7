namespace Tobrellan.Game;

/// <summary>When an event map or a festival runs, in UTC.</summary>
public class FestivalMapInfo
{
    public int eventId { get; set; }
    public string startTime { get; set; } = "";
    public string endTime { get; set; } = "";
}
