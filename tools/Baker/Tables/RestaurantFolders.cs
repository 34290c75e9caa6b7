namespace Tobrellan.Baker.Tables;

/// <summary>Each restaurant has one folder in content/restaurants. Its name begins with the number: "001-bakery".</summary>
public static class RestaurantFolders
{
    public const string Kitchen = "kitchen.xml", Numbers = "numbers.json";

    public static IEnumerable<string> All(string content) =>
        Path.Combine(content, "restaurants") is var top && Directory.Exists(top) ? Directory.GetDirectories(top).Order(StringComparer.Ordinal) : [];

    /// <summary>Null when the restaurant has no such file.</summary>
    public static string? FileOf(string content, int region, string name) =>
        All(content).Where(folder => Path.GetFileName(folder).Split('-')[0] == $"{region:000}").Select(folder => Path.Combine(folder, name)).FirstOrDefault(File.Exists);
}
