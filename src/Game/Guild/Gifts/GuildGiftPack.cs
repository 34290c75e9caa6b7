/*
 * Describes a pack by item IDs and amounts and turns them into Goods.
 */
using System.Globalization;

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

    /// <summary>
    /// Builds a new list on each read. Items must be set, and an ID that is not a whole number
    /// throws.
    /// </summary>
    public readonly List<Goods> Contents => Items.ConvertAll(static item => new Goods(int.Parse(item.ID, CultureInfo.InvariantCulture), item.Amount));
}
