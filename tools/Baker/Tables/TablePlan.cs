/*
 * Plans a single job that bakes all tables into one pack, or none if there are no sources. The
 * tables are read and written only when Make runs.
 */
using System.Text.Json;

namespace Tobrellan.Baker.Tables;

/// <summary>One pack with all tables.</summary>
sealed class TablePlan : IPlan
{
    public IEnumerable<Job> Plan(Kitchen kitchen)
    {
        var content = kitchen.Options.Content;
        string[] sources = [.. TableMaker.Sources(content)];
        if (sources.Length == 0)
            yield break;

        var settings = Path.Combine(content, "settings.json");
        // The key covers paths and fingerprints of the sources, those of the menus and the
        // settings, and the build of this module, so a change in any of them changes the key.
        yield return new Job
        {
            Name = "tables",
            Key = Kitchen.KeyOf(sources.Concat(MenuMaker.Sources(content)).Append(settings).Select(path => $"{kitchen.ContentPath(path)} {kitchen.Fingerprint(path)}").Append($"{typeof(TablePlan).Module.ModuleVersionId}")),
            Labels = ["Label_Config"],
            Make = pack =>
            {
                // The settings must hold an entry "key", or this throws.
                var key = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(settings))!["key"];
                foreach (var (name, rows) in new TableMaker(content, kitchen.Report).Make().Tables)
                    pack.Add($"Assets/ConfigureABData/{name}Table.bytes", TableFile.Write(name, rows, key));
            },
        };
    }
}
