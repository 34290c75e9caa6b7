namespace Tobrellan.Game;

/// <summary>An element of a kitchen file. Its fields with small initials are the attributes.</summary>
public abstract class KitchenLine
{
    /// <summary>Where it was written last, as messages name it.</summary>
    public string Source { get; internal set; } = "";

    /// <summary>Components and objects beside the usual ones.</summary>
    public KitchenParts Parts { get; internal set; } = KitchenParts.None;

    // Lists are replaced and never changed, so a copy may share them.
    internal T Copy<T>() where T : KitchenLine => (T)MemberwiseClone();
}
