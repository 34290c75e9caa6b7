namespace Tobrellan.Dev;

/// <summary>Finds what the tool consists of: a new check or figure needs no list to be entered in.</summary>
static class Parts
{
    public static IEnumerable<T> All<T>() =>
        from type in typeof(Parts).Assembly.GetTypes()
        where type is { IsAbstract: false, IsClass: true } && type.IsAssignableTo(typeof(T))
        orderby type.Name
        select (T)Activator.CreateInstance(type)!;

    /// <summary>Those that have this in their names, or all.</summary>
    public static T[] Named<T>(string kind, string? name) where T : class
    {
        T[] all = [.. All<T>()];
        var found = Array.FindAll(all, part => part.GetType().Name.Contains(name ?? "", StringComparison.OrdinalIgnoreCase));
        return found.Length > 0 ? found : throw UsageException.Unknown(kind, name!, all.Select(static part => part.GetType().Name));
    }
}
