/*
 * Holds a player's state in the flip card event: dates as text, counters that start at zero, and
 * collections that stay null until something assigns them.
 */
namespace Tobrellan.Game;

public sealed class FlipCardPlayerData
{
    public string? startDate { get; set; }
    public string? endDate { get; set; }
    public string? lastDate { get; set; }
    public int videoLookCount { get; set; }
    public int videoRefreshCount { get; set; }
    public int diamRefreshCount { get; set; }
    public Dictionary<int, int>? openDict { get; set; }   // opened cards by place
    public List<List<int>>? poolList { get; set; }
}
