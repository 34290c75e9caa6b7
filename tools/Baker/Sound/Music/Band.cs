using MeltySynth;

namespace Tobrellan.Baker.Sound;

/// <summary>Plays scores: each stave alone, set to its loudness, then all together in one room.</summary>
public sealed class Band
{
    /// <summary>Room for notes that must be struck before their time, and for what rings on.</summary>
    const int Before = Samples.Rate / 8;
    const int LoopTail = 6 * Samples.Rate;
    const double StingTail = 2.5;
    const double LeadLoudness = -23;

    readonly Songbook book;
    readonly SoundFont font;

    /// <summary>Opens of the sound font what these scores need.</summary>
    public Band(Songbook book, string fontFile, IEnumerable<Score> scores)
    {
        this.book = book;
        var instruments = scores.SelectMany(score => score.Staves).Select(stave => book.Instruments[stave.Sound]);
        font = SoundFontFile.Open(fontFile, [.. instruments.Select(sound => (sound.Bank, sound.Program))]);
    }

    public Samples Play(Score score, CancellationToken cancellation = default)
    {
        var length = (int)Math.Round((score.Seconds + (score.Loop ? 0 : StingTail)) * Samples.Rate);
        var (dry, sent, sound) = (new Samples(length), new Samples(length), new Samples(length));
        foreach (var stave in score.Staves)
        {
            cancellation.ThrowIfCancellationRequested();
            var instrument = book.Instruments[stave.Sound];
            Play(stave, instrument, sound, score.Loop, Seed(score.Name + stave.Player));
            Filter.Run(sound, score.Loop, FilterKind.High, instrument.LowCut);
            var gain = Decibel.ToGain(LeadLoudness + stave.Level + instrument.Trim - Loudness.Of(sound));
            var (left, right) = (gain * Math.Min(1, 1 - 1.5 * stave.Pan), gain * Math.Min(1, 1 + 1.5 * stave.Pan));
            dry.Add(sound, left, right, Before);
            sent.Add(sound, left * instrument.Room, right * instrument.Room, Before);
        }
        Filter.Run(sent, score.Loop, FilterKind.High, 250);
        new Room(1.6, damping: 0.4).Answer(sent, dry, score.Loop);
        Master(dry, score.Loop, score.Loudness);
        return score.Loop ? dry : dry.Trim();
    }

    /// <summary>Leaves room where plates, pans and coins sound.</summary>
    static void Master(Samples mix, bool loop, double loudness)
    {
        mix.Widen(1.5);
        Filter.Run(mix, loop, FilterKind.Bell, 3200, 0.8, -2);
        mix.Scale(Decibel.ToGain(loudness - Loudness.Of(mix)));
        Limiter.Run(mix, Decibel.ToGain(-6), loop);     // the codec adds up to 1 dB
    }

    void Play(Stave stave, Instrument instrument, Samples sound, bool loop, int seed)
    {
        var synth = new Synthesizer(font, new SynthesizerSettings(Samples.Rate) { EnableReverbAndChorus = false, MaximumPolyphony = 64 });
        var channel = instrument.IsKit ? 9 : 0;
        if (!instrument.IsKit)
            synth.ProcessMidiMessage(channel, 0xb0, 0, instrument.Bank);
        synth.ProcessMidiMessage(channel, 0xc0, instrument.Program, 0);

        var tail = new Samples(loop ? LoopTail : 0);
        var place = 0;
        foreach (var (time, command, first, second) in Messages(stave, instrument, new Random(seed)).OrderBy(message => message.Time))
        {
            Render((int)(time * Samples.Rate));
            synth.ProcessMidiMessage(channel, command, first, second);
        }
        Render(sound.Length + tail.Length);
        sound.Close(tail);
        // What is struck before the first beat belongs to the end of a loop; a sting has no such end.
        if (!loop)
            foreach (var side in sound.Channels())
                Array.Clear(side, 0, Before);

        void Render(int until)
        {
            RenderInto(sound, 0, Math.Min(until, sound.Length));
            RenderInto(tail, sound.Length, Math.Min(until, sound.Length + tail.Length));
        }

        void RenderInto(Samples clip, int start, int until)
        {
            if (until <= place)
                return;
            synth.Render(clip.Left.AsSpan((place - start)..(until - start)), clip.Right.AsSpan((place - start)..(until - start)));
            place = until;
        }
    }

    /// <summary>Nobody plays exactly: a few milliseconds and a few steps of force, the same in every render.</summary>
    static IEnumerable<(double Time, int Command, int First, int Second)> Messages(Stave stave, Instrument instrument, Random random)
    {
        foreach (var note in stave.Notes.SelectMany(note => Strokes(note, instrument.Strokes)))
        {
            var start = Before / (double)Samples.Rate + note.Start - instrument.Early + (random.NextDouble() - 0.4) * 0.008;
            var end = start + instrument.Early / 2 + Math.Max(0.04, note.Length * instrument.Hold);
            yield return (start, 0x90, note.Key, Math.Clamp(note.Velocity + random.Next(-5, 6), 1, 127));
            yield return (end - 0.001, 0x80, note.Key, 0);
            if (note.Slide != 0)
                foreach (var (time, command, bend) in Slide(start, note.Slide))
                    yield return (time, command, bend & 127, bend >> 7);
            if (instrument.Sings)
                foreach (var (time, control, value) in Swell(start, note.Length))
                    yield return (time, 0xb0, control, value);
        }
    }

    static IEnumerable<Note> Strokes(Note note, double rate)
    {
        var count = rate == 0 || note.Length < 0.3 ? 1 : (int)Math.Round(note.Length * rate);
        var length = note.Length / count;
        for (var i = 0; i < count; i++)
            yield return note with { Start = note.Start + i * length, Length = length, Velocity = i == 0 ? note.Velocity : note.Velocity - 16 + 10 * i / count, Slide = i == 0 ? note.Slide : 0 };
    }

    static IEnumerable<(double Time, int Command, int Bend)> Slide(double start, double semitones)
    {
        for (var step = 0; step <= 12; step++)
            yield return (start - 0.0005 + step * 0.01, 0xe0, (int)(8192 - 8191 * semitones / 2 * Math.Pow(1 - step / 12.0, 1.5)));
    }

    static IEnumerable<(double Time, int Control, int Value)> Swell(double start, double length)
    {
        yield return (start - 0.0004, 1, 0);
        if (length < 0.35)
        {
            yield return (start - 0.0004, 11, 112);
            yield break;
        }
        for (var time = 0.0; time < length; time += 0.03)
        {
            var rise = Math.Sin(Math.PI * Math.Min(1, time / length * 0.85 + 0.1));
            yield return (start - 0.0004 + time, 11, (int)(104 + 20 * rise));
            if (time > 0.25)
                yield return (start + time, 1, (int)Math.Min(36, (time - 0.25) * 90));
        }
    }

    static int Seed(string text) => text.Aggregate(17, (sum, letter) => unchecked(sum * 31 + letter));
}
