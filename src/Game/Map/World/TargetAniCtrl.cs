/*
 * Moves the pin along a route and uncovers the dots in step with it. Scout stores the globe and
 * starts the tween; its end calls arriveTargetPoint_StartShipAni, which hands over to the globe's
 * next step and shrinks the pin away.
 */
namespace Tobrellan.Game;

/// <summary>The pin that runs ahead of the ship and leaves the route behind it.</summary>
public class TargetAniCtrl : Component
{
    const float ShipDelay = 1;

    public TheEarthCtrl? Earth;
    public SceneObject Pin = null!;

    public GlobeMark Mark => field ??= Object.Get<GlobeMark>()!;

    public void Scout(TheEarthCtrl earth, SeaRoute route, float seconds)
    {
        Earth = earth;
        (Mark.Direction, Mark.IsThere) = (route.At(0), true);
        // Pin and dots use the same eased share, so the dots do not run ahead of the pin.
        Tweens.Value(0f, 1f, seconds, share =>
        {
            Mark.Direction = route.At(share);
            earth.Surface.ShowRoute(share);
        }).Ease(Ease.InOutSine).Owner(this).OnDone(arriveTargetPoint_StartShipAni);
    }

    public void arriveTargetPoint_StartShipAni()
    {
        // Needs Earth, which Scout sets. The pin starts to shrink after 0.5 seconds and is gone at
        // 0.7, within the one second handed to the globe.
        Earth!.AniMidStepTwo(ShipDelay);
        Pin.ScaleTo(0, 0.2).Delay(ShipDelay / 2).OnDone(() => Mark.IsThere = false);
    }
}
