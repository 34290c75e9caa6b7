namespace Tobrellan.Baker.Sound;

public sealed partial class Arranger
{
    const int LowestBass = 32;

    readonly Dictionary<string, (Chord Chord, int[] Keys)> voicings = [];

    void PlayLine(List<Note> notes, Musician musician, Passage passage, string line)
    {
        foreach (var written in Notation.Line(line, tune.Beats))
        {
            if (written.Start >= passage.Bars * tune.Beats)
                break;
            var start = passage.Start + written.Start;
            foreach (var key in written.Keys)
                Sing(notes, start, written, key + musician.Octave * 12 + Transpose, Stress(written, key));
            if (musician.Harmony != 0)
                Sing(notes, start, written, Second(written, musician.Harmony, ChordAt(start)) + musician.Octave * 12 + Transpose, Stress(written, written.Keys[0]) - 10);
        }
    }

    int Transpose => rules.Sum(rule => rule.Transpose);

    /// <summary>Strong beats, long and high notes carry a phrase.</summary>
    double Stress(Written note, int key) =>
        78 + (note.Start % tune.Beats == 0 ? 8 : note.Start % 1 == 0 ? 3 : -4)
        + Math.Min(8, note.Length * 3) + Math.Clamp((key - 72) * 0.6, -6, 8)
        + (note.Marks.Contains('!') ? 14 : 0);

    void Sing(List<Note> notes, double start, Written note, int key, double velocity)
    {
        var length = note.Length * (note.Marks.Contains('\'') ? 0.45 : 1);
        if (note.Marks.Contains('*'))
        {
            var turn = Math.Min(0.125, length / 4);
            Add(notes, start, turn, key, velocity);
            Add(notes, start + turn, turn, Pitch.Step(key - Transpose, 1, scale) + Transpose, velocity - 8);
            (start, length) = (start + 2 * turn, length - 2 * turn);
        }
        if (note.Marks.Contains('^'))
            Add(notes, start, 0.07 * Tempo / 60, Pitch.Step(key - Transpose, -1, scale) + Transpose, velocity - 12);
        Add(notes, start, length, key, velocity, note.Marks.Contains('^') ? 0.06 : 0, note.Marks.Contains('/') ? 2 : 0);
    }

    /// <summary>A parallel voice; on notes that last it goes to the nearest tone of the chord.</summary>
    int Second(Written note, int steps, Chord chord)
    {
        var lead = note.Keys[0];
        var key = Pitch.Step(lead, steps, scale);
        if (note.Length < 0.75 || chord.Has(key))
            return key;
        int[] near = [-1, 1, -2, 2, -3, 3];
        return near.Select(shift => key + shift).FirstOrDefault(other => chord.Has(other) && Math.Abs(lead - other) >= 3, key);
    }

    void PlayChords(List<Note> notes, string name, Musician musician, Passage passage, string figure)
    {
        var centre = Pitch.Of(musician.Centre);
        foreach (var (step, start, length) in Steps(figure, passage))
        {
            var chord = ChordAt(start);
            var (last, keys) = voicings.GetValueOrDefault(name, (chord, []));
            if (keys.Length == 0 || last != chord)
                keys = chord.Voice(musician.Voices, centre, keys);
            voicings[name] = (chord, keys);
            var held = musician.Ring ? Ringing(start) : length;
            if (char.IsDigit(step))
            {
                var voice = step - '1';
                Add(notes, start, held, keys[voice % keys.Length] + voice / keys.Length * 12 + Transpose, start % 1 == 0 ? 78 : 70);
                continue;
            }
            var velocity = step switch { 'X' => 96, 'o' => 56, 'u' => 66, _ => 78 };
            var order = step == 'u' ? keys.Reverse() : keys;
            var late = 0.0;
            foreach (var key in order)
            {
                Add(notes, start, held, key + Transpose, velocity, late);
                late += musician.Strum;
            }
        }
    }

    /// <summary>Plucked strings sound until the chord changes, a bar at most.</summary>
    double Ringing(double start)
    {
        var next = chords.FindIndex(chord => chord.Start > start + 0.001);
        return Math.Min((next < 0 ? end : chords[next].Start) - start, tune.Beats);
    }

    void PlayBass(List<Note> notes, Passage passage, string figure)
    {
        foreach (var (step, start, length) in Steps(figure, passage))
        {
            var chord = ChordAt(start);
            var root = Lowest(chord.Bass);
            var key = step switch
            {
                '1' => root,
                'v' => Below(root, chord.Root + chord.Degree(5)),
                'a' => Lowest(ChordAt(start + length).Bass) - 1,
                'A' => Pitch.Step(Lowest(ChordAt(start + length).Bass), 1, scale),
                _ => Lowest(chord.Root) + chord.Degree(step - '0'),
            };
            Add(notes, start, length, key + Transpose, start % tune.Beats == 0 ? 92 : 80);
        }
    }

    static int Lowest(int tone) => LowestBass + ((tone - LowestBass) % 12 + 12) % 12;

    /// <summary>The tone under the root, if the bass goes so low.</summary>
    static int Below(int root, int tone)
    {
        var key = Lowest(tone);
        return key > root && key - 12 >= LowestBass - 2 ? key - 12 : key;
    }

    void PlayDrums(List<Note> notes, Passage passage, string name)
    {
        var groove = Find(book.Grooves, name, "groove");
        foreach (var (piece, steps) in groove.Steps)
            Beat(notes, piece, groove.Fill.TryGetValue(piece, out var fill) ? steps + " // " + fill : steps, passage);
        foreach (var (piece, steps) in groove.Fill)
            if (!groove.Steps.ContainsKey(piece))
                Beat(notes, piece, ". // " + steps, passage);
    }

    void Beat(List<Note> notes, string piece, string figure, Passage passage)
    {
        if (!book.Drums.TryGetValue(piece, out var key))
            throw new KeyNotFoundException($"no drum is called \"{piece}\"");
        foreach (var (step, start, length) in Steps(figure, passage))
        {
            var strength = step switch { 'X' => 9, 'x' => 7, 'o' => 4, _ => step - '0' };
            Add(notes, start, length, key, 20 + strength * 11);
        }
    }

    /// <summary>All steps that sound: "-" holds the one before, "." is silent.</summary>
    IEnumerable<(char Step, double Start, double Length)> Steps(string figure, Passage passage)
    {
        for (var bar = 0; bar < passage.Bars; bar++)
        {
            var steps = Notation.Bar(figure, bar, passage.Bars);
            var span = (double)tune.Beats / steps.Length;
            for (var i = 0; i < steps.Length; i++)
            {
                if (steps[i] is '.' or '-')
                    continue;
                var held = 1;
                while (i + held < steps.Length && steps[i + held] == '-')
                    held++;
                yield return (steps[i], passage.Start + bar * tune.Beats + i * span, held * span);
            }
        }
    }
}
