using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Game;

/// <summary>Begins the weekly events. Whoever asks whether one runs may thereby start this week's.</summary>
public sealed class LocalizedActivityManager : Singleton<LocalizedActivityManager>
{
    const int KeysNeeded = 15;   // of the first city
    const int Challenge = 2, GreenHouse = 3;

    public bool CheckActiveDuvedeDeviv() =>
        Check(DuvedeDevivDataMgr.ACTIVITY_ID, PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EndTime, static (_, end) => DuvedeDevivDataMgr.Instance.CreateNewActivityInfo(end));

    public bool CheckActiveVezChallenge() =>
        Check(Challenge, PlayerRuntimeData.GetLocalChallengeEndTime(), (_, end) =>
            RestaurantChallengeActivity.Instance.CreateNewActivityInfo(GetRandomRegion(SeedOf(end), RestaurantChallengeActivity.ENABLED_REGION_LIST), DateText.Write(end)));

    public bool CheckActiveGreenHouse() =>
        Check(GreenHouse, PlayerRuntimeData.GetGreenHouseEndDate(), static (start, end) =>
            PlayerRuntimeData.CreatNewGreenHouseDataInfo(DateText.Write(start), DateText.Write(end), ActiveMode.Local));

    public bool CheckStockExchange() =>
        Check(StockExchangeManager.LocalActivityId, PlayerRuntimeData.GetStockExchangeEndDate(), (start, end) =>
            PlayerRuntimeData.CreatNewStockExchangeDataInfo(DateText.Write(start), DateText.Write(end), GetRandomRegion(SeedOf(end), StockExchangeManager.RandomReginList), ActiveMode.Local));

    /// <summary>Off in tests and pictures, where a panel that opens by itself would be in the way.</summary>
    public static bool BeginsEvents { get; set; }

    bool Check(int id, string? lastEnd, Action<DateTime, DateTime> create)
    {
        if (!BeginsEvents || CDManager.Data<LocalActivityInfoTable>().GetActivityInfo(id) is not { flag: not 1 } row)
            return false;
        var start = GetActivityStartTime((DayOfWeek)row.startDate, row.startTime);
        return !(DateText.Read(lastEnd) >= start) && CheckActiveLocalActivity(start, row.timeLength, end => create(start, end), id);
    }

    /// <summary>The latest such day up to today. On the day itself the hour may still be ahead.</summary>
    public DateTime GetActivityStartTime(DayOfWeek startWeek, int startHour)
    {
        var today = Global.GetServerTimeUtc().Date;
        return today.AddDays(-(((int)today.DayOfWeek - (int)startWeek + 7) % 7)).AddHours(startHour);
    }

    /// <summary>The length is "hours" or "hours:minutes".</summary>
    public DateTime GetActivityEndTime(DateTime startDate, string holdTimeStr)
    {
        var parts = Array.ConvertAll(holdTimeStr.Split(':'), int.Parse);
        return startDate.AddHours(parts[0]).AddMinutes(parts.Length > 1 ? parts[1] : 0);
    }

    public bool CheckActiveLocalActivity(DateTime startDate, string holdTimeStr, Action<DateTime> createSaveCB, int id)
    {
        var now = Global.GetServerTimeUtc();
        if (PlayerRuntimeData.PlayerKeysInCity(1) < KeysNeeded || now < startDate)
            return false;
        DateTime end;
        try
        {
            end = GetActivityEndTime(startDate, holdTimeStr);
        }
        catch (Exception problem) when (problem is FormatException or OverflowException or ArgumentOutOfRangeException)
        {
            Log.Warn($"the weekly event {id} cannot last \"{holdTimeStr}\"");
            return false;
        }
        if (end < now)
            return false;
        createSaveCB(end);
        return true;
    }

    /// <summary>The same for all who play in this week. The last one of a list never comes.</summary>
    public int GetRandomRegion(int seed, List<int> reginList) => reginList[Rand.New(seed).Int(0, reginList.Count - 1)];

    static int SeedOf(DateTime end) => unchecked((int)end.ToFileTimeUtc());
}
