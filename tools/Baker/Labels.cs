using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tobrellan.Baker;

/// <summary>
/// Which labels a path carries, by the rules of content/labels.json: "Label_City_{n}": "Assets/Cities/City{n}/" labels all
/// that begins so. A label may have several beginnings.
/// </summary>
public sealed partial class Labels
{
    readonly List<(string Label, Regex Path)> rules = [];

    internal static Labels Read(Kitchen kitchen)
    {
        var labels = new Labels();
        var file = Path.Combine(kitchen.Options.Content, "labels.json");
        if (!File.Exists(file))
            return labels;
        try
        {
            foreach (var (label, paths) in JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(file))!)
                foreach (var path in paths.ValueKind == JsonValueKind.Array ? paths.EnumerateArray().Select(p => p.GetString()!) : [paths.GetString()!])
                    labels.rules.Add((label, new Regex("^" + Placeholder().Replace(Regex.Escape(path), "(?<$1>[0-9A-Za-z]+)"))));
        }
        catch (JsonException problem)
        {
            kitchen.Report(file, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" Path:")[0]);
        }
        return labels;
    }

    /// <summary>The labels of a path in content, in the order of the rules.</summary>
    public string[] Of(string path)
    {
        var found = new List<string>();
        foreach (var (label, pattern) in rules)
        {
            if (pattern.Match(path) is not { Success: true } match)
                continue;
            var name = match.Groups.Values.Skip(1).Aggregate(label, (text, group) => text.Replace($"{{{group.Name}}}", group.Value));
            if (!found.Contains(name))
                found.Add(name);
        }
        return [.. found];
    }

    // As it looks after escaping.
    [GeneratedRegex(@"\\\{(\w+)\}")]
    private static partial Regex Placeholder();
}
