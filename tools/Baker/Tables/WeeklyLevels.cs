using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// Levels of the cooking challenge and the stock exchange, made from a restaurant's own, tuning included. Their kitchens have
/// everything from the start and get better at the levels of <see cref="Upgradable.Challenge"/>, so they follow the restaurant's
/// from where its first machines have all come.
/// </summary>
sealed class WeeklyLevels(RestaurantFile source, Func<int, int> dishId)
{
    const int challengeLevels = 15, stockLevels = 20;
    const int between = 5;                  // levels from checkpoint to checkpoint
    const int treasures = 8163000;          // by level
    const double from = 0.3;                // part of the restaurant's levels
    const int plain = 5;                    // first levels, whose machines are behind those of the restaurant's
    const double plainEase = 0.65, plainPrices = 0.55;

    readonly LevelMaker slow = new(source, dishId) { Ease = plainEase }, usual = new(source, dishId);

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
        var level = number <= plain ? slow.Make(main, 1) : usual.Make(main, 2);
        (level.id, level.lvl, level.subLvl) = (ids + (source.Restaurant * 10000) + (number * 10) + 1, number, 1);
        (level.goldCardsNeeded, level.grindGroup, level.upgradeRecom, level.rewards, level.diff) = (0, 0, 0, new(), number == count ? 2 : number % between == 0 ? 1 : 0);
        level.orders.fixedOrders = null;
        if (number <= plain)
        {
            level.goals.gold = (int)(level.goals.gold * plainPrices) / 10 * 10;
            level.goals.combo = (int)(level.goals.combo * plainPrices) / 10 * 10;   // slow machines break the combos
            (level.orders.minCombo, level.orders.maxCombo) = ((int)(level.orders.minCombo * plainPrices), (int)(level.orders.maxCombo * plainPrices));
        }
        return level;
    }
}
