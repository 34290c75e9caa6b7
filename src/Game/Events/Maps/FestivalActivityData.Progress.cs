/*
 * Answers what the player has opened, won and last entered in the event map's restaurants, and
 * hands changes to PlayerRuntimeData. Each restaurant's record holds a dictionary from level to
 * state, which LevelsAt filters, while the Levels table tells which levels exist and where the
 * main path ends. Methods that take a map id ask CheckActivityMapIDIsRight and, for a wrong map,
 * return an empty answer or change nothing. Wins come in through UpdateActivityRestaurantPassLevel
 * and losses through ActivityMapGameFailed.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// How far the player has come in a restaurant of the event map. Its machines and ingredients follow that.
public partial class FestivalActivityData
{
    /// <summary>
    /// Open and Passed are the values in a restaurant's Levels dictionary. A level that is missing
    /// there reads as -1 in GetActivityLevelStatus.
    /// </summary>
    const int Open = 1;
    const int Passed = 2;
    /// <summary>
    /// So many entries are skipped in the dictionary's order by GetLevelStateByRestaurantID, which
    /// then answers 0 for them, as it does for an unknown level.
    /// </summary>
    const int TooEarlyToRate = 4;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    static int RecordedMap => PlayerRuntimeData.GetActivityMapInfo()?.MapID ?? -1;

    /// <summary>
    /// The query is lazy and reads the live record, so a caller that changes progress while looping
    /// should copy the result first, as TakeWhatWaits does with ToArray.
    /// </summary>
    static IEnumerable<int> LevelsAt(int restaurantId, int state) =>
        (PlayerRuntimeData.GetActivityRestaurantInfo(restaurantId)?.Levels ?? []).Where(level => level.Value == state).Select(level => level.Key);

    // A restaurant's levels
    public Dictionary<int, int> GetActivityRestaurantLevels(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.Levels ?? [];
    /// <summary>
    /// DefaultIfEmpty supplies a 0 when nothing is won, since Max throws on an empty sequence of
    /// numbers. Branches count here, unlike in GetActivityRestaurantLastPassedMaxLevel.
    /// </summary>
    public int GetActivityRestaurantPassedMaxLevel(int mapID, int restaurantId) => CheckActivityMapIDIsRight(mapID) ? LevelsAt(restaurantId, Passed).DefaultIfEmpty().Max() : 0;
    public List<int> GetActivityRestaurantPreSelectLevels(int mapID, int restaurantId) => CheckActivityMapIDIsRight(mapID) ? [.. LevelsAt(restaurantId, Open)] : [];
    /// <summary>
    /// Takes the last open level in the dictionary's order, which need not be the highest number;
    /// -1 when none is open.
    /// </summary>
    public int GetActivityRestaurantPreSelecteLevel(int restaurantId) => GetActivityRestaurantPreSelectLevels(-1, restaurantId) is [.., var last] ? last : -1;
    /// <summary>
    /// A missing record is not passed, but a record without any levels is, because All is true for
    /// an empty sequence.
    /// </summary>
    public bool CheckActivityRestaurantIsPass(int restaurantId) => GetActivityRestaurantInfo(restaurantId) is { } restaurant && (restaurant.Levels ?? []).Values.All(state => state == Passed);

    /// <summary>
    /// Compares by lvl but returns the id of that row, or 0 when the list is empty.
    /// </summary>
    public int GetActivityRestaurantMaxLevelId(int mapId, int restaurantId) => NormalLevels(mapId, restaurantId).MaxBy(level => level.lvl)?.id ?? 0;
    public int GetActivityRestaurantMinLevelId(int mapId, int restaurantId) => NormalLevels(mapId, restaurantId).MinBy(level => level.lvl)?.id ?? 0;
    /// <summary>
    /// The row's own city serves as the map id, so a level of another map gets an empty list and is
    /// compared with 0.
    /// </summary>
    public bool CheckIsActivityRestaurantMaxLevelId(int level) => Levels.GetLevelInfo(level) is { } row && GetActivityRestaurantMaxLevelId(row.cityId, row.region) == level;
    public bool CheckIsActivityRestaurantMinLevelId(int level) => Levels.GetLevelInfo(level) is { } row && GetActivityRestaurantMinLevelId(row.cityId, row.region) == level;

    /// <summary>
    /// The given map id only decides whether there is an answer; the rows are those of
    /// GetActivityMapID.
    /// </summary>
    List<LevelInfo> NormalLevels(int mapId, int restaurantId) => CheckActivityMapIDIsRight(mapId) ? Levels.GetNormalLevelList(GetActivityMapID(), restaurantId) : [];

    /// <summary>Branches do not count.</summary>
    public int GetActivityRestaurantLastPassedMaxLevel(int restaurantId) =>
        LevelsAt(restaurantId, Passed).Where(level => !Levels.CheckIsBranchLevel(RecordedMap, level)).DefaultIfEmpty().Max();

    /// <summary>The first open level of the main path, or its end when it is finished.</summary>
    public int GetActivityRestaurantPreSelectMaxLevel(int restaurantId)
    {
        if (PlayerRuntimeData.GetActivityRestaurantInfo(restaurantId) is null)
            return 0;
        var main = Levels.GetActivityRestaurantMaxMainLevel(RecordedMap, restaurantId);
        var last = Levels.GetActivityRestaurantMaxNormalLevel(RecordedMap, restaurantId);
        // The main path's end counts only if it lies between 1 and the last normal level. With
        // main 20 and last 30 the end is 20; with main 0 it is 30.
        var end = main >= 1 && main <= last ? main : last;
        // With the end at 20 and 20 won, the answer stays 20. If 12 and 25 are open instead, 25
        // lies beyond the end and 12 is returned; 0 means that no level up to the end is open.
        return GetActivityRestaurantLastPassedMaxLevel(restaurantId) == end ? end : LevelsAt(restaurantId, Open).FirstOrDefault(level => level <= end);
    }

    /// <summary>
    /// Looks only at as many restaurants as have opened so far, so the answer can turn false again
    /// when another one opens. Entry.HasLevels relies on this.
    /// </summary>
    public bool CheckUnlockRestaurantIsWholePass()
    {
        for (var index = 0; index < unlockActivityRestaurantCount; index++)
        {
            if (!CheckActivityRestaurantIsPass(GetActivityRestaurantIdByIndex(index)))
                return false;
        }
        return true;
    }

    // A level's state
    public bool GetActivityLevelIsPassed(int level, int restaurantId) => GetActivityLevelStatus(-1, level, restaurantId) == Passed;

    public int GetActivityLevelStatus(int mapID, int level, int restaurantId) =>
        CheckActivityMapIDIsRight(mapID) ? GetActivityRestaurantLevels(restaurantId).GetValueOrDefault(level, -1) : -1;

    /// <summary>
    /// For callers that do not know the restaurant: the first one whose record holds the level
    /// decides.
    /// </summary>
    public int GetActivityLevelStatus(int mapID, int level)
    {
        foreach (var restaurant in CheckActivityMapIDIsRight(mapID) ? GetAllActivityRestaurantInfo() ?? [] : [])
        {
            if (restaurant.Levels?.TryGetValue(level, out var state) == true)
                return state;
        }
        return -1;
    }

    /// <summary>For asking what the player thinks of the game, and never after a restaurant's first levels.</summary>
    public int GetLevelStateByRestaurantID(int lvlId, int restaurantId) =>
        GetActivityRestaurantLevels(restaurantId).Skip(TooEarlyToRate).FirstOrDefault(level => level.Key == lvlId).Value;

    public bool CheckTheFirstLevelStateOfRestaurant(int restaurantId)
    {
        // First would throw on an empty dictionary, so a restaurant without levels is answered
        // here.
        if (GetActivityRestaurantLevels(restaurantId) is not { Count: > 0 } levels)
            return false;
        var first = levels.First();
        ActDebugLog($"the first level is {first.Key}");
        return first.Value == Passed;
    }

    // Where the player was
    public int GetActivityRestaurantLastEnteredMaxLevel(int restaurantId) =>
        GetActivityRestaurantInfo(restaurantId) is { } restaurant ? Math.Max(restaurant.LastEnteredMaxLevel, GetActivityRestaurantLastPassedMaxLevel(restaurantId)) : 0;

    public void SetActivityLastEnteredMaxLevel(int level, int restaurantId) => PlayerRuntimeData.SetActivityLastEnteredMaxLevel(level, restaurantId);
    public int GetActivityLastEnteredLevel(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.LastEnteredLevel ?? 0;
    public void SetActivityLastEnteredLevel(int level, int restaurantId) => PlayerRuntimeData.SetActivityLastEnteredLevel(level, restaurantId);
    public int GetActivityTargetLastLevel(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.TargetLastLevel ?? 0;
    public void SetActivityTargetLastLevel(int level, int restaurantId) => PlayerRuntimeData.SetActivityTargetLastLevel(level, restaurantId);
    public int GetActivityLastEnteredRestaurantId() => mapTableInfo?.LastEnteredRestaurantId ?? -1;
    public void SetActivityLastEnteredRestaurantId(int restaurantId) => PlayerRuntimeData.SetActivityLastEnteredRestaurantId(restaurantId);

    /// <summary>The map then offers the lost level again.</summary>
    public void ActivityMapGameFailed()
    {
        // A level lost in another world must not move the player's place on the event map.
        if (!CheckActivityMapIDIsRight(PlayerRuntimeData.PlayerSelectedWorld))
            return;
        var (level, restaurant) = (PlayerRuntimeData.PlayerSelectedLevel, PlayerRuntimeData.LevelRegion);
        // The lost level may be an old one: after winning 12 and losing a replay of 5,
        // GetActivityRestaurantLastEnteredMaxLevel still returns at least 12.
        SetActivityLastEnteredMaxLevel(level, restaurant);
        SetActivityLastEnteredLevel(level, restaurant);
        SetActivityLastEnteredRestaurantId(restaurant);
    }

    // Wins
    public void UpdateActivityRestaurantPassLevel(int mapId, int level, int restaurantId)
    {
        if (CheckActivityMapIDIsRight(mapId))
            PlayerRuntimeData.UpdateActivityRestaurantPassLevel(mapId, level, restaurantId);
    }

    /// <summary>A developer goes on at this level, with all before it in the same restaurant won.</summary>
    public void UpdateActivityRestaurantPassLevel(int mapId, int maxLevel)
    {
        var restaurant = Levels.GetRestaurantFromMainLevel(GetActivityMapID(), maxLevel);
        if (!CheckActivityMapIDIsRight(mapId) || restaurant < 1 || GetActivityRestaurantInfo(restaurant) is null)
            return;
        // The keys are copied first because the loop updates the same record. Only levels already
        // recorded are won, and maxLevel itself keeps its state.
        foreach (var level in GetActivityRestaurantLevels(restaurant).Keys.Where(level => level < maxLevel).ToList())
            PlayerRuntimeData.UpdateActivityRestaurantPassLevel(GetActivityMapID(), level, restaurant);
        SetActivityLastEnteredLevel(maxLevel, restaurant);
        SetActivityLastEnteredMaxLevel(maxLevel, restaurant);
        SetActivityLastEnteredRestaurantId(restaurant);
    }

    // Rewards at the end of a path
    public bool GetTerminalRewardIsReceived(int level, int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.TerminalRewardList?.Contains(level) == true;
    /// <summary>
    /// TakeWhatWaits marks the level before it adds the chest's contents, and skips marked levels,
    /// so a chest is paid out once.
    /// </summary>
    public void SetTerminalRewardIsReceived(int level, int restaurantId) => PlayerRuntimeData.SetTerminalRewardIsReceived(level, restaurantId);
}
