namespace Tobrellan.Game;

/// <summary>An ice-cream dispenser, whose lever is pulled for each portion.</summary>
public class EggZaiIceCreamDBCtrl : MovingPart
{
    public string WorkAniName = "serve";
    public string IdleAniName = "idle";

    public void PlayEggZaiIceCreamWorkAni() => Motion?.Play(WorkAniName);

    public void PlayEggZaiIceCreamIdleAni() => Motion?.Play(IdleAniName);
}
