namespace Tobrellan.Game.ConfigureTable;

public sealed class stageItem
{
    public int stageID { get; set; }
    public int TasksCount { get; set; }
    public int giftID { get; set; }
}

/// <summary>A group of yacht tasks and the gifts on the way.</summary>
public sealed class YachtRewardsPhaseInfo
{
    public int id { get; set; }
    public int room { get; set; }
    public int roomLanguageID { get; set; }
    public List<stageItem> Stage { get; set; } = [];
}
