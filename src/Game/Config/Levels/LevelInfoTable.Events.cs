namespace Tobrellan.Game.ConfigureTable;

// Event maps: chains of levels, branches, checkpoints.
public sealed partial class LevelInfoTable
{
    /// <summary>Levels of a city or one of its restaurants (-1: all) that are played once.</summary>
    public List<LevelInfo> GetNormalLevelList(int city, int region) =>
        MainLevels(city, level => level.repeatMission == 0 && (region == -1 || level.region == region));

    /// <summary>Levels that may be repeated, of one difficulty group (-1: all).</summary>
    public List<LevelInfo> GetRepeatLevelList(int city, int diff, int region) =>
        MainLevels(city, level => level.repeatMission == 1 && (region == -1 || level.region == region) && (diff == -1 || level.diffControl == diff));

    public List<LevelInfo> GetRepeatLevelList(int city, int region) => GetRepeatLevelList(city, -1, region);

    List<LevelInfo> MainLevels(int city, Predicate<LevelInfo> fits)
    {
        var levels = new List<LevelInfo>();
        foreach (var rows in CityLevelInfos.GetValueOrDefault(city)?.Values ?? Enumerable.Empty<List<LevelInfo>>())
        {
            rows[0].levelType = (int)(city >= firstEventMap ? LevelType.LT_ActivityMap : LevelType.LT_Normal);
            if (fits(rows[0]))
                levels.Add(rows[0]);
        }
        return levels;
    }

    public int GetActivityRestaurantMaxNormalLevel(int city, int restaurantId) => GetNormalLevelList(city, restaurantId).Select(level => level.lvl).DefaultIfEmpty().Max();
    public int GetActivityRestaurantMinNormalLevel(int city, int restaurantId) => GetNormalLevelList(city, restaurantId).Select(level => level.lvl).DefaultIfEmpty().Min();

    // Of a main level
    public int GetGeneralReward(int city, int level) => GetLevelInfo(city, level, 0).generalReward;
    public bool CheckIsRepeatLevel(int city, int level) => GetLevelInfo(city, level, 0).repeatMission == 1;
    public int GetTreasureLevelIDs(int City, int level) => GetLevelInfo(City, level, 0).treasureId;
    public int GetCheckPointReward(int City, int level) => GetLevelInfo(City, level, 0).checkPointReward;
    public bool CheckLevelIsCheckPoint(int city, int level) => level != 1 && GetLevelInfo(city, level, 0).checkPoint;

    /// <summary>Levels that follow, in order; an unknown id leaves a gap.</summary>
    public List<LevelInfo?> GetNextLevelInfo(LevelInfo info) => info.nextId is { } next ? [.. next.Select(GetLevelInfo)] : [];

    public List<LevelInfo?> GetNextLevelInfo(int City, int Level, int SubLevel) => GetNextLevelInfo(GetLevelInfo(City, Level, SubLevel));

    /// <summary>The chain that starts with an id and takes the first way everywhere. Ends at unknown ids and before a level comes twice.</summary>
    IEnumerable<LevelInfo> Chain(int id)
    {
        var walked = new HashSet<int>();
        while (walked.Add(id) && GetLevelInfo(id) is { } level)
        {
            yield return level;
            if (level.nextId is not [var next, ..])
                yield break;
            id = next;
        }
    }

    /// <summary>Notes the levels beside the main way of every event map.</summary>
    public void InitBranchLevelsList()
    {
        foreach (var (city, levels) in CityLevelInfos)
        {
            if (city < firstEventMap || !BranchLevelsDic.TryAdd(city, []))
                continue;
            foreach (var rows in levels.Values)
                if (rows[0].nextId is [_, var branch, ..])
                    foreach (var level in Chain(branch))
                        BranchLevelsDic[city][level.lvl] = level;
        }
    }

    public bool CheckIsBranchLevel(int City, int Level) => BranchLevelsDic.TryGetValue(City, out var levels) && levels.ContainsKey(Level);

    /// <summary>Main levels where the way forks, of a restaurant or of all (-1).</summary>
    public List<int> GetActivityRestaurantBranchPointLevels(int city, int restaurantId)
    {
        var forks = new List<int>();
        if (CityLevelInfos.TryGetValue(city, out var levels))
            foreach (var (main, rows) in levels)
                if (rows[0].nextId is [_, _, ..] && (restaurantId == -1 || rows[0].region == restaurantId))
                    forks.Add(main);
        return forks;
    }

    /// <summary>A checkpoint and all levels up to the next one, on all ways, by main level.</summary>
    public List<LevelInfo> GetLevelCheckPointAreaList(int city, int level)
    {
        var area = new List<LevelInfo>();
        if (!CommonDefine.Common.CheckIsActivityWorld(city) || FirstRow(city, level) is not { } start)
            return area;
        if (!start.checkPoint)
        {
            Log.Error($"Level {level} of the challenge is no checkpoint");
            return area;
        }

        area.Add(start);
        foreach (var way in start.nextId ?? [])
            foreach (var next in Chain(way))
            {
                area.Add(next);
                if (next.checkPoint)
                    break;
            }
        return [.. area.OrderBy(found => found.lvl)];
    }

    public int GetActivityRestaurantMaxMainLevel(int city, int restaurantId)
    {
        if (GetActivityRestaurantBranchPointLevels(city, restaurantId) is [.., var fork])
        {
            var onTheWay = GetLevelCheckPointAreaList(city, fork).FindAll(level => !CheckIsBranchLevel(city, level.lvl));
            if (onTheWay.Count > 0)
                return onTheWay.Max(level => level.lvl);
        }
        return GetActivityRestaurantMaxNormalLevel(city, restaurantId);
    }
}
