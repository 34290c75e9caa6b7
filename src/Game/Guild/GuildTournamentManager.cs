/*
 * Takes calls for tournament setup and line data, returning without effect.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentManager : Singleton<GuildTournamentManager>
{
    public void ManagerDataInit() { }
    public void ServerLineDataAcquisition(bool isForce) { }
}
