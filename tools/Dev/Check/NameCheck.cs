using System.Text.RegularExpressions;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Panels and assets that C# asks for by name have to exist: otherwise a misspelt one shows only when a player stands before it.</summary>
sealed partial class NameCheck : ICheck
{
    // A row or an event may have its own in these. None does so far, and a general one shows.
    static readonly string[] optional =
    [
        "Assets/CommonPanel/Texture/LockBuildingDialog/Common/",
        "Assets/Extend/Prefab/AvatarPrefab/",
        "Assets/Guild/Textures/ActiveAssetBundle/PuzzleActivity/",
        "Assets/Home/Prefabs/ActivityYachtDecoItem/",
    ];

    const string Sounds = "Assets/Audio/Sounds/";   // SoundCheck knows what is in there

    readonly HashSet<string> words = [];            // whatever content or code gives as a name
    readonly List<(string File, string Text)> sources = [];
    readonly List<string> paths = [];
    readonly List<string> patterns = [];            // of paths.xml, up to their first "*"
    readonly Dictionary<string, string> constants = [];

    public void Run(Action<string> report)
    {
        ReadContent();
        sources.AddRange(Sources.All("src", "tools").Select(static file => (file, File.ReadAllText(file))));
        sources.ForEach(source => ReadNames(source.File, source.Text));
        foreach (var (file, text) in sources)
        {
            foreach (var (at, fault) in MissingPanels(file, text).Concat(MissingWords(text)).Concat(MissingPaths(text)).Where(found => !IsComment(text, found.At)))
                report($"{Path.GetRelativePath(Project.Root, file)}({1 + text.AsSpan(0, at).Count('\n')}): {fault}");
        }
    }

    void ReadContent()
    {
        var content = Path.Combine(Project.Root, "content");
        paths.AddRange(new ContentNames(content).All);
        words.UnionWith(paths.Select(static name => Path.GetFileNameWithoutExtension(name)));
        foreach (var pack in PackIndex.ReadOrEmpty(Path.Combine(Project.Root, "packs")).Packs)
        {
            paths.AddRange(pack.Files.Select(static file => file.Path));
            paths.AddRange(pack.Atlases.SelectMany(static atlas => atlas.Sprites, static (atlas, sprite) => $"{atlas.Folder}/{sprite.Name}"));
        }
        paths.AddRange(Effects.Names.Select(static name => $"Assets/Materials/{name}"));
        foreach (var file in Directory.EnumerateFiles(content, "*.xml", SearchOption.AllDirectories).Concat(Directory.EnumerateFiles(Path.Combine(content, "sound"), "*.json")))
        {
            var text = File.ReadAllText(file);
            words.UnionWith(QuotedWord().Matches(text).Select(static word => word.Groups[1].Value));
            if (Path.GetFileName(file) == "paths.xml")
                patterns.AddRange(Pattern().Matches(text).Select(static rule => rule.Groups[1].Value));
        }
        patterns.AddRange([Sounds, .. optional]);
    }

    void ReadNames(string file, string text)
    {
        foreach (Match constant in Constant().Matches(text))
            constants[$"{TypeOf(file)}.{constant.Groups[1].Value}"] = constant.Groups[2].Value;
        words.UnionWith(NamedByCode().Matches(text).Select(static name => name.Groups[1].Value));
    }

    // Whatever is opened, in quotes or as a constant.
    IEnumerable<(int At, string Fault)> MissingPanels(string file, string text) =>
        from call in PanelCall().Matches(text)
        from part in NameInCall().Matches(call.Groups[1].Value)
        let name = part.Groups[1].Success ? part.Groups[1].Value : ValueOf(part.Value, TypeOf(file))
        where name is not null && !Assets.Has($"UIWindow/{name}.prefab")
        select (call.Groups[1].Index + part.Index, $"there is no panel \"{name}\"");

    // Tables and messages too: the ending tells that it is meant to be a panel. A constant counts where it is used.
    IEnumerable<(int At, string Fault)> MissingWords(string text) =>
        from line in Words().Matches(Constant().Replace(text, static constant => new string(' ', constant.Length)))
        from name in PanelName().Matches(line.Value)
        where !words.Contains(name.Value)
        select (line.Index + name.Index, $"there is no panel \"{name.Value}\"");

    IEnumerable<(int At, string Fault)> MissingPaths(string text) =>
        from path in AssetPath().Matches(text)
        where !IsThere(path.Groups[1].Value) && !IsUnused(text, path.Index)
        select (path.Index, $"there is no \"{path.Groups[1].Value}\"");

    // What is still to be filled in counts as far as it is known.
    bool IsThere(string path)
    {
        if (!path.Contains('{') && Path.HasExtension(path))
            return path.EndsWith(".mat", StringComparison.Ordinal) ? paths.Contains(Path.ChangeExtension(path, null)) : Assets.Has(path);
        var known = path.Split('{')[0];
        return paths.Exists(other => other.StartsWith(known, StringComparison.Ordinal))
            || patterns.Exists(pattern => pattern.StartsWith(known, StringComparison.Ordinal) || known.StartsWith(pattern, StringComparison.Ordinal));
    }

    // The system names some constants that this game has no use for.
    bool IsUnused(string text, int at) =>
        Constant().Match(text, text.LastIndexOf('\n', at) + 1) is { Success: true } constant && constant.Groups[2].Index == at + 1
        && sources.Sum(source => Regex.Count(source.Text, $@"\b{constant.Groups[1].Value}\b")) == 1;

    string? ValueOf(string constant, string type) =>
        constants.GetValueOrDefault(constant.Contains('.') ? string.Join('.', constant.Split('.')[^2..]) : $"{type}.{constant}");

    // "Common.Panels.cs" is a part of Common.
    static string TypeOf(string file) => Path.GetFileName(file).Split('.')[0];

    static bool IsComment(string text, int at) => text.AsSpan(text.LastIndexOf('\n', at) + 1).TrimStart().StartsWith("//");

    [GeneratedRegex("""
        "(\w+)"
        """)]
    private static partial Regex QuotedWord();

    [GeneratedRegex("""match="([^"*]*)""")]
    private static partial Regex Pattern();

    [GeneratedRegex("""const string (\w+) = "([^"]*)";""")]
    private static partial Regex Constant();

    [GeneratedRegex("""(?:\bName = |RegisterMessage(?:<[^>]*>)?\()"(\w+)""")]
    private static partial Regex NamedByCode();

    // The first argument, up to its comma or to the end of the call.
    [GeneratedRegex("""\b(?:(?:Open|Get|Create|Close)Panel|\w*Panel(?:Opening)?ByName)(?:<\w+>)?\(((?:[^,()]|\([^()]*\))*)""")]
    private static partial Regex PanelCall();

    [GeneratedRegex("""(?<![$\w(])(?:"|nameof\()(\w+)[")](?! *\+)|(?<!["\w.])[A-Z][\w.]*(?! *\+)""")]
    private static partial Regex NameInCall();

    [GeneratedRegex("""(?<=")[\w ]+(?=")""")]
    private static partial Regex Words();

    [GeneratedRegex(@"\b[A-Z][A-Za-z\d]*(?:Panel|Dialog)(?:New|\d)?\b")]
    private static partial Regex PanelName();

    [GeneratedRegex("""
        "(Assets/[^"]+)"
        """)]
    private static partial Regex AssetPath();
}
