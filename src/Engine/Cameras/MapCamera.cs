using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// Moves the camera on its object over a map: it follows a target point, shows a size, and lets the player pan and pinch.
/// Moves are made by moving the <see cref="Target"/>; hang it under something to follow that.
/// </summary>
public sealed partial class MapCamera : Component
{
    Camera camera = null!;
    SceneObject? target;
    float from, to, seconds, passed;
    Action<float>? sizeReached;

    /// <summary>The point that the camera follows.</summary>
    public SceneObject Target
    {
        get => target.Live() ?? (target = new SceneObject("CameraTarget") { LocalPosition = Object.Position with { Z = 0 } });
        set => target = value;
    }

    /// <summary>Seconds the camera lags behind its target; 0 sticks to it.</summary>
    public float Smoothness { get; set; } = 0.15f;

    /// <summary>The sizes that pinching can reach: half of what is seen from top to bottom, in world units.</summary>
    public float MinSize { get; set; } = 3;

    public float MaxSize { get; set; } = 12;

    /// <summary>The part of the world it keeps the view in; null lets it go anywhere.</summary>
    public Area? Edges { get; set; }

    public float Size
    {
        get => View.HalfHeight;
        set => SizeTo(value, 0);
    }

    Camera View => camera.Live() ?? (camera = Object.Get<Camera>() ?? Object.Add<Camera>());

    /// <summary>Grows or shrinks what is seen. There is one call at the end; a new one takes the place of the last.</summary>
    public void SizeTo(float size, float duration, Action<float>? done = null)
    {
        sizeReached = done;
        (from, to, seconds, passed) = (View.HalfHeight, size, duration, 0);
        if (duration <= 0)
            ReachSize();
    }

    /// <summary>Stands over the target at once.</summary>
    public void CenterNow() => Stand(Target.Position);

    public override void OnFrame() => FollowFingers();

    public override void OnLateFrame()
    {
        var grows = seconds > 0;
        if (grows)
            Resize();
        Vector2 now = Flat(Object.Position), goal = Flat(Target.Position);
        if (now != goal || grows)       // a larger view may reach over the edge
            Stand(new Vector3(Vector2.Lerp(now, goal, Smoothness <= 0 ? 1 : 1 - MathF.Exp(-Clock.Delta / Smoothness)), 0));
    }

    void Resize()
    {
        passed += Clock.Delta;
        if (passed + (float)Clock.Tolerance >= seconds)
        {
            ReachSize();
            return;
        }
        var part = passed / seconds;
        View.HalfHeight = from + (to - from) * part * part * (3 - 2 * part);
    }

    void ReachSize()
    {
        seconds = 0;
        View.HalfHeight = to;
        var done = sizeReached;
        sizeReached = null;
        if (done is not null)
            Guard.Run(done, to, this);
    }

    void Stand(Vector3 point)
    {
        var kept = Keep(Flat(point));
        Object.Position = new Vector3(kept, Object.Position.Z);
    }

    // A view larger than the map stands over its middle.
    Vector2 Keep(Vector2 point)
    {
        if (Edges is not { } edges)
            return point;
        var half = new Vector2(View.HalfWidth, View.HalfHeight);
        Vector2 low = edges.Corner + half, high = edges.Corner + edges.Size - half, middle = edges.Corner + edges.Size / 2;
        return new Vector2(
            low.X > high.X ? middle.X : Math.Clamp(point.X, low.X, high.X),
            low.Y > high.Y ? middle.Y : Math.Clamp(point.Y, low.Y, high.Y));
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
