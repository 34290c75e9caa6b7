namespace Tobrellan.Game.ConfigureTable;

public sealed class ExchangeCurrency
{
    public int itemId { get; set; }
    public int param { get; set; }
}

/// <summary>An item of an exchange shop.</summary>
public sealed class ActivityGemShopItemInfo
{
    public int id { get; set; }
    public int shopType { get; set; }   // 1: event map, 2: restaurant challenge
    public int eventid { get; set; }
    public int exchangeID { get; set; }
    public int unlockType { get; set; }   // 1: when all restaurants of the map are open
    public int coolDownTimes { get; set; }   // seconds, -1: none
    public int exchangeNumber { get; set; }
    public int exchangeEachRoundNumber { get; set; }
    public int exchangeLimitNumber { get; set; }   // -1: no limit
    public List<ExchangeCurrency> items { get; set; } = [];   // the price
}
