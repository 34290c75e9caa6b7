/*
 * Offers another run and reports the choice through Answered once the dialog has left. OnPay
 * checks time and diamonds, takes the price, resets the run and closes with a yes; CloseBtn closes
 * with a no.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>After a sale: another run for diamonds, or no more this week.</summary>
public sealed class StockExchangeRePlayPanel : InnerDialog
{
    const int _diamonCost = 45;
    const int TooFew = 300032;

    // From the template
    public Button CloseBtn = null!, PayBtn = null!;
    public Label Price = null!;

    /// <summary>When it has left: whether the player goes on.</summary>
    public Action<bool>? Answered;

    public override void OnCreate()
    {
        CloseBtn.Click.Add(() => Close(isReplay: false));
        PayBtn.Click.Add(OnPay);
        Price.Text = $"{_diamonCost}";
    }

    public void Open()
    {
        // SellNow hands this method to Gift.Show as a callback, so the dialog may be gone by the
        // time it is called.
        if (this.Live() is not null)
            Appear();
    }

    public void OnPay()
    {
        if (CommonDefine.Common.RefuseAfterEnd(StockExchange.StockExchangeManager.Instance.GetActivityLeftTime() > TimeSpan.Zero))
        {
            Close(isReplay: false);
            return;
        }
        if (PlayerRuntimeData.PlayerDiamons() < _diamonCost)
        {
            CommonDefine.Common.ShowPopErrorText(Words.Of(TooFew));
            return;
        }
        // Keeps a second tap from paying again while the dialog leaves; Close turns the button on
        // again after that.
        PayBtn.Usable = false;
        PropManager.ConsumptionProps((int)EProp.EP_PropDiamonds, _diamonCost);
        // Also lifts the end mark that SellNow set, so the event counts as running again.
        StockExchange.StockExchangeManager.Instance.ReSetStockExchangeInfo(rePlay: true);
        Global.BeginJumpNum(RewardType.Diamond);
        Close(isReplay: true);
    }

    public void Close(bool isReplay) => Leave(() =>
    {
        PayBtn.Usable = true;
        Answered?.Invoke(isReplay);
    });
}
