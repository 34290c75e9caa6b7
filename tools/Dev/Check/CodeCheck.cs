/*
 * Builds into a folder of its own and gathers faults from two sources: the lines the build prints,
 * and the SARIF logs lying in that folder afterwards. Both go through Tell, which counts them and
 * makes paths relative to the project. The count matters at the end, when a failed build without
 * any recognised fault is reported by its last lines instead.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tobrellan.Dev;

/// <summary>Builds the solution beside the normal one with all style rules on.</summary>
sealed partial class CodeCheck : ICheck
{
    const string Folder = ".cache/check";

    public bool NeedsGame => false;

    public void Run(Action<string> report)
    {
        // Holds the last ten lines at most, for a failure that names no file and line.
        var tail = new Queue<string>();
        var found = 0;
        var code = Project.Run("dotnet",
            ["build", "--artifacts-path", Folder, "-p:DevCheck=true", "-nologo", "-v", "q", "-clp:NoSummary", "-nodeReuse:false"],
            line =>
            {
                tail.Enqueue(line);
                if (tail.Count > 10)
                    tail.Dequeue();
                if (Fault().Match(line) is { Success: true } fault)
                    Tell(fault.Groups[1].Value, fault.Groups[2].Value, fault.Groups[3].Value);
            });
        // A project that did not change is not compiled again, but what the compiler said of it is still there.
        foreach (var (file, line, text) in Directory.EnumerateFiles(Path.Combine(Project.Root, Folder), "*.sarif").SelectMany(Faults))
            Tell(file, line, text);
        // An error without a place in a file does not match the pattern, so without this a broken
        // build would pass in silence.
        if (code != 0 && found == 0)
            report("the solution does not build: " + string.Join('\n', tail));

        void Tell(string file, string line, string text)
        {
            found++;
            report($"{Path.GetRelativePath(Project.Root, file)}({line}): {text}");
        }
    }

    /// <summary>
    /// Reads only the first run of a log and the first location of each result. Notes, suppressed
    /// results and those without a place are passed over.
    /// </summary>
    static IEnumerable<(string File, string Line, string Text)> Faults(string log)
    {
        using var all = JsonDocument.Parse(File.ReadAllBytes(log));
        foreach (var fault in all.RootElement.GetProperty("runs")[0].GetProperty("results").EnumerateArray())
        {
            if (fault.GetProperty("level").GetString() is not ("warning" or "error") || fault.TryGetProperty("suppressions", out _) || !fault.TryGetProperty("locations", out var places))
                continue;
            var place = places[0].GetProperty("physicalLocation");
            // The log holds an escaped URI; LocalPath turns "%20" back into a space, so that the
            // path can be made relative.
            yield return (new Uri(place.GetProperty("artifactLocation").GetProperty("uri").GetString()!).LocalPath,
                place.GetProperty("region").GetProperty("startLine").ToString(),
                $"{fault.GetProperty("ruleId")}: {fault.GetProperty("message").GetProperty("text")}");
        }
    }

    /// <summary>
    /// "A.cs(12,5): error CS1002: ; expected [B.csproj]" gives "A.cs", "12" and "CS1002: ;
    /// expected". The column, a link in brackets and the project at the end are matched outside the
    /// groups and so dropped.
    /// </summary>
    [GeneratedRegex(@"^\s*(.+?)\((\d+)(?:,\d+)*\): (?:warning|error) (.+?)(?: \(http\S+\))?(?: \[.*\])?$")]
    private static partial Regex Fault();
}
