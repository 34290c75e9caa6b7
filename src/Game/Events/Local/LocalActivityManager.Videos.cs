/*
 * Chooses and grants the reward of a watched video, and tells how long the next one has to wait.
 * TakeWatchAdsReward reads the progress that UpdateActivityProgress has counted, and lets
 * RewardAfter choose unless it is the player's first video. Diamonds chosen by RewardAfter pass
 * through ReduceWatchAdsDiamondsInventory, which books them against the month, while those of the
 * first video do not. The wait comes from the NextUsableDateTime that Change writes.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EProp;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

// What the four videos of the watch-ads activity bring.
public partial class LocalActivityManager
{
    const int contWatchAdsRewardsMax = 80;   // diamonds a month
    const int contFirstWatchAdsRewards = 5;
    const int contWatchProgress1 = 100;
    const int contWatchProgress2Min = 2, contWatchProgress2Max = 5;
    const int contWatchProgress3A = 1;
    const int contWatchProgress4SnackCount = 1;

    /// <summary>
    /// Without a record the answer is false, which is why WatchActivityAds can use SaveDataRef
    /// without its own check.
    /// </summary>
    public bool IsFirstWatchActivityAds() => PlayerRuntimeData.SaveDataRef is { } save && save.FI?.firstWatchAds != 1;

    public void WatchActivityAds()
    {
        if (IsFirstWatchActivityAds())
            (PlayerRuntimeData.SaveDataRef!.FI ??= new()).firstWatchAds = 1;
    }

    public int GetWatchAdsDiamondsInventory() => PlayerRuntimeData.SaveDataRef is { } save ? contWatchAdsRewardsMax - (save.AdsActInfo?.EarnDiamods ?? 0) : 0;

    /// <summary>How many of the wished diamonds the month still has.</summary>
    public int ReduceWatchAdsDiamondsInventory(int values)
    {
        if (values < 0 || PlayerRuntimeData.SaveDataRef is not { } save)
            return 0;
        var month = (save.AdsActInfo ??= new());
        var now = Global.GetLocalTime().Month;
        // The reset has to come before the inventory is read, as that subtracts what was earned.
        // With 78 earned this month, a wish for 5 gets 2; in a new month it gets all 5. A month of
        // 0 means that nothing has been booked yet.
        if (month.UpateMonth != 0 && month.UpateMonth != now)
            month.EarnDiamods = 0;
        month.UpateMonth = now;
        var granted = Math.Min(values, GetWatchAdsDiamondsInventory());
        month.EarnDiamods += granted;
        PlayerRuntimeData.Save();
        return granted;
    }

    /// <summary>Grants what the next video brings, and tells which one it was.</summary>
    public int TakeWatchAdsReward(out EProp type, out int rcount)
    {
        var progress = GetProgress(ELAT_WatchAds);
        // Asked before WatchActivityAds sets the mark, or no video would count as the first.
        var isFirst = IsFirstWatchActivityAds();
        WatchActivityAds();
        (type, rcount) = isFirst ? (EP_PropDiamonds, contFirstWatchAdsRewards) : RewardAfter(progress);
        // For a progress outside 1 to 4 RewardAfter gives a count of 0, and nothing is granted.
        if (rcount > 0)
            PackSale.Grant([new((int)type, rcount)]);
        if (type == EP_PropHeart)
            Global.ChangeHubAddTimeBtnStatus(true);
        return progress;
    }

    (EProp, int) RewardAfter(int progress) => progress switch
    {
        2 when ReduceWatchAdsDiamondsInventory(Rand.Int(contWatchProgress2Min, contWatchProgress2Max + 1)) is > 0 and var diamonds => (EP_PropDiamonds, diamonds),
        3 when PlayerRuntimeData.PlayerEnergy() < Common.GetPlayerMaxEnergy() => (EP_PropHeart, contWatchProgress3A),
        4 => (EP_PropSnack, contWatchProgress4SnackCount),
        >= 1 and <= 3 => (EP_PropGolds, contWatchProgress1),
        _ => (0, 0),
    };

    /// <summary>-1 while there are no videos.</summary>
    public int GetIntervalSecToNextAdsUsable() => !IsUsableActivity(ELAT_WatchAds) ? -1
        : DateText.Read(First(ELAT_WatchAds)?.NextUsableDateTime) is { } next ? Math.Max(0, (int)(next - Global.GetLocalTime()).TotalSeconds) : 0;
}
