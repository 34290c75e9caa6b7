namespace Tobrellan.Game;

/// <summary>Keeps something that is drawn from its side, looking left, on a road. A clip moves it through <see cref="Way"/>.</summary>
public sealed class RoadTrip : Component
{
    const float Lane = 16;
    const float SteepestTilt = 32;

    public List<Vector2> Road = [];

    /// <summary>0 to 1 on the way there, on to 2 on the way back.</summary>
    public float Way;

    public override void OnLateFrame()
    {
        if (Road.Count < 2)
            return;
        var isBack = Way > 1;
        var at = Math.Clamp(isBack ? 2 - Way : Way, 0, 1) * (Road.Count - 1);
        var ahead = Vector2.Normalize(PointAt(at + 0.6f) - PointAt(at - 0.6f)) * (isBack ? -1 : 1);
        var tilt = float.RadiansToDegrees(MathF.Atan2(ahead.Y, Math.Abs(ahead.X))) / 90 * SteepestTilt;
        Object.LocalPosition = new Vector3(PointAt(at) + new Vector2(ahead.Y, -ahead.X) * Lane, 0);
        Object.LocalAngles = new Vector3(0, 0, ahead.X > 0 ? tilt : -tilt);
        Object.LocalScale = Object.LocalScale with { X = Math.Abs(Object.LocalScale.X) * (ahead.X > 0 ? -1 : 1) };
    }

    Vector2 PointAt(float at)
    {
        at = Math.Clamp(at, 0, Road.Count - 1);
        var before = Math.Min((int)at, Road.Count - 2);
        return Vector2.Lerp(Road[before], Road[before + 1], at - before);
    }
}
