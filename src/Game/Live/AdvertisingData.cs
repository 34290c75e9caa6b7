/*
 * Answers questions about ads and their limits, mostly with fixed values; CheckIsRemoveAds alone
 * reads the player's data. It also defines the kinds of ad reward and the pair of item and count
 * in which rewards travel from here through LuckyBoxDialog to AdOffer.
 */
namespace Tobrellan.Game;

[Pending]
public partial class AdvertisingData : Singleton<AdvertisingData>
{
    public const int constGoldLanID = 100402;
    public DmSaveData.AdvertisingLocalData? LocalData;

    public bool CheckIsRemoveAds() => PlayerRuntimeData.GetRemoveAdsTag();
    public bool CheckIsPayingUsers() => false;
    public bool CheckHideGameWinPanelAds() => false;
    public bool CheckNeedShowAdsNodeByRestaurantID(int id, EAdsRewardType rewardType) => false;
    /// <summary>
    /// LuckyBoxDialog passes the index it has dealt to a box, 0 to 2, as rewardIndex. The list is
    /// new on each call and never null.
    /// </summary>
    public List<RewardInfo> GetADSReward(int restaurantID, EAdsRewardType rewardType, int rewardIndex) => [];
    public void GetReward(EAdsRewardType rewardType, int restaurantID, int customValue) { }
    public int GetMaxBubbleWatchCount() => 0;
    public int GetRefreshBubbleCount() => 0;
    public void ConsumeBubbleCount() { }
    public int GetMaxYachtDecoWatchCount() => 1;
    public void ConsumeYachtDecoCount() { }
    public bool CheckLastUpdateBubbleDate() => false;
    public void ReFreshLastUpdateBubbleDate() { }
    public void ReFreshLastUseWaitFinishDate() { }

    public enum EAdsRewardType
    {
        /// <summary>
        /// The others count on from here, so EART_Bubble is 3 and EART_UnLockNewBuilding 6. A
        /// member put in between would shift the numbers after it.
        /// </summary>
        EART_Upgrade = 1,
        EART_Failed,
        EART_Bubble,
        EART_WaitFinish,
        EART_UnLockNewRest,
        EART_UnLockNewBuilding,
    }

    public readonly record struct RewardInfo(int itemID, int itemCount);
}
