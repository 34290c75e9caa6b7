/*
 * Holds a player's part in the guilds' tournament, nested or alone.
 */
namespace Tobrellan.Game.TobrellanApi;

public partial class GetTeamTournamentUserDataResult
{
    public int score { get; set; }
    public bool rewardsClaimed { get; set; }
    public int groupLeague { get; set; }
}
