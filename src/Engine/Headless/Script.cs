/*
 * Plays a text of acts against a Headless run, one after another. Play splits the text, Do looks
 * up the first word in acts and passes the remaining words to its handler, and Place and Number
 * read them. Each handler runs the frames it needs before it returns, so the next act meets the
 * state the last one left.
 */
using System.Globalization;
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What a player does, as text: one act a line, or several with ";" between. Lines that begin with # are notes.</summary>
public static class Script
{
    static readonly Dictionary<string, (string Usage, Action<Headless, string[]> Do)> acts = new()
    {
        ["tap"] = ("PATH, or X Y", (run, words) => run.Tap(Place(words, 0, out _))),
        ["drag"] = ("FROM TO [SECONDS], each a path or X Y", Drag),
        ["wait"] = ("SECONDS", (run, words) => run.Seconds(Number(words[0]))),
        ["until"] = ("PATH is shown", (run, words) => run.Until(() => World.Find(words[0]) is not null, what: $"\"{words[0]}\"")),
        ["key"] = ("NAME", (run, words) => run.Key(Enum.Parse<Key>(words[0], ignoreCase: true))),
        ["type"] = ("TEXT", (run, words) => run.Type(string.Join(' ', words))),
        ["turn"] = ("NOTCHES of the wheel", (run, words) => run.Turn(Number(words[0]))),
        ["shot"] = ("FILE [SCALE]", (run, words) => run.Shot(words[0], words.Length > 1 ? Number(words[1]) : 1)),
    };

    /// <summary>Throws with the act that could not be done.</summary>
    public static void Play(Headless run, string text)
    {
        // A ";" splits everywhere, even in notes and typed text: "# a; tap X" still taps X.
        foreach (var act in text.Split(['\n', ';'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (act[0] != '#')
                Do(run, act);
    }

    static void Do(Headless run, string act)
    {
        // There is at least one word, as Play drops empty acts. Repeated spaces are lost, so
        // "type" sends single ones.
        var words = act.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!acts.TryGetValue(words[0], out var known))
            throw new FormatException($"\"{act}\": there is no \"{words[0]}\", only {string.Join(", ", acts.Keys)}");
        try
        {
            known.Do(run, words[1..]);
        }
        catch (Exception wrong) when (wrong is IndexOutOfRangeException or FormatException or ArgumentException)
        {
            // Missing or unreadable words end here with the usage. Other failures, such as a
            // timeout or a path not found, pass through unchanged.
            throw new FormatException($"\"{act}\": say {words[0]} {known.Usage}", wrong);
        }
    }

    static void Drag(Headless run, string[] words)
    {
        // For "drag 10 20 Panel 0.5" the first place takes two words and the second one, so next
        // is 3 and points at the seconds.
        var from = Place(words, 0, out var next);
        var to = Place(words, next, out next);
        run.Drag(from, to, next < words.Length ? Number(words[next]) : 0.3);
    }

    static Vector2 Place(string[] words, int at, out int next)
    {
        // A word that reads as a number is taken as X and needs a Y after it; anything else is a
        // path.
        if (float.TryParse(words[at], CultureInfo.InvariantCulture, out var x))
        {
            next = at + 2;
            return new Vector2(x, Number(words[at + 1]));
        }
        next = at + 1;
        return Headless.PlaceOf(words[at]);
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
