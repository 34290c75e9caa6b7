namespace Tobrellan.Game;

/// <summary>Keeps the camera above its map: cities with more levels are larger.</summary>
public sealed class CityEdges : Component
{
    public override void OnShow()
    {
        if (World.Tagged("MapCanvas") is not { } canvas)
            return;
        var size = Object.Box!.Size * canvas.LocalScale.X;
        World.Tagged(Camera.MainTag)?.Get<MapCamera>()?.Edges = new Area(-size.X / 2, -size.Y / 2, size.X, size.Y);
    }
}
