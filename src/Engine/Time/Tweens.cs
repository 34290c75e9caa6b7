namespace Tobrellan.Engine;

/// <summary>Moves values over time.</summary>
public static partial class Tweens
{
    internal static void RunFrame() { }
}
