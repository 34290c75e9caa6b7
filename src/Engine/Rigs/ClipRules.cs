using System.Text;

namespace Tobrellan.Engine;

/// <summary>
/// Finds the clip that a name asks for. The name itself comes first; then without its numbers, which become variants;
/// then by the rules of content/clipnames.xml; then the part before the first "_".
/// </summary>
static class ClipRules
{
    const string RulesPath = "clipnames";

    sealed record Rule(string Start, string? End, string? Clip)
    {
        public bool Fits(string name) => End is null
            ? name == Start
            : name.Length >= Start.Length + End.Length && name.StartsWith(Start, StringComparison.Ordinal) && name.EndsWith(End, StringComparison.Ordinal);
    }

    static ContentFile? source;
    static readonly List<Rule> rules = [];

    public static ClipMatch Find(RigFile file, string name)
    {
        if (file.Clip(name) is { } same)
            return new ClipMatch(same, []);
        if (file.Exact)
            return default;

        var (plain, numbers) = Split(name);
        if (file.Clip(plain) is { } numbered)
            return new ClipMatch(numbered, numbers);

        ReadRules();
        foreach (var rule in rules)
        {
            if (!rule.Fits(name))
                continue;
            // The first rule that fits decides: a look of its own must not turn into another one.
            return rule.Clip is not null && file.Clip(rule.Clip) is { } ruled ? new ClipMatch(ruled, numbers) : default;
        }

        var cut = plain.IndexOf('_');
        return cut > 0 && file.Clip(plain[..cut]) is { } shorter ? new ClipMatch(shorter, numbers) : default;
    }

    /// <summary>"work2_3" is "work" with 2 and 3; "3_up" is "up" with 3.</summary>
    static (string Plain, string[] Numbers) Split(string name)
    {
        var plain = new StringBuilder();
        var numbers = new List<string>();
        for (var i = 0; i < name.Length; i++)
        {
            if (!char.IsAsciiDigit(name[i]))
            {
                plain.Append(name[i]);
                continue;
            }
            var start = i;
            while (i + 1 < name.Length && char.IsAsciiDigit(name[i + 1]))
                i++;
            numbers.Add(name[start..(i + 1)]);
        }
        var text = plain.ToString();
        while (text.Contains("__"))
            text = text.Replace("__", "_");
        return (text.Trim('_'), [.. numbers]);
    }

    static void ReadRules()
    {
        var file = ContentFiles.Get(RulesPath);
        if (ReferenceEquals(file, source))
            return;
        source = file;
        rules.Clear();
        foreach (var element in file?.Root.Children ?? [])
        {
            var pattern = element["name"] ?? "";
            var star = pattern.IndexOf('*');
            if (element.Name != "clip" || pattern == "")
                Log.Error($"{file!.Name}({element.Line}): a rule is <clip name=\"*_idle\" is=\"idle\" />");
            else
                rules.Add(star < 0 ? new Rule(pattern, null, element["is"]) : new Rule(pattern[..star], pattern[(star + 1)..], element["is"]));
        }
    }
}
