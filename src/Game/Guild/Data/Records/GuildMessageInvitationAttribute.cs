namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild that asks the player to join.</summary>
public class GuildMessageInvitationAttribute : GuildInfoAttribute, IGuildMessage
{
    public int MID { get; set; }
}
