namespace Tobrellan.Game.ConfigureTable;

public sealed class ExplorerReward
{
    public int id { get; set; }
    public int number { get; set; }
}

/// <summary>A chest that the keys of a city open.</summary>
public sealed class ExplorerChestInfo
{
    public int Id { get; set; }
    public int city { get; set; }
    public int keyScore { get; set; }
    public int score { get; set; }   // keys that open it
    public List<ExplorerReward> ticketReward { get; set; } = [];
}
