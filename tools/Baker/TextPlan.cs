/*
 * Turns the text files of the content folder into pack jobs, one for each pairing of top folder
 * and labels. Plan picks and groups the paths and gives each job a key made from paths and
 * fingerprints. The bytes themselves are read only when a job's Make runs.
 */
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>Templates, scenes, tables and texts, as they stand.</summary>
sealed class TextPlan : IPlan
{
    static readonly string[] endings = [".xml", ".json", ".txt", ".csv", ".sksl", ".html"];

    // What only the baker reads.
    static readonly string[] skipped = ["source", "sound"];

    public IEnumerable<Job> Plan(Kitchen kitchen)
    {
        var content = kitchen.Options.Content;
        // With labels x and y, "kitchen/a.xml" goes to the group "kitchen+x+y". A file straight in
        // the content folder counts as "top".
        foreach (var group in Directory.GetFiles(content, "*", SearchOption.AllDirectories)
            .Where(file => endings.Contains(Path.GetExtension(file)) && Path.GetFileName(file) != RecipeFile.FileName)
            .Select(kitchen.ContentPath)
            .Where(path => !path.Split('/').Any(skipped.Contains) && !TableMaker.IsSource(path))
            .GroupBy(path => string.Join('+', kitchen.Labels.Of(ContentNames.Of(path)).Prepend(path.Contains('/') ? path[..path.IndexOf('/')] : "top")))
            .OrderBy(group => group.Key, StringComparer.Ordinal))
        {
            // Sorted, so that the job's key does not hang on the order in which the disk lists
            // files.
            string[] paths = [.. group.Order(StringComparer.Ordinal)];
            // The first path's labels serve for the whole group, as labels are part of what it was
            // grouped by.
            yield return new Job
            {
                Name = $"{group.Key}.texts",
                Key = Kitchen.KeyOf(paths.Select(path => $"{path} {kitchen.Fingerprint(Path.Combine(content, path))}")),
                Labels = kitchen.Labels.Of(ContentNames.Of(paths[0])),
                Make = pack =>
                {
                    foreach (var path in paths)
                        pack.Add(ContentNames.Of(path), File.ReadAllBytes(Path.Combine(content, path)));
                },
            };
        }
    }
}
