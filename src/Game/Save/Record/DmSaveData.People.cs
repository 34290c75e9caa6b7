namespace Tobrellan.Game.DremloFile;

// What was done once, friends, ads and the wish for a rating.
public sealed partial class DmSaveData
{
    /// <summary>Above 0 once it happened; some of them mean a notice that waits.</summary>
    public sealed class FirstInfo
    {
        public int firstFollowFB { get; set; }
        public int firstLike { get; set; }
        public int firstWatchAds { get; set; }
        public int firstTakeBoost { get; set; }
        public int firstAchievement { get; set; }
        public int firstMiniGameSlot { get; set; }
        public int firstMiniGameDoll { get; set; }
        public int firstMap { get; set; }
        public int firstHome { get; set; }
        public int firstEnterGame { get; set; }
        public int firstOpenSlotMachine { get; set; }
        public int firstActiveNew { get; set; }
        public int firstCharge { get; set; }
        public int firstChargePackage { get; set; }
        public int firstQuestionnaire { get; set; }
        public int firstCheckEmoji { get; set; }
    }

    /// <summary>The heroine as a friend.</summary>
    public sealed class Vez
    {
        public int SendHeartToPlayer { get; set; }   // 1: taken, 2: waits to be taken
    }

    public sealed class ShipStatus
    {
        public int ShopType { get; set; }
        public string Pos { get; set; } = "";
    }

    public sealed class InvitedFriendsData
    {
        public List<InvitedFriendData>? FriendDatas { get; set; }   // five places
    }

    public sealed class InvitedFriendData
    {
        public string? UserId { get; set; }   // null: a free place
        public string? DisplayName { get; set; }
        public string? AvatarUrl { get; set; }
        public bool IsClaimed { get; set; }

        public void SetData(TobrellanApi.InstallReferral installReferral)
        {
            UserId = installReferral.referralId;
            DisplayName = installReferral.displayName;
            AvatarUrl = installReferral.avatarUrl;
            IsClaimed = installReferral.rewardsClaimed;
        }
    }

    public sealed class AdsActivityInfo
    {
        public int UpateMonth { get; set; }
        public int EarnDiamods { get; set; }   // in that month
    }

    /// <summary>The task of watching an ad that the yacht offers now and then.</summary>
    public sealed class AdsTaskInfo
    {
        public int TotalComplMTCount { get; set; }   // main tasks finished
        public int ActionByTask { get; set; }
        public int IsShow { get; set; }
        public int Count { get; set; }   // ad tasks done
    }

    public sealed class AdvertisingLocalData
    {
        public Dictionary<int, RestaurantAdvertisingData> consumeValueDic { get; set; } = [];   // by restaurant
        public int bubbleConsumeNum { get; set; }
        public int yachtConsumeNum { get; set; }
        public string? lastUpdateDate { get; set; }
        public string? lastUpdateBubbleDate { get; set; }
        public string? lastUseWaitFinishDate { get; set; }
    }

    public sealed class RestaurantAdvertisingData
    {
        public int consumeValue { get; set; }
        public int dailyLimit { get; set; }
    }

    public sealed class AfterShopRewardAdData
    {
        public string? LastTime { get; set; }   // the first offer within 24 hours
        public int Count { get; set; }
    }

    public sealed class RemoveAdsPackageData
    {
        public string? EndTime { get; set; }
    }

    public sealed class WatchAdsData
    {
        public string? EndTime { get; set; }
        public bool NeedOpen { get; set; }
        public int AdsProgress { get; set; }
        public int TargetDevice { get; set; }
        public int DeviceLV { get; set; }
    }

    public sealed class RateUsData
    {
        public int RateUsLastTotalDaysType { get; set; }   // 3 or 7 days after the first start
        public int RateUsCity { get; set; }
        public bool HaveRateUs { get; set; }
        public List<int> NeedShowRateUsTypes { get; set; } = [];
        public List<int> ShowedRateUsTypes { get; set; } = [];
    }

    /// <summary>Why the player is asked for a rating.</summary>
    public enum RateUsType
    {
        Error,
        TutorComplate,
        ContinuousOnline,
        PlayerRetention3,
        PlayerRetention7,
        GrnaralMapWin1,
        GrnaralMapWin2,
        GrnaralMapWin3,
        GrnaralMapWin4,
        BuyBattlePassClaimPets,
        UnlockNewCity,
        TournamentPlayerRank,
        RainbowRushPlayerRank,
        GoldenHatPlayerRank,
        FruitRunPlayerRank,
        Max,
    }
}
