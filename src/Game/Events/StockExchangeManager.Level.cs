/*
 * Receives the news of a win in a level and does nothing.
 */
namespace Tobrellan.Game.StockExchange;

public partial class StockExchangeManager
{
    public void InGameWin() { }
}
