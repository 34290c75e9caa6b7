/*
 * Keeps the player's progress through an event map in the save: its restaurants, the levels open
 * or passed in them, and the rewards already taken. CreateActivityMapInfo has to store a map
 * before CreateActivityRestaurantInfo can fill it, and FirstStatuses opens the lowest level of a
 * new restaurant. UpdateActivityRestaurantPassLevel then moves the levels forward. Once the last
 * normal level is passed, a repeat round counts up until ReceivedActivityRepeatGift starts the
 * next one. The restaurant setters find their record through GetActivityRestaurantInfo.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The current event map and its restaurants. Restaurant -1 is the map's first one.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// Statuses in a restaurant's Levels. A third value, 0, is what FirstStatuses gives to levels
    /// that are not open yet.
    /// </summary>
    const int LevelOpen = 1, LevelPassed = 2;

    // The map
    public static ActivityMapInfoNew? GetActivityMapInfo() => Read(save => save.ActivityMapInfoNew);
    public static void CreateActivityMapInfo(ActivityMapInfoNew info) => Write(save => save.ActivityMapInfoNew = info);
    public static void ClearOldActivityMapInfo() => Write(save => save.ActivityMapInfo = new() { EventID = -1 });
    public static void SetHadAutoOpenExchangeShop() => Write(_ => GetActivityMapInfo(), map => map.IsFirstAutoOpenShop = false);

    public static void SetActivityLastEnteredRestaurantId(int restaurantId) =>
        Write(_ => GetActivityMapInfo(), map => map.LastEnteredRestaurantId = restaurantId);

    public static void SetNewRestauramtTipCount(int count) => Write(_ => GetActivityMapInfo(), map => map.NewRestauramtTipCount = count);
    public static void SetIsGaveGem() => Write(_ => GetActivityMapInfo(), map => map.IsGaveGem = true);
    public static void SetIsReceivedVipKeyGift() => SetIsReceivedVipKeyGift(4);

    /// <summary>
    /// The counts 4, 3 and 2 have a flag each, and |= can raise a flag but not lower it: a call
    /// with 3 leaves the flags for 4 and 2 as they were, and another number changes none.
    /// </summary>
    public static void SetIsReceivedVipKeyGift(int keyCount) => Write(_ => GetActivityMapInfo(), map =>
    {
        map.IsReceivedVipKeyGift |= keyCount == 4;
        map.IsReceivedVipKeyGift3 |= keyCount == 3;
        map.IsReceivedVipKeyGift2 |= keyCount == 2;
    });

    // A restaurant
    public static ActivityRestaurantInfoNew? GetActivityRestaurantInfo(int restaurantId)
    {
        // The result is null without a map, without a list, or when no restaurant has the id. With
        // -1 it is also null for an empty list.
        var restaurants = GetActivityMapInfo()?.ListRestaurantInfo;
        return restaurantId == -1 ? restaurants?.FirstOrDefault() : restaurants?.Find(known => known.RestaurantId == restaurantId);
    }

    /// <summary>
    /// The restaurant is looked up at each call, so setters that go through here accept -1 too.
    /// </summary>
    static void Change(int restaurantId, Action<ActivityRestaurantInfoNew> change) => Write(_ => GetActivityRestaurantInfo(restaurantId), change);

    /// <summary>
    /// The callers' selectors use ??=, so a missing list is created inside the restaurant and the
    /// level lands in the list that is saved.
    /// </summary>
    static void AddOnce(int restaurantId, Func<ActivityRestaurantInfoNew, List<int>> list, int level) =>
        AddOnce(GetActivityRestaurantInfo(restaurantId) is { } restaurant ? list(restaurant) : null, level);

    public static void SetActivityPurchaseVip(int restaurantId) => Change(restaurantId, restaurant => restaurant.IsVip = true);
    public static void CancelActivityPurchaseVip(int restaurantId) => Change(restaurantId, restaurant => restaurant.IsVip = false);

    public static void SetRepeatLevelGetRewardCount(int count, int restaurantId) =>
        Change(restaurantId, restaurant => restaurant.RepeatLevelGetRewardCount = count);

    public static void SetActivityLastEnteredLevel(int level, int restaurantId) => Change(restaurantId, restaurant => restaurant.LastEnteredLevel = level);
    public static void SetActivityTargetLastLevel(int level, int restaurantId) => Change(restaurantId, restaurant => restaurant.TargetLastLevel = level);
    public static void SetIsPlayedActivityBuildUnlockAnim(int restaurantId) => Change(restaurantId, restaurant => restaurant.IsPlayedBuildUnlockAnim = true);
    public static void SetGameWinVIPTutorialFinish(int restaurantId) => Change(restaurantId, restaurant => restaurant.GameWinVIPTutorialFinish = true);

    public static void SetTerminalRewardIsReceived(int level, int restaurantId) =>
        AddOnce(restaurantId, restaurant => restaurant.TerminalRewardList ??= [], level);

    public static void SetPlayWinAnimLevel(int level, int restaurantId) => AddOnce(restaurantId, restaurant => restaurant.PlayWinAnimLevel ??= [], level);

    public static void SetActivityRestaurantReceivedVIPRewardLevel(int level, int restaurantId) =>
        AddOnce(restaurantId, restaurant => restaurant.RewardsList ??= [], level);

    public static void SetActivityRestaurantReceivedVIPRewardLevels(List<int>? levels, int restaurantId)
    {
        // Except works on sets, so it drops levels that are already in the list as well as repeats
        // in the argument: with 3 in the list, the levels 3, 5, 5 add a single 5.
        if (levels is { Count: > 0 })
            Change(restaurantId, restaurant => (restaurant.RewardsList ??= []).AddRange(levels.Except(restaurant.RewardsList).ToList()));
    }

    public static void SetActivityLastEnteredMaxLevel(int level, int restaurantId)
    {
        // The highest level can only rise here. Without a restaurant the comparison with null is
        // false and nothing is written.
        if (level > GetActivityRestaurantInfo(restaurantId)?.LastEnteredMaxLevel)
            Change(restaurantId, restaurant => restaurant.LastEnteredMaxLevel = level);
    }

    /// <summary>Opens the restaurants of a map that the player enters for the first time.</summary>
    public static void CreateActivityRestaurantInfo(int mapId, int[]? restaurantIds)
    {
        if (GetActivityMapInfo() is not { } map || restaurantIds is not { Length: > 0 })
            return;
        var open = FestivalActivityData.Instance.unlockActivityRestaurantCount;
        var restaurants = map.ListRestaurantInfo ??= [];
        map.MapID = mapId;
        map.YachtDecoGetCount = 0;
        map.LastEnteredRestaurantId = restaurantIds[0];
        map.getCurrencyCountByWitchAD = 0;
        map.NewRestauramtTipCount = open;
        // Set before the loop, because the loop can leave the method without reaching Save() while
        // the map's fields above have already changed.
        PlayerNeedSave = true;

        for (var i = 0; i < restaurantIds.Length; i++)
        {
            var id = restaurantIds[i];
            if (restaurants.Exists(known => known.RestaurantId == id))
                return;
            Log.Info($"Event restaurant {id} begins anew");
            // The first restaurants, as many as are open from the start, count as having shown
            // their unlock animation. With 2 open and three ids, the first two get true and the
            // third still has its animation to play.
            restaurants.Add(new(id, FirstStatuses(mapId, id)) { IsPlayedBuildUnlockAnim = i < open });
        }
        Save();
    }

    static Dictionary<int, int> FirstStatuses(int mapId, int restaurantId)
    {
        // Distinct is needed because ToDictionary throws on a repeated key. Levels 3, 1, 2, 2
        // become 3, 1 and 2 with status 0, and then 1, the lowest, is opened. The count is checked
        // first because Min throws on an empty sequence.
        var levels = LevelTable.GetNormalLevelList(mapId, restaurantId).Select(level => level.lvl).Distinct().ToDictionary(level => level, _ => 0);
        if (levels.Count > 0)
            levels[levels.Keys.Min()] = LevelOpen;
        return levels;
    }

    public static void UpdateActivityRestaurantPassLevel(int mapId, int level, int restaurantId) => Change(restaurantId, restaurant =>
    {
        var last = LevelTable.GetActivityRestaurantMaxNormalLevel(mapId, restaurantId);
        var repeats = FestivalActivityData.Instance.GetRepeatLevelCount();
        // Numbers above the last normal level belong to the repeat round. They have no status in
        // Levels and are counted in passedRepeatLvList instead.
        if (level > last)
        {
            PassRepeatLevel(restaurant, level, repeats);
            return;
        }

        if (restaurant.Levels?.ContainsKey(level) == true)
            restaurant.Levels[level] = LevelPassed;
        // A level before the last opens what follows it. The last one itself starts the repeat
        // round with its counters at zero, provided that at least one repeat level is configured.
        if (level < last)
            OpenLevelsBehind(restaurant, mapId, level);
        else if (repeats >= 1)
            (restaurant.IsRepeat, restaurant.RepeatStepCount, restaurant.RepeatGiftCount) = (true, 0, 0);
    });

    /// <summary>
    /// Steps are the number of different repeat levels passed, capped at the configured count. With
    /// 3 repeats, passing 41, 42 and 41 again gives 2 steps, and a fourth different level leaves
    /// the count at 3.
    /// </summary>
    static void PassRepeatLevel(ActivityRestaurantInfoNew restaurant, int level, int repeats)
    {
        var passed = restaurant.passedRepeatLvList ??= [];
        if (!passed.Contains(level))
            passed.Add(level);
        restaurant.RepeatStepCount = Math.Min(repeats, passed.Count);
    }

    // Where branches join again, the level behind may be passed already and stays so.
    static void OpenLevelsBehind(ActivityRestaurantInfoNew restaurant, int mapId, int level)
    {
        foreach (var next in LevelTable.GetNextLevelInfo(mapId, level, 1))
        {
            // The fallback -1 keeps a level that is missing from Levels from being taken for a
            // closed one and added.
            if (next is not null && restaurant.Levels?.GetValueOrDefault(next.lvl, -1) == 0)
                restaurant.Levels[next.lvl] = LevelOpen;
        }
    }

    public static void ReceivedActivityRepeatGift(int restaurantId)
    {
        if (GetActivityRestaurantInfo(restaurantId) is not { IsRepeat: true })
            return;
        Change(restaurantId, restaurant =>
        {
            // The counter and the list must be emptied together: PassRepeatLevel works the steps
            // out from the list, so a full list would fill the counter again at the next pass.
            // Clearing PlayWinAnimLevel lets the same levels be recorded anew in the next round.
            restaurant.RepeatStepCount = 0;
            restaurant.RepeatGiftCount++;
            restaurant.passedRepeatLvList?.Clear();
            restaurant.PlayWinAnimLevel?.Clear();
        });
    }
}
