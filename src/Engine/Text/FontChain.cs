namespace Tobrellan.Engine;

/// <summary>Faces in the order in which they are asked for a character.</summary>
sealed class FontChain(string name, FontFace[] faces)
{
    readonly Dictionary<int, FontGlyph> glyphs = [];
    readonly FontGlyph?[] latin = new FontGlyph?[384];

    public FontFace First => faces[0];

    public FontGlyph Find(int character)
    {
        if (character < latin.Length)
            return latin[character] ??= Search(character);
        if (!glyphs.TryGetValue(character, out var glyph))
            glyphs.Add(character, glyph = Search(character));
        return glyph;
    }

    /// <summary>The coloured picture of a character that letters have too, such as a heart.</summary>
    public FontGlyph FindEmoji(int character)
    {
        var face = faces[^1];
        var glyph = face.Glyph(character);
        return glyph == 0 ? Find(character) : new FontGlyph(face, glyph, face.Width(glyph));
    }

    FontGlyph Search(int character)
    {
        // Emoji that letters also have, such as digits, stay letters: the emoji face comes last.
        foreach (var face in faces)
        {
            var glyph = face.Glyph(character);
            if (glyph != 0)
                return new FontGlyph(face, glyph, face.Width(glyph));
        }
        if (character == '\u00A0')
            return Search(' ');
        Log.Warn($"Font \"{name}\" has no glyph for U+{character:X4}");
        return new FontGlyph(First, 0, First.Width(0), Missing: true);
    }
}

readonly record struct FontGlyph(FontFace Face, ushort Id, float Width, bool Missing = false);
