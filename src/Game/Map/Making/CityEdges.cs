namespace Tobrellan.Game;

/// <summary>Keeps the camera above its map: cities with more levels are larger.</summary>
public sealed class CityEdges : Component
{
    /// <summary>How far the map can be dragged past its left edge, in its own units: the bars there would hide levels for good.</summary>
    public const float Beside = 160;

    public override void OnShow()
    {
        if (World.Tagged("MapCanvas") is not { } canvas)
            return;
        var (size, beside) = (Object.Box!.Size * canvas.LocalScale.X, Beside * canvas.LocalScale.X);
        World.Tagged(Camera.MainTag)?.Get<MapCamera>()?.Edges = new Area((-size.X / 2) - beside, -size.Y / 2, size.X + beside, size.Y);
    }
}
