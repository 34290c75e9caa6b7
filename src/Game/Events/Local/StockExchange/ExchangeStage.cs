/*
 * Plays a stock exchange run from three earlier results to the sale of the shares and a paid
 * restart. The steps share one saved event and one panel, so their order matters: the chart needs
 * results, the sale needs the panel reopened, and the restart is offered after the sale.
 */
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Game;

/// <summary>The price climbs and falls, the shares are sold, and a new run is paid for.</summary>
public sealed class ExchangeStage : Stage
{
    const int Inn = 16;

    protected override void Play()
    {
        Step("see three results", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            WeeklyEventStand.BeginStockExchange(Inn, "wwl");
            UIManager.OpenPanel("StockExchangePanel");
            Seconds(6.5);
        });
        Step("see the chart follow", () =>
        {
            UIManager.ClosePanel("StockExchangePanel");
            Seconds(1);
            // Five wins and two losses, reported while the panel is closed, so the reopened chart
            // has seven results to catch up with.
            foreach (var result in "wwlwlww")
            {
                if (result == 'w')
                    StockExchangeManager.Instance.InGameWin();
                else
                    StockExchangeManager.Instance.InGameFail();
            }
            UIManager.OpenPanel("StockExchangePanel");
            Seconds(16);
        });
        Step("ask what selling brings", () =>
        {
            Tap("MainPanel/SellBtn");
            Seconds(1);
        });
        Step("sell", () =>
        {
            Tap("SellPanel/Plate/SellBtn");
            RewardsStand.TapAway(Run);
            Seconds(1.5);
        });
        Step("begin again", () =>
        {
            Tap("RePlayPanel/Plate/PayBtn");
            Seconds(1.5);
        });
        // The score is back at 0 while the activity still runs, which tells a new run from an
        // ended event.
        Expect("a new run", () => (PlayerRuntimeData.GetStockExchangeNowScore(), StockExchangeManager.Instance.CheckActivityAct()), (0, true));
    }
}
