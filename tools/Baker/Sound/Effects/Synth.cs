
namespace Tobrellan.Baker.Sound;

/// <summary>Makes a sound from its recipe; the same seed makes the same sound.</summary>
public sealed partial class Synth(Recipe recipe, int seed)
{
    const double Silence = -60;

    readonly Random random = new(seed);
    readonly int length = (int)(recipe.Length * Samples.Rate);
    double tune;

    public Samples Make()
    {
        tune = recipe.Variations > 1 ? (random.NextDouble() * 2 - 1) * recipe.Loose : 0;
        var clip = new Samples(length);
        foreach (var layer in recipe.Layers)
        {
            var sound = Samples.FromMono(layer.Steady ? Steady(layer) : Hits(layer));
            foreach (var sieve in layer.Filters)
                Sift(sound.Left, sieve);
            Shape(sound.Left, layer);
            var gain = Decibel.ToGain(layer.Level);
            clip.Add(sound, gain * Math.Min(1, 1 - layer.Pan), gain * Math.Min(1, 1 + layer.Pan));
        }
        if (recipe.Room > 0)
            new Room(0.3 + recipe.Room, 0.6, 0.45).Answer(clip, clip, recipe.Loop, recipe.Room);
        if (!recipe.Loop)
            FadeOut(clip);
        clip = recipe.Wide ? clip : Mono(clip);
        return Finish(recipe.Loop ? clip : clip.Trim());
    }

    Samples Finish(Samples clip)
    {
        var peak = Decibel.FromGain(clip.Peak());
        clip.Scale(Decibel.ToGain(Math.Min(recipe.Peak - peak, recipe.Loudness - Loudness.Most(clip))));
        return clip;
    }

    static Samples Mono(Samples clip) => Samples.FromMono([.. clip.Left.Zip(clip.Right, (left, right) => (left + right) / 2)]);

    void FadeOut(Samples clip)
    {
        var fade = recipe.Fade ? length / 3 : Math.Min(length / 4, Samples.Rate / 20);
        foreach (var channel in clip.Channels())
            for (var i = 0; i < fade; i++)
                channel[length - 1 - i] *= (float)Math.Pow((double)i / fade, 1.5);
    }

    /// <summary>A sound that lasts. In a loop its waves are stretched until they close.</summary>
    float[] Steady(Layer layer)
    {
        var sound = new float[length];
        switch (layer.Source)
        {
            case Source.Noise:
                Noise(sound);
                break;
            case Source.Bubbles or Source.Crackle:
                for (var i = random.NextDouble(); i < layer.Rate * recipe.Length; i += 0.4 + random.NextDouble() * 1.2)
                    Grain(sound, layer, i / layer.Rate);
                break;
            default:
                Wave(sound, layer, 0, length, 0);
                break;
        }
        return sound;
    }

    float[] Hits(Layer layer)
    {
        var sound = new float[length];
        var note = 0;
        foreach (var time in Times(layer))
        {
            var start = Math.Max(0, (int)((time + random.NextDouble() * layer.Scatter) * Samples.Rate));
            var shift = layer.Notes[note++ % layer.Notes.Length] + (random.NextDouble() * 2 - 1) * layer.Drift;
            var loudness = Decibel.ToGain(-random.NextDouble() * layer.Drift * 2);
            var ringing = layer.Modes.Length > 0 ? layer.Modes.Max(mode => mode[2]) : layer.Hold + layer.Decay;
            var hit = new float[(int)((layer.Attack + ringing) * Samples.Rate) + 1];
            if (layer.Source == Source.Modes)
                Modes(hit, layer, shift);
            else if (layer.Source == Source.Voice)
                hit = Voice(layer, shift);
            else if (layer.Source == Source.Noise)
                Noise(hit);
            else
                Wave(hit, layer, 0, hit.Length, shift);
            for (var i = 0; i < hit.Length; i++)
                if (start + i < length || recipe.Loop)
                    sound[(start + i) % length] += (float)(hit[i] * loudness * Envelope(layer, i / (double)Samples.Rate));
        }
        return sound;
    }

    static double Envelope(Layer layer, double time)
    {
        if (time < layer.Attack)
            return time / layer.Attack;
        var falling = time - layer.Attack - layer.Hold;
        return falling <= 0 || layer.Source is Source.Modes or Source.Voice ? 1 : Decibel.ToGain(Silence * falling / layer.Decay);
    }

    static IEnumerable<double> Times(Layer layer)
    {
        if (layer.Repeat is not [var count, var first, var last])
            return layer.At;
        var times = new List<double>();
        var time = layer.At[0];
        for (var i = 0; i < count; i++)
        {
            times.Add(time);
            time += first * Math.Pow(last / first, i / Math.Max(1, count - 1));
        }
        return times;
    }

    void Sift(float[] sound, Sieve sieve)
    {
        var filter = Filter.Of(sieve.Kind, Curve.At(sieve.Sweep, 0, sieve.Hz), sieve.Q, sieve.Gain);
        if (recipe.Loop)
            for (var i = Math.Max(0, length - Samples.Rate / 2); i < length; i++)
                filter.Next(sound[i]);
        for (var i = 0; i < length; i++)
        {
            if (sieve.Sweep.Length > 0 && i % 64 == 0)
                filter.Set(sieve.Kind, Curve.At(sieve.Sweep, i / (double)Samples.Rate), sieve.Q, sieve.Gain);
            sound[i] = (float)filter.Next(sound[i]);
        }
    }

    void Shape(float[] sound, Layer layer)
    {
        if (layer.Shape.Length == 0 && layer.Tremble == null)
            return;
        var (rate, depth) = layer.Tremble is [var speed, var deep] ? (Closing(speed), deep) : (0, 0);
        for (var i = 0; i < length; i++)
        {
            var time = i / (double)Samples.Rate;
            var tremble = 1 - depth * (0.5 + 0.5 * Math.Cos(2 * Math.PI * rate * time));
            sound[i] *= (float)(tremble * Decibel.ToGain(Curve.At(layer.Shape, time)));
        }
    }

    /// <summary>The nearest frequency that fits a loop a whole number of times.</summary>
    double Closing(double hz) => recipe.Loop ? Math.Max(1, Math.Round(hz * recipe.Length)) / recipe.Length : hz;

    double Pitched(Layer layer, double shift) =>
        (layer.Hz > 0 ? layer.Hz : Pitch.Frequency(Pitch.Of(recipe.Pitch))) * layer.Ratio * Math.Pow(2, (shift + tune) / 12);
}
