namespace Tobrellan.Game.ConfigureTable;

public sealed class Adsreward
{
    public int type { get; set; }
    public int id { get; set; }
    public List<int> range { get; set; } = [];
}

/// <summary>What an offer of one kind gives for an ad.</summary>
public sealed class Adsrewardtypeinfo
{
    public int adsType { get; set; }   // an EAdsRewardType
    public int rewardType { get; set; }
    public List<Adsreward> rewards { get; set; } = [];
    public int probability { get; set; }   // percent
    public int displayTimes { get; set; }
    public int dailyLimit { get; set; }
}
