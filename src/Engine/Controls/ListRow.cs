namespace Tobrellan.Engine;

/// <summary>A row of a <see cref="RowList"/>. It comes back with another index when it has left the window.</summary>
public sealed class ListRow : Component
{
    /// <summary>Which row of the list it shows now.</summary>
    public int Index { get; internal set; }

    internal string Template = "";
}
