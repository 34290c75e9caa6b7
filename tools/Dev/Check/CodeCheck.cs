using System.Text.RegularExpressions;

namespace Tobrellan.Dev;

/// <summary>Builds the solution beside the normal one with all style rules on.</summary>
sealed partial class CodeCheck : ICheck
{
    public void Run(Action<string> report)
    {
        var tail = new Queue<string>();
        var found = 0;
        var code = Project.Run("dotnet",
            ["build", "--artifacts-path", ".cache/check", "-p:DevCheck=true", "-nologo", "-v", "q", "-clp:NoSummary", "-nodeReuse:false"],
            line =>
            {
                tail.Enqueue(line);
                if (tail.Count > 10)
                    tail.Dequeue();
                if (Fault().Match(line) is { Success: true } fault)
                {
                    found++;
                    report($"{Path.GetRelativePath(Project.Root, fault.Groups[1].Value)}({fault.Groups[2].Value}): {fault.Groups[3].Value}");
                }
            });
        if (code != 0 && found == 0)
            report("the solution does not build: " + string.Join('\n', tail));
    }

    [GeneratedRegex(@"^\s*(.+?)\((\d+)(?:,\d+)*\): (?:warning|error) (.+?)(?: \(http\S+\))?(?: \[.*\])?$")]
    private static partial Regex Fault();
}
