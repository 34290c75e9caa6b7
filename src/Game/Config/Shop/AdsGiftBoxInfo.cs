namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsGiftReward
{
    public int id { get; set; }
    public int number { get; set; }
    public int Probability { get; set; }
}

/// <summary>A gift box, opened for an ad or for diamonds.</summary>
public sealed class AdsGiftBoxInfo
{
    public int Id { get; set; }
    public int Group { get; set; }   // 1: daily, 2: weekly
    public int AdTime { get; set; }   // minutes until it is free again; 0: this row is for sale
    public List<int> range { get; set; } = [];   // how many rewards, from, to
    public int Diamond { get; set; }
    public List<AdsGiftReward> Reward { get; set; } = [];
}
