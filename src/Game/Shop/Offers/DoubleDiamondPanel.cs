/*
 * Shows the time left, asked anew from DoubleDiamondDataMgr, and leads to the shop through
 * GoToShop.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>How long double diamonds still last, and the way to the shop.</summary>
public class DoubleDiamondPanel : TopPanel
{
    // From the template
    public Button goBtn = null!;
    public Countdown timeText = null!;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        goBtn.Click.Add(GoToShop);
    }

    protected override void Fill() => timeText.Ask(static () => DoubleDiamondDataMgr.Instance.GetLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);

    public void OnlyClose() => Close();

    void GoToShop()
    {
        // Keeps a tap that comes while the panel is not open from leading to the shop.
        if (!IsOpened)
            return;
        // Closes before the network is checked, so the panel goes away even when the error dialog
        // comes instead of the shop.
        Close();
        if (Common.OpenCommNetErrorDialog())
            return;
        VoiceManager.PlayTouch(true);
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_DIAMOND_DOUBLE, "GAME_STORE");
        UIManager.OpenPanel("ShopPanel");
    }
}
