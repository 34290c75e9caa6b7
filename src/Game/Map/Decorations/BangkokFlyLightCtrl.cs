/*
 * Copies the template Light to a random point in the object's box on each accepted tap, and
 * destroys the copy after LightSeconds.
 */
namespace Tobrellan.Game;

/// <summary>A tap sets a light afloat somewhere in its box.</summary>
public class BangkokFlyLightCtrl : MapDecoration
{
    const double LightSeconds = 20;

    public SceneObject? Light;
    public float IntervalTime = 2;
    /// <summary>
    /// Makes the first tap pass, since the time gone by is then infinite.
    /// </summary>
    double lastLight = double.NegativeInfinity;

    public void OnTouchClick()
    {
        // A tap just at IntervalTime is still refused. Refused taps leave lastLight alone, so they
        // don't lengthen the wait.
        if (Clock.Now - lastLight <= IntervalTime || Light is null || Object.Box is not { } area)
            return;
        lastLight = Clock.Now;
        var light = Light.Copy(Object);
        light.Shown = true;
        light.LocalPosition = new Vector3(Rand.Float(area.Low.X, area.High.X), Rand.Float(area.Low.Y, area.High.Y), 0);
        After(LightSeconds, light.Destroy);
    }
}
