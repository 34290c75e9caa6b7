namespace Tobrellan.Baker.Sound;

/// <summary>One sound of the game. Times are seconds, levels decibels.</summary>
public sealed record Recipe
{
    public int Id { get; init; }

    /// <summary>What layers without a pitch of their own sound at.</summary>
    public string Pitch { get; init; } = "c5";

    /// <summary>Everything is cut here with a short fade; a loop closes here.</summary>
    public double Length { get; init; } = 1;
    public bool Loop { get; init; }

    /// <summary>The last third dies away, for what has no end of its own.</summary>
    public bool Fade { get; init; }
    public bool Wide { get; init; }
    public double Room { get; init; }

    /// <summary>The gain is set by whichever of the two is reached first.</summary>
    public double Peak { get; init; } = -4;
    public double Loudness { get; init; } = -13;

    /// <summary>So many files, each a little different: by up to these semitones, and in all that is random.</summary>
    public int Variations { get; init; } = 1;
    public double Loose { get; init; } = 0.5;
    public Layer[] Layers { get; init; } = [];
}
