namespace Tobrellan.Game.TobrellanApi;

public partial class GetTeamTournamentDataResult
{
    public int eventId { get; set; }
    public int startTime { get; set; }
    public int endTime { get; set; }
    public int resultTime { get; set; }
    public int resultDuration { get; set; }
    public string? scoreType { get; set; }
    public GetTeamTournamentUserDataResult? userData { get; set; }
}
