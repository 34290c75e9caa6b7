using System.Text.RegularExpressions;

namespace Tobrellan.Engine;

/// <summary>
/// A feature's files lie together, but the game asks for them by kind: "ui/Shop/Store/ShopPanel.xml" is "UIWindow/ShopPanel",
/// its "pieces/tag.xml" is "pieces/tag", its "rigs/till.xml" is "rigs/till", and "restaurants/001-bakery/kitchen.xml" is "kitchens/1".
/// A restaurant's looks, pieces and clips go by its number: "kitchens/1/rigs/whisk". All other files go by their place.
/// </summary>
public sealed partial class ContentNames
{
    readonly Dictionary<string, string> places = [];

    /// <summary>Looks through the authors' folder.</summary>
    public ContentNames(string folder)
    {
        foreach (var place in NamedFiles(folder))
        {
            if (!places.TryAdd(Of(place), place))
                Twins.Add((place, places[Of(place)]));
        }
    }

    /// <summary>Files that go by the name of an earlier one.</summary>
    public List<(string Place, string Other)> Twins { get; } = [];

    /// <summary>The names of all XML files, with their ending.</summary>
    public IEnumerable<string> All => places.Keys.Where(name => name.EndsWith(".xml", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    /// <summary>The name that the game knows a file by. Both are paths in content, with their ending.</summary>
    public static string Of(string place)
    {
        if (OwnPart().Match(place) is { Success: true } part)
            return part.Groups[1].Value;
        if (Panel().Match(place) is { Success: true } panel)
            return "UIWindow/" + panel.Groups[1].Value;
        if (OwnOfKitchen().Match(place) is { Success: true } own)
            return $"kitchens/{own.Groups[1].Value}/{own.Groups[2].Value}";
        return Kitchen().Match(place) is { Success: true } kitchen ? $"kitchens/{kitchen.Groups[1].Value}.xml" : place;
    }

    /// <summary>Where the file of this name lies in content; null when there is none.</summary>
    public string? PlaceOf(string name) => places.GetValueOrDefault(name);

    static IEnumerable<string> NamedFiles(string folder) => !Directory.Exists(folder) ? [] :
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(IsNamed)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal);

    static bool IsNamed(string file) => file.EndsWith(".xml", StringComparison.Ordinal) || Path.GetFileName(file) == "looks.json";

    [GeneratedRegex(@"^ui/(?:[^/]+/)+?((?:pieces|rigs)/(?!pictures\.xml)[^/]+\.xml)$")]
    private static partial Regex OwnPart();

    // Areas and features begin with a capital; folders such as "prefabs" hold what a paths.xml hands out.
    [GeneratedRegex(@"^ui/(?:[A-Z][^/]*/)*(?!(?:paths|pictures|lessons)\.xml)([^/]+\.xml)$")]
    private static partial Regex Panel();

    [GeneratedRegex(@"^restaurants/0*(\d+)[^/]*/kitchen\.xml$")]
    private static partial Regex Kitchen();

    [GeneratedRegex(@"^restaurants/0*(\d+)[^/]*/(looks\.json|(?:pieces|rigs)/[^/]+\.xml)$")]
    private static partial Regex OwnOfKitchen();
}
