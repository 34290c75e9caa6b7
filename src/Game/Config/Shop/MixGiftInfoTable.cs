/*
 * Finds a slot by its position for its rewards, product and saving. A missing slot gives null, an
 * empty product id or a saving of -1.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The slots of the mix and match pack.</summary>
public sealed class MixGiftInfoTable : ConfigTable<MixGiftInfo>
{
    public List<MixGiftInfo> MixGiftInfo { get => Rows; set => Rows = value; }

    MixGiftInfo? Find(int pos) => Rows.Find(slot => slot.Pos == pos);

    public MixGiftPackRewards? GetMixGiftRewardsByPos(int pos) => Find(pos)?.BasicRewards;
    public List<MixGiftPackRewards>? GetMixGiftAlternateRewardsByPos(int pos) => Find(pos)?.AlternateRewards;
    public string GetMixGiftProductIdByPos(int pos) => Find(pos)?.ProductId ?? "";

    /// <summary>What the player saves, in the store's currency.</summary>
    public float GetDiscountNumByPos(int pos)
    {
        if (Find(pos) is not { } slot)
            return -1;
        var price = PurchaseManager.GetProductPriceByProductID(slot.ProductId);
        // The store price is already reduced, so dividing restores the full one: 6 at 0.75 was 8,
        // which saves 2.
        return (float)(price / slot.Discount) - price;
    }
}
