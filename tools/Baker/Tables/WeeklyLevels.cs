using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// Levels of the cooking challenge and the stock exchange, made from a restaurant's own, tuning included. Their kitchens have the
/// whole menu from the start and get better at the levels of <see cref="Upgradable.Challenge"/>. The restaurant's own levels from
/// "from" on reckon with about as much, and the rest is made up for by the ease.
/// </summary>
sealed class WeeklyLevels(RestaurantFile source, Func<int, int> dishId)
{
    const int challengeLevels = 15, stockLevels = 20;
    const int between = 5;                  // levels from checkpoint to checkpoint
    const int treasures = 8163000;          // by level
    const double from = 0.3;                // part of the restaurant's levels
    const int early = 5;                    // levels, in which the machines are a little behind
    const double earlyEase = 0.8, lateEase = 0.92;
    const double earlyRush = 1.5;           // more was tuned for a small menu
    const double clockRush = 1.12;          // a clock leaves a good kitchen more time than a last guest does

    public IEnumerable<(string Table, LevelInfo Level)> Make()
    {
        if (RestaurantChallengeActivity.ENABLED_REGION_LIST.Contains(source.Restaurant))
            for (var number = 1; number <= challengeLevels; number++)
                yield return ("RestaurantChallengeLevelInfo", Challenge(number));
        if (StockExchangeManager.RandomReginList.Contains(source.Restaurant))
            for (var number = 1; number <= stockLevels; number++)
                yield return ("StockLevelInfo", Level(number, stockLevels, 30000000));
    }

    LevelInfo Challenge(int number)
    {
        var level = Level(number, challengeLevels, 20000000);
        level.generalReward = treasures + number;
        level.checkPoint = number % between == 0 && number < challengeLevels;
        level.checkPointReward = level.checkPoint ? number / between : 0;
        return level;
    }

    LevelInfo Level(int number, int count, int ids)
    {
        var part = (number - 1.0) / (count - 1);
        var main = source.Levels.First + (int)Math.Round((from + ((1 - from) * part)) * (source.Levels.Count - 1));
        var ease = number <= early ? earlyEase : lateEase;
        var level = Make(ease);
        if (level.limits.timer > 0)
            level = Make(ease * clockRush);
        (level.id, level.lvl, level.subLvl) = (ids + (source.Restaurant * 10000) + (number * 10) + 1, number, 1);
        (level.goldCardsNeeded, level.grindGroup, level.upgradeRecom, level.rewards, level.diff) = (0, 0, 0, new(), number == count ? 2 : number % between == 0 ? 1 : 0);
        level.orders.fixedOrders = null;
        return level;

        LevelInfo Make(double ease) => new LevelMaker(source, dishId) { Ease = ease, MostRush = number <= early ? earlyRush : double.MaxValue }.MakeWeekly(main, number);
    }
}
