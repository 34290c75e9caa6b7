namespace Tobrellan.Game;

/// <summary>The clock over a machine: grows, fills its ring, shakes when food is about to burn. A <see cref="CountDownItem"/> brings its own rings.</summary>
public sealed class Dial(SceneObject clock, Image? ring, float size) : IDial
{
    public const float Usual = 0.007f;
    const float flameFrom = 0.4f;   // share of the burning time

    readonly CountDownItem? faces = clock.Get<CountDownItem>();
    bool showsTick;

    public Action? Shaken;

    public bool IsShown => clock.Shown;

    public void Start(bool burning)
    {
        Tweens.Kill(clock);
        clock.Shown = true;
        clock.ScaleTo(size, 0.2);
        ring = faces?.GetCountDownStateCircleImg(!burning) ?? ring;
        showsTick = burning;
        if (burning)
            faces?.SetDone();
        Turn(0);
    }

    public void Turn(float share)
    {
        ring?.Fill = share;
        if (!showsTick || share < flameFrom)
            return;
        showsTick = false;
        faces?.SetBurned();
    }

    public void Shake()
    {
        Tweens.Kill(clock);
        clock.LocalScale = new(size);
        clock.ScaleTo(size * 0.9f, 0.5).Loops(backAndForth: true);
        Shaken?.Invoke();
    }

    public void End()
    {
        Tweens.Kill(clock);
        clock.ScaleTo(0, 0.2).OnDone(() => clock.Shown = false);
    }
}
