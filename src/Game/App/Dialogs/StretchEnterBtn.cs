/*
 * Runs a short effect on its object: one value, stretch, goes from 0 to 1 and back, and Show
 * derives angle, scale and opacity from it.
 */
namespace Tobrellan.Game;

/// <summary>A button that tilts, stretches and pales for a moment.</summary>
public class StretchEnterBtn : Component
{
    const float Tilt = 45;

    public int x, y;
    public float scaleX = 1, scaleY = 1;

    float stretch;

    /// <summary>
    /// GoStretch(1, 0.4) takes 0.4 seconds in and 0.6 back, so totalTime should not be below
    /// enterTime.
    /// </summary>
    public void GoStretch(float totalTime, float enterTime) =>
        Tweens.Line(Object).Then(StretchTo(1, enterTime)).Then(StretchTo(0, totalTime - enterTime));

    Tween StretchTo(float share, float seconds) => Tweens.To(this, button => button.stretch, (button, value) => button.Show(value), share, seconds);

    void Show(float share)
    {
        stretch = share;
        Object.LocalAngles = new Vector3(x, y, 0) * Tilt * share;
        Object.LocalScale = Vector3.Lerp(Vector3.One, new(scaleX, scaleY, 1), share);
        if (Get<Fader>() is { } fader)
            fader.Alpha = 1 - share / 2;
        else
            Get<Image>()?.Alpha = 1 - share / 2;
    }
}
