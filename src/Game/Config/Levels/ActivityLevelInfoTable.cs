namespace Tobrellan.Game.ConfigureTable;

/// <summary>The levels of the event maps. The registry merges them into the table of city levels, where the game looks them up.</summary>
public sealed class ActivityLevelInfoTable : LevelTable
{
    public const int MainLevelMask = 10;
    public const int RestaurantMask = 10000;
    public const int TableMask = 11000000;

    public List<LevelInfo> ActivityLevelInfo { get => Rows; set => Rows = value; }

    public override LevelInfo? GetLevelInfo(int ID) => LevelInfos.GetValueOrDefault(ID);

    /// <summary>Sub-levels count from 0 here.</summary>
    public override LevelInfo GetLevelInfo(int City, int Level, int SubLevel)
    {
        var level = CityLevelInfos[City][Level][SubLevel];
        level.levelType = (int)LevelType.LT_ActivityMap;
        return level;
    }

    public List<int>? GetLevelNextID(int City, int Level, int SubLevel) => GetLevelInfo(City, Level, SubLevel).nextId;

    public int MakeLevelID(int IntRestaurant, int IntMainLevel, int IntLv, ERefreshType AType = ERefreshType.ERT_INVALID) =>
        TableMask + (IntRestaurant % 1000 * 1000) + IntMainLevel;

    public int GetCityID(int regionId) => RegionLevelInfos.TryGetValue(regionId, out var levels) ? levels[0].cityId : 1;
}
