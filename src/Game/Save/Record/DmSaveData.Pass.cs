/*
 * Keeps the player's standing in a season pass: score, purchase and the rewards already taken.
 * NewBattlePassPlayerData inherits all of that and adds a state and lists for two paid tracks.
 * TableItem has a separate member for each form, so choose by season before reading.
 */
namespace Tobrellan.Game.DremloFile;

// The season pass. Seasons above 40 have two paid tracks and use the newer record.
public sealed partial class DmSaveData
{
    public class BattlePassPlayerData
    {
        public int eventType { get; set; }
        public string? endtime { get; set; }
        public string? startTime { get; set; }
        public bool isMiniPass { get; set; }
        public bool ticksState { get; set; }   // bought
        public int phaseNum { get; set; }
        public int score { get; set; }
        public int finalRewardScore { get; set; }
        public bool unLockFinalReward { get; set; }
        public int winDoubleTimes { get; set; }
        public string? winDoubleLeftTime { get; set; }   // the end of the window (server UTC)
        public bool lastLevelIsWin { get; set; }
        public List<int>? payRewardGetList { get; set; }
        public List<int>? freeRewardGetList { get; set; }
        public List<int>? passedLevelIDLIst { get; set; }
    }

    public sealed class NewBattlePassPlayerData : BattlePassPlayerData
    {
        /// <summary>
        /// The inherited ticksState exists beside this state, and nothing here keeps the two in
        /// step.
        /// </summary>
        public NewBattlePassState NewTicksState { get; set; }
        public List<int>? GoldenRewardGetList { get; set; }
        public List<int>? SilverRewardGetList { get; set; }
    }

    public enum NewBattlePassState
    {
        /// <summary>
        /// Numbered from 0 in this order, and System.Text.Json writes enums as numbers by default,
        /// so new states belong at the end.
        /// </summary>
        NotPurchased,
        PurchaseSilver,
        PurchaseGolden,
        PurchaseAll,
    }
}
