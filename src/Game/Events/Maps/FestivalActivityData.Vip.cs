/*
 * Handles the passes of a festival's restaurants: who has one, under which product id a purchase
 * is reported, what won levels pay again, and the gifts for several keys. State is read from the
 * player's record, and the setters hand changes on to PlayerRuntimeData.
 * SetPurchaseVipRestaurantData has to run before CheckTransactionProductId_PurchaseVip, which
 * reads the two fields it fills. GetCanReceivedVipRewards adds up the rewards but marks nothing as
 * received; the caller has to do that through the setters.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The pass of a restaurant, called its key: it stays open, and every won level pays once more.
public partial class FestivalActivityData
{
    /// <summary>
    /// Item ids, used as keys in the reward dictionary.
    /// </summary>
    const int diamonds = 100401, passPoints = 102501;
    const int saleDiscount = 75, usualDiscount = 25;   // percent
    const int twoKeysGift = 8101174, threeKeysGift = 8101175;

    /// <summary>
    /// One treasure per street, in festival order from 5 to 16: festival 9 takes index 4, which is
    /// 8100984. A new street needs an entry here as well, or the index runs past the end.
    /// </summary>
    static readonly int[] allKeysGifts = [8100778, 8100828, 8100880, 8100932, 8100984, 8101007, 8101059, 8101062, 8101118, 8101121, 8101173, 8101176];

    /// <summary>
    /// The three product lists follow the places in the street, so index 2 is the sapphire one in
    /// each.
    /// </summary>
    public static readonly string[] EarlyAccessVip_ProductId = ["earlyaccess_vipkey_ruby_15", "earlyaccess_vipkey_topaz_15", "earlyaccess_vipkey_sapphire_15", "earlyaccess_vipkey_emerald_15"];
    public static readonly string[] BackVip_ProductId = ["back_vipkey_ruby_15", "back_vipkey_topaz_15", "back_vipkey_sapphire_15", "back_vipkey_emerald_15"];
    public static readonly string[] DiscountVip_ProductId = ["discount_vipkey_ruby_5", "discount_vipkey_topaz_5", "discount_vipkey_sapphire_5", "discount_vipkey_emerald_5"];

    /// <summary>
    /// -1 means that no purchase has been prepared.
    /// </summary>
    public int purchaseVipRestaurantId = -1;
    public bool purchaseVipIsEarlyAccess;

    /// <summary>Christmas has one restaurant, and no pass.</summary>
    public bool HasLandPass => GetFestivalID() is > 0 and < FirstGeneralMap;

    // The pass
    public virtual bool GetActivityVipState(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.IsVip == true;
    public void SetActivityPurchaseVip(int restaurantId) => PlayerRuntimeData.SetActivityPurchaseVip(restaurantId);
    public void CancelActivityPurchaseVip(int restaurantId) => PlayerRuntimeData.CancelActivityPurchaseVip(restaurantId);
    /// <summary>
    /// Sets both fields together, so that the early access mark belongs to the restaurant being
    /// bought.
    /// </summary>
    public void SetPurchaseVipRestaurantData(int restaurantId, bool isEarlyAccess) => (purchaseVipRestaurantId, purchaseVipIsEarlyAccess) = (restaurantId, isEarlyAccess);
    public int GetActivityVipDiscount(bool isSale) => isSale ? saleDiscount : usualDiscount;
    /// <summary>
    /// A restaurant without a record counts as not finished.
    /// </summary>
    public bool GetGameWinVIPTutorialFinishState(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.GameWinVIPTutorialFinish == true;
    public void SetGameWinVIPTutorialFinish(int restaurantId) => PlayerRuntimeData.SetGameWinVIPTutorialFinish(restaurantId);

    /// <summary>The statistics tell the passes of a street apart, the store does not.</summary>
    public string CheckTransactionProductId_PurchaseVip(string originProductId)
    {
        var index = GetActivityRestaurantIndex(purchaseVipRestaurantId);
        // The test for -1 is needed on its own: without a running festival the restaurant array is
        // [-1], and -1 would be found there at index 0.
        if (index < 0 || purchaseVipRestaurantId == -1)
            return originProductId;
        // Early access wins over whatever the store id says. Otherwise "vipkey10" for the third
        // restaurant becomes "back_vipkey_sapphire_15", and a store id that is not listed passes
        // through unchanged.
        return purchaseVipIsEarlyAccess ? EarlyAccessVip_ProductId[index] : originProductId switch
        {
            "vipkey" => DiscountVip_ProductId[index],
            "vipkey10" => BackVip_ProductId[index],
            _ => originProductId,
        };
    }

    // What its levels pay
    public List<int> GetActivityRestaurantReceivedVIPRewardLevel(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.RewardsList ?? [];
    /// <summary>
    /// Without a record the list is empty, so no level counts as received.
    /// </summary>
    public bool CheckActivityRestaurantVipReceived(int level, int restaurantId) => GetActivityRestaurantReceivedVIPRewardLevel(restaurantId).Contains(level);

    public void SetActivityRestaurantReceivedVIPRewardLevel(int mapId, int level, int restaurantId)
    {
        // A reward for a map that is no longer the current one is dropped; a mapId of -1 stands
        // for the current map.
        if (CheckActivityMapIDIsRight(mapId))
            PlayerRuntimeData.SetActivityRestaurantReceivedVIPRewardLevel(level, restaurantId);
    }

    public void SetActivityRestaurantReceivedVIPRewardLevels(int mapId, int restaurantId)
    {
        // Hands over all levels that are passed at this moment; levels won later have to be marked
        // separately.
        if (CheckActivityMapIDIsRight(mapId))
            PlayerRuntimeData.SetActivityRestaurantReceivedVIPRewardLevels([.. LevelsAt(restaurantId, Passed)], restaurantId);
    }

    /// <summary>What the won levels would still pay with the pass, diamonds first.</summary>
    public Dictionary<int, int> GetCanReceivedVipRewards(int mapID, int restaurantId)
    {
        // The zero entry gives diamonds their place ahead of the other items and is taken out
        // below if nothing was added to it.
        var rewards = new Dictionary<int, int> { [diamonds] = 0 };
        // A wrong map leaves no levels, and the result is then an empty dictionary.
        var won = CheckActivityMapIDIsRight(mapID) ? LevelsAt(restaurantId, Passed) : [];
        // With levels 1, 2 and 3 won and 1 and 2 received, level 3 alone is counted. The level
        // info is looked up by the record's own map id, because mapID may be -1.
        foreach (var level in won.Except(GetActivityRestaurantReceivedVIPRewardLevel(restaurantId)))
        {
            // With the festival's currency: its shop on the yacht takes that for two days more.
            CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(Levels.GetLevelInfo(GetActivityMapID(), level, 0).vipReward, out var items);
            // The same item from several levels is added up: 5 and 10 become 15.
            foreach (var item in items)
                rewards[item.itemId] = rewards.GetValueOrDefault(item.itemId) + item.param;
        }
        if (rewards[diamonds] < 1)
            rewards.Remove(diamonds);
        // Points for the battle pass are left out while its score icon cannot be shown.
        if (!BattlePassActivity.Instance.CheckCanShowBattlePassScoreIcon())
            rewards.Remove(passPoints);
        return rewards;
    }

    // Gifts for several keys
    public int GetGatherKeyTreasureID(int keyCount) => keyCount switch
    {
        2 => twoKeysGift,
        3 => threeKeysGift,
        4 when IsStreet(GetFestivalID()) => allKeysGifts[GetFestivalID() - FirstGeneralMap],
        _ => -1,
    };

    /// <summary>
    /// Each item of the treasure goes through NewOrDiamonds before the goods are summed, so the
    /// list can differ from the raw contents.
    /// </summary>
    public List<Goods> KeyGift(int treasure) => Gift.Sum(PackSale.ContentsOf(treasure).Select(PropManager.NewOrDiamonds));

    /// <summary>
    /// Without a record, and for a count other than 2, 3 or 4, the answer is true, so that no gift
    /// is offered.
    /// </summary>
    public bool GetIsReceivedVipKeyGift(int keyCount) => mapTableInfo is not { } map || keyCount switch
    {
        2 => map.IsReceivedVipKeyGift2,
        3 => map.IsReceivedVipKeyGift3,
        4 => map.IsReceivedVipKeyGift,
        _ => true,
    };

    /// <summary>
    /// The form without a count asks about all four keys.
    /// </summary>
    public bool GetIsReceivedVipKeyGift() => GetIsReceivedVipKeyGift(4);
    public void SetIsReceivedVipKeyGift(int keyCount) => PlayerRuntimeData.SetIsReceivedVipKeyGift(keyCount);
    public void SetIsReceivedVipKeyGift() => PlayerRuntimeData.SetIsReceivedVipKeyGift();
}
