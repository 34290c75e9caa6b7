namespace Tobrellan.Game.TobrellanApi;

/// <summary>A guild as the server knows it.</summary>
public class Team
{
    public int teamId { get; set; }
    public string? teamName { get; set; }
    public string? type { get; set; }   // "Open" or "Close"
    public string? ownerId { get; set; }   // the leader
    public int avatar { get; set; }   // the logo, packed
    public int score { get; set; }
    public int minStar { get; set; }   // needed to join
    public string? description { get; set; }
    public int maxSize { get; set; }
    public int curSize { get; set; }
    public int weeklyHelps { get; set; }
    public string? country { get; set; }
    public int league { get; set; }
}
