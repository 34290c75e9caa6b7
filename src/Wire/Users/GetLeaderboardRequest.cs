/*
 * Asks for one leaderboard, chosen by name and not by player.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetLeaderboardRequest : Request
{
    public string? name { get; set; }
}
