/*
 * Passes calls about skins to the item with the given id and sells skins for diamonds. BuySkin
 * settles the price and the payment, then GrantSkin unlocks the skin, puts it on if asked, reports
 * it and saves. The static methods take an item that the caller has already found.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Owning, wearing and buying skins.
public partial class YachtItemManager
{
    /// <summary>
    /// The item's own list with its locked entries, not a copy: a change to it changes the record.
    /// </summary>
    public List<int> GetBoughtSkins(int ItemID) => FindYachtItem(ItemID)?.Skins ?? [];
    public bool HasSkinUnlocked(int ItemID) => FindYachtItem(ItemID)?.HasSkinUnlocked() == true;
    public void ReplaceSkin(int ItemID, int Idx) => FindYachtItem(ItemID)?.UseSkin(Idx);
    public void ReplaceOldSkin(int ItemID) => FindYachtItem(ItemID)?.RestSkin();
    public void TouchYachtItem(int itemID, int skinSort) => FindYachtItem(itemID)?.PlaySelectAnima(skinSort);
    public void DisYachtItemAnimation(int itemID, bool isCancel) => FindYachtItem(itemID)?.StopSelectAnima(isCancel);

    /// <summary>By a name such as "bed_2".</summary>
    public bool HaveSameSkin(int ItemID, string SkinName) => int.TryParse(SkinName.Split('_')[^1], out var skin) && FindYachtItem(ItemID)?.Owns(skin) == true;

    /// <summary>
    /// False also when the item is not on this floor.
    /// </summary>
    public bool BuySkin(int TaskID, int ItemID, int Idx, string SkinName, bool IsUpdateNow) =>
        FindYachtItem(ItemID) is { } item && BuySkin(TaskID, item, Idx, Table.GetSkinCost(ItemID, SkinName), IsUpdateNow);

    /// <summary>False when diamonds are missing. Tasks and lessons pay nothing; a skin without a price is not sold.</summary>
    public static bool BuySkin(int taskId, YachtItem item, int skin, int price, bool wear)
    {
        // Nothing is paid or granted here, so true alone does not prove that the skin is owned.
        if (price < 0)
            return true;
        if (IsFree(taskId))
            price = 0;
        // A balance equal to the price is enough, and a price of 0 passes with an empty purse.
        if (PlayerRuntimeData.PlayerDiamons() < price)
            return false;
        // Item and skin travel in one number: skin 2 of item 7001003 gives 28004014.
        PlayerRuntimeData.PlayerDiamons(-price, true, EExpendTargetType.ReplaceDeco, item.ID * 4 + skin, 0);
        Global.BeginJumpNum(RewardType.Diamond);
        GrantSkin(item, skin, price, wear);
        return true;
    }

    public static bool IsFree(int taskId) => taskId > 0 || BeginnerGuideManager.IsTutorialOpening;

    public static void GrantSkin(YachtItem item, int skin, int paid, bool wear)
    {
        // Only a skin that is put on counts for tasks and the tutorial; one that is merely
        // unlocked does not.
        if (wear)
        {
            item.UnlockAndUseSkin(skin);
            CountForTasks();
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.UnlockYachtItem, item.ID);
        }
        else
        {
            item.UnlockSkin(skin);
        }
        DataAnalysis.RecordDecoChanged(item.ID, skin, paid);
        // Saves directly, where this class's own Save only raises a flag.
        PlayerRuntimeData.Save();
    }

    /// <summary>Something on the yacht has changed.</summary>
    public static void CountForTasks()
    {
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_ReplaceNewSkin, 1);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ReplaceSkin, 1);
    }
}
