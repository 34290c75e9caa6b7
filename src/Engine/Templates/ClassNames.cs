using System.Collections.Concurrent;
using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>Finds the game's classes by the names that files use for them.</summary>
static class ClassNames
{
    const string Ours = "Tobrellan.";

    static readonly Dictionary<string, List<Type>> byName = [];
    static readonly HashSet<Assembly> seen = [];
    static readonly ConcurrentDictionary<string, Type> components = [];

    static ClassNames() => AppDomain.CurrentDomain.AssemblyLoad += static (_, loaded) => Learn(loaded.LoadedAssembly);

    /// <summary>
    /// The component class of a name such as "Fryer", or "Cooking.Fryer" where two share one. Otherwise null with the reason.
    /// </summary>
    public static Type? Component(string name, out string problem)
    {
        problem = "";
        if (components.TryGetValue(name, out var type))
            return type;
        type = Find(name, typeof(Component), out problem);
        if (type is not null)
            components[name] = type;
        return type;
    }

    public static Type? Find(string name, Type kind, out string problem)
    {
        problem = "";
        List<Type> matches = [];
        lock (byName)
        {
            if (seen.Count == 0)
            {
                LoadGame();
                foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
                    Learn(assembly);
            }
            foreach (var type in byName.GetValueOrDefault(name[(name.LastIndexOf('.') + 1)..], []))
            {
                if (type.IsAssignableTo(kind) && (!name.Contains('.') || ("." + FullName(type)).EndsWith("." + name)))
                    matches.Add(type);
            }
        }
        if (matches.Count == 1)
            return matches[0];
        // The engine's own class is meant unless the file says otherwise.
        if (matches.Count > 1 && matches.Find(type => type.Assembly == typeof(Component).Assembly) is { } own)
            return own;
        problem = matches.Count == 0
            ? $"there is no {(kind == typeof(Component) ? "component" : kind.Name)} \"{name}\""
            : $"\"{name}\" may be {string.Join(" or ", matches.Select(FullName))}: write the namespace too";
        return null;
    }

    /// <summary>All classes of a kind that can be made, by name.</summary>
    public static List<Type> All(Type kind)
    {
        Find("", kind, out _);
        lock (byName)
            return [.. byName.Values.SelectMany(types => types).Where(type => type.IsAssignableTo(kind)).OrderBy(FullName, StringComparer.Ordinal)];
    }

    // Nothing may have touched the game's assembly yet, as in a tool that only opens files.
    static void LoadGame()
    {
        try
        {
            Assembly.Load(Ours + "Game");
        }
        catch (FileNotFoundException)
        {
            // A program with the engine alone.
        }
    }

    static string FullName(Type type) => type.FullName!.Replace('+', '.');

    static void Learn(Assembly assembly)
    {
        if (assembly.IsDynamic || assembly.GetName().Name?.StartsWith(Ours) != true)
            return;
        lock (byName)
        {
            if (!seen.Add(assembly))
                return;
            components.Clear();
            foreach (var type in assembly.GetTypes())
            {
                if (!type.IsClass || type.IsAbstract || type.IsGenericTypeDefinition || type.Name[0] == '<')
                    continue;
                if (!byName.TryGetValue(type.Name, out var same))
                    byName[type.Name] = same = [];
                same.Add(type);
            }
        }
    }
}
