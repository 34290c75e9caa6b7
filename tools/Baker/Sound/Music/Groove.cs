namespace Tobrellan.Baker.Sound;

/// <summary>Drum steps by piece; "fill" takes over the pieces it names in the last bar of a section.</summary>
public sealed record Groove
{
    public required Dictionary<string, string> Steps { get; init; }
    public Dictionary<string, string> Fill { get; init; } = [];
}
