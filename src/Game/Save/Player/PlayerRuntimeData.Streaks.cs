/*
 * Gives the rest of the game its access to win streaks, the fruit run, allowed notifications,
 * yacht gifts, new decorations and the ship's place. Most operations go through Read, Write or
 * WriteLater to the save record, so they answer neutrally or do nothing when there is none. New
 * decorations are different: they live in two static fields, a list of unseen ids and the last
 * item bought, which have to be kept in step. The ship's operations combine city records with
 * level and city tables, and cap what they find at the last restaurant.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Wins in a row, the fruit run, new decorations, and where the ship lies.
public static partial class PlayerRuntimeData
{
    public static readonly string[] contFuritName = ["Pepper", "Apple", "Strawberry", "Cherry", "Tomato", "Banane", "Pear", "Nectarine"];

    /// <summary>
    /// Ids not yet seen, null until the first purchase. The code here keeps them in memory and not
    /// in the save record.
    /// </summary>
    public static List<int>? newUnlockYachtDecoList;
    public static YachtDecoItem? newUnlockYachtDecoItem;

    // Wins in a row: of all kinds, and without a guest lost, a guest angry, food burnt, a prop used
    public static int GetDailyWinningStreaking() => Read(save => save.DailyWinningStreaking, 0);
    public static int GetDailyWinningStreaking_NotAbandon() => Read(save => save.DailyWinningStreaking_NotAbandon, 0);
    public static int GetDailyWinningStreaking_NotAnger() => Read(save => save.DailyWinningStreaking_NotAnger, 0);
    public static int GetDailyWinningStreaking_NotBurn() => Read(save => save.DailyWinningStreaking_NotBurn, 0);
    public static int GetDailyWinningStreaking_NotUseProp() => Read(save => save.DailyWinningStreaking_NotUseProp, 0);
    public static void SetDailyWinningStreaking_NotAbandon(int value) => Write(save => save.DailyWinningStreaking_NotAbandon = value);
    public static void SetDailyWinningStreaking_NotAnger(int value) => Write(save => save.DailyWinningStreaking_NotAnger = value);
    public static void SetDailyWinningStreaking_NotBurn(int value) => Write(save => save.DailyWinningStreaking_NotBurn = value);
    public static void SetDailyWinningStreaking_NotUseProp(int value) => Write(save => save.DailyWinningStreaking_NotUseProp = value);
    public static void ReSetWinningStreaking() => SetDailyWinningStreaking(0);

    /// <summary>
    /// A value other than zero changes the total alone: setting 3 leaves the four special streaks
    /// as they were. Zero means the run is broken, so it clears all five in the same write.
    /// </summary>
    public static void SetDailyWinningStreaking(int value) => Write(save =>
    {
        save.DailyWinningStreaking = value;
        if (value == 0)
        {
            save.DailyWinningStreaking_NotAbandon = save.DailyWinningStreaking_NotAnger = 0;
            save.DailyWinningStreaking_NotBurn = save.DailyWinningStreaking_NotUseProp = 0;
        }
    });

    // The fruit run
    public static FruitRunActivityInfo? GetFruitInfo() => Read(save => save.FruitRunInfo);
    /// <summary>
    /// After null is stored, the readers below answer as if there were no run: score 0, not
    /// reported, no time received.
    /// </summary>
    public static bool SetFruitRunInfo(FruitRunActivityInfo? info) => Write(save => save.FruitRunInfo = info);
    public static int GetFruitRunScore() => GetFruitInfo()?.myScore ?? 0;
    public static void SetFruitRunScore(int score) => Write(save => save.FruitRunInfo, run => run.myScore = score);
    public static void SetFruitRunRewardsRecivedState(bool hasRecive) => Write(save => save.FruitRunInfo, run => run.hasRecivedRewards = hasRecive);
    public static void SetFruitRunCharacterId(int id) => Write(save => save.FruitRunInfo, run => run.characterId = id);
    public static void SetFruitRunTrackId(int trackId) => Write(save => save.FruitRunInfo, run => run.trackId = trackId);

    public static void SetPreviousPlayerData(List<FruitRunPlayerSaveData>? dataList) =>
        Write(save => save.FruitRunInfo, run => run.previousPlayerDataList = dataList);

    public static bool GetReportPlayerIndexSucceed() => GetFruitInfo()?.reportPlayerIndexSucceed == true;
    public static void SetReportPlayerIndexSucceed(bool isSuccess) => Write(save => save.FruitRunInfo, run => run.reportPlayerIndexSucceed = isSuccess);
    public static string? GetFruitRunReceivedTime() => GetFruitInfo()?.receivedTime;
    public static void SetFruitRunReceivedTime(string receivedTime) => Write(save => save.FruitRunInfo, run => run.receivedTime = receivedTime);
    public static int GetSelfAddationScore() => GetFruitInfo()?.selfAddationScore ?? 0;
    public static void SetSelfAddationScore(int selfAddationScore) => Write(save => save.FruitRunInfo, run => run.selfAddationScore = selfAddationScore);

    public static void UpdateFruitRunTimeInfo(string startTime, string endTime, string settlementTime, string durition) => Write(save => save.FruitRunInfo, run =>
        (run.startTime, run.endTime, run.settlementTime, run.settlementDuration) = (startTime, endTime, settlementTime, durition));

    // Notifications that the player allows, gifts of the yacht's stages
    public static void AddNotificationByIndex(int ID) => AddOnce(Read(save => save.NotificationsList ??= []), ID);
    public static bool CheckNotificationByIndex(int ID) => Read(save => save.NotificationsList)?.Contains(ID) == true;
    /// <summary>
    /// This is the record's own list, so a caller that changes it changes the save.
    /// </summary>
    public static List<int>? GetReceivedYachtGiftIDs() => Read(save => save.ReceivedYachtGiftIDs ??= []);

    // Decorations bought and not yet seen
    public static YachtDecoItem? GetLastNewlyPurchasedYachtDecoItem() => newUnlockYachtDecoItem;
    public static bool CheckIsNewUnLockYachtDeco(int itemID) => newUnlockYachtDecoList?.Contains(itemID) == true;
    public static void RemoveNewUnLockYachtDeco(int itemID) => newUnlockYachtDecoList?.Remove(itemID);

    /// <summary>
    /// The last item is replaced on each call, but an id enters the list once. Buying 5, then 7,
    /// then 5 again leaves the list at 5, 7 and the last item at 5.
    /// </summary>
    public static void SetNewlyPurchasedYachtDecoItemID(int _index, int _skinId, int _itemId)
    {
        newUnlockYachtDecoItem = new() { yachtDecoIndex = _index, skinID = _skinId, itemID = _itemId };
        if (!CheckIsNewUnLockYachtDeco(_itemId))
            (newUnlockYachtDecoList ??= []).Add(_itemId);
    }

    /// <summary>
    /// Takes the id off the list but keeps the item, so GetLastNewlyPurchasedYachtDecoItem still
    /// answers. A second call finds nothing to remove.
    /// </summary>
    public static void RemoveLastNewUnLockYachtDeco()
    {
        if (newUnlockYachtDecoItem is { } last)
            RemoveNewUnLockYachtDeco(last.itemID);
    }

    public static void ResetNewlyPurchasedYachtDecoItemID()
    {
        // Has to come before the item is cleared, because the id to remove is read from it. The
        // other way round the id would stay marked as new.
        RemoveLastNewUnLockYachtDeco();
        newUnlockYachtDecoItem = null;
    }

    // The ship, and the restaurants within reach
    public static void ShipShopType(int ShopType) => WriteLater(_ => CityInfo(PlayerSelectedWorld), city => city.ShipShopId = ShopType);
    public static int MaxShipShopType() => CityInfo(CanSelectWorld())?.ShipShopId ?? -1;
    /// <summary>
    /// Restaurants 1 and 2 share level 1, and from there the level is one behind: 3 gives 2, 4
    /// gives 3.
    /// </summary>
    public static int GetActivityProgressLevel() => PlayerCanSelectShopType() is var shop && shop is 1 or 2 ? 1 : shop - 1;

    /// <summary>
    /// The further of two answers wins, the restaurant reached by level or the one where the ship
    /// lies, but not beyond the last one. With 4 by level, 6 by ship and a last restaurant of 5,
    /// the result is 5.
    /// </summary>
    public static int PlayerCanSelectShopType() =>
        Math.Min(CityInfoTable.LastRestaurant, Math.Max(LevelTable.GetRestaurantFromMainLevel(PlayerSelectedWorld, PlayerCanWatchMaxLevel(-1)), ShipShopType()));

    public static int CanSelectMaxShopType() => NewestRestaurant(city => city.ShipShopId);
    /// <summary>
    /// Takes the last entry in Shops, so the order of that list matters. No shops gives 0, which
    /// sends the search on to the city before.
    /// </summary>
    public static int PlayerMaxRegion() => NewestRestaurant(city => city.Shops is [.., var last] ? last.ID : 0);

    /// <summary>
    /// Searches from the newest selectable city down to city 1 and stops at the first answer that
    /// is not 0. If city 3 gives 0 and city 2 gives 4, the result is 4. When no city has an answer
    /// it is -1, so callers must be ready for that.
    /// </summary>
    static int NewestRestaurant(Func<DmSaveData.WorldInfo, int> restaurant)
    {
        for (var city = CanSelectWorld(); city >= 1; city--)
        {
            if (CityInfo(city) is { } info && restaurant(info) is not 0 and var found)
                return Math.Min(found, CityInfoTable.LastRestaurant);
        }
        return -1;
    }
}
