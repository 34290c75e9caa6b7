using System.Text.Json;

namespace Tobrellan.Baker;

/// <summary>The font files of content/fonts/fonts.json by name.</summary>
public sealed class Faces
{
    readonly Kitchen kitchen;

    /// <summary>Where each face lies in the packages.</summary>
    public IReadOnlyDictionary<string, string> Files { get; }

    internal Faces(Kitchen kitchen)
    {
        this.kitchen = kitchen;
        var file = Path.Combine(kitchen.Options.Content, "fonts", "fonts.json");
        Files = File.Exists(file) ? Read(file) : [];
    }

    /// <summary>The face's file on the disk. Waits for the packages.</summary>
    public string Place(string name) => kitchen.Packages.File(Files[name]);

    Dictionary<string, string> Read(string file)
    {
        try
        {
            using var json = JsonDocument.Parse(File.ReadAllText(file));
            return json.RootElement.GetProperty("faces").Deserialize<Dictionary<string, string>>()!;
        }
        catch (Exception problem) when (problem is JsonException or KeyNotFoundException)
        {
            kitchen.Report(file, (int)((problem as JsonException)?.LineNumber ?? 0) + 1, problem.Message);
            return [];
        }
    }
}
