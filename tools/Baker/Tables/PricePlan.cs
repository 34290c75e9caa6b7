using Tobrellan.Game;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// Prices and upgrades from the restaurant's curve. Dishes cost on average what the curve says. All upgrades together take what a
/// player brings along and earns before the last level, and each is recommended for the level at which that player can pay for it.
/// What is stated stays.
/// </summary>
sealed class PricePlan
{
    const double spent = 0.98;   // or the last upgrade would often come a level too late
    const double furthestOff = 1.5;   // times the plan, either way
    const int rounds = 3;   // prices follow from upgrades, and upgrades from prices
    const double baseWeight = 3, drinkWeight = 1.5, toppingWeight = 1;

    static readonly double[] goldByLevel = [1, 1.25, 1.55];

    // A machine's first upgrade is cheap: with one pan and one plate a kitchen is no fun.
    static readonly double[] machineCosts = [0.55, 3.6], foodCosts = [1, 3.2];

    readonly record struct Upgrade(Upgradable Thing, int Step)
    {
        public int Cost => Thing.Upgrade[Step];
    }

    readonly RestaurantFile source;
    readonly LevelCurve curve;
    readonly LevelMaker levels;
    readonly Upgradable[] things;

    public PricePlan(RestaurantFile source)
    {
        (this.source, curve) = (source, source.Levels);
        levels = new(source, dish => dish) { IsRushed = false };   // tuning must not move the prices
        things = [.. source.Machines, .. source.Foods];
    }

    IEnumerable<int> Mains => Enumerable.Range(curve.First, curve.Count);

    double PlannedPrice => curve.Price!.Average();
    double MeanPrice => Mains.Average(levels.PriceAt);

    /// <summary>What a player has to spend who comes to the last level.</summary>
    double Means => source.Purse + Mains.SkipLast(1).Sum(TakingsAt);

    /// <summary>Gold that is carried on to the next restaurant.</summary>
    public int Left { get; private set; }

    public void Fill()
    {
        var unpriced = Array.FindAll(source.Foods, food => food.Gold.Length == 0);
        var uncosted = Array.FindAll(things, thing => thing.Upgrade.Length == 0);
        var undated = Array.FindAll(things, thing => thing.Recommended.Length == 0);
        foreach (var thing in undated)
            thing.Recommended = [(int)Wished(new(thing, 0)), (int)Wished(new(thing, 1))];
        foreach (var thing in things)
            thing.Minutes ??= [2 + (source.City / 4), 8 + source.City];
        for (var round = 0; round < rounds; round++)
        {
            Price(unpriced);
            Cost(uncosted);
            Recommend(undated);
        }
    }

    /// <summary>An event has no shelves: foods stay as they are, and machines get better with the levels, one after another.</summary>
    public void FillEvent()
    {
        Price(Array.FindAll(source.Foods, food => food.Gold.Length == 0));
        foreach (var (place, machine) in source.Machines.OrderBy(machine => machine.From).Index())
        {
            var (left, share) = (curve.Last - machine.From, place / (double)source.Machines.Length);
            if (machine.Recommended.Length == 0)
                machine.Recommended = [machine.From + 2 + (int)(left * (0.04 + (0.2 * share))), machine.From + 4 + (int)(left * (0.35 + (0.4 * share)))];
        }
        Settle();
    }

    /// <summary>Leaves nothing to buy.</summary>
    public void Settle()
    {
        foreach (var thing in things)
            (thing.Upgrade, thing.Minutes) = ([0, 0], [0, 0]);
        foreach (var food in source.Foods)
            food.Recommended = [KitchenFile.NeverOnSale, KitchenFile.NeverOnSale];
    }

    /// <summary>Where stated numbers have left the curve.</summary>
    public IEnumerable<string> Faults()
    {
        if (IsOff(MeanPrice, PlannedPrice))
            yield return $"the curve plans {PlannedPrice:0} gold for a dish, but the dishes cost {MeanPrice:0}";
        var costs = things.Sum(thing => thing.Upgrade.Sum());
        if (IsOff(costs, Means))
            yield return $"a player has {Means} gold to spend here, but the upgrades cost {costs}";
    }

