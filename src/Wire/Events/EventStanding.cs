namespace Tobrellan.Game.TobrellanApi;

/// <summary>How a player and his group stand in a ranked event.</summary>
public class EventStanding
{
    public string? userId { get; set; }
    public int eventId { get; set; }
    public int groupId { get; set; }   // 0: has not joined
    public int currentScore { get; set; }
    public int characterId { get; set; }
    public List<Dictionary<string, int>>? rewards { get; set; }   // only when they can be claimed
    public List<GroupUser>? groupUsers { get; set; }
}
