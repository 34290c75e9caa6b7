/*
 * Turns won levels, videos and claimed gifts into changes of the entries in the player's record.
 * CountWin and ActionActivity go through UpdateActivityProgress, which leaves the clamping and
 * saving to Change. ClaimDayActReward and TakeDayGifts mark a day gift with the same bit in
 * reward, so a gift claimed in time is not paid again when the day is over. A streak begins in
 * ActionActivity and is lengthened by RaiseStreak.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

// What wins, losses and claims change.
public partial class LocalActivityManager
{
    const int contDayActivityMaxValue = 10;
    const int contUninterruptMaxValue = 10;
    const int contWatchAdsActivityLevel = 4;
    const int contWatchAdsActivityInterval = 14400;

    /// <summary>
    /// Adds value when isInc is true, otherwise puts value in place of the progress. Nothing
    /// changes without entries or while the table does not run the activity.
    /// </summary>
    public void UpdateActivityProgress(int id, int value, bool isInc)
    {
        if (Entries is not { } entries || !Activities.isCurrentActivity(id))
            return;
        foreach (var entry in entries.Where(entry => entry.Id == id))
        {
            mDirty = true;
            if (TypeOf(entry) == ELAT_DayAct)
            {
                // Read before the change: the win from 9 to 10 still counts as an advance, while
                // the next one finds 10, clears the flag and stops here.
                mIsDayPointAdvance = entry.progress != contDayActivityMaxValue;
                if (!mIsDayPointAdvance)
                    return;
            }
            Change(entry, isInc ? entry.progress + value : value);
        }
    }

    static void Change(LocalActivityDataNode entry, int progress)
    {
        var type = TypeOf(entry);
        entry.progress = Math.Clamp(progress, 0, GoalOf(type));
        if (type == ELAT_WatchAds)
        {
            // Each change starts a wait of 14400 seconds, which is four hours. The fourth video
            // also sets reward to 1, and by that IsOpen closes the activity.
            entry.NextUsableDateTime = DateText.Write(Global.GetLocalTime().AddSeconds(contWatchAdsActivityInterval));
            if (entry.progress == contWatchAdsActivityLevel)
                entry.reward = 1;
        }
        PlayerRuntimeData.PlayerNeedSave = true;
        PlayerRuntimeData.Save();
    }

    public void SetIncentive(ELocalActType type, int value)
    {
        foreach (var entry in (Entries ?? []).Where(entry => TypeOf(entry) == type))
        {
            entry.reward = value;
            PlayerRuntimeData.Save();
        }
    }

    /// <summary>Counts a won level of any kind. Answers whether it was one more for the day's gifts.</summary>
    public bool CountWin()
    {
        var isOneMore = false;
        for (var type = ELAT_None; type <= ELAT_Drink; type++)
        {
            // A finished day is skipped, so isOneMore stays false from the eleventh win on.
            if (!IsUsableActivity(type) || IsFinishedActivity(type))
                continue;
            UpdateActivityProgress(GetActivityIDFromType(type), 1, true);
            isOneMore |= type == ELAT_DayAct;
        }
        RaiseStreak();
        return isOneMore;
    }

    // The gifts of the day

    public static int BitOf(ELocalDayActReward level) => 1 << ((int)level - 1);

    /// <summary>Won, and not taken yet.</summary>
    public bool IsDayGiftReady(ELocalDayActReward level) =>
        GetIncentive(ELAT_DayAct) is not -1 and var taken && (taken & BitOf(level)) == 0 && GetProgress(ELAT_DayAct) >= (int)level;

    /// <summary>Marks a gift as taken. Whoever calls it grants the goods in the same frame.</summary>
    public bool ClaimDayActReward(ELocalDayActReward level)
    {
        // -1 means that there is no entry to mark, unlike 0, where no gift has been taken yet.
        var taken = GetIncentive(ELAT_DayAct);
        if (taken == -1 || (taken & BitOf(level)) != 0)
            return false;
        SetIncentive(ELAT_DayAct, taken | BitOf(level));
        return mDirty = true;
    }

    // What the wins of a day have earned is the player's, also when midnight was quicker.
    static List<Goods> TakeDayGifts()
    {
        List<Goods> waiting = [];
        foreach (var entry in (Entries ?? []).Where(static entry => entry.Id == activityDayRewardID && IsOver(entry)))
        {
            // Pairs the tiers in rising order with the packages and stops at the shorter list.
            // With progress 6 and reward 2, tier 2 is already taken, tier 5 is paid now and tier
            // 10 was not reached.
            foreach (var (tier, gift) in Enum.GetValues<ELocalDayActReward>().Zip(Activities.getRewardPackage(entry.Id) ?? []))
            {
                if (entry.progress < (int)tier || (entry.reward & BitOf(tier)) != 0)
                    continue;
                entry.reward |= BitOf(tier);
                waiting.AddRange(PackSale.ContentsOf(gift));
            }
        }
        return waiting;
    }

    // The streak

    public bool ActionActivity(ELocalActType type)
    {
        // Find gives 0 when no running activity has this type, and the answer is then false.
        if (PlayerRuntimeData.SaveDataRef is not { } save || Activities.getCurrentUsableActivity().Find(id => Activities.getActivityType(id) == (int)type) is not (not 0 and var found))
            return false;
        var entries = (save.LActData ??= new()).LocalActs;
        if (!entries.Exists(entry => entry.Id == found))
            entries.Add(NewEntry(found));
        if (type == ELAT_Uninterrupt)
            UpdateActivityProgress(found, 1, true);
        return true;
    }

    /// <summary>A won level lengthens a streak that has begun.</summary>
    public void RaiseStreak()
    {
        // At 0 no streak has begun, and a win leaves it so. Beyond 10, Change holds the progress
        // at the goal.
        if (GetUninterruptActivityProgress() > 0)
            UpdateActivityProgress(GetActivityIDFromType(ELAT_Uninterrupt), 1, true);
    }

    public void UsableUniterruptActivity() { }
}
