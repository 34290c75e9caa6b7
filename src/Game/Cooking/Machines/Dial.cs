namespace Tobrellan.Game;

/// <summary>The clock over a machine: grows, fills its ring, shakes when food is about to burn.</summary>
public sealed class Dial(SceneObject clock, Image? ring, float size, MovingParts? parts = null) : IDial
{
    public const float Usual = 0.007f;

    public void Start(bool burning)
    {
        Tweens.Kill(clock);
        clock.Shown = true;
        clock.ScaleTo(size, 0.2);
        Turn(0);
        if (!burning)
            parts?.Start();
    }

    public void Turn(float share)
    {
        if (ring is not null)
            ring.Fill = share;
    }

    public void Shake()
    {
        Tweens.Kill(clock);
        clock.LocalScale = new(size);
        clock.ScaleTo(size * 0.9f, 0.5).Loops(backAndForth: true);
    }

    public void End()
    {
        parts?.Stop();
        Tweens.Kill(clock);
        clock.ScaleTo(0, 0.2).OnDone(() => clock.Shown = false);
    }
}
