namespace Tobrellan.Game;

/// <summary>What the hub knows of an event or an offer. Its button has this name in the panel, and shows exactly while it runs.</summary>
/// <param name="SecondsLeft">Without it, the button keeps the caption that the panel gives it.</param>
/// <param name="Open">What a tap does while it runs.</param>
public sealed record HubEntry(string Button, Func<bool> Runs, Func<double>? SecondsLeft, Action Open)
{
    /// <summary>A template of the feature's own that takes the emblem's place, once there is one.</summary>
    public string? Icon { get; init; }

    /// <summary>Points that were won since the map was last seen. Asking uses them up.</summary>
    public Func<int>? TakeScore { get; init; }

    /// <summary>What those points are; without it, the button's emblem stands for them.</summary>
    public Func<Sprite?>? ScorePicture { get; init; }

    /// <summary>Goes to the top of its bar when it appears.</summary>
    public bool ComesFirst { get; init; }

    /// <summary>Keeps its button when the time is up, as long as it says that it runs: a prize still waits.</summary>
    public bool Outlasts { get; init; }

    /// <summary>What a tap tells when it has ended meanwhile.</summary>
    public (int Title, int Words)? Farewell { get; init; }
}
