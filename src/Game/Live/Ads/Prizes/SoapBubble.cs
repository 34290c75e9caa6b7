namespace Tobrellan.Game;

/// <summary>How a prize that floats over the map comes and goes.</summary>
public sealed class SoapBubble : Component
{
    // From the template
    public SceneObject Body = null!;
    public SceneObject Drops = null!;

    public override void OnFirstFrame()
    {
        Body.LocalScale = Vector3.Zero;
        Body.ScaleTo(1, 0.6).Ease(Ease.OutBack);
    }

    /// <summary>It swells, and is gone with its object.</summary>
    public void Burst()
    {
        Tweens.Kill(Body);
        Body.ScaleTo(1.25f, 0.12).OnDone(() =>
        {
            VoiceManager.PlayBalloonBlastSound(true);
            Body.Shown = false;
            Drops.Shown = true;
            After(0.8, () => Object.Destroy());
        });
    }
}
