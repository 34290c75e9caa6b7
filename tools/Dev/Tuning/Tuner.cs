using Tobrellan.Baker.Tables;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// Finds for each level the rush at which a newcomer wins as often as it should, and writes it into the restaurant's file.
/// Most tries go to the middle sub-level; the other two begin with what it has shown.
/// </summary>
sealed class Tuner(int seed, int times)
{
    const float Skill = 0.5f;
    const int Kept = 0;   // in place of a rush
    const int OpeningTries = 4;
    const double SideTries = 0.25;   // of those of the middle sub-level
    const double Hopeless = 0.5;   // of the wins that are wanted

    // Wins of a sub-level, and how much of that each of five main levels loses: a rest, then harder until the fifth.
    static readonly double[] wins = [0.92, 0.81, 0.7];
    static readonly double[] losses = [0.6, 0.85, 1, 1.1, 1.25];

    // How much more rush a sub-level bears than the middle one.
    static readonly double[] ease = [0.07, 0, -0.05];

    static readonly string content = Path.Combine(Project.Root, "content");

    readonly Dictionary<int, RushFile> files = [];
    readonly Dictionary<(int Region, int Main), RushGuess> middles = [];
    readonly Dictionary<(int Region, GoalType Goal, bool HasTime), double> lastAlike = [];

    public static int Run(Arguments arguments, List<string> errors)
    {
        var tuner = new Tuner((int)arguments.Number("seed", 1), (int)arguments.Number("times", 24));
        if (Sweep.Run(arguments, errors, tuner.Find) is not { } found || errors.Count > 0)
            return errors.Count == 0 ? 0 : 1;

        var tuned = found.FindAll(row => row.Numbers[0] != Kept);
        foreach (var (level, numbers) in tuned)
            tuner.FileOf(level).Set(level.lvl, level.subLvl, numbers[0]);
        foreach (var file in tuner.files.Values)
            file.Write();

        var hopeless = tuned.FindAll(row => row.Numbers[1] < Hopeless);
        Tell("kept as they are written", found.Except(tuned));
        Tell("easy even at the wildest rush", tuned.Where(row => row.Numbers[0] >= RushGuess.Wildest));
        Tell("hard even at the calmest rush", tuned.Where(row => row.Numbers[0] <= RushGuess.Calmest).Except(hopeless));
        Tell("not won at any rush; the goal asks too much, or the bot does not understand the kitchen", hopeless);
        Console.WriteLine($"{tuned.Count} of {found.Count} levels tuned, {hopeless.Count} of them in vain");
        return hopeless.Count == 0 ? 0 : 1;
    }

    static void Tell(string what, IEnumerable<(LevelInfo Level, double[] Numbers)> rows)
    {
        if (string.Join(' ', rows.Select(row => $"{row.Level.lvl}.{row.Level.subLvl}")) is not "" and var levels)
            Console.WriteLine($"{what}: {levels}");
    }

    RushFile FileOf(LevelInfo level) => files.TryGetValue(level.region, out var file) ? file : files[level.region] = new(content, level.region);

    // A restaurant's first levels are kind, and so is one that brings a new dish.
    static double Wanted(LevelInfo level)
    {
        CDManager.Data<LevelInfoTable>().GetBeginAndEndLevelFromRestaurant(level.cityId, level.region, out var first, out _);
        var isNew = CDManager.Data<DishInfoTable>().DishInfo.Exists(dish => dish.region == level.region && dish.minLevel == level.lvl);
        var share = losses[(level.lvl - 1) % losses.Length] * (level.lvl < first + 3 ? 0.6 : isNew ? 0.85 : 1);
        return 1 - ((1 - wins[level.subLvl - 1]) * share);
    }

    /// <summary>The rush, and which part of the wanted wins it promises.</summary>
    double[] Find(LevelInfo level)
    {
        if (!FileOf(level).IsTuned(level.lvl))
            return [Kept];
        var kind = (level.region, level.Goal, level.HasTime());
        var middle = middles.GetValueOrDefault((level.region, level.lvl));
        var guess = middle?.Shifted(ease[level.subLvl - 1])
            ?? (lastAlike.TryGetValue(kind, out var alike) ? RushGuess.Near(alike, spread: 0.25) : RushGuess.Near(0, spread: 0.6));
        var wanted = Wanted(level);
        Try(level, guess, wanted, middle is null ? times : (int)Math.Ceiling(times * SideTries));
        if (level.subLvl == 2)
            (middles[(level.region, level.lvl)], lastAlike[kind]) = (guess, guess.Middle);
        var rush = guess.RushFor(wanted);
        return [rush, guess.WinsAt(rush) / wanted];
    }

    // Tries near the edge tell most. A sub-level that surprises gets as many as the middle one.
    void Try(LevelInfo level, RushGuess guess, double wanted, int tries)
    {
        var (trial, lost) = (new Trial(level), 0);
        for (var round = 0; round < tries || (round < times && lost > round * 0.6); round++)
        {
            var rush = guess.RushFor(round < OpeningTries && tries == times ? 0.5 : Math.Min(wanted, 0.75));
            FileOf(level).Apply(level, rush);
            var isWon = trial.Play(trial.SeedOf(seed, round), Skill).IsWon;
            guess.Learn(rush, isWon);
            lost += isWon ? 0 : 1;
        }
    }
}
