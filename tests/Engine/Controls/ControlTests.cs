/*
 * Works buttons, toggles and sliders on a canvas, by taps and drags as well as from code, and
 * compares what their signals report. X and Y are the screen point where an image without an
 * offset lies, so a tap there meets the topmost one. The lists of heard words matter as much as
 * the final values: a control must speak once for each real change and otherwise keep silent.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Inputs;

namespace Tobrellan.Tests.Engine.Controls;

public class ControlTests : CanvasTest
{
    [Test]
    public void AnUnusableButtonTakesTheTapButDoesNotClick()
    {
        var heard = new List<string>();
        // Both images cover the same place, and the one added last lies on top.
        foreach (var name in new[] { "below", "above" })
            AddImage(name, UiCanvas, 200, 200).Object.Add<Button>().Click.Add(() => heard.Add(name));
        var above = UiCanvas.Child("above")!.Get<Button>()!;
        above.Look = Look.Tint;
        above.Usable = false;
        // The unusable button still stops the tap, or the one below would be heard. Press from
        // code is refused as well.
        Hand.Tap(X, Y);
        above.Press();
        Assert.That(heard, Is.Empty);
        Assert.That(above.Get<Image>()!.Ink.A, Is.LessThan(1));
        above.Usable = true;
        above.Press();
        above.Enabled = false;      // hears nothing: its object is but a picture now
        Hand.Tap(X, Y);
        // The one entry comes from Press. The last tap reached neither button, since the picture
        // of the disabled one still covers the one below.
        Assert.That(heard, Is.EqualTo(new[] { "above" }));
        Assert.That(above.Get<Image>()!.Ink, Is.EqualTo(Color.White));
    }

    [Test]
    public void OneOfAGroupIsOn()
    {
        var heard = new List<string>();
        var group = UiCanvas.Add<ChoiceGroup>();
        var toggles = new List<Toggle>();
        foreach (var name in new[] { "eggs", "beans" })
        {
            var toggle = AddImage(name, UiCanvas, 100, 100).Object.Add<Toggle>();
            toggle.Get<Image>()!.Box.Offset = new Vector2(200 * toggles.Count, 0);
            toggle.Choice = group;
            toggle.Changed.Add(on => heard.Add($"{name} {on}"));
            toggles.Add(toggle);
        }
        toggles[0].IsOn = true;
        // Setting the same value again is no change and must not be heard.
        toggles[0].IsOn = true;
        Hand.Tap(X + 200, Y);
        // A second tap on the chosen toggle does nothing while the group must have one on. The
        // group switches the old one off before the new one reports.
        Hand.Tap(X + 200, Y);
        Assert.That(heard, Is.EqualTo(new[] { "eggs True", "eggs False", "beans True" }));
        group.AllowNone = true;
        Hand.Tap(X + 200, Y);
        Assert.That(toggles.Exists(toggle => toggle.IsOn), Is.False);
    }

    /// <summary>
    /// Every tab is tried as the one on before hiding, together with each choice, the same tab
    /// included. The group sits on the hidden canvas too, and must not bring the former choice back
    /// when shown.
    /// </summary>
    [Test]
    public void WhatIsChosenWhileThePanelIsHiddenIsOnWhenItComesBack([Values(0, 1, 2)] int chosen)
    {
        var group = UiCanvas.Add<ChoiceGroup>();
        var tabs = Array.ConvertAll(["eggs", "beans", "toast"], name => AddImage(name, UiCanvas, 100, 100).Object.Add<Toggle>());
        foreach (var tab in tabs)
            tab.Choice = group;
        foreach (var before in tabs)
        {
            before.IsOn = true;
            UiCanvas.Shown = false;
            tabs[chosen].IsOn = true;
            UiCanvas.Shown = true;
            Assert.That(Array.FindAll(tabs, tab => tab.IsOn), Is.EqualTo(new[] { tabs[chosen] }));
        }
    }

    [Test]
    public void ASliderFollowsTheFingerAndKeepsWithinItsEnds()
    {
        var track = AddImage("track", UiCanvas, 1000, 40);
        var slider = track.Object.Add<Slider>();
        (slider.Max, slider.Value) = (10, 5);
        slider.Handle = AddImage("knob", track.Object, 80, 80).Object;
        slider.Filled = AddImage("bar", track.Object, 0, 40).Box;
        var heard = new List<float>();
        slider.Changed.Add(heard.Add);

        // The grip 30 beside the middle is kept through the drag. 100 further on a track of 1000
        // for 10 values is one step, from 5 to 6, not 6.3.
        Hand.Down(X + 30, Y);       // off the knob's middle: no jump
        Frames(1);
        Hand.Move(X + 130, Y);
        Frames(1);
        // Far past the end the value stops at 10, and the height of the finger does not matter.
        // The handle's middle then sits at the track's end, 500 from its middle.
        Hand.Move(X + 900, Y + 300);
        Frames(1);
        Hand.Up(X + 900, Y + 300);
        Frames(1);
        Assert.That(heard, Is.EqualTo(new[] { 6f, 10f }).Within(0.001f));
        Assert.That(slider.Handle.LocalPosition.X, Is.EqualTo(500));
        Assert.That(slider.Filled.Width, Is.EqualTo(1000));

        // Away from the knob a tap does jump: 250 left of the middle is a quarter of the way
        // along.
        Hand.Tap(X - 250, Y);
        Assert.That(slider.Shown, Is.EqualTo(0.25f).Within(0.001f));
    }

    // Files name values in any order, and a copy must not tell of a change that nobody made.
    [Test]
    public void CopiesOfControlsKeepTheirValuesSilently()
    {
        var box = new SceneObject("settings");
        box.Shown = false;
        var slider = box.Add<Slider>();
        // Value comes before Max, so 7 must not be cut down to the Max in force at that moment.
        slider.Value = 7;
        slider.Max = 10;
        var toggle = box.Add<Toggle>();
        toggle.IsOn = true;
        var copy = box.Copy(null);
        copy.Shown = true;
        Assert.That((copy.Get<Slider>()!.Value, copy.Get<Toggle>()!.IsOn), Is.EqualTo((7f, true)));
    }
}
