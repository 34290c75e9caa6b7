using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

public class UiInputTests : EngineTest
{
    const float X = Screen.Width / 2;
    const float Y = Screen.Height / 2;

    class Plate : Graphic;

    class PressEar : Component, IPress
    {
        public List<string> Heard = [];

        public void OnPress(PointerData pointer) => Heard.Add("press");

        public void OnRelease(PointerData pointer) => Heard.Add("release");
    }

    class DragEar : Component, IDrag
    {
        public List<string> Heard = [];

        public void OnDragBegin(PointerData pointer) => Heard.Add("begin");

        public void OnDrag(PointerData pointer) => Heard.Add("drag");

        public void OnDragEnd(PointerData pointer) => Heard.Add("end");
    }

    SceneObject canvas = null!;
    int clicks;

    [SetUp]
    public void OpenCanvas()
    {
        clicks = 0;
        canvas = new SceneObject("UICanvas") { LocalScale = new Vector3(0.01f) };
        canvas.Add<Box>().Size = Screen.Size;
    }

    [Test]
    public void AButtonClicksWhereverItIsReleasedWithinItself()
    {
        var button = AddButton("play", 200);
        Hand.Tap(X, Y);
        Assert.That((clicks, UiInput.Selected), Is.EqualTo((1, button.Object)));
        Hand.Down(X, Y);
        Frames(1);
        Hand.Up(X + 90, Y);
        Frames(1);
        Assert.That(clicks, Is.EqualTo(2), "moved, but still on the button");
        Hand.Down(X, Y);
        Frames(1);
        Hand.Up(X + 200, Y);
        Frames(1);
        Assert.That(clicks, Is.EqualTo(2), "released beside it");
        Hand.Tap(X + 500, Y);
        Assert.That(UiInput.Selected, Is.Null);
    }

    [Test]
    public void SwitchingOffReleasesAtOnceWithoutAClick()
    {
        var ear = AddButton("play", 200).Object.Add<PressEar>();
        Hand.Down(X, Y);
        Frames(1);
        UiInput.Enabled = false;
        Assert.That(ear.Heard, Is.EqualTo(new[] { "press", "release" }));
        Hand.Up(X, Y);
        Frames(1);
        Assert.That((clicks, Touches.All[0].Phase), Is.EqualTo((0, TouchPhase.Ended)));
        UiInput.Enabled = true;
        Hand.Tap(X, Y);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void ADragTakenByTheParentSwitchesTheClickOff()
    {
        var list = new SceneObject("list", canvas).Add<DragEar>();
        var button = AddButton("row", 200);
        button.Object.SetParent(list.Object);
        button.Object.Add<PressEar>().Heard = list.Heard;
        Hand.Down(X, Y);
        Frames(1);
        Hand.Move(X, Y + 9);
        Frames(1);
        Hand.Move(X, Y + 10);
        Frames(1);
        Hand.Up(X, Y + 10);
        Frames(1);
        Assert.That(list.Heard, Is.EqualTo(new[] { "press", "release", "begin", "drag", "end" }));
        Assert.That(clicks, Is.Zero);
    }

    Button AddButton(string name, float size)
    {
        var place = new SceneObject(name, canvas);
        place.Add<Plate>().Box.Size = new Vector2(size);
        var button = place.Add<Button>();
        button.Click.Add(() => clicks++);
        return button;
    }
}
