/*
 * Keeps the state of an event map in two forms. ActivityMapInfoNew has the marks of the map and a
 * list of restaurants, each with its own level states and rewards, while ActivityMapInfo holds
 * such values flat for a single restaurant. Two exchange shops keep their items in dictionaries.
 * Starting values depend on whether a record is made in code or read from a file, so a change to
 * an initialiser or constructor must consider both ways.
 */
using System.Text.Json.Serialization;

namespace Tobrellan.Game.DremloFile;

// Event maps, their restaurants and shops.
public sealed partial class DmSaveData
{
    public sealed class ActivityMapInfoNew
    {
        /// <summary>
        /// -1 only in a record made in code. A file without this member gives 0, because the JSON
        /// constructor assigns its parameter over the initialiser; IsFirstAutoOpenShop turns from
        /// true to false in the same way.
        /// </summary>
        public int EventID { get; set; } = -1;   // -1: none
        public int MapID { get; set; }
        public string? StartTime { get; set; }
        public string? EndTime { get; set; }
        public int YachtDecoGetCount { get; set; }
        public int LastEnteredRestaurantId { get; set; }
        public int getCurrencyCountByWitchAD { get; set; }
        public bool IsReceivedVipKeyGift2 { get; set; }
        public bool IsReceivedVipKeyGift3 { get; set; }
        public bool IsReceivedVipKeyGift { get; set; }
        public bool IsGaveGem { get; set; }
        public bool IsFirstAutoOpenShop { get; set; } = true;
        public int NewRestauramtTipCount { get; set; }
        /// <summary>
        /// A file without this member keeps the empty list, but an explicit null stays null, since
        /// FillMembers leaves members declared nullable alone.
        /// </summary>
        public List<ActivityRestaurantInfoNew>? ListRestaurantInfo { get; set; } = [];

        public ActivityMapInfoNew() { }

        // For files: what they lack is 0 and false, not as in a new record.
        [JsonConstructor]
        internal ActivityMapInfoNew(int EventID, bool IsFirstAutoOpenShop) =>
            (this.EventID, this.IsFirstAutoOpenShop) = (EventID, IsFirstAutoOpenShop);
    }

    /// <summary>
    /// This is the only constructor, so the JSON reader uses it too and matches its parameters to
    /// RestaurantId and Levels by name. Renaming just one side breaks reading; a file without them
    /// gives 0 and null.
    /// </summary>
    public sealed class ActivityRestaurantInfoNew(int restaurantId, Dictionary<int, int>? levels)
    {
        public int RestaurantId { get; set; } = restaurantId;
        public bool IsVip { get; set; }
        public int LastEnteredMaxLevel { get; set; }
        public int TargetLastLevel { get; set; }
        public bool IsRepeat { get; set; }
        public int RepeatStepCount { get; set; }
        public int RepeatGiftCount { get; set; }
        public int LastEnteredLevel { get; set; }
        public int RepeatLevelGetRewardCount { get; set; }
        public bool IsPlayedBuildUnlockAnim { get; set; }
        public bool GameWinVIPTutorialFinish { get; set; }
        public Dictionary<int, int>? Levels { get; set; } = levels;   // by level: an ActivityMapLevelStatus
        public List<int>? RewardsList { get; set; } = [];
        public List<int>? passedRepeatLvList { get; set; } = [];
        public List<int>? PlayWinAnimLevel { get; set; } = [];
        public List<int>? TerminalRewardList { get; set; } = [];
    }

    /// <summary>The event map of older versions, with its only restaurant.</summary>
    public sealed class ActivityMapInfo
    {
        public int EventID { get; set; }
        public int MapID { get; set; }
        public int VipDiscount { get; set; }
        public bool IsVip { get; set; }
        public string? StartTime { get; set; }
        public string? EndTime { get; set; }
        public int LastEnteredMaxLevel { get; set; }
        public int TargetLastLevel { get; set; }
        /// <summary>
        /// Unlike in the newer record, the collections here have no initial value, so each may be
        /// null and needs a test before it is carried over.
        /// </summary>
        public List<int>? RewardsList { get; set; }
        public List<int>? passedRepeatLvList { get; set; }
        public Dictionary<int, int>? Levels { get; set; }
        public bool IsRepeat { get; set; }
        public int RepeatStepCount { get; set; }
        public int RepeatGiftCount { get; set; }
        public int YachtDecoGetCount { get; set; }
        public List<int>? TerminalRewardList { get; set; }
        public int LastEnteredLevel { get; set; }
        public List<int>? PlayWinAnimLevel { get; set; }
        public int RepeatLevelGetRewardCount { get; set; }
        public int getCurrencyCountByWitchAD { get; set; }
    }

    public sealed class GeneralMapExchangeShopData
    {
        /// <summary>
        /// Declared non-null: MakeSound turns a null into an empty dictionary and drops keys that
        /// have nothing under them.
        /// </summary>
        public Dictionary<int, GeneralMapExchangeItemData> ExchangeItemDic { get; set; } = [];
        public string? LotteryShopLeftTime { get; set; }
    }

    public sealed class ChallengeExchangeShopData
    {
        public Dictionary<int, GeneralMapExchangeItemData> ExchangeItemDic { get; set; } = [];
    }

    /// <summary>
    /// The item carries its ID apart from the key it lies under, and nothing here keeps the two
    /// equal. Whoever adds an item must use the same number for both.
    /// </summary>
    public sealed class GeneralMapExchangeItemData(int itemID)
    {
        public int ItemID { get; set; } = itemID;
        public int IntradayCount { get; set; }
        public int TotalCount { get; set; }
        public string LeftTime { get; set; } = "";
    }
}
