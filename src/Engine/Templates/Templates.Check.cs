/*
 * Tries the content and gathers what is wrong instead of stopping at the first error. CheckAll
 * first builds each file that can stand alone, then the example path of each path rule. Try and
 * Make yield a root with its errors; Tell adds these to one shared list and shows the root to the
 * caller. NeedsValues holds back pieces with parameters that have no default.
 */
namespace Tobrellan.Engine;

public static partial class Templates
{
    internal const string ScenesFolder = "Assets/Scenes/";

    /// <summary>Opens every template and every scene there is and tells all errors at once, in order. <paramref name="look"/> is shown each.</summary>
    public static List<TemplateError> CheckAll(Action<SceneObject>? look = null)
    {
        // Unless FollowChanges is set, Resolve does not notice that its kept rules are old, so
        // they must go before the examples are tried.
        Forget();
        List<TemplateError> errors = [.. ContentFiles.Twins()];
        foreach (var path in ContentFiles.All())
        {
            if (ContentFiles.Get(path) is not { } file || !IsOurs(file))
                continue;
            // A piece that needs values is tried where it is used.
            if (!NeedsValues(file.Root) || file.Damage is not null)
                Try(path, file, [], errors, look);
        }
        foreach (var some in PathRules.ReadAll())
            CheckRules(some, errors, look);
        // Errors with equal file, line and text become one, as when a broken piece is used in
        // several places.
        return [.. errors.Distinct().OrderBy(error => error.File, StringComparer.Ordinal).ThenBy(error => error.Line)];
    }

    static void CheckRules(PathRules some, List<TemplateError> errors, Action<SceneObject>? look)
    {
        var file = some.File;
        if (file.Damage is { } damage)
            errors.Add(damage);
        foreach (var (line, example, problem) in some.Check())
        {
            // Check reports a missing example as a problem, so example! holds below. Resolve asks
            // plain files and all rules, so another one may answer.
            if (problem != "")
                errors.Add(new TemplateError(file.Name, line, problem));
            else if (Resolve(example!) is not { } source)
                errors.Add(new TemplateError(file.Name, line, $"no file answers for \"{example}\""));
            else if (source.File is not null)
                Try(example!, source.File, source.Values, errors, look);
            else if (Make(WithoutEnding(example!)) is var made)
                Tell(made.Root, made.Errors, errors, look);
        }
    }

    static void Try(string path, ContentFile file, Dictionary<string, string> values, List<TemplateError> errors, Action<SceneObject>? look)
    {
        var builder = new Builder();
        var root = path.StartsWith(ScenesFolder) ? builder.Scene(file, values, path) : builder.Template(file, values, path);
        Tell(root, builder.Errors, errors, look);
    }

    static void Tell(SceneObject? root, IEnumerable<TemplateError> found, List<TemplateError> errors, Action<SceneObject>? look)
    {
        errors.AddRange(found);
        if (root is not null)
            look?.Invoke(root);
    }

    // Other areas keep their own kinds of XML in content.
    static bool IsOurs(ContentFile file) => file.Damage is not null || file.Root.Name is "node" or "use" or "scene";

    static bool NeedsValues(Element root)
    {
        var given = root.Children.Where(element => element.Name == "default").SelectMany(element => element.Entries).Select(entry => entry.Name).ToHashSet();
        return Needs(root);

        bool Needs(Element element) =>
            element.Entries.Any(entry => Asks(entry.Value)) || Asks(element.Text) || element.Children.Any(Needs);

        // Fill itself finds the names, so the syntax is that of real use: with a default for city,
        // "$city" passes, "$name" is missing and "$$" asks for nothing. Given names need no real
        // value here.
        bool Asks(string text)
        {
            var missing = false;
            if (text.Contains('$'))
                new Scope(new ContentFile("", "", root, null, 0), given.ToDictionary(name => name, _ => "")) { Name = "" }.Fill(text, _ => missing = true);
            return missing;
        }
    }
}
