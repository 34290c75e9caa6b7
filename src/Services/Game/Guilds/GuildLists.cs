namespace Tobrellan.Services;

/// <summary>What the guilds are made of: content/services/guilds.json.</summary>
public sealed class GuildLists
{
    static GuildLists? shipped;

    /// <summary>The same words in both languages.</summary>
    public sealed record Words(string En, string Zh);

    public sealed record Cup(List<Dictionary<string, int>> Rewards, Dictionary<string, double> Points, int[] Rivals);

    public static GuildLists Shipped => shipped ??= ServiceContent.Load<GuildLists>("guilds.json");

    public Dictionary<int, string[]> Names { get; init; } = [];
    public Words[] Lines { get; init; } = [];
    public Words[] Welcomes { get; init; } = [];
    public Words[] Thanks { get; init; } = [];
    public string[] Emojis { get; init; } = [];
    public Dictionary<string, Dictionary<string, int>> Gifts { get; init; } = [];
    public int[] Jackpots { get; init; } = [];

    [System.Text.Json.Serialization.JsonPropertyName("words")]
    public Words[] Descriptions { get; init; } = [];

    [System.Text.Json.Serialization.JsonPropertyName("cup")]
    public Cup Tournament { get; init; } = new([], [], []);
}
