namespace Tobrellan.Baker.Sound;

/// <summary>How one version of a tune differs from the tune as written.</summary>
public sealed record Rule
{
    public double Tempo { get; init; } = 1;
    public string Form { get; init; } = "map";
    public string? Cast { get; init; }
    public int Transpose { get; init; }
    public double? Swing { get; init; }
    public string[] Without { get; init; } = [];
    public Dictionary<string, string> Sounds { get; init; } = [];
    public Dictionary<string, double> Levels { get; init; } = [];

    /// <summary>Ends after so many bars; 0 plays the whole form.</summary>
    public int Bars { get; init; }
    public bool Loop { get; init; } = true;

    /// <summary>In LUFS; -20 if no rule says otherwise.</summary>
    public double? Loudness { get; init; }
}
