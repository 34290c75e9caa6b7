using System.Globalization;
using System.Text;

namespace Tobrellan.Engine;

/// <summary>A text with a caret and a selection. Whole characters are moved over and removed, however many units they have.</summary>
sealed class TextEdit
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selected => Text[Start..End];

    public void Reset(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    public void Select(int anchor, int caret) => (Anchor, Caret) = (Math.Clamp(anchor, 0, Text.Length), Math.Clamp(caret, 0, Text.Length));

    public void MoveTo(int caret, bool select) => Select(select ? Anchor : caret, caret);

    /// <summary>Writes over the selection as much as there is room for, asking about each unit.</summary>
    public void Write(string added, int mostLength, Func<string, int, char, char>? filter)
    {
        var before = Text.Remove(Start, End - Start);
        var at = Start;
        var written = new StringBuilder();
        for (int i = 0, length; i < added.Length; i += length)
        {
            length = StringInfo.GetNextTextElementLength(added, i);
            if (mostLength > 0 && before.Length + written.Length + length > mostLength)
                break;
            written.Append(Ask(added.AsSpan(i, length), before.Insert(at, written.ToString()), at + written.Length, filter));
        }
        Text = before.Insert(at, written.ToString());
        Caret = Anchor = at + written.Length;
    }

    public void Remove(bool forward, bool word)
    {
        if (Start == End)
            Caret = Step(Caret, forward, word);
        var start = Start;
        Text = Text.Remove(start, End - start);
        Caret = Anchor = start;
    }

    /// <summary>The next place for the caret, by one character or one word.</summary>
    public int Step(int at, bool forward, bool word)
    {
        do
            at = forward ? Next(at) : Previous(at);
        while (word && at > 0 && at < Text.Length && !(IsBlank(at - 1) && !IsBlank(at)));
        return at;
    }

    int Next(int at) => at >= Text.Length ? Text.Length : at + StringInfo.GetNextTextElementLength(Text, at);

    int Previous(int at)
    {
        var last = 0;
        for (var i = 0; i < at; i = Next(i))
            last = i;
        return last;
    }

    bool IsBlank(int at) => char.IsWhiteSpace(Text[at]);

    // A character that loses one of its units is left out whole.
    static string Ask(ReadOnlySpan<char> character, string text, int at, Func<string, int, char, char>? filter)
    {
        if (filter is null)
            return new string(character);
        var answer = new char[character.Length];
        for (var i = 0; i < character.Length; i++)
        {
            answer[i] = filter(text, at + i, character[i]);
            if (answer[i] == 0)
                return "";
        }
        return new string(answer);
    }
}
