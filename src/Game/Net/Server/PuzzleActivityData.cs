/*
 * Holds a puzzle event's settings as plain values; the text and both lists may be null, so check
 * before reading.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>The settings of a puzzle event.</summary>
public class PuzzleActivityData
{
    public string? eventType { get; set; }
    public List<DmSaveData.PuzzleTreasureChestInfo>? puzzleChests { get; set; }
    public List<DmSaveData.PuzzleSpecialRewardsInfo>? specialeRewards { get; set; }
    public int avatarRewardId { get; set; }
    public int frameRewardId { get; set; }
}
