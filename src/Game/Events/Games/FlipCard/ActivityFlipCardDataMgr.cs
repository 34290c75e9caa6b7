using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Flip cards: guests of the winter festival leave coins, and coins turn over cards that hide prizes.</summary>
public partial class ActivityFlipCardDataMgr : Singleton<ActivityFlipCardDataMgr>
{
    public const int CoinId = 102101;
    public const string EVENT_KEY = "activityFlipCardEvent";

    /// <summary>The panel has not yet opened by itself in this run.</summary>
    public bool showFlipCardNotice = true;

    static ActivityFlipCardInfoTable Table => CDManager.Data<ActivityFlipCardInfoTable>();
    static DateTime Now => Global.GetServerTimeUtc();

    /// <summary>The record. Without a save there is none.</summary>
    public FlipCardPlayerData? data => PlayerRuntimeData.GetFlipCardData();

    DateTime? StartDate => DateText.Read(data?.startDate);
    DateTime? EndDate => DateText.Read(data?.endDate);

    // Its time

    public bool CheckHasFlipCardMessage(Dictionary<string, object> gameParameters)
    {
        if (!gameParameters.TryGetValue(EVENT_KEY, out var message))
            return false;
        ParsingMessage($"{message}");
        return true;
    }

    /// <summary>A new event brings the coins for the first card. Nothing changes while one is known.</summary>
    public void ParsingMessage(string messageStr)
    {
        try
        {
            var message = RemoteValue.Parse(messageStr);
            var (start, end) = (message.Date("startDate"), message.Date("endDate"));
            if (data is { } record && !(Now <= EndDate))
                Begin(record, start, end);
            NotifyPanelNew();
        }
        catch (JsonException problem)
        {
            DataAnalysis.RecordLogMessage($"The flip cards' event is not valid: {messageStr} ({problem.Message})");
        }
    }

    // The dates of an event that is over stay in the record, so that the same one never gives its coins twice.
    void Begin(FlipCardPlayerData record, DateTime start, DateTime end)
    {
        var isNew = record.startDate != DateText.Write(start);
        (record.startDate, record.endDate) = (DateText.Write(start), DateText.Write(end));
        if (isNew)
        {
            (record.poolList, record.openDict, record.lastDate) = ([], [], "");
            record.diamRefreshCount = record.videoLookCount = record.videoRefreshCount = 0;
            if (CheckFlipCardState())
                PropManager.AddProp(CoinId, GetCoinSpendCount(), false);
        }
        PlayerRuntimeData.SaveFlipCardData();
    }

    public bool CheckFlipCardState() => StartDate <= Now && Now <= EndDate;
    public double GetLeftTime() => CheckFlipCardState() ? (EndDate!.Value - Now).TotalSeconds : 0;
    public bool CheckShowFlipCardPanel() => showFlipCardNotice && CheckFlipCardState();
    public void NotifyPanelNew() => ActivityPanelNew.OnMap?.RefreshFlipCardButton();

    /// <summary>Every day new deals begin with their first price.</summary>
    public void RefreshLastDate()
    {
        if (!CheckFlipCardState() || data is not { } record || Now.Date <= DateText.Read(record.lastDate)?.Date)
            return;
        record.lastDate = DateText.Write(Now);
        record.diamRefreshCount = record.videoLookCount = record.videoRefreshCount = 0;
        PlayerRuntimeData.SaveFlipCardData();
    }

    // Coins that guests leave in a level

    public int LevelIngot;   // paid by guests

    int LevelOutIngot, LevelMaxIngot, unshownIngots;

    public void ResetLevelIngot()
    {
        LevelIngot = LevelOutIngot = 0;
        LevelMaxIngot = Table.GetCityLevelMaxIngot(PlayerRuntimeData.PlayerSelectedWorld - 1);
    }

    /// <summary>Whether the next guest carries one.</summary>
    public bool CheckShowGiftCoin()
    {
        if (PlayerRuntimeData.PlayerSelectedWorld != FestivalActivityData.GeneralMapCityIdMask || LevelOutIngot >= LevelMaxIngot || !CheckFlipCardState()
            || Rand.Int(0, 100) >= Table.GetShowCoinPercent())
            return false;
        LevelOutIngot++;
        return true;
    }

    public void RewardLevelIngot() => LevelIngot++;

    /// <summary>Only a won level pays them.</summary>
    public void PayLevelIngots()
    {
        PropManager.AddProp(CoinId, LevelIngot, false);
        unshownIngots += LevelIngot;
    }

    /// <summary>What the hub has not told yet.</summary>
    public int TakeUnshownIngots()
    {
        var count = unshownIngots;
        unshownIngots = 0;
        return count;
    }

    /// <summary>
    /// For trying things: an event that ends in so many days and seconds, with so many coins; its prices were reset some days ago.
    /// Below 0 days there is none, without coins no table.
    /// </summary>
    public void QASetData(int day, int sec, int last, int coin)
    {
        if (data is not { } record)
            return;
        var end = Now.AddDays(day).AddSeconds(Math.Clamp(sec, 0, 86400));
        (record.startDate, record.endDate) = day < 0 ? ("", "") : (DateText.Write(end.AddDays(-7)), DateText.Write(end));
        record.lastDate = last < 0 ? "" : DateText.Write(Now.AddDays(-last));
        if (coin < 1)
            (record.poolList, record.openDict) = ([], []);
        PropManager.AddProp(CoinId, Math.Max(0, coin) - GetUserCoinCount(), false);
        record.diamRefreshCount = record.videoLookCount = record.videoRefreshCount = 0;
        PlayerRuntimeData.SaveFlipCardData();
        UIManager.ClosePanel("ActivityFlipCardPanel");
        NotifyPanelNew();
    }

    [DebugCommand("Flip cards: begin, with 300 coins")]
    public static void Begin()
    {
        if (Instance.data is not { } record)
            return;
        Instance.Begin(record, Now.AddMinutes(-1), Now.AddDays(7));
        PropManager.AddProp(CoinId, 300, false);
        Instance.NotifyPanelNew();
    }
}
