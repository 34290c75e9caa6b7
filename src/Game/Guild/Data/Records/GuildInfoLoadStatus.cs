/*
 * Tells how far a fetch has come; the invite dialog chooses by it whether to fill, wait or refuse.
 */
namespace Tobrellan.Game.GuildSystem;

public enum GuildInfoLoadStatus
{
    None = 0,
    Loading = 1,
    Finish = 2,
    Failure = 3,
}
