using Tobrellan.Game.StockExchange;

namespace Tobrellan.Game;

/// <summary>What a level of the stock exchange would make of the player's score.</summary>
static class StockScore
{
    static int Now => StockExchangeManager.Instance.GetLastPoint()?.PointScore ?? 0;

    public static int AfterWin => Now + 200;
    public static int AfterLoss => Math.Max(0, Now - 100);
}
