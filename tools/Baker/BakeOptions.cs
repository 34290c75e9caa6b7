using Tobrellan.Engine;

namespace Tobrellan.Baker;

public sealed record BakeOptions
{
    /// <summary>What authors write.</summary>
    public required string Content { get; init; }

    /// <summary>Where the packs go.</summary>
    public required string Packs { get; init; }

    /// <summary>Painted pictures, coded pages and sounds, kept between bakes.</summary>
    public required string Cache { get; init; }

    /// <summary>The folder with package.json, for ready pictures and fonts.</summary>
    public required string Packages { get; init; }

    /// <summary>How far to bake.</summary>
    public BakeStage Until { get; init; } = BakeStage.Everything;

    /// <summary>How many processes paint at once, if the memory allows it. 0: the baker paints by itself.</summary>
    public int Painters { get; init; } = Environment.ProcessorCount;

    /// <summary>The options for a checkout of the game.</summary>
    public static BakeOptions For(string root) => new()
    {
        Content = Path.Combine(root, "content"),
        Packs = Path.Combine(root, "packs"),
        Cache = SharedCache() ?? Path.Combine(root, ".cache", "bake"),
        Packages = Path.Combine(root, "tools", "Baker"),
    };

    /// <summary>The checkout that the program was built in.</summary>
    public static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder is not null && !File.Exists(Path.Combine(folder.FullName, "global.json")))
            folder = folder.Parent;
        return folder?.FullName ?? throw new InvalidOperationException($"{AppContext.BaseDirectory} lies in no checkout of the game");
    }

    // All checkouts of a user share it: what is in it goes by what it was made from. Null when there is no such place.
    static string? SharedCache()
    {
        if (Environment.GetEnvironmentVariable("TOBRELLAN_CACHE") is { Length: > 0 } chosen)
            return Path.GetFullPath(chosen);
        var caches = OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } own ? own
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache");
        try
        {
            return Path.IsPathRooted(caches) ? Directory.CreateDirectory(Path.Combine(caches, "tobrellan-bake")).FullName : null;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
