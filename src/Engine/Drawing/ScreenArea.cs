using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Where things are seen, in canvas units from the lower left corner: the rectangle's <c>Top</c> is its smaller y.</summary>
public static class ScreenArea
{
    const float Point = 10;   // a box that small only holds its children

    /// <summary>What an object covers: its box, else the shape that it is tapped by, else all its pictures.</summary>
    public static SKRect Of(SceneObject thing)
    {
        DrawOrder.Refresh();
        var camera = CameraOf(thing);
        if (thing.Box is { Width: > Point } box && box.Corners() is var corners)
            return Between(camera, corners.LowLeft, corners.HighRight);
        var area = thing.Get<HitShape>() is { } shape ? InPicture(shape) : OfPictures(thing);
        return area.IsEmpty
            ? Between(camera, thing.Position, thing.Position)
            : Between(camera, new Vector3(area.Left, -area.Top, 0) / Screen.PerUnit, new Vector3(area.Right, -area.Bottom, 0) / Screen.PerUnit);
    }

    /// <summary>Through which it is seen, also while it shows nothing.</summary>
    internal static Camera CameraOf(SceneObject thing)
    {
        if (thing.GetBelow<Sorted>() is { } picture)
            return picture.Group.Camera ?? Camera.Main;
        for (var above = thing; above is not null; above = above.Parent)
        {
            if (above.Get<Canvas>() is { Camera: { } camera })
                return camera;
        }
        return Camera.Main;
    }

    static SKRect OfPictures(SceneObject thing)
    {
        var area = SKRect.Empty;
        foreach (var component in thing.Components)
            if (component is Visual { Enabled: true } picture and not Particles)
                area = Join(area, InPicture(picture));
        foreach (var child in thing.Children)
            if (child.Shown)
                area = Join(area, OfPictures(child));
        return area;
    }

    static SKRect Join(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    static SKRect InPicture(Sorted item)
    {
        item.Settle();
        return item.Bounds.IsEmpty ? SKRect.Empty : item.Matrix.MapRect(item.Bounds);
    }

    static SKRect Between(Camera camera, Vector3 one, Vector3 other)
    {
        var (from, to) = (camera.ToScreen(one), camera.ToScreen(other));
        return new SKRect(from.X, from.Y, to.X, to.Y).Standardized;
    }
}
