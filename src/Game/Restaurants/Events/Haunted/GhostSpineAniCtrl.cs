/*
 * Loops the idle animation from creation on; the end state plays its own animation once and then
 * returns to idle by itself.
 */
namespace Tobrellan.Game;

/// <summary>A ghost that floats about, and does its trick for every tap.</summary>
public class GhostSpineAniCtrl : TouchAnimBase
{
    public override void OnCreate()
    {
        spinCtr = Get<SpineAnimCtrl>()!;
        SwitchState(EAnimState.EAS_Idle);
    }

    public override void SwitchState(EAnimState animState)
    {
        this.animState = animState;
        // Goes first, so that a callback left from an interrupted end animation cannot force idle
        // later.
        spinCtr.ClearComplete();
        switch (animState)
        {
            case EAnimState.EAS_End:
                spinCtr.PlaySpineAnim(endAniName);
                spinCtr.SetCompleteOnce(() => SwitchState(EAnimState.EAS_Idle));
                break;
            case EAnimState.EAS_Idle:
                spinCtr.PlaySpineAnim(idleAniName, isLoop: true);
                break;
        }
    }
}
