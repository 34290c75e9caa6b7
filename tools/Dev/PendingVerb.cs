/*
 * Counts the lines under src and tools that begin with a Pending attribute and prints a sum for
 * each folder. The exit code is 1 while any are left, so a script can test for it.
 */
using System.Text.RegularExpressions;

namespace Tobrellan.Dev;

/// <summary>Counts the members that are still stand-ins for something to come.</summary>
static partial class PendingVerb
{
    public static int Run(Arguments arguments)
    {
        var counts = new SortedDictionary<string, int>(StringComparer.Ordinal);
        foreach (var file in Sources.All("src", "tools"))
            if (Mark().Count(File.ReadAllText(file)) is > 0 and var marks)
                counts[Folder(file)] = counts.GetValueOrDefault(Folder(file)) + marks;

        foreach (var (folder, count) in counts)
            Console.WriteLine($"{count,6}  {folder}");
        var all = counts.Values.Sum();
        Console.WriteLine(all == 0 ? "nothing is pending" : $"{all} pending");
        return all == 0 ? 0 : 1;
    }

    static string Folder(string file) =>
        Path.GetDirectoryName(Path.GetRelativePath(Project.Root, file))!.Replace('\\', '/');

    /// <summary>
    /// Spaces may come before the bracket but nothing else, so an attribute that is commented out
    /// does not count.
    /// </summary>
    [GeneratedRegex(@"^\s*\[Pending\b", RegexOptions.Multiline)]
    private static partial Regex Mark();
}
