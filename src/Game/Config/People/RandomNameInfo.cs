namespace Tobrellan.Game.ConfigureTable;

/// <summary>Parts of a name for players who have no idea.</summary>
public sealed class RandomNameInfo
{
    public string? first { get; set; }   // rows that have one come first
    public string? last { get; set; }
}
