namespace Tobrellan.Baker.Sound;

/// <summary>Stereo sound in memory. One channel is enough for most effects.</summary>
public sealed class Samples(float[] left, float[] right)
{
    /// <summary>Opus knows no 44,100, so everything is made at its own rate.</summary>
    public const int Rate = 48000;

    public readonly float[] Left = left;
    public readonly float[] Right = right;

    public Samples(int length) : this(new float[length], new float[length])
    {
    }

    public int Length => Left.Length;
    public double Seconds => Length / (double)Rate;
    public bool Mono => ReferenceEquals(Left, Right);

    public static Samples FromMono(float[] samples) => new(samples, samples);

    public float Peak()
    {
        var peak = 0f;
        foreach (var channel in Channels())
            foreach (var sample in channel)
                peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    public void Scale(double factor)
    {
        foreach (var channel in Channels())
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= (float)factor;
    }

    /// <summary>Mixes in another clip from one of its samples on; what lies before that comes last.</summary>
    public void Add(Samples other, double leftGain, double rightGain, int from = 0)
    {
        var place = from;
        for (var i = 0; i < Math.Min(Length, other.Length); i++)
        {
            Left[i] += (float)(other.Left[place] * leftGain);
            Right[i] += (float)(other.Right[place] * rightGain);
            if (++place == other.Length)
                place = 0;
        }
    }

    /// <summary>Lays what rings on after the end over the start, as it sounds in the second round.</summary>
    public void Close(Samples tail)
    {
        for (var i = 0; i < tail.Length; i++)
        {
            Left[i % Length] += tail.Left[i];
            Right[i % Length] += tail.Right[i];
        }
    }

    /// <summary>Moves the sides apart; what is in the middle stays.</summary>
    public void Widen(double factor)
    {
        for (var i = 0; i < Length; i++)
        {
            var (middle, side) = ((Left[i] + Right[i]) / 2, (Left[i] - Right[i]) / 2 * (float)factor);
            (Left[i], Right[i]) = (middle + side, middle - side);
        }
    }

    /// <summary>Nobody waits for silence at the end.</summary>
    public Samples Trim()
    {
        var quiet = Peak() * Decibel.ToGain(-54);
        var end = Length;
        while (end > 1 && Math.Abs(Left[end - 1]) < quiet && Math.Abs(Right[end - 1]) < quiet)
            end--;
        return Mono ? FromMono(Left[..end]) : new Samples(Left[..end], Right[..end]);
    }

    public float[][] Channels() => Mono ? [Left] : [Left, Right];
}
