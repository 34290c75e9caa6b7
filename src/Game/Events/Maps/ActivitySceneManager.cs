/*
 * Holds a static instance that is null until set; the move does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivitySceneManager : Component
{
    public static ActivitySceneManager? instance;

    public void MoveToFinalRewardPos(float moveDuration) { }
}
