/*
 * Answers as if there were no tournament: phase and aim are None and the time left is 0.
 * Initialising does nothing, and the callbacks given to ServerLineDataAcquisition are not called.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentManager : Singleton<GuildTournamentManager>
{
    public GuildTournamentActivityServer DataActivity = new();
    public GuildTournamentPlayersServer DataPlayer = new();
    public GuildTournamentScoreServer DataPlayerScore = new();

    public void ManagerDataInit() { }
    public void ServerLineDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks = null) { }
    public ActivityAim ActivityAim => ActivityAim.None;
    public ActivityStatus ActivityStatus => ActivityStatus.None;

    // What the hub asks
    public double SecondsLeft => 0;
}
