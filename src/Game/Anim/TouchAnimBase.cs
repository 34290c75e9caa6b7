/*
 * Holds the animation names, delays and state for a start, idle and end cycle driven by touch.
 * spinCtr must be assigned before use, since its initial value is null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TouchAnimBase : Component
{
    public string startAniName = "start";
    public string idleAniName = "idle";
    public string endAniName = "end";
    public SpineAnimCtrl spinCtr = null!;
    public float startDelay;
    public float idleDelay;
    public float endDelay;
    public float touchLimitTime;
    public EAnimState animState;
    public EAnimState touchState;
    public bool touchFlag;
    public bool touchLimit;

    /// <summary>
    /// The parameter hides the field, hence "this." on the left. Only animState changes; touchState
    /// and the touch flags stay as they are.
    /// </summary>
    public virtual void SwitchState(EAnimState animState) => this.animState = animState;

    public enum EAnimState
    {
        EAS_None,
        EAS_Start,
        EAS_Idle,
        EAS_End,
    }
}
