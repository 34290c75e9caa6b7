/*
 * Finds the level to offer next and opens the panel for it. InitShowRestaurantNextLevel tries the
 * wanted restaurant first and then the other unlocked ones, through ShowRestaurantNextLevel, which
 * moves the selection, and ShowNextLevel, which picks the level for whatever is selected. A
 * restaurant whose files are still missing is turned away before its levels are looked at. The
 * true or false that comes back decides whether the search goes on, so a true must mean that the
 * player has been given something or that the search should stop.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Which level the player is offered.
public partial class GeneralMapSceneManagerBase
{
    const int FirstEventCity = 70, Passed = 2, Open = 1;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    /// <summary>
    /// OnFirstFrame calls this after half a second. By then a lesson, a key effect or an unlock
    /// animation may be running, and the level panel must not open over it.
    /// </summary>
    public void WaitLoadFinish()
    {
        Global.IsPauseClickReturenMainCity = false;
        if (!BeginnerGuideManager.IsTutorialOpening && !isPlayVipKeyEffect && !isPlayRestaurantUnlockAnim)
            InitShowRestaurantNextLevel(currentSelectedRestaurantId, false);
    }

    public int InitShowRestaurantNextLevel(bool isAutoOpen) => InitShowRestaurantNextLevel(currentSelectedRestaurantId, isAutoOpen);

    /// <summary>The next level of this restaurant, or else of another open one. Returns whose level it is, or -1.</summary>
    public virtual int InitShowRestaurantNextLevel(int restaurantId, bool isAutoOpen)
    {
        // Missing files end the whole search here with -1, without trying another restaurant.
        // Inside the loop below they only rule out that one restaurant.
        if (CheckGameSceneResIsNeedDownload(restaurantId, false))
            return -1;
        if (ShowRestaurantNextLevel(restaurantId, isAutoOpen, false))
            return restaurantId;
        foreach (var other in restaurantIds)
        {
            if (other == restaurantId || !Festival.CheckActivityRestaurantUnlock(other) || !ShowRestaurantNextLevel(other, isAutoOpen, false))
                continue;
            // The player now gets a level from a restaurant that was not asked for, so the camera
            // goes there with a duration of 0.
            CheckCameraPosWithRestaurantId(other, 0);
            return other;
        }
        return -1;
    }

    /// <summary>Its kitchen is still on its way to this device.</summary>
    public bool CheckGameSceneResIsNeedDownload(int restaurantId, bool isShowDownLoadTipsPanel)
    {
        // There are two reasons to wait, and the missing kitchen comes first. The second counts
        // only when the kitchen is there, something is downloading and the map bundles are absent.
        // The flag decides only whether a panel tells the player; the answer is the same.
        string? notice = null;
        if (!AssetsManager.IsExistGameSceneRes(restaurantId))
            notice = "ManualUpdateDialog";
        else if (AssetUpdateHelper.IsHaveAssetDownloading && !AssetsManager.IsExistActivityMapABs())
            notice = "BackstageUpdateDialog";
        if (notice is not null && isShowDownLoadTipsPanel)
            UIManager.OpenPanel(notice);
        return notice is not null;
    }

    public virtual bool ShowRestaurantNextLevel(int restaurantId, bool isAutoOpen, bool isShowDownLoadTipsPanel)
    {
        if (CheckGameSceneResIsNeedDownload(restaurantId, isShowDownLoadTipsPanel))
            return false;
        // The selection has to move before ShowNextLevel, which reads it and takes no restaurant
        // of its own. It stays moved when no level is found. An id of -1 keeps the present
        // selection.
        if (restaurantId != -1 && restaurantId != currentSelectedRestaurantId)
        {
            currentSelectedRestaurantId = restaurantId;
            Festival.SetActivityLastEnteredRestaurantId(restaurantId);
        }
        if (!ShowNextLevel(isAutoOpen))
            return false;
        cityVipCtrl.Live()?.ShowRestaurantVip(currentSelectedRestaurantId, false);
        return true;
    }

    public virtual bool ShowNextLevel(bool isAutoOpen)
    {
        var restaurant = currentSelectedRestaurantId;
        if (!Festival.CheckActivityRestaurantUnlock(restaurant) || Festival.CheckActivityRestaurantClose(restaurant))
            return false;
        var last = Festival.GetActivityLastEnteredLevel(restaurant);
        var end = Levels.GetActivityRestaurantMaxMainLevel(currentCityID, restaurant);
        // With an end of 40, a last level of 40 that is not passed is offered again, and a last
        // level of 12 goes to the branch below. A passed 40 falls through to the repeats and the
        // levels still open.
        if (last == end && Festival.GetActivityLevelStatus(PlayerRuntimeData.PlayerSelectedWorld, last, restaurant) != Passed)
            return Offer(last, isAutoOpen);
        if (last < end)
        {
            var level = Festival.GetActivityRestaurantPreSelectMaxLevel(restaurant);
            // CheckRateDialog goes before the question, so that a win it has just noted can count
            // on this visit.
            CheckRateDialog();
            var asks = Global.CheckIsCanAutoShowRateUs();
            if (asks)
                UIManager.OpenPanel("RateDialog");
            Offer(level, isAutoOpen);
            if (asks)
                MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear("LevelSelectPanel", false);
            return true;
        }
        if (Festival.GetRepeatLevelCount() >= 1 && Festival.GetActivityRestaurantIsRepeat(restaurant))
            return OfferRepeats(restaurant);
        foreach (var (level, state) in Festival.GetActivityRestaurantLevels(restaurant))
        {
            if (state == Open)
                return Offer(level, isAutoOpen);
        }
        DebugLog($"restaurant {restaurant} has no level left to play");
        return false;
    }

    // On the first visit no level may be open yet.
    static bool Offer(int level, bool isAutoOpen)
    {
        if (level < 1)
            return false;
        PlayerRuntimeData.PlayerSelectedLevel = level;
        UIManager.CheckOpenActivityLevelPanel(level, isAutoOpen);
        return true;
    }

    static bool OfferRepeats(int restaurant)
    {
        MultiPanelCtrl.Instance.OpenWhenFree(Festival.GetRepeatPanelName(-1), new UIParam().SetSingParam("restaurantId", restaurant), Festival.GetActivityMapFolderPath());
        return true;
    }

    public virtual void ShowRepeatLevel(int restaurantId)
    {
        // The random level is stored as the target, so opening this again shows the same level for
        // as long as the stored one is 1 or more.
        var level = Festival.GetActivityTargetLastLevel(restaurantId);
        if (level < 1)
        {
            level = Festival.GetRandomRepeatLevelLvl(PlayerRuntimeData.PlayerSelectedWorld, restaurantId);
            Festival.SetActivityTargetLastLevel(level, restaurantId);
        }
        VoiceManager.PlayTouch(true);
        UIManager.CheckOpenActivityLevelPanel(level, false);
    }

    /// <summary>A won level is a good moment to ask what the player thinks of the game.</summary>
    public void CheckRateDialog()
    {
        if (!GameModeBase.GameWin || PlayerRuntimeData.LevelInfo is not { cityId: >= FirstEventCity } level || Festival.GetLevelStateByRestaurantID(level.lvl, level.region) != Passed)
            return;
        // The index is added to the enum value: index 0 gives GrnaralMapWin1 itself and index 2
        // the value two after it. A negative index means the restaurant is not one of this event,
        // and nothing is set.
        if (Festival.GetActivityRestaurantIndex(level.region) is >= 0 and var index)
            PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.GrnaralMapWin1 + index, false);
    }
}
