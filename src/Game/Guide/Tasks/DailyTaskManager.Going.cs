/*
 * Leads the player from a daily task to the level, panel or scene where it can be done.
 * GoToTaskTarget notes the type in CurGotoDtType, holds the map and lets SetOut choose a way. A
 * true from SetOut means that a callback waits for the camera and will free the map; on false
 * GoToTaskTarget frees it at once through GotoSucessed. The level and yacht helpers hand the same
 * answer upwards, so a new way may return true only if its arrival releases the hold.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Game.GuildSystem;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.ConfigureTable.EDailyTaskType;
using Action = System.Action;

namespace Tobrellan.Game;

// Taking the player to where a task can be done. The map is held until they are there.
public partial class DailyTaskManager
{
    const string Caller = "DailyTask";
    const int FestivalDeck = 4;

    /// <summary>
    /// Set for the length of a trip. Arrival callbacks read it through IsNeedOpenSlotInYatch, so it
    /// must be set before SetOut and cleared only when the trip is over.
    /// </summary>
    public EDailyTaskType CurGotoDtType;
    public Action? GotoNewCityCb;

    static MainSceneManager? Map => MainSceneManager.Instance.Live();
    static CameraHandle? MapCamera => CameraHandle.Instance.Live();

    /// <summary>
    /// Target and Invalid lead nowhere, so they end the trip before the map is held or the dialog
    /// closed.
    /// </summary>
    public void GoToTaskTarget(EDailyTaskType type)
    {
        CurGotoDtType = type;
        if (type is EDTT_Target or EDTT_Invalid)
        {
            GotoSucessed();
            return;
        }
        LetMapMove(false);
        if (!SetOut(type))
            GotoSucessed();
        UIManager.ClosePanel("DailyTaskDialog");
    }

    /// <summary>
    /// Ends a trip, whether it arrived or never began: frees camera movement, then forgets the type
    /// and the waiting callback.
    /// </summary>
    public void GotoSucessed(bool ok = true)
    {
        LetMapMove(true);
        InitGotoType();
    }

    public void InitGotoType() => (GotoNewCityCb, CurGotoDtType) = (null, EDTT_Invalid);

    public bool IsNeedOpenSlotInYatch() => CurGotoDtType is EDTT_PlaySlot or EDTT_SlotRewardProp;

    /// <summary>
    /// During a tutorial GotoSucessed clears GotoNewCityCb first, so the Invoke below finds null
    /// and does nothing. Otherwise the callback runs and stays set until a trip is ended.
    /// </summary>
    public void CheckDailyTaskGoToInCity()
    {
        if (GotoNewCityCb is not null && BeginnerGuideManager.IsTutorialOpening)
            GotoSucessed();
        GotoNewCityCb?.Invoke();
    }

    static void LetMapMove(bool free)
    {
        TouchEventsManager.SetEventsEnableByGroup(TouchEventsType.CameraMove, Caller, free);
        TouchEventsManager.SetMoveable(TouchEventsType.CameraMove, Caller, free);
    }

    /// <summary>True when the camera is on its way: its arrival ends the trip.</summary>
    bool SetOut(EDailyTaskType type)
    {
        // Order matters here: EDTT_Valentine_ServeCupid also counts as a festival task, so its own
        // case must stand above the IsFestivalTask one, or it would lead to the activity map
        // instead of a level.
        switch (type)
        {
            case EDTT_RecoverHeart or EDTT_PlaySlot or EDTT_ReplaceNewSkin or EDTT_SlotRewardProp or EDTT_SlotMachineWatchAds:
                return GotoYatch();
            case EDTT_CollectKey:
                return OpenKeyLevel();
            case EDTT_CollectTicket:
                return OpenTicketLevel();
            case EDTT_Completed3StarLevel:
                return Open3StarLevel();
            case EDTT_GetGoodTimes:
                return OpenGoalLevel(GoalType.ForLikes);
            case EDTT_Valentine_ServeCupid:
                return CheckFestivalActivityEnableByType(FestivalType.Valentine) && OpenCurMaxLevel();
            case EDTT_Upgrade or EDTT_UpgradeCostGold:
                OpenCurDeviceUpgradePanel();
                return false;
            case EDTT_ExclusiveAds or EDTT_WatchAds:
                WatchAds();
                return false;
            case EDTT_Valentine_YachtItem or EDTT_Easter_YachtItem:
                GotoHome4();
                return false;
            case var _ when IsFestivalTask(type):
                GotoActivityMap((FestivalType)Festival.GetFestivalID(), Festival.GetFestivalMapCityType());
                return false;
            // With full energy the guard fails and the type drops to default, where
            // IsDoneInAnyLevel accepts it and the way leads to a level instead.
            case EDTT_WatchHeartAds when PlayerRuntimeData.PlayerEnergy() < GetPlayerMaxEnergy():
                UIManager.OpenPanel(nameof(EnergyBuyPanel));
                return false;
            case EDTT_SpendDiamond:
                UIManager.OpenPanel("ShopPanel");
                return false;
            case EDTT_InviteFriend or EDTT_AddFriend or EDTT_SendHeartToFriend:
                UIManager.OpenPanel(nameof(FacebookFriendDialog));
                return false;
            case EDTT_PlayStageClearEvent:
                TournamentActivity.Entry.Open();
                return false;
            case EDTT_Guild_RequestHeart or EDTT_Guild_SendHeart or EDTT_Guild_Speaking or EDTT_GridSign:
                GuildManager.Instance.MainPanelOpen(type == EDTT_GridSign ? GuildPanelMark.GuildSign : GuildPanelMark.Default);
                return false;
            // A type that neither has a case nor is listed in IsDoneInAnyLevel gives false:
            // nothing opens and the map is freed.
            default:
                return IsDoneInAnyLevel(type) && OpenCurMaxLevel();
        }
    }

    /// <summary>
    /// The ranges follow the numeric order of EDailyTaskType. A value inserted between two bounds
    /// becomes a level task without any change here.
    /// </summary>
    static bool IsDoneInAnyLevel(EDailyTaskType type) => type
        is EDTT_CollectStar or EDTT_UseProp or EDTT_OrangeJuice or EDTT_LoseCustomer or EDTT_WatchHeartAds
        or EDTT_WinningGoldenHat or EDTT_PlayedLuckyWheel or EDTT_Guild_GetCrown or EDTT_Guild_GetPlate or EDTT_Guild_GetCustomer
        or (>= EDTT_MaxCombo and <= EDTT_CompletedLevel)
        or (>= EDTT_UseCandy and <= EDTT_GetTip)
        or (>= EDTT_UseRevertAllCustomerSatisfaction and <= EDTT_UseDoubleGolds)
        or (>= EDTT_ServeCustomer and <= EDTT_FullSatisfaction)
        or (>= EDTT_NotUsePropAndPassedLevel and <= EDTT_NotAngerAndPassedLaevel)
        or (>= EDTT_Combo3 and <= EDTT_WinningStreak_NotAbandon);

    // Levels

    bool OpenKeyLevel() => OpenLevel(Map?.GetContainsKeyLevel());
    bool OpenTicketLevel() => OpenLevel(Map?.GetContainsTicketLevel());
    bool Open3StarLevel() => OpenLevel(Map?.GetContainsStarLevel(3));
    bool OpenGoalLevel(GoalType goal) => OpenLevel(Map?.GetContainsGoalLevel(goal));

    /// <summary>
    /// Tries three ways and stops at the first that moves the camera: to the first restaurant while
    /// that is locked, to the wanted level, or on to the newest level. A null level becomes -1 and
    /// is left to IsVaildLevel. In an older city CheckNewestCity starts the scene change and the
    /// result is false, so the hold ends at once.
    /// </summary>
    bool OpenLevel(int? level) => CheckFirstRestUnlockCameMove() || IsMoveToLevelSucessed(level ?? -1) || (CheckNewestCity() && OpenCurMaxLevel());

    public bool OpenCurMaxLevel()
    {
        if (CheckFirstRestUnlockCameMove())
            return true;
        NextLevel.Show();
        return false;
    }

    /// <summary>In an older city: false, and off to the globe.</summary>
    public bool CheckNewestCity()
    {
        if (PlayerRuntimeData.PlayerSelectedWorld == PlayerRuntimeData.CanSelectWorld())
            return true;
        Global.JumpSceneAsync(GameWorldMapName, true);
        return false;
    }

    /// <summary>
    /// Without a map the comparison is null == false, which is false, so callers go on to their
    /// next way. On arrival the trip just ends and no level panel opens.
    /// </summary>
    public bool CheckFirstRestUnlockCameMove() => Map?.CheckFirstRestauantUnlocked() == false && OnArrival(MapCamera?.CheckContentMove(1.5f), () => GotoSucessed());

    /// <summary>
    /// False for an invalid level, a missing camera or one that need not move; the level panel then
    /// stays closed, as only the arrival opens it.
    /// </summary>
    public bool IsMoveToLevelSucessed(int level) => PlayerRuntimeData.IsVaildLevel(level) && OnArrival(MapCamera?.MoveToLevel(level, 1), () =>
    {
        UIManager.CheckOpenLevelPanel(level, false);
        GotoSucessed();
    });

    // A camera that has nowhere to go never arrives, and the map would stay held.
    static bool OnArrival(bool? isMoving, Action arrived)
    {
        // A null answer, from a missing camera, counts as not moving. True can only come from a
        // live camera, hence the "!" in the next line.
        if (isMoving == true)
            MapCamera!.AddDisplayFinishedCB(arrived);
        return isMoving == true;
    }

    // Other places

    bool GotoYatch() => PlayerRuntimeData.ShipShopType() != 0 && OnArrival(MapCamera?.MoveToShipBtn(2, 2, false), () =>
    {
        // The map is freed for all yacht tasks, but for the two slot types CurGotoDtType is kept,
        // so that IsNeedOpenSlotInYatch still answers true after the scene change.
        Global.JumpSceneToHome(-1);
        LetMapMove(true);
        if (!IsNeedOpenSlotInYatch())   // then the yacht ends the trip
            GotoSucessed();
    });

    static void OpenCurDeviceUpgradePanel()
    {
        // The panel's name ends in the region id of the highest level open to the player: region 3
        // gives "DeviceUpgradePanel_3". An invalid level opens nothing.
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true);
        if (PlayerRuntimeData.IsVaildLevel(level))
            UIManager.OpenPanel($"DeviceUpgradePanel_{PlayerRuntimeData.GetRegionId(PlayerRuntimeData.PlayerSelectedWorld, level)}");
    }

    // Back to the slip: it may ask for several.
    void WatchAds() => AdOffer.Watch(AdPlacement.RewardedVideoDailyTask, null, () =>
    {
        // Counted before the dialog opens, because CheckDailyTask begins a due new day only while
        // that dialog is closed.
        CheckDailyTask(EDTT_ExclusiveAds, 1);
        UIManager.OpenPanel("DailyTaskDialog");
    });

    void GotoActivityMap(FestivalType festivalType, int cityType)
    {
        // SetOut passes the running festival's own id, so for that call the check comes down to
        // whether the festival is in its normal time.
        if (CheckFestivalActivityEnableByType(festivalType) && Map is not null)
            Global.JumpActivitySceneAsync(cityType, false);
    }

    void GotoHome4()
    {
        // Only one festival id is current at a time, so at most one of the two checks can hold;
        // both lead to the same deck.
        if (CheckFestivalActivityEnableByType(FestivalType.Valentine) || CheckFestivalActivityEnableByType(FestivalType.Easter))
            Global.JumpSceneToHome(FestivalDeck);
    }
}
