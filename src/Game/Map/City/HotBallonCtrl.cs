/*
 * Accepts the balloon's flight and click calls and does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class HotBallonCtrl : Component
{
    public void NormalFlyFindTarget() { }
    public void FlyToTarget(SceneObject target) { }
    public void BallonOnClick() { }
}
