/*
 * Reads and changes the saved records of local events, the places of pets, the cooldowns of ad
 * chests and the last defeat. Several records are put into the save whole by a Create method and
 * then changed field by field, so creation has to come before their setters. Others are made by
 * their getter on first use. Some getters build a copy, while others pass on what Read gives
 * without copying it, so look at the getter before changing its result.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Events that run on the device, the places of the pets, and the last defeat.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// The length of both reward rows in a new calendar. Tick checks against the length of the
    /// saved list, so a changed value only affects calendars created later.
    /// </summary>
    const int ChristmasDays = 24;

    // Duvede Deviv
    public static void CreateNewDuvedeDevivDataInfo(DuvedeDevivData dataInfo) => Write(save => save.DuvedeDevivData = dataInfo);

    /// <summary>A copy: what is done to it stays out of the record.</summary>
    public static DuvedeDevivData? GetDuvedeDevivDataInfo() => Read(save => save.DuvedeDevivData) is not { } data ? null : new()
    {
        ActiveMode = data.ActiveMode,
        EventId = data.EventId,
        StartTime = data.StartTime,
        EndTime = data.EndTime,
        LastAutoOpenDate = data.LastAutoOpenDate,
        AnimState = data.AnimState,
        TotalScore = data.TotalScore,
        ScoreBeforeOpen = data.ScoreBeforeOpen,
        ReceivedList = [.. data.ReceivedList ?? []],
    };

    /// <summary>
    /// Dates are kept as text in the save, and DateText does the conversion.
    /// </summary>
    public static bool SetBQLastAutoOpenDate(DateTime date) => Write(save => save.DuvedeDevivData, data => data.LastAutoOpenDate = DateText.Write(date));
    public static bool SetBQTotalScore(int totalScore) => Write(save => save.DuvedeDevivData, data => data.TotalScore = totalScore);
    /// <summary>
    /// Stored as ScoreBeforeOpen; TotalScore is left alone.
    /// </summary>
    public static bool SetBQLastScore(int lastScore) => Write(save => save.DuvedeDevivData, data => data.ScoreBeforeOpen = lastScore);
    public static bool ResetBQReceivedPoint() => Write(save => save.DuvedeDevivData, data => data.ReceivedList = []);
    public static bool SetBQAnimationState(bool needplay) => Write(save => save.DuvedeDevivData, data => data.AnimState = needplay);

    /// <summary>
    /// The result of AddOnce is dropped, so true says only that the record exists, not that the
    /// point was new.
    /// </summary>
    public static bool SetBQReceivedPoint(int point)
    {
        if (Read(save => save.DuvedeDevivData) is not { } data)
            return false;
        AddOnce(data.ReceivedList ??= [], point);
        return true;
    }

    // Flip card: its manager changes the record and saves
    public static FlipCardPlayerData? GetFlipCardData() => Read(save => save.FlipCardPlayerData ??= new());
    public static void SaveFlipCardData() => Save();

    // Explorer chests, by city
    static ExplorerChestData? ChestsOf(int cityId) => Read(save => save.ExplorerChestsData)?.Data?.GetValueOrDefault(cityId);

    public static void CreateNewExplorerDataInfo(ExplorerChestsData datainfo) => Write(save => save.ExplorerChestsData = datainfo);

    /// <summary>A copy, which its manager changes and hands back.</summary>
    public static ExplorerChestsData? GetExplorerChestsDataInfo()
    {
        // A record without any city is reported as null, just like a missing record.
        if (Read(save => save.ExplorerChestsData)?.Data is not { Count: > 0 } cities)
            return null;
        var copy = new Dictionary<int, ExplorerChestData>();
        // The lists are copied as well as the dictionary. Sharing them would let changes to the
        // copy reach the save before it is handed back. A missing claim list becomes an empty one.
        foreach (var (city, chests) in cities)
            copy[city] = new() { TicksState = chests.TicksState, ClaimedList = [.. chests.ClaimedList ?? []] };
        return new() { Data = copy };
    }

    /// <summary>
    /// A reward can be claimed only in a city whose TicksState is set, so
    /// SetExplorerChestTicksState has to come first. Otherwise this gives false and adds nothing.
    /// </summary>
    public static bool SetExplorerChestState(int cityId, int rewardsId) =>
        ChestsOf(cityId) is { TicksState: true } chests && AddOnce(chests.ClaimedList ??= [], rewardsId);

    public static bool SetExplorerChestTicksState(int cityId) => Write(_ => ChestsOf(cityId), chests => chests.TicksState = true);

    // Events whose notice was shown, by name
    public static ActivityItem? GetActivityItemInfo(string actName)
    {
        // The pattern matches only when a save is loaded and lacks the record, so this getter may
        // write. CreateNewActivityData relies on the record being there and does not make it.
        if (SaveDataRef is { ActivitysData: null })
            Write(save => save.ActivitysData = new());
        return Read(save => save.ActivitysData)?.Data.GetValueOrDefault(actName);
    }

    /// <summary>
    /// An entry with the same name is replaced.
    /// </summary>
    public static bool CreateNewActivityData(int eventId, string actName, string endTime) =>
        Write(save => save.ActivitysData, events => events.Data[actName] = new() { ActEventID = eventId, ActEndTime = endTime });

    /// <summary>
    /// Changes an entry that exists already and adds none for an unknown name, unlike
    /// CreateNewActivityData.
    /// </summary>
    public static bool SetActivityNewData(int eventId, string actName, string endTime) =>
        Write(save => save.ActivitysData?.Data.GetValueOrDefault(actName), item => (item.ActEventID, item.ActEndTime) = (eventId, endTime));

    // Restaurant challenge
    public static void CreateNewChallengeData(RestaurantChallengeData dataInfo) => Write(save => save.RestaurantChallengeData = dataInfo);
    public static RestaurantChallengeData? GetLocalChallengeData() => Read(save => save.RestaurantChallengeData);
    public static string? GetLocalChallengeEndTime() => GetLocalChallengeData()?.EndTime;
    /// <summary>
    /// Sets the record as given, even to a lower value, while SetChallengeProgress only lets it
    /// rise.
    /// </summary>
    public static bool SetChallengeHistory(int progress) => Write(save => save.RestaurantChallengeData, challenge => challenge.HistoryRecord = progress);
    public static bool SetChallengeFinalReward(bool state) => Write(save => save.RestaurantChallengeData, challenge => challenge.FinalReward = state);

    public static bool SetChallengeProgress(int progress) => Write(save => save.RestaurantChallengeData, challenge =>
    {
        // The record keeps the best progress. With a record of 7, progress 5 leaves the record at
        // 7, and progress 9 raises it to 9.
        challenge.HistoryRecord = Math.Max(challenge.HistoryRecord, progress);
        challenge.Progress = progress;
    });

    /// <summary>
    /// Counts the calls for each level: a level not yet in the dictionary starts from 0, so the
    /// first call stores 1 and the second 2.
    /// </summary>
    public static bool SetChallengeCheckPoint(int lvlId) =>
        Write(save => save.RestaurantChallengeData?.CheckPointState, taken => taken[lvlId] = taken.GetValueOrDefault(lvlId) + 1);

    // Christmas calendar: two rows of days, a ticket for each
    public static void CreatNewChristmasSignDataInfo(string signStartTime, string startTime, string endTime) => WriteLater(save => save.ChristmasSignData = new()
    {
        ChristmasSignIsGetReward1 = [.. new bool[ChristmasDays]],
        ChristmasSignIsGetReward2 = [.. new bool[ChristmasDays]],
        ChristmasSignIsBuy = [false, false],
        ChristmasSignStartDate = signStartTime,
        ChristmasActivityStartDate = startTime,
        ChristmasActivityEndDate = endTime,
    });

    /// <summary>
    /// A new calendar is due when there is none, when its start date gives no date, or when that
    /// date lies before the new start. An equal start keeps the calendar.
    /// </summary>
    public static bool CheckRefreshChristmasSignDataInfo(DateTime newStartTime) =>
        DateText.Read(Read(save => save.ChristmasSignData)?.ChristmasSignStartDate) is not { } start || start < newStartTime;

    /// <summary>
    /// Group 1 is the first row, and every other number means the second. The index counts days
    /// from 0.
    /// </summary>
    public static void GetChristmasSignReward(int groupIndex, int index) =>
        Tick(Read(save => groupIndex == 1 ? save.ChristmasSignData?.ChristmasSignIsGetReward1 : save.ChristmasSignData?.ChristmasSignIsGetReward2), index);

    /// <summary>
    /// Here groupIndex is a position in the list of two tickets, counted from 0.
    /// </summary>
    public static void BuyChristmasSignTicket(int groupIndex) => Tick(Read(save => save.ChristmasSignData)?.ChristmasSignIsBuy, groupIndex);

    /// <summary>
    /// A position outside the list counts as not bought.
    /// </summary>
    public static bool CheckChristmasSignTicketStatus(int groupIndex) =>
        Read(save => save.ChristmasSignData)?.ChristmasSignIsBuy?.ElementAtOrDefault(groupIndex) == true;

    /// <summary>
    /// Shared by rewards and tickets. A missing list or an index outside it changes nothing and
    /// saves nothing; otherwise the box is ticked in the list it was given, and the save follows at
    /// once.
    /// </summary>
    static void Tick(List<bool>? boxes, int index)
    {
        if (boxes is null || index < 0 || index >= boxes.Count)
            return;
        boxes[index] = true;
        Save();
    }

    // Greenhouse
    static GreenHouseData? GreenHouse => Read(save => save.GreenHouseData);

    /// <summary>
    /// Replaces the whole record, so the scores and chests of an earlier event are gone.
    /// </summary>
    public static void CreatNewGreenHouseDataInfo(string startTime, string endTime, ActiveMode activeMode) => WriteLater(save =>
        save.GreenHouseData = new() { ActivityStartDate = startTime, ActivityEndDate = endTime, TreasureChestIds = [], ActiveMode = activeMode });

    public static bool CheckGreenHouseSaveData() => GreenHouse is not null;
    public static string? GetGreenHouseStartDate() => GreenHouse?.ActivityStartDate;
    public static string? GetGreenHouseEndDate() => GreenHouse?.ActivityEndDate;
    /// <summary>
    /// The value -1 means that there is no record, which keeps that apart from a score of 0.
    /// </summary>
    public static int GetGreenHouseScoreBeforeOpen() => GreenHouse?.ScoreBeforeOpen ?? -1;
    public static int GetGreenHouseTotalScore() => GreenHouse?.TotalScore ?? -1;
    public static List<int>? GetGreenHouseTreasureChestIds() => GreenHouse?.TreasureChestIds;
    public static ActiveMode GetGreenHousActiveMode() => GreenHouse?.ActiveMode ?? ActiveMode.UnKnow;
    public static void SetGreenHouseStartDate(string newDate) => Write(_ => GreenHouse, house => house.ActivityStartDate = newDate);
    public static void SetGreenHouseEndDate(string newDate) => Write(_ => GreenHouse, house => house.ActivityEndDate = newDate);
    public static void SetGreenHouseScoreBeforeOpen(int newScore) => Write(_ => GreenHouse, house => house.ScoreBeforeOpen = newScore);
    public static void SetGreenHouseTotalScore(int newScore) => Write(_ => GreenHouse, house => house.TotalScore = newScore);

    /// <summary>
    /// Ids are added without a check, so the same id can be in the list more than once.
    /// </summary>
    public static void AddGreenHouseTreasureChestId(int treasureChestId) =>
        Write(_ => GreenHouse, house => (house.TreasureChestIds ??= []).Add(treasureChestId));

    /// <summary>
    /// Empties the existing list instead of replacing it, so a caller that still holds the result
    /// of GetGreenHouseTreasureChestIds sees it emptied too.
    /// </summary>
    public static void ClearGreenHouseTreasureChestIds() => Write(_ => GreenHouse, house => house.TreasureChestIds?.Clear());

    // Pets
    public static HomePetData? GetLocalHomePetData()
    {
        // Creates the record on the first request, but only when a save is loaded.
        if (SaveDataRef is { HomePetData: null })
            Write(save => save.HomePetData = new());
        return Read(save => save.HomePetData);
    }

    public static bool SetPetAtPos(int pos, int petId)
    {
        Log.Info($"Pet {petId} moves to place {pos}");
        // A pet already at this place is replaced, and the other places are left as they are.
        return Write(save => save.HomePetData, pets => pets.HomePetDic[pos] = petId);
    }

    // Chests for ads: 1 is the normal one, 2 the special one
    public static string? GetAdsGiftCoolDown(int groupId) => Read(save => groupId switch
    {
        1 => save.AdsChestNorCoolDown,
        2 => save.AdsChestSpecCoolDown,
        _ => null,
    });

    /// <summary>
    /// Groups other than 1 and 2 give false and write nothing, matching the null that
    /// GetAdsGiftCoolDown returns for them.
    /// </summary>
    public static bool SetAdsGiftCoolDown(string coolDown, int groupId) => groupId switch
    {
        1 => Write(save => save.AdsChestNorCoolDown = coolDown),
        2 => Write(save => save.AdsChestSpecCoolDown = coolDown),
        _ => false,
    };

    // The last defeat
    public static int PlayerLastFailedLevel() => Read(save => save.LastFailedLevel, -1);
    public static void SetPlayerLastFailedLevel(int levelId) => Write(save => save.LastFailedLevel = levelId);
}
