using System.Globalization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Does something for many levels, in several processes: a process holds one game at a time.</summary>
static class Sweep
{
    /// <summary>
    /// The numbers that the work gives for each level of --city from --from to --to. Null in the processes that only do a share of it.
    /// </summary>
    public static List<(LevelInfo Level, double[] Numbers)>? Run(Arguments arguments, List<string> errors, Func<LevelInfo, double[]> work)
    {
        CDManager.LoadConfig();
        var (city, from, to) = (arguments.Number("city", 1), arguments.Number("from", 1), arguments.Number("to", int.MaxValue));
        var levels = CDManager.Data<LevelInfoTable>().LevelInfo.FindAll(level => level.cityId == city && level.lvl >= from && level.lvl <= to);
        if (arguments.Text("only") is { } only)
            levels.RemoveAll(level => !only.Split(',').Contains($"{level.lvl}.{level.subLvl}"));
        if (levels.Count == 0)
            throw new UsageException("there are no such levels");
        var jobs = Math.Max(1, (int)arguments.Number("jobs", Environment.ProcessorCount));
        if (!arguments.Has("share"))
            return Gather(levels, Math.Min(jobs, levels.Count), errors);

        foreach (var level in levels.Where((_, index) => (index + (index / jobs)) % jobs == arguments.Number("share", 0)))
            Console.WriteLine(string.Join(' ', work(level).Prepend(level.id).Select(number => number.ToString(CultureInfo.InvariantCulture))));
        errors.Distinct().Take(10).ToList().ForEach(Console.WriteLine);
        return null;
    }

    static List<(LevelInfo, double[])> Gather(List<LevelInfo> levels, int jobs, List<string> errors)
    {
        var found = new List<(LevelInfo Level, double[])>();
        Environment.SetEnvironmentVariable("DOTNET_gcConcurrent", "0");   // the cores are taken
        Parallel.For(0, jobs, share => Project.Run("dotnet", [.. Environment.GetCommandLineArgs(), "--jobs", $"{jobs}", "--share", $"{share}"], line =>
        {
            var words = line.Split(' ');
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
