/*
 * Runs the opening of a building as a chain of timed steps. UnlockBuilding locks the touches,
 * books the rewards and saves; after the sign's clip UnlockBuildingEnd starts the fireworks, and
 * 2.2 seconds later UnlockCompeleted swaps the locked look for the open one and asks for the
 * reward panel. That panel is given UnlockBuildingRewardEnd to call back, which brings the levels
 * and moves on through CheckTutorialAfterUnlock and OpenLevelPanel to LevelsAnimEnd. There
 * isAnimPlaying and the touches are released, so a step that breaks the chain leaves the map
 * locked.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// From the scissors on the ribbon to the levels that fly out of the new house.
public partial class CityBuilding
{
    /// <summary>
    /// The key under which LetPlayerTouch and EndAppearing both switch the map's touches; they have
    /// to agree on it.
    /// </summary>
    const string Lock = "Building";
    const float UnlockDelayTime = 2.2f;
    /// <summary>
    /// Must exceed UnlockDelayTime: the prompt is marked finished at 2.2 seconds, and only a
    /// StopFireworks that comes later hides it.
    /// </summary>
    const float FireworksSeconds = 6;
    const double FireworksPeriod = 5.8;
    const float WideSize = 8.25f;
    const float NormalSize = 9.9f;
    const float CloseSize = 5.5f;
    const int SecondRestaurant = 2;
    const int ExplorerLesson = 2860;

    List<BonusItem> Prizes => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(UnlockRewardsBoxID) ?? [];

    /// <summary>
    /// Opens it. What it gives and the levels behind it are the player's before the first rocket flies, so that leaving
    /// the map in the middle loses nothing.
    /// </summary>
    public void UnlockBuilding()
    {
        // A second tap during the opening would otherwise give the prizes again.
        if (isAnimPlaying)
            return;
        isAnimPlaying = true;
        LetPlayerTouch(false, false);
        Log.Info("[CityBuilding] Unlock building " + Object.Name);
        PlayerRuntimeData.GetBonusItem(UnlockRewardsBoxID);
        PlayerRuntimeData.UnlockNewWatchMaxLevels(-1);
        RecordFirstOfCity();
        PlayerRuntimeData.Save();
        if (giftAnimHandle.Live() is { } sign)
            sign.PlaySpineAnim(SignLeaving, updateAnim: true, Complete: UnlockBuildingEnd);
        else
            UnlockBuildingEnd();
        // Whole division puts ten levels in a group: levels 20 to 29 all give 3.
        DataAnalysis.RecordRegionUnlocked(
            cityId, PlayerRuntimeData.PlayerCanSelectShopType(), unlockLevel / 10 + 1, PlayerRuntimeData.PlayerGolds(), Global.CurrentPower, PlayerRuntimeData.PlayerDiamons());
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_UnlockBuilding, 1);
    }

    // Only its lesson tells that a city's first restaurant is open. It is on record with the prize, and still given afterwards.
    void RecordFirstOfCity()
    {
        // City and building share one number, here 201 for the first building of city 2.
        // CheckTutorialAfterUnlock builds its number by the same sum.
        if (Id == 1 && CDManager.Data<TutorialInfoTable>().GetIDFromTriggerParameter((int)TriggerType.UnlockBuilding, (cityId * 100) + 1) is > 0 and var lesson)
            PlayerRuntimeData.SaveActivateBeginnerGuide(lesson, 1, false);
    }

    void UnlockBuildingEnd()
    {
        waitUnlockAnimHandle.Live()?.PlayFireworks(FireworksSeconds);
        if (IsRestaurant)
        {
            waitUnlockAnimHandle.Live()?.PlayBuildingWaitUnlockAnim(buildingType);
            CDAnim?.Fire("Open");
        }
        else
        {
            BringSightToLife();
        }
        After(UnlockDelayTime, UnlockCompeleted);
        StartFireworks(sound: 6, rest: 2.15, rise: FireworksPeriod);
    }

    void BringSightToLife()
    {
        buildingUnlockAni?.Shown = true;
        buildingUnlockAni?.GetBelow<IPlaysClips>()?.Play("building", 1);
        // UnlockCompeleted hides lockGo at 2.2 seconds in any case, so a sign without an image
        // goes too.
        lockGo?.Child("QuestPan")?.Get<Image>()?.FadeTo(0, 0.5).OnDone(() => lockGo.Shown = false);
        if (cityId >= 3)
            PlayBuildingAppearAnim();
    }

    // Some sights go on celebrating for good. Seconds until each step comes for the first time.
    void StartFireworks(double sound, double rest, double rise)
    {
        if (unlockGo?.Child("BuildingFireworks") is not { } show)
            return;
        var rockets = new List<Particles>();
        // The rockets are gathered even under hidden objects, since unlockGo is only switched on
        // later, in UnlockCompeleted.
        show.AllBelow(rockets, hidden: true);
        Every(sound, FireworksPeriod, () => show.Get<NearbySound>()?.Play());
        // With the times from UnlockBuildingEnd the rockets stop looping at 2.15, 7.95 and 13.75
        // seconds and start anew at 5.8 and 11.6.
        Every(rest, FireworksPeriod, () =>
        {
            foreach (var rocket in rockets)
                rocket.Loop = false;
        });
        Every(rise, FireworksPeriod, () =>
        {
            foreach (var rocket in rockets)
            {
                rocket.Loop = true;
                rocket.Play();
            }
        });
    }

    public void UnlockCompeleted()
    {
        isLock = false;
        lockGo?.Shown = false;
        ShowBadgeOrDownload();
        unlockGo?.Shown = true;
        BuildingTip?.Shown = false;
        // Only sets a flag: the prompt stays until its rockets end.
        waitUnlockAnimHandle.Live()?.StopBuildingUnlockAnim();
        onUnlock.Raise();
        ChangeVezPos(false);
        // A sight that BringSightToLife has set growing already has its animObj, and
        // PlayBuildingAnim returns at once for it.
        if (cityId != 3)
            PlayBuildingAnim();
        if (!IsRestaurant)
            FadeShadowIn(0);
        UnlockBuildingReward();
    }

    /// <summary>Shows what the opening gave.</summary>
    public void UnlockBuildingReward()
    {
        Log.Info("[CityBuilding] UnlockBuildingReward");
        var told = new UIParam();
        // ids and counts run side by side, one entry for each prize. The callback is passed by
        // name, together with the object to look it up on.
        told.SetParam(new Dictionary<string, object?>
        {
            ["bid"] = Id,
            ["btype"] = (int)buildingType,
            ["region"] = PlayerRuntimeData.PlayerMaxRegion(),
            ["ids"] = Prizes.ConvertAll(static prize => prize.itemId),
            ["counts"] = Prizes.ConvertAll(static prize => prize.param),
            ["callback_obj"] = Object,
            ["callback"] = nameof(UnlockBuildingRewardEnd),
            ["nameId"] = NameId,
        });
        // The panel needs taps, but the map must not be dragged away beneath it.
        LetPlayerTouch(true, false);
        OpenOrQueue("BuildingRewardPanel", told);
    }

    /// <summary>The prizes have been seen: the new levels fly out, and the camera steps back to show them.</summary>
    public void UnlockBuildingRewardEnd()
    {
        Log.Info($"[CityBuilding] UnlockBuildingRewardEnd MsManager:{MsManager != null}");
        LetPlayerTouch(false, false);
        if (MsManager.Live() is { } city)
        {
            // Set before the update, which brings the new levels and so needs their start.
            city.CurLevelBtnStartFlyPos = levelBtnFlyPos;
            city.UpdateActivityLevel(unlockLevel, true);
        }
        else
        {
            Log.Error("[CityBuilding] MsManager == null");
        }
        CameraHandle.Instance.Live()?.UpdateScreenSize(CameraHandle.IsLongScreen ? WideSize : NormalSize, 1.5f);
        // The wait matches the 1.5 seconds of the camera's step back.
        if (!BeginnerGuideManager.Instance.IsOptTutorialOpen(TriggerType.UnlockBuilding))
            After(1.5, CheckTutorialAfterUnlock);
    }

    public void CheckTutorialAfterUnlock()
    {
        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(TriggerType.UnlockBuilding, Id + cityId * 100, null, OpenLevelPanel);
        // With no lesson open the chain goes on at once; after a lesson that is not an Opt one it
        // goes on when that ends. For an Opt one only the callback handed to CheckTutorial is
        // left.
        if (!BeginnerGuideManager.IsTutorialOpening)
            OpenLevelPanel();
        else if (!guide.IsOptTutorialOpen(TriggerType.UnlockBuilding))
            guide.AddToTutorialEndCb(OpenLevelPanel);
    }

    /// <summary>Back to the newest level.</summary>
    public void OpenLevelPanel()
    {
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        var camera = CameraHandle.Instance.Live();
        camera?.UpdateScreenSize(CloseSize, 1);
        // A missing camera counts as a refusal too: no arrival would call back, so the end is
        // called here.
        if (camera?.MoveToLevel(PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true), 1.5f) != true)
        {
            LevelsAnimEnd();
            return;
        }
        Log.Info("[CityBuilding] true");
        camera.AddDisplayFinishedCB(LevelsAnimEnd);
    }

    public void LevelsAnimEnd()
    {
        if (shopType == SecondRestaurant)   // the map asks after the first level there
            PlayerRuntimeData.SetAutoOpenRateUs(DremloFile.DmSaveData.RateUsType.TutorComplate, true);
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false);
        if (level == 11 && PlayerRuntimeData.CanSelectWorld() == 2)
            MainSceneManager.GuideTo(MsManager.Live()?.mActivityDialog.Live()?.GetExplorerObj(), ExplorerLesson);
        else if (PlayerRuntimeData.IsVaildLevel(level))
            UIManager.CheckOpenLevelPanel(level, false);
        LetPlayerTouch(true, true);
        isAnimPlaying = false;
        // Comes last, when the touches are free again, so that a waiting panel can be used.
        MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    // Before all that waits.
    static void OpenOrQueue(string panel, UIParam? told)
    {
        var queue = MultiPanelCtrl.Instance;
        if (!queue.IsNeedAddQueue())
        {
            UIManager.OpenPanel(panel, told);
            return;
        }
        queue.AddOneUncontrolledAutoOpenData(panel, told, null, 0);
        queue.CheckAutoOpenPanel();     // where others only wait, no closing panel would ask for it
    }

    static void LetPlayerTouch(bool touch, bool move)
    {
        TouchEventsManager.SetUICanvaseRaycaster(touch);
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, touch, true);
        TouchEventsManager.SetMoveable(TouchEventsType.Map, Lock, move);
    }
}
