/*
 * Carries a guild's number and heart request values, without logic.
 */
namespace Tobrellan.Game.GuildSystem;

public sealed class GuildDataFile
{
    public int GuildID { get; set; }
    public int RequsetHeartTimes { get; set; }
    public long RequestHeartTimestamp { get; set; }
}
