/*
 * Reports what the player sees and buys in the shop, which offers come up, and how boosts and
 * currency are spent. RecordShopEntered stores the shop's name and the way in; RecordTransaction
 * reads both into the purchase record and then clears them, so the entry must be recorded before
 * the purchase. The purchase record goes out through SingularLogEvent alone. Boosts and spent
 * currency go through SendWithLevel, which tells both analytics and the social receiver.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The shop, offers, and what the player spends.
public static partial class DataAnalysis
{
    // Only the record tells the level's numbers as numbers.
    static readonly string[] levelNumbers = ["missionUID", "regionID"];

    /// <summary>
    /// LevelInfo is asked for only when there is save data. Without it this is null, and the three
    /// pairs below keep their keys with a null value instead of throwing.
    /// </summary>
    static LevelInfo? Level => PlayerRuntimeData.SaveDataRef is null ? null : PlayerRuntimeData.LevelInfo;
    static (string, object?) LevelId => ("missionUID", Level?.id);
    static (string, object?) LevelRegion => ("regionID", Level?.region);
    static (string, object?) LevelKind => ("missionEvent", Level?.levelType.ToString());

    /// <summary>
    /// Keeps the source that was set earlier, but the stored shop name becomes "NONE", since the
    /// other overload gets no name.
    /// </summary>
    public static void RecordShopEntered() => RecordShopEntered(shopEnterSource);

    public static void RecordShopEntered(EShopEnterSource enterSource, string? shopName = "")
    {
        (shopEnterSource, mShopName) = (enterSource, NameOrNone(shopName));
        SendWithSocial("shopEntered", Scene, ("shopName", mShopName), ("shopEntrySource", $"{enterSource}"));
    }

    public static void RecordTransaction(
        string productId, string productTitle, string storeSpecificProductId, string currencyCode, decimal currencyCount,
        string transactionServer, string transactionReceipt, string transactionReceiptSignature, object? product)
    {
        // These two ids go through the festival data, which answers with the id to report. This
        // must come before the record is built, because the record takes the result as productID.
        if (productId is "vipkey" or "vipkey10")
            productId = FestivalActivityData.Instance.CheckTransactionProductId_PurchaseVip(productId);
        var record = new DAEventData("transaction",
        [
            ("transactionType", "PURCHASE"), ("productID", productId), Scene,
            ("userCityID", PlayerRuntimeData.PlayerSelectedWorld), ("userLastPlayedMissionID", $"{Level?.id}"), Diamonds, Hearts, Coins,
            ("shopName", NameOrNone(mShopName)), ("shopEntrySource", $"{shopEnterSource}"), Tickets, .. RunningEvents(),
            ("transactionServer", transactionServer), ("transactionReceipt", transactionReceipt), ("transactionReceiptSignature", transactionReceiptSignature),
            ("Product", product),
        ]);
        // Only after the record is filled: cleared earlier, it would say "NONE" for the shop and
        // "None" for the source. Without the clearing, the next purchase could carry this one's
        // shop.
        ReSetShopParam();
        SingularLogEvent(record);
    }

    /// <summary>
    /// OfType drops the entries whose Reported is null. For the rest, IsOn is asked while the
    /// purchase record is being filled, which gives one true or false pair for each event.
    /// </summary>
    static IEnumerable<(string, object?)> RunningEvents() =>
        HubEntries.Everything.Select(static entry => entry.Reported).OfType<(string Name, Func<bool> IsOn)>().Select(static report => (report.Name, (object?)report.IsOn()));

    public static void RecordGiftShow(string productId, string activityname) => Send(
        "userHierarchyGiftShow",
        ("productID", productId), ("activityname", activityname), ("contentName", PurchaseManager.GetProductTitleByProductID(productId)),
        ("contentType", "IAP"), ("paymentChannel", "store"),
        ("triggerScene", ProductIdToTriggerScene(productId)), ("giftId", StoreSpecificProductIdToGiftId(productId)));

    /// <summary>
    /// The first match wins and case counts: "tier5" gives "weekly_offer", "Tier5" gives
    /// "undefined". A null id throws.
    /// </summary>
    public static string ProductIdToTriggerScene(string productId) => productId switch
    {
        _ when productId.Contains("tier", StringComparison.Ordinal) => "weekly_offer",
        _ when productId.Contains("ministore", StringComparison.Ordinal) => "level_fail_offer",
        _ when productId.Contains("onetime", StringComparison.Ordinal) => "one_time_offer",
        _ => "undefined",
    };

    /// <summary>
    /// The id must equal a key of the table: "tier5" gives 8201005, an unknown id gives -1.
    /// </summary>
    public static int StoreSpecificProductIdToGiftId(string productId) => ProductInfoTable.Instance.GetGiftIDByProductID(productId);

    public static void RecordSpecialOfferTriggered(int tier, string name) =>
        Send("specialOfferTriggered", ("specialOfferTier", tier), ("specialOfferName", name), Diamonds, Hearts, Coins, Tickets);

    public static void OneTimeOfferPurchased(string oneTimeOfferID) => Send("oneTimeOfferPurchased", ("oneTimeOfferID", oneTimeOfferID));
    public static void RecordProcessPurchaseError(string errorStr) => Send("ProcessPurchaseError", ("errorStr", errorStr));
    public static void RecordPiggyBankPurchased(int diamonds) => Send("piggyBankPurchased", ("piggyBankDiamonds", diamonds));
    public static void RecordPiggyBankReached(int diamonds) => Send("piggyBankReached", ("piggyBankDiamonds", diamonds));

    public static void RecordBoostBought(int boostID, int amount, int price, BoostBoughtLocation boostBoughtLocation) =>
        SendWithLevel("boostBought", ("boostID", $"{boostID}"), ("boostBoughtLocation", $"{boostBoughtLocation}"), ("missionID", "0"), LevelId, LevelRegion, LevelKind);

    public static void RecordBoostUsed(int boostID, BoostUsedLocation boostUsedLocation)
    {
        SendWithLevel("boostUsed", ("boostID", $"{boostID}"), ("boostUsedLocation", $"{boostUsedLocation}"), ("missionID", "0"), LevelId, LevelRegion, LevelKind);
        // The flag is stored before the milestone is told, so later uses find it set and tell no
        // milestone; the second flag below works alike. The boostUsed event above goes out at each
        // use.
        if (boostID == (int)EProp.EP_PropCandy && !DidUseLollipop)
        {
            DidUseLollipop = true;
            Milestone("af_lollipop_used_first");
        }
        if (boostID == (int)EProp.EP_PropSpeed && !DidUseInstantPan)
        {
            DidUseInstantPan = true;
            Milestone("af_instant_pan_used_first");
        }
    }

    public static void RecordVirtualCurrencySpent(VirtualCurrency virtualCurrency, EExpendTargetType purpose, int count) => SendWithLevel(
        "virtualCurrencySpent",
        ("virtualCurrencyName", $"{virtualCurrency}"), ("virtualCurrencySpentPurpose", $"{purpose}"), ("virtualCurrencyAmount", count), LevelRegion, LevelId, LevelKind);

    static void SendWithLevel(string name, params (string Key, object? Value)[] values)
    {
        // Analytics gets missionUID and regionID as text, the social receiver gets them as they
        // are: region 2 goes as "2" here and as 2 below. A null stays null, because ?. skips
        // ToString.
        Send(name, [.. values.Select(value => levelNumbers.Contains(value.Key) ? (value.Key, value.Value?.ToString()) : value)]);
        FBLogEvent(new(name, values));
    }

    // No receiver asks for these.
    public static void RecordVirtualCurrencyRewarded(VirtualCurrency virtualCurrency, int count) { }
    public static void RecordUseGolds(int city, EExpendTargetType purpose, int count) { }
    public static void RecordUseYachtGolds(EExpendTargetType purpose, int count) { }
}
