namespace Tobrellan.Game;

public static partial class ExtensionForTransform
{
}
