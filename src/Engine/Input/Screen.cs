using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>The view, in canvas units, whatever the window's size.</summary>
public static class Screen
{
    public const float Width = 2731;
    public const float Height = 1536;

    /// <summary>Canvas units in one world unit.</summary>
    public const float PerUnit = 100;

    /// <summary>
    /// Large pictures that stand still are drawn from copies made for this window's pixels. The window switches it on;
    /// pictures taken by tests must not depend on when a copy was ready.
    /// </summary>
    public static bool FitsStillPictures { get; set; }

    public static Vector2 Size => new(Width, Height);
}
