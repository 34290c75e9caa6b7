namespace Tobrellan.Game;

[Pending]
public static partial class DeepLinkHelper
{
    public static bool TryJumpScene() => false;
    public static string GetDeepLinkValue() => "";
}
