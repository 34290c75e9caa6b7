namespace Tobrellan.Game;

/// <summary>A waffle iron: shut while its waffle bakes, open else.</summary>
public class EggZaiMachineAddObjCtrl : MovingPart, IChangesFoodClips
{
    public enum EZM_ProductState { work, done, burn }

    MachineMotion.Stage stage;

    public override void OnFirstFrame()
    {
        Motion?.Tells = () => stage;
        Get<DmProductContainer>()?.SetBurnCallBack(() => SetMachineAnim(EZM_ProductState.burn));
    }

    public void SetAllAnimSpr(bool show) => stage = show ? MachineMotion.Stage.Done : MachineMotion.Stage.Idle;

    public void SetMachineAnim(EZM_ProductState state) => stage = state switch
    {
        EZM_ProductState.work => MachineMotion.Stage.Working,
        EZM_ProductState.done => MachineMotion.Stage.Done,
        _ => MachineMotion.Stage.Burnt,
    };

    public string? FoodClip(DmProduct food, string clip)
    {
        SetMachineAnim(Enum.Parse<EZM_ProductState>(clip[..4]));
        return clip;
    }
}
