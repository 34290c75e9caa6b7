namespace Tobrellan.Game;

/// <summary>A car on its round, in another colour each time. A tap makes it hurry.</summary>
public class BrazilCarCtrl : MapDecoration
{
    public ClipPlayer? Anim;    // plays "Car"
    public List<SpineAnimCtrl> SpineAnims = [];
    public Button? CarBtn;
    public float maxSpeed = 2;
    public float duration = 2;
    Tween? slowing;

    public override void OnFirstFrame()
    {
        foreach (var figure in SpineAnims)
            figure.Init();
        CarBtn?.Click.Add(CarSpeedUp);
    }

    public void CarSpeedUp()
    {
        if (Anim.Live() is not { } round)
            return;
        slowing?.Kill();
        round.Speed = maxSpeed;
        slowing = Tweens.To(round, static clip => clip.Speed, static (clip, speed) => clip.Speed = speed, 1f, duration);
    }

    // Called by its clip

    public void AnimStart()
    {
        var colour = Rand.Int(1, 4) switch { 1 => "work1", 2 => "work2", _ => "work3" };
        foreach (var figure in SpineAnims)
            figure.PlaySpineAnim(colour, isLoop: true);
    }

    public void CarBtnEnable() => CarBtn?.Usable = true;

    public void AnimEnd() { }
}
