using System.Globalization;

namespace Tobrellan.Baker.Sound;

/// <summary>One written note: beats from the start of its section.</summary>
public readonly record struct Written(double Start, double Length, int[] Keys, string Marks);

/// <summary>Reads lines of notes and chords. Bars are parted by "|".</summary>
public static class Notation
{
    /// <summary>
    /// "e5:1 d5:.5 c5 | ~:1 -:1 g4+e4:1' g4!": pitch, beats (the last ones hold on), marks;
    /// "-" is a rest, "~" lengthens the note before, also over a bar.
    /// Marks: ' short, ! accent, ^ grace note, / slide up into it, * quick shake.
    /// </summary>
    public static List<Written> Line(string text, int beats)
    {
        var notes = new List<Written>();
        var length = 1.0;
        var bars = text.Split('|');
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var place = 0.0;
            foreach (var token in bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var body = token.TrimEnd('\'', '!', '^', '/', '*');
                var marks = token[body.Length..];
                if (body.Split(':') is [var before, var value])
                    (body, length) = (before, Number(value));
                if (body == "~")
                    notes[^1] = notes[^1] with { Length = notes[^1].Length + length };
                else if (body != "-")
                    notes.Add(new Written(bar * beats + place, length, [.. body.Split('+').Select(Pitch.Of)], marks));
                place += length;
            }
            if (Math.Abs(place - beats) > 0.01)
                throw new FormatException($"bar {bar + 1} has {place} beats instead of {beats}: {bars[bar].Trim()}");
        }
        return notes;
    }

    /// <summary>"Dm7 G7 | C:3 A7:1 | %": chords share their bar evenly; % repeats the bar before.</summary>
    public static List<(double Start, Chord Chord)> Chords(string text, int beats)
    {
        var chords = new List<(double, Chord)>();
        var bars = text.Split('|', StringSplitOptions.TrimEntries);
        for (var bar = 0; bar < bars.Length; bar++)
        {
            if (bars[bar] == "%")
                bars[bar] = bars[bar - 1];
            var names = bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var place = 0.0;
            foreach (var name in names)
            {
                var words = name.Split(':');
                chords.Add((bar * beats + place, Chord.Parse(words[0])));
                place += words.Length > 1 ? Number(words[1]) : (double)beats / names.Length;
            }
            if (Math.Abs(place - beats) > 0.01)
                throw new FormatException($"the chords of bar {bar + 1} fill {place} beats instead of {beats}: {bars[bar]}");
        }
        return chords;
    }

    /// <summary>
    /// The steps of one bar of a figure. "a | b" takes turns; what follows "//" closes the section.
    /// </summary>
    public static string Bar(string figure, int bar, int bars)
    {
        var halves = figure.Split("//");
        var options = (halves.Length > 1 && bar == bars - 1 ? halves[1] : halves[0]).Split('|');
        return options[bar % options.Length].Replace(" ", "");
    }

    public static int Bars(string text) => text.Count(letter => letter == '|') + 1;

    static double Number(string text) =>
        text.Split('/') is [var over, var under]
            ? double.Parse(over, CultureInfo.InvariantCulture) / double.Parse(under, CultureInfo.InvariantCulture)
            : double.Parse(text, CultureInfo.InvariantCulture);
}
