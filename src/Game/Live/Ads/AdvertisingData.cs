/*
 * Keeps the accounts of advertising rewards inside the player's save. Reads and changes go through
 * LocalData, which first brings the record up to date when the record or the day has changed.
 * Offers compare its counters with the limits in the tables, GetADSReward draws what a video
 * brings without booking it, and the booking methods then raise the counters through Change.
 * Change only marks the save as needed; who needs it written at once must save as well.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>What advertisements have paid so far, whether another one may be offered, and what it brings.</summary>
public class AdvertisingData : Singleton<AdvertisingData>
{
    public const int constGoldLanID = 100402;

    const int LastRestaurantWithContinue = 701;
    const int UnlockRewards = 3;

    static readonly TimeSpan BubblePause = TimeSpan.FromMinutes(30);

    /// <summary>
    /// The record and the day last checked. As long as both still match, LocalData skips the check
    /// and the save that goes with it.
    /// </summary>
    AdvertisingLocalData? checkedData;
    DateTime checkedDay;

    public enum EAdsRewardType
    {
        EART_Upgrade = 1,
        EART_Failed,
        EART_Bubble,
        EART_WaitFinish,
        EART_UnLockNewRest,
        EART_UnLockNewBuilding,
    }

    public readonly record struct RewardInfo(int itemID, int itemCount);

    static AdsRewardControlInfoTable Pools => CDManager.Data<AdsRewardControlInfoTable>();
    static AdsRewardTypeInfoTable Kinds => CDManager.Data<AdsRewardTypeInfoTable>();
    static DateTime Now => Global.GetServerTimeUtc();

    /// <summary>Always that of the present record, which a cloud copy may have replaced. Null without one.</summary>
    public AdvertisingLocalData? LocalData
    {
        get
        {
            if (PlayerRuntimeData.SaveDataRef is not { } save)
                return null;
            var data = save.AdvertisingLocalData ??= new();
            // So reading the property can add rows, reset counters and save: on first use, after
            // the record was replaced and at the first read of a new day.
            if (data != checkedData || Now.Date != checkedDay)
            {
                (checkedData, checkedDay) = (data, Now.Date);
                CheckLocalData(data);
            }
            return data;
        }
    }

    static void CheckLocalData(AdvertisingLocalData data)
    {
        // Adds empty rows for restaurants the record doesn't know yet and leaves existing ones
        // alone.
        foreach (var id in Pools.GetRestaurantIDList())
            data.consumeValueDic.TryAdd(id, new());
        // A missing or unreadable date counts as a new day; a date ahead of the server's resets
        // nothing. Only daily counters go back to zero: consumeValue is measured against the whole
        // prize pool and carries on.
        if (DateText.Read(data.lastUpdateDate) is not { } last || Now.Date > last.Date)
        {
            data.lastUpdateDate = DateText.Write(Now);
            data.bubbleConsumeNum = data.yachtConsumeNum = 0;
            foreach (var restaurant in data.consumeValueDic.Values)
                restaurant.dailyLimit = 0;
        }
        PlayerRuntimeData.Save();
    }

    public bool CheckIsRemoveAds() => PlayerRuntimeData.GetRemoveAdsTag();
    public bool CheckIsPayingUsers() => !PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstCharge);
    public bool CheckHideGameWinPanelAds() => Global.GameWinPanelAdsTest;

    // Offers

    public bool CheckNeedShowAdsNodeByRestaurantID(int id, EAdsRewardType rewardType)
    {
        if (LocalData is not { } data)
            return false;
        // Continuing has its own rule, once in 24 hours and only up to restaurant 701; prize pools
        // play no part in it.
        if (rewardType == EAdsRewardType.EART_WaitFinish)
            return id <= LastRestaurantWithContinue && Since(data.lastUseWaitFinishDate) >= TimeSpan.FromDays(1);
        // The daily limit holds for upgrades only, the prize pool for all kinds that reach this
        // line. An unknown restaurant gets no offer.
        return data.consumeValueDic.TryGetValue(id, out var taken)
            && (rewardType != EAdsRewardType.EART_Upgrade || taken.dailyLimit < Pools.GetDailyLimitByRestaurantID(id))
            && taken.consumeValue < Pools.GetTotalPrizePoolByRestaurantID(id);
    }

    /// <summary>
    /// Without a readable time the span is the longest possible, so something never used has passed
    /// any pause.
    /// </summary>
    static TimeSpan Since(string? stamp) => DateText.Read(stamp) is { } then ? Now - then : TimeSpan.MaxValue;

    /// <summary>Draws what one advertisement brings. Empty when the table has too little for that kind.</summary>
    public List<RewardInfo> GetADSReward(int restaurantID, EAdsRewardType rewardType, int rewardIndex) => rewardType switch
    {
        EAdsRewardType.EART_Upgrade => [new(constGoldLanID, Pools.GetSingleGoldCoinByRestaurantID(restaurantID))],
        EAdsRewardType.EART_Failed => Listed(rewardType, Rand.Float(0, 100) < Kinds.GetProbabilityByAdsType((int)rewardType) ? 0 : 1),
        EAdsRewardType.EART_Bubble when rewardIndex is 0 or 1 => Listed(rewardType, rewardIndex),
        EAdsRewardType.EART_Bubble when rewardIndex is 2 => LastLuckyBox(),
        EAdsRewardType.EART_UnLockNewRest or EAdsRewardType.EART_UnLockNewBuilding => ThreeOf(Kinds.GetRewardListByAdsType((int)rewardType) ?? []),
        _ => [],
    };

    /// <summary>
    /// The first and last numbers bound the amount, both included. A range with the single number 3
    /// becomes Rand.Int(3, 4) and gives 3.
    /// </summary>
    static RewardInfo Draw(Adsreward reward) => new(reward.id, Rand.Int(reward.range[0], reward.range[^1] + 1));

    static List<RewardInfo> Listed(EAdsRewardType kind, int index) => Kinds.GetRewardByAdsTypeAndIndex((int)kind, index) is { } reward ? [Draw(reward)] : [];

    static List<RewardInfo> LastLuckyBox()
    {
        // About one box in five holds entry 3, the others entry 2. Where entry 2 has a real range,
        // its amount is not drawn from that range: it is 1 in four cases of five, else 2.
        if (Rand.Float(0, 100) > 80)
            return Listed(EAdsRewardType.EART_Bubble, 3);
        if (Kinds.GetRewardByAdsTypeAndIndex((int)EAdsRewardType.EART_Bubble, 2) is not { } reward)
            return [];
        return [reward.range[0] == reward.range[^1] ? Draw(reward) : new(reward.id, Rand.Float(0, 100) < 80 ? 1 : 2)];
    }

    /// <summary>
    /// Sorting by random keys and taking three gives three different entries. With fewer than three
    /// the list is empty rather than short.
    /// </summary>
    static List<RewardInfo> ThreeOf(List<Adsreward> rewards) =>
        rewards.Count < UnlockRewards ? [] : [.. rewards.OrderBy(static _ => Rand.Float(0, 1)).Take(UnlockRewards).Select(Draw)];

    // Bookings

    public void GetReward(EAdsRewardType rewardType, int restaurantID, int customValue) => Change(data =>
    {
        if (!data.consumeValueDic.TryGetValue(restaurantID, out var taken))
            return;
        // Adds to the pool's use for every kind, but only an upgrade also uses up one of the day's
        // turns.
        taken.consumeValue += customValue;
        if (rewardType == EAdsRewardType.EART_Upgrade)
            taken.dailyLimit++;
    });

    public void ReFreshLastUseWaitFinishDate()
    {
        Change(static data => data.lastUseWaitFinishDate = DateText.Write(Now));
        // Written immediately, where the other bookings leave it at the mark set by Change.
        PlayerRuntimeData.Save();
    }

    /// <summary>
    /// The subtraction binds tighter than the ??, so a missing record gives 0 and not the full
    /// limit. A limit of 5 with 2 used gives 3; a limit lowered below the use gives 0.
    /// </summary>
    public int GetMaxBubbleWatchCount() => Math.Max(0, Kinds.GetDailyLimitByAdsType((int)EAdsRewardType.EART_Bubble) - LocalData?.bubbleConsumeNum ?? 0);
    public int GetRefreshBubbleCount() => Kinds.GetDisplayTimesByAdsType((int)EAdsRewardType.EART_Bubble);
    public void ConsumeBubbleCount() => Change(static data => data.bubbleConsumeNum++);
    public bool CheckLastUpdateBubbleDate() => Since(LocalData?.lastUpdateBubbleDate) > BubblePause;
    public void ReFreshLastUpdateBubbleDate() => Change(static data => data.lastUpdateBubbleDate = DateText.Write(Now));
    public int GetMaxYachtDecoWatchCount() => 1;
    public void ConsumeYachtDecoCount() => Change(static data => data.yachtConsumeNum++);

    void Change(Action<AdvertisingLocalData> change)
    {
        // Going through LocalData resets the daily counters before a change is counted on a new
        // day. Without a record the change is dropped.
        if (LocalData is not { } data)
            return;
        change(data);
        PlayerRuntimeData.PlayerNeedSave = true;
    }
}
