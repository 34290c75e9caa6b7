/*
 * Defines what the packs hold: three for the buyer and one for the other members. It derives from
 * the singleton of its own subclass, GuildGiftManager, through whose Instance the packs are read.
 * Each read builds new packs, so changing a returned one does not alter the definition.
 */
namespace Tobrellan.Game.GuildGift;

/// <summary>What the guild's packs hold.</summary>
public class GuildGiftDefine : Singleton<GuildGiftManager>
{
    /// <summary>
    /// In seconds, to be added to a server timestamp.
    /// </summary>
    public const int ActivtyDuration = 86400;
    /// <summary>
    /// The offer ends when this many packs have been bought.
    /// </summary>
    public const int ActivityPurchaseAmount = 3;

    const string Diamonds = "100401", Guests = "100302", MoreGuests = "100304", Speed = "100202", Candy = "100103";

    /// <summary>By <see cref="GuildGiftProduct"/>.</summary>
    public List<GuildGiftPack> DefineGiftPlayer =>
    [
        Pack(43.3f, (Diamonds, 200), (Guests, 3), (Speed, 3), (Candy, 3)),
        Pack(50.05f, (Diamonds, 600), (Guests, 5), (Speed, 5), (Candy, 5)),
        Pack(55.77f, (Diamonds, 1300), (Guests, 12), (Speed, 12), (Candy, 12)),
    ];

    /// <summary>What every other member gets.</summary>
    public GuildGiftPack DefineGiftMember => Pack(0, (Diamonds, 10), (MoreGuests, 1), (Speed, 1), (Candy, 1));

    static GuildGiftPack Pack(float discount, params (string Id, int Amount)[] items) =>
        new() { Items = [.. items.Select(static item => new GuildGiftItem { ID = item.Id, Amount = item.Amount })], Discount = discount };
}
