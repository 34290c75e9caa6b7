namespace Tobrellan.Game;

/// <summary>One, or all that fit.</summary>
public enum Fill
{
    One,
    All,
}
