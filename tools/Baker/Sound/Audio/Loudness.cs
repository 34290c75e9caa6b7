namespace Tobrellan.Baker.Sound;

/// <summary>Loudness as broadcasters measure it (ITU-R BS.1770): ears hear little bass and much treble.</summary>
public static class Loudness
{
    const int Step = Samples.Rate / 10;

    /// <summary>Gated over the whole clip, in LUFS.</summary>
    public static double Of(Samples clip)
    {
        var blocks = Blocks(clip);
        var loud = Mean(blocks, -70);
        return Level(Mean(blocks, Level(loud) - 10));
    }

    /// <summary>The loudest 0.4 s, in LUFS; shorter sounds count as if silence followed.</summary>
    public static double Most(Samples clip) => Level(Blocks(clip).Max());

    /// <summary>Power of every 0.4 s, one each 0.1 s.</summary>
    static double[] Blocks(Samples clip)
    {
        var steps = new double[Math.Max(4, clip.Length / Step + 1)];
        foreach (var channel in clip.Channels())
        {
            var head = Filter.Of(FilterKind.HighShelf, 1681, 0.707, 4);
            var bass = Filter.Of(FilterKind.High, 38, 0.5);
            for (var i = 0; i < channel.Length && i / Step < steps.Length; i++)
            {
                var heard = bass.Next(head.Next(channel[i]));
                steps[i / Step] += heard * heard * (clip.Mono ? 2 : 1) / Step;
            }
        }
        return [.. Enumerable.Range(0, steps.Length - 3).Select(i => (steps[i] + steps[i + 1] + steps[i + 2] + steps[i + 3]) / 4)];
    }

    static double Mean(double[] blocks, double gate)
    {
        var kept = blocks.Where(power => Level(power) > gate).ToArray();
        return kept.Length == 0 ? 0 : kept.Average();
    }

    static double Level(double power) => power <= 0 ? -100 : -0.691 + 10 * Math.Log10(power);
}
