namespace Tobrellan.Game;

[Pending]
public partial class TournamentActivity : EventActivityBaseManager<TournamentActivity>, IEventActivity
{
    public override ActivityEventType eventType { get; set; } = ActivityEventType.tournament;

    public int GetActivityPoolIdx() => 0;

    // What the hub asks
    public string GetNowMySelfRank() => "";
    public void UITopRankActBtnOnClick() { }
}
