namespace Tobrellan.Engine;

/// <summary>Lays out rows, columns, grids and fitted boxes.</summary>
public static class Layout
{
    /// <summary>Lays out the object and all below it at once.</summary>
    public static void Now(SceneObject top) { }

    internal static void RunFrame() { }
}
