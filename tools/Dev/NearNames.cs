using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>What somebody may have meant by a name that nothing answers to.</summary>
static class NearNames
{
    const int Most = 6;

    public static StageException Instead(string wrong)
    {
        var files = new ContentNames(Path.Combine(Project.Root, "content")).All.Select(name => Path.ChangeExtension(name, null).Replace("Assets/Scenes/", ""));
        var near = files.Concat(Stage.All().Select(stage => stage.Name))
            .Where(name => !name.EndsWith("paths", StringComparison.Ordinal) && !name.EndsWith("pictures", StringComparison.Ordinal))
            .OrderByDescending(name => Likeness(name, wrong)).Take(Most);
        return new StageException($"nothing is called \"{wrong}\". Near it: {string.Join(", ", near)}");
    }

    // The share of letter pairs that the last parts of both names have in common.
    static double Likeness(string one, string other)
    {
        var (first, second) = (Pairs(one), Pairs(other));
        return first.Intersect(second).Count() / (first.Count + second.Count + 1.0);
    }

    static HashSet<(char, char)> Pairs(string name)
    {
        var last = Path.GetFileName(name).ToLowerInvariant();
        return [.. last.Zip(last.Skip(1))];
    }
}
