/*
 * Chooses levels from the loaded tables and applies the caller's work to each, here or spread over
 * child processes. Run loads the configuration first, because Chosen reads its tables. With more
 * than one job, Gather starts this same command again once per share, with --share added; each
 * child does its part and prints one line of numbers per level, which Gather parses back. The
 * parent therefore gets the same kind of list either way, while a child gets null.
 */
using System.Diagnostics;
using System.Globalization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Does something for many levels, in several processes: a process holds one game at a time.</summary>
static class Sweep
{
    /// <summary>
    /// The numbers that the work gives for each level of --region or --city from --from to --to, the middle sub-level before the others.
    /// Null in the processes that only do a share of it.
    /// </summary>
    public static List<(LevelInfo Level, double[] Numbers)>? Run(Arguments arguments, List<string> errors, Func<LevelInfo, double[]> work)
    {
        CDManager.LoadConfig();
        var levels = Chosen(arguments);
        // The unit of sharing is the main level, so its sub-levels stay in one process; Tuner.Find
        // needs that, as they learn from each other in memory.
        var mains = levels.GroupBy(level => level.lvl).ToList();
        // No more jobs than main levels: 3 of them on 16 cores give 3 jobs.
        var jobs = Math.Clamp((int)arguments.Number("jobs", arguments.Has("region") ? 1 : Environment.ProcessorCount), 1, mains.Count);
        if (jobs > 1 && !arguments.Has("share"))
            return Gather(levels, jobs, errors);

        GiveWay();
        // Each further row of jobs is shifted by one. With 4 jobs, share 0 takes indexes 0, 7, 10
        // and 13, not 0, 4, 8 and 12, so levels that recur in a fixed rhythm spread over the
        // shares.
        var share = mains.Where((_, index) => (index + (index / jobs)) % jobs == arguments.Number("share", 0));
        var found = share.SelectMany(main => main.OrderBy(level => level.subLvl != 2)).Select(level => (Level: level, Numbers: work(level))).ToList();
        errors.Distinct().Take(10).ToList().ForEach(Console.WriteLine);
        if (!arguments.Has("share"))
            return [.. found.OrderBy(row => row.Level.id)];
        // Gather reads these lines: the id, then the numbers, in a culture that both sides agree
        // on.
        foreach (var (level, numbers) in found)
            Console.WriteLine(string.Join(' ', numbers.Prepend(level.id).Select(number => number.ToString(CultureInfo.InvariantCulture))));
        return null;
    }

    // It takes minutes, and others work meanwhile. A priority that is low already cannot be raised.
    static void GiveWay()
    {
        using var process = Process.GetCurrentProcess();
        if (process.PriorityClass == ProcessPriorityClass.Normal)
            process.PriorityClass = ProcessPriorityClass.BelowNormal;
    }

    static List<LevelInfo> Chosen(Arguments arguments)
    {
        var (from, to) = (arguments.Number("from", 1), arguments.Number("to", int.MaxValue));
        var all = arguments.Text("weekly") switch
        {
            null => CDManager.Data<LevelInfoTable>().LevelInfos,
            "stock" => CDManager.Data<StockLevelInfoTable>().LevelInfos,
            "challenge" => CDManager.Data<RestaurantChallengeLevelInfoTable>().LevelInfos,
            var other => throw UsageException.Unknown("weekly event", other, ["challenge", "stock"]),
        };
        var levels = all.Values.Where(level => level.lvl >= from && level.lvl <= to
            && (arguments.Has("region") ? level.region == arguments.Number("region", 0) : level.cityId == arguments.Number("city", 1))).ToList();
        if (arguments.Text("only") is { } only)
            levels.RemoveAll(level => !only.Split(',').Contains($"{level.lvl}.{level.subLvl}"));
        // The regions are copied to a list first, as the loop removes from the levels they come
        // from.
        foreach (var region in levels.Select(level => level.region).Distinct().Where(region => !Newcomer.HasMenu(region)).ToList())
        {
            // A share stays silent, since Gather takes a line without a level's id for an error.
            if (!arguments.Has("share"))
                Console.WriteLine($"restaurant {region} has no menu, or its kitchen file has mistakes: its levels are left out");
            levels.RemoveAll(level => level.region == region);
        }
        // Never empty, or the clamp in Run would get a maximum below its minimum.
        return levels.Count > 0 ? levels : throw new UsageException("there are no such levels");
    }

    static List<(LevelInfo, double[])> Gather(List<LevelInfo> levels, int jobs, List<string> errors)
    {
        var found = new List<(LevelInfo Level, double[])>();
        Environment.SetEnvironmentVariable("DOTNET_gcConcurrent", "0");   // the cores are taken
        Parallel.For(0, jobs, share => Project.Run("dotnet", [.. Environment.GetCommandLineArgs(), "--jobs", $"{jobs}", "--share", $"{share}"], line =>
        {
            var words = line.Split(' ');
            // Lines of several shares arrive at once; the lock guards both found and errors.
            lock (found)
                if (levels.Find(level => $"{level.id}" == words[0]) is { } level)
                    found.Add((level, [.. words.Skip(1).Select(word => double.Parse(word, CultureInfo.InvariantCulture))]));
                else
                    errors.Add(line);
        }));
        if (found.Count < levels.Count)
            errors.Add($"{levels.Count - found.Count} levels were not played");
        errors.Distinct().Take(20).ToList().ForEach(Console.WriteLine);
        return [.. found.OrderBy(row => (row.Level.lvl, row.Level.subLvl))];
    }
}
