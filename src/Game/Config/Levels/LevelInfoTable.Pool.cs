namespace Tobrellan.Game.ConfigureTable;

// Levels for events that everybody plays in the same order.
public sealed partial class LevelInfoTable
{
    const int worthPlaying = 20;   // percent of tries that fail

    /// <summary>The same seed gives the same levels, from easy to hard.</summary>
    public List<LevelInfo> TournamentEventLevels(int minRegion, int maxRegion, int levelCountPerRegion, int randomSeed)
    {
        var pool = CreateTournamentLevelPool(minRegion, maxRegion, levelCountPerRegion, randomSeed);
        pool = SortLevelPoolByFailureRate(pool);
        FixLevelPool(pool);
        FixFirstLevel(pool, maxRegion);
        return pool;
    }

    public List<LevelInfo> CreateTournamentLevelPool(int minRegion, int maxRegion, int levelCountPerRegion, int randomSeed)
    {
        var random = Rand.New(randomSeed);
        var pool = new List<LevelInfo>();
        for (var region = minRegion; region <= maxRegion; region++)
        {
            var candidates = RegionLevelInfos[region].FindAll(level => level.failureRate > worthPlaying);
            if (levelCountPerRegion >= candidates.Count)
            {
                pool.AddRange(candidates);
                continue;
            }
            for (var drawn = 0; drawn < levelCountPerRegion; drawn++)
            {
                var index = random.Int(0, candidates.Count);
                pool.Add(candidates[index]);
                candidates.RemoveAt(index);
            }
        }
        return pool;
    }

    public List<LevelInfo> SortLevelPoolByFailureRate(List<LevelInfo> levelPool) =>
        [.. levelPool.Where(level => level.failureRate > worthPlaying).OrderBy(level => level.failureRate)];

    /// <summary>Parts neighbours of the same restaurant, and makes every fifth level a good deal harder, as far as the pool allows.</summary>
    public void FixLevelPool(List<LevelInfo> levelPool)
    {
        for (var i = 1; i < levelPool.Count; i++)
        {
            var before = levelPool[i - 1];
            var hard = i % 5 == 0;
            if (!hard && levelPool[i].region != before.region)
                continue;

            var better = levelPool.FindIndex(i + 1, level => level.region != before.region && (!hard || level.failureRate >= before.failureRate + 15));
            if (better < 0)
                continue;
            var level = levelPool[better];
            levelPool.RemoveAt(better);
            levelPool.Insert(i, level);
        }
    }

    /// <summary>Begins with a level of the restaurant that pays a diamond.</summary>
    public void FixFirstLevel(List<LevelInfo> levelPool, int region)
    {
        if (levelPool.Count == 0 || levelPool[0].region == region)
            return;
        var first = RegionLevelInfos[region].Where(level => level.rewards is { diamond: > 0 } && level.failureRate > worthPlaying).MinBy(level => level.failureRate);
        if (first is not null)
            levelPool.Insert(0, first);
    }
}
