/*
 * Marks the reward as claimed before notifying the red dots, so that their listeners already find
 * the claim saved.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The claim of the player's reward.</summary>
public class GuildTournamentRewardServer : DataLoadingAttribute<GuildTournamentRewardServer>
{
    public void SetValue()
    {
        PlayerRuntimeData.SetGuildTournamentPlayerRewardClaimed();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GuildTournamentGetRewards);
    }
}
