namespace Tobrellan.Engine;

/// <summary>What sounds now. The window's mixer plays it; without one the time still runs.</summary>
public static partial class Sounds
{
    internal static void RunFrame() { }
}
