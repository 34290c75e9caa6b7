using System.Text.Json;

namespace Tobrellan.Baker;

/// <summary>The faces that content/fonts/fonts.json names, each a pack of its own: the game reads glyphs straight from the disk.</summary>
sealed class FontPlan : IPlan
{
    public IEnumerable<Job> Plan(Kitchen kitchen)
    {
        var file = Path.Combine(kitchen.Options.Content, "fonts", "fonts.json");
        if (!File.Exists(file))
            yield break;
        foreach (var (name, source) in Faces(kitchen, file))
            yield return new Job
            {
                Name = $"fonts/{name}",
                Key = Kitchen.KeyOf(name, source, kitchen.Packages.VersionOf(source)),
                Labels = kitchen.Labels.Of($"fonts/{name}"),
                Make = pack => pack.Add($"fonts/{name}.ttf", File.ReadAllBytes(kitchen.Packages.File(source)), pack: false),
            };
    }

    static Dictionary<string, string> Faces(Kitchen kitchen, string file)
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
