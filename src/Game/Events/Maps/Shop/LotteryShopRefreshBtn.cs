/*
 * Shows the price of a new round, in red when the player can't afford it, and takes the payment.
 * GeneralMapLotteryShop calls RefreshUI when the button appears and TryRefreshUI on the tap, and
 * goes on only if that returns true.
 */
namespace Tobrellan.Game;

/// <summary>Mixes the lottery's boxes anew, for gems.</summary>
public class LotteryShopRefreshBtn : Component
{
    const int CostValue = 150, TextTooPoor = 201123;

    static readonly Color tooDear = Color.Parse("#f32c4d");

    // From the template
    public Image ImgIcon = null!;
    public Label TextCostValue = null!;
    public SceneObject PsNode = null!;

    public int TargetId => GeneralMapExchangeShopDataCtr.Instance.CurrencyID;

    /// <summary>
    /// Exactly 150 is enough; 149 is not.
    /// </summary>
    bool CanPay => PropManager.GetPropCount(TargetId) >= CostValue;

    public void RefreshUI()
    {
        TextCostValue.Text = $"{CostValue}";
        TextCostValue.Tint = CanPay ? Color.White : tooDear;
    }

    public bool TryRefreshUI()
    {
        // The balance is checked first, so nothing is taken when it falls short.
        if (CanPay && PropManager.ConsumptionProps(TargetId, CostValue))
            return true;
        CommonDefine.Common.ShowPopErrorText(LanguageManager.Instance.GetText(TextTooPoor));
        return false;
    }

    public void SetPsState(bool isShow) => PsNode.Shown = isShow;
}
