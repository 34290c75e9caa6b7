namespace Tobrellan.Game.ConfigureTable;

public sealed class ChristmasAdventRewardItem
{
    public int id { get; set; }
    public int number { get; set; }
}

/// <summary>An offer of the advent calendar.</summary>
public sealed class ChristmasAdventCalendarInfo
{
    public int Id { get; set; }
    public int Group { get; set; }
    public int Diamond { get; set; }   // price; -1: extra rewards of the row before
    public string Iap { get; set; } = "";
    public int discount { get; set; }
    public List<ChristmasAdventRewardItem> Reward { get; set; } = [];
}
