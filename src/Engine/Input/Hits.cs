using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Finds what lies on top under a point of the view: the draw order, walked backwards.</summary>
static class Hits
{
    /// <summary>The topmost picture or text of a canvas; where there is none, the topmost hit shape.</summary>
    public static SceneObject? Top(Vector2 point) => Graphic(point)?.Object ?? Shape(point)?.Object;

    public static Graphic? Graphic(Vector2 point)
    {
        var eye = new Eye(point);
        var items = DrawOrder.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            if (items[i] is Graphic { TakesTaps: true } graphic && Takes(graphic, eye.Look(graphic.Group)))
                return graphic;
        }
        return null;
    }

    /// <summary>A world point in the object's own flat space. False when the object is scaled or turned to nothing.</summary>
    public static bool TryLocal(SceneObject thing, Vector3 world, out Vector2 local)
    {
        ref readonly var matrix = ref thing.ToWorld;
        var across = matrix.M11 * matrix.M22 - matrix.M12 * matrix.M21;
        local = default;
        if (MathF.Abs(across) < 1e-12f)
            return false;
        float x = world.X - matrix.M41, y = world.Y - matrix.M42;
        local = new Vector2((x * matrix.M22 - y * matrix.M21) / across, (y * matrix.M11 - x * matrix.M12) / across);
        return true;
    }

    static HitShape? Shape(Vector2 point)
    {
        var eye = new Eye(point);
        var items = DrawOrder.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            if (items[i] is HitShape shape && eye.Look(shape.Group) is var world && shape.Holds(world) && shape.Group.Shows(world))
                return shape;
        }
        return null;
    }

    static bool Takes(Graphic graphic, Vector3 world)
    {
        if (graphic.Object.Box is not { } box || !TryLocal(graphic.Object, world, out var local) || !box.Holds(local))
            return false;
        var group = graphic.Group;
        if (group.HitTester is null || !group.TakesTaps || !group.Shows(world))
            return false;
        foreach (var component in graphic.Object.Components)
        {
            if (component is IHitFilter filter && component.Enabled && !filter.TakesTap(world))
                return false;
        }
        return true;
    }

    // Where the point lies in the world, through the camera of each canvas.
    ref struct Eye(Vector2 point)
    {
        Camera? camera;
        Vector3 world;

        public Vector3 Look(DrawGroup group)
        {
            var next = group.Camera ?? Camera.Main;
            if (!ReferenceEquals(next, camera))
                (camera, world) = (next, next.ToWorld(point));
            return world;
        }
    }
}
