namespace Tobrellan.Baker.Sound;

/// <summary>A second-order filter for one channel.</summary>
public struct Filter
{
    double b0, b1, b2, a1, a2, z1, z2;

    public double Next(double input)
    {
        var output = b0 * input + z1;
        z1 = b1 * input - a1 * output + z2;
        z2 = b2 * input - a2 * output;
        return output;
    }

    public void Set(FilterKind kind, double frequency, double q, double gain = 0)
    {
        frequency = Math.Clamp(frequency, 10, Samples.Rate * 0.49);
        var w = 2 * Math.PI * frequency / Samples.Rate;
        var (sin, cos) = Math.SinCos(w);
        var alpha = sin / (2 * q);
        var a = Math.Pow(10, gain / 40);
        var root = 2 * Math.Sqrt(a) * alpha;
        var (n0, n1, n2, d0, d1, d2) = kind switch
        {
            FilterKind.Low => ((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha),
            FilterKind.High => ((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha),
            FilterKind.Band => (alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha),
            FilterKind.Bell => (1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a),
            FilterKind.HighShelf => (
                a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
                a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root),
            _ => throw new ArgumentOutOfRangeException(nameof(kind)),
        };
        (b0, b1, b2, a1, a2) = (n0 / d0, n1 / d0, n2 / d0, d1 / d0, d2 / d0);
    }

    public static Filter Of(FilterKind kind, double frequency, double q = 0.707, double gain = 0)
    {
        var filter = new Filter();
        filter.Set(kind, frequency, q, gain);
        return filter;
    }

    /// <summary>Filters a loop as if it had been running for ever.</summary>
    public static void Run(Samples clip, bool loop, FilterKind kind, double frequency, double q = 0.707, double gain = 0)
    {
        foreach (var channel in clip.Channels())
        {
            var filter = Of(kind, frequency, q, gain);
            if (loop)
                for (var i = Math.Max(0, channel.Length - Samples.Rate / 2); i < channel.Length; i++)
                    filter.Next(channel[i]);
            for (var i = 0; i < channel.Length; i++)
                channel[i] = (float)filter.Next(channel[i]);
        }
    }
}

public enum FilterKind { Low, High, Band, Bell, HighShelf }
