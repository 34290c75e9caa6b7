/*
 * Wraps the rows of a leaderboard, null until they are filled.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetLeaderboardResult
{
    public List<LeaderboardUser>? leaderboard { get; set; }
}
