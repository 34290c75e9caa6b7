/*
 * Answers the calls of the map's camera without moving anything. Instance is null, the moves and
 * the searches for a place to go return false, and the setters keep nothing. Only UpdateScreenSize
 * reacts, by handing the requested size straight to its callback.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CameraHandle : Component
{
    public float TargetCameraSize;

    public static void SetMoveable(bool enabled) { }
    /// <summary>
    /// Null on every read, so callers need a null check before they use any instance member.
    /// </summary>
    public static CameraHandle? Instance => null;
    public SceneObject? MoveTarget;

    /// <summary>
    /// The callback is neither kept nor run, so nothing that waits for it goes on.
    /// </summary>
    public void AddDisplayFinishedCB(Action cb) { }
    public bool CheckContentMove(float duration) => false;
    public bool CheckMoveToLevel(float duration) => false;
    public bool MoveToLevel(int levelId, float duration) => false;
    public bool MoveToShipBtn(float duration, float finishedTime, bool isFollow) => false;
    /// <summary>
    /// No move is scheduled either, whatever the delay.
    /// </summary>
    public bool MoveToTarget(SceneObject target, float duration, float delay = 0) => false;
    public bool MoveToPos(Vector3 point, float duration) => false;
    public bool MoveToTargetParent(SceneObject targetParent, float duration, float finishedTime) => false;
    public void ResetCameraTarget() { }
    public bool MoveToActivityLevel(int levelId, float duration) => false;
    public bool MoveToBuilding(int idx, float duration) => false;
    public bool MoveToFirstEnterMapCameraPos(SceneObject? trans, float duration, float finishedTime, bool isFollow) => false;
    public bool CheckUnlockFirstRestauant(float duration) => false;
    public bool CheckUnlockBuinding(float duration) => false;
    public bool CheckMoveToKeyLevel(float duration) => false;
    public bool CheckMoveToUnPassed3Level(float duration) => false;

    // Size and feel
    public void UpdateScreenSize(float newSize, float duration, Action<float>? finishedCb = null) => finishedCb?.Invoke(newSize);
    /// <summary>
    /// Passes no callback, so the call ends without any effect.
    /// </summary>
    public void UpdateMaxScreenSize(float duration) => UpdateScreenSize(TargetCameraSize, duration);
    public void SetScreenSizeLimite(float maxSize, float MinSize) { }
    public void ResetNormal() => SetMoveable(true);
    public void SetZoomSpeed(float zoomSpeed) { }
    public void SetMoveSmoothness(float smoothness) { }
    public void SetMoveMulti(float multiValue) { }
    /// <summary>
    /// True whatever SetMoveable was last given.
    /// </summary>
    public bool CheckMoveable() => true;
}
