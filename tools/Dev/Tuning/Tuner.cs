using Tobrellan.Baker.Tables;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// Finds for each level the rush at which a newcomer wins as often as it should, and writes it into the restaurant's file.
/// Each sub-level is tried until its wins are known well enough, and what it has shown counts for the other two as well.
/// </summary>
sealed class Tuner(int seed, int times)
{
    const float Skill = 0.5f;
    const int Kept = 0;   // in place of a rush
    const int OpeningTries = 4, FewestTries = 3;
    const double Precise = 0.1;   // how far off the wins may be; half of it takes four times as many tries
    const double Hopeless = 0.5;   // of the wins that are wanted

    // Wins of a sub-level, and how much of that each of five main levels loses: a rest, then harder until the fifth.
    static readonly double[] wins = [0.92, 0.81, 0.7];
    const double eventWins = 0.84;   // its levels are won once
    static readonly double[] losses = [0.6, 0.85, 1, 1.1, 1.25];

    // How much more rush a sub-level bears than the middle one.
    static readonly double[] ease = [0.07, 0, -0.05];

    /// <param name="Answer">The rush, and which part of the wanted wins it promises.</param>
    readonly record struct Tried(LevelInfo Level, RushGuess Guess, double[] Answer);

    static readonly string content = Path.Combine(Project.Root, "content");

    readonly Dictionary<int, RushFile> files = [];
    readonly Dictionary<(int Region, int Main, bool IsWaiting), List<Tried>> tried = [];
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

    static bool IsOpening(LevelInfo level)
    {
        CDManager.Data<LevelInfoTable>().GetBeginAndEndLevelFromRestaurant(level.cityId, level.region, out var first, out _);
        return level.lvl < first + 3;
    }

    // A restaurant's first levels are kind, and so is one that brings a new dish.
    static double Wanted(LevelInfo level)
    {
        var isNew = CDManager.Data<DishInfoTable>().DishInfos.Values.Any(dish => dish.region == level.region && dish.minLevel == level.lvl);
        var share = losses[(level.lvl - 1) % losses.Length] * (IsOpening(level) ? 0.6 : isNew ? 0.85 : 1);
        return 1 - ((1 - (Level.IsOfEvent(level) ? eventWins : wins[level.subLvl - 1])) * share);
    }

    /// <summary>The answer for a level. Those of its neighbours are corrected with it, so all are final only after the last level.</summary>
    double[] Find(LevelInfo level)
    {
        if (!FileOf(level).IsTuned(level.lvl))
            return [Kept];
        var kind = (level.region, level.Goal, level.HasTime());
        var alikes = (level.region, level.lvl, Newcomer.IsWaiting(level, level.lvl));   // with the same upgrades
        if (!tried.TryGetValue(alikes, out var others))
            tried[alikes] = others = [];
        var guess = others.Count == 0 && lastAlike.TryGetValue(kind, out var alike) ? RushGuess.Near(alike, spread: 0.25) : RushGuess.Near(0, spread: 0.6);
        others.ForEach(other => guess.Hear(other.Guess, EaseOf(other.Level) - EaseOf(level)));
        Try(level, guess, isNew: others.Count == 0);

        others.ForEach(other => other.Guess.Hear(guess, EaseOf(level) - EaseOf(other.Level)));
        others.Add(new(level, guess, new double[2]));
        others.ForEach(Answer);
        if (level.subLvl == 2)
            lastAlike[kind] = guess.Middle;
        return others[^1].Answer;
    }

    static double EaseOf(LevelInfo level) => ease[level.subLvl - 1];

    static void Answer(Tried level)
    {
        var wanted = Wanted(level.Level);
        level.Answer[0] = Math.Min(level.Guess.RushFor(wanted), IsOpening(level.Level) ? RushGuess.Hurried : RushGuess.Wildest);
        level.Answer[1] = level.Guess.WinsAt(level.Answer[0]) / wanted;
    }

    // Tries near the edge tell most.
    void Try(LevelInfo level, RushGuess guess, bool isNew)
    {
        var (trial, wanted) = (new Trial(level), Wanted(level));
        for (var round = 0; round < times && (round < FewestTries || guess.ErrorAt(guess.RushFor(wanted)) > Precise); round++)
        {
            var rush = guess.RushFor(isNew && round < OpeningTries ? 0.5 : Math.Min(wanted, 0.75));
            FileOf(level).Apply(level, rush);
            guess.Learn(rush, trial.Play(trial.SeedOf(seed, round), Skill).IsWon);
        }
    }
}
