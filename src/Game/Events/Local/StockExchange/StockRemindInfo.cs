namespace Tobrellan.Game;

/// <summary>On the reminder of who gives up a level of the stock exchange: the price would fall to this.</summary>
public sealed class StockRemindInfo : Component
{
    const int Fall = 201412;

    // From the template
    public Label RemindText = null!;

    public override void OnCreate() => RemindText.Text = Words.Of(Fall, StockScore.AfterLoss);
}
