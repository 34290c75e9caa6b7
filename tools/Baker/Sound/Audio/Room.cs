namespace Tobrellan.Baker.Sound;

/// <summary>A soft room: eight delay lines that feed each other, darker with every round.</summary>
public sealed class Room
{
    const int WarmUp = 3 * Samples.Rate;
    static readonly int[] delays = [1423, 1637, 1811, 2017, 2269, 2473, 2693, 2939];

    readonly double[][] lines;
    readonly int[] places = new int[delays.Length];
    readonly double[] damped = new double[delays.Length];
    readonly double[] gains;
    readonly double damping;

    public Room(double seconds, double size = 1, double damping = 0.35)
    {
        lines = [.. delays.Select(delay => new double[Math.Max(16, (int)(delay * size))])];
        gains = [.. lines.Select(line => Math.Pow(0.001, line.Length / (seconds * Samples.Rate)))];
        this.damping = damping;
    }

    /// <summary>
    /// Adds what the room answers to a sound. A loop is sent through first, so that its start already rings.
    /// </summary>
    public void Answer(Samples sound, Samples mix, bool loop, double gain = 1)
    {
        if (loop)
            for (var i = Math.Max(0, sound.Length - WarmUp); i < sound.Length; i++)
                Next(sound.Left[i], sound.Right[i]);
        for (var i = 0; i < sound.Length; i++)
        {
            var (left, right) = Next(sound.Left[i], sound.Right[i]);
            mix.Left[i] += (float)(left * gain);
            mix.Right[i] += (float)(right * gain);
        }
    }

    (double Left, double Right) Next(double left, double right)
    {
        double sum = 0, outLeft = 0, outRight = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var value = lines[i][places[i]] * gains[i];
            damped[i] += (value - damped[i]) * (1 - damping);
            sum += damped[i];
            if (i % 2 == 0)
                outLeft += damped[i];
            else
                outRight += damped[i];
        }
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i][places[i]] = damped[i] - sum * 2 / lines.Length + (i % 2 == 0 ? left : right);
            places[i] = (places[i] + 1) % lines[i].Length;
        }
        return (outLeft * 0.4, outRight * 0.4);
    }
}
