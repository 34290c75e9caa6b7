/*
 * Checks which hit shapes lie under a point in the world, and in which order. Top gives a single
 * shape, All fills a list from the top down.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

public class PickingTests : EngineTest
{
    // The object is twice as large and turned by 90 degrees: what was right of it is now above.
    [TestCase(HitForm.Box, 0.9f, 1.9f, true)]
    [TestCase(HitForm.Box, 1.9f, 0.9f, false)]
    [TestCase(HitForm.Circle, 0, 0.9f, true)]
    [TestCase(HitForm.Circle, 0.8f, 0.8f, false)]
    [TestCase(HitForm.Sphere, 0.6f, 0.6f, true)]
    [TestCase(HitForm.Polygon, -0.5f, 1.5f, true)]
    [TestCase(HitForm.Polygon, -0.5f, 0.4f, false)]
    public void ShapesAreHitWithinTheirOutline(HitForm form, float x, float y, bool hit)
    {
        // The box of 2 by 1 becomes 2 wide and 4 high, so it holds (0.9, 1.9) but not (1.9, 0.9).
        // The triangle gets the corners (0, 0), (0, 2) and (-2, 2). The point is at another depth
        // than the pan, and the scale of zero in z must not matter either.
        var pan = new SceneObject("pan") { LocalPosition = new Vector3(5, 5, 3), LocalScale = new Vector3(2, 2, 0), LocalAngles = new Vector3(0, 0, 90) };
        var shape = pan.Add<HitShape>();
        (shape.Form, shape.Size) = (form, new Vector2(2, 1));
        shape.Points = [new(0, 0), new(1, 0), new(1, 1)];
        Assert.That(Picking.Top(new Vector3(5 + x, 5 + y, 0)) == shape, Is.EqualTo(hit));
    }

    [Test]
    public void AllComeFromTheTopDown()
    {
        foreach (var (name, order) in new[] { ("plate", 2), ("table", 1), ("cup", 3), ("gone", 4) })
        {
            var thing = new SceneObject(name);
            thing.Add<SceneSprite>().Order = order;
            // The disabled shape has the highest order, so it would come first if it were not left
            // out.
            thing.Add<HitShape>().Enabled = name != "gone";
        }
        var hits = new List<HitShape>();
        Picking.All(Vector3.Zero, hits);
        Assert.That(hits.Select(hit => hit.Name), Is.EqualTo(new[] { "cup", "plate", "table" }));
    }
}
