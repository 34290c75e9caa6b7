namespace Tobrellan.Game.ConfigureTable;

/// <summary>When a weekly event runs.</summary>
public sealed class LocalActivityInfo
{
    public int id { get; set; }
    public int flag { get; set; }   // 1: not by this schedule
    public int startDate { get; set; }   // 0 (Sunday) to 6
    public int startTime { get; set; }   // hour, UTC
    public string timeLength { get; set; } = "";   // hours, or "hours:minutes"
}
