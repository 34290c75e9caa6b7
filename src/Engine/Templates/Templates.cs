namespace Tobrellan.Engine;

/// <summary>
/// Objects described in content files. A template belongs to no scene and is never shown; <see cref="SceneObject.Copy"/>
/// makes what the player sees.
/// </summary>
public static partial class Templates
{
    static readonly string[] endings = [".prefab", ".xml", ".asset"];
    static readonly Dictionary<string, Template> known = [];
    static readonly Dictionary<SceneObject, string> paths = [];
    static List<PathRules>? rules;

    /// <summary>For developers: the next copy after a change in a file shows it.</summary>
    public static bool FollowChanges { get; set; }

    /// <summary>The authors' folder; null in a built game, which reads the packs.</summary>
    public static string? Folder
    {
        get => ContentFiles.Folder;
        set
        {
            ContentFiles.SetFolder(value);
            Forget();
        }
    }

    /// <summary>The template at a path such as "UIWindow/ShopPanel.prefab". What is wrong in its file goes to the log.</summary>
    public static SceneObject? Load(string path)
    {
        path = WithoutEnding(path);
        if (known.TryGetValue(path, out var template) && !template.IsOld)
            return template.Root;

        var made = Make(path);
        foreach (var error in made.Errors)
            Log.Error(error.ToString());
        if (made.Root is null && template?.Root is not null)
            made = made with { Root = template.Root };      // half-saved: the last good one stays
        known[path] = made;
        if (made.Root is not null)
            paths[made.Root] = path;
        return made.Root;
    }

    /// <summary>The objects of a scene file, fresh and not shown yet; null when there is none.</summary>
    internal static List<SceneObject>? CopyScene(string path) =>
        Load(path) is { } scene ? [.. Copier.Run(scene).Children] : null;

    /// <summary>Reads a file with the pieces that it uses, and if wanted the pixels of its pictures, on other threads.</summary>
    internal static async Task ReadAhead(string path, bool pictures)
    {
        if (Resolve(path)?.File is not { } file)
            return;
        var folders = new HashSet<string>();
        await Task.Run(() => ReadPieces(file.Root, 0, folders)).ConfigureAwait(false);
        if (pictures)
            await Task.WhenAll(folders.Select(Assets.Prefetch)).ConfigureAwait(false);
    }

    static void ReadPieces(Element element, int depth, HashSet<string> folders)
    {
        if (element.Name == "use" && depth < 8 && element["file"] is { } piece && !piece.Contains('$') && ContentFiles.Get(WithoutEnding(piece)) is { } file)
            ReadPieces(file.Root, depth + 1, folders);
        if (element["Sprite"] is { } sprite && !sprite.Contains('$') && sprite.LastIndexOf('/') is > 0 and var cut)
            folders.Add(sprite[..cut]);
        foreach (var inner in element.Children)
            ReadPieces(inner, depth, folders);
    }

    /// <summary>For developers: changed files are noticed at once instead of within a moment.</summary>
    public static void LookAgain() => ContentFiles.LookAgain();

    /// <summary>Drops all templates; they are read again when needed.</summary>
    public static void Forget()
    {
        known.Clear();
        paths.Clear();
        rules = null;
        Assets.Release();
    }

    /// <summary>The template that copies should be made of now.</summary>
    internal static SceneObject Latest(SceneObject template) =>
        FollowChanges && paths.TryGetValue(template, out var path) ? Load(path) ?? template : template;

    /// <summary>The file or builder that answers for a path.</summary>
    internal static TemplateSource? Resolve(string path)
    {
        path = WithoutEnding(path);
        if (path == "")
            return null;
        if (ContentFiles.Get(path) is { } file)
            return new TemplateSource(file, null, []);
        if (rules is null || rules.Count == 0 || rules.Exists(static some => some.IsOld))
            rules = PathRules.ReadAll();
        foreach (var some in rules)
        {
            if (some.Find(path) is { } source)
                return source with { Rules = some.File.Name };
        }
        return null;
    }

    static Template Make(string path)
    {
        if (Resolve(path) is not { } source)
            return new Template(null, [], []);
        var name = path[(path.LastIndexOf('/') + 1)..];
        if (source.File is null)
            return Build(source, path, name);
        var builder = new Builder();
        var root = path.StartsWith(ScenesFolder) ? builder.Scene(source.File, source.Values, name) : builder.Template(source.File, source.Values, name);
        return new Template(root, builder.Files, builder.Errors);
    }

    static Template Build(TemplateSource source, string path, string name)
    {
        var template = new SceneObject(name, template: true);
        try
        {
            if (ClassNames.Find(source.Builder!, typeof(ITemplateBuilder), out var problem) is not { } type)
                return new Template(null, [], [new TemplateError(source.Rules, 1, problem)]);
            ((ITemplateBuilder)Activator.CreateInstance(type, nonPublic: true)!).Build(template, source.Values);
            return new Template(template, [], []);
        }
        catch (Exception error)
        {
            return new Template(template, [], [new TemplateError(source.Rules, 1, $"{source.Builder} failed for {path}: {error}")]);
        }
    }

    static string WithoutEnding(string path)
    {
        foreach (var ending in endings)
        {
            if (path.EndsWith(ending, StringComparison.Ordinal))
                return path[..^ending.Length];
        }
        return path;
    }

    sealed record Template(SceneObject? Root, List<ContentFile> Files, List<TemplateError> Errors)
    {
        public bool IsOld
        {
            get
            {
                if (!FollowChanges)
                    return false;
                if (Root is null && Files.Count == 0)
                    return true;
                foreach (var file in Files)
                {
                    if (!ReferenceEquals(ContentFiles.Get(file.Path), file))
                        return true;
                }
                return false;
            }
        }
    }
}
