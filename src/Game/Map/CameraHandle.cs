namespace Tobrellan.Game;

[Pending]
public partial class CameraHandle : Component
{
    public static void SetMoveable(bool enabled) { }
    public static CameraHandle? Instance => null;
    public SceneObject? MoveTarget;

    public void AddDisplayFinishedCB(Action cb) { }
    public bool CheckContentMove(float duration) => false;
    public bool CheckMoveToLevel(float duration) => false;
    public bool MoveToLevel(int levelId, float duration) => false;
    public bool MoveToShipBtn(float duration, float finishedTime, bool isFollow) => false;
    public bool MoveToTarget(SceneObject target, float duration, float delay = 0) => false;
}
