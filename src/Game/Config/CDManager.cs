namespace Tobrellan.Game.ConfigureTable;

/// <summary>The registry of all tables.</summary>
public static partial class CDManager
{
    /// <summary>The table of a kind. Null when its file could not be read or nothing is loaded yet, which few callers need to think of.</summary>
    [Pending]
    public static T Data<T>() where T : ConfigTable => null!;

    [Pending]
    public static T ExtraHandle<T>() where T : class => null!;
}