    static bool IsOff(double number, double planned) => number > planned * furthestOff || number < planned / furthestOff;

    // Prices

    void Price(Food[] foods)
    {
        var unit = PlannedPrice;
        for (var round = 0; round < rounds; round++)
        {
            foreach (var food in foods)
                food.Gold = GoldOf(WeightOf(food) * unit);
            unit *= PlannedPrice / MeanPrice;
        }
    }

    // Every upgrade is worth at least one coin.
    static int[] GoldOf(double first) => [.. goldByLevel.Select((times, level) => Math.Max((int)Math.Round(first * times), Math.Max(1, (int)Math.Round(first)) + level))];

    double WeightOf(Food food)
    {
        var group = Array.Find(source.Groups, group => group.Dishes.Any(dish => dish.Of[0] == food.Id));
        return food.Weight ?? (group is null ? toppingWeight : group.Id == MenuMaker.Drinks ? drinkWeight : baseWeight);
    }

    // Upgrades

    int TakingsAt(int main) =>
        Enumerable.Range(1, 3).Select(sub => levels.Make(main, sub)).Where(Takings.IsOnTheWay).Sum(level => Takings.Of(level, levels.PriceAt(main)));

    void Cost(Upgradable[] uncosted)
    {
        var stated = things.Except(uncosted).Sum(thing => thing.Upgrade.Sum());
        var unit = Math.Max(0, (Means * spent) - stated) / uncosted.SelectMany(SharesOf).Sum();
        foreach (var thing in uncosted)
            thing.Upgrade = [.. SharesOf(thing).Select(share => Rounded(unit * share))];
    }

    // What comes late is dearer.
    IEnumerable<double> SharesOf(Upgradable thing)
    {
        var lateness = 0.6 + (1.4 * (thing.From - curve.First) / curve.Count);
        return thing is Food food ? foodCosts.Select(cost => cost * lateness * Math.Sqrt(WeightOf(food))) : machineCosts.Select(cost => cost * lateness);
    }

    static int Rounded(double gold)
    {
        var coin = gold < 500 ? 10 : gold < 2000 ? 50 : 100;
        return Math.Max(1, (int)Math.Round(gold / coin)) * coin;
    }

    // The order of buying: a machine soon after it has come, then its foods; second upgrades when most first ones are bought.
    double Wished(Upgrade upgrade)
    {
        var (from, left) = (upgrade.Thing.From, curve.Last - upgrade.Thing.From);
        return (upgrade.Thing is Machine, upgrade.Step) switch
        {
            (true, 0) => from + 1,
            (false, 0) => from + 3 + (left * 0.1),
            (true, _) => from + 3 + (left * 0.35),
            _ => from + 5 + (left * 0.7),
        };
    }

    void Recommend(Upgradable[] undated)
    {
        var takings = Mains.ToDictionary(main => main, TakingsAt);
        var wanted = things.SelectMany(thing => thing.Upgrade.Take(2).Select((_, step) => new Upgrade(thing, step))).OrderBy(Wished).ToList();
        var purse = source.Purse;
        for (var main = curve.First + 1; main <= curve.Last; main++)
        {
            purse += takings[main - 1];
            while (wanted.FindIndex(upgrade => upgrade.Thing.From < main) is >= 0 and var next && wanted[next].Cost <= purse)
            {
                purse -= wanted[next].Cost;
                Date(wanted[next], main);
                wanted.RemoveAt(next);
            }
        }
        wanted.ForEach(upgrade => Date(upgrade, curve.Last));
        Left = purse + takings[curve.Last];

        void Date(Upgrade upgrade, int main)
        {
            if (undated.Contains(upgrade.Thing))
                upgrade.Thing.Recommended[upgrade.Step] = upgrade.Step == 0 ? main : Math.Max(main, upgrade.Thing.Recommended[0] + 1);
        }
    }
}
