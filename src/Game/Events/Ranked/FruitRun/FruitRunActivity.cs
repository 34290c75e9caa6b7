/*
 * Keeps the state of the current run and decides when to load it, ask the server for it, or drop
 * it. ActLocalInit takes the run from the saved info; CheckServerInfo asks for a whole event or
 * only for the player's group. ClearActTempData empties the fields and lowers both init flags, so
 * that loading can begin again. The phase itself comes from CurrentStatus, which reads the same
 * fields.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>The fruit run: a race of seven in which the combos of won levels are metres. The player joins it by choosing a fruit.</summary>
public partial class FruitRunActivity : Singleton<FruitRunActivity>, IEventActivity
{
    public const string FRUITRUN_EVENT_NAME = TobrellanApi.RankingEvents.FruitRun;
    public const int MAX_PLAYER_COUNT = 7;
    public const float TRACK_MOVE_SPEED_SCALE = 1.5f;

    const string Panel = "FruitRunPanel";
    const int SeventhLevel = 10010071;

    public bool HavenLocalInit, HavenServerInit;
    public bool isShowedIntroductionPanel;
    public int minKeysToShow = 21, minKeysToJoin = 21;
    /// <summary>
    /// Null while no button is registered; RefreshFruitRunEnterBtnState then does nothing.
    /// </summary>
    public Action? refreshFruitRunEnterBtn;

    public ActivityEventType eventType { get; } = ActivityEventType.fruitrun;
    /// <summary>
    /// -1 until a run is loaded, and again after ClearActTempData.
    /// </summary>
    public int eventId { get; private set; } = -1;
    public string? SelfPlayFabID => Global.FBPFmanager.GetLocalPlayFabID();

    public int GetPlayerMaxCount() => MAX_PLAYER_COUNT;
    public float GetBackgroundSpeedScale() => TRACK_MOVE_SPEED_SCALE;
    public string GetActivityName() => "FruitRun";
    public FruitRunActivityInfo? GetLocalActivityInfo() => PlayerRuntimeData.GetFruitInfo();
    public bool IsHaveCharacterId() => GetLocalActivityInfo() is { characterId: not -1 };

    // As the other ranked events

    public void ActLocalInit()
    {
        if (HavenLocalInit)
            return;
        // Without saved info HavenLocalInit stays false, so the next call tries again.
        if (GetLocalActivityInfo() is not { } info)
        {
            ClearActTempData();
            return;
        }
        eventId = info.eventId;
        // Has to come before CheckActivityStatus, which judges by these times.
        ReadTimes(info);
        CheckActivityStatus();
        HavenLocalInit = true;
    }

    public void CheckServerInfo()
    {
        if (!CheckNetwork.Check() || !UserLogin.Instance.IsPlayFabLoggedIn)
            return;
        // A game may run for days: when this run is over, the next one is asked for.
        if (HavenServerInit && !(GetEndtimeRemainTime() < 1 && GetActivityStatus() == FruitRunActivityStatus.None))
            GetEventUserData(false, null, null, false);
        else
            SeverInitGetEventData();
    }

    public bool CheckIfHaveQualificationConnectSever() => PlayerRuntimeData.CheckHavePassedLevelByLevelUID(SeventhLevel);

    public void ClearActLocalSaveData()
    {
        ClearActTempData();
        CreatNewFruitRunInfo();
    }

    public void RefreshSeverData() { }
    public void CheckIfNeedAutoShowPanel() { }

    /// <summary>
    /// Leaves the saved info, the key limits and the button's callback as they are.
    /// </summary>
    public void ClearActTempData()
    {
        HavenLocalInit = HavenServerInit = isShowedIntroductionPanel = false;
        eventId = -1;
        // Set directly, because CheckActivityStatus would judge by the saved info, which is still
        // there.
        EActivityStatus = FruitRunActivityStatus.None;
        startTime = endTime = settlementTime = receivedTime = default;
        settlementDuration = default;
        serverEventStatus = null;
        (activeTempRewardsList, userRewardsList) = (null, null);
        playerDataList = [];
        previousPlayerDataTempList = [];
        RefreshCityMapActIconBtn();
    }

    // Keys
    public bool CheckIfIsQualifiedToJoin() => PlayerRuntimeData.PlayerAllKeys() >= minKeysToJoin;
    public bool CheckIfIsQualifiedToShow() => PlayerRuntimeData.PlayerAllKeys() >= minKeysToShow;
    /// <summary>
    /// Both limits must be met, so the higher one decides: with 21 to join and 15 to show, 20 keys
    /// are too few.
    /// </summary>
    public bool CheckIsQualified() => CheckIfIsQualifiedToJoin() && CheckIfIsQualifiedToShow();

    // The button on the map
    public void SetRefreshFruitRunEnterBtn(Action? refresh) => refreshFruitRunEnterBtn = refresh;
    public void RefreshFruitRunEnterBtnState() => refreshFruitRunEnterBtn?.Invoke();

    public void RefreshCityMapActIconBtn()
    {
        if (UIManager.CheckPanelOpeningByName("ActivityPanelNew"))
            UIManager.GetPanelByName<ActivityPanelNew>("ActivityPanelNew").Live()?.RefreshInfo();
    }
}
