/*
 * Puts the plan's loose drawings and its moving creatures on the map. AddThings draws single
 * sprites straight from their pictures, while AddCreatures copies templates and lets each creature
 * of the plan set up its own copy. Both read the plan field, so Build must have filled it before.
 */
namespace Tobrellan.Game;

// Houses, trees, boats and all that lives between them.
public sealed partial class CityMapMaker
{
    void AddThings(SceneObject parent)
    {
        foreach (var thing in plan.Decorations)
        {
            // A drawing that can't be found is left out, and the rest of the map is still built.
            if (CityPlan.Drawing(thing.Src) is { } sprite)
                AddThing(parent, thing, sprite);
        }
    }

    void AddThing(SceneObject parent, CityPlan.Thing thing, Sprite sprite)
    {
        var node = new SceneObject(Path.GetFileNameWithoutExtension(thing.Src), parent);
        // Map units for each pixel: the plan gives only the width, and the height follows from the
        // picture's proportions.
        var size = thing.W / sprite.Size.X;
        // Moves the sprite's pivot to where the plan's anchor asks for it. A picture 200 high at
        // size 0.5 with its pivot in the middle, anchored at its foot, gives (0.5 - 0) * 200 * 0.5
        // = 50, so the pivot stands 50 above the foot.
        var lift = (sprite.Pivot.Y - (thing.Anchor == "center" ? 0.5f : 0)) * sprite.Size.Y * size;
        node.LocalPosition = plan.Place(thing.X, thing.Y - lift);
        node.LocalScale = new Vector3(thing.Flip ? -size : size, size, 1) * Screen.PerUnit;
        // The sign turns because the plan counts y downwards and the map upwards.
        node.LocalAngles = new Vector3(0, 0, -thing.Rot);
        // Order is a height on the plan like any y, so it goes through Depth before it can be
        // compared with houses.
        Draw(node, sprite, Depth(thing.Order)).Tint = Color.Parse(thing.Tint ?? "#FFFFFF").WithAlpha(thing.Alpha);
        if (node.Name.StartsWith("tree-palm", StringComparison.Ordinal))
        {
            node.Add<ClipPlayer>().File = "rigs/palm";
            node.Add<HawaiiTreeSpineAnimCtrl>();
        }
        if (thing.Yields is { Count: > 0 } shops)
            node.Add<VeniceShipCtrl>().EffectShopIds = shops;
    }

    void AddCreatures(SceneObject parent)
    {
        if (plan.City == BalloonCity)
            Place("pieces/hot-air-balloon", "HotBallon", parent, plan.Width / 2, plan.Height / 2, SkyOrder);
        foreach (var creature in plan.Life)
        {
            // What travels along a way lies above ground and waves but below all that stands on
            // the map; what stays in place is sorted by its feet, or by the Order that the plan
            // gives instead.
            var order = creature.Way is null ? Depth(creature.Order ?? creature.Y) : TrafficOrder;
            // The number in the name is worked out before the copy joins the parent, hence the +
            // 1. Wake accepts null, so a missing template is no error.
            creature.Wake(Place($"map/life/{creature.Kind}", $"{creature.Kind}{parent.Count + 1}", parent, creature.X, creature.Y, order));
        }
    }
}
