/*
 * Answers how far the player has come, from the list of level statuses that the save holds for
 * each city. A status of 0 or 1 is not passed, and above that it is the stars plus one; levels and
 * cities count from 1, so level n is at index n - 1. From these lists come the highest level, the
 * star total, finished restaurants and one packed number for boards. Event worlds keep their
 * progress elsewhere, so some methods ask FestivalActivityData for them.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// How far the player is: the highest levels, stars, and where to go back to.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// Lies below 0x10000, so PlaceOfMaxLevel reads it by the older layout.
    /// </summary>
    const int NothingPassed = 0x1011;   // reads as city 1, level 1, one star

    /// <summary>
    /// Finds the last match and ignores gaps before it: statuses 3, 0, 4, 1 with above 1 give level
    /// 3. No match or no list gives 0.
    /// </summary>
    static int HighestLevel(List<int>? levels, int above) => (levels?.FindLastIndex(status => status > above) ?? -1) + 1;

    // The highest level
    public static int PlayerPassedMaxLevel(int cityId) => SaveDataRef is null ? -1 : HighestLevel(GetLevels(Selected(cityId)), above: 1);
    public static int PlayerPassedMaxLevel() => PlayerCanSelectedMaxLevel(CanSelectWorld(), true);
    /// <summary>
    /// Unlike PlayerPassedMaxLevel this also counts a status of 1, and it answers -1 in place of 0
    /// when there is none.
    /// </summary>
    public static int PlayerLastChooseMaxLevel(int cityId) => HighestLevel(GetLevels(Selected(cityId)), above: 0) is > 0 and var level ? level : -1;

    /// <summary>
    /// A city below 1 is read as city 1. -1 means that the server's data has no such city.
    /// </summary>
    public static int GetPassedMaxLevelFromServerData(int cityId) =>
        ServerData?.PlayerWorldInfos?.Worlds.ElementAtOrDefault(Math.Max(1, cityId) - 1) is { } city ? HighestLevel(city.Levels, above: 1) : -1;

    /// <summary>
    /// Compares with the highest passed level, so a level skipped below it counts as passed.
    /// </summary>
    public static bool CheckHavePassedLevelByLevelUID(int levelUID) =>
        LevelTable.GetMainLevelFromTable(levelUID) <= PlayerPassedMaxLevel(LevelTable.GetCityFromTable(levelUID));

    /// <summary>The best level in one number, for boards and friends: city, level and stars in 8, 12 and 4 bits.</summary>
    public static int PlayerRealPassedMaxLevelInCity()
    {
        // Goes down from the highest open city, so a later city wins even if an earlier one has a
        // higher level number.
        for (var city = CanSelectWorld(); city >= 1; city--)
        {
            // City 2, level 35 and status 4 give 0x20000 + 0x230 + 3 = 0x20233.
            if (PlayerPassedMaxLevel(city) is > 0 and var level)
                return ((city & 0xFF) << 16) + ((level << 4) & 0xFFF0) + ((PlayerLevelInfoByCity(city, level) - 1) & 0xF);
        }
        return NothingPassed;
    }

    public static string PlayerStatisticsMaxLevelToString(int MaxLevel)
    {
        var (city, level) = PlaceOfMaxLevel(MaxLevel);
        return $"{LanguageManager.Instance.GetCityName(city)} {level}-{MaxLevel & 0xF}";
    }

    /// <summary>Where a player of the boards stands. Older numbers give the level 8 bits.</summary>
    public static (int City, int Level) PlaceOfMaxLevel(int MaxLevel) =>
        MaxLevel < 0x10000 ? (MaxLevel >> 12, MaxLevel >> 4 & 0xFF) : (MaxLevel >> 16 & 0xFF, MaxLevel >> 4 & 0xFFF);

    /// <summary>
    /// Statuses 0, 1, 3 and 4 give 0 + 0 + 2 + 3 = 5 stars; Math.Max keeps a status of 0 from
    /// taking one away.
    /// </summary>
    public static int PlayerGetTotalStars() =>
        Read(save => save.PlayerWorldInfos)?.Worlds.Take(LastCity).Sum(city => city.Levels.Sum(status => Math.Max(0, status - 1))) ?? -1;

    // Entered and passed
    public static void LastEnterMaxLevel(int enterLevel, int cityId) =>
        WriteLater(_ => CityInfo(Selected(cityId)), city => city.LastEnterMaxLevel = Math.Max(city.LastEnterMaxLevel, enterLevel));

    public static int LastEnterMaxLevel() => LastEnterMaxLevelByWorld(PlayerSelectedWorld, -1);

    public static int LastEnterMaxLevelByWorld(int cityId, int shopID)
    {
        if (cityId == -1)
            return -1;
        // Event worlds must be sorted out first, as their restaurants have their own levels. For a
        // normal city a running challenge level takes the place of the saved one.
        if (CheckIsActivityWorld(cityId))
            return FestivalActivityData.Instance.GetActivityRestaurantPreSelectMaxLevel(shopID);
        return IsChallengeLevel ? LevelInfo!.lvl : CityInfo(cityId)?.LastEnterMaxLevel ?? -1;
    }

    /// <summary>
    /// Replaying a lower level does not bring the mark down.
    /// </summary>
    public static void LastPassedMaxLevel(int passedLevel) =>
        WriteLater(_ => CityInfo(PlayerSelectedWorld), city => city.LastPassedMaxLevel = Math.Max(city.LastPassedMaxLevel, passedLevel));

    public static int LastPassedMaxLevelByWorld(int cityId, int shopID) =>
        CheckIsActivityWorld(cityId) ? FestivalActivityData.Instance.GetActivityRestaurantLastPassedMaxLevel(shopID) : CityInfo(cityId)?.LastPassedMaxLevel ?? -1;

    // Whole restaurants
    public static bool IsPassedAllDiffFromRestautant(int restaurant) => IsPassed(PlayerSelectedWorld, restaurant, (int)ELevelStatus.LS_Passed3);
    public static bool isPassedLevelInShopId(int shopID) => IsPassed(GetCityFromRegion(shopID), shopID, (int)ELevelStatus.LS_Passed1);

    static bool IsPassed(int city, int restaurant, int status)
    {
        LevelTable.GetBeginAndEndLevelFromRestaurant(city, restaurant, out var first, out var last);
        // False for an unknown restaurant or a save with too few levels; the length test also
        // keeps the index below in range.
        if (first <= 0 || GetLevels(city) is var levels && levels.Count < last)
            return false;
        for (var level = first; level <= last; level++)
        {
            if (levels[level - 1] < status)
                return false;
        }
        return true;
    }

    // The level button that was lit last, as city x 100 + level
    public static void SetLevelShow(int newLvId) => WriteLater(save => save.BtnShowLevels = Math.Max(newLvId, Math.Max(101, save.BtnShowLevels)));
    /// <summary>
    /// With mark 305, city 2 gets 0, and cities 3 and 4 get 305.
    /// </summary>
    public static int GetLevelShowId(int cityId) => Read(save => cityId < CityOfMark(save.BtnShowLevels) ? 0 : save.BtnShowLevels, -1);

    // From the first city with more than 99 levels on, a mark has three digits for the level: 5120 comes before 6001, as 490 before 5001.
    const int FirstLongCity = 5;
    public static int LevelShowMark(int city, int level) => city * (city < FirstLongCity ? 100 : 1000) + level;
    /// <summary>
    /// Undoes LevelShowMark: 490 is below 5000 and gives city 4, while 5120 gives city 5.
    /// </summary>
    static int CityOfMark(int mark) => mark / (mark < FirstLongCity * 1000 ? 100 : 1000);

    // Where a level leads back to
    public static string GetReturnCityName(bool normalMap)
    {
        // World 71 gives index 0. An index outside the list falls back to the first scene.
        if (!normalMap && CheckIsActivityWorld(PlayerSelectedWorld))
            return ActivityCityScenes.ElementAtOrDefault((PlayerSelectedWorld % 70) - 1) ?? ActivityCityScenes[0];
        var city = (CityScenes)GetLastActiveCity();
        return (city < CityScenes.MaxLimit ? city : CityScenes.City1_LosAngeles).ToString();
    }

    /// <summary>
    /// Unlike the name, the ID is not replaced by city 1 when it lies past MaxLimit.
    /// </summary>
    public static int GetReturnCityID(bool normalMap) =>
        !normalMap && CheckIsActivityWorld(PlayerSelectedWorld) ? PlayerSelectedWorld : GetLastActiveCity();
}
