using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A member of the player's own guild.</summary>
public class GuildTournamentPlayerAttribute : GuildPlayerAttribute
{
    public int TournamentScore;
}
