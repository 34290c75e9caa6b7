/*
 * Moves one picture on a street along a path chosen by Motion. Each frame works out position,
 * angle, size or alpha afresh from the clock and the values stored on the first frame, so errors
 * do not add up and a skipped frame does no harm. OnFrame picks the motion and puts it together
 * from small helpers, most of which change one property, so several can work on the same picture.
 */
namespace Tobrellan.Game;

/// <summary>Something on a street that moves by itself: a kite, a boat, a lantern that rises.</summary>
public sealed class StreetLife : Component
{
    const float BalloonSpeed = 12, GullSpeed = 70, LanternSpeed = 25;   // canvas units a second
    const float SailSpeed = 16;     // degrees a second
    const float TrainSpeed = 110;   // canvas units a second
    const float RollSpeed = 130;    // canvas units and degrees a second
    const float LanternWay = 700, Beyond = 250;
    const double BurstRound = 3.1, BurstSeconds = 1.6, FlapSeconds = 0.2, FlapRound = 1.9;

    public enum Way
    {
        Sway,
        Drift,
        Rock,
        Glide,
        Rise,
        Flutter,
        Float,
        Burst,
        Turn,
        Roll,
        Glint,
        Orbit,
        Ride,
    }

    public Way Motion;
    public float LayerWidth;
    public Vector2 FromHub;     // where it orbits

    SceneSprite? picture;
    Vector3 start, size;
    double delay;   // neighbours out of step

    public override void OnFirstFrame()
    {
        picture = Get<SceneSprite>();
        (start, size) = (Object.LocalPosition, Object.LocalScale);
        // Comes out between 0 and 7 seconds and depends only on the place: an X of 200 gives 2.74.
        // The same street therefore looks the same each time.
        delay = Math.Abs(start.X * 0.0137 % 7);
    }

    public override void OnFrame()
    {
        var time = Clock.Now + delay;
        switch (Motion)
        {
            case Way.Sway: Lean(6, time / 6); break;
            case Way.Rock:
                Lean(2, time / 3);
                Lift(3, time / 3.9);
                break;
            case Way.Float: Lift(12, time / 6); break;
            case Way.Drift:
                Pass(BalloonSpeed, time);
                Lift(14, time / 7);
                break;
            case Way.Glide:
                Pass(GullSpeed, time);
                Lift(18, time / 5);
                break;
            case Way.Flutter:
                Flap(time);
                Lift(16, time / 4);
                break;
            case Way.Rise: Ascend(time); break;
            case Way.Burst: Explode(time); break;
            case Way.Roll:
                Pass(RollSpeed, time);
                // The absolute value turns the wave into bounces of up to 34 units, one every 0.85
                // seconds. Pass has already set X, which is kept.
                Object.LocalPosition = Object.LocalPosition with { Y = start.Y + 34 * Math.Abs(Wave(time / 1.7)) };
                Object.LocalAngles = new Vector3(0, 0, (float)(-RollSpeed * time % 360));
                break;
            case Way.Glint:
                Object.LocalPosition = start with { X = start.X + 12 * Wave(time / 5) };
                // The square keeps the wave from going negative, so alpha runs between 0.1 and
                // 0.7.
                picture.Live()?.Alpha = 0.1f + 0.6f * MathF.Pow(Wave(time / 6), 2);
                break;
            case Way.Ride: Pass(TrainSpeed, time); break;
            case Way.Orbit: Circle(); break;
            case Way.Turn: Object.LocalAngles = new Vector3(0, 0, Angle() + 30 * (int)delay); break;     // all wheels look the same after 30 degrees
        }
    }

    /// <summary>
    /// One whole turn is one wave, and 0.25 gives the top. The whole turns are cut off before the
    /// step to float, which keeps the motion smooth when the clock is large.
    /// </summary>
    static float Wave(double turns) => MathF.Sin((float)(turns % 1 * Math.Tau));

    // The same for a wheel and its cabins
    static float Angle() => (float)(-SailSpeed * Clock.Now % 360);

    /// <summary>
    /// Turns the arm from the hub and adds only the change to the start. With an arm of (100, 0)
    /// and -90 degrees, the cabin moves by (-100, -100). Its own angle is not touched, so it stays
    /// upright.
    /// </summary>
    void Circle()
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Angle()));
        var now = new Vector2(FromHub.X * cos - FromHub.Y * sin, FromHub.X * sin + FromHub.Y * cos);
        Object.LocalPosition = start + new Vector3(now - FromHub, 0);
    }

    void Lean(float degrees, double turns) => Object.LocalAngles = new Vector3(0, 0, degrees * Wave(turns));

    void Lift(float height, double turns) => Object.LocalPosition = Object.LocalPosition with { Y = start.Y + height * Wave(turns) };

    // Out on the right, in again on the left.
    void Pass(float speed, double time)
    {
        // The way is the layer and 250 units more on each side, so the jump back happens beyond
        // its edges. For a layer of 1000 it is 1500, and X runs from -750 to 750.
        var way = LayerWidth + 2 * Beyond;
        var x = (start.X + way / 2 + speed * time) % way - way / 2;
        Object.LocalPosition = Object.LocalPosition with { X = (float)x };
    }

    // A few strokes, then it sails.
    void Flap(double time)
    {
        // Strokes fill the first 0.6 of every 1.9 seconds, with the height between 0.6 and 1 of
        // its size.
        var stroke = time % FlapRound < 3 * FlapSeconds ? 0.8f + 0.2f * Wave(time / FlapSeconds) : 1;
        Object.LocalScale = size with { Y = size.Y * stroke };
    }

    void Ascend(double time)
    {
        var height = (float)(LanternSpeed * time % LanternWay);
        Object.LocalPosition = start with { X = start.X + 14 * Wave(time / 8), Y = start.Y - LanternWay / 3 + height };
        // Fades in over the first 130 units and out over the last 130, which hides the jump from
        // top to bottom. At a height of 65, alpha is 0.5.
        picture.Live()?.Alpha = Math.Clamp(MathF.Min(height, LanternWay - height) / 130, 0, 1);
    }

    void Explode(double time)
    {
        // Passes 1 after 1.6 seconds and goes on to about 1.94. Alpha stays at 0 for that rest, a
        // pause before the next burst. The root makes the growth quick at first: a quarter of the
        // way in, the size is already 0.6.
        var part = (float)(time % BurstRound / BurstSeconds);
        picture.Live()?.Alpha = Math.Clamp((1 - part) * 2.2f, 0, 1);
        Object.LocalScale = size * (0.2f + 0.8f * MathF.Sqrt(MathF.Min(part, 1)));
    }
}
