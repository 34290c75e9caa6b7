namespace Tobrellan.Baker;

public sealed record BakeOptions
{
    /// <summary>What authors write.</summary>
    public required string Content { get; init; }

    /// <summary>Where the packs go.</summary>
    public required string Packs { get; init; }

    /// <summary>Painted pictures, kept between bakes.</summary>
    public required string Cache { get; init; }

    /// <summary>The folder with package.json, for ready pictures and fonts.</summary>
    public required string Packages { get; init; }

    /// <summary>Stop when the title and the first city can be played.</summary>
    public bool OnlyFirst { get; init; }

    /// <summary>The options for a checkout of the game.</summary>
    public static BakeOptions For(string root) => new()
    {
        Content = Path.Combine(root, "content"),
        Packs = Path.Combine(root, "packs"),
        Cache = Path.Combine(MainCheckout(root), ".cache", "bake"),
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

    // Work trees share what was painted: their .git is a file that names the main checkout.
    static string MainCheckout(string root)
    {
        var git = Path.Combine(root, ".git");
        if (!File.Exists(git))
            return root;
        var target = File.ReadAllText(git).Replace("gitdir:", "").Trim();
        var cut = target.IndexOf("/.git/", StringComparison.Ordinal);
        return cut > 0 && Directory.Exists(target[..cut]) ? target[..cut] : root;
    }
}
