using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A guild of the group.</summary>
public class GuildTournamentGuildAttribute : GuildInfoAttribute
{
    public int TournamentScore;
    public int PutTimeStamp;   // of equal guilds the lower one leads
}
