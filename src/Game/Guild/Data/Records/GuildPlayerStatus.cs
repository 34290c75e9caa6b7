/*
 * None means that the guild is not known yet, Free that there is none.
 */
namespace Tobrellan.Game.GuildSystem;

public enum GuildPlayerStatus
{
    None = 0,
    Free = 1,
    Member = 2,
    Leader = 3,
}
