namespace Tobrellan.Game;

/// <summary>The sliding pane of a freezer. Nothing depends on where it stands.</summary>
public class IceCreamMachineDoorCtrl : Component
{
    public SceneObject Pane = null!;
    public Vector3 NormalPos;
    public Vector3 TargetPos;
    public float fMoveTime = 0.3f;
    public bool IsAtNormalPos = true;

    public override void OnFirstFrame() => Pane.LocalPosition = NormalPos;

    public void ChangePos()
    {
        IsAtNormalPos = !IsAtNormalPos;
        Tweens.Kill(Pane);
        Pane.MoveLocalTo(IsAtNormalPos ? NormalPos : TargetPos, fMoveTime);
    }
}
