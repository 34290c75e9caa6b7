namespace Tobrellan.Engine;

public static partial class Scenes
{
    internal static void RunChanges() { }
}
