/*
 * Keeps the player's score as a plain number, starting at 0.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentPlayersServer
{
    public int PlayerScore;
}
