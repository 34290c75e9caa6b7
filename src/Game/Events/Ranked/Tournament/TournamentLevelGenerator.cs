/*
 * Builds the tournament's row of levels from a seed, the newest restaurant allowed and the levels
 * of each restaurant. The constructor does all of it: it selects, draws, shuffles, sorts by
 * failure rate, sets the first level and then spreads restaurants, leaps and challenges.
 * GenerateLevel afterwards only looks up a place and clones what stands there. All steps draw from
 * the one _random, so a draw added, dropped or moved changes every later one. MergeLevelPool and
 * RandomHardLevel take no part in this and work on the lists they are given.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// The levels of a tournament in their order: hard ones of known restaurants, harder and harder, with a challenge at every
/// sixth place. The same seed gives the same row of levels in every process, so only the place in it is stored.
/// </summary>
public sealed partial class TournamentLevelGenerator
{
    public const int MinRegion = 5;
    public const int MaxRegion = 61;
    public const int MinLevelFailureRate = 45;
    public const int MinRegionLevel = 20;
    public const int HardLevelPerRegion = 10;
    public const int HardLevelInterval = 4;
    public const int HardLevelFailureRateIncrease = 20;
    public const int ChallengeLevelInterval = 6;
    public const int ChallengeLevelTimeMin = 90;
    public const int ChallengeLevelTimeIncrease = 10;
    public const int ChallengeLevelTimeMax = 300;

    const int MostForEachRegion = 30;
    const int RecentRegions = 4;

    readonly Dice _random;
    readonly int _minRegion = MinRegion;
    readonly int _maxRegion;
    readonly Dictionary<int, List<LevelInfo>> _regionLevelDict;

    /// <summary>
    /// Apart from the challenges, these are the table's own objects, so nothing may change them in
    /// place.
    /// </summary>
    List<LevelInfo> _levelPool = [];
    List<LevelInfo> _hardLevelPool = [];

    public TournamentLevelGenerator(int randomSeed, int maxRegion, Dictionary<int, List<LevelInfo>> regionLevelDict)
    {
        (_random, _maxRegion, _regionLevelDict) = (Rand.New(randomSeed), maxRegion, regionLevelDict);
        CreateLevelPool();
    }

    /// <summary>
    /// Places from here on go round the hard levels. With 200 levels and 40 hard ones, place 245
    /// gives hard level 45 % 40 = 5.
    /// </summary>
    public int Count => _levelPool.Count;

    /// <summary>
    /// Five levels for one point and a challenge for three make 8 points in 6 places. A score of 19
    /// is 2 * 6 places and 3 more, so place 15.
    /// </summary>
    public static int ComputePoolIdxFromScore(int score) => (score % 8) + (score / 8 * 6);
    /// <summary>
    /// The first challenge has count 1 and lasts 100 seconds, the fourth 130. From count 21 on it
    /// stays at 300.
    /// </summary>
    public static int CalculateChallengeLevelTime(int challengeLevelCount) => Math.Min(ChallengeLevelTimeMin + (ChallengeLevelTimeIncrease * challengeLevelCount), ChallengeLevelTimeMax);
    public static bool IsChallengeLevel(LevelInfo levelInfo) => levelInfo.goals.time > 0;

    /// <summary>Whether it is one of the hard levels themselves; a copy is not.</summary>
    public bool IsHardLevel(LevelInfo levelInfo) => _hardLevelPool.Exists(hard => ReferenceEquals(hard, levelInfo));

    /// <summary>A copy of its own for each call. Null while there is no pool.</summary>
    public LevelInfo? GenerateLevel(int level) =>
        _levelPool.Count == 0 ? null : FixLevelInfo(level < _levelPool.Count ? _levelPool[level] : _hardLevelPool[(level - _levelPool.Count) % _hardLevelPool.Count]);

    public LevelInfo FixLevelInfo(LevelInfo levelInfo)
    {
        var copy = LevelInfo.DeepClone(levelInfo);
        // Asks about the level passed in and not the copy, because IsHardLevel compares references
        // and would not find a copy.
        copy.rewards.diamond = IsChallengeLevel(levelInfo) || IsHardLevel(levelInfo) ? 1 : 0;
        return copy;
    }

    // Which levels

    // The draws come in this order for ever, or stored places would point to other levels.
    void CreateLevelPool()
    {
        // On failure both pools stay empty, and GenerateLevel gives null.
        if (!CreateTournamentLevelPool())
        {
            Log.Warn($"There are too few hard levels for a tournament up to restaurant {_maxRegion}, so it has none");
            return;
        }
        // The sort below does not undo this. OrderBy keeps equal levels in the order it finds
        // them, so the shuffle decides among levels of the same failure rate.
        ShuffleLevelPool();
        ShuffleHardLevelPool();
        SortLevelPool();
        FixFirstLevel();
        FixLevelPool();
    }

    bool CreateTournamentLevelPool()
    {
        var selection = SelectLevels(MinLevelFailureRate, MinRegionLevel);
        var regionCount = _maxRegion - _minRegion + 1;
        // A newest restaurant of 4 gives a count of 0, and fewer than ten fitting levels are not
        // enough either.
        if (regionCount < 1 || selection.Count < HardLevelPerRegion)
            return false;
        // A city's first restaurant has few, so after it the others' have to do.
        var hardLevelCount = Math.Min(regionCount * HardLevelPerRegion, selection.Count);
        // The selection has the highest failure rate first, so its head holds the hardest levels:
        // up to 30 of them for three restaurants.
        _hardLevelPool = selection[..hardLevelCount];
        // A list of its own, as the two pools are shuffled and changed apart from each other.
        _levelPool = [.. _hardLevelPool];
        selection.RemoveRange(0, hardLevelCount);
        // The limit grows with the square of the count: three restaurants allow 30 * 3 * 3 = 270
        // draws. A drawn level leaves the selection, so none is drawn twice.
        for (var left = MostForEachRegion * regionCount * regionCount; left > 0 && selection.Count > 0; left--)
        {
            var drawn = _random.Int(0, selection.Count);
            _levelPool.Add(selection[drawn]);
            selection.RemoveAt(drawn);
        }
        return true;
    }

    List<LevelInfo> SelectLevels(int minFailRate, int minRegionLevel)
    {
        var selection = new List<LevelInfo>();
        for (var region = _minRegion; region <= _maxRegion; region++)
            selection.AddRange(LevelsOf(region).Where(level => level.failureRate > minFailRate && level.lvl > minRegionLevel));
        // A stable sort leaves equal levels in the order of the table, so the same draw by index
        // hits the same level each time.
        return [.. selection.OrderByDescending(static level => level.failureRate)];
    }

    /// <summary>
    /// A restaurant without an entry gives an empty list, so the callers need no check.
    /// </summary>
    List<LevelInfo> LevelsOf(int region) => _regionLevelDict.GetValueOrDefault(region) ?? [];

    public void SortLevelPool() => _levelPool = [.. _levelPool.Where(static level => level.failureRate > MinLevelFailureRate).OrderBy(static level => level.failureRate)];

    public void ShuffleLevelPool() => Shuffle(_levelPool, _random);
    public void ShuffleHardLevelPool() => Shuffle(_hardLevelPool, _random);

    public static void Shuffle<T>(List<T> list, Dice random)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            // Each place swaps with itself or a later one. That takes one draw for each place but
            // the last, so 9 for a list of 10.
            var other = random.Int(i, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    // In which order

    /// <summary>It begins with the easiest level of the newest restaurant that pays a diamond.</summary>
    public void FixFirstLevel()
    {
        if (_levelPool is not [var first, ..] || first.region == _maxRegion)
            return;
        // The level is inserted, so the others move back by one before FixLevelPool counts its
        // places.
        if (LevelsOf(_maxRegion).Where(static level => level is { rewards.diamond: > 0, failureRate: > MinLevelFailureRate }).MinBy(static level => level.failureRate) is { } easiest)
            _levelPool.Insert(0, easiest);
    }

    public void FixLevelPool() => FixLevelPool(_levelPool);

    /// <summary>Restaurants alternate, every fourth level is a leap, and every sixth a challenge.</summary>
    internal void FixLevelPool(List<LevelInfo> pool)
    {
        if (pool.Count == 0)
            return;
        var recent = new Queue<int>([pool[0].region]);
        // Count is read again on each pass, because every challenge makes the row longer.
        for (var i = 1; i < pool.Count; i++)
        {
            // Checked before the leap, so place 12, which divides by both 4 and 6, gets a
            // challenge.
            if (i % ChallengeLevelInterval == 0)
            {
                var region = _random.Int(_minRegion, _maxRegion);
                // Without a challenge the level already at this place stays there.
                if (CreateChallengeLevel(region, CalculateChallengeLevelTime(i / ChallengeLevelInterval)) is { } challenge)
                    pool.Insert(i, challenge);
                Remember(region);
                continue;
            }
            var (here, before, isLeap) = (pool[i], pool[i - 1], i % HardLevelInterval == 0);
            if (!isLeap && !recent.Contains(here.region))
                continue;
            // Looks first for a restaurant that has not been seen lately, and then settles for one
            // that differs from the level before.
            var better = FindLater(level => !recent.Contains(level.region));
            if (better < 0)
                better = FindLater(level => level.region != before.region);
            if (better >= 0)
            {
                var moved = pool[better];
                // The found place lies behind i, so taking the level out does not shift i.
                pool.RemoveAt(better);
                pool.Insert(i, moved);
                Remember(moved.region);
            }
            Remember(here.region);

            int FindLater(Predicate<LevelInfo> fits)
            {
                for (var later = i + 1; later < pool.Count; later++)
                {
                    // A leap needs 20 more than the level before, so after 50 it takes 70 or
                    // higher. The last level of the row passes without that, so a leap is not
                    // given up for lack of a harder one.
                    if (fits(pool[later]) && (!isLeap || later == pool.Count - 1 || pool[later].failureRate >= before.failureRate + HardLevelFailureRateIncrease))
                        return later;
                }
                return -1;
            }
        }

        void Remember(int region)
        {
            // The oldest goes only when five are held, so the queue grows to five and stays there.
            if (recent.Count > RecentRegions)
                recent.Dequeue();
            recent.Enqueue(region);
        }
    }

    /// <summary>Won by serving for so long without losing a guest, throwing food away or burning any. A restaurant without hard levels passes it on.</summary>
    LevelInfo? CreateChallengeLevel(int region, int seconds)
    {
        // At least 1, since the count is also the divisor below.
        var count = Math.Max(1, _maxRegion - _minRegion + 1);
        for (var step = 0; step < count; step++)
        {
            // Starts at the given restaurant and goes round. With restaurants 5 to 8 and a start
            // at 7, the order is 7, 8, 5, 6.
            var hardest = LevelsOf(_minRegion + ((region - _minRegion + step) % count)).Where(static level => level.lvl > MinRegionLevel).MaxBy(static level => level.failureRate);
            if (hardest is null)
                continue;
            // Goals and limits are rewritten below, which must not reach the table's own level.
            var level = LevelInfo.DeepClone(hardest);
            (level.goals.combo, level.goals.dishes, level.goals.gold, level.goals.likes, level.goals.rainbowHeart, level.goals.time) = (0, 0, 0, 0, 0, seconds);
            (level.limits.noAwayVistors, level.limits.noTrash, level.limits.noBurn, level.limits.timer) = (true, true, true, 0);
            level.orders.fixedOrders?.Clear();
            return level;
        }
        return null;
    }

    // Offered to others who order levels

    /// <summary>Puts one of the hard levels at every fourth place instead, and the rest at the end.</summary>
    public void MergeLevelPool(List<LevelInfo> levelPool, List<LevelInfo> hardLevelPool)
    {
        for (var i = 1; i < levelPool.Count; i++)
        {
            var before = levelPool[i - 1].region;
            // Places count from 0 here, so 3, 7 and 11 get a hard level. Each one used leaves
            // hardLevelPool, and so only the rest is added at the end.
            if ((i + 1) % HardLevelInterval == 0)
            {
                if (RandomHardLevel(hardLevelPool, before) is { } hard)
                    levelPool.Insert(i, hard);
            }
            else if (levelPool[i].region == before && levelPool.FindIndex(i + 1, level => level.region != before) is > 0 and var other)
            {
                // Reached only if a later level of another restaurant exists. If all the rest
                // share this one, the order stays.
                var moved = levelPool[other];
                levelPool.RemoveAt(other);
                levelPool.Insert(i, moved);
            }
        }
        levelPool.AddRange(hardLevelPool);
    }

    public static LevelInfo? RandomHardLevel(List<LevelInfo> hardLevelPool, int region)
    {
        if (hardLevelPool.Count == 0)
            return null;
        // If all of them belong to the restaurant to be avoided, the last one is taken. Removing
        // it keeps it from being handed out again.
        var found = hardLevelPool.Find(level => level.region != region) ?? hardLevelPool[^1];
        hardLevelPool.Remove(found);
        return found;
    }

    public void LogLevelPool() => Log.Info($"Levels of the tournament: {_levelPool.Count}\n" +
        string.Join('\n', _levelPool.Select(static level => $"level {level.id}, restaurant {level.region}, difficulty {level.failureRate}, time {level.goals.time}")));
}
