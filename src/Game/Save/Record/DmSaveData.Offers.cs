/*
 * Holds the saved state of shop offers: a list of sale packs, and single records for the other
 * offers. The sale packs are structs and are copied whenever they are read, while the remaining
 * types are classes and are shared by reference. Times come as texts, as numbers and as lengths in
 * seconds, so check a member's form before comparing two of them.
 */
namespace Tobrellan.Game.DremloFile;

// Offers and packs of the shop.
public sealed partial class DmSaveData
{
    public sealed class DDNACtrlSalePackData
    {
        /// <summary>
        /// The indexer hands out a copy of the entry. To change a pack, change the copy and write
        /// it back to the same index.
        /// </summary>
        public List<DDNACtrlSalePackInf> DnaCtrlPackInfList { get; set; } = [];
    }

    /// <summary>
    /// As a value type an entry is never null, and CanHaveGaps passes it over, so nulls inside a
    /// pack are still there after MakeSound.
    /// </summary>
    public struct DDNACtrlSalePackInf
    {
        public string? SalePackName { get; set; }
        /// <summary>
        /// Its members cannot be set through this property, which returns a copy. Take the value,
        /// change it and assign it back whole.
        /// </summary>
        public SalePackData SalePackData { get; set; }
    }

    public struct SalePackData
    {
        public int Titlekey { get; set; }
        public string? ActivityName { get; set; }
        public int LevelUID { get; set; }
        public int DuraSeconds { get; set; }
        public string? ProductName { get; set; }
        public int Discount { get; set; }
        /// <summary>
        /// The amounts are texts and need parsing. Copies of the struct share this one dictionary,
        /// and it is null in a default value.
        /// </summary>
        public Dictionary<string, string>? RewardsDic { get; set; }   // item to amount
        public double EndTime { get; set; }
        public double StartTime { get; set; }
        public string? StartDate { get; set; }
        public int RefreshInterval { get; set; }
        public int PaymentInterval { get; set; }
        public int PreTitleKey { get; set; }
    }

    public sealed class FortuneWheelPackData
    {
        public string? Title { get; set; }
        public string? StartTime { get; set; }
        public string? EndTime { get; set; }
        /// <summary>
        /// Holds 255 at most: an unchecked increment then goes back to 0, and a larger number in a
        /// file cannot be read.
        /// </summary>
        public byte FirstPack { get; set; }   // times bought
        public byte SecondPack { get; set; }
        public byte ThirdPack { get; set; }
    }

    public sealed class NewSpecialOfferData
    {
        public string? title { get; set; }
        public bool isAutoOpened { get; set; }
        public string? startShowingDate { get; set; }
        public string? purchaseDate { get; set; }
        public bool isPurchaseLeastOnce { get; set; }
    }

    public sealed class GrowthPackagePlayerData
    {
        public string? title { get; set; }
        public int missionUID { get; set; }
        public string? startDate { get; set; }
        public string? endDateForPurchase { get; set; }
        public string? buyBasicRewardDate { get; set; }
        public bool isPurchasedBasicReward { get; set; }
        public bool isReceivedFinalReward { get; set; }
        public string? productId { get; set; }
        public int basicRewardId { get; set; }
        public int basicRewardCount { get; set; }
        public int discount { get; set; }
        /// <summary>
        /// The four lists start as null and nothing here ties their lengths together, so check both
        /// lists before using one index for two of them.
        /// </summary>
        public List<int>? dailyRewardAmountList { get; set; }
        public List<int>? dailyRewardIsReceivedList { get; set; }
        public List<int>? finalRewardIdsList { get; set; }
        public List<int>? finalRewardAmountList { get; set; }
    }

    public sealed class DoubleDiamondData
    {
        public int eventID { get; set; }
        public string? startTime { get; set; }
        public string? endTime { get; set; }
        public bool isShowedIntroducePanel { get; set; }
    }

    public sealed class MixGiftPackData
    {
        public string? StartDate { get; set; }
        public string? EndDate { get; set; }
        public int FrameItemId { get; set; }
        /// <summary>
        /// A new object has 0 here, not -2. Whoever creates the record must set -2 for the draw to
        /// count as open.
        /// </summary>
        public int AvatarItemId { get; set; }   // -2: still to be drawn
        public List<MixGiftPackRewardsItem>? MixGiftPackRewardsItems { get; set; }
        public bool IsPurchase { get; set; }
    }

    public sealed class MixGiftPackRewardsItem
    {
        public int PropId { get; set; }
        public int ItemPos { get; set; }

        public MixGiftPackRewardsItem() { }

        public MixGiftPackRewardsItem(int propId, int itemPos) => (PropId, ItemPos) = (propId, itemPos);
    }
}
