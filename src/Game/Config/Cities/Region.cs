namespace Tobrellan.Game.ConfigureTable;

/// <summary>A restaurant of a city.</summary>
public sealed class Region
{
    public int id { get; set; }
    public int unlockRaward { get; set; }   // a reward package
    public int exchangeRate { get; set; }   // gold for a diamond
    public List<int> combo { get; set; } = [];   // for 3, 4, ... 8 dishes in a row, all told
    public int rewards { get; set; }
    public double comboTime { get; set; }   // seconds, 0: the usual time
    public List<int>? adRewardGold { get; set; }   // from, to
    public int timeExchangeRate { get; set; }   // seconds of delivery for a diamond
}
