
namespace Tobrellan.Baker.Sound;

public sealed partial class Synth
{
    void Noise(Span<float> sound)
    {
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)(random.NextDouble() * 2 - 1);
    }

    void Wave(float[] sound, Layer layer, int start, int end, double shift)
    {
        var hz = Pitched(layer, shift);
        if (layer.Steady)
            hz = Closing(hz);
        double phase = 0, modulator = 0;
        for (var i = start; i < end; i++)
        {
            var time = (i - start) / (double)Samples.Rate;
            var vibrato = layer.Vibrato is [var rate, var depth] ? depth * Math.Sin(2 * Math.PI * Closing(rate) * time) : 0;
            var step = hz * Math.Pow(2, (Curve.At(layer.Bend, time) + vibrato) / 12) / Samples.Rate;
            var bent = 0.0;
            if (layer.Fm is [var ratio, var strength, var fall])
            {
                bent = strength * Decibel.ToGain(Silence * time / fall) * Math.Sin(2 * Math.PI * modulator) / (2 * Math.PI);
                modulator += step * ratio;
            }
            sound[i] = (float)Shape(layer.Source, (phase + bent) % 1, step);
            phase = (phase + step) % 1;
        }
    }

    static double Shape(Source source, double phase, double step)
    {
        phase = phase < 0 ? phase + 1 : phase;
        return source switch
        {
            Source.Sine => Math.Sin(2 * Math.PI * phase),
            Source.Triangle => 1 - 4 * Math.Abs(phase - 0.5),
            Source.Saw => 2 * phase - 1 - Corner(phase, step),
            Source.Square => (phase < 0.5 ? 1 : -1) + Corner(phase, step) - Corner((phase + 0.5) % 1, step),
            _ => throw new ArgumentOutOfRangeException(nameof(source)),
        };
    }

    /// <summary>Rounds the jump of a saw or square, which would ring otherwise.</summary>
    static double Corner(double phase, double step)
    {
        if (phase < step)
            return 2 * phase / step - phase * phase / (step * step) - 1;
        if (phase <= 1 - step)
            return 0;
        var left = (phase - 1) / step;
        return left * left + 2 * left + 1;
    }

    /// <summary>A struck thing rings with a few tones of its own, the high ones shorter.</summary>
    void Modes(float[] hit, Layer layer, double shift)
    {
        var hz = Pitched(layer, shift);
        foreach (var mode in layer.Modes)
        {
            var gain = Decibel.ToGain(mode[1] - random.NextDouble() * 2);
            var w = 2 * Math.PI * hz * mode[0] / Samples.Rate;
            if (w > Math.PI * 0.9)
                continue;
            var fall = Math.Pow(10, Silence / 20 / (mode[2] * Samples.Rate));
            var phase = random.NextDouble();
            for (var i = 0; i < hit.Length; i++, gain *= fall)
                hit[i] += (float)(gain * Math.Sin(w * i + phase));
        }
    }

    /// <summary>A bubble rises in pitch as it closes; a crackle is a tick of hot fat or dry wood.</summary>
    void Grain(float[] sound, Layer layer, double time)
    {
        var hz = layer.Range[0] * Math.Pow(layer.Range[1] / layer.Range[0], random.NextDouble());
        var bubble = layer.Source == Source.Bubbles;
        var seconds = bubble ? 14 / hz + random.NextDouble() * 0.02 : 0.001 + random.NextDouble() * random.NextDouble() * 0.006;
        var gain = Math.Pow(random.NextDouble(), bubble ? 1 : 2.5);
        var start = (int)(time * Samples.Rate);
        double phase = 0;
        for (var i = 0; i < seconds * Samples.Rate; i++)
        {
            var age = i / (seconds * Samples.Rate);
            if (start + i >= length && !recipe.Loop)
                break;
            var fall = Math.Exp(-5 * age) * Math.Min(1, age * 12);
            phase += hz * (bubble ? 1 + 0.7 * age : 1) / Samples.Rate;
            var value = bubble ? Math.Sin(2 * Math.PI * phase) : Math.Sin(2 * Math.PI * phase) * 0.5 + (random.NextDouble() - 0.5);
            sound[(start + i) % length] += (float)(gain * fall * value);
        }
    }
}
