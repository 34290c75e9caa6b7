/*
 * Shows the goods of a sale before it happens; the panel pays only if Take says yes, while Close
 * alone sells nothing.
 */
namespace Tobrellan.Game;

/// <summary>What the shares bring now.</summary>
public sealed class StockeExchangeSellPanel : InnerDialog
{
    // From the template
    public Button CloseBtn = null!, BackBtn = null!, SellBtn = null!;
    public RewardSlots Content = null!;

    bool isSold;

    public override void OnCreate()
    {
        CloseBtn.Click.Add(Close);
        BackBtn.Click.Add(Close);
    }

    public void Open(List<Goods> rewards)
    {
        isSold = false;
        RewardBubble.Fill(Content, rewards);
        Appear();
    }

    /// <summary>Once for each opening.</summary>
    public bool Take()
    {
        // A second tap while the dialog leaves finds the flag set, so Sell pays once.
        if (isSold)
            return false;
        Close();
        return isSold = true;
    }

    public void Close() => Leave(null);
}
