namespace Tobrellan.Baker.Sound;

/// <summary>A sound of the sound font and how it sits in the mix.</summary>
public sealed record Instrument
{
    public int Bank { get; init; }
    public int Program { get; init; }
    public double Room { get; init; } = 0.2;
    public double LowCut { get; init; } = 120;

    /// <summary>Decibels off for sounds that stick out more than their loudness tells.</summary>
    public double Trim { get; init; }

    /// <summary>Long notes swell and take on vibrato, as a player's breath or bow does.</summary>
    public bool Sings { get; init; }

    /// <summary>Seconds by which a slow bow or breath starts before the beat.</summary>
    public double Early { get; init; }

    /// <summary>Strokes a second with which a mandolin keeps up a long note.</summary>
    public double Strokes { get; init; }

    /// <summary>Share of its written length that a note sounds.</summary>
    public double Hold { get; init; } = 0.95;
    public bool IsKit => Bank == 128;
}
