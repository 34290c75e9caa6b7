namespace Tobrellan.Game;

public sealed class RestaurantChallengeData : ActivityBase
{
    public int RegionID { get; set; }
    public int HistoryRecord { get; set; }   // the best progress
    public int Progress { get; set; }
    public string? EndTime { get; set; }
    public bool FinalReward { get; set; }   // taken
    public Dictionary<int, int>? CheckPointState { get; set; } = [];   // by level: times its reward was taken
}
