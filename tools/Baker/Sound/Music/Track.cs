using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

/// <summary>One file of music: which tune, by which rules, the later ones on top. Made in the order of the file.</summary>
public sealed record Track
{
    public int Id { get; init; }
    public required string Name { get; init; }
    public required string Tune { get; init; }
    public string[] Rules { get; init; } = [];

    /// <summary>Needed before the first restaurant opens.</summary>
    public bool First { get; init; }

    /// <summary>Short tunes among the effects have their numbers.</summary>
    [JsonIgnore]
    public string Path => (Id > 1000 ? "Assets/Audio/Sounds/" : "Musics/") + Name;
}
