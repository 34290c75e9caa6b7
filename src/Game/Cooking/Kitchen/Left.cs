namespace Tobrellan.Game;

/// <summary>How food left a place.</summary>
public enum Left
{
    Served,
    Moved,
    Thrown,
}
