namespace Tobrellan.Game.ConfigureTable;

/// <summary>What ads may pay in a restaurant.</summary>
public sealed class Adsrewardcontrolinfo
{
    public int id { get; set; }   // a restaurant
    public int singleGoldCoin { get; set; }
    public int totalPrizePool { get; set; }
    public int dailyLimit { get; set; }
}
