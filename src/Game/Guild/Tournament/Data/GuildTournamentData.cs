/*
 * Keeps the data holders and league tables in the middle of an inheritance chain:
 * GuildTournamentHandle extends it, then GuildTournamentServer, then GuildTournamentManager, so
 * the requests use these holders as their own fields.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public class GuildTournamentData : GuildTournamentDefine
{
    public readonly GuildTournamentLineServer DataLine = new();
    public readonly GuildTournamentActivityServer DataActivity = new();
    public readonly GuildTournamentGuildsServer DataGuild = new();
    public readonly GuildTournamentPlayersServer DataPlayer = new();
    public readonly GuildTournamentScoreServer DataPlayerScore = new();
    public readonly GuildTournamentRewardServer DataPlayerReward = new();

    /// <summary>
    /// Keyed by league, 1 to Define_LeagualevelMax; league 0, the value before any data, has no
    /// entry.
    /// </summary>
    public readonly Dictionary<int, int> DataLeagueNameDict = new() { [1] = 200819, [2] = 200820, [3] = 200821, [4] = 200822, [5] = 200823, [6] = 200824, [7] = 200825 };

    /// <summary>What a guild's page says of its league.</summary>
    public readonly Dictionary<int, int> DataLeagueLevelDict = new() { [1] = 200861, [2] = 200862, [3] = 200863, [4] = 200864, [5] = 200865, [6] = 200866, [7] = 200867 };
}
