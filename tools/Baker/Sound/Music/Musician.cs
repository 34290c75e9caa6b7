namespace Tobrellan.Baker.Sound;

/// <summary>One of the band: a line of notes, or a figure over the chords, or drums.</summary>
public sealed record Musician
{
    public required string Sound { get; init; }

    /// <summary>Other sounds by the rule's "cast".</summary>
    public Dictionary<string, string> Cast { get; init; } = [];

    public string? Line { get; init; }

    /// <summary>Adds a second voice this many steps of the scale away, moved to fit the chord.</summary>
    public int Harmony { get; init; }
    public int Octave { get; init; }

    public Figure? Chords { get; init; }
    public int Voices { get; init; } = 3;
    public string Centre { get; init; } = "c4";
    public double Strum { get; init; }
    public bool Ring { get; init; }

    public Figure? Bass { get; init; }
    public Figure? Drums { get; init; }

    /// <summary>Loudness against a lead at 0.</summary>
    public double Level { get; init; }
    public double Pan { get; init; }

    /// <summary>Casts in which this musician plays; empty for all.</summary>
    public string[] Only { get; init; } = [];
}
