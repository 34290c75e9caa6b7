namespace Tobrellan.Baker.Sound;

/// <summary>Note names and keys as MIDI numbers: c4 is 60.</summary>
public static class Pitch
{
    static readonly int[] letters = [9, 11, 0, 2, 4, 5, 7];

    static readonly Dictionary<string, int[]> scales = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["harmonic"] = [0, 2, 3, 5, 7, 8, 11],
    };

    public static double Frequency(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    /// <summary>"f#5" or "bb3"; the rest of the text is left in <paramref name="text"/>.</summary>
    public static int Take(ref ReadOnlySpan<char> text)
    {
        var tone = Class(ref text);
        var octave = text[0] - '0';
        text = text[1..];
        return 12 * (octave + 1) + tone;
    }

    public static int Of(string name)
    {
        ReadOnlySpan<char> text = name;
        return Take(ref text);
    }

    /// <summary>The letter with its signs, from 0 (c); cb is -1, so that cb5 lies under c5.</summary>
    public static int Class(ref ReadOnlySpan<char> text)
    {
        var tone = letters[char.ToLowerInvariant(text[0]) - 'a'];
        text = text[1..];
        for (; text.Length > 0 && text[0] is '#' or 'b'; text = text[1..])
            tone += text[0] == '#' ? 1 : -1;
        return tone;
    }

    /// <summary>"D major" as the tones that belong to it.</summary>
    public static bool[] Scale(string key)
    {
        var words = key.Split(' ');
        ReadOnlySpan<char> tonic = words[0];
        var root = Class(ref tonic);
        var scale = new bool[12];
        foreach (var step in scales[words[1]])
            scale[(root + step + 12) % 12] = true;
        return scale;
    }

    /// <summary>Goes steps of the scale up or down.</summary>
    public static int Step(int key, int steps, bool[] scale)
    {
        for (; steps != 0; steps -= Math.Sign(steps))
            do
                key += Math.Sign(steps);
            while (!scale[key % 12]);
        return key;
    }
}
