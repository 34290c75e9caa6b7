/*
 * Gives one run of the guilds' tournament and, nested in userData, the player's part in it, which
 * can be null.
 */
namespace Tobrellan.Game.TobrellanApi;

public partial class GetTeamTournamentDataResult
{
    public int eventId { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public long resultTime { get; set; }
    public int resultDuration { get; set; }
    public string? scoreType { get; set; }
    public GetTeamTournamentUserDataResult? userData { get; set; }
}
