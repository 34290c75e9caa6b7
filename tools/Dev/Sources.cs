/*
 * Lists C# files folder by folder, in ordinal order within each; folders that don't exist are
 * skipped, and so are paths with an obj or bin part.
 */
namespace Tobrellan.Dev;

static class Sources
{
    /// <summary>The C# files that people wrote, in order.</summary>
    public static IEnumerable<string> All(params string[] folders) =>
        from folder in folders
        let full = Path.Combine(Project.Root, folder)
        where Directory.Exists(full)
        from file in Directory.EnumerateFiles(full, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        let parts = file.Split(Path.DirectorySeparatorChar)
        where !parts.Contains("obj") && !parts.Contains("bin")
        select file;
}
