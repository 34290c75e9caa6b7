using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tobrellan.Baker;

/// <summary>
/// Which labels a path carries, by the rules of content/labels.json: "Label_City_{n}": "Assets/Cities/City{n}/" labels all
/// that begins so. A label may have several beginnings; * stands for any folder's name, {n} for a number, and {city} for
/// a name from the list "{city}", which counts as its place in it. What begins as in "first" is baked before the title,
/// folders as well as single pictures, what as in "soon" right after it, in that order and without labels.
/// </summary>
public sealed partial class Labels
{
    /// <summary>The folder of single pictures that come first while the rest of their own folders waits.</summary>
    public const string Early = "early";

    const string First = "first", Soon = "soon", Cities = "{city}";
    const string Kitchens = "Label_GameScene_", Scenes = "GameScene", Maps = "Label_City_", Rooms = "Label_Home_", Streets = "ActivityMapEvent";
    const float KitchensInACity = 4, SharedTurn = 1, FeatureTurn = 2.5f, KitchensForARoom = 2, EventTurn = 700;

    readonly List<(string Label, Regex Path)> rules = [];
    string[] first = [], soon = [], cities = [];

    internal static Labels Read(Kitchen kitchen)
    {
        var labels = new Labels();
        var file = Path.Combine(kitchen.Options.Content, "labels.json");
        if (!File.Exists(file))
            return labels;
        try
        {
            var lists = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(file))!.ToDictionary(row => row.Key, row => Texts(row.Value));
            labels.first = lists.Remove(First, out var first) ? first : [];
            labels.soon = lists.Remove(Soon, out var soon) ? soon : [];
            labels.cities = lists.Remove(Cities, out var cities) ? cities : [];
            foreach (var (label, paths) in lists)
                labels.rules.AddRange(paths.Select(path => (label, labels.Pattern(path))));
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
        if (soon.Any(beginning => path.StartsWith(beginning, StringComparison.Ordinal)))
            return [];
        var found = new List<string>();
        foreach (var (label, pattern) in rules)
        {
            if (pattern.Match(path) is not { Success: true } match)
                continue;
            var number = match.Groups["city"] is { Success: true } city ? $"{Array.IndexOf(cities, city.Value) + 1}" : match.Groups["n"].Value;
            var name = label.Replace("{n}", number);
            if (!found.Contains(name))
                found.Add(name);
        }
        return [.. found];
    }

    /// <summary>Whether the first two levels need the pictures of a folder. "first" names labels too, and a single folder by a final $.</summary>
    public bool IsFirst(string folder) =>
        first.Length == 0 || folder == Early || Of($"{folder}/").Any(first.Contains) || first.Any(beginning => Begins(folder, beginning));

    /// <summary>Whether "first" names this picture, but not all of its folder.</summary>
    public bool IsEarly(string folder, string name) =>
        first.Any(beginning => $"{folder}/{name}".StartsWith(beginning, StringComparison.Ordinal)) && !IsFirst(folder);

    /// <summary>When a new player will need the pictures of a folder, counted in kitchens. What all screens share has no label.</summary>
    public float Turn(string folder) => Array.FindIndex(soon, beginning => Begins(folder, beginning)) is >= 0 and var place
        ? place - soon.Length
        : Of($"{folder}/").Select(TurnOf).DefaultIfEmpty(SharedTurn).Min();

    // An event that runs is fetched before its turn.
    static float TurnOf(string label) => label.StartsWith(Streets, StringComparison.Ordinal) ? EventTurn : NumberIn(label, Kitchens) ?? NumberIn(label, Scenes) ?? (NumberIn(label, Maps) - 1) * KitchensInACity - 0.5f
        ?? NumberIn(label, Rooms) * KitchensForARoom - 0.5f ?? FeatureTurn;

    static bool Begins(string folder, string beginning) => $"{folder}/$".StartsWith(beginning, StringComparison.Ordinal);

    static int? NumberIn(string label, string beginning) =>
        label.StartsWith(beginning, StringComparison.Ordinal) && int.TryParse(label[beginning.Length..], out var number) ? number : null;

    static string[] Texts(JsonElement value) =>
        value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray().Select(one => one.GetString()!)] : [value.GetString()!];

    Regex Pattern(string path) => new("^" + Placeholder().Replace(Regex.Escape(path), found => found.Value switch
    {
        @"\{n}" => @"0*(?<n>\d+)",
        @"\{city}" => $"(?<city>{string.Join('|', cities)})",
        _ => "[^/]*",
    }));

    // As they look after escaping.
    [GeneratedRegex(@"\\\{(n|city)\}|\\\*")]
    private static partial Regex Placeholder();
}
