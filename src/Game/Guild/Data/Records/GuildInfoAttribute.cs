/*
 * Carries one guild's data for the player's own guild, the boards and the dialogs; an invitation
 * inherits it and adds a message ID.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>One guild.</summary>
public class GuildInfoAttribute
{
    public int GID { get; set; }
    public int Logo { get; set; }   // packed, see GuildInfoLogoElement
    public string? Name { get; set; }
    public string? Description { get; set; }
    public int SizeCurrent { get; set; }
    public int SizeMax { get; set; }
    public int LimitStars { get; set; }
    public string? LimitType { get; set; }   // a name of GuildInfoLimitType
    /// <summary>
    /// GuildInfoServer compares it with the local PlayFab ID to tell a leader from a member.
    /// </summary>
    public string? LeaderID { get; set; }
    public int Score { get; set; }
    public string? Country { get; set; }
    public int WeeklyHelps { get; set; }
    public int LeagueLevel { get; set; }
}
