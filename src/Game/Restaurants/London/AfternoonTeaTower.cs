/*
 * Takes the tower off the table: its pictures go to the UI layer, then it shrinks and flies along
 * a bent path to the guest's order picture, where Arrive completes the dish and destroys the
 * tower. Hop stands apart from that flight and only moves a single item.
 */
namespace Tobrellan.Game;

/// <summary>The cake tower on the table, and its picture on the way to a guest.</summary>
public class AfternoonTeaTower : Component
{
    const float flightSeconds = 0.5f, hopSeconds = 0.2f;
    const float shrunk = 0.6f;

    /// <summary>An item comes from its plate to where it lies now.</summary>
    public static void Hop(SceneObject item, Vector3 from)
    {
        // Read before the move, because setting Position also changes LocalPosition.
        var rest = item.LocalPosition;
        item.Position = from;
        // The peak is halfway, 0.6 above the higher end: from height 1 to 0.2 it lies at 1.6.
        var top = ((item.LocalPosition + rest) / 2) with { Y = Math.Max(item.LocalPosition.Y, rest.Y) + 0.6f };
        item.FollowLocalPath([top, rest], hopSeconds).Ease(Ease.Linear);
    }

    public void PresentProductToCusAnim(SceneObject? TargetTrans)
    {
        if (TargetTrans.Live() is not { } icon)
            return;
        var pictures = new List<SceneSprite>();
        Object.AllBelow(pictures);
        pictures.ForEach(picture => picture.Layer = "DmUILayer");

        var (from, to) = (Object.Position with { Z = 0 }, icon.Position with { Z = 0 });
        Object.ScaleTo(shrunk, flightSeconds);
        Object.FollowPath([IngredientGroup.Bend(from, to, Rand.Int(0, 2) == 0), to], flightSeconds, resolution: 10).OnDone(() => Arrive(icon));
    }

    void Arrive(SceneObject icon)
    {
        // The guest may have gone during the flight; the tower is destroyed either way.
        if (icon.Live()?.GetAbove<Customer>() is { } guest)
        {
            guest.FinishedDish(icon);
            guest.ClearChildren(icon.Index, icon);
            IngredientGroup.Glitter(icon);
        }
        Object.Destroy();
    }
}
