namespace Tobrellan.Game;

/// <summary>Swells and shrinks without end, to be noticed.</summary>
public sealed class Breathe : Component
{
    public float Scale = 1.12f;
    public float Seconds = 0.6f;

    public override void OnShow() => CDoTween.Common.PlayTransBreathingAnim(Object, Scale, Seconds, 1);

    public override void OnHide()
    {
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.One;
    }
}
