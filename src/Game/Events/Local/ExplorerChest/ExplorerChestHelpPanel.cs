/*
 * Shows the help page with a buy button that the main panel supplies and keeps up to date through
 * SetBuyAction.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Explains the chests, and sells their ticket.</summary>
public sealed class ExplorerChestHelpPanel : HelpPage
{
    // From the template
    public Button BuyBtn = null!, HelpCloseButton = null!;
    public Label Price = null!;
    public SceneObject Loading = null!;

    /// <summary>
    /// Adds to the button without clearing it, so it is meant to be called once, as the main
    /// panel's Init does.
    /// </summary>
    public void SetCloseAction(Action action) => HelpCloseButton.Click.Add(action);

    public void SetBuyAction(Action buyAction, bool purchaseIsInited)
    {
        BuyBtn.Object.Shown = !ExplorerChestDataMgr.Instance.GetCurrentCityBoxUnLockState();
        // SetBuyAction runs again whenever the ticket is redrawn. Without clearing, one tap would
        // start several purchases.
        BuyBtn.Click.Clear();
        BuyBtn.Click.Add(buyAction);
        Price.Text = PurchaseManager.GetProductPriceText(ExplorerChestMainPanel.PRODUCTID) ?? "";
        (Price.Object.Shown, Loading.Shown) = (purchaseIsInited, !purchaseIsInited);
        CommonDefine.Common.setImgGray(BuyBtn.Get<Image>(), !purchaseIsInited);
    }
}
