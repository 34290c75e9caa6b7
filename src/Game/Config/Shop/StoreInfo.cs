namespace Tobrellan.Game.ConfigureTable;

/// <summary>An entry of the shop.</summary>
public sealed class StoreInfo
{
    public int id { get; set; }   // hundreds tell the category: 1 props, 2 diamonds
    public int display { get; set; }
    public int flag { get; set; }   // a StoreItemFlag
    public int itemId { get; set; }
    public int picId { get; set; }
    public int itemCount { get; set; }
    public int price { get; set; }
    public int textId { get; set; }
    public int bonus { get; set; }
    public int giftId { get; set; }
    public int giftCount { get; set; }
    public int noAD { get; set; }   // above 0: buying it ends the ads
}
