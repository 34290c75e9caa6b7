using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// Makes the three sub-levels of every main level. A goal is a few words: what counts ("dishes", "likes", "gold", "combos"),
/// when the level ends ("clock" or, by itself, with the last guest), and what is forbidden ("no-burn", "no-trash", "no-loss").
/// </summary>
sealed class LevelMaker(RestaurantFile source, Func<int, int> dishId)
{
    const int middle = 2;   // sub-level
    const double walkTime = 4;
    const double startWait = 1;
    const double closing = 12;   // seconds before the end in which nobody new can be served
    const int specialChance = 25;   // percent of tries
    const int quietLevels = 5;   // of a new kitchen: nobody special comes yet
    const double likedPatience = 1.6;   // only the first half of it earns a like
    const double mostPatience = 140;    // seconds; nobody waits for ever, also in an easy level
    const double comboGold = 3.3;   // for a dish, in combos of three
    const double hurried = 1.7;   // rush from which guests order more, and wait no less: their gauges could not be read any more
    const double foodsBehind = 0.25;   // of a gold goal: guests enough come for a player whose foods are one step short

    // By sub-level.
    static readonly double[] more = [1, 1.2, 1.4];
    static readonly double[] faster = [1, 0.94, 0.88];
    static readonly double[] spare = [0.18, 0.14, 0.1];
    static readonly int[] failures = [12, 28, 44];

    // Main levels come in waves of five: a rest, then harder until the fifth.
    static readonly double[] wave = [0.9, 0.96, 1, 1.05, 1.12];

    // A new kitchen has one place of each kind, so its first levels are short and slow.
    static readonly double[] opening = [0.55, 0.7, 0.85];

    readonly LevelCurve curve = source.Levels;

    /// <summary>False makes the levels as they are before tuning.</summary>
    public bool IsRushed { get; init; } = true;

    /// <summary>Below 1, all levels are easier than they were tuned.</summary>
    public double Ease { get; init; } = 1;

    /// <summary>Levels that were tuned to more than this lose the rest.</summary>
    public double MostRush { get; init; } = double.MaxValue;

    public IEnumerable<LevelInfo> Make()
    {
        if (source.IsEvent)
        {
            for (var main = curve.First; main <= new EventLevels(source).Last; main++)
                yield return Make(main, 1);
            yield break;
        }
        for (var main = curve.First; main <= curve.Last; main++)
            for (var sub = 1; sub <= 3; sub++)
                yield return Make(main, sub);
    }

    public LevelInfo Make(int main, int sub)
    {
        if (!source.IsEvent)
            return Written(main, sub, null);
        var events = new EventLevels(source);
        var work = events.WorkOf(main);
        var level = EventWork(work, curve.Rush.GetValueOrDefault(main)?[0]);
        if (level.goals.gold != 0 && source.Model is { } model)
            SetGold(level, level.goals.gold * PriceAt(work) / new LevelMaker(model, dishId).PriceAt(EventHeir.PlaceOf(source, work).Main));
        events.Mark(level, main);
        return level;
    }

    /// <summary>The middle one of a main level as the given level of a weekly event, where foods have other prices and all dishes are ordered.</summary>
    public LevelInfo MakeWeekly(int main, int number)
    {
        var level = Make(main, middle);
        if (level.goals.gold != 0)
            SetGold(level, level.goals.gold * Math.Min(Price(main, PriceThen), Price(curve.Last, PriceThen)) / PriceAt(main));
        return level;

        int PriceThen(Food food) => food.Gold[food.Challenge.Count(from => number >= from) - 1];
    }

    // An event's level is as hard as a second sub-level, or as the model's that it follows.
    LevelInfo EventWork(int main, double? rush)
    {
        if (source.Model is not { } model)
            return Written(main, middle, rush ?? 1);
        var maker = new LevelMaker(model, dishId) { IsRushed = IsRushed };
        var (theirs, sub) = EventHeir.PlaceOf(source, main);
        return model.IsEvent ? maker.EventWork(theirs, rush ?? model.Levels.Rush.GetValueOrDefault(theirs)?[0]) : maker.Written(theirs, sub, rush);
    }

