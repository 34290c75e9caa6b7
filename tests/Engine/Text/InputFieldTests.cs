/*
 * Writes into an InputField and a TextPrompt with made-up input and checks text, caret, clipboard
 * and the end of editing. PutField sets up a label that can be tapped, and Type and Press queue
 * events that take effect when frames run. A field takes text only while it is editing, which
 * starts with a tap on it or with Begin.
 */
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Inputs;

namespace Tobrellan.Tests.Engine.Text;

public class InputFieldTests : TextTest
{
    static InputField PutField()
    {
        var label = Put("");
        // The canvas needs the hit tester, or the taps would not find the field.
        label.Object.Parent!.Add<HitTester>();
        var field = label.Object.Add<InputField>();
        Frames(1);
        return field;
    }

    static void Type(string text) => Input.Push(new InputEvent(InputKind.Text) { Text = text });

    /// <summary>
    /// All keys go down before any comes up, so different keys make a chord, such as Shift, Control
    /// and Left. The same key given three times is three presses down.
    /// </summary>
    static void Press(params Key[] keys)
    {
        foreach (var key in keys)
            Input.Push(new InputEvent(InputKind.KeyDown) { Key = key });
        foreach (var key in keys)
            Input.Push(new InputEvent(InputKind.KeyUp) { Key = key });
    }

    class EscapeCounter : Component
    {
        public int Count;
        public override void OnFrame() => Count += Keys.Pressed(Key.Escape) ? 1 : 0;
    }

    [Test]
    public void WritesWhereTheCaretIs()
    {
        var field = PutField();
        var changes = new List<string>();
        field.Changed.Add(changes.Add);
        Type("lost, as nobody writes yet");
        Hand.Tap(Screen.Width / 2, Screen.Height / 2);
        Type("Vz 😋");
        // Three steps pass the smiley, the space and the z. The smiley is two chars but one step;
        // otherwise the e would land behind the z.
        Press(Key.Left, Key.Left, Key.Left);
        Type("e");
        Press(Key.End);
        Press(Key.Backspace);
        Frames(1);
        Assert.That(field.Text, Is.EqualTo("Vez "));
        // One change for each text typed or removed. Moving the caret brings none, and Backspace
        // takes both halves of the smiley at once.
        Assert.That(changes, Is.EqualTo(new[] { "Vz 😋", "Vez 😋", "Vez " }));
    }

    [Test]
    public void CopiesCutsAndPastes()
    {
        var field = PutField();
        field.Text = "salt pepper";
        field.Begin();
        // Selects the last word, back from the end of the text.
        Press(Key.Shift, Key.Control, Key.Left);
        Press(Key.Control, Key.X);
        Press(Key.Home);
        Press(Key.Control, Key.V);
        Frames(1);
        Assert.That((field.Text, Platform.Clipboard), Is.EqualTo(("peppersalt ", "pepper")));
    }

    [Test]
    public void TakesOnlyWhatFitsAndPasses()
    {
        var field = PutField();
        field.MaxLength = 5;
        // Returning '\0' drops the character.
        field.Filter = (_, _, one) => char.IsDigit(one) ? '\0' : one;
        field.Begin();
        Type("a1b2c\nd😋e");
        Frames(1);
        // The digits are dropped and the newline becomes a space, so a, b, c, space and d fill the
        // five places.
        Assert.That(field.Text, Is.EqualTo("abc d"), "half a smiley would have fitted");
        field.Text = "9 lives";
        // Text set by code is cut to MaxLength but doesn't pass the filter: the 9 stays.
        Assert.That(field.Text, Is.EqualTo("9 liv"));
    }

    [Test]
    public void EscEndsWritingAndTheGameDoesNotSeeIt()
    {
        var field = PutField();
        var game = new SceneObject("game").Add<EscapeCounter>();
        var done = new List<string>();
        field.Done.Add(done.Add);
        field.Begin();
        Type("Vez");
        Press(Key.Escape);
        Frames(2);
        // Esc keeps what was written and raises Done once. The game's counter stays at 0, as the
        // field used up the key.
        Assert.That((field.IsEditing, done.Single(), game.Count), Is.EqualTo((false, "Vez", 0)));
        Press(Key.Escape);
        Frames(2);
        // With no field editing, the same key reaches the game.
        Assert.That(game.Count, Is.EqualTo(1));
    }

    [Test]
    public void PressingElsewhereEndsWriting()
    {
        var field = PutField();
        Hand.Tap(Screen.Width / 2, Screen.Height / 2);
        Assert.That(field.IsEditing, Is.True);
        Hand.Tap(10, 10);
        Assert.That(field.IsEditing, Is.False);
    }

    [TestCase(Key.Enter, PromptState.Done)]
    [TestCase(Key.Escape, PromptState.Cancelled)]
    public void ThePromptAsksForALine(Key key, PromptState state)
    {
        var prompt = TextPrompt.Ask("Hi");
        Frames(1);
        Assert.That((prompt.IsVisible, prompt.State), Is.EqualTo((true, PromptState.Open)));
        Type(" Vez");
        Press(key);
        Frames(2);
        // The text stays readable in both cases, even after cancelling; only the state differs.
        // The prompt's object is gone by then.
        Assert.That((prompt.Text, prompt.State, World.Find("TextPrompt") is null), Is.EqualTo(("Hi Vez", state, true)));
    }

    [Test]
    public void ThePromptStaysHiddenWhileAFieldIsWrittenIn()
    {
        var field = PutField();
        field.Begin();
        var prompt = TextPrompt.Ask();
        Frames(1);
        Assert.That((prompt.IsVisible, prompt.State, field.IsEditing), Is.EqualTo((false, PromptState.Open, true)));
        Press(Key.Enter);
        Frames(1);
        // Enter went to the field, yet the hidden prompt ends with it.
        Assert.That(prompt.State, Is.EqualTo(PromptState.Done));
    }
}
