using System.Text.RegularExpressions;

namespace Tobrellan.Baker.Tables;

/// <summary>Finds the numbers of texts in code and templates. A text that nobody wrote shows as an empty label, without a word in the log.</summary>
static partial class TextUses
{
    /// <summary>The numbers in all files of one kind below a folder, with their places.</summary>
    public static IEnumerable<(string File, int Line, int Text)> In(string folder, string pattern)
    {
        if (!Directory.Exists(folder))
            yield break;
        foreach (var file in Directory.GetFiles(folder, pattern, SearchOption.AllDirectories))
        {
            if (Path.GetRelativePath(folder, file).Split(Path.DirectorySeparatorChar)[0] is "bin" or "obj")
                continue;
            var isCode = file.EndsWith(".cs", StringComparison.Ordinal);
            foreach (var (index, line) in File.ReadLines(file).Index())
                foreach (var match in (isCode ? InCode().Matches(line.Split("//")[0]) : InTemplate().Matches(line)).ToArray())
                    foreach (var number in match.Groups["text"].Captures.ToArray())
                        yield return (file, index + 1, int.Parse(number.Value));
        }
    }

    // What is handed to a look-up, and any other number from the blocks that screens use; whole thousands there only begin a block.
    [GeneratedRegex(@"(?:GetText|ChangeKey)\((?<text>[1-9]\d{0,8})\s*[,)]|(?<![\w.#])(?<text>(?:[234]0\d|31[01]|[59]00)(?!000)\d{3})(?![\w.])")]
    private static partial Regex InCode();

    [GeneratedRegex("""\b(?:Key|\w*(?:[tT]ext|[tT]itle)(?:Ids?|IDs?)?)="(?:(?<text>[1-9]\d{4,8}) ?)+"|(?<=[" ])(?<text>(?:[234]0\d|31[01]|[59]00)\d{3})(?=[" ])""")]
    private static partial Regex InTemplate();
}
