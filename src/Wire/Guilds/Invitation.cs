namespace Tobrellan.Game.TobrellanApi;

/// <summary>A guild that asks a player to join.</summary>
public class Invitation : Team
{
    public int invitationId { get; set; }
}
