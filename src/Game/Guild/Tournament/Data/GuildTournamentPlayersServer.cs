using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The members of the own guild.</summary>
public class GuildTournamentPlayersServer : DataLoadingAttribute<GuildTournamentPlayersServer>
{
    public int PlayerScore;   // won since the map showed some last
    public List<GuildTournamentPlayerAttribute> PlayerAttributeList = [];

    public void SetValue(GetTeamTournamentTeamDataResult teamData) => PlayerAttributeList = GuildTournamentHandle.ConvertToTournamentDataRole(teamData.teamMembers) ?? [];

    public override void OnNoneExpand() => (PlayerScore, PlayerAttributeList) = (0, []);
}
