using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The guilds of the group, and what each rank means.</summary>
public class GuildTournamentGuildsServer : DataLoadingAttribute<GuildTournamentGuildsServer>
{
    public int GuildLeagueLevel;
    public int CurrentLevelUpIndex;     // the last rank that rises
    public int CurrentLevelDownIndex;   // the last rank that stays
    public List<GuildTournamentGuildAttribute> GuildList = [];
    public Dictionary<int, List<RewardAttribute>> RewardDict = [];

    // The own guild as the page showed it last; -1 before the first time
    public int PanelLastRank = -1;
    public int PanelLastScore = -1;

    /// <summary>By its place in the list, which begins with 0.</summary>
    public bool Rises(int place) => place < CurrentLevelUpIndex;
    public bool Falls(int place) => place >= CurrentLevelDownIndex;

    public void SetValue(GetTeamTournamentUserDataResult? userData)
    {
        if (userData is null)
            return;
        PlayerRuntimeData.SetGuildTournamentGuildData(userData);
        (GuildLeagueLevel, CurrentLevelUpIndex, CurrentLevelDownIndex) = (userData.teamLeague, userData.upRanking, userData.downRanking);
        GuildList = GuildTournamentHandle.ConvertToTournamentDataInfo(userData.groupTeams) ?? [];
        RewardDict = GuildTournamentHandle.ConvertToTournamentDataReward(userData.rewards) ?? [];
    }

    public override void OnNoneExpand()
    {
        (GuildLeagueLevel, CurrentLevelUpIndex, CurrentLevelDownIndex) = (0, 0, 0);
        (GuildList, RewardDict) = ([], []);
        (PanelLastRank, PanelLastScore) = (-1, -1);
    }
}
