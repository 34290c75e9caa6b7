/*
 * Starts a run and feeds it results through the manager, which leaves them waiting to be drawn.
 */
namespace Tobrellan.Game;

public static partial class WeeklyEventStand
{
    public static int StockResults => StockExchange.StockExchangeManager.Instance.GetWaitDrawList()?.Count ?? 0;

    /// <summary>Each letter is a result: w or l.</summary>
    public static void BeginStockExchange(int region = 5, string results = "")
    {
        PlayerRuntimeData.CreatNewStockExchangeDataInfo(Start, End, region, ActiveMode.Local);
        var exchange = StockExchange.StockExchangeManager.Instance;
        foreach (var result in results)
        {
            // Any letter other than w counts as a loss; from 0, "wwl" goes to 200, 400 and 300.
            if (result == 'w')
                exchange.InGameWin();
            else
                exchange.InGameFail();
        }
    }
}
