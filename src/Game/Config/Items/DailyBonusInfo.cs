namespace Tobrellan.Game.ConfigureTable;

public sealed class BonusItem
{
    public int itemId { get; set; }   // a prop
    public int param { get; set; }   // how many
}

/// <summary>A reward package; nearly every reward names one.</summary>
public sealed class DailyBonusInfo
{
    public int id { get; set; }
    public int days { get; set; }   // 1 to 7: a day of the login calendar
    public string iapId { get; set; } = "";
    public int weight { get; set; }   // among the packages of the same day
    public int flag { get; set; }
    public int discount { get; set; }
    public List<BonusItem> items { get; set; } = [];
}
