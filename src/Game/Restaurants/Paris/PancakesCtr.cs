namespace Tobrellan.Game;

/// <summary>The bowl of batter. An egg that is cracked into it goes into the next pancake.</summary>
public class PancakesCtr : MovingPart
{
    public enum EPancakesState
    {
        EPS_Normal = 0,
        EPS_RepWorking = 1,   // an egg is on its way
        EPS_AddEgg = 2,
    }

    const float crackTime = 0.3f;   // seconds

    public EPancakesState curState;

    public bool ISNormalState => curState == EPancakesState.EPS_Normal;
    public bool ISRepWoring => curState == EPancakesState.EPS_RepWorking;

    public override void OnFirstFrame() =>
        Motion!.Tells = () => curState == EPancakesState.EPS_AddEgg ? MachineMotion.Stage.Done : MachineMotion.Stage.Idle;

    /// <param name="state">Whether an egg is wanted in it.</param>
    public void ChangeState(bool state)
    {
        if (state && ISNormalState)
        {
            curState = EPancakesState.EPS_RepWorking;
            Motion!.Play("crack");
            Tweens.Call(crackTime, () => curState = EPancakesState.EPS_AddEgg).Owner(this);
        }
        else if (!state && curState == EPancakesState.EPS_AddEgg)
        {
            curState = EPancakesState.EPS_Normal;
        }
    }
}
