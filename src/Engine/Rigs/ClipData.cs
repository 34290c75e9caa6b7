namespace Tobrellan.Engine;

/// <summary>A clip as its file tells it.</summary>
sealed class ClipData(string name)
{
    public readonly string Name = name;
    public readonly List<Track> Tracks = [];
    public readonly List<ClipEvent> Events = [];        // in the order of their times
    public string[] Skins = [];
    public double Length;
    public int Times = 1;
}

/// <summary>At its time a clip calls an operation, or raises a cue.</summary>
readonly record struct ClipEvent(double At, string Call, string? With, string Cue, int Line);
