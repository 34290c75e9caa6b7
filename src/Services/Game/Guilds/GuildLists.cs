/*
 * Holds the texts, names and numbers for guilds, read from JSON at the first use of Shipped and
 * kept in a static field from then on.
 */
namespace Tobrellan.Services;

/// <summary>What the guilds are made of: content/services/guilds.json.</summary>
public sealed class GuildLists
{
    static GuildLists? shipped;

    /// <summary>
    /// Rivals has one number per opponent, so its length sets how many Standings lists. Below zero
    /// it weakens the opponent, otherwise it adds wins per day.
    /// </summary>
    public sealed record Cup(List<Dictionary<string, int>> Rewards, Dictionary<string, double> Points, int[] Rivals);

    public static GuildLists Shipped => shipped ??= ServiceContent.Load<GuildLists>("guilds.json");

    public Dictionary<int, string[]> Names { get; init; } = [];
    // Each in all languages
    public Dictionary<string, string>[] Lines { get; init; } = [];
    public Dictionary<string, string>[] Welcomes { get; init; } = [];
    public Dictionary<string, string>[] Thanks { get; init; } = [];
    public string[] Emojis { get; init; } = [];
    public Dictionary<string, Dictionary<string, int>> Gifts { get; init; } = [];
    public int[] Jackpots { get; init; } = [];

    [System.Text.Json.Serialization.JsonPropertyName("words")]
    public Dictionary<string, string>[] Descriptions { get; init; } = [];

    [System.Text.Json.Serialization.JsonPropertyName("cup")]
    public Cup Tournament { get; init; } = new([], [], []);
}
