/*
 * Keeps the permission to upload as a plain flag, starting at false.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentScoreServer
{
    public bool isAllowUpload;
}
