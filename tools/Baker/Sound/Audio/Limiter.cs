namespace Tobrellan.Baker.Sound;

/// <summary>Holds peaks under a ceiling without a click: the gain falls before the peak comes.</summary>
public static class Limiter
{
    const int Ahead = Samples.Rate / 250;
    const double Recovery = 0.15;

    public static void Run(Samples clip, double ceiling, bool loop)
    {
        var wanted = new float[clip.Length];
        for (var i = 0; i < wanted.Length; i++)
            wanted[i] = (float)Math.Min(1, ceiling / Math.Max(1e-9, Math.Max(Math.Abs(clip.Left[i]), Math.Abs(clip.Right[i]))));
        if (wanted.Min() >= 1)
            return;

        var gains = Smooth(Lowest(wanted, loop), loop);
        foreach (var channel in clip.Channels())
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= gains[i];
    }

    /// <summary>The lowest gain wanted within the next moments.</summary>
    static float[] Lowest(float[] wanted, bool loop)
    {
        var lowest = new float[wanted.Length];
        for (var i = 0; i < lowest.Length; i++)
            lowest[i] = 1;
        for (var i = 0; i < wanted.Length; i++)
            if (wanted[i] < 1)
                for (var before = i - Ahead + 1; before <= i; before++)
                    if (before >= 0 || loop)
                        Lower(ref lowest[(before + wanted.Length) % wanted.Length], wanted[i]);
        return lowest;
    }

    static void Lower(ref float value, float limit) => value = Math.Min(value, limit);

    /// <summary>An average over the same moments reaches the lowest gain just in time.</summary>
    static float[] Smooth(float[] lowest, bool loop)
    {
        var gains = new float[lowest.Length];
        var recent = new double[Ahead];
        Array.Fill(recent, 1);
        double held = 1, sum = Ahead;
        var rise = 1 - Math.Exp(-1 / (Recovery * Samples.Rate));
        for (var i = loop ? -Math.Min(lowest.Length, Samples.Rate) : 0; i < lowest.Length; i++)
        {
            var target = lowest[(i + lowest.Length) % lowest.Length];
            held = target < held ? target : held + (target - held) * rise;
            var place = (i + Samples.Rate * Ahead) % Ahead;
            sum += held - recent[place];
            recent[place] = held;
            if (i >= 0)
                gains[i] = (float)(sum / Ahead);
        }
        return gains;
    }
}
