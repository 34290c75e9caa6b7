/*
 * Keeps the shop's timed offers and the no-ads purchase in the player's save. A Create method
 * stores a fresh record, so the purchases and claims of the offer before it are gone; the setters
 * then change single fields of that record, and the getters answer with a default such as -1,
 * false or null while there is none. Reads go through Read and changes through Write or
 * WriteLater. The special offer breaks the pattern, because one of its flags is carried from
 * record to record. SeesNoForcedAds joins the tag kept here with a done flag kept elsewhere.
 */
using Tobrellan.Game.ActivityForPiggyBank;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Timed offers of the shop. Each has a record that the next offer replaces.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// Fills the purchase date of a new growth package. It is text like a real date, so
    /// GetIsPurchasedBasicReward has to tell whether the package was bought, not the date.
    /// </summary>
    const string NotBought = "1/1/2020 0:00:00";

    // Piggy bank
    static PiggyBankData? PiggyBank => Read(save => save.PiggyBankData);

    /// <summary>
    /// Starts a new bank: isBought and stock fall back to their initial values, because just the
    /// info and the closing time are handed over.
    /// </summary>
    public static void CreatePiggyBankData(double endTimeTicks, PiggyBankInfo piggyBankInfo) =>
        Write(save => save.PiggyBankData = new() { piggyBankInfo = piggyBankInfo, close = endTimeTicks });

    public static PiggyBankInfo? GetPiggyBankInfo() => PiggyBank?.piggyBankInfo;
    /// <summary>
    /// Swaps the info and leaves stock, isBought and the closing time as they are, unlike
    /// CreatePiggyBankData, which resets them.
    /// </summary>
    public static void SetPiggyBankInfo(PiggyBankInfo piggyBankInfo) => Write(_ => PiggyBank, bank => bank.piggyBankInfo = piggyBankInfo);
    public static bool GetPiggyBankIsBought() => PiggyBank?.isBought == true;
    /// <summary>
    /// -1 means that there is no piggy bank, which keeps that case apart from a record whose
    /// closing time is 0.
    /// </summary>
    public static double GetPiggyBankClose() => PiggyBank?.close ?? -1;
    public static int GetPiggyBankStock() => PiggyBank?.stock ?? -1;
    public static void SetPiggyBankStock(int value) => Write(_ => PiggyBank, bank => bank.stock = value);

    /// <summary>
    /// Nothing is written for a bank that is already bought, which spares a repeated save.
    /// </summary>
    public static void SetPiggyBankIsBought()
    {
        if (!GetPiggyBankIsBought())
            Write(_ => PiggyBank, bank => bank.isBought = true);
    }

    // Growth package
    static GrowthPackagePlayerData? Growth => Read(save => save.GrowthPackagePlayerData);

    /// <summary>
    /// Copies the offer's terms into the save and adds the player's own state to them. The received
    /// list gets one 0 for each daily amount, so seven amounts give seven zeros, and a missing
    /// amount list gives an empty one. SetReceivedDailyReward checks the day against the length of
    /// this list, so both lists must stay equally long.
    /// </summary>
    public static void CreateNewGrowthPackageDataInfo(GrowthPackageBasicData basicData) => Write(save => save.GrowthPackagePlayerData = new()
    {
        title = basicData.title,
        startDate = basicData.startDate,
        endDateForPurchase = basicData.endDateForPurchase,
        buyBasicRewardDate = NotBought,
        productId = basicData.productId,
        basicRewardId = basicData.basicRewardId,
        basicRewardCount = basicData.basicRewardCount,
        discount = basicData.discount,
        dailyRewardAmountList = basicData.dailyRewardAmountList,
        dailyRewardIsReceivedList = [.. new int[basicData.dailyRewardAmountList?.Count ?? 0]],
        finalRewardIdsList = basicData.finalRewardIdsList,
        finalRewardAmountList = basicData.finalRewardAmountList,
    });

    /// <summary>
    /// Rebuilds the terms from the save without the purchase and claim state. The result is a new
    /// object, so assigning another title or date to it does not alter the saved package.
    /// </summary>
    public static GrowthPackageBasicData? GetGrowthPackageBasicData() => Growth is not { } package ? null : new()
    {
        title = package.title,
        startDate = package.startDate,
        endDateForPurchase = package.endDateForPurchase,
        productId = package.productId,
        basicRewardId = package.basicRewardId,
        basicRewardCount = package.basicRewardCount,
        discount = package.discount,
        dailyRewardAmountList = package.dailyRewardAmountList,
        finalRewardIdsList = package.finalRewardIdsList,
        finalRewardAmountList = package.finalRewardAmountList,
    };

    public static bool GetIsPurchasedBasicReward() => Growth?.isPurchasedBasicReward == true;
    public static bool GetIsReceivedFinalReward() => Growth?.isReceivedFinalReward == true;
    /// <summary>
    /// MinValue covers two cases: there is no package, or its date text cannot be read.
    /// </summary>
    public static DateTime GetBuyBasicRewardDate() => DateText.Read(Growth?.buyBasicRewardDate) ?? DateTime.MinValue;
    /// <summary>
    /// One entry per day, where 1 means received and day 1 is at index 0. The ten zeros returned
    /// when there is no list are not part of the save, so a change made to them is lost;
    /// SetReceivedDailyReward is the way to mark a day.
    /// </summary>
    public static List<int> GetDailyRewardIsReceived() => Growth?.dailyRewardIsReceivedList ?? [.. new int[10]];
    public static bool SetReceivedFinalReward() => Write(_ => Growth, package => package.isReceivedFinalReward = true);
    public static bool DebugSetPurchaseEndDate(DateTime date) => Write(_ => Growth, package => package.endDateForPurchase = DateText.Write(date));

    /// <summary>
    /// Flag and date change in one Write, so that the save does not hold a purchase that still has
    /// the placeholder date.
    /// </summary>
    public static bool SetPurchasedBasicReward(DateTime date) => Write(_ => Growth, package =>
    {
        package.isPurchasedBasicReward = true;
        package.buyBasicRewardDate = DateText.Write(date);
    });

    /// <summary>False for a day that the package does not have.</summary>
    public static bool SetReceivedDailyReward(int day) =>
        Growth?.dailyRewardIsReceivedList is { } days && day >= 1 && day <= days.Count && Write(_ => days[day - 1] = 1);

    // Double diamonds
    public static void CreateNewDoubleDiamondData(int eventId, DateTime startTime, DateTime endTime) =>
        Write(save => save.DoubleDiamondData = new() { eventID = eventId, startTime = DateText.Write(startTime), endTime = DateText.Write(endTime) });

    /// <summary>
    /// Without a record the caller gets a blank one that is not attached to the save; what is set
    /// on it is not kept.
    /// </summary>
    public static DoubleDiamondData GetDoubleDiamondData() => Read(save => save.DoubleDiamondData) ?? new();
    /// <summary>
    /// No offer counts as already shown, so a caller does not introduce an offer that does not
    /// exist.
    /// </summary>
    public static bool GetDoubleDiamondShowedIntroducePanel() => Read(save => save.DoubleDiamondData?.isShowedIntroducePanel, true);

    public static void SetDoubleDiamondShowedIntroducePanel(bool state) =>
        WriteLater(save => save.DoubleDiamondData, offer => offer.isShowedIntroducePanel = state);

    // Special offer: whoever bought one before stays known
    public static NewSpecialOfferData? GetNewSpecialOfferData() => Read(save => save.NewSpecialOfferData);

    /// <summary>
    /// Begins a new offer: the purchase date and isAutoOpened are dropped. isPurchaseLeastOnce
    /// survives because the initializer runs before the assignment and so still reads the old
    /// record; emptying the field first would lose it.
    /// </summary>
    public static void SetNewSpecialOfferStartShowingDate(string title, string startShowingDate) => Write(save => save.NewSpecialOfferData = new()
    {
        title = title,
        startShowingDate = startShowingDate,
        isPurchaseLeastOnce = save.NewSpecialOfferData?.isPurchaseLeastOnce == true,
    });

    /// <summary>
    /// Moves the date of the offer that is already saved; its title, purchase date and flags stay.
    /// </summary>
    public static void SetNewSpecialOfferStartShowingDate(string startShowingDate) =>
        Write(save => save.NewSpecialOfferData, offer => offer.startShowingDate = startShowingDate);

    /// <summary>
    /// Records a purchase. It also works when the saved record belongs to another title, and then
    /// the start date of that other offer is dropped with it.
    /// </summary>
    public static void SetNewSpecialOfferPurchaseDate(string title, string purchaseDate) => Write(save =>
    {
        if (save.NewSpecialOfferData?.title != title)
            save.NewSpecialOfferData = new() { title = title };
        save.NewSpecialOfferData!.purchaseDate = purchaseDate;
        save.NewSpecialOfferData.isAutoOpened = true;
        // Has to be set after the record may have been replaced above, since a blank one starts
        // with false. From here the overload that takes a title hands it on to later offers.
        save.NewSpecialOfferData.isPurchaseLeastOnce = true;
    });

    /// <summary>
    /// Changes the date alone. Unlike a real purchase it touches neither the title nor the flags.
    /// </summary>
    public static void SetNewSpecialOfferPurchaseDate_Test(string purchaseDate) =>
        Write(save => save.NewSpecialOfferData, offer => offer.purchaseDate = purchaseDate);

    public static void SetNewSpecialOfferIsAutoOpened() => Write(save => save.NewSpecialOfferData, offer => offer.isAutoOpened = true);
    public static bool GetNewSpecialOfferPurchaseLeastOnceStatus() => Read(save => save.NewSpecialOfferData?.isPurchaseLeastOnce, false);

    public static void SetNewSpecialOfferPurchaseLeastOnceStatus(bool status) =>
        Write(save => save.NewSpecialOfferData, offer => offer.isPurchaseLeastOnce = status);

    // Packs of the fortune wheel
    public static void CreateNewFortuneWheelInfo(FortuneWheelPackData newInfo) => Write(save => save.FortuneWheelPackData = newInfo);

    /// <summary>
    /// Hands out a new object, so raising a pack's number on it does not reach the save;
    /// SetFortunePackState does that.
    /// </summary>
    public static FortuneWheelPackData? GetFortuneWheelPackData() => Read(save => save.FortuneWheelPackData) is not { } packs ? null : new()
    {
        Title = packs.Title,
        StartTime = packs.StartTime,
        EndTime = packs.EndTime,
        FirstPack = packs.FirstPack,
        SecondPack = packs.SecondPack,
        ThirdPack = packs.ThirdPack,
    };

    /// <summary>
    /// The state of a pack is a counter: index 1 with SecondPack at 0 makes it 1, and a second call
    /// makes it 2. An index above 2 changes no counter.
    /// </summary>
    public static void SetFortunePackState(byte packIndex) => Write(save => save.FortuneWheelPackData, packs =>
    {
        if (packIndex == 0)
            packs.FirstPack++;
        else if (packIndex == 1)
            packs.SecondPack++;
        else if (packIndex == 2)
            packs.ThirdPack++;
    });

    public static void SetFortunePackCanBuyTimes(bool isJustOnce) => Write(save => save.FortuneWheelPackData, _ => { });

    // Gold for ads
    public static bool CreateNewWatchAdsGetGoldData(WatchAdsData? dataInfo) => Write(save => save.WatchAdsData = dataInfo);
    public static WatchAdsData? GetWatchAdsActivityData() => Read(save => save.WatchAdsData);
    /// <summary>
    /// The index replaces the progress and is not added to it.
    /// </summary>
    public static bool SetWatchAdsGetGoldCurIndex(int index) => Write(save => save.WatchAdsData, offer => offer.AdsProgress = index);
    public static bool SetWatchAdsGetGoldHasOpen(bool isOpened) => Write(save => save.WatchAdsData, offer => offer.NeedOpen = isOpened);

    // No more ads
    public static RemoveAdsPackageData? GetRemoveAdsPackData() => Read(save => save.RemoveAdsPackageData);
    /// <summary>
    /// Null takes the record away. IsRemoveAds is a field of its own and keeps its value.
    /// </summary>
    public static bool SetRemoveAdsPackData(RemoveAdsPackageData? dataInfo) => Write(save => save.RemoveAdsPackageData = dataInfo);
    public static bool GetRemoveAdsTag() => Read(save => save.IsRemoveAds, false);

    /// <summary>Whoever has ever paid for something is free of them, too.</summary>
    public static bool SeesNoForcedAds => GetRemoveAdsTag() || GetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds);
    /// <summary>
    /// Clearing the tag does not by itself bring forced ads back, because SeesNoForcedAds also
    /// accepts the SSDF_NoAds flag.
    /// </summary>
    public static void SetRemoveAdsTag(bool removeAdsTag) => Write(save => save.IsRemoveAds = removeAdsTag);
}
