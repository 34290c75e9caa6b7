
namespace Tobrellan.Baker.Sound;

/// <summary>Turns a tune and a track's rules into a score.</summary>
public sealed partial class Arranger
{
    readonly Songbook book;
    readonly Track track;
    readonly Tune tune;
    readonly Rule[] rules;
    readonly bool[] scale;
    readonly List<Passage> passages = [];
    readonly List<(double Start, Chord Chord)> chords = [];
    readonly Dictionary<(string Player, string Sound), Stave> staves = [];
    double end;

    /// <summary>A section at its place in the form, with what the form says about its players.</summary>
    sealed record Passage(string Name, double Start, int Bars, Dictionary<string, string> Lines, HashSet<string> Silent, Dictionary<string, string> Sounds);

    public Arranger(Songbook book, Track track)
    {
        this.book = book;
        this.track = track;
        tune = Find(book.Tunes, track.Tune, "tune");
        rules = [.. track.Rules.Select(name => Find(book.Rules, name, "rule"))];
        scale = Pitch.Scale(tune.Key);
    }

    public Score Arrange()
    {
        LayOutForm();
        foreach (var (name, musician) in tune.Band)
            if (musician.Only.Length == 0 || musician.Only.Contains(Cast))
                foreach (var passage in passages)
                    Play(name, musician, passage);
        var sounding = staves.Values.Where(stave => stave.Notes.Count > 0).ToList();
        var loudness = rules.Select(rule => rule.Loudness).LastOrDefault(value => value != null) ?? -20;
        return new Score(track.Name, end * BeatSeconds, rules.All(rule => rule.Loop), loudness, sounding);
    }

    string Cast => Last(rule => rule.Cast) ?? "map";
    double Tempo => rules.Aggregate(tune.Tempo, (tempo, rule) => tempo * rule.Tempo);

    /// <summary>A whole number of samples, so that a short layer keeps step with a long loop.</summary>
    double BeatSeconds => Math.Round(60 / Tempo * Samples.Rate) / Samples.Rate;

    void LayOutForm()
    {
        var form = Last(rule => rule.Form is "map" ? null : rule.Form) ?? "map";
        var most = rules.Select(rule => rule.Bars).LastOrDefault(bars => bars > 0, int.MaxValue);
        foreach (var entry in tune.Forms.GetValueOrDefault(form) ?? tune.Forms["map"])
        {
            var words = entry.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var lines = Lines(words[0]);
            var bars = Math.Min(Notation.Bars(lines["chords"]), most);
            most -= bars;
            if (bars == 0)
                continue;
            var silent = words.Where(word => word[0] == '-').Select(word => word[1..]);
            var sounds = words.Where(word => word.Contains('=')).Select(word => word.Replace('_', ' ').Split('='));
            passages.Add(new Passage(words[0], end, bars, lines, [.. silent], sounds.ToDictionary(pair => pair[0], pair => pair[1])));
            chords.AddRange(Notation.Chords(lines["chords"], tune.Beats).Where(chord => chord.Start < bars * tune.Beats).Select(chord => (end + chord.Start, chord.Chord)));
            end += bars * tune.Beats;
        }
    }

    /// <summary>"like" starts from another section; "@7 ..." replaces a line from bar 7 on.</summary>
    Dictionary<string, string> Lines(string name)
    {
        var written = Find(tune.Sections, name, "section");
        if (!written.TryGetValue("like", out var model))
            return written;
        var lines = new Dictionary<string, string>(Lines(model));
        foreach (var (line, text) in written)
            lines[line] = text.StartsWith('@') ? Replace(lines[line], text) : text;
        return lines;
    }

    static string Replace(string line, string change)
    {
        var space = change.IndexOf(' ');
        var first = int.Parse(change.AsSpan(1, space - 1)) - 1;
        var bars = line.Split('|');
        change[space..].Split('|').CopyTo(bars, first);
        return string.Join('|', bars);
    }

    void Play(string name, Musician musician, Passage passage)
    {
        if (passage.Silent.Contains(name) || rules.Any(rule => rule.Without.Contains(name)))
            return;
        var notes = new List<Note>();
        if (musician.Line != null && passage.Lines.TryGetValue(musician.Line, out var line))
            PlayLine(notes, musician, passage, line);
        if (musician.Chords?.For(passage.Name) is { } figure)
            PlayChords(notes, name, musician, passage, figure);
        if (musician.Bass?.For(passage.Name) is { } walk)
            PlayBass(notes, passage, walk);
        if (musician.Drums?.For(passage.Name) is { } groove)
            PlayDrums(notes, passage, groove);
        Stave(name, musician, passage).Notes.AddRange(notes);
    }

    Stave Stave(string name, Musician musician, Passage passage)
    {
        var sound = Last(rule => rule.Sounds.GetValueOrDefault(name))
            ?? passage.Sounds.GetValueOrDefault(name)
            ?? musician.Cast.GetValueOrDefault(Cast)
            ?? musician.Sound;
        Find(book.Instruments, sound, "instrument");
        if (staves.TryGetValue((name, sound), out var stave))
            return stave;
        var level = musician.Level + rules.Sum(rule => rule.Levels.GetValueOrDefault(name));
        return staves[(name, sound)] = new Stave(name, sound, level, musician.Pan, []);
    }

    /// <summary>Beats to seconds, with the swing.</summary>
    double Time(double beat)
    {
        var span = tune.SwingSpan;
        var place = beat % span / span;
        var swing = rules.Select(rule => rule.Swing).LastOrDefault(swing => swing != null) ?? tune.Swing;
        var swung = place < 0.5 ? place * 2 * swing : swing + (place - 0.5) * 2 * (1 - swing);
        return (beat - place * span + swung * span) * BeatSeconds;
    }

    void Add(List<Note> notes, double start, double length, int key, double velocity, double late = 0, double slide = 0)
    {
        var from = Time(start);
        notes.Add(new Note(from + late, Math.Max(0.03, Time(start + length) - from), key, (int)Math.Clamp(velocity, 1, 127), slide));
    }

    Chord ChordAt(double beat)
    {
        var low = chords.FindLastIndex(chord => chord.Start <= beat % end + 0.001);
        return chords[low].Chord;
    }

    T? Last<T>(Func<Rule, T?> pick) where T : class => rules.Select(pick).LastOrDefault(value => value != null);

    static T Find<T>(Dictionary<string, T> shelf, string name, string kind) =>
        shelf.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"no {kind} is called \"{name}\"");
}
