using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

/// <summary>What a musician plays, for all sections or by section name.</summary>
[JsonConverter(typeof(FigureReader))]
public sealed record Figure(Dictionary<string, string> BySection)
{
    /// <summary>"A2" falls back to "A", then to "*".</summary>
    public string? For(string section) =>
        BySection.GetValueOrDefault(section)
        ?? BySection.GetValueOrDefault(section.TrimEnd('1', '2', '3', '4', '5', '6', '7', '8', '9'))
        ?? BySection.GetValueOrDefault("*");
}
