/*
 * Leads a building from its ribbon to its open state in a chain of timed steps. UnlockBuilding
 * gives and saves the prizes, UnlockCompeleted changes the look, UnlockBuildingReward shows the
 * prizes, and UnlockBuildingRewardEnd sends out the levels. CheckTutorialAfterUnlock and
 * OpenLevelPanel then lead the camera to the newest level, and LevelsAnimEnd closes the chain.
 * isAnimPlaying is set and touches are restricted from the first step to the last, so a branch
 * that ends early must still reach LevelsAnimEnd, or the map stays blocked.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// From the scissors on the ribbon to the levels that fly out of the new house.
public partial class CityBuilding
{
    /// <summary>
    /// The name under which this class blocks map touches and movement. Blocking and freeing must
    /// use the same one.
    /// </summary>
    const string Lock = "Building";
    const string Prompts = "Assets/Common/Prefab/Map/";
    const float UnlockDelayTime = 2.2f;
    const float FireworksSeconds = 6;
    const float WideSize = 8.25f;
    const float NormalSize = 9.9f;
    const float CloseSize = 5.5f;
    const int SecondRestaurant = 2;

    public BuildingUnlockAnimHandle? waitUnlockAnimHandle;
    public Button? qusetBtn;

    public void ShowFirstRestauantLoadUnlockAnimHandle() => ShowLoadUnlockAnimHandle(true);

    /// <summary>The ribbon and the scissors before a building that may be opened.</summary>
    public void ShowLoadUnlockAnimHandle(bool isFirstRestrauant)
    {
        // The prompt is made once. While it lives, a further call only plays its animation again.
        if (waitUnlockAnimHandle.Live() is null && buildingImg is not null)
        {
            var template = IsRestaurant || isFirstRestrauant ? "RestaurantUnlock" : "BuildingUnlock";
            waitUnlockAnimHandle = AssetsManager.Load($"{Prompts}{template}.prefab")?.Copy(buildingImg.Object).Get<BuildingUnlockAnimHandle>();
            qusetBtn = waitUnlockAnimHandle?.Child("QusetBG/Quset")?.Get<Button>();
        }
        waitUnlockAnimHandle.Live()?.PlayBuildingCanUnlockAnim(buildingType);
    }

    /// <summary>
    /// Opens it. What it gives and the levels behind it are the player's before the first rocket flies, so that leaving
    /// the map in the middle loses nothing.
    /// </summary>
    public void UnlockBuilding()
    {
        // A second call during the opening would give the bonus items again.
        if (isAnimPlaying)
            return;
        isAnimPlaying = true;
        LetPlayerTouch(false, false);
        Log.Info("[CityBuilding] Unlock building " + Object.Name);
        PlayerRuntimeData.GetBonusItem(UnlockRewardsBoxID);
        PlayerRuntimeData.UnlockNewWatchMaxLevels(-1);
        PlayerRuntimeData.Save();
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_UnlockBuilding, 1);

        waitUnlockAnimHandle.Live()?.PlayFireworks(FireworksSeconds);
        waitUnlockAnimHandle.Live()?.PlayBuildingWaitUnlockAnim(buildingType);
        Jump();
        After(UnlockDelayTime, UnlockCompeleted);
    }

    public void UnlockCompeleted()
    {
        // Must be cleared before ChangeVezPos below, which puts Vez at the restaurant before this
        // one as long as isLock is true.
        isLock = false;
        canUnlock = true;
        Dress();
        Show(unlockGo, true);
        Show(BuildingTip, false);
        if (IsRestaurant)
            RefreshDownloadState();
        waitUnlockAnimHandle.Live()?.StopBuildingUnlockAnim();
        onUnlock.Raise();
        ChangeVezPos(false);
        PlayBuildingAnim();
        UnlockBuildingReward();
    }

    /// <summary>Shows what the opening gave.</summary>
    public void UnlockBuildingReward()
    {
        Log.Info("[CityBuilding] UnlockBuildingReward");
        var prizes = CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(UnlockRewardsBoxID) ?? [];
        // Taps work again so that the prizes can be dismissed, but the map still cannot be moved.
        LetPlayerTouch(true, false);
        if (!Assets.Has("UIWindow/BuildingRewardPanel"))
        {
            // Without the panel the prizes fly from the house, if there is a house, a prize and a
            // place to show them. The next step follows after a second in any case, so the chain
            // does not stop here.
            if (buildingImg is not null && prizes.Count > 0 && World.Tagged("UICanvas")?.Child("Top") is not null)
                AnimationHelp.ShowBonusItemFromTrans(buildingImg.Object, prizes, null);
            After(1, UnlockBuildingRewardEnd);
            return;
        }
        // The panel gets this object and the method's name, and no timer is started on this path:
        // the chain goes on when UnlockBuildingRewardEnd is called back. That method must
        // therefore stay callable by name.
        var told = new UIParam();
        told.SetParam(new Dictionary<string, object?>
        {
            ["bid"] = Id,
            ["btype"] = (int)buildingType,
            ["region"] = PlayerRuntimeData.PlayerMaxRegion(),
            ["ids"] = prizes.ConvertAll(static prize => prize.itemId),
            ["counts"] = prizes.ConvertAll(static prize => prize.param),
            ["callback_obj"] = Object,
            ["callback"] = nameof(UnlockBuildingRewardEnd),
            ["nameId"] = NameId,
        });
        if (MultiPanelCtrl.Instance.IsNeedAddQueue())
            MultiPanelCtrl.Instance.AddOneUncontrolledAutoOpenData("BuildingRewardPanel", told, null, -1);
        else
            UIManager.OpenPanel("BuildingRewardPanel", told);
    }

    /// <summary>The prizes have been seen: the new levels fly out, and the camera steps back to show them.</summary>
    public void UnlockBuildingRewardEnd()
    {
        Log.Info($"[CityBuilding] UnlockBuildingRewardEnd MsManager:{MsManager != null}");
        LetPlayerTouch(false, false);
        if (MsManager.Live() is { } city)
        {
            // Set before the levels are updated, so that the new buttons have this building as
            // their starting point.
            city.CurLevelBtnStartFlyPos = levelBtnFlyPos;
            city.UpdateActivityLevel(unlockLevel, true);
        }
        else
        {
            // Only the flying levels are lost without the map; the steps below still run and free
            // the touches in the end.
            Log.Error("[CityBuilding] MsManager == null");
        }
        var isWide = DifferentDeviceTool.IsIphoneX && !DifferentDeviceTool.IsIpad && !DifferentDeviceTool.IsIphone6;
        CameraHandle.Instance.Live()?.UpdateScreenSize(isWide ? WideSize : NormalSize, 1.5f);
        if (!BeginnerGuideManager.Instance.IsOptTutorialOpen(TriggerType.UnlockBuilding))
            After(1.5, CheckTutorialAfterUnlock);
    }

    public void CheckTutorialAfterUnlock()
    {
        var guide = BeginnerGuideManager.Instance;
        // City and building share one number: building 7 in city 2 gives 207. Ids have to stay
        // below 100, or they would run into the next city's.
        guide.CheckTutorial(TriggerType.UnlockBuilding, Id + cityId * 100, null, OpenLevelPanel);
        // OpenLevelPanel is reached in one of three ways: at once if no tutorial is open, after
        // its end if another one is, or through the callback given above if it is the one for this
        // trigger.
        if (!BeginnerGuideManager.IsTutorialOpening)
            OpenLevelPanel();
        else if (!guide.IsOptTutorialOpen(TriggerType.UnlockBuilding))
            guide.AddToTutorialEndCb(OpenLevelPanel);
    }

    /// <summary>Back to the newest level.</summary>
    public void OpenLevelPanel()
    {
        // MainSceneManager does its idle work only in this state.
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true);
        if (CameraHandle.Instance.Live() is not { } camera)
        {
            LevelsAnimEnd();
            return;
        }
        camera.UpdateScreenSize(CloseSize, 1);
        // False means that the camera does not set out, so no end of a move can be waited for and
        // the last step is taken directly.
        if (camera.MoveToLevel(level, 1.5f))
            camera.AddDisplayFinishedCB(LevelsAnimEnd);
        else
            LevelsAnimEnd();
    }

    public void LevelsAnimEnd()
    {
        if (shopType == SecondRestaurant)
        {
            PlayerRuntimeData.SetAutoOpenRateUs(DremloFile.DmSaveData.RateUsType.TutorComplate, true);
            if (Assets.Has("UIWindow/RateDialog"))
                MultiPanelCtrl.Instance.AddOneUncontrolledAutoOpenData("RateDialog", null, null, -1);
        }
        // With no level to select, the result is 0 or less and no panel opens, but touches are
        // still freed below.
        if (PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false) is > 0 and var level)
            UIManager.CheckOpenLevelPanel(level, false);
        LetPlayerTouch(true, true);
        isAnimPlaying = false;
    }

    // Appearing

    /// <summary>The ship has come: the dust sheet falls, and the ribbon is ready to be cut.</summary>
    public void PlayRestaurantAppearAnim()
    {
        // Keeps UnlockBuilding from starting until the ribbon is there, 0.7 seconds later.
        isAnimPlaying = true;
        isDelayShowAnim = false;
        VoiceManager.PlayBuildingSound(true);
        Jump();
        // The jump takes 0.18 + 0.16 + 0.12 + 0.14 = 0.6 seconds. At 0.25 the house is in its
        // upward stretch, which covers the change of look, and at 0.7 it is at rest for the
        // ribbon.
        After(0.25, Dress);
        After(0.7, () =>
        {
            VoiceManager.PlayUnlockBuildSound(true);
            ShowLoadUnlockAnimHandle(false);
            Show(BuildingTip, false);
            Show(NormalSubGo, true);
            isAnimPlaying = false;
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CanUnlockBuilding, 2, Object);
            LetPlayerTouch(true, true);
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
        });
    }

    public void PlayBuildingAppearAnim() => Jump();

    /// <summary>An open building breathes a little.</summary>
    public void PlayBuildingAnim()
    {
        // Only the shadow is animated, from clear to full in two seconds. A building without one
        // shows nothing here.
        if (shadowImg is null)
            return;
        shadowImg.Object.Shown = true;
        shadowImg.Alpha = 0;
        shadowImg.FadeTo(1, 2);
    }

    /// <summary>Vez stands before the restaurant that the player works on; while that is locked, before the one before it.</summary>
    public void ChangeVezPos(bool isPassAllLevel)
    {
        if (!IsRestaurant || MsManager.Live() is not { Vez: { } vez } city || vez == null)
            return;
        // Vez comes only to the shop the player can select now; isPassAllLevel skips this test.
        if (!isPassAllLevel && PlayerRuntimeData.PlayerCanSelectShopType() != shopType)
            return;
        var isEvent = vez.isActivityType;
        var (girl, other) = (vez.Child("Girl"), vez.Child("Girl_DB"));
        Show(girl, isEvent);
        Show(other, !isEvent);
        // With shop 5 still locked, Vez goes to the spot of shop 4.
        var place = isLock ? city.GetCityBuildingByShopId(shopType - 1) : this;
        if (place.Live()?.Child("UnlockGo/VezPos") is { } spot)
        {
            vez.Object.SetParent(spot, keepWorld: false);
            // Math.Abs makes the turn repeatable: a width of 1.2 becomes -1.2 at a mirrored
            // building however often this runs, where a plain change of sign would flip back at
            // the second call.
            if ((isEvent ? girl : other) is { } figure)
                figure.LocalScale = figure.LocalScale with { X = Math.Abs(figure.LocalScale.X) * (place!.isFx ? -1 : 1) };
        }
        vez.Object.LocalPosition = Vector3.Zero;
    }

    /// <summary>Figures before the building are drawn right above it.</summary>
    public void ResetSortingOrder()
    {
        // The order is taken from the building's own canvas, so it has to be called again when
        // that canvas changes.
        if (Get<Canvas>() is not { } canvas)
            return;
        var figures = new List<Rig>();
        Object.AllBelow(figures, hidden: true);
        foreach (var figure in figures)
            (figure.Layer, figure.Order) = (canvas.Layer, canvas.Order + 1);
    }

    void Jump()
    {
        if (buildingImg is null)
            return;
        var (house, size) = (buildingImg.Object, buildingImg.Object.LocalScale);
        Tweens.Kill(house, true);
        // From a scale of 1 the house goes low and wide (1.08 by 0.92), then tall and narrow (0.94
        // by 1.1), then slightly low again, and ends at the size read above.
        Tweens.Line(this)
            .Then(house.ScaleTo(new Vector3(size.X * 1.08f, size.Y * 0.92f, size.Z), 0.18))
            .Then(house.ScaleTo(new Vector3(size.X * 0.94f, size.Y * 1.1f, size.Z), 0.16))
            .Then(house.ScaleTo(new Vector3(size.X * 1.03f, size.Y * 0.97f, size.Z), 0.12))
            .Then(house.ScaleTo(size, 0.14));
    }

    /// <summary>
    /// The two switches are separate because the middle of the chain needs taps without movement.
    /// The UI follows touch as well, so false also stops the buttons on the screen.
    /// </summary>
    static void LetPlayerTouch(bool touch, bool move)
    {
        TouchEventsManager.SetUICanvaseRaycaster(touch);
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, touch, true);
        TouchEventsManager.SetMoveable(TouchEventsType.Map, Lock, move);
    }
}
