/*
 * Joins the chest table with the player's saved record for the selected city, and answers what the
 * button, the panel and its rows ask. ExplorerChestDataInit comes first: it adds a missing record
 * and then loads CityChestData, CityDataInfo and CityChestStateDic. Changes go to
 * PlayerRuntimeData first and reach the loaded fields once that accepts them. In the questions a
 * city id of -1 stands for the selected city.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Chests that the keys of a city fill. Once the player has bought the city's ticket, each can be opened once. The first city has none.</summary>
public partial class ExplorerChestDataMgr : Singleton<ExplorerChestDataMgr>
{
    public const string ExplorerPanelName = "ExplorerChestPanel";

    const int FirstCity = 1, SecondCity = 2, LastCity = 17;
    const int CityNames = 310000;
    const int FewLevels = 10, FewKeys = 11;   // of the second city, while it is the newest

    /// <summary>
    /// The three below describe the city that was selected when GetSaveDataRef last ran. The first
    /// two are null until it has filled them.
    /// </summary>
    public ExplorerChestData? CityChestData;
    public List<ExplorerChestInfo>? CityDataInfo;
    public Dictionary<int, bool> CityChestStateDic = [];
    public Action? hideEnterBtnAction;

    public int CurrentCity => PlayerRuntimeData.PlayerSelectedWorld;

    int OrCurrent(int cityId) => cityId == -1 ? CurrentCity : cityId;

    ExplorerChestInfo? Chest(int boxId) => CityDataInfo?.Find(chest => chest.Id == boxId);

    // The city that is shown

    public void ExplorerChestDataInit()
    {
        if (CheckNeedCreateCityInfo())
            CreateNewExplorerChestInfo();
        GetSaveDataRef();
    }

    /// <summary>
    /// Comparing with != true also covers a missing record and missing Data, so both count as a
    /// city still to be created.
    /// </summary>
    public bool CheckNeedCreateCityInfo() => CurrentCity != FirstCity && PlayerRuntimeData.GetExplorerChestsDataInfo()?.Data?.ContainsKey(CurrentCity) != true;

    public void CreateNewExplorerChestInfo()
    {
        // Starts from the record that exists, so the other cities keep their entries, and TryAdd
        // leaves a city that is already there untouched.
        var record = PlayerRuntimeData.GetExplorerChestsDataInfo() ?? new();
        (record.Data ??= []).TryAdd(CurrentCity, new());
        PlayerRuntimeData.CreateNewExplorerDataInfo(record);
    }

    public void GetSaveDataRef()
    {
        if (PlayerRuntimeData.GetExplorerChestsDataInfo()?.Data is not { } cities)
            return;
        if (cities.TryGetValue(CurrentCity, out var city))
            CityChestData = city;
        CityDataInfo = CDManager.Data<ExplorerChestInfoTable>().ExplorerChestInfo.FindAll(chest => chest.city == CurrentCity);
        // Ids must be unique within a city, since ToDictionary throws on a repeated key. Without a
        // claimed list the chests count as closed.
        CityChestStateDic = CityDataInfo.ToDictionary(static chest => chest.Id, chest => CityChestData?.ClaimedList?.Contains(chest.Id) == true);
    }

    // The hub's button

    public bool ShouldDisplayEnterBtn() => CurrentCity >= SecondCity && ShouldDisplayEnterBtn(false);

    /// <summary>Those who have paid before may come back to an older city for its chests; all others see them in the newest one.</summary>
    public bool ShouldDisplayEnterBtn(bool hasLog)
    {
        // Asked before the data is loaded, so the first city gets no record.
        if (CurrentCity == FirstCity || IsNewInSecondCity())
            return false;
        ExplorerChestDataInit();
        // Players who have not paid leave here; the rule about chests left over is for those who
        // have.
        if (!AdvertisingData.Instance.CheckIsPayingUsers())
            return CurrentCity == PlayerRuntimeData.CanSelectWorld();
        // Shown until the ticket is bought and the chests are used up: with a ticket and three
        // chests, two opened still show the button, three hide it.
        return CityChestData is not { TicksState: true, ClaimedList: var claimed } || (claimed?.Count ?? 0) < GetCurrentCityRewardCount();
    }

    /// <summary>
    /// Both limits must hold: reaching level 11 or holding 11 keys is enough to end this state.
    /// </summary>
    static bool IsNewInSecondCity() => PlayerRuntimeData.CanSelectWorld() == SecondCity
        && PlayerRuntimeData.PlayerCanSelectedMaxLevel(SecondCity, false) <= FewLevels && PlayerRuntimeData.PlayerKeysInCity(SecondCity) < FewKeys;

    public void CheckAndHideEnterButton()
    {
        // Asking loads the city's data again, so the three loaded fields may be replaced by this
        // call.
        if (!ShouldDisplayEnterBtn(false))
            hideEnterBtnAction?.Invoke();
    }

    public void SetHideEnterBtnCallback(Action? callback) => hideEnterBtnAction = callback;

    // Changes

    /// <summary>Marks a chest as opened. Whoever calls it grants the goods in the same frame.</summary>
    public bool SetCurrentCityBoxState(int boxId)
    {
        // The saved state is changed by the last condition, so it is reached only for a loaded
        // city and a chest not yet opened. Callers see to the ticket beforehand, as
        // OnClaimBtnClick does.
        if (CityChestData is not { } city || city.ClaimedList?.Contains(boxId) == true || !PlayerRuntimeData.SetExplorerChestState(CurrentCity, boxId))
            return false;
        (city.ClaimedList ??= []).Add(boxId);
        CityChestStateDic[boxId] = true;
        // Comes after the chest is marked, because the last chest opened can be what hides the
        // button.
        CheckAndHideEnterButton();
        return true;
    }

    public bool SetCurrentCityTicksState(int cityId)
    {
        // The loaded record belongs to the selected city, so it is changed just when the ticket is
        // for that one.
        if (PlayerRuntimeData.SetExplorerChestTicksState(OrCurrent(cityId)) && OrCurrent(cityId) == CurrentCity)
            CityChestData?.TicksState = true;
        return true;
    }

    // Questions

    public int GetCurrentCityLeftKey(int cityId) => PlayerRuntimeData.PlayerKeysInCity(OrCurrent(cityId));
    public bool GetRewardStateById(int boxId) => CityChestStateDic.GetValueOrDefault(boxId);
    /// <summary>
    /// City 2 gives 310002; a city outside 1 to 17 gives -1.
    /// </summary>
    public int GetCityMultiTextId(int cityId) => OrCurrent(cityId) is >= FirstCity and <= LastCity and var city ? CityNames + city : -1;
    public int GetCurrentCityRewardCount() => CityDataInfo?.Count ?? 0;
    public int GetRewardCountByChestId(int boxId) => Chest(boxId)?.ticketReward.Count ?? -1;
    public int GetTotalScoreByRewardId(int boxId) => Chest(boxId)?.score ?? -1;
    public bool GetCurrentCityBoxUnLockState() => CityChestData?.TicksState == true;
    /// <summary>
    /// The first city counts as done because it has no chests. Elsewhere opened chests count only
    /// together with the ticket.
    /// </summary>
    public bool CheckIsGetAllRewardThisCity() => CurrentCity == FirstCity || (GetCurrentCityBoxUnLockState() && (CityChestData?.ClaimedList?.Count ?? 0) == GetCurrentCityRewardCount());

    public void NotifyExplorerRewardState() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_ExplorerChest);

    /// <summary>The first chest that is still closed can be opened, or could be with a ticket.</summary>
    public bool CheckIsNeedNotice()
    {
        if (CityDataInfo is null)
            GetSaveDataRef();
        // Looks at the first closed chest in table order and no further: if it takes 20 keys, 19
        // give no notice and 20 do.
        return CityDataInfo?.Find(chest => CityChestStateDic.TryGetValue(chest.Id, out var isClaimed) && !isClaimed) is { } next && GetCurrentCityLeftKey(-1) >= next.score;
    }
}
