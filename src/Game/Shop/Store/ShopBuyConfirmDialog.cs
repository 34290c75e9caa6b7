/*
 * Shows one row of the shop and waits for the player's yes. SetItem stores the row and redraws, so
 * it comes before a tap on EnterBtn. Confirm then closes the dialog and pays for a booster with
 * diamonds. If that is refused, AskForDiamonds opens a prompt whose callback leaves the purchase
 * with the shop as an errand.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Asks before a row of the shop is bought.</summary>
public class ShopBuyConfirmDialog : TopPanel
{
    const int Booster = 1;
    const int DiamondsTitle = 200190, BoosterTitle = 200191, DiamondsText = 200186, BoosterText = 200188;

    // From the template
    public Button EnterBtn = null!;
    public Label TitleTxt = null!, DescriptionTxt1 = null!, AmountTxt = null!;
    public Image Ware = null!;

    public int BuyStoreID, BuyItemID, BuyCount, BuyExtraCount, BuyCost, itemType;
    public Action? OnComplete;

    static ShopPanel? Shop => UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel");

    public void SetItem(int storeID, int itemID, int count, int extraCount, int cost, Action? completeCB)
    {
        (BuyStoreID, BuyItemID, BuyCount, BuyExtraCount, BuyCost, OnComplete) = (storeID, itemID, count, extraCount, cost, completeCB);
        itemType = StoreInfoTable.GetTypeFromSortID(storeID);
        Fill();
    }

    public override void Init()
    {
        base.Init();
        EnterBtn.Click.Add(Confirm);
    }

    protected override void Fill()
    {
        var texts = LanguageManager.Instance;
        var isBooster = itemType == Booster;
        TitleTxt.Text = texts.GetText(isBooster ? BoosterTitle : DiamondsTitle);
        Ware.Sprite = LevelIcons.BigProp(isBooster ? CDManager.Data<StoreInfoTable>().GetItemID(BuyStoreID) : (int)EProp.EP_PropDiamonds);
        AmountTxt.Text = $"{(isBooster ? BuyCost : BuyCount)}";
        // For boosters the cost counts diamonds, for packs hundredths of the currency: count 300,
        // extra 30 and cost 499 give "300 + 30" and "4.99".
        DescriptionTxt1.Text = isBooster
            ? string.Format(texts.GetText(BoosterText), texts.GetText(CDManager.Data<StoreInfoTable>().GetNameID(BuyStoreID)))
            : string.Format(texts.GetText(DiamondsText), BuyExtraCount > 0 ? $"{BuyCount} + {BuyExtraCount}" : $"{BuyCount}", StoreClient.PriceText(BuyCost / 100m));
    }

    void Confirm()
    {
        if (!IsOpened)
            return;
        // Drops an older errand first; otherwise the next diamonds could still buy the booster of
        // that one.
        Shop?.ClearAutoBuyItem();
        Close();
        if (itemType != Booster)
            return;
        var count = BuyCount + BuyExtraCount;
        if (!PropManager.PlayerBuyItem(BuyStoreID, count, BuyCost, BoostBoughtLocation.None))
        {
            AskForDiamonds(count);
            return;
        }
        AnimationHelp.ShowShopBuyItemAnim([BuyItemID], [count], null);
        OnComplete?.Invoke();
    }

    void AskForDiamonds(int count)
    {
        // A cost of 50 with 20 diamonds in hand leaves 30 missing. The prompt gets this figure,
        // and the shop uses it to hide packs that are too small.
        var missing = BuyCost - PlayerRuntimeData.PlayerDiamons();
        UIManager.GetPanelByName<PromptPanel>("PromptPanel")?.SetInfo(PromptType.NotEnoughDiamonds, missing, BuyItemID, () =>
        {
            Log.Info($" Want Buy item:{BuyStoreID}");
            Shop?.SetWantBuyDiamonds(BuyStoreID, BuyItemID, count, BuyCost, missing, autoClose: true);
        });
        UIManager.OpenPanel("PromptPanel");
    }
}
