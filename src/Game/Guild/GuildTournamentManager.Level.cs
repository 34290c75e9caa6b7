/*
 * Holds the player's score and upload flag, created once with the manager and changed in place by
 * callers; the aim is None throughout.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

// Scores of won levels.
public partial class GuildTournamentManager
{
    public ActivityAim ActivityAim => ActivityAim.None;
    public ScoreLine DataPlayerScore { get; } = new();
    public PlayerLine DataPlayer { get; } = new();

    public sealed class ScoreLine
    {
        public bool isAllowUpload;
    }

    public sealed class PlayerLine
    {
        public int PlayerScore;
    }
}
