namespace Tobrellan.Dev;

/// <summary>Finds what the tool consists of: a new check or figure needs no list to be entered in.</summary>
static class Parts
{
    public static IEnumerable<T> All<T>() =>
        from type in typeof(Parts).Assembly.GetTypes()
        where type is { IsAbstract: false, IsClass: true } && type.IsAssignableTo(typeof(T))
        orderby type.Name
        select (T)Activator.CreateInstance(type)!;
}
