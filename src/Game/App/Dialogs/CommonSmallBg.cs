/*
 * Hides the parent of its object, if there is one.
 */
namespace Tobrellan.Game;

public class CommonSmallBg : Component
{
    public void onDestoryBg()
    {
        if (Object.Parent is { } parent)
            parent.Shown = false;
    }
}
