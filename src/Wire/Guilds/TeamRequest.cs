namespace Tobrellan.Game.TobrellanApi;

/// <summary>A player who asks to join a guild.</summary>
public class TeamRequest : TeamMember
{
    public int requestId { get; set; }
}
