using System.Text.RegularExpressions;
using Tobrellan.Baker.Tables;
using Tobrellan.Game;

namespace Tobrellan.Baker;

/// <summary>A restaurant's folder as the baker reads it, with those of its models.</summary>
sealed partial class Restaurant
{
    const string ArtFolder = "art";

    readonly string content;
    readonly Lazy<Machine[]> machines;

    Restaurant(string content, KitchenFile file)
    {
        (this.content, File) = (content, file);
        Folders = [.. file.Family.Select(region => Path.GetDirectoryName(RestaurantFolders.FileOf(content, region, RestaurantFolders.Kitchen))!)];
        Looks = new(file.Family, ReadLooks);
        machines = new(ReadMachines);
    }

    public KitchenFile File { get; }
    public Looks Looks { get; }

    /// <summary>Its own first.</summary>
    public string[] Folders { get; }

    public int Region => File.region;

    /// <summary>0 while it has no numbers, and for events: nothing is bought there, and no sign hangs in a city.</summary>
    public int City => Region > RestaurantFile.LastOfCities ? 0 : RestaurantFolders.FileOf(content, Region, RestaurantFolders.Numbers) is { } numbers
        && CityNumber().Match(System.IO.File.ReadAllText(numbers)) is { Success: true } city ? int.Parse(city.Groups[1].Value) : 0;

    /// <summary>Whether its numbers say that a machine has as many places at every level.</summary>
    public bool StaysAsItIs(int device) => machines.Value.Any(machine => machine.Id == device && machine.Places?.Distinct().Count() == 1);

    Machine[] ReadMachines() => RestaurantFolders.FileOf(content, Region, RestaurantFolders.Numbers) is { } path ? new SourceFile(path).Read<RestaurantFile>().Machines : [];

    /// <summary>Those with a sound kitchen file; the check of the kitchens tells the mistakes of the others.</summary>
    public static List<Restaurant> All(string content)
    {
        var files = new Dictionary<int, KitchenFile?>();
        KitchenFile? Read(int region)
        {
            if (files.TryAdd(region, null) && RestaurantFolders.FileOf(content, region, RestaurantFolders.Kitchen) is { } path)
                files[region] = KitchenFile.Parse(System.IO.File.ReadAllText(path), Path.GetRelativePath(content, path), Read);
            return files[region];
        }
        var regions = RestaurantFolders.All(content).Select(folder => int.TryParse(Path.GetFileName(folder).Split('-')[0], out var region) ? region : 0);
        return [.. regions.Distinct().Select(Read).Where(file => file is { Errors: [] }).Select(file => new Restaurant(content, file!))];
    }

    /// <summary>A restaurant's drawings are baked with its kitchen, not as a folder of their own.</summary>
    public static bool HoldsDrawings(string contentPath) => contentPath.Split('/') is ["restaurants", _, ArtFolder];

    /// <summary>The files with the drawings of the family's member so far up.</summary>
    public IEnumerable<string> DrawingsAt(int depth) => FilesIn(Path.Combine(Folders[depth], ArtFolder)).Where(Drawings.IsDrawing);

    /// <summary>The templates that it may use: its own, its models', and the pantry's of these looks.</summary>
    public IEnumerable<string> Templates(IEnumerable<string> looks) =>
    [
        .. Folders.SelectMany(folder => FilesIn(Path.Combine(folder, "pieces")).Append(Path.Combine(folder, RestaurantFolders.Kitchen))),
        .. looks.Select(look => Path.Combine(content, "pieces", "kitchen", look + ".xml")).Where(System.IO.File.Exists),
    ];

    public bool HasClips(string name) =>
        Folders.Any(folder => System.IO.File.Exists(Path.Combine(folder, "rigs", name + ".xml")))
        || System.IO.File.Exists(Path.Combine(content, "ui", "Cooking", "Looks", "rigs", $"machine-{name}.xml"));

    static IEnumerable<string> FilesIn(string folder) => Directory.Exists(folder) ? Directory.GetFiles(folder).Order(StringComparer.Ordinal) : [];

    (string Text, string File)? ReadLooks(string name)
    {
        var path = name == Looks.Pantry ? Path.Combine(content, name) : RestaurantFolders.FileOf(content, int.Parse(name.Split('/')[1]), "looks.json");
        return System.IO.File.Exists(path) ? (System.IO.File.ReadAllText(path), path) : null;
    }

    [GeneratedRegex(@"""city""\s*:\s*(\d+)")]
    private static partial Regex CityNumber();
}
