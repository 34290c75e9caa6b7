/*
 * Answers questions about a city from CityLevelInfos, which leads from city to main level to the
 * rows of its sub-levels. The first row of a main level speaks for all of them on restaurant,
 * section and keys. Sections are worked out anew on each call, and the methods that count upwards
 * from 1 need main levels without gaps. The counts of what is left, and of tickets, also depend on
 * the player's progress.
 */
namespace Tobrellan.Game.ConfigureTable;

// How a city is made up: restaurants, sections, keys, tickets.
public sealed partial class LevelInfoTable
{
    /// <summary>All rows of a city, sub-levels included.</summary>
    public int GetMaxLevelCount(int City) => LevelInfos.Values.Count(level => level.cityId == City);

    /// <summary>
    /// Null for an unknown city or main level, which callers turn into their own default.
    /// </summary>
    LevelInfo? FirstRow(int city, int mainLevel) =>
        CityLevelInfos.TryGetValue(city, out var levels) && levels.TryGetValue(mainLevel, out var rows) ? rows[0] : null;

    // Restaurants
    public int GetRestaurantFromMainLevel(int City, int MainLevel) => FirstRow(City, MainLevel)?.region ?? -1;
    public int GetFirstRestaurant(int City) => GetRestaurantFromMainLevel(City, 1);
    public int GetCityIdByRegionId(int regionId) => First(level => level.region == regionId, level => level.cityId, -1);
    public bool IsFirstLevelInRestaurant(int levelId) => firstRestaurantLevelDic.ContainsValue(levelId);

    /// <summary>How many main levels a restaurant has. With only one, <paramref name="end"/> stays 0.</summary>
    public int GetBeginAndEndLevelFromRestaurant(int City, int restaurant, out int begin, out int end)
    {
        // The first match sets begin and each later one overwrites end, so the main levels must
        // come in ascending order. Levels 31 to 60 give 31, 60 and a count of 30.
        begin = end = 0;
        if (CityLevelInfos.TryGetValue(City, out var levels))
            foreach (var rows in levels.Values)
            {
                if (rows[0].region != restaurant)
                    continue;
                if (begin == 0)
                    begin = rows[0].lvl;
                else
                    end = rows[0].lvl;
            }
        return end - begin + 1;
    }

    /// <summary>The main levels that begin a section.</summary>
    public List<int>? GetSection(int City)
    {
        if (!CityLevelInfos.TryGetValue(City, out var levels))
            return null;

        var starts = new List<int>();
        // No group yet, so that main level 1 opens the first section. Groups 1 1 2 2 3 give the
        // starts 1, 3 and 5.
        var group = -1;
        for (var main = 1; main <= levels.Count; main++)
            if (levels[main][0].grindGroup != group)
            {
                starts.Add(main);
                group = levels[main][0].grindGroup;
            }
        return starts;
    }

    /// <summary>From 1; -1 when there is none.</summary>
    public int GetSectionFromLevel(int City, int Level)
    {
        // The last start not above the level wins: with starts 1, 3 and 5, level 4 finds index 1
        // and thus section 2.
        var section = GetSection(City)?.FindLastIndex(start => start <= Level) ?? -1;
        return section < 0 ? -1 : section + 1;
    }

    public void GetSectionBeginAndEnd(int City, int Section, out int Begin, out int End)
    {
        // Both stay 0 for an unknown city.
        Begin = End = 0;
        if (GetSection(City) is not { } starts)
            return;
        // Section must lie between 1 and the number of starts. With starts 1, 3 and 5, section 2
        // runs from 3 to 4, and section 3 to the city's last main level.
        Begin = Section == 1 ? 1 : starts[Section - 1];
        End = Section >= starts.Count ? GetMaxLevelInCity(City) : starts[Section] - 1;
    }

    /// <summary>The first main level and every later one that asks for keys.</summary>
    public List<int>? GetSectionByGoldCard(int City)
    {
        if (!CityLevelInfos.TryGetValue(City, out var levels))
            return null;
        var starts = new List<int>();
        for (var main = 1; main <= levels.Count; main++)
            if (main == 1 || levels[main][0].goldCardsNeeded > 0)
                starts.Add(main);
        return starts;
    }

    // Keys and tickets: each main level has one of both.
    public int GetCurrenLevelMaxKeys(int City, int level) => CityLevelInfos.TryGetValue(City, out var levels) ? Math.Clamp(level, 1, levels.Count) : -1;
    public int GetCurrentCityMaxKey(int City) => CityLevelInfos.TryGetValue(City, out var levels) ? levels.Count : -1;
    public int GetCurrenLevelMaxTickets(int level) => GetCurrenLevelMaxKeys(PlayerRuntimeData.PlayerSelectedWorld, level);

    /// <summary>Every earlier city counts 90.</summary>
    public int GetMaxTickets()
    {
        // Adds up the main levels that each city with a smaller number really has, then the
        // player's own level in this city, held within its range. Cities of 40 and 60 before level
        // 25 give 125.
        var city = PlayerRuntimeData.CanSelectWorld();
        var before = CityLevelInfos.Where(other => other.Key < city).Sum(other => other.Value.Count);
        return before + GetCurrenLevelMaxKeys(city, PlayerRuntimeData.PlayerMaxLevel(city));
    }

    /// <summary>Main levels of the selected city that still have a key to give.</summary>
    public int GetLeftKeyCount(int maxLevel) => CountLeft(maxLevel, (city, main, sub) => GetRewardGoldenCard(city, main, sub) >= 1);

    public int GetLeftTicketCount(int maxLevel) => CountLeft(maxLevel, (city, main, sub) => GetRewardStar(city, main, sub) >= 1);

    /// <summary>
    /// Starts at the sub-level the player's status names, at least 1; a status above 3 leaves
    /// nothing to count.
    /// </summary>
    static int CountLeft(int maxLevel, Func<int, int, int, bool> pays)
    {
        var city = PlayerRuntimeData.PlayerSelectedWorld;
        var left = 0;
        for (var main = 1; main <= maxLevel; main++)
            for (var sub = Math.Max(1, PlayerRuntimeData.GetCityLevelStatus(city, main)); sub <= 3; sub++)
                if (pays(city, main, sub))
                {
                    left++;
                    // One paying sub-level is enough, so a main level counts once.
                    break;
                }
        return left;
    }

    /// <summary>The next main level that asks for keys, how many, and how many did so up to here.</summary>
    public void GetNextLevelNeedfulGoldenCardsAndLevel(int City, int Level, out int OutGoldenCards, out int OutLevel, out int Index)
    {
        // All three are 0 when Level lies beyond the city and no earlier main level asks for keys.
        OutGoldenCards = OutLevel = Index = 0;
        var last = GetMaxLevelInCity(City);
        for (var main = Level; main <= last && OutLevel == 0; main++)
        {
            // Looks one level ahead, so OutLevel is the main level before the gate: if 12 is the
            // next to ask for 8 keys, the answer is 8 and 11. The last main level has no successor
            // and asks for as many keys as the city has levels.
            var needed = main == last ? last : CityLevelInfos[City][main + 1][0].goldCardsNeeded;
            if (needed > 0)
                (OutGoldenCards, OutLevel) = (needed, main);
        }
        // Counts the gates already reached, Level itself included.
        for (var main = 1; main <= Math.Min(Level, last); main++)
            if (CityLevelInfos[City][main][0].goldCardsNeeded > 0)
                Index++;
    }

    public override bool IsKeyLevel(int levelId) => CommonDefine.Common.CheckIsActivityWorld(GetCityFromTable(levelId)) || base.IsKeyLevel(levelId);
}
