/*
 * Checks how taps and drags find their target in the UI and in the world behind it. Hand pushes
 * events at canvas points, frames deliver them, and the tests read the click counter,
 * UiInput.Selected or the lists in which small listener components note their calls. A tap is
 * first offered to the graphics, of which the topmost one wins; hit shapes in the world get it
 * where no graphic is hit. The canvas of the base class needs its HitTester for this, and the
 * tests switch it, clip it or give it another camera.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

public class UiInputTests : CanvasTest
{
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

    int clicks;

    /// <summary>
    /// NUnit by default runs the tests of a class on one instance, so the count would carry over
    /// from test to test.
    /// </summary>
    [SetUp]
    public void CountAnew() => clicks = 0;

    [Test]
    public void AButtonClicksWhereverItIsReleasedWithinItself()
    {
        var button = AddButton("play", 200);
        Hand.Tap(X, Y);
        Assert.That((clicks, UiInput.Selected), Is.EqualTo((1, button.Object)));
        Hand.Down(X, Y);
        Frames(1);
        // The button reaches 100 to either side: 90 is still on it, 200 is beside it.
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
    public void TheMouseAimsOnlyAtWhatAnswersAClick()
    {
        var button = AddButton("play", 200);
        // Sends a single mouse event and waits some frames before it looks at the target, so each
        // check starts from what the one before left.
        bool AimsAfter(InputKind kind, float x)
        {
            Input.Push(new InputEvent(kind) { Point = new(x, Y) });
            Frames(10);
            return Aim.Target == button.Object;
        }

        Assert.That(AimsAfter(InputKind.TouchMove, X));
        Assert.That(AimsAfter(InputKind.TouchLost, X), Is.False, "out of the window");
        Assert.That(AimsAfter(InputKind.TouchMove, X + 300), Is.False, "beside it");
        button.Usable = false;
        Assert.That(AimsAfter(InputKind.TouchMove, X), Is.False, "not usable");
        button.Usable = true;
        button.Click.Clear();
        // A button without a listener on Click is no target, though it is usable and under the
        // mouse.
        Assert.That(AimsAfter(InputKind.TouchMove, X), Is.False, "it only swallows taps");
    }

    [Test]
    public void SwitchingOffReleasesAtOnceWithoutAClick()
    {
        var ear = AddButton("play", 200).Object.Add<PressEar>();
        Hand.Down(X, Y);
        Frames(1);
        UiInput.Enabled = false;
        // No frame has run since the switch, so the release comes from the setter itself.
        Assert.That(ear.Heard, Is.EqualTo(new[] { "press", "release" }));
        Hand.Up(X, Y);
        Frames(1);
        // Only the UI is off. The touch goes on and ends in the usual way when the finger is
        // lifted.
        Assert.That((clicks, Touches.All[0].Phase), Is.EqualTo((0, TouchPhase.Ended)));
        UiInput.Enabled = true;
        Hand.Tap(X, Y);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void WhatWasHeldWhenTheGameWasMinimisedIsLetGo()
    {
        var ear = AddButton("play", 200).Object.Add<PressEar>();
        Hand.Down(X, Y);
        Frames(1);
        Loop.Pause(true);
        Loop.Pause(false);
        Frames(1);
        // Two calls are the press and its release. The touch has ended though no finger was
        // lifted, and the release made no click.
        Assert.That((ear.Heard.Count, clicks, Touches.All[0].Phase), Is.EqualTo((2, 0, TouchPhase.Ended)));
        Hand.Tap(X, Y);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void ADragTakenByTheParentSwitchesTheClickOff()
    {
        var list = new SceneObject("list", UiCanvas).Add<DragEar>();
        var button = AddButton("row", 200);
        button.Object.SetParent(list.Object);
        // Both ears write into one list, so it shows the order across the two objects: the row is
        // released before the drag of its parent begins.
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
        // The finger was lifted 10 above the middle, still on the row. Without the drag this would
        // have been a click.
        Assert.That(clicks, Is.Zero);
    }

    [Test]
    public void TapsReachWhatLiesOnTop()
    {
        Button lower = AddButton("lower", 300), upper = AddButton("upper", 200);
        // The sprite is nearer and has a higher order than the canvas, but must not keep a tap
        // from a button.
        var sprite = new SceneObject("steam") { LocalPosition = new Vector3(0, 0, -1) };
        sprite.Add<SceneSprite>().Order = 5;
        sprite.Add<HitShape>();
        var heard = new List<string>();
        lower.Click.Add(() => heard.Add("lower"));
        upper.Click.Add(() => heard.Add("upper"));
        Hand.Tap(X, Y);
        upper.Object.Shown = false;
        Hand.Tap(X, Y);
        upper.Object.Shown = true;
        upper.Object.LocalScale = new Vector3(0, 1, 1);
        Hand.Tap(X, Y);
        upper.Object.LocalScale = new Vector3(-1, 1, 0);
        upper.Get<Image>()!.Alpha = 0;
        Hand.Tap(X, Y);
        lower.Object.ToFront();
        Hand.Tap(X, Y);
        // In turn: the upper button, the lower while the upper is hidden, the lower while the
        // upper has no width, the upper when mirrored and fully transparent, and the lower once it
        // is moved to the front. Being invisible through alpha does not stop a tap, having no area
        // does.
        Assert.That(heard, Is.EqualTo(new[] { "upper", "lower", "lower", "upper", "lower" }));
    }

    // The tutorial switches the whole UI off and lifts what may be tapped.
    [Test]
    public void OnlyALiftedButtonClicksWhileItsCanvasTakesNoTaps()
    {
        // The covering button is larger and added later, so it gets the tap as long as both share
        // a canvas. The last check depends on this.
        Button lifted = AddButton("lifted", 300), covering = AddButton("covering", 400);
        UiCanvas.Get<HitTester>()!.Enabled = false;
        Hand.Tap(X, Y);
        Assert.That(clicks, Is.Zero);
        var own = lifted.Object.Add<Canvas>();
        (own.OwnSorting, own.Order) = (true, 10);
        Hand.Tap(X, Y);
        // With a canvas of its own the button no longer belongs to the tester of the outer one, so
        // it needs its own.
        Assert.That(clicks, Is.Zero, "its own canvas has no tester yet");
        var tester = lifted.Object.Add<HitTester>();
        Hand.Tap(X, Y);
        Assert.That((clicks, UiInput.Selected), Is.EqualTo((1, lifted.Object)));
        tester.Destroy();
        own.Destroy();
        UiCanvas.Get<HitTester>()!.Enabled = true;
        Hand.Tap(X, Y);
        Assert.That(UiInput.Selected, Is.EqualTo(covering.Object));
    }

    [Test]
    public void ClipsFadersAndHolesLetTapsThrough()
    {
        AddButton("below", 400);
        var list = new SceneObject("list", UiCanvas);
        list.Add<Box>().Size = new Vector2(100);
        list.Add<ClipBox>();
        var fader = list.Add<Fader>();
        var row = AddButton("row", 300);
        row.Object.SetParent(list);
        Assert.That(TapSelects(X + 40), Is.EqualTo("row"));
        // The list is 100 wide and cuts the row off at 50 to either side, so 60 misses the row
        // although the row itself reaches 150.
        Assert.That(TapSelects(X + 60), Is.EqualTo("below"), "cut off");
        row.Object.Add<Hole>();
        Assert.That(TapSelects(X), Is.EqualTo("below"), "through the hole");
        Assert.That(TapSelects(X + 40), Is.EqualTo("row"));
        fader.TakesTaps = false;
        // The fader is on the list, but it makes the row below it let taps through as well.
        Assert.That(TapSelects(X + 40), Is.EqualTo("below"));
    }

    [Test]
    public void WhereNoGraphicIsHitTheTopShapeHearsTheTap()
    {
        var city = new SceneObject("city") { LocalPosition = new Vector3(2, 0, 0) };
        city.Add<HitShape>().Form = HitForm.Sphere;
        var ear = city.Add<PressEar>();
        var cover = AddButton("cover", 100);
        Hand.Tap(X + 200, Y);
        // The city is 2 units to the right, which is 200 on the screen. Its ear heard press and
        // release. IsOver speaks of graphics, so a shape does not count.
        Assert.That((ear.Heard.Count, UiInput.IsOver(new Vector2(X + 200, Y))), Is.EqualTo((2, false)));
        cover.Get<Image>()!.Box.Size = new Vector2(800);
        Hand.Tap(X + 200, Y);
        // The cover now reaches 400 to either side and takes the tap, so the count stays at two.
        Assert.That((ear.Heard.Count, UiInput.IsOver(new Vector2(X + 200, Y))), Is.EqualTo((2, true)));
    }

    // The map moves below the menus; each is tapped where its own camera shows it.
    [Test]
    public void TapsGoThroughTheCameraOfTheCanvas()
    {
        var eye = new SceneObject("map camera") { Tag = Camera.MainTag, LocalPosition = new Vector3(3, 0, 0) }.Add<Camera>();
        eye.HalfHeight *= 2;
        var own = new SceneObject("ui camera") { Tag = "UICamera" }.Add<Camera>();
        own.Depth = 1;
        UiCanvas.Get<Canvas>()!.Camera = own;
        AddButton("menu", 100);
        var city = new SceneObject("city") { LocalPosition = new Vector3(5, 0, 0) };
        var ear = city.Add<PressEar>();
        city.Add<HitShape>();
        Assert.That(TapSelects(X + 40), Is.EqualTo("menu"));
        Assert.That(UiCanvas.Box!.FromScreen(new Vector2(X + 40, Y)).X, Is.EqualTo(40).Within(0.01f));
        // The map camera is at 3 and shows twice as much, so the city at 5 appears (5 - 3) * 100 /
        // 2 = 100 right of the middle.
        Hand.Tap(X + 100, Y);
        Assert.That(ear.Heard, Has.Count.EqualTo(2));
    }

    /// <summary>
    /// Taps and gives the name of what is selected afterwards, or null if the tap selected nothing.
    /// </summary>
    string? TapSelects(float x)
    {
        Hand.Tap(x, Y);
        return UiInput.Selected?.Name;
    }

    class Hole : Component, IHitFilter
    {
        /// <summary>
        /// The point is in world units, and the canvas is in the middle of the world. 0.2 is thus
        /// 20 on the screen: a tap at X falls through, one at X + 40 is taken.
        /// </summary>
        public bool TakesTap(Vector3 world) => world.Length() > 0.2f;
    }

    /// <summary>
    /// Makes a square button in the middle of the canvas that adds to the shared count. Those added
    /// later lie above earlier ones until they are moved.
    /// </summary>
    Button AddButton(string name, float size)
    {
        var button = AddImage(name, UiCanvas, size, size).Object.Add<Button>();
        button.Click.Add(() => clicks++);
        return button;
    }
}
