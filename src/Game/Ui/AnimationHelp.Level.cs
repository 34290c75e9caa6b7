/*
 * A call here returns at once and leaves the target as it is.
 */
namespace Tobrellan.Game;

public static partial class AnimationHelp
{
    public static void ShowFlipCardIngotAnim(SceneObject target, Vector3 origin, float duration, float delay, int count, bool stayPos) { }
}
