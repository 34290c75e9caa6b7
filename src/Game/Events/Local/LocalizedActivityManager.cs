using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Begins the weekly events. Whoever asks whether one runs may thereby start this week's.</summary>
public sealed class LocalizedActivityManager : Singleton<LocalizedActivityManager>
{
    const int KeysNeeded = 15;   // of the first city

    public bool CheckActiveDuvedeDeviv() => Check(HubEntries.Burger);
    public bool CheckActiveVezChallenge() => Check(HubEntries.Challenge);
    public bool CheckActiveGreenHouse() => Check(HubEntries.GreenHouse);
    public bool CheckStockExchange() => Check(HubEntries.Stocks);

    /// <summary>Off in tests and pictures, where a panel that opens by itself would be in the way.</summary>
    public static bool BeginsEvents { get; set; }

    bool Check(string button)
    {
        var entry = HubEntries.Of(button);
        if (!BeginsEvents || entry.Week is not { } week || CDManager.Data<LocalActivityInfoTable>().GetActivityInfo(week.Id) is not { flag: not 1 } row)
            return false;
        var start = GetActivityStartTime((DayOfWeek)row.startDate, row.startTime);
        return !(DateText.Read(week.LastEnd()) >= start) && CheckActiveLocalActivity(start, row.timeLength, end =>
        {
            if (entry.Owes is { } owed)
                LateGifts.Pay(owed);
            week.Begin(start, end);
        }, week.Id);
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

    /// <summary>The kitchen of the week that ends then, the same for all players.</summary>
    public static int KitchenOf(DateTime end, List<int> kitchens) => Instance.GetRandomRegion(unchecked((int)end.ToFileTimeUtc()), kitchens);

    /// <summary>The last one of a list never comes.</summary>
    public int GetRandomRegion(int seed, List<int> reginList) => reginList[Rand.New(seed).Int(0, reginList.Count - 1)];
}
