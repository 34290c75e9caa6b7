using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Finds the hit shapes under a point of the world, as kitchens do for their taps. UI does not cover them.</summary>
public static class Picking
{
    public static HitShape? Top(Vector3 world)
    {
        var items = DrawOrder.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            if (items[i] is HitShape shape && shape.Holds(world) && shape.Group.Shows(world))
                return shape;
        }
        return null;
    }

    /// <summary>Adds all of them to the list, the topmost first.</summary>
    public static void All(Vector3 world, List<HitShape> list)
    {
        var items = DrawOrder.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            if (items[i] is HitShape shape && shape.Holds(world) && shape.Group.Shows(world))
                list.Add(shape);
        }
    }
}
