namespace Tobrellan.Game.ConfigureTable;

public sealed class ExchangeItem
{
    public int id { get; set; }
    public int firstPrice { get; set; }
    public int secondPrice { get; set; }
    public int thirdPrice { get; set; }
    public int finalPrice { get; set; }   // from the fourth on
    public int stock { get; set; }
    public int isAds { get; set; }   // 1: for watching an ad

    /// <summary>Of the first to the fourth and all further ones.</summary>
    public int[] Prices => [firstPrice, secondPrice, thirdPrice, finalPrice];
}

/// <summary>What the gold left over in a city buys.</summary>
public sealed class CityGoldExchangeInfo
{
    public int id { get; set; }
    public int cityId { get; set; }
    public int countdownTime { get; set; }
    public List<ExchangeItem> ExchangeItemList { get; set; } = [];
}
