namespace Tobrellan.Game;

/// <summary>The title's buttons give way to the finger and breathe while nobody touches them.</summary>
public class GameStartPlayBtnClickHandle : Component, IPress
{
    const float Pressed = 0.92f;
    const float Breath = 1.04f;

    public override void OnShow() => Breathe();

    public void OnPress(PointerData pointer)
    {
        Tweens.Kill(Object);
        Object.ScaleTo(Pressed, 0.08);
    }

    public void OnRelease(PointerData pointer)
    {
        Tweens.Kill(Object);
        Tweens.Steps(Object, Breathe, (1.06f, 0.1f), (1, 0.1f));
    }

    void Breathe() => CDoTween.Common.PlayTransBreathingAnim(Object, Breath, 0.9f, 1);
}
