namespace Tobrellan.Game;

/// <summary>A waffle iron: shut while its waffle bakes, open else. It sees by itself what lies in it.</summary>
public class EggZaiMachineAddObjCtrl : MovingPart
{
    public enum EZM_ProductState { work, done, burn }

    public void SetAllAnimSpr(bool show) => Motion?.Play(show ? "done" : "idle");
    public void SetMachineAnim(EZM_ProductState state) => Motion?.Play(state.ToString());
}
