using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using Action = System.Action;

namespace Tobrellan.Game;

// The schedule comes anew with every start. Nothing of the second message is stored: it says how many restaurants are open.
public partial class FestivalActivityData
{
    const int daysToNext = 7;

    public int unlockActivityRestaurantCount = 1;
    public DateTime vipSaleEndTime;
    public int testRestourantUnlockCount, testRestourantVipSaleEndTime;

    bool _blockEventMessage;   // a developer has begun an event by hand

    public void MapInitialzed(string messageStr, bool isUseDebug = false)
    {
        if (_blockEventMessage && !isUseDebug)
            return;
        _blockEventMessage |= isUseDebug;
        ActDebugLog($"festivals came: {messageStr}");
        Take("FestivalMap", messageStr, nameof(MapInitialzed), () =>
        {
            var festival = JsonSerializer.Deserialize<FestivalMapInfo>(messageStr, WireJson.Options) ?? throw new JsonException("it is empty");
            _ = (DateOf(festival.startTime), DateOf(festival.endTime));
            if (!isUseDebug && !CheckNeedCreateNewInfo(festival))
                return;
            CreateNewActivityMapInfo(festival);
            PlayerRuntimeData.SetFestivalTokenGivenByNormalLevel(0, false);
        });
    }

    /// <summary>Another festival or another end replaces the record, with all progress in it.</summary>
    public bool CheckNeedCreateNewInfo(FestivalMapInfo mapInfo) =>
        IsStreet(mapInfo.eventId) && (mapTableInfo is not { } map || map.EventID != mapInfo.eventId || GetFestivalEndTime() != DateOf(mapInfo.endTime));

    public void CreateNewActivityMapInfo(FestivalMapInfo mapInfo)
    {
        ActDebugLog($"event {mapInfo.eventId} is new");
        LateGifts.Pay(Entry.Owes!);
        PlayerRuntimeData.CreateActivityMapInfo(new() { EventID = mapInfo.eventId, StartTime = mapInfo.startTime, EndTime = mapInfo.endTime });
        ClearSpecifiedTutorial();
    }

    /// <summary>Every event map teaches its lessons again.</summary>
    public void ClearSpecifiedTutorial()
    {
        if (CDManager.Data<TutorialInfoTable>()?.GetNeedClearedTutorials(ClearType.GeneralMap) is not { } lessons)
            ActDebugLog("Error : tutorialIds = null !");
        else if (lessons.Count > 0)
            BeginnerGuideManager.Instance.ClearSpecifiedTutorial(lessons);
    }

    public void MapLockInitialzed(string messageStr)
    {
        ActDebugLog($"restaurants that open: {messageStr}");
        Take("FestivalMap", messageStr, nameof(MapLockInitialzed), () =>
        {
            using var message = JsonDocument.Parse(messageStr);
            unlockActivityRestaurantCount = message.RootElement.GetProperty("restaurantUnlockCount").GetInt32();
            vipSaleEndTime = DateOf(message.RootElement.GetProperty("vipSaleEndTime").GetString());
        });
    }

    void Take(string what, string message, string reader, Action work)
    {
        try
        {
            work();
        }
        catch (Exception damage) when (damage is JsonException or FormatException or KeyNotFoundException or InvalidOperationException)
        {
            var complaint = $"{what} is not valid :  {message} {nameof(FestivalActivityData)} {reader}()";
            DataAnalysis.RecordLogMessage(complaint);
            Log.Warn($"{complaint}: {damage.Message}");
        }
    }

    static DateTime DateOf(string? text) => DateText.Read(text) ?? throw new FormatException($"\"{text}\" is no date");

    /// <summary>Without its opening hours a street has only closed doors, except to those who hold a pass.</summary>
    public bool CheckHaveOpenRestaurant() =>
        !IsStreet(GetFestivalID()) || vipSaleEndTime != default || GetAllActivityRestaurantInfo()?.Exists(static restaurant => restaurant.IsVip) == true;

    public double GetVipSaleLeftTime() => (vipSaleEndTime - Global.GetServerTimeUtc()).TotalSeconds;

    // Restaurants open one by one, a week apart. An older one closes again, unless the player has its pass.

    public int GetUnlockRestaurantCount() => unlockActivityRestaurantCount;

    public bool CheckActivityRestaurantUnlock(int restaurantId) =>
        GetActivityVipState(restaurantId) || GetActivityRestaurantIndex(restaurantId) < unlockActivityRestaurantCount;

    public bool CheckActivityRestaurantAllUnlock() =>
        GetAllActivityRestaurantInfo() is { } all && (all.Count == 1 || unlockActivityRestaurantCount >= all.Count);

    public bool CheckActivityRestaurantClose(int restaurantId) =>
        !CheckActivityRestaurantUnlock(restaurantId) || !GetActivityVipState(restaurantId) && !IsPassOnSale(restaurantId);

    /// <summary>For a while the newest restaurant is open to all, and its pass costs less.</summary>
    public bool IsPassOnSale(int restaurantId) =>
        GetActivityRestaurantIndex(restaurantId) + 1 == unlockActivityRestaurantCount && !GetActivityVipState(restaurantId) && GetVipSaleLeftTime() > 0;

    /// <summary>A new week began on the street itself, where no schedule comes in. True when another restaurant has opened.</summary>
    public bool OpenNextInTime()
    {
        var known = unlockActivityRestaurantCount;
        while (vipSaleEndTime != default && GetVipSaleLeftTime() <= 0 && GetFestivalLeftTime() > 0 && !CheckActivityRestaurantAllUnlock())
        {
            unlockActivityRestaurantCount++;
            vipSaleEndTime = vipSaleEndTime.AddDays(daysToNext);
        }
        return unlockActivityRestaurantCount != known;
    }

    public DateTime GetRestaurantUnLockTime(int restaurantId)
    {
        var place = Array.IndexOf([.. GetActivityRestaurantIdArray().Order()], restaurantId);
        return place < 0 || restaurantId == -1 ? default : GetFestivalStartTime().AddDays(daysToNext * place);
    }

    public double GetRestaurantUnlockCountDown(int restaurantId)
    {
        var index = GetActivityRestaurantIndex(restaurantId);
        if (index < unlockActivityRestaurantCount)
            return 0;
        return index == unlockActivityRestaurantCount && vipSaleEndTime != default
            ? GetVipSaleLeftTime()
            : (GetRestaurantUnLockTime(restaurantId) - Global.GetServerTimeUtc()).TotalSeconds;
    }

    // For developers

    /// <summary>Begins any festival at once; the schedule is not heard any more in this run.</summary>
    [DebugCommand("Begin event map 0 to 16")]
    public static void Begin(int festival)
    {
        const int weeks = 4;
        var now = Global.GetServerTimeUtc();
        var message = new FestivalMapInfo { eventId = festival, startTime = DateText.Write(now.AddDays(-1)), endTime = DateText.Write(now.AddDays(daysToNext * weeks)) };
        Instance.MapInitialzed(JsonSerializer.Serialize(message, WireJson.Options), true);
        Instance.vipSaleEndTime = now.AddDays(daysToNext);
    }

    public void SetTestRestourantUnlockCount(int count) => testRestourantUnlockCount = count;
    public void ReduceTestRestourantVipSaleEndTime(int count) => testRestourantVipSaleEndTime = count == -1 ? 0 : testRestourantVipSaleEndTime - count;
    public void UpdateTestRestourantUnlockCount() { }
    public void UpdateTestRestourantVipSaleEndTime() { }
}
