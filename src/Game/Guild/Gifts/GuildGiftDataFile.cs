/*
 * Plain data of the gift offer, a purchase count and an end time, both zero until they are set.
 */
namespace Tobrellan.Game.GuildGift;

public sealed class GuildGiftDataFile
{
    public int ActivityPurchaseAmount { get; set; }
    public double ActivityEndTimestamp { get; set; }
}
