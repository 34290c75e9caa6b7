/*
 * Inert red dot: its status is false whatever was set, and setting it notifies nobody.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentActivityServer
{
    public bool PostponeNewActivity;

    public bool RedpointNewActivityStatus() => false;
    public void RedpointNewActivitySetup(bool value) { }
}
