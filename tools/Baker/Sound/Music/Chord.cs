namespace Tobrellan.Baker.Sound;

/// <summary>A chord by its usual name: "Em7", "A7sus", "D/F#".</summary>
public sealed record Chord(string Name, int Root, int Bass, int[] Steps)
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7, 12],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["69"] = [0, 4, 9, 14],
        ["7"] = [0, 4, 10, 7],
        ["maj7"] = [0, 4, 11, 7],
        ["m7"] = [0, 3, 10, 7],
        ["mmaj7"] = [0, 3, 11, 7],
        ["9"] = [0, 4, 10, 14, 7],
        ["maj9"] = [0, 4, 11, 14, 7],
        ["m9"] = [0, 3, 10, 14, 7],
        ["13"] = [0, 4, 10, 21, 14],
        ["add9"] = [0, 4, 7, 14],
        ["madd9"] = [0, 3, 7, 14],
        ["7b9"] = [0, 4, 10, 13, 7],
        ["sus"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["7sus"] = [0, 5, 10, 7],
        ["9sus"] = [0, 5, 10, 14],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
        ["7#5"] = [0, 4, 8, 10],
    };

    public static Chord Parse(string name)
    {
        ReadOnlySpan<char> text = name;
        var root = (Pitch.Class(ref text) + 12) % 12;
        var bass = root;
        if (text.IndexOf('/') is var slash and >= 0)
        {
            var under = text[(slash + 1)..];
            bass = (Pitch.Class(ref under) + 12) % 12;
            text = text[..slash];
        }
        return kinds.TryGetValue(text.ToString(), out var steps)
            ? new Chord(name, root, bass, steps)
            : throw new FormatException($"no chord is called \"{name}\"");
    }

    public bool Has(int key) => Steps.Any(step => (Root + step) % 12 == key % 12) || Bass == key % 12;

    /// <summary>The third, fifth or seventh as steps over the root; sixths and fourths stand in.</summary>
    public int Degree(int degree) => degree switch
    {
        2 => 2,
        3 => Steps.FirstOrDefault(step => step is 3 or 4, 5),
        4 => 5,
        5 => Steps.FirstOrDefault(step => step is 6 or 7 or 8, 7),
        6 => 9,
        7 => Steps.FirstOrDefault(step => step is 9 or 10 or 11, 10),
        8 => 12,
        _ => 0,
    };

    /// <summary>The inversion nearest to the chord before, about the centre. The bass has the root already.</summary>
    public int[] Voice(int voices, int centre, int[] before)
    {
        var tones = Steps.Select(step => (Root + step) % 12).Distinct().ToList();
        if (tones.Count > voices)
            tones.Remove(Root);
        tones = [.. tones.Take(voices).Order()];
        var best = Array.Empty<int>();
        var lowest = double.MaxValue;
        for (var low = centre - 12; low <= centre + 5; low++)
        {
            if (!tones.Contains(low % 12))
                continue;
            var keys = Enumerable.Range(low, 36).Where(key => tones.Contains(key % 12)).Take(voices).ToArray();
            var cost = Math.Abs(keys.Average() - centre) * 0.6;
            if (before.Length == keys.Length)
                cost += keys.Zip(before, (a, b) => Math.Abs(a - b)).Average();
            if (cost < lowest)
                (lowest, best) = (cost, keys);
        }
        return best;
    }
}
