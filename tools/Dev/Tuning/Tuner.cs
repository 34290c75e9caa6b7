using Tobrellan.Baker.Tables;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Finds for each level the rush at which a newcomer wins as often as it should, and writes it into the restaurant's file.</summary>
static class Tuner
{
    const float Skill = 0.5f;
    const double Calmest = 0.45, Wildest = 1.7;   // beyond that gauges drain too fast to be read

    // Wins of a sub-level, and how much of that each of five main levels loses: a rest, then harder until the fifth.
    static readonly double[] wins = [0.92, 0.81, 0.7];
    static readonly double[] losses = [0.6, 0.85, 1, 1.1, 1.25];

    /// <summary>A guess at a level: the rush at which half of the tries are won, how gently that changes, and losses at any rush.</summary>
    readonly record struct Guess(double Middle, double Width, double Mishaps)
    {
        public double Wins(double rush) => (1 - Mishaps) / (1 + Math.Exp((Math.Log(rush) - Middle) / Width));
    }

    static readonly Guess[] guesses =
    [
        .. from step in Enumerable.Range(-60, 121)
           from width in new[] { 0.04, 0.06, 0.09, 0.13 }
           from mishaps in new[] { 0.002, 0.01, 0.04 }
           select new Guess(step * 0.02, width, mishaps),
    ];

    public static int Run(Arguments arguments, List<string> errors)
    {
        var (seed, times) = ((int)arguments.Number("seed", 1), (int)arguments.Number("times", 40));
        if (Sweep.Run(arguments, errors, level => [Find(level, seed, times)]) is not { } found || errors.Count > 0)
            return errors.Count == 0 ? 0 : 1;

        var written = found.Count(row => FileOf(row.Level).Write(row.Level.lvl, row.Level.subLvl, row.Numbers[0]));
        var extreme = found.Where(row => row.Numbers[0] is <= Calmest or >= Wildest).Select(row => $" {row.Level.lvl}.{row.Level.subLvl}").ToList();
        Console.WriteLine($"{written} levels tuned{(extreme.Count > 0 ? "; rush alone is not enough for" + string.Concat(extreme) : "")}");
        return 0;
    }

    static RushFile FileOf(LevelInfo level) => new(RestaurantFolders.FileOf(Path.Combine(Project.Root, "content"), level.region, RestaurantFolders.Numbers)!);

    // A restaurant's first levels are kind, and so is one that brings a new dish.
    static double Wanted(LevelInfo level)
    {
        CDManager.Data<LevelInfoTable>().GetBeginAndEndLevelFromRestaurant(level.cityId, level.region, out var first, out _);
        var isNew = CDManager.Data<DishInfoTable>().DishInfo.Exists(dish => dish.region == level.region && dish.minLevel == level.lvl);
        var share = losses[(level.lvl - 1) % losses.Length] * (level.lvl < first + 3 ? 0.6 : isNew ? 0.85 : 1);
        return 1 - ((1 - wins[level.subLvl - 1]) * share);
    }

    // Every try makes some guesses likelier. Tries near the edge tell most; the rush that is wanted follows from all of them.
    static double Find(LevelInfo level, int seed, int times)
    {
        var (file, trial, wanted) = (FileOf(level), new Trial(level), Wanted(level));
        if (!file.Has(level.lvl))
            return 1;
        var weights = guesses.Select(guess => Math.Exp(-2 * guess.Middle * guess.Middle)).ToArray();
        for (var round = 0; round < times; round++)
        {
            var rush = RushFor(round < 6 ? 0.5 : Math.Min(wanted, 0.85), weights);
            file.Apply(level, rush);
            var isWon = trial.Play(trial.SeedOf(seed, round), Skill).IsWon;
            for (var i = 0; i < weights.Length; i++)
                weights[i] *= isWon ? guesses[i].Wins(rush) : 1 - guesses[i].Wins(rush);
        }
        return RushFor(wanted, weights);
    }

    static double RushFor(double wanted, double[] weights)
    {
        var (low, high, all) = (Calmest, Wildest, weights.Sum());
        while (high - low > 0.004)
        {
            var rush = (low + high) / 2;
            (low, high) = guesses.Select((guess, i) => guess.Wins(rush) * weights[i]).Sum() > wanted * all ? (rush, high) : (low, rush);
        }
        return Math.Round(low, 2);
    }
}
