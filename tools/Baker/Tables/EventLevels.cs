using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// What makes a level one of an event: it is won once, and leads on to the next. Festivals with one restaurant have a side path
/// or chests, and go on with levels that repeat.
/// </summary>
sealed class EventLevels(RestaurantFile source)
{
    public const int InStreet = 40, Apart = 70;   // of a street's restaurants, whose numbers run through the whole map

    const int repeats = 14;
    const int lastEasy = 4, lastMiddle = 8;   // of the repeated ones
    const int steps = 10;
    const int treasures = 8160000, vipTreasures = 8161000, chests = 8162000;

    // By festival: levels, the level where the side path begins, the last of the main path, and the levels with a chest.
    static readonly (int Count, int Fork, int End, int[] Chests)[] festivals =
        [(45, 0, 0, [10, 20, 30, 40]), (30, 0, 0, []), (45, 29, 42, [42]), (45, 29, 42, []), (45, 29, 42, [])];

    readonly int festival = FestivalActivityData.PlaceOf(source.Restaurant).Festival;

    bool IsStreet => FestivalActivityData.IsStreet(festival);

    /// <summary>The map's city, and the levels of a restaurant that states none.</summary>
    public static (int City, int First, int Last) PlaceOf(int restaurant) => FestivalActivityData.PlaceOf(restaurant) switch
    {
        ( < 0, _) => default,
        (var festival, var place) when FestivalActivityData.IsStreet(festival) =>
            (festival + FestivalActivityData.GeneralMapCityIdMask, (Apart * place) + 1, (Apart * place) + InStreet),
        (var festival, _) => (festival + FestivalActivityData.GeneralMapCityIdMask, 1, festivals[festival].Count),
    };

    /// <summary>Those that repeat come last.</summary>
    public int Last => source.Levels.Last + (IsStreet ? 0 : repeats);

    /// <summary>The level whose work a repeated one asks for, from easy to hard.</summary>
    public int WorkOf(int main) =>
        main <= source.Levels.Last ? main : source.Levels.First + ((main - source.Levels.Last) * (source.Levels.Count - 1) / repeats);

    public void Mark(LevelInfo level, int main)
    {
        var step = (main - source.Levels.First) % steps + 1;
        (level.id, level.region, level.cityId, level.lvl, level.subLvl) = (IdOf(main), source.Restaurant, source.City, main, LevelInfoTable.ActivityLevelSubLevel);
        (level.goldCardsNeeded, level.grindGroup, level.upgradeRecom, level.rewards) = (0, 0, 0, new());
        level.diff = step == steps ? 2 : step == steps / 2 ? 1 : 0;
        level.orders.fixedOrders = null;
        if (main > source.Levels.Last)
            Repeat(level, main - source.Levels.Last);
        else
            Lead(level, main, step);
    }

    void Lead(LevelInfo level, int main, int step)
    {
        level.generalReward = Treasure(step);
        level.vipReward = vipTreasures + (festival is 1 or 3 ? festival * 100 : 0) + ((main - source.Levels.First) % (2 * steps)) + 1;
        var (_, fork, end, withChest) = IsStreet ? (0, 0, 0, []) : festivals[festival];
        if (main != source.Levels.Last && main != end)
            level.nextId = main == fork ? [IdOf(main + 1), IdOf(end + 1)] : [IdOf(main + 1)];
        level.checkPoint = main != 0 && (main == fork || main == end || withChest.Contains(main));
        if (withChest.Contains(main))
            level.treasureId = chests + (festival * steps) + Array.IndexOf(withChest, main) + 1;
    }

    // Their rewards go by the step of the cycle: the first ten hold them.
    void Repeat(LevelInfo level, int number)
    {
        (level.repeatMission, level.diff) = (1, 0);
        level.diffControl = number <= lastEasy ? 1 : number <= lastMiddle ? 2 : 3;
        level.generalReward = Treasure(steps + Math.Min(number, steps));
    }

    int Treasure(int step) => treasures + (Math.Min(festival, FestivalActivityData.FirstGeneralMap) * 100) + step;

    int IdOf(int main) => LevelInfoTable.TableMask + (source.Restaurant * LevelInfoTable.RestaurantMask) + (main * LevelInfoTable.MainLevelMask) + LevelInfoTable.ActivityLevelSubLevel;
}