    LevelInfo Written(int main, int sub, double? given)
    {
        var hand = curve.ByHand.Where(change => change.Level == main && (change.Sub == 0 || change.Sub == sub)).OrderBy(change => change.Sub).ToArray();
        var swell = wave[(main - 1) % wave.Length];
        var dishes = Last(hand, change => change.Dishes) ?? Between(curve.Dishes, main) * swell * OpeningAt(main);
        var rush = Ease * Math.Min(MostRush, IsRushed ? given ?? Last(hand, change => change.Rush?[sub - 1]) ?? curve.Rush.GetValueOrDefault(main)?[sub - 1] ?? 1 : 1);
        var pace = (Last(hand, change => change.Pace) ?? Between(curve.Pace, main) / swell / OpeningAt(main)) * faster[sub - 1] / rush;
        var order = Math.Clamp((Last(hand, change => change.Order) ?? Between(curve.Order, main)) * Math.Max(1, rush / hurried), 1, 3);
        var goal = (hand.LastOrDefault(change => change.Goal is not null)?.Goal ?? curve.Goals[(main - curve.First) % curve.Goals.Length]).Split(' ');
        var patience = (Last(hand, change => change.Patience) ?? Between(curve.Patience, main)) * (goal[0] == "likes" ? likedPatience : 1)
            / (goal[0] == "combos" || (goal[0] != "likes" && goal.Contains("clock")) ? Math.Sqrt(rush) : Math.Min(rush, hurried));
        patience = Math.Min(patience, mostPatience);
        var count = Math.Max(3, (int)Math.Round(dishes * more[sub - 1]));

        var level = new LevelInfo
        {
            id = 10000000 + (source.Restaurant * 10000) + (main * 10) + sub,
            region = source.Restaurant,
            cityId = source.City,
            lvl = main,
            subLvl = sub,
            diff = Last(hand, change => change.Hard) ?? (sub < 3 || main < 10 ? 0 : main % 10 == 0 ? 2 : main % 5 == 0 ? 1 : 0),
            goldCardsNeeded = main > 1 && main % 10 == 1 ? main - 1 : 0,
            grindGroup = ((main - 1) / 10) + 1,
            goals = new Goals(),
            limits = new Limits
            {
                noBurn = goal.Contains("no-burn"),
                noTrash = goal.Contains("no-trash"),
                noAwayVistors = goal.Contains("no-loss"),
            },
            giveTips = true,
            hintTextId = hand.LastOrDefault(change => change.Tips is not null)?.Tips?.ToList(),
            upgradeRecom = Advice(main),
            rewards = Rewards(main, sub),
            orders = new Orders
            {
                maxWait = Math.Round(patience * 1.3, 1),
                minWait = Math.Round(patience, 1),
                startWait = startWait,
                minDensity = Math.Round(Math.Max(1, order - 0.15), 2),
                maxDensity = Math.Round(Math.Min(3, order + 0.15), 2),
                minCmplx = WorkAt(main),
                maxCmplx = WorkAt(main),
                minTips = 0.2,
                maxTips = 0.3,
                minCpd = Math.Round(Math.Max(2.5, comboGold * rush * 0.8), 2),
                maxCpd = Math.Round(Math.Max(2.5, comboGold * rush), 2),
            },
            failureRate = (int)Math.Round(failures[sub - 1] * swell),
        };
        SetGoal(level, goal, count, order, pace * order, spare[sub - 1], rush);
        if (curve.Specials.Where(guest => main >= guest.Value).ToDictionary(guest => guest.Key, _ => 10) is { Count: > 0 } specials)
            (level.specialCusProbability, level.specialCusWeight) = (specialChance, specials);
        else if (curve.Specials.Count == 0 && source is { IsEvent: false, City: > 1 } && main >= curve.First + quietLevels)
            level.specialCusProbability = specialChance;   // from the second city on, any of them may come
        if (hand.LastOrDefault(change => change.Guests is not null)?.Guests is { } guests)
            level.orders.fixedOrders = [.. guests.Select(guest => guest.Select(dishId).ToList())];
        return level;
    }

    double OpeningAt(int main) => source.Arrival is not null && main - curve.First < opening.Length ? opening[main - curve.First] : 1;

