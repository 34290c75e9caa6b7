/*
 * Base for text tests: opens the baked packs once, before the first test, so that labels find the
 * game's fonts. Put makes a label in black on a shared canvas, and Lines reads the layout back as
 * text.
 */
using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Drawing;

namespace Tobrellan.Tests.Engine.Text;

/// <summary>Texts with the game's own fonts.</summary>
public abstract class TextTest : PictureTest
{
    [OneTimeSetUp]
    public void OpenFonts() => Assets.Open(Bakery.EnsureReady());

    protected static Label Put(string text, float width = 1000, float height = 200, string font = "text", float size = 50)
    {
        // A second label joins the canvas that is already there.
        var canvas = World.Find("UICanvas") ?? NewCanvas().Object;
        var label = new SceneObject("label", canvas).Add<Label>();
        label.Box.Size = new Vector2(width, height);
        (label.Text, label.Font, label.Size, label.Tint) = (text, font, size, Color.Black);
        return label;
    }

    /// <summary>The text as its lines show it.</summary>
    protected static string Lines(Label label)
    {
        var lines = "";
        for (var at = 0; at < label.Text.Length; at++)
        {
            // A character more than one unit lower than the one before begins a new line, as y
            // grows upwards. Smaller differences count as the same line.
            if (at > 0 && label.CharPlace(at).Y < label.CharPlace(at - 1).Y - 1)
                lines += '|';
            lines += label.Text[at];
        }
        return lines;
    }
}
