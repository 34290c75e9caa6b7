/*
 * Checks where a rig's hand ends up after skins, looks, clips, flipping and fading. The limbs are
 * nested, so a turn or scale of body or arm carries the hand along, and HandOf reads its world
 * place as the measured value. NewRig writes the rig file and puts the rig at X 2; 100 units in
 * the file make one in the world.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Rigs;

public class RigTests : ContentTest
{
    Rig NewRig()
    {
        Write("rigs/waiter", """
            <rig>
              <limb name="body">
                <limb name="arm" at="100 50">
                  <limb name="hand" at="0 -80" />
                </limb>
              </limb>
              <skin name="raised"><limb name="arm" turn="90" /></skin>
              <skin name="tall" looks="tim"><limb name="body" scale="1 2" /></skin>
              <clip name="salute" length="1" ease="Linear" skin="raised"><move of="arm" turn="0 0; 1 90" /></clip>
              <clip name="rest" length="1" />
            </rig>
            """);
        var rig = new SceneObject("waiter") { LocalPosition = new Vector3(2, 0, 0) }.Add<Rig>();
        rig.File = "rigs/waiter";
        return rig;
    }

    static (float, float) HandOf(Rig rig)
    {
        var hand = rig.PlaceOf("hand");
        // Rounded so that the pairs can be compared exactly.
        return (MathF.Round(hand.X, 3), MathF.Round(hand.Y, 3));
    }

    [Test]
    public void ClipsAndSkinsMoveTheLimbs()
    {
        var rig = NewRig();
        // 2 + 1 in X and 0.5 - 0.8 in Y.
        Assert.That(HandOf(rig), Is.EqualTo((3f, -0.3f)));
        rig.Skin = "raised";
        Assert.That(HandOf(rig), Is.EqualTo((3.8f, 0.5f)));
        rig.Skin = "";
        rig.Play("salute");
        Frames(60);
        // The clip wears raised itself and adds its own 90, so the arm is turned by 180 and the
        // hand is 0.8 above it.
        Assert.That(HandOf(rig), Is.EqualTo((3f, 1.3f)));
        rig.FlipX = true;
        Assert.That(HandOf(rig), Is.EqualTo((1f, 1.3f)));
        rig.Look = "tim";
        // The look tim brings in the skin tall, which doubles Y.
        Assert.That(HandOf(rig), Is.EqualTo((1f, 2.6f)));
        rig.RestPose();
        Assert.That(HandOf(rig), Is.EqualTo((1f, -0.6f)));
        rig.Skin = "winter";
        Assert.That(HandOf(rig), Is.EqualTo((1f, -0.6f)));
        ExpectLog("no skin \"winter\"");
    }

    [TestCase("raised", 3.8f, 0.5f)]
    [TestCase("winter", 3f, -0.3f, TestName = "A season that the file does not know changes nothing")]
    public void TheSeasonsSkinIsWornUnasked(string season, float x, float y)
    {
        var before = Rig.Season;
        // Season is static, so it is put back in finally, or later rigs would wear it too.
        Rig.Season = () => season;
        try
        {
            Assert.That(HandOf(NewRig()), Is.EqualTo((x, y)));
        }
        finally
        {
            Rig.Season = before;
        }
    }

    [Test]
    public void AFadeTakesOverFromThePoseBefore()
    {
        var rig = NewRig();
        rig.Fade = 0.5f;
        rig.Play("salute");
        Frames(60);
        rig.Play("rest");
        Assert.That(HandOf(rig), Is.EqualTo((3f, 1.3f)));
        Frames(15);
        // Half way through the fade the arm's angle has gone from 180 to 90; blending places
        // instead would give X 3.
        Assert.That(HandOf(rig), Is.EqualTo((3.8f, 0.5f)));
        Frames(30);
        Assert.That(HandOf(rig), Is.EqualTo((3f, -0.3f)));
    }

    [Test]
    public void ACopyIsDressedAlikeAndStandsStill()
    {
        var rig = NewRig();
        (rig.Skin, rig.Look) = ("raised", "tim");
        rig.Play("salute");
        Frames(10);
        var copy = rig.Object.Copy(null).Get<Rig>()!;
        Assert.That((copy.Playing, copy.Current, copy.Has("rest")), Is.EqualTo((false, "", true)));
        // The copy has the raised arm and the doubled body, but not the 15 degrees that the clip
        // had added by then.
        Assert.That(HandOf(copy), Is.EqualTo((3.8f, 1f)));
    }
}
