using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.StockExchange;

/// <summary>
/// The stock exchange: wins and losses in the levels of one restaurant move the price of its shares. The player sells when he
/// likes; the last stage sells by itself. This file has its time and levels, "Score" the price and its chart.
/// </summary>
public partial class StockExchangeManager : Singleton<StockExchangeManager>
{
    public const int LocalActivityId = 4;   // in the table of weekly events

    public static readonly List<int> RandomReginList = [5, 6, 8, 9, 10, 11, 12, 14, 16, 18, 19, 20, 21, 22, 23, 25, 28, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43];

    /// <summary>The city level that was chosen before the panel opened.</summary>
    public LevelInfo? LevelInfoBeforeOpenPanel;
    public List<LevelInfo> LevelList = [];
    public bool _fristAutoOpenPanel;

    int regionOfLevels;

    /// <summary>A player who has sold and plays no more waits for the next week's.</summary>
    public virtual bool CheckActivityAct()
    {
        var (start, end, now) = (DateText.Read(GetStartTime()), DateText.Read(GetEndTime()), Global.GetServerTimeUtc());
        if (now > start && now <= end)
            return !PlayerRuntimeData.GetStockExchangeActivityEnd();
        return LocalizedActivityManager.Instance.CheckStockExchange();
    }

    public string? GetStartTime() => PlayerRuntimeData.GetStockExchangeStartDate();
    public string? GetEndTime() => PlayerRuntimeData.GetStockExchangeEndDate();
    public TimeSpan GetActivityLeftTime() => (DateText.Read(GetEndTime()) ?? default) - Global.GetServerTimeUtc();
    public int GetReginId() => PlayerRuntimeData.GetStockExchangeRegionID();

    /// <summary>An event that a message brings: "startTime", "endTime" and "reginId".</summary>
    public void DDNAInfoSetInfo(string parametersDic)
    {
        try
        {
            using var message = JsonDocument.Parse(parametersDic);
            var (start, end) = ($"{message.RootElement.GetProperty("startTime")}", $"{message.RootElement.GetProperty("endTime")}");
            var region = int.Parse($"{message.RootElement.GetProperty("reginId")}");
            if (CheckRefreshStockExchangeDataInfo(ActiveMode.DDNA))
                PlayerRuntimeData.CreatNewStockExchangeDataInfo(start, end, region, ActiveMode.DDNA);
        }
        catch (Exception problem) when (problem is JsonException or KeyNotFoundException or FormatException or OverflowException or InvalidOperationException)
        {
            DataAnalysis.RecordLogMessage($"a stock exchange that cannot be read is left out: {problem.Message}");
        }
    }

    /// <summary>One that runs and has a score is never replaced.</summary>
    public bool CheckRefreshStockExchangeDataInfo(ActiveMode mode) =>
        DateText.Read(GetEndTime()) is not { } end || Global.GetServerTimeUtc() > end
            || (mode != PlayerRuntimeData.GetStockExchangeActiveMode() && PlayerRuntimeData.GetStockExchangeNowScore() <= 0);

    // Levels

    public List<LevelInfo> GetLevelList()
    {
        if (LevelList.Count > 0 && regionOfLevels == GetReginId())
            return LevelList;
        regionOfLevels = GetReginId();
        return LevelList = CDManager.Data<StockLevelInfoTable>().GetLevelsByShopType(regionOfLevels) ?? [];
    }

    /// <summary>The next one for every win's worth of score; the last one again and again.</summary>
    public LevelInfo? GetCurrentLevelInfo() =>
        GetLevelList() is { Count: > 0 } levels ? levels[Math.Clamp(PlayerRuntimeData.GetStockExchangeNowScore() / WinScore, 0, levels.Count - 1)] : null;

    // What opens by itself

    public bool CheckIsNeedNotice() => Stages is [.., var last] && PlayerRuntimeData.GetStockExchangeNowScore() >= last.minStageScore;

    /// <summary>Something new to draw or to be sold.</summary>
    public bool HasResults => CheckActivityAct() && (GetWaitDrawList() is { Count: > 0 } || CheckIsNeedNotice());

    /// <summary>Once in a run of the game, and whenever there is something new to draw or to be sold.</summary>
    public bool CheckAutoOpenPanel()
    {
        if (!CheckActivityAct())
            return false;
        if (_fristAutoOpenPanel)
            return HasResults;
        return _fristAutoOpenPanel = true;
    }
}
