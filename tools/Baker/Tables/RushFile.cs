/*
 * Tries other rush values on a restaurant's levels and writes them back to its numbers file. Set
 * changes the arrays inside the source read at construction, Apply makes a level anew from them,
 * and Write spells out whatever they hold at that time. Values from earlier calls therefore stay
 * until they are set again.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>The "rush" of a restaurant's levels, for the bot that tunes them.</summary>
public sealed partial class RushFile
{
    const int numbersInALine = 9;

    readonly string path;
    readonly RestaurantFile source;

    public RushFile(string content, int region)
    {
        path = RestaurantFolders.FileOf(content, region, RestaurantFolders.Numbers)!;
        source = new RestaurantReader(new(path), content, new(content)).Read();
    }

    /// <summary>False for a level that its author keeps as it is written.</summary>
    public bool IsTuned(int main) => !source.Levels.ByHand.Any(change => change.Level == main && !change.Tuned);

    /// <summary>Changes a loaded level to what it would be with another rush.</summary>
    public void Apply(LevelInfo level, double rush)
    {
        // Has to come before the level is made, since LevelMaker works from the source. Goals,
        // limits and orders are replaced; the rest of the loaded level stays.
        Set(level.lvl, level.subLvl, rush);
        var made = new LevelMaker(source, number => RestaurantMaker.DishId(source, number)).Make(level.lvl, level.subLvl);
        (level.goals, level.limits, level.orders) = (made.goals, made.limits, made.orders);
    }

    public void Set(int main, int sub, double rush)
    {
        // A rush in a change by hand goes before the table. Otherwise a missing entry starts with
        // ones: Set(12, 2, 1.3) in a city gives [1, 1.3, 1]. Events have one number, so sub has to
        // be 1 there.
        if (ByHand(main) is null)
            source.Levels.Rush.TryAdd(main, source.IsEvent ? [1] : [1, 1, 1]);
        (ByHand(main) ?? source.Levels.Rush[main])[sub - 1] = rush;
    }

    /// <summary>Into the file; all else in it stays as it is written.</summary>
    public void Write()
    {
        var text = File.ReadAllText(path);
        // The pattern does not cross lines, so a change is found if its level and, further on, its
        // rush stand on one line.
        foreach (var change in source.Levels.ByHand.Where(change => change.Rush is not null))
            text = Regex.Replace(text, $"""(?<="level": {change.Level},.*"rush": \[)[^\]]*""", Spelled(change.Rush!));
        // An existing table is replaced; failing that, one is put at the head of the levels, or a
        // levels block at the end of the file.
        if (source.Levels.Rush.Count > 0)
            text = Table().IsMatch(text) ? Table().Replace(text, TableText())
                : Levels().IsMatch(text) ? Levels().Replace(text, $"$0\n    {TableText()},")
                : $"{text.TrimEnd().TrimEnd('}').TrimEnd()},\n  \"levels\": {{\n    {TableText()}\n  }}\n}}\n";
        File.WriteAllText(path, text);
    }

    string TableText()
    {
        var entries = source.Levels.Rush.OrderBy(entry => entry.Key).Select(entry => $"\"{entry.Key}\": [{Spelled(entry.Value)}]");
        // Nine numbers make three city levels a line, or nine event levels.
        return $"\"rush\": {{\n      {string.Join(",\n      ", entries.Chunk(numbersInALine / (source.IsEvent ? 1 : 3)).Select(line => string.Join(", ", line)))}\n    }}";
    }

    /// <summary>
    /// The invariant culture keeps the decimal point that JSON needs; 1.237 is written as 1.24.
    /// </summary>
    static string Spelled(double[] rush) => string.Join(", ", rush.Select(number => number.ToString("0.00", CultureInfo.InvariantCulture)));

    double[]? ByHand(int main) => source.Levels.ByHand.LastOrDefault(change => change.Level == main && change.Rush is not null)?.Rush;

    /// <summary>
    /// Ends at the first closing brace, so the map can hold no braces. A rush by hand is a list and
    /// does not match.
    /// </summary>
    [GeneratedRegex("""
        "rush":\s*\{[^}]*\}
        """)]
    private static partial Regex Table();

    [GeneratedRegex("""
        "levels":\s*\{
        """)]
    private static partial Regex Levels();
}
