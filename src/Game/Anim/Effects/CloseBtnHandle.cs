namespace Tobrellan.Game;

/// <summary>Lets a button give way under the finger and spring back.</summary>
public partial class CloseBtnHandle : Component, IPress
{
    const float Step = 0.1f;   // seconds

    Vector3 size;
    Tween? moving;

    public override void OnCreate()
    {
        // It may just be popping in.
        size = Object.LocalScale.X == 0 ? Vector3.One : Object.LocalScale;
        if (Get<Button>() is { } button)
            button.Look = Look.Clip;
    }

    public void OnPress(PointerData pointer) => Play(Object.ScaleTo(size * 0.9f, Step));

    public void OnRelease(PointerData pointer) =>
        Play(Tweens.Line(Object).Then(Object.ScaleTo(size * 1.1f, Step)).Then(Object.ScaleTo(size, Step)));

    void Play(Tween next)
    {
        moving?.Kill();
        moving = next;
    }
}
