/*
 * Extends a player's profile with position, level and stars for a leaderboard row.
 */
namespace Tobrellan.Game.TobrellanApi;

public class LeaderboardUser : UserProfile
{
    public int position { get; set; }
    public int level { get; set; }
    public int stars { get; set; }
}
