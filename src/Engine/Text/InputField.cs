/*
 * Turns keys, typed text and pointer presses into changes of a TextEdit and shows the result in a
 * label. Changes of text or caret end in Show, which refreshes the label, placeholder and caret
 * and raises Changed if the text is not the one told last. Keys.Taker decides which field is being
 * written in, so pointer moves count only after Begin. A single line may show just a part of the
 * text, so places in the label are counted from firstShown and places in the edit from the start
 * of the text.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// A field to write in. Its label shows the text and the placeholder while there is none; without them it takes the
/// first two labels below it.
/// </summary>
public class InputField : Control, IDrag, IKeyTaker
{
    readonly TextEdit edit = new();
    TextCaret? caret;
    /// <summary>
    /// The text that Changed last reported, empty at first. Show compares with it, so moving the
    /// caret alone raises nothing.
    /// </summary>
    string told = "";
    /// <summary>
    /// Index in Text of the label's first character; 0 with several lines or without a box.
    /// </summary>
    int firstShown;

    public Label? Label;
    public Label? Placeholder;

    /// <summary>The most 16-bit units that it takes; 0 for any number.</summary>
    public int MaxLength { get; set; }

    /// <summary>With more than one, Enter begins a new line.</summary>
    public int Lines { get; set; } = 1;

    /// <summary>Gets the text, a place and the character that is about to be written there; answers what to write, or '\0' for nothing.</summary>
    [Derived]
    public Func<string, int, char, char>? Filter { get; set; }

    /// <summary>The text is another one, by the player's hand or from code.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>The player has ended writing: with Enter or Esc, or by pressing something else.</summary>
    public Signal<string> Done { get; } = new();

    public string Text
    {
        get => edit.Text;
        set
        {
            if (edit.Text == value)
                return;
            edit.Reset("");
            // The filter is for the player's input, so null is passed, but cleaning and MaxLength
            // still apply. If the cleaned text equals the one told last, Show raises no Changed.
            edit.Write(Clean(value ?? ""), MaxLength, null);
            Show();
        }
    }

    public bool IsEditing => ReferenceEquals(Keys.Taker, this);

    /// <summary>How the last edit ended.</summary>
    public bool WasCancelled { get; private set; }

    public bool WasEntered { get; private set; }

    public override void OnCreate() => Show();

    public override void OnHide()
    {
        base.OnHide();
        // Both flags are still false here, so a listener of Done sees neither Enter nor Esc.
        End();
    }

    public override void OnFrame()
    {
        // Begin selects this object, so another selection means that the player or the code has
        // gone elsewhere.
        if (IsEditing && UiInput.Selected != Object)
            End();
    }

    /// <summary>Begins writing, as if the player had pressed the field.</summary>
    public void Begin()
    {
        if (!IsActive || !Usable || IsEditing)
            return;
        (Keys.Taker as InputField)?.End();
        // A field edited before has ended by now, so its Done comes before this one takes the
        // keys. Without the selection OnFrame would end the new edit at once.
        UiInput.Selected = Object;
        Keys.Taker = this;
        WasCancelled = WasEntered = false;
        Show();
    }

    /// <summary>
    /// Keeps the text as written, after Esc too. OnKey sets WasCancelled or WasEntered before it
    /// calls this, because listeners of Done may read them.
    /// </summary>
    public void End()
    {
        if (!IsEditing)
            return;
        // Must come before Show, which reads IsEditing: it then hides the caret, and a single line
        // shows its beginning again.
        Keys.Taker = null;
        Platform.Device.TypeAt(null);
        edit.MoveTo(edit.Caret, select: false);
        Show();
        Done.Raise(Text);
    }

    public override void OnPress(PointerData pointer)
    {
        base.OnPress(pointer);
        Begin();
        // Works only after Begin, as MoveTo does nothing in a field that is not being edited.
        MoveTo(pointer, select: Keys.Held(Key.Shift));
    }

    public virtual void OnDragBegin(PointerData pointer) { }

    public virtual void OnDrag(PointerData pointer) => MoveTo(pointer, select: true);

    public virtual void OnDragEnd(PointerData pointer) { }

    void IKeyTaker.OnText(string text) => Write(text);

    bool IKeyTaker.OnKey(Key key)
    {
        var control = Keys.Held(Key.Control);
        switch (key)
        {
            case Key.Escape:
                WasCancelled = true;
                End();
                return true;
            // Stands before the next case, which would otherwise end the edit. The new line passes
            // through Clean, MaxLength and Filter like typed text.
            case Key.Enter when Lines > 1:
                Write("\n");
                return true;
            case Key.Enter or Key.Tab:
                WasEntered = true;
                End();
                return true;
            case Key.Backspace or Key.Delete:
                edit.Remove(forward: key == Key.Delete, word: control);
                break;
            case Key.Left or Key.Right:
                edit.MoveTo(edit.Step(edit.Caret, key == Key.Right, control), Keys.Held(Key.Shift));
                break;
            case Key.Up or Key.Down or Key.Home or Key.End or Key.PageUp or Key.PageDown:
                edit.MoveTo(PlaceFor(key, control), Keys.Held(Key.Shift));
                break;
            case Key.A when control:
                edit.Select(0, Text.Length);
                break;
            // With nothing selected the keys fall through to the default, so the clipboard keeps
            // its content.
            case Key.C or Key.X when control && edit.Start < edit.End:
                Platform.Clipboard = edit.Selected;
                if (key == Key.X)
                    edit.Remove(forward: true, word: false);
                break;
            case Key.V when control:
                Write(Platform.Clipboard);
                // Write has already called Show.
                return true;
            default:
                // False for F1 to F12; other keys answer true even when they change nothing here.
                return key is < Key.F1 or > Key.F12;
        }
        Show();
        return true;
    }

    void Write(string text)
    {
        edit.Write(Clean(text), MaxLength, Filter);
        Show();
    }

    // Line ends where there is one line, and what no font can show.
    string Clean(string text)
    {
        // The pair goes first, or one line end would become two. With a single line, "a\r\nb" ends
        // as "a b".
        var clean = text.Replace("\r\n", "\n").Replace('\r', '\n');
        if (Lines <= 1)
            clean = clean.Replace('\n', ' ');
        // A line end is a control character itself, so it has to be let through by name; tabs drop
        // out.
        return string.Concat(clean.Where(static one => one == '\n' || !char.IsControl(one)));
    }

    int PlaceFor(Key key, bool control)
    {
        // With Control the caret goes to the very beginning or end. Home and End do so on a single
        // line too, because the label may hold only a part of the text.
        if (control || Label == null || (Lines <= 1 && key is Key.Home or Key.End))
            return key is Key.Home or Key.Up or Key.PageUp ? 0 : Text.Length;
        // Y points up and place.Y is the lower edge: with Y -20 and height 10 the middle is -15,
        // so Up asks for the gap nearest to -5 and Down to -25. PageUp and PageDown move by one
        // line as well.
        var place = Label.CharPlace(edit.Caret - firstShown);
        var middle = new Vector2(place.X, place.Y + place.Height / 2);
        return firstShown + Label.NearestGap(key switch
        {
            Key.Home => middle with { X = float.MinValue },
            Key.End => middle with { X = float.MaxValue },
            Key.Up or Key.PageUp => middle + new Vector2(0, place.Height),
            _ => middle - new Vector2(0, place.Height),
        });
    }

    void MoveTo(PointerData pointer, bool select)
    {
        if (!IsEditing || Label == null)
            return;
        var eye = Label.Group.Camera ?? Camera.Main;
        if (!Hits.TryLocal(Label.Object, eye.ToWorld(pointer.Point), out var point))
            return;
        // The label knows only the part it shows: with firstShown 5, its gap 2 is place 7 of the
        // text.
        edit.MoveTo(firstShown + Label.NearestGap(point), select);
        Show();
    }

    void Show()
    {
        FindLabels();
        if (Label != null)
        {
            Label.Plain = true;
            Label.Wrap = Lines > 1;
            ShowPart(Label);
            ShowCaret(Label);
        }
        if (Placeholder != null)
            Placeholder.Enabled = Text.Length == 0;
        if (told == Text)
            return;
        // Set before raising, so that a handler which sets Text and comes back into Show is not
        // told the same text twice.
        told = Text;
        Changed.Raise(Text);
    }

    void FindLabels()
    {
        // Once there is a label nothing is searched, so a field given only its Label keeps a null
        // Placeholder.
        if (Label != null)
            return;
        var labels = new List<Label>();
        Object.AllBelow(labels, hidden: true);
        Label = labels.Find(label => label != Placeholder);
        if (Placeholder == null && labels.Count > 1)
            Placeholder = labels.Find(label => label != Label);
    }

    // A single line that is too long shows the part around the caret.
    void ShowPart(Label label)
    {
        if (Lines > 1 || label.Object.Box is not { } box)
        {
            firstShown = 0;
            label.Text = Text;
            return;
        }
        // Without a caret to follow, the part begins at 0.
        var end = IsEditing ? edit.Caret : 0;
        // A caret that has moved left of the part becomes its new beginning.
        firstShown = Math.Min(firstShown, end);
        label.Text = Text[firstShown..end];
        // Drops characters on the left until everything up to the caret fits; the next loop adds
        // characters on the right while there is room. PreferredWidth measures the label's present
        // text, so each trial must be written into the label first.
        while (firstShown < end && label.PreferredWidth > box.Width)
        {
            firstShown = edit.Step(firstShown, forward: true, word: false);
            label.Text = Text[firstShown..end];
        }
        while (end < Text.Length)
        {
            var next = edit.Step(end, forward: true, word: false);
            label.Text = Text[firstShown..next];
            if (label.PreferredWidth > box.Width)
                break;
            end = next;
        }
        // The last trial may have been too wide, so the part that fitted is written back.
        label.Text = Text[firstShown..end];
    }

    void ShowCaret(Label label)
    {
        if (!IsEditing)
        {
            if (caret != null)
                caret.Enabled = false;
            return;
        }
        if (caret == null)
        {
            caret = new SceneObject("Caret", label.Object).Add<TextCaret>();
            caret.Box.Fill();
        }
        caret.Enabled = true;
        // Counted from the shown part, so the start is negative when the selection begins left of
        // it: 2 - 5 = -3.
        caret.Show(label, edit.Caret - firstShown, edit.Start - firstShown, edit.End - firstShown);
        var place = label.CharPlace(edit.Caret - firstShown);
        var eye = label.Group.Camera ?? Camera.Main;
        Platform.Device.TypeAt(eye.ToScreen(label.Object.ToWorldPoint(new Vector3(place.X, place.Y, 0))));
    }
}
