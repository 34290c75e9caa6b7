namespace Tobrellan.Game.ChristmasSign;

/// <summary>Two lights that run around a door for ever, one half a lap behind the other.</summary>
public sealed class RunningLights : Component
{
    // From the template
    public SceneObject First = null!, Second = null!;
    public Vector2 Size;
    public float Seconds = 4;

    public override void OnFrame()
    {
        var lap = (float)(Clock.Now / Seconds % 1);
        First.LocalPosition = At(lap);
        Second.LocalPosition = At((lap + 0.5f) % 1);
    }

    // Clockwise from the upper left corner
    Vector3 At(float lap)
    {
        var (w, h) = (Size.X, Size.Y);
        var way = lap * 2 * (w + h);
        var (x, y) = way < w ? (way, 0f)
            : way < w + h ? (w, way - w)
            : way < w + h + w ? (w + h + w - way, h)
            : (0f, (2 * (w + h)) - way);
        return new(x - (w / 2), (h / 2) - y, 0);
    }
}
