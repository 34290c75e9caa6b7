/*
 * Tests that a ball with a picture round it is drawn from the front only, and that turning it
 * brings other parts into view.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class MeshTests : PictureTest
{
    [Test]
    public void TheGlobeShowsOnlyItsFront()
    {
        var globe = new SceneObject("globe").Add<MeshView>();
        globe.Mesh = Mesh.Ball(3);
        globe.Sprite = Block(400, 200, "#ff0000", "#00ff00", "#0000ff", "#ffff00");
        var shot = Draw();
        // Four stripes go round, so the front half shows the middle two. The point at 3.2 is just
        // outside the radius of 3.
        Assert.That((shot.At(-1, 0), shot.At(1, 0), shot.At(0, 3.2f)), Is.EqualTo(("#00ff00", "#0000ff", Nothing)));

        // A quarter turn brings the stripes beside each other round.
        globe.Object.LocalAngles = new Vector3(0, 90, 0);
        shot = Draw();
        // A quarter turn is one stripe, and either direction of turning is accepted.
        Assert.That((shot.At(-1, 0), shot.At(1, 0)), Is.EqualTo(("#ff0000", "#00ff00")).Or.EqualTo(("#0000ff", "#ffff00")));
    }
}
