namespace Tobrellan.Game;

/// <summary>A figure that starts, rests and ends in turn, and does one of these when it is tapped.</summary>
public partial class TouchAnimBase : Component
{
    public enum EAnimState
    {
        EAS_None,
        EAS_Start,
        EAS_Idle,
        EAS_End,
    }

    public string startAniName = "start";
    public string idleAniName = "idle";
    public string endAniName = "end";
    public SpineAnimCtrl spinCtr = null!;
    public float startDelay;   // seconds after each clip
    public float idleDelay;
    public float endDelay;
    public float touchLimitTime;
    public EAnimState animState;
    public EAnimState touchState;   // what a tap asks for
    public bool touchFlag;   // it waits for a tap: the first other state that is asked for does not come
    public bool touchLimit;

    public override void OnFrame()
    {
        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Began && Picking.Top(Camera.Main.ToWorld(touch.Position)) is { } hit && hit.Name == Name)
                SwitchState(touchState);
        }
    }

    public virtual void SwitchState(EAnimState animState)
    {
        if (IsSwallowed(animState))
            return;
        this.animState = animState;
        var (clip, pause, next) = animState switch
        {
            EAnimState.EAS_Start => (startAniName, startDelay, EAnimState.EAS_Idle),
            EAnimState.EAS_Idle => (idleAniName, idleDelay, EAnimState.EAS_End),
            EAnimState.EAS_End => (endAniName, endDelay, EAnimState.EAS_Start),
            _ => ("", 0, EAnimState.EAS_None),
        };
        if (clip == "" || spinCtr.Live() is not { } figure)
            return;
        // A tap in the middle of a clip begins anew; the old clip has no say any more.
        figure.ClearComplete();
        Cancel(nameof(GoOn));
        figure.PlaySpineAnim(clip);
        figure.SetCompleteOnce(() =>
        {
            if (IsSwallowed(animState))
                return;
            following = next;
            if (pause == 0)
                GoOn();
            else
                After(pause, nameof(GoOn));
        });
    }

    EAnimState following;

    public void GoOn() => SwitchState(following);

    bool IsSwallowed(EAnimState state)
    {
        var waits = touchFlag && state != touchState;
        if (waits)
            touchFlag = false;
        return waits;
    }

    public IEnumerator<Wait> TouchLimit()
    {
        touchLimit = true;
        yield return Wait.Seconds(touchLimitTime);
        touchLimit = false;
    }
}
