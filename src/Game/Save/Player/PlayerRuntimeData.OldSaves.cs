/*
 * Corrects saves that were written by older versions. CheckIfSameVersion turns the saved version
 * into a number and runs, from the oldest threshold to the newest, the correction of each one that
 * the save is older than. ChangeHomeInfo and CheckOldActivityMapInfo do not look at the version:
 * they move data from an old record into its newer one if the old one is filled, and then clear
 * the old one.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Brings the record of an older version up to date while it loads.
public static partial class PlayerRuntimeData
{
    const string Version_088 = "0.8.8";
    const string Version_100 = "1.0.0";
    const string Version_128 = "1.2.8";

    /// <summary>
    /// Must ascend, because the corrections run in this order. A new threshold also needs its case
    /// in Correct.
    /// </summary>
    static readonly string[] CheckVersionArry = [Version_088, Version_100, Version_128];

    public static void CheckIsNeedCorrectSaveData() => CheckIfSameVersion();

    /// <summary>
    /// TbAppVersion is not updated here, so a correction runs again on a later call as long as the
    /// saved version stays below its threshold.
    /// </summary>
    public static void CheckIfSameVersion()
    {
        // A text that is no version was written by none of ours: nothing is known to be wrong with it.
        if (Read(save => save.TbAppVersion) is not { } version || ValueOf(version) is not { } saved)
            return;
        // There is no early exit, so one save can need several corrections: 0.9.0 is 90, which is
        // not below 88 but is below 100 and 128, and gets the last two.
        foreach (var threshold in CheckVersionArry)
        {
            // Strictly less: a save written by the threshold version itself is left alone.
            if (saved < ValueOf(threshold))
                Correct(threshold);
            else
                Log.Info($"The save is newer than {threshold}: nothing to correct");
        }
    }

    // Without a carry: 1.10.0 is 200.
    static int? ValueOf(string version) =>
        version.Split('.', '+') is [var first, var second, var third, ..]
        && int.TryParse(first, out var a) && int.TryParse(second, out var b) && int.TryParse(third, out var c)
            ? (a * 100) + (b * 10) + c
            : null;

    static void Correct(string threshold)
    {
        Log.Info($"The save is older than {threshold}: corrected");
        switch (threshold)
        {
            case Version_088:
                ChangeNoticeActSaveData();
                break;
            case Version_100:
                GetFinishedActivateTutorialIDs();
                SetShowFlag(EGameNoticeType.EGNT_FirstEnterGame, 1, 0);
                break;
            case Version_128:
                ChangeWorldSaveDataLastMaxEnterLevel();
                break;
        }
    }

    public static void ChangeNoticeActSaveData()
    {
        // Stops without a save, and also when BoughtGift already holds something, so that newer
        // purchases are not overwritten.
        if (SaveDataRef is not { BoughtGift: 0 } save)
            return;
        // An end time of exactly 1 is taken as the mark of a bought notice gift and becomes that
        // gift's bit; other values leave BoughtGift at 0.
        save.BoughtGift = save.SpecialOfferEndTime == 1 ? 1 << (int)EBoughtGiftType.EBGT_Notice : 0;
        save.ExquisiteEndTime = save.LegendaryEndTime = 0;
    }

    /// <summary>
    /// Caps the entered level of city 6 at the number of levels it has: 130 with 120 levels becomes
    /// 120, while 90 stays.
    /// </summary>
    public static void ChangeWorldSaveDataLastMaxEnterLevel() =>
        WriteLater(_ => CityInfo(6), city => city.LastEnterMaxLevel = Math.Min(city.LastEnterMaxLevel, city.Levels.Count));

    public static void ChangeHomeInfo() => WriteLater(save =>
    {
        // Old data wins over a YachtInfo that is already there.
        if (save.Home is { } old)
            save.YachtInfo = new(old);
        // Without this the next run would build YachtInfo from the old data again and undo later
        // progress.
        save.Home = null;
        save.YachtInfo ??= new();
    });

    /// <summary>
    /// An ID of -1, for the map or for the event, means that the old form holds nothing to move.
    /// </summary>
    public static void CheckOldActivityMapInfo()
    {
        Log.Info("Looking for an event map in the old form");
        if (Read(save => save.ActivityMapInfo) is not { MapID: not -1, EventID: not -1 } old)
            return;
        // An event that already runs in the new form is kept, and the old one is then dropped
        // without being copied.
        if (GetActivityMapInfo() is not { EventID: > 0 })
            TakeOver(old);
        // Comes last because TakeOver still reads the old record.
        ClearOldActivityMapInfo();
    }

    static void TakeOver(ActivityMapInfo old)
    {
        Log.Info($"Event map {old.MapID} is taken over from the old form");
        var restaurant = (old.MapID % 10) + (old.MapID / 10 * 100);   // map 71: restaurant 701
        Write(save => save.ActivityMapInfoNew ??= new(), map =>
        {
            map.EventID = old.EventID;
            map.MapID = old.MapID;
            map.StartTime = old.StartTime;
            map.EndTime = old.EndTime;
            map.YachtDecoGetCount = old.YachtDecoGetCount;
            map.getCurrencyCountByWitchAD = old.getCurrencyCountByWitchAD;
            map.LastEnteredRestaurantId = restaurant;
            map.NewRestauramtTipCount = 1;
            // The old form has one set of levels for the whole map, so it becomes a single
            // restaurant. Its unlock animation is marked as played, since the player has been
            // there already.
            map.ListRestaurantInfo =
            [
                new(restaurant, old.Levels)
                {
                    IsVip = old.IsVip,
                    LastEnteredMaxLevel = old.LastEnteredMaxLevel,
                    TargetLastLevel = old.TargetLastLevel,
                    IsRepeat = old.IsRepeat,
                    RepeatStepCount = old.RepeatStepCount,
                    RepeatGiftCount = old.RepeatGiftCount,
                    LastEnteredLevel = old.LastEnteredLevel,
                    RepeatLevelGetRewardCount = old.RepeatLevelGetRewardCount,
                    RewardsList = old.RewardsList,
                    passedRepeatLvList = old.passedRepeatLvList,
                    PlayWinAnimLevel = old.PlayWinAnimLevel,
                    TerminalRewardList = old.TerminalRewardList,
                    IsPlayedBuildUnlockAnim = true,
                },
            ];
        });
    }
}
