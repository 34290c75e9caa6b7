/*
 * Checks small widgets and helpers one at a time, without entering a scene of the game: running
 * numbers, caption styles, text outlines, notice dots, countdowns, and the reading and comparing
 * of table values. A widget test builds a bare SceneObject, adds the component, steps time with
 * Frames or Loop.Frame, and reads the outcome from a label, a callback or the component. The
 * helper tests call a function and compare its result. Sixty frames count as a second in Frames,
 * whereas Loop.Frame is told its length in seconds.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

public class WidgetTests : GameTest
{
    /// <summary>
    /// The run is even, so half a second from 100 to 200 gives 150. A tolerance of 3 covers the
    /// step of a frame or two.
    /// </summary>
    [TestCase(100, 200, 0.5, 150)]
    [TestCase(100, 101, 0, 101, Description = "one more is shown at once")]
    [TestCase(200, 100, 1.1, 100)]
    public void NumbersRunToTheirNewValueInASecond(int from, int to, double seconds, int shown)
    {
        var number = new SceneObject("Number").Add<JumpNumberText>();
        var seen = 0;
        // The callback keeps the latest value. In the case of 0 seconds no frame passes, so the
        // value has to arrive within this call.
        number.ChangeTargetWithAnim(from, to, value => seen = value);
        Frames((int)(seconds * 60));
        Assert.That(seen, Is.EqualTo(shown).Within(3));
    }

    [Test]
    public void ANumberThatOthersHaveChangedRunsToItsOldValueAgain()
    {
        var text = new SceneObject("Number").Add<Label>();
        var number = text.Object.Add<JumpNumberText>();
        for (var heart = 0; heart < 2; heart++)
        {
            // Stands for other code that sets the label back. The widget has already run to 5 in
            // the first round, and must still write 5 again instead of taking the work as done.
            text.Text = "4";
            number.ChangeTargetWithAnim(4, 5, value => text.Text = $"{value}");
            Frames(5);
            Assert.That(text.Text, Is.EqualTo("5"));
        }
    }

    /// <summary>
    /// The size tag starts at the first digit that differs and runs to the end: 1095 and 1102 share
    /// the leading 1, so 102 is large. When the number of digits changes, or nothing changes at
    /// all, the whole number is large.
    /// </summary>
    [TestCase(1095, 1102, "1<size=62>102</size>")]
    [TestCase(9999, 10500, "<size=62>10500</size>")]
    [TestCase(7, 7, "<size=62>7</size>")]
    public void ChangedDigitsAreLarge(int before, int now, string text) => Assert.That(JumpNumberText.GetPerCharJumpText(before, now, 62), Is.EqualTo(text));

    [Test]
    public void CaptionsScaleTheirStyleOnceItIsChanged()
    {
        var label = new SceneObject("Caption").Add<Label>();
        label.Size = 30;
        var style = label.Object.Add<BtnTxtAddShadowOutline>();
        // The outline and the shadow are read only after a frame has passed for the new component.
        Frames(1);
        Assert.That((style.outline!.Offset, style.shadow1!.Offset), Is.EqualTo((new Vector2(1.3f, -1.3f), new Vector2(1.5f, -4.5f))));
        style.SetNewBtnColor(BtnColorType.Red);
        // Setting a colour brings in the scale, which halves the offsets at text size 30: 1.3
        // becomes 0.65 and 4.5 becomes 2.25. Before that they were unscaled at the same size.
        Assert.That((style.outline.Offset, style.shadow1.Offset), Is.EqualTo((new Vector2(0.65f, -0.65f), new Vector2(0.75f, -2.25f))));
    }

    [Test]
    public void AnOutlineLiesUnderUnchangedLetters()
    {
        var effect = new SceneObject("Text").Add<TextEffect>();
        (effect.UseOutLine, effect.OutLineOffset, effect.OutLineColor) = (true, new Vector2(2, 2), Color.Black);
        List<GlyphCorner> letter = [.. Enumerable.Repeat(new GlyphCorner { Color = Color.White }, 6)];
        effect.ModifyVertices(letter);
        // The 6 corners of the letter become 16 sets of 6: 15 black copies and the letter itself.
        Assert.That(letter, Has.Count.EqualTo(96));
        // The letter must come last, since what is later in the list is drawn over what is
        // earlier.
        Assert.That(letter.Take(90).All(corner => corner.Color == Color.Black) && letter.Skip(90).All(corner => corner.Color == Color.White));
    }

    [Test]
    public void AParentDotIsOnWhileOneOfItsChildrenIs()
    {
        var parent = Dot("Menu");
        var (one, other) = (Dot("One"), Dot("Other"));
        // The link is set in both directions: a parent looks at its children, and a child has to
        // reach its parent when its own notice changes.
        parent.childList = [one, other];
        one.parentNode = other.parentNode = parent;
        (one.isNotice, other.isNotice) = (true, true);
        parent.Notify();
        other.Notify();     // has nothing to tell any more
        // One child still has its notice, so neither the parent's own call nor the other child's
        // may put the dot out. That happens once the last child has told.
        Assert.That(parent.RedPoint!.Shown);
        one.Notify();
        Assert.That(parent.RedPoint.Shown, Is.False);

        static Tobrellan.Game.RedPoint.RedPointNode Dot(string name)
        {
            var node = new SceneObject(name).Add<Tobrellan.Game.RedPoint.RedPointNode>();
            // The dot is an object of its own below the node, so hiding it leaves the node itself
            // shown.
            node.RedPoint = new SceneObject("Dot", node.Object);
            return node;
        }
    }

    [Test]
    public void TimeGoesOnWhileACountdownIsHidden()
    {
        var label = new SceneObject("Time").Add<Label>();
        var time = label.Object.Add<Countdown>();
        var over = 0;
        time.Over.Add(() => over++);
        time.Until(Global.GetServerTimeUtc().AddSeconds(90), static seconds => $"{seconds}");
        label.Object.Shown = false;
        Loop.Pause(true);
        // A pause without length adds no time, so the sum below stays 90 - 60 = 30.
        Loop.Frame(0);
        Loop.Pause(false);
        for (var i = 0; i < 60; i++)
            Loop.Frame(1);
        label.Object.Shown = true;
        // Read without a further frame: showing the label again must bring its text up to date at
        // once.
        Assert.That(label.Text, Is.EqualTo("30"));
        // One second more than is left, to see that the text stops at 0 instead of going below,
        // and that Over is called once.
        for (var i = 0; i < 31; i++)
            Loop.Frame(1);
        Assert.That((label.Text, over), Is.EqualTo(("0", 1)));
    }

    /// <summary>
    /// A place needs exactly three numbers. If one is missing, empty or unreadable, the whole
    /// result is zero; the readable parts are not kept.
    /// </summary>
    [TestCase("1,2,3", 1, 2, 3)]
    [TestCase("1,,3", 0, 0, 0)]
    [TestCase("1,2", 0, 0, 0)]
    [TestCase("1,two,3", 0, 0, 0)]
    [TestCase("", 0, 0, 0)]
    public void PlacesAreReadFromTables(string text, float x, float y, float z) => Assert.That(text.ToVector3(), Is.EqualTo(new Vector3(x, y, z)));

    [Test]
    public void ListsAreComparedWithoutTheirOrder()
    {
        // Numbers and their texts count as the same, and order does not matter, but repeats do: 1,
        // 2 is not 1, 1 although the lengths agree. A missing list equals an empty one.
        Assert.That(new List<int> { 1, 2, 2 }.SameAs(["2", "1", "2"]));
        Assert.That(new List<int> { 1, 2 }.SameAs(["1", "1"]), Is.False);
        Assert.That(((List<int>?)null).SameAs(new List<int>()));
        // IsContainsAll asks whether each value occurs at all, so a single 2 is enough for two of
        // them; IsTrueContainsAll wants as many as are asked for.
        Assert.That(new List<int> { 1, 2, 3 }.IsContainsAll([2, 2]) && !new List<int> { 1, 2, 3 }.IsTrueContainsAll([2, 2]));
    }
}
