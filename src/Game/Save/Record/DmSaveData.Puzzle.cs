/*
 * Describes the puzzle event as it is saved, with PuzzleInfo as its root. Tasks, chests and
 * special rewards are stored together with the player's progress, and lists of numbers tell which
 * pieces and chests are waiting or done. The classes only hold these values; moving a number from
 * one list to another is up to the callers.
 */
using System.Text.Json.Serialization;

namespace Tobrellan.Game.DremloFile;

// The picture of twelve pieces, each with a task of its own.
public sealed partial class DmSaveData
{
    public sealed class PuzzleInfo
    {
        public string? EventType { get; set; }
        public string? StartDate { get; set; }
        public string? EndDate { get; set; }
        public List<PuzzleTaskItem>? TaskList { get; set; }
        public List<PuzzleTreasureChestInfo>? PuzzleChests { get; set; }
        /// <summary>
        /// To unlock a waiting piece, add it here and remove it from WaitUnlockPuzzles, as nothing
        /// prevents it from standing in both. The two chest lists work alike.
        /// </summary>
        public List<int>? UnlockPuzzles { get; set; }
        public List<int>? WaitUnlockPuzzles { get; set; }
        public List<int>? ClaimedChests { get; set; }
        public List<int>? WaitClaimChests { get; set; }
        public string? LastLoginTime { get; set; }
        public List<PuzzleSpecialRewardsInfo>? PuzzleSpecialRewards { get; set; }
        public int AvatarRewardId { get; set; }
        public int FrameRewardId { get; set; }
        public bool IsObtainedAvatarReward { get; set; }
        public bool IsObtainedFrameReward { get; set; }
    }

    public sealed class PuzzleTaskItem
    {
        public int Id { get; set; }
        /// <summary>
        /// Subtract 1 for a place in a list ordered by piece: piece 12 lies at index 11.
        /// </summary>
        public int PuzzleIndex { get; set; }   // from 1
        public int UnlockLv { get; set; }
        public int DesTextId { get; set; }
        public int CompleteType { get; set; }   // a PuzzleTaskType
        public int TargetProgress { get; set; }
        public int ExtendParam { get; set; }
        public int RewardId { get; set; }
        public int CurrentProgress { get; set; }
        /// <summary>
        /// Below CurrentProgress while there is something new to show: 3 here against 5 there
        /// leaves 2 steps unseen.
        /// </summary>
        public int LastProgress { get; set; }   // as the player saw it last
        public List<PuzzleRewardInfo>? SpecialRewards { get; set; }

        /// <summary>
        /// Reading needs this constructor, since completeParam of the other one matches no property
        /// by name and the JSON reader would reject it.
        /// </summary>
        [JsonConstructor]
        public PuzzleTaskItem() { }

        /// <summary>
        /// completeParam becomes TargetProgress. UnlockLv and both progress values have no
        /// parameter and start at 0, and the list of special rewards is kept without copying.
        /// </summary>
        public PuzzleTaskItem(int id, int puzzleIndex, int desTextId, ConfigureTable.PuzzleTaskType completeType, int completeParam,
            int extendParam, int rewardId, List<PuzzleRewardInfo>? specialRewards)
        {
            Id = id;
            PuzzleIndex = puzzleIndex;
            DesTextId = desTextId;
            CompleteType = (int)completeType;
            TargetProgress = completeParam;
            ExtendParam = extendParam;
            RewardId = rewardId;
            SpecialRewards = specialRewards;
        }
    }

    public sealed class PuzzleTreasureChestInfo
    {
        public int ChestIndex { get; set; }
        public List<PuzzleRewardInfo>? Rewards { get; set; }
    }

    public sealed class PuzzleSpecialRewardsInfo
    {
        public int PuzzleIndex { get; set; }
        public List<PuzzleRewardInfo>? Rewards { get; set; }
    }

    public sealed class PuzzleRewardInfo
    {
        public int id { get; set; }
        public int Amount { get; set; }
    }
}
