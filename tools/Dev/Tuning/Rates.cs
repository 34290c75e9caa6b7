/*
 * Plays levels several times each with a simulated player and prints how often they are won, by
 * main level, by tens and overall. Sweep calls Measure for the levels and gives back its numbers,
 * which Run puts into rows; Line and BySub format them. The exit code depends on errors, not on
 * how low the rates are.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>How often a newcomer wins each level at the first try, with its purse beside it.</summary>
static class Rates
{
    readonly record struct Row(LevelInfo Level, double Rate, double Gold, double Seconds);

    public static int Run(Arguments arguments, List<string> errors)
    {
        var (seed, times) = ((int)arguments.Number("seed", 2), (int)arguments.Number("times", 10));   // other seeds than the tuning's
        var skill = arguments.Has("idle") ? Trial.Idle : (float)arguments.Number("skill", 0.5);
        // When nothing was measured there is nothing to print, and that fails only if there were
        // errors.
        if (Sweep.Run(arguments, errors, level => Measure(new(level, (int)arguments.Number("later", 0)), seed, times, skill)) is not { Count: > 0 } found)
            return errors.Count == 0 ? 0 : 1;

        // The order of Numbers is that of the array Measure returns: rate, gold, seconds.
        List<Row> rows = [.. found.Select(row => new Row(row.Level, row.Numbers[0], row.Numbers[1], row.Numbers[2]))];
        Console.WriteLine("level  goal      won at sub-level   seconds   gold, reckoned   purse  next upgrade  behind");
        foreach (var main in rows.GroupBy(row => row.Level.lvl))
            Console.WriteLine(Line([.. main]));
        Console.WriteLine("levels           won at sub-level    lowest");
        // Minus one keeps 10 with 1 to 9: levels 1 to 10 give 0, and 11 to 20 give 1.
        foreach (var ten in rows.GroupBy(row => (row.Level.lvl - 1) / 10))
            Console.WriteLine($"{$"{ten.First().Level.lvl} to {ten.Last().Level.lvl}",-15}{BySub(ten)}   {ten.Min(row => row.Rate),5:0%}");
        var lowest = rows.MinBy(row => row.Rate);
        Console.WriteLine($"{(skill == Trial.Idle ? "idle" : $"skill {skill}")}, {times} tries at each of {rows.Count} levels:{BySub(rows)} won, "
            + $"lowest {lowest.Rate:0%} at {lowest.Level.id}, {errors.Count} errors");
        return errors.Count == 0 ? 0 : 1;
    }

    static double[] Measure(Trial trial, int seed, int times, float skill)
    {
        var tries = trial.Play(seed, times, skill);
        var wins = tries.FindAll(result => result.IsWon);
        // Gold is averaged over the wins alone, seconds over all tries. Without any,
        // DefaultIfEmpty makes the average 0 instead of throwing. 7 wins in 10 tries give 0.7.
        return [(double)wins.Count / Math.Max(1, times), wins.Select(win => win.Gold).DefaultIfEmpty().Average(), tries.Select(result => result.Seconds).DefaultIfEmpty().Average()];
    }

    static string Line(List<Row> main)
    {
        // Gold and seconds are those of the first row only; the rates cover all sub-levels.
        var (level, _, gold, seconds) = main[0];
        var player = new Newcomer(level.cityId, level.lvl);
        var goal = level.Goal.ToString()[3..].Replace("Golds", "Gold") + (level.HasTime() ? "*" : "");
        var behind = player.Wanted.Count(upgrade => upgrade.Recommended <= level.lvl);
        return $"{level.lvl,4}  {goal,-10}{BySub(main)}   {seconds,7:0}  {gold,5:0}  {player.Earnings(level),8}  {player.Gold,6}  {player.Wanted.FirstOrDefault().Price,12}  {behind,6}";
    }

    /// <summary>
    /// One column for each sub-level. For one main level that is its own rate, for ten levels the
    /// mean: 80% and 60% give 70%.
    /// </summary>
    static string BySub(IEnumerable<Row> rows) => string.Concat(rows.GroupBy(row => row.Level.subLvl).Select(sub => $"{sub.Average(row => row.Rate),6:0%}"));
}
