namespace Tobrellan.Baker.Sound;

public enum Source { Sine, Triangle, Saw, Square, Noise, Modes, Bubbles, Crackle, Voice }

public sealed record Layer
{
    public required Source Source { get; init; }
    public double Level { get; init; }

    /// <summary>From -1 (left) to 1.</summary>
    public double Pan { get; init; }

    /// <summary>Fixed frequency; 0 takes the recipe's pitch.</summary>
    public double Hz { get; init; }
    public double Ratio { get; init; } = 1;

    /// <summary>When it sounds. Without these and "repeat" once, at the start.</summary>
    public double[] At { get; init; } = [0];

    /// <summary>Count, first gap, last gap: gaps grow or shrink evenly on the way.</summary>
    public double[]? Repeat { get; init; }

    /// <summary>Random lateness of each hit, and random semitones and level.</summary>
    public double Scatter { get; init; }
    public double Drift { get; init; }

    /// <summary>Semitones of the hits, taken in turn.</summary>
    public double[] Notes { get; init; } = [0];

    /// <summary>Sounds through, shaped only by "shape"; in a loop without end.</summary>
    public bool Steady { get; init; }
    public double Attack { get; init; } = 0.002;
    public double Hold { get; init; }

    /// <summary>Time in which it falls silent (60 dB).</summary>
    public double Decay { get; init; } = 0.2;

    /// <summary>[time, semitones] from the start of each hit.</summary>
    public double[][] Bend { get; init; } = [];

    /// <summary>[time, level] over the whole sound.</summary>
    public double[][] Shape { get; init; } = [];

    /// <summary>Ratio, depth and decay of a modulator.</summary>
    public double[]? Fm { get; init; }

    /// <summary>Times a second and depth, 0 to 1 (tremble) or in semitones (vibrato).</summary>
    public double[]? Tremble { get; init; }
    public double[]? Vibrato { get; init; }

    /// <summary>[ratio, level, decay] of each tone a struck body rings with.</summary>
    public double[][] Modes { get; init; } = [];

    /// <summary>Bubbles and crackles: how many a second, between which frequencies.</summary>
    public double Rate { get; init; } = 20;
    public double[] Range { get; init; } = [400, 1200];

    /// <summary>What a voice says, and how long its throat is.</summary>
    public string Say { get; init; } = "";
    public double Throat { get; init; } = 1;
    public double Breath { get; init; } = 0.1;
    public Sieve[] Filters { get; init; } = [];
}
