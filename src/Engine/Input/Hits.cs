using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Finds what lies on top under a point of the view.</summary>
static class Hits
{
    public static SceneObject? Top(Vector2 point) => Graphic(point)?.Object;

    public static Graphic? Graphic(Vector2 point)
    {
        var world = new Vector3((point - Screen.Size / 2) / Screen.PerUnit, 0);
        graphics.Clear();
        World.All(graphics);
        for (var i = graphics.Count - 1; i >= 0; i--)
        {
            if (graphics[i].TakesTaps && graphics[i].Object.Box is { } box && TryLocal(graphics[i].Object, world, out var local) && box.Holds(local))
                return graphics[i];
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

    static readonly List<Graphic> graphics = [];
}
