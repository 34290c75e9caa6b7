/*
 * Tells MainPanelOpen which page of the guild panel to show.
 */
namespace Tobrellan.Game.GuildSystem;

public enum GuildPanelMark
{
    Default,
    Creat,
    Join,
    Chat,
    Member,
    Rank,
    Message,
    Tournament,
    Hearts,
    GuildSign,
}
