namespace Tobrellan.Engine;

/// <summary>Where a text stands in its box.</summary>
public enum TextAlign
{
    UpperLeft,
    Upper,
    UpperRight,
    Left,
    Middle,
    Right,
    LowerLeft,
    Lower,
    LowerRight,
}
