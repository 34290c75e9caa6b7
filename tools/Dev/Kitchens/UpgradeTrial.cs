using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Dev;

/// <summary>Raises each machine of a restaurant alone, and holds what the kitchen then does against the numbers that the upgrade dialog tells.</summary>
sealed class UpgradeTrial(int region)
{
    const int levels = 3, fps = 30;
    const int longWork = 40, shortWork = 3;   // seconds; a fire or ice that goes out at once is noticed, too
    const int longerThanAnyLevel = 100000;   // seconds
    const double dawdles = 2;   // seconds in which food may burn

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    readonly List<int> menu = Cook.Menu(region);
    readonly Dictionary<int, Dictionary<string, int>> even = [];   // counts with all machines at one level

    List<double>? usual, slow;   // when each dish is served

    public IEnumerable<string> Faults()
    {
        var machines = CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(machine => machine.region == region).ToList();
        return machines.SelectMany(machine => FaultsOf(machine).Select(fault => $"{machine.text} ({machine.id % 100}): {fault}"));
    }

    IEnumerable<string> FaultsOf(MachineInfo machine)
    {
        for (var level = 1; level < levels; level++)
            if (machine.portions[level] == machine.portions[level - 1] && machine.cookTime[level] == machine.cookTime[level - 1])
                yield return $"level {level + 1} brings nothing";
        var counted = Counted(machine);
        if (counted.Count > 0 ? !counted.Exists(machine.portions.SequenceEqual) : machine.portions.Distinct().Count() > 1 && !IsFeltAtEachLevel(machine))
            yield return $"the upgrade dialog tells of {Spelled(machine.portions)} places, the kitchen has {(counted.Count > 0 ? string.Join(" or ", counted.Select(Spelled)) : "always the same")}";
        if (machine.cookTime.Exists(time => time != 0) && !HasEffect(machine, row => row.cookTime, machine.cookTime[^1] > machine.cookTime[0] ? shortWork : longWork, dawdle: 0))
            yield return $"nothing takes the {Spelled(machine.cookTime)} s of which the upgrade dialog tells";
        if (machine.overcook.Exists(time => time != 0) && !HasEffect(machine, row => row.overcook, 1, dawdles))
            yield return $"nothing burns after the {Spelled(machine.overcook)} s of which the upgrade dialog tells";
    }

    static string Spelled(IEnumerable<int> numbers) => string.Join(" > ", numbers);

    // Places and portions

    /// <summary>What grows with the machine: places of a row, or portions of each food.</summary>
    List<List<int>> Counted(MachineInfo machine)
    {
        var found = Enumerable.Range(1, levels).Select(level => Counts(1, machine, level)).ToList();
        return [.. found[0].Keys.Select(row => found.ConvertAll(counts => counts[row])).Where(counts => counts.Distinct().Count() > 1)];
    }

    Dictionary<string, int> Counts(int others, MachineInfo machine, int level)
    {
        if (level == others && even.TryGetValue(level, out var known))
            return known;
        using var run = Headless.Start(fps: fps);
        Enter(run, others, machine, level);
        var counts = Kitchen.File.Rows.GroupBy(row => $"{row.name} {row.device}").ToDictionary(rows => rows.Key, rows => rows.Sum(CountOf) / Math.Max(1, rows.SelectMany(row => row.holds).Distinct().Count()));
        if (level == others)
            even[level] = counts;
        return counts;
    }

    static int CountOf(PlaceRow row) => Kitchen.Spots(row).Sum(spot => Kitchen.PortionsIn(spot).Most);

    // Play

    // Fewer strikes, or portions that only the kitchen's class counts
    bool IsFeltAtEachLevel(MachineInfo machine)
    {
        var times = Math.Max(levels, machine.portions.Max());
        var played = Enumerable.Range(1, levels).Select(level => Play(null, 0, null, machine, level, times)).ToList();
        return Enumerable.Range(1, levels - 1).All(level => !played[level].SequenceEqual(played[level - 1]));
    }

    bool HasEffect(MachineInfo machine, Func<MachineInfo, List<int>> time, int changed, double dawdle)
    {
        var expected = dawdle > 0 ? slow ??= Play(null, dawdle) : usual ??= Play(null, 0);
        List<int> seconds = [], written = [];
        var served = Play(expected, dawdle, () =>
        {
            seconds = time(CDManager.Data<MachineInfoTable>().MachineInfos[machine.id]);
            written = [.. seconds];
            for (var level = 0; level < seconds.Count; level++)
                seconds[level] = changed;
        });
        for (var level = 0; level < seconds.Count; level++)
            seconds[level] = written[level];   // the next game may read the same tables
        return served.Count < expected.Count;
    }

    /// <summary>Serves every dish as often as it could be kept ready, and stops at the first that comes at another time than was expected.</summary>
    List<double> Play(List<double>? expected, double dawdle, Action? change = null, MachineInfo? machine = null, int level = 1, int times = levels)
    {
        using var run = Headless.Start(fps: fps);
        Enter(run, 1, machine, level, change);
        run.Seconds(3);
        var cook = new Cook(run) { Dawdles = dawdle };
        var served = new List<double>();
        foreach (var dish in menu.SelectMany(dish => Enumerable.Repeat(dish, times)))
        {
            try
            {
                cook.ServeAll([dish]);
            }
            catch (Exception problem) when (problem is InvalidOperationException or TimeoutException)
            {
                // Burnt, or not done in time: that takes longer, and is the same each time.
            }
            // Smoked fish is taken from its hook burnt or not, and the level counts it.
            var mark = Clock.Now + (PlayerLevelData.CurBurnedCount * longerThanAnyLevel);
            if (expected is not null && Math.Abs(expected[served.Count] - mark) > Clock.Tolerance)
                break;
            served.Add(mark);
        }
        return served;
    }

    void Enter(Headless run, int others, MachineInfo? machine, int level, Action? change = null)
    {
        Level.Enter(run, KitchenTrial.LevelsOf(region)[^1], _ =>
        {
            change?.Invoke();
            foreach (var id in CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(other => other.region == region).Select(other => other.id))
                for (var reached = 1; reached < (id == machine?.id ? level : others); reached++)
                    PlayerRuntimeData.PlayerUpgradeDevice(region, id % 100);
        });
        KitchenTrial.PlayOn();
    }
}
