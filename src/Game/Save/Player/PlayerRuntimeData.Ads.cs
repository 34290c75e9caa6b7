/*
 * Keeps the time marks and counters that decide when an ad may be offered, and works out what
 * watching it pays. The slot machine and the ad activity wait on a time mark, the yacht's ad task
 * comes up after main tasks and has a total limit, and the offer after the shop is counted within
 * 24 hours. WatchMoreAdsCountFlag packs two counters into one number, so its readers and resets
 * must agree on the bits. Slot machine and activity go by local time, the offer after the shop by
 * the server's UTC.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// When which ad may be offered, and what it pays.
public static partial class PlayerRuntimeData
{
    public const int contIntervalWatch = 14400;   // seconds between ads of the slot machine
    public const int contWatchAdsTaskReward = 150;   // yacht gold
    public const int contMaxWatchAdsTaskCount = 5;   // ever
    public const int contAdsTaskID = 5555;
    const int OffersADay = 10;

    public static int ChangeYachtGoldsNum;   // the last amount, for the counter that runs up
    public static int WaitFinishPanelAdWatchedNum;

    /// <summary>Seconds until the slot machine's ad may be watched. With 0, and unless it is only asked, the wait begins anew.</summary>
    public static int WatchSlotMachineAdv(bool checkOnly)
    {
        // Without a record or a loaded ad the full interval is returned, so a caller cannot tell
        // this from a wait that has just begun.
        if (SaveDataRef is not { } save || !AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoSlotMachine))
            return contIntervalWatch;
        var now = Global.GetLocalTime();
        // 4000 seconds after the last ad the answer is 10400. If the clock was set back by a day,
        // passed is -86400 and the wait grows to 100800, which is why the result is capped to fit
        // an int. A missing mark means no wait.
        if (DateText.Read(save.LastWatchAdv) is { } last && (long)(now - last).TotalSeconds is < contIntervalWatch and var passed)
            return (int)Math.Min(contIntervalWatch - passed, int.MaxValue);
        if (!checkOnly)
            WriteLater(_ => save.LastWatchAdv = DateText.Write(now));
        return 0;
    }

    // The ad task of the yacht
    public static bool isHaveAdsTask() => Read(save => save.AdsTask?.IsShow, 0) > 0;
    public static bool CanDisplayAdsTask() => isHaveAdsTask();

    /// <summary>
    /// Each main task is counted, but a new offer is drawn only while none is showing and fewer
    /// than five were completed.
    /// </summary>
    public static void CompleteMainTask(int TaskID) => WriteLater(save => save.AdsTask, task =>
    {
        task.TotalComplMTCount++;
        if (task.Count >= contMaxWatchAdsTaskCount || task.IsShow > 0)
            return;
        // Stored before the draw, so it names the last main task that led to a draw, even when no
        // offer came of it.
        task.ActionByTask = TaskID;
        task.IsShow = Rand.Int(0, 2) == 0 ? 1 : 0;
    });

    public static bool CompleteAdsTask()
    {
        if (!isHaveAdsTask())
            return false;
        // Hiding the offer and counting it belong together: the count is what ends the offers, and
        // the cleared IsShow makes a repeated call return false without paying.
        WriteLater(save => save.AdsTask, task => (task.IsShow, task.Count) = (0, task.Count + 1));
        YachtGolds(contWatchAdsTaskReward, EExpendTargetType.Undefined, true);
        return true;
    }

    /// <summary>
    /// With IsInc, Golds is added to the balance and may be negative; without it, Golds is the new
    /// balance. Spending is reported as a positive number, and only when a target is named.
    /// </summary>
    public static void YachtGolds(int Golds, EExpendTargetType expendType, bool IsInc)
    {
        if (SaveDataRef is not { } save)
            return;
        if (Golds < 0 && expendType != EExpendTargetType.Undefined)
            DataAnalysis.RecordUseYachtGolds(expendType, -Golds);
        // Has to be worked out before the balance is overwritten. Setting a balance of 200 to 150
        // gives -50.
        ChangeYachtGoldsNum = IsInc ? Golds : Golds - save.YachtGolds;
        save.YachtGolds = Within(IsInc ? Sum(save.YachtGolds, Golds) : Golds);
        Save();
    }

    // Marks in seconds since year 1, given as ticks
    public static double GetDoubEnergyBuyPlayAdsTickes() => Read(save => save.DoubEnergyBuyPlayAdsTickes, 0.0);
    public static void SetDoubEnergyBuyPlayAdsTickes(long playAdsTickes) => WriteLater(save => save.DoubEnergyBuyPlayAdsTickes = Seconds(playAdsTickes));
    public static double GetDoubWinPanelAdsTickes() => Read(save => save.DoubWinPanelAdsTickes, 0.0);
    public static void SetDoubWinPanelAdsTickes(long playAdsTickes) => WriteLater(save => save.DoubWinPanelAdsTickes = Seconds(playAdsTickes));
    public static double GetDoubCityMapFirstPopAdsTickes() => Read(save => save.DoubCityMapFirstPopAdsTickes, 0.0);
    public static void SetDoubCityMapFirstPopAdsTickes(long playAdsTickes) => WriteLater(save => save.DoubCityMapFirstPopAdsTickes = Seconds(playAdsTickes));
    public static double GetDoubCityMapSecondPopAdsTickes() => Read(save => save.DoubCityMapSecondPopAdsTickes, 0.0);
    public static void SetDoubCityMapSecondPopAdsTickes(long playAdsTickes) => WriteLater(save => save.DoubCityMapSecondPopAdsTickes = Seconds(playAdsTickes));
    public static double GetDoubCityMapThirdPopAdsTickes() => Read(save => save.DoubCityMapThirdPopAdsTickes, 0.0);
    public static void SetDoubCityMapThirdPopAdsTickes(long playAdsTickes) => WriteLater(save => save.DoubCityMapThirdPopAdsTickes = Seconds(playAdsTickes));
    /// <summary>
    /// Without a record this answers the present time instead of 0, so
    /// SetFirstEnteringTheGameTickes sees a mark and tries no write.
    /// </summary>
    public static double GetFirstEnteringTheGameTickes() => Read(save => save.FirstEnteringTheGameTickes, DateText.Seconds(Global.GetLocalTime()));

    /// <summary>
    /// Divides whole numbers, so fractions are cut off: 15,000,000 ticks become 1.0.
    /// </summary>
    static double Seconds(long ticks) => ticks / TimeSpan.TicksPerSecond;

    /// <summary>
    /// Writes only while the mark is 0, so the first entry is kept on later starts.
    /// </summary>
    public static void SetFirstEnteringTheGameTickes()
    {
        if (GetFirstEnteringTheGameTickes() == 0)
            WriteLater(save => save.FirstEnteringTheGameTickes = DateText.Seconds(Global.GetLocalTime()));
    }

    /// <summary>The diamonds of an ad that was watched: 5, then 2, then 1 a day.</summary>
    public static int GetWatchAdsGetReward(WatchAdsType watchtype)
    {
        if (SaveDataRef is not { } save || watchtype is not (WatchAdsType.NormalWatch or WatchAdsType.WatchMore))
            return 0;
        PlayerNeedSave = true;
        if (watchtype == WatchAdsType.WatchMore)
        {
            // The low four bits count these ads. The mask keeps the two lowest hex digits and
            // drops anything above them.
            save.WatchMoreAdsCountFlag = (save.WatchMoreAdsCountFlag & 0xFF) + 1;
            return 1;
        }

        // The next four bits hold the state of the normal ads. As the new value is combined by OR,
        // the state runs 0, 1, 3, 7, 15 and then stays, which pays 5, 2, 1, 1 and so on.
        var state = save.WatchMoreAdsCountFlag >> 4 & 0xF;
        save.WatchMoreAdsCountFlag |= (state + 1) << 4;
        return state switch
        {
            0 => 5,
            1 => 2,
            _ => 1,
        };
    }

    public static int GetWatchMoreCount() => Read(save => save.WatchMoreAdsCountFlag & 0xF, -1);
    public static void ReSetClearWatchAdsFlag() => WriteLater(save => save.WatchMoreAdsCountFlag = 0);

    /// <summary>
    /// For WatchMore the mask 0xF0 clears the low count and keeps the state of the normal ads; for
    /// other types both are cleared.
    /// </summary>
    public static void ReSetClearWatchAdsFlag(WatchAdsType watchtype) =>
        WriteLater(save => save.WatchMoreAdsCountFlag &= watchtype == WatchAdsType.WatchMore ? 0xF0 : 0);

    // The activity of watching ads
    public static void ClearWatchActAdsCD() => WriteLater(save => save.WatchAdsActCdTime = null);

    public static void ReSetWatchAdsActCdTime()
    {
        WriteLater(save => save.WatchAdsActCdTime = DateText.Write(Global.GetLocalTime().AddHours(2)));
        ReSetClearWatchAdsFlag(WatchAdsType.WatchMore);
    }

    /// <summary>
    /// A cleared or missing mark allows the ad at once; without a save record it is refused.
    /// </summary>
    public static bool CheckIfCanWatchActAds() =>
        SaveDataRef is { } save && (DateText.Read(save.WatchAdsActCdTime) is not { } mark || Global.GetLocalTime() - mark > TimeSpan.FromHours(2));

    // The ad offered when the shop closes
    public static bool CanShowAfterShopRewardAd()
    {
        if (Read(save => save.AfterShopRewardAdData ??= new()) is not { } offers)
            return false;
        if (DateText.Read(offers.LastTime) is not { } first)
            return true;
        // LastTime is the start of the window, not the latest offer. If the first offer came at
        // 10:00 and the tenth at noon, the next is allowed from 10:00 the following day.
        if (Global.GetServerTimeUtc() < first.AddHours(24))
            return offers.Count < OffersADay;
        // Going back to 0 is what lets AfterShopRewardAdPopped write a new start with the next
        // offer.
        offers.Count = 0;
        PlayerNeedSave = true;
        return true;
    }

    public static void AfterShopRewardAdPopped(bool state) => WriteLater(save => save.AfterShopRewardAdData ??= new(), offers =>
    {
        // Only the first offer of a window sets the time; moving it with each offer would keep
        // pushing the end of the 24 hours away.
        if (offers.Count == 0)
            offers.LastTime = DateText.Write(Global.GetServerTimeUtc());
        offers.Count++;
        Log.Info($"AfterShopRewardAdPopped {offers.Count}");
    });

    // Of the event map
    public static void GetNewYachtDeco() => Write(save => save.ActivityMapInfoNew, map => map.YachtDecoGetCount++);
    public static void AddGetCurrencyCountByWitchAD(int addNum) => Write(save => save.ActivityMapInfoNew, map => map.getCurrencyCountByWitchAD += addNum);
}
