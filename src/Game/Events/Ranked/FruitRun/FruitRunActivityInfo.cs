/*
 * Holds what is remembered of a run for this player, with its times as text that ReadTimes parses
 * into the fields of FruitRunActivity.
 */
namespace Tobrellan.Game;

public sealed class FruitRunActivityInfo
{
    public int eventId { get; set; }
    public string? startTime { get; set; }
    public string? endTime { get; set; }
    public string? settlementTime { get; set; }
    public string? receivedTime { get; set; }
    public string? settlementDuration { get; set; }
    public int myScore { get; set; }
    public bool hasRecivedRewards { get; set; }
    /// <summary>
    /// -1 means that no fruit is chosen. CurrentStatus then gives None as soon as the race has
    /// ended.
    /// </summary>
    public int characterId { get; set; } = -1;
    public int trackId { get; set; } = -1;
    public List<FruitRunPlayerSaveData>? previousPlayerDataList { get; set; }
    public bool reportPlayerIndexSucceed { get; set; }
    public int selfAddationScore { get; set; }
}

public sealed class FruitRunPlayerSaveData
{
    public string? id { get; set; }
    public int score { get; set; }
}
