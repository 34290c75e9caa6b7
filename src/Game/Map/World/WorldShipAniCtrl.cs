/*
 * Moves the ship along a route and tells the globe when the voyage is over. TheEarthCtrl calls
 * Sail, which runs one line of tweens: the hull grows, waits in harbour, then Steer places the
 * ship for each share of the route, and ShipAniEnd hands over to AniEndStepThree. The globe reads
 * Sailed to draw the route and to guide the view.
 */
namespace Tobrellan.Game;

/// <summary>The ship on the globe.</summary>
public class WorldShipAniCtrl : Component
{
    const float InHarbour = 1;      // seconds
    const float Rocking = 4;        // degrees
    const float Offshore = 0.15f;   // radians short of the city, whose landmark needs the place

    public SceneObject Hull = null!, ShipMove = null!, ShipIdle = null!;

    TheEarthCtrl? earth;
    float side = 1;

    public GlobeMark Mark => field ??= Object.Get<GlobeMark>()!;

    /// <summary>How much of the route lies behind it, 0 to 1.</summary>
    public float Sailed { get; private set; }

    public void Sail(TheEarthCtrl globe, SeaRoute route, float seconds)
    {
        earth = globe;
        (Mark.Direction, Mark.IsThere) = (route.At(0), true);
        Hull.LocalScale = Vector3.Zero;
        ShipAniBegin();
        // 0.4 seconds of growing and 0.6 of waiting make the 1 second that Depart in TheEarthCtrl
        // counts on.
        Tweens.Line(this)
            .Then(Hull.ScaleTo(1, 0.4).Ease(Ease.OutBack))
            .Wait(InHarbour - 0.4)
            .Do(ShipBeMove)
            .Then(Tweens.Value(0f, 1f, seconds, share => Steer(route, share)).Ease(Ease.InOutSine))
            .OnDone(ShipAniEnd);
    }

    public override void OnFrame() => Hull.LocalAngles = new Vector3(0, 0, Rocking * MathF.Sin((float)Clock.Now * 4));

    void Steer(SeaRoute route, float share)
    {
        Sailed = share;
        // On a route of 0.6 radians the ship stops at 1 - 0.15 / 0.6 = 0.75 while Sailed runs on
        // to 1, so the route and the view still reach the city.
        var place = route.At(Math.Min(share, 1 - Offshore / route.Length));
        // The step is turned by the globe's rotation to tell left from right as the player sees
        // it. Once the ship has stopped the step is zero and side keeps its value, where Math.Sign
        // would give 0 and flatten the hull.
        var course = Vector3.Transform(place - Mark.Direction, earth!.Object.Rotation);
        Mark.Direction = place;
        // Due north or south it keeps its side.
        if (Math.Abs(course.X) > Math.Abs(course.Y) / 2)
            side = Math.Sign(course.X);
        // The width moves gradually towards 1 or -1, so the ship narrows and widens again as it
        // turns about; Math.Min keeps a long frame from overshooting.
        Hull.LocalScale = new Vector3(float.Lerp(Hull.LocalScale.X, side, Math.Min(1, (float)Clock.Delta * 12)), 1, 1);
    }

    public void ShipAniBegin() => ShipBeIdle();

    public void ShipBeMove()
    {
        (ShipMove.Shown, ShipIdle.Shown) = (true, false);
        earth!.isShipMove = true;
        VoiceManager.PlayShipHomeMoveSound(true);
    }

    public void ShipBeIdle() => (ShipMove.Shown, ShipIdle.Shown) = (false, true);

    public void ShipAniEnd()
    {
        earth!.AniEndStepThree();
        ShipBeIdle();
    }
}
