/*
 * Checks that main levels are numbered, paid and chained as the maps need them, and that cities
 * and menus agree with their levels. CheckLevels runs it all: numbering first, then the rules for
 * keys and stars, cities, menus and chains. City levels and event levels stand in two tables;
 * menus and chains look at both, while keys and stars are checked for cities alone. Findings are
 * told by Wrong and Tell, and the checks go on after them.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

// How cities and event maps are made up.
sealed partial class TableCheck
{
    const int LeastLevels = 90;   // every city that is left behind counts as so many stars

    IEnumerable<LevelInfo> CityAndEventLevels => set.Rows<LevelInfo>().Concat(set.Rows<LevelInfo>("ActivityLevelInfo"));

    void CheckLevels()
    {
        foreach (var city in set.Rows<LevelInfo>().GroupBy(level => level.cityId))
            Numbered([.. city], level => level.lvl, $"main level of city {city.Key} with the number");
        // Events are numbered by restaurant and from their own lowest level, as they need not
        // begin with 1.
        foreach (var map in set.Rows<LevelInfo>("ActivityLevelInfo").GroupBy(level => level.region))
            Numbered([.. map], level => level.lvl, $"main level of restaurant {map.Key} with the number", map.Min(level => level.lvl));
        foreach (var main in set.Rows<LevelInfo>().GroupBy(level => (level.cityId, level.lvl)))
            CheckMainLevel([.. main]);
        Each<CityInfo>(CheckCity);
        CheckMenus();
        CheckChains();
    }

    // The map of a city repairs keys and stars by these rules, at the player's expense where a level breaks them.
    void CheckMainLevel(LevelInfo[] rows)
    {
        var (first, main) = (rows[0], rows[0].lvl);
        // Each main level pays one key, so level 11 asks for the 10 keys of those before it, 21
        // for 20, and levels 1 and 12 for none.
        var needed = main % 10 == 1 ? main - 1 : 0;
        // The order of the rows counts too: 1, 3, 2 is told as wrong.
        Wrong(first, !rows.Select(level => level.subLvl).SequenceEqual([1, 2, 3]), $"level {main} needs the sub-levels 1, 2 and 3");
        // The sums run over all sub-levels, so any one of them may pay. Rows without rewards add
        // nothing, and a level with none at all sums to 0 and is told.
        Wrong(first, rows.Sum(level => level.rewards?.goldCard) != 1 || rows.Sum(level => level.rewards?.star) != 1, $"level {main} has to pay one key and one star");
        Wrong(first, first.goldCardsNeeded != needed, $"level {main} has to ask for {needed} keys");
    }

    void CheckCity(CityInfo city)
    {
        var levels = set.Rows<LevelInfo>().FindAll(level => level.cityId == city.id);
        // Rows are sub-levels, so three of them count as one main level.
        var count = levels.DistinctBy(level => level.lvl).Count();
        Wrong(city, count < LeastLevels, $"city {city.id} has {count} main levels, not {LeastLevels} or more");
        // One key for each main level makes the two numbers equal.
        Wrong(city, city.keyScore != count, $"city {city.id} has {count} keys to win, not {city.keyScore}");
        foreach (var region in city.regions)
        {
            Wrong(city, region.combo.Count != 6, $"restaurant {region.id} needs six combo bonuses");
            Wrong(city, !levels.Exists(level => level.region == region.id), $"restaurant {region.id} has no levels in city {city.id}");
        }

        // Buildings open levels in tens, and a restaurant is a building.
        foreach (var first in levels.DistinctBy(level => level.region))
            Wrong(first, first.lvl % 10 != 1, $"restaurant {first.region} has to begin with level 1, 11, 21...");
    }

    // Restaurants without a kitchen have no menu to ask.
    void CheckMenus()
    {
        var menus = set.All<DishInfo>().ToLookup(dish => dish.region);
        foreach (var level in CityAndEventLevels.Where(level => menus.Contains(level.region)))
        {
            // A dish with minLevel 6 is on sale at level 6 but not at 5.
            var onSale = menus[level.region].Where(dish => dish.minLevel <= level.lvl).Select(dish => dish.id).ToList();
            Wrong(level, onSale.Count == 0, $"level {level.lvl} has no dish on its menu");
            // Numbers that are not among the known dish ids are passed over here. Except also
            // drops repeats, so a dish ordered five times is told once for the level.
            foreach (var dish in Ordered(level).Where(dishes.Ids.Contains).Except(onSale))
                Tell(level, $"dish {dish} is not on the menu of level {level.lvl}");
        }
    }

    static IEnumerable<int> Ordered(LevelInfo level) => level.orders?.fixedOrders?.SelectMany(order => order) ?? [];

    void CheckChains()
    {
        // Repeated ids are dropped first, because ToDictionary throws on them.
        var byId = CityAndEventLevels.DistinctBy(level => level.id).ToDictionary(level => level.id);
        // walked holds levels ever entered, onTheWay those on the path being followed now. Only
        // the second one shows a loop: two levels that both lead to a third are no mistake.
        HashSet<int> walked = [], onTheWay = [];
        foreach (var level in byId.Values)
            Walk(level);

        void Walk(LevelInfo level)
        {
            // With 1 to 2 to 3 to 1, level 3 tells that it leads back to 1, and the walk into 1
            // then stops here. Without this it would never end.
            if (!walked.Add(level.id))
                return;
            onTheWay.Add(level.id);
            foreach (var next in level.nextId ?? [])
            {
                Wrong(level, onTheWay.Contains(next), $"level {level.id} leads back to {next}");
                // A next id without a level in either table ends the path, and is not told here.
                if (byId.TryGetValue(next, out var following))
                    Walk(following);
            }
            // Taken off once all that follows is walked, so that another path may reach this level
            // without being told as a loop.
            onTheWay.Remove(level.id);
        }
    }
}
