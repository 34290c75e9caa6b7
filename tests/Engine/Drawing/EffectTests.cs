/*
 * Tests the effects that change how a sprite or an image is coloured. A test makes an effect with
 * Effects.New, by plain name or by material path, sets its values by their keys, draws a frame and
 * reads single points. The expected colours follow from the values that were set.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

public class EffectTests : PictureTest
{
    [Test]
    public void EveryEffectDraws()
    {
        var canvas = NewCanvas();
        foreach (var name in Effects.Names)
        {
            var image = PutImage(name, canvas.Object, "#ffffff", 0, 0, 100, 100);
            image.Sprite = Block(50, 50, "#ff8000");
            image.Effect = Effects.New($"Assets/Materials/{name}.mat");
            // A key that no effect knows must be taken without harm.
            image.Effect["_NobodyKnows"] = 3;
            Draw(0.1f);
            // Taken away again, so that the next effect is drawn alone.
            image.Object.Destroy();
        }
    }

    /// <summary>
    /// Pure red turns to a grey of 0.299 * 255 = 76, or 4c. The highlight at 0.2 lifts green and
    /// blue by 0.2 * 255 = 51, or 33, while red is already full.
    /// </summary>
    [TestCase("SpriteGrey", "_Strength", 1f, "#4c4c4c")]
    [TestCase("SpriteGrey", "_Strength", 0f, "#ff0000")]
    [TestCase("SpriteHighLight", "_Strength", 0.2f, "#ff3333")]
    public void StrengthChangesTheColor(string name, string value, float strength, string color)
    {
        var sprite = Put("sprite", Block(100, 100, "#ff0000"), 0, 0);
        sprite.Effect = Effects.New(name);
        sprite.Effect[value] = strength;
        Assert.That(Draw().At(0, 0), Is.EqualTo(color));
    }

    [Test]
    public void AGaugeTakesTwoColorsAndItsFill()
    {
        var bar = PutImage("bar", NewCanvas().Object, "#ffffff", 0, 0, 400, 100);
        (bar.Sprite, bar.Mode, bar.FillWay, bar.Fill) = (Block(40, 10, "#ffffff"), ImageMode.Filled, FillWay.Right, 0.5f);
        bar.Effect = Effects.New("Gauge");
        bar.Effect["_ReplaceColor"] = new Color(1, 1, 0);
        bar.Effect["_DownColor"] = new Color(0, 0, 1);
        var shot = Draw();
        // The bar reaches from -2 to 2, and half a fill to the right ends at 0. The filled part is
        // yellow above and blue below; the point at 1 is empty.
        Assert.That((shot.At(-1, 0.4f), shot.At(-1, -0.4f), shot.At(1, 0.4f)), Is.EqualTo(("#ffff00", "#0000ff", Nothing)));
    }

    [Test]
    public void LanesScrollAtTheirOwnSpeeds()
    {
        var canvas = NewCanvas();
        var lanes = new Image[2];
        for (var i = 0; i < 2; i++)
        {
            lanes[i] = PutImage("lane", canvas.Object, "#ffffff", 0, i * 200, 400, 100);
            lanes[i].Sprite = Block(400, 100, "#ff0000", "#0000ff");
            lanes[i].Effect = Effects.New("Track");
            lanes[i].Effect!["_Speed"] = i;
        }
        Draw();
        // These 29 and the next Draw make 30 frames, half a second at 60 a second. At speed 1 the
        // stripes move on by half the picture, so blue stands where red was; at speed 0 they stay.
        Frames(29);
        var shot = Draw();
        Assert.That((shot.At(-1, 0), shot.At(-1, 2)), Is.EqualTo(("#ff0000", "#0000ff")));
    }

    [Test]
    public void TheGuideHasAHoleOverItsTarget()
    {
        var mask = PutImage("mask", NewCanvas().Object, "#000000", 0, 0, Screen.Width, Screen.Height);
        mask.Effect = Effects.New("RectGuide");
        mask.Effect["_Center"] = new Vector4(300, 200, 0, 0);
        (mask.Effect["_SliderX"], mask.Effect["_SliderY"]) = (100, 50);
        var shot = Draw();
        // The sliders are half sizes: the hole spans 200 to 400 across and 150 to 250 up. So 3.9
        // is inside and 2.6 outside, and the point at -2 shows that up is positive.
        Assert.That((shot.At(3, 2), shot.At(3.9f, 2), shot.At(3, 2.6f), shot.At(3, -2)), Is.EqualTo((Nothing, Nothing, "#000000", "#000000")));
    }

    [Test]
    public void AnUnknownEffectShowsThePictureAsItIs()
    {
        // Announced first, because Effects.New logs the path it does not find.
        ExpectLog("Assets/Materials/Nothing.mat");
        var sprite = Put("sprite", Block(100, 100, "#ff0000"), 0, 0);
        sprite.Effect = Effects.New("Assets/Materials/Nothing.mat");
        Assert.That(Draw().At(0, 0), Is.EqualTo("#ff0000"));
    }

    [Test]
    public void CopiesHaveAnEffectOfTheirOwn()
    {
        var sprite = Put("sprite", Block(100, 100, "#ff0000"), -2, 0);
        sprite.Material = "SpriteGrey";
        sprite.Effect!["_Strength"] = 1;
        var copy = sprite.Object.Copy();
        copy.LocalPosition = new Vector3(2, 0, 0);
        // If both shared one effect, this zero would turn the left sprite red again as well.
        copy.Get<SceneSprite>()!.Effect!["_Strength"] = 0;
        var shot = Draw();
        Assert.That((shot.At(-2, 0), shot.At(2, 0)), Is.EqualTo(("#4c4c4c", "#ff0000")));
    }
}
