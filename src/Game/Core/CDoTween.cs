namespace Tobrellan.Game.CDoTween;

/// <summary>Small recipes for moving things, shared by all screens.</summary>
public static partial class Common
{
}
