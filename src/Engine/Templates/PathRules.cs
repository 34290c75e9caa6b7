using System.Text.RegularExpressions;

namespace Tobrellan.Engine;

/// <summary>
/// A paths.xml, in any folder of content: one file, or one C# builder, answers for all paths of a pattern. "*" stands for any
/// part of a name and is handed on as $1, $2, ... A file that begins with "./" lies beside the rules.
/// </summary>
sealed class PathRules(ContentFile file)
{
    const string Name = "paths";

    readonly List<Rule> rules = [.. file.Root.Children.Select(element => new Rule(element, file.Path[..^Name.Length]))];

    public ContentFile File => file;

    public bool IsOld => Templates.FollowChanges && !ReferenceEquals(file, ContentFiles.Get(file.Path));

    /// <summary>Those of deeper folders come first: a feature's own rule holds before a general one.</summary>
    public static List<PathRules> ReadAll() =>
    [
        .. ContentFiles.All().Where(path => Path.GetFileName(path) == Name).OrderByDescending(path => path.Count('/'))
            .Select(ContentFiles.Get).OfType<ContentFile>().Select(file => new PathRules(file)),
    ];

    public TemplateSource? Find(string path)
    {
        foreach (var rule in rules)
        {
            if (rule.Match(path) is { } source)
                return source;
        }
        return null;
    }

    /// <summary>What is wrong with the rules themselves, and a path to try for each.</summary>
    public IEnumerable<(int Line, string? Example, string Problem)> Check()
    {
        foreach (var rule in rules)
            yield return (rule.Line, rule.Example, rule.Problem);
    }

    sealed class Rule
    {
        readonly Element element;
        readonly string folder;
        readonly Regex pattern;

        public Rule(Element element, string folder)
        {
            this.folder = folder;
            this.element = element;
            pattern = new Regex($"^{Regex.Escape(element["match"] ?? "").Replace(@"\*", "([^/]*)")}$", RegexOptions.CultureInvariant);
        }

        public int Line => element.Line;

        public string? Example => element["example"];

        public string Problem
        {
            get
            {
                if (element["match"] is null || (element["file"] is null) == (element["build"] is null))
                    return "write match=\"...\" with file=\"...\" or build=\"...\"";
                if (Example is null)
                    return "give an example=\"...\": a path of this kind, to be tried";
                return pattern.IsMatch(Example) ? "" : "the example does not match";
            }
        }

        public TemplateSource? Match(string path)
        {
            if (pattern.Match(path) is not { Success: true } match)
                return null;
            var values = new Dictionary<string, string>();
            foreach (var (name, value, _) in element.Entries)
            {
                if (name is not ("match" or "file" or "build" or "example"))
                    values[name] = match.Result(value);
            }
            if (element["build"] is { } builder)
                return new TemplateSource(null, builder, values);
            var named = match.Result(element["file"] ?? "");
            return ContentFiles.Get(named.StartsWith("./", StringComparison.Ordinal) ? folder + named[2..] : named) is { } file ? new TemplateSource(file, null, values) : null;
        }
    }
}

/// <summary>Where a template comes from: a file or the class that builds it.</summary>
readonly record struct TemplateSource(ContentFile? File, string? Builder, Dictionary<string, string> Values, string Rules = "");
