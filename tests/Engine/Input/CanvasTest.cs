/*
 * Gives UI tests a canvas that fills the view and can be tapped. NUnit runs the setup of the base
 * class first, so the canvas is made in the fresh engine.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

/// <summary>With a canvas as large as the view, taking taps.</summary>
public abstract class CanvasTest : EngineTest
{
    /// <summary>The middle of the view.</summary>
    protected const float X = Screen.Width / 2;
    protected const float Y = Screen.Height / 2;

    protected SceneObject UiCanvas = null!;

    [SetUp]
    public void OpenCanvas()
    {
        // At this scale 100 canvas units are one world unit, so X + 200 on the screen is 2 to the
        // right in the world.
        UiCanvas = new SceneObject("UICanvas") { LocalScale = new Vector3(0.01f) };
        UiCanvas.Add<Box>().Size = Screen.Size;
        UiCanvas.Add<Canvas>();
        UiCanvas.Add<HitTester>();
    }

    protected static Image AddImage(string name, SceneObject parent, float width, float height)
    {
        var image = new SceneObject(name, parent).Add<Image>();
        image.Box.Size = new Vector2(width, height);
        return image;
    }
}
