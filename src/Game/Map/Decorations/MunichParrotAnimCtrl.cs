/*
 * Counts taps on a bird and sends it off when its patience is used up. OnFirstFrame finds the
 * button and the target, OnParrotClick counts down to Fly, and the end of the flight calls Land,
 * which waits, fades the bird and hides its parent.
 */
namespace Tobrellan.Game;

/// <summary>A bird that puts up with a few taps, then flies to its sibling "targetPos" and is gone.</summary>
public class MunichParrotAnimCtrl : MapDecoration
{
    const string AnimName_Idle = "idle1", AnimName_Fly = "idle2";

    public int EndureNum = 5;
    public float DoAlphaTime = 1.5f;
    public float StayTime = 3;
    public float Speed = 1.5f;  // world units a second
    Button? btn;
    SceneObject? targetTrans;

    SpineAnimCtrl ParrotSpineAnim => Figure;

    public override void OnFirstFrame()
    {
        btn = Child("Button")?.Get<Button>();
        btn?.Object.Angles = Vector3.Zero;
        btn?.Click.Add(OnParrotClick);
        targetTrans = Object.Parent?.Child("targetPos");
        ParrotSpineAnim.PlaySpineAnim(AnimName_Idle, isLoop: true);
    }

    public void OnParrotClick()
    {
        // With EndureNum 5 the fifth tap sets it off; with 1 or less the first does.
        if (--EndureNum <= 0)
            Fly();
    }

    public void Fly()
    {
        // Turned off before anything else, so that no tap can start a second flight.
        btn?.Usable = false;
        // Without a target it stays on its perch in the idle clip, and its button remains off.
        ParrotSpineAnim.PlaySpineAnim(targetTrans is null ? AnimName_Idle : AnimName_Fly, isLoop: true);
        if (targetTrans is not { } target)
            return;
        Face(target.Position.X > Object.Position.X);
        // Distance over speed gives the seconds: 3 units at 1.5 take 2.
        Object.MoveTo(target.Position, Vector3.Distance(target.Position, Object.Position) / Speed).Ease(Ease.InOutSine).OnDone(() => Land(target));
    }

    void Land(SceneObject target)
    {
        ParrotSpineAnim.PlaySpineAnim(AnimName_Idle, isLoop: true);
        (Object.Position, Object.LocalRotation) = (target.Position, target.LocalRotation);
        // With the starting values the parent goes 4.5 seconds after landing, 3 of waiting and 1.5
        // of fading, and takes its other children out of sight too.
        After(StayTime, () => ParrotSpineAnim.DoSkeletonAlpha(0, DoAlphaTime).OnDone(() => Object.Parent?.Shown = false));
    }
}
