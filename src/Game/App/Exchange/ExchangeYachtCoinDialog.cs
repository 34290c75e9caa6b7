/*
 * Sells the missing part of a price for diamonds. Fill reads the item, the price and a callback
 * from the opening parameters, works out the diamonds and shows them. A click on the buy button
 * then either pays, runs the callback and closes, or leads to the shop if the diamonds are too
 * few.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Makes up with diamonds for what the player lacks of an item.</summary>
public class ExchangeYachtCoinDialog : TopPanel
{
    public const double ExchangeRatio = 2.5;

    // From the template
    public Image costIconImg = null!;
    public Label yachtCoinText = null!, costDiamondValueText = null!;
    public Button EnterBuyBtn = null!;

    public int costItemID, ownValue, costValue, costDiamondValue;

    Action? callback;

    /// <summary>
    /// Read afresh each time, so the click judges the diamonds of that moment and not those at
    /// opening.
    /// </summary>
    bool CanPay => PlayerRuntimeData.PlayerDiamons() >= costDiamondValue;

    public override void Init()
    {
        base.Init();
        EnterBuyBtn.Click.Add(ExchangeCoin);
    }

    protected override void Fill()
    {
        InitData();
        InitUI();
    }

    void InitData()
    {
        // A parameter that is absent leaves the earlier value in place, and so it is with the
        // price and the callback.
        costItemID = mParam?.GetParam("CostItemID") as int? ?? costItemID;
        costValue = mParam?.GetParam("CostValue") as int? ?? costValue;
        callback = mParam?.GetParam("CallBack") as Action ?? callback;
        ownValue = PropManager.GetPropCount(costItemID);
        // Rounded up to whole diamonds: owning 3 of 10 leaves 7, and 7 / 2.5 = 2.8 costs 3. Owning
        // enough costs 0.
        costDiamondValue = (int)Math.Ceiling(Math.Max(0, costValue - ownValue) / ExchangeRatio);
    }

    void InitUI()
    {
        if ($"{Common.PropItemIconPath}prop_{costItemID}.png" is var icon && AssetsManager.CheckAssetExist(icon))
            costIconImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(icon);
        yachtCoinText.Text = $"{ownValue}/{costValue}";
        costDiamondValueText.Text = $"{costDiamondValue}";
        costDiamondValueText.Tint = CanPay ? Color.White : Global.NotEnoughMoney();
    }

    public void ExchangeCoin()
    {
        if (!CanPay)
        {
            GoToShop();
            return;
        }
        PlayerRuntimeData.PlayerDiamons(-costDiamondValue, true, EExpendTargetType.Exchange, costItemID, 0);
        PropManager.ConsumptionProps((int)EProp.EP_PropDiamonds, 0);
        // Takes what the player owns of the item, but no more than the price; the diamonds cover
        // the rest.
        PropManager.ConsumptionProps(costItemID, Math.Min(ownValue, costValue));
        callback?.Invoke();
        Close();
    }

    void GoToShop()
    {
        // On a network error the dialog stays open and the shop is not entered.
        if (Common.OpenCommNetErrorDialog())
            return;
        Close();
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_UPGRADE, "GAME_STORE");
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetCannotOpenAdsPanelAfterClose();
    }
}
