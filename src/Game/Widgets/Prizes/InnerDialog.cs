/*
 * Gives a subclass the opening and closing of its window: Appear shows it and fades in the shade,
 * Leave reverses both and then hides the object. isLeaving links them and is reset only by Appear.
 */
namespace Tobrellan.Game;

/// <summary>A small window inside a panel.</summary>
public abstract class InnerDialog : Component
{
    const float Shade = 0.87f, Seconds = 0.45f;

    // From the template
    public SceneObject BG = null!;
    public Image BGImage = null!;

    bool isLeaving;

    protected void Appear()
    {
        Object.Shown = true;
        isLeaving = false;
        BGImage.Alpha = 0.01f;
        BGImage.FadeTo(Shade, Seconds);
        CDoTween.Common.PlayOpenAnimation(BG, null);
        BG.LocalScale = Vector3.Zero;
    }

    protected void Leave(Action? then)
    {
        // A second Leave is dropped together with its action; only the first one's runs, once the
        // window is hidden.
        if (isLeaving)
            return;
        isLeaving = true;
        BGImage.FadeTo(0, Seconds);
        BG.ScaleTo(0, Seconds).OnDone(() =>
        {
            Object.Shown = false;
            then?.Invoke();
        });
    }
}
