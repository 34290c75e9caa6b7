/*
 * Files the levels of a borrowed-restaurant event by id and by region, and stamps them with the
 * kind given by the subclass. The stamp is set by the two shop lookups, so a row taken straight
 * from LevelInfos may not have it yet.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>Levels of an event that borrows restaurants ("shops") of the cities.</summary>
public abstract class ShopLevelTable(LevelType type) : ConfigTable<LevelInfo>
{
    public Dictionary<int, LevelInfo> LevelInfos { get; set; } = [];
    public Dictionary<int, List<LevelInfo>> _restaurantLevelInfo { get; set; } = [];

    public override void MakeDirectory()
    {
        LevelInfos.Clear();
        Index(LevelInfos, Rows, level => level.id, Repeats.Fail);
        foreach (var level in Rows)
        {
            if (!_restaurantLevelInfo.TryGetValue(level.region, out var levels))
                _restaurantLevelInfo[level.region] = levels = [];
            levels.Add(level);
        }
    }

    public LevelInfo? GetLevelByShopTypeAndLevelIndex(int shopType, int levelIndex)
    {
        // Matches the level's lvl, not its place in the list; an unknown shop gives null.
        var level = _restaurantLevelInfo.GetValueOrDefault(shopType)?.Find(level => level.lvl == levelIndex);
        if (level is not null)
            level.levelType = (int)type;
        return level;
    }

    public List<LevelInfo>? GetLevelsByShopType(int shopType)
    {
        var levels = _restaurantLevelInfo.GetValueOrDefault(shopType);
        // An unknown shop skips the loop and returns null. Otherwise the caller gets the table's
        // own list.
        foreach (var level in levels ?? [])
            level.levelType = (int)type;
        return levels;
    }
}
