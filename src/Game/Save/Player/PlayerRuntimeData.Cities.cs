/*
 * Keeps which city and level are selected and how far each city's levels are open. A city's record
 * holds one status per level in sight, and statuses climb step by step. Keys decide through
 * PlayerCanWatchMaxLevel how many levels UnlockNewLevels appends as locked, and NewLevelUsable
 * opens the one behind the highest passed. Entering a city through PlayerSelectedWorld creates its
 * record first. LevelInfo then joins the selected city, level and status to find what is played.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Cities and how far their levels are passed. Worlds above 69 are event maps, whose progress lies elsewhere.
public static partial class PlayerRuntimeData
{
    const int LastCity = 16;
    const int FirstLevels = 10;   // always in sight

    public static int _playerSelectedLevel = -1;
    public static LevelInfo? _levelInfo;
    public static int _playerSelectedWorld;
    public static int PlayerBlueBtnLevel;
    public static int PlayerCurrentSelectedShop;
    public static int sCongratulateRestaurant;
    public static bool sIsLondonFirstLevel;
    public static bool sIsFirstUnlockAchievement;

    static LevelInfoTable LevelTable => CDManager.Data<LevelInfoTable>();

    static int LevelsIn(int city) => LevelTable.CityLevelInfos.TryGetValue(city, out var levels) ? levels.Count : 0;

    /// <summary>
    /// The city number is used as a position, city 1 at index 0, so records have to be created in
    /// the order of their numbers. Number 0 or one not yet entered gives null.
    /// </summary>
    static WorldInfo? CityInfo(int cityId) => Read(save => save.PlayerWorldInfos)?.Worlds.ElementAtOrDefault(cityId - 1);

    /// <summary>
    /// Callers pass -1 for the selected city.
    /// </summary>
    static int Selected(int cityId) => cityId == -1 ? PlayerSelectedWorld : cityId;

    // Cities
    public static int CanSelectWorld() => SaveDataRef is null ? -1 : Math.Min(GetUsableCity(), LastCity);
    public static int GetUsableCity() => Read(save => save.PlayerWorldInfos?.Count, 0);
    public static int GetLastActiveCity() => Math.Max(1, Read(save => save.LastActiveCity, 1));
    public static int ShipShopType() => CityInfo(GetLastActiveCity())?.ShipShopId ?? -1;
    /// <summary>
    /// A stored 0 reads as city 1, and -1 means no save record. The setter of the same name only
    /// ever raises the number.
    /// </summary>
    public static int EnableWorldMapCity() => Read(save => save.EnableWorldMapCity == 0 ? 1 : save.EnableWorldMapCity, -1);
    public static void EnableWorldMapCity(int CityID) => WriteLater(save => save.EnableWorldMapCity = Math.Max(save.EnableWorldMapCity, CityID));

    /// <summary>Makes the record of a city that the player enters for the first time.</summary>
    public static bool MakeWorldInfoIfNull(int cityId)
    {
        if (Read(save => save.PlayerWorldInfos ??= new()) is not { } cities || cities.Worlds.Exists(known => known.ID == cityId))
            return false;

        if (cityId == 1)
            PlayerTickets(1, false);
        var city = new WorldInfo(cityId);
        // The record has to be in the list before the next call, which finds it through CityInfo
        // and would otherwise add no levels.
        cities.Add(city);
        UnlockNewWatchMaxLevels(cityId);
        PlayerLeftTickets(10, cityId);
        if (cityId == 1)
            city.Golds = CDManager.Data<CityInfoTable>().GetCityInitialGold(1);
        PlayerNeedSave = true;
        return true;
    }

    // What is selected
    public static int PlayerSelectedWorld
    {
        // 0 means nothing was selected in this session, so the city of the last visit is used.
        get => _playerSelectedWorld != 0 ? _playerSelectedWorld : GetLastActiveCity();
        set
        {
            _playerSelectedWorld = value;
            // An event map becomes the selection but is never stored as the last city, so a later
            // session falls back to a real city.
            if (SaveDataRef is not { } save || value == save.LastActiveCity || CheckIsActivityWorld(value))
                return;
            MakeWorldInfoIfNull(value);
            save.LastActiveCity = value;
            PlayerNeedSave = true;
        }
    }

    /// <summary>
    /// A level that the selected city does not have is ignored and the old one stays, so the city
    /// has to be selected first.
    /// </summary>
    public static int PlayerSelectedLevel
    {
        get => _playerSelectedLevel;
        set
        {
            if (IsVaildLevel(value))
                _playerSelectedLevel = value;
        }
    }

    /// <summary>The level that the next start plays.</summary>
    public static LevelInfo? LevelInfo
    {
        // A level set by hand wins until it is set to null. Otherwise the selection decides, and
        // if that leads to no level, reading this property moves PlayerSelectedLevel to the
        // highest one to start and tries again; the result may still be null.
        get
        {
            if ((_levelInfo ?? NextLevel()) is { } level)
                return level;
            PlayerSelectedLevel = PlayerCanSelectedMaxLevel(PlayerSelectedWorld, false);
            return NextLevel();
        }
        set => _levelInfo = value;
    }

    static LevelInfo? NextLevel()
    {
        var world = PlayerSelectedWorld;
        // The status serves as the difficulty, and anything above 3 counts as 3, so a level passed
        // completely can be played again. Event maps use 0.
        var difficulty = CheckIsActivityWorld(world) ? 0 : Math.Min(3, PlayerLevelInfoByCity(world, PlayerSelectedLevel));
        return GetLevelInfoFromCityLevel(world, PlayerSelectedLevel, difficulty);
    }

    /// <summary>The restaurant of that level.</summary>
    public static int LevelRegion => LevelInfo?.region ?? 0;

    public static bool IsVaildLevel(int level) => LevelTable.CityLevelInfos.TryGetValue(PlayerSelectedWorld, out var levels) && levels.ContainsKey(level);

    public static LevelInfo? GetLevelInfoFromCityLevel(int city, int level, int subLvl) =>
        LevelTable.GetLevelInfo(LevelTable.MakeLevelID(GetRegionId(city, level), level, subLvl, ERefreshType.ERT_INVALID));

    public static int GetRegionId(int cityId, int level) => LevelTable.GetRestaurantFromMainLevel(cityId, level);

    /// <summary>The highest level to start: one that still has stars to win, or with canMaxLevel any that is open.</summary>
    public static int PlayerCanSelectedMaxLevel(int cityId, bool canMaxLevel)
    {
        if (SaveDataRef is null)
            return -1;
        var city = Selected(cityId);
        var locked = RemoteConfigManager.Instance.GetLockLevelId().LevelId;
        // Searches downwards, so the first hit is the highest. With statuses 4, 4, 0 the answer is
        // 2 with canMaxLevel and 0 without. The remote lock, where -1 means none, is checked only
        // without canMaxLevel.
        for (var level = PlayerMaxLevel(city); level >= 1; level--)
        {
            var status = PlayerLevelInfoByCity(city, level);
            if (canMaxLevel ? status > 0 : status is >= 1 and <= 3 && (locked == -1 || LevelTable.GetLevelID(city, level, status) < locked))
                return level;
        }
        return 0;
    }

    public static int GetMaxCanSelectLevelID()
    {
        var level = PlayerCanSelectedMaxLevel(-1, false);
        return LevelTable.GetLevelID(PlayerSelectedWorld, level, PlayerLevelInfoByCity(PlayerSelectedWorld, level));
    }

    // The status of levels
    public static int PlayerLevelInfo(int Level)
    {
        if (SaveDataRef is null)
            return -1;
        return CheckIsActivityWorld(PlayerSelectedWorld) ? 1 : StatusOf(PlayerSelectedWorld, Level) ?? -1;
    }

    public static int GetCityLevelStatus(int level) => PlayerLevelInfo(level);
    /// <summary>
    /// Unlike PlayerLevelInfo, a level not in sight gives 0 here, the same as a locked one; -1 is
    /// only for numbers below 1.
    /// </summary>
    public static int PlayerLevelInfoByCity(int cityId, int level) => level < 1 ? -1 : StatusOf(cityId, level) ?? 0;
    /// <summary>
    /// The list is the record's own, but for an unknown city it is a new empty one, and anything
    /// written to that is lost.
    /// </summary>
    public static List<int> GetLevels(int cityId) => CityInfo(cityId)?.Levels ?? [];
    public static int GetLevelsCount(int cityId) => GetLevels(cityId).Count;
    public static int PlayerMaxLevel(int cityId) => GetLevelsCount(Selected(cityId));
    public static void AddNewLevels(int cityId, int status) => WriteLater(_ => CityInfo(cityId), city => city.Levels.Add(status));

    /// <summary>
    /// Levels count from 1 and the list from 0; null means the level has no entry.
    /// </summary>
    static int? StatusOf(int cityId, int level) => CityInfo(cityId)?.Levels is { } levels && level >= 1 && level <= levels.Count ? levels[level - 1] : null;

    /// <summary>A status rises by one step at a time, unless it is forced.</summary>
    public static void PlayerLevelInfo(int Level, int Status, bool IsForce)
    {
        var cityId = PlayerSelectedWorld;
        if (StatusOf(cityId, Level) is null)
            return;
        PlayerNeedSave = true;
        if (Status is < 0 or > (int)ELevelStatus.LS_Passed3)
            return;
        SetStatus(cityId, Level, Status, IsForce);
        if (!IsForce)
            Global.FBPFmanager?.UpPlayerStatistics();
        NewLevelUsable(cityId);
    }

    /// <summary>
    /// The level must have an entry, which both callers check. From status 1 only 2 is accepted:
    /// repeating 1 or jumping to 3 changes nothing unless forced.
    /// </summary>
    static void SetStatus(int cityId, int level, int status, bool force)
    {
        var levels = GetLevels(cityId);
        if (force || status == levels[level - 1] + 1)
            levels[level - 1] = status;
    }

    /// <summary>Opens the level behind the highest one passed.</summary>
    public static void NewLevelUsable(int cityId)
    {
        var city = Selected(cityId);
        var passed = PlayerPassedMaxLevel(city);
        // If 10 levels are in sight and all are passed, level 11 has no entry yet and nothing
        // happens. UnlockNewLevels therefore calls this again after adding levels.
        if (passed < 0 || passed >= LevelsIn(city) || passed >= GetLevelsCount(city))
            return;
        SetStatus(city, passed + 1, (int)ELevelStatus.LS_Usable, force: false);
        PlayerNeedSave = true;
    }

    public static void UnlockNewLevels(int newLevel) => UnlockNewLevels(newLevel, PlayerSelectedWorld);

    /// <summary>Brings levels into sight, still locked.</summary>
    public static void UnlockNewLevels(int newLevel, int cityId)
    {
        Log.Info("UnlockNewLevels " + newLevel);
        if (CityInfo(cityId)?.Levels is not { } levels || levels.Count >= newLevel)
            return;
        // New entries are 0, which is locked. A city with 10 levels and newLevel 20 gets ten more;
        // a smaller number never removes any.
        levels.AddRange(new int[newLevel - levels.Count]);
        NewLevelUsable(cityId);
        Save();
    }

    public static void UnlockNewWatchMaxLevels(int cityId)
    {
        var city = Selected(cityId);
        // The lower bound also absorbs the -1 of PlayerCanWatchMaxLevel, and the table's count has
        // the last word: a city with 8 levels gets 8, an unknown one none.
        UnlockNewLevels(Math.Min(LevelsIn(city), Math.Max(FirstLevels, PlayerCanWatchMaxLevel(city))), city);
    }

    /// <summary>How many levels the city's keys bring into sight, in tens.</summary>
    public static int PlayerCanWatchMaxLevel(int cityId)
    {
        var city = Selected(cityId);
        if (SaveDataRef is null || !LevelTable.CityLevelInfos.TryGetValue(city, out var table))
            return -1;
        var keys = PlayerKeysInCity(city);
        var all = table.Count;
        if (keys == LevelTable.GetCurrentCityMaxKey(city))
            return Math.Max(FirstLevels, all);

        var highest = 0;
        foreach (var (main, levels) in table)
        {
            // Only the first entry of a level is asked for its keys, and levels that need none do
            // not count as reached.
            if (main > highest && levels[0].goldCardsNeeded is > 0 and var needed && keys >= needed)
                highest = main;
        }
        // If level 23 is the highest reached, 30 levels come into sight, and level 30 brings 40,
        // but no more than the city has.
        return Math.Max(FirstLevels, Math.Min(all, (highest / 10 * 10) + 10));
    }
}
