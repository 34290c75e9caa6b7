namespace Tobrellan.Baker.Sound;

/// <summary>A composition as it is written down. Beats are the unit of all times.</summary>
public sealed record Tune
{
    public required string Title { get; init; }
    public string? Mood { get; init; }
    public required string Key { get; init; }
    public required double Tempo { get; init; }
    public int Beats { get; init; } = 4;

    /// <summary>Where the second half of a beat falls: 0.5 is straight, 0.67 a full swing.</summary>
    public double Swing { get; init; } = 0.5;

    /// <summary>The length that swings: 1 swings eighths, 0.5 swings sixteenths.</summary>
    public double SwingSpan { get; init; } = 1;

    public required Dictionary<string, Musician> Band { get; init; }

    /// <summary>Each section has "chords" and any lines that musicians play; "like" names one to start from.</summary>
    public required Dictionary<string, Dictionary<string, string>> Sections { get; init; }

    /// <summary>Orders of sections by name. "A -kit lead=flute" plays A without drums, the lead on a flute.</summary>
    public required Dictionary<string, string[]> Forms { get; init; }
}
