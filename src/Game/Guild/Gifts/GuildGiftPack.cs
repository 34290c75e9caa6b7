namespace Tobrellan.Game.GuildGift;

public struct GuildGiftItem
{
    public string ID;
    public int Amount;
}

public struct GuildGiftPack
{
    public List<GuildGiftItem> Items;
    public float Discount;   // per cent
}