    void SetGoal(LevelInfo level, string[] goal, int count, double order, double interval, double spare, double rush)
    {
        var guests = Math.Max(2, (int)Math.Ceiling(count / order));
        var extra = Math.Max(1, (int)Math.Ceiling(count * spare / 2));
        if (goal.Skip(1).Except(["clock", "no-burn", "no-trash", "no-loss"]).FirstOrDefault() is { } word)
            throw new System.Text.Json.JsonException($"level {level.lvl}: \"{word}\" means nothing in a goal");
        switch (goal[0])
        {
            case "dishes":
                level.goals.dishes = count;
                level.orders.num = (2 * count) + extra;   // as many as wanted, and some more
                break;
            case "likes":
                level.goals.likes = guests;
                level.limits.visitors = guests + Math.Max(1, (int)Math.Ceiling(guests * spare));
                break;
            case "gold":
                SetGold(level, count * PriceAt(level.lvl));
                break;
            case "combos":
                level.goals.combo = Math.Max(10, RoundGold(count * comboGold * rush));
                interval *= rush;
                break;
            default:
                throw new System.Text.Json.JsonException($"level {level.lvl}: \"{goal[0]}\" is no goal");
        }

        // Against the clock more guests come than the goal needs: who is quick gets ahead.
        var between = goal.Contains("clock") ? interval * 0.8 : interval;
        level.orders.minSpawn = Math.Round(Math.Clamp(between * 0.9, 1.5, 6), 1);
        level.orders.maxSpawn = Math.Round(Math.Clamp(between * 1.1, 1.5, 6), 1);
        if (goal.Contains("clock"))
            level.limits.timer = (int)Math.Round((startWait + walkTime + (guests * interval) + closing) / 2) * 2;
    }

    static void SetGold(LevelInfo level, double gold)
    {
        level.goals.gold = RoundGold(gold);
        level.orders.minCombo = level.orders.maxCombo = -(int)(level.goals.gold * foodsBehind);
    }

    // Vez points at the shelves where a level reckons with a new upgrade: 1 at the machines, 2 at the foods.
    int Advice(int main) =>
        source.Machines.Any(machine => machine.Recommended.Contains(main)) ? 1 : source.Foods.Any(food => food.Recommended.Contains(main)) ? 2 : 0;

    static Rewards Rewards(int main, int sub)
    {
        // The harder the main level, the later its key. Never with the ticket: only one of them flies on the map.
        var key = main % 10 == 0 ? 3 : main % 5 == 0 ? 2 : 1;
        var star = key == 3 ? 2 : key + 1;
        return new Rewards
        {
            goldCard = sub == key ? 1 : 0,
            star = sub == star ? 1 : 0,
            diamond = sub == 3 && main % 5 == 0 ? 1 : 0,
            diamondDrop = 100,
        };
    }

    // Who comes back to a level meets the newest menu. Its dishes are then chosen no more laborious than those it was made for.
    double WorkAt(int main)
    {
        var groups = source.Groups.Select(group => (Weight: Math.Max(1, group.Weight), Dishes: MenuAt(main).Intersect(group.Dishes).ToArray())).Where(group => group.Dishes.Length > 0).ToArray();
        static double Mean(Dish[] dishes) => dishes.Sum(dish => dish.Effort * dish.Of.Length) / dishes.Sum(dish => dish.Of.Length);
        return groups.Length == 0 ? 0 : Math.Round(groups.Sum(group => group.Weight * Mean(group.Dishes)) / groups.Sum(group => group.Weight), 2);
    }

    IEnumerable<Dish> MenuAt(int main) => source.Groups.SelectMany(group => group.Dishes).Where(dish => dish.From <= main && dish.Of.All(food => source.FoodOf(food).From <= main));

    /// <summary>What a dish of the menu costs by then, with the foods that the level reckons with.</summary>
    public double PriceAt(int main) => Price(main, food => PriceOf(food, main));

    double Price(int main, Func<Food, int> priceOf)
    {
        var dishes = MenuAt(main).ToArray();
        double Mean(IEnumerable<Dish> some) => some.Average(dish => dish.Of.Sum(food => priceOf(source.FoodOf(food))));
        if (!Array.Exists(dishes, dish => dish.Set is not null))
            return dishes.Length > 0 ? Mean(dishes) : Between(curve.Price!, main);

        // Sets outnumber all else on the menu, but not in the orders.
        var groups = Array.FindAll(source.Groups, group => group.Dishes.Intersect(dishes).Any());
        return groups.Sum(group => Math.Max(1, group.Weight) * Mean(group.Dishes.Intersect(dishes))) / groups.Sum(group => Math.Max(1, group.Weight));
    }

    static int PriceOf(Food food, int main) => food.Gold[food.Recommended.Count(from => main >= from)];

    double Between(double[] ends, int main) => curve.Last == curve.First ? ends[0] : ends[0] + ((ends[1] - ends[0]) * (main - curve.First) / (curve.Last - curve.First));

    static int RoundGold(double gold) => (int)Math.Round(gold / 5) * 5;

    static T? Last<T>(LevelChange[] changes, Func<LevelChange, T?> value) where T : struct => changes.Select(value).LastOrDefault(found => found is not null);
}
