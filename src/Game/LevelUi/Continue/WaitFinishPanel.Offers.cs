/*
 * Chooses the booster that answers the loss and shows it. RefreshInfo asks FindOffer, then sets
 * icon, texts, count and price, and ShowButton binds the main button to using or buying. It runs
 * at opening and again whenever the stock may have changed, so each step has to bear repeating.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What is offered.
public partial class WaitFinishPanel
{
    /// <summary>
    /// A broken rule goes first, then lost time, then missing customers. Null means no booster
    /// fits, and RefreshInfo then leaves texts and buttons as they are.
    /// </summary>
    Offer? FindOffer()
    {
        if (IsLimit)
        {
            var (title, step) = GameResult switch
            {
                ECheckResult.ECR_LastCustomer => (LimitLastCustomerTxtID, 3),
                ECheckResult.ECR_Burned => (LimitBurnTxtID, 4),
                ECheckResult.ECR_Abandon => (LimitAbandonTxtID, 5),
                _ => (0, 0),
            };
            return new(MoreChanceItemID, MoreChanceStore, title, TipUseMoreChanceTxtID, TipBuyMoreChanceTxtID, step);
        }
        // The MoreTimeItemID booster is offered only from stock; without it the offer falls back
        // to the one the shop row sells.
        if (IsTimeOver)
            return PropManager.HaveProp(MoreTimeItemID)
                ? new(MoreTimeItemID, TimerStoreID, NoTimeTxtID, 300092, 300093, 1)
                : new(TimerItemID, TimerStoreID, NoTimeTxtID, TipUseAddTimerTxtID, TipBuyAddTimerTxtID, 1);
        if (GameModeBase.MaxTime > 0)
            return null;
        return PropManager.HaveProp(MoreCustomersItemID)
            ? new(MoreCustomersItemID, CustomerStore, NoCustomerTxtID, 300094, 300095, 2)
            : new(CustomerItemID, CustomerStore, NoCustomerTxtID, TipUseAddCustomerTxtID, TipBuyAddCustomerTxtID, 2);
    }

    void RefreshInfo()
    {
        IsTimeOver = GameResult == ECheckResult.ECR_TimeOverFail;
        if (FindOffer() is not { } offer)
            return;
        if (!IsLimit)
            useItemID = offer.Item;
        // A booster from the level's temporary package counts as one in stock: with a stock of 0
        // the label still says x1 and the button uses it.
        mIsForceUse = PlayerRuntimeData.sLocalActMag.IsHaveItemInLevelTmpPackage(offer.Item);
        var stock = PropManager.GetPropCount(offer.Item);
        var isThere = stock > 0 || mIsForceUse;
        var icon = Child("BG/ItemIconImg")!.Get<Image>()!;
        icon.Sprite = LevelIcons.BigProp(offer.Item);
        icon.NativeSize();
        if (offer.Title != 0)
            Write("BG/TitleImg/MessageTxt_1", Text(offer.Title));
        Write("BG/MessageTxt_2", Text(isThere ? offer.UseText : offer.BuyText));
        Show("BG/ItemIconImg/ItemCountImg", isThere);
        Write("BG/ItemIconImg/ItemCountImg/ItemCountTxt", $"x{(mIsForceUse ? 1 : stock)}");
        ShowButton(isThere, PriceOf(offer.Store));
        PacksButton.Object.Shown = !isThere && !isTutorial && PurchaseManager.IsInitialized();
        CallTutorial(offer.TutorialStep, isThere);
    }

    void ShowButton(bool isThere, int price)
    {
        // A price equal to the diamonds can still be paid: at 50, a player with 50 sees Buy, one
        // with 49 sees GoShop.
        var content = isThere ? BuyItemContentType.Use : price > PlayerRuntimeData.PlayerDiamons() ? BuyItemContentType.GoShop : BuyItemContentType.Buy;
        const string button = "BG/RescuedBtns/BuyItemBtn/";
        Show(button + "OKTxt", content == BuyItemContentType.Use);
        Show(button + "DiamondImg", content != BuyItemContentType.Use);
        Show(button + "BuyTxt", content != BuyItemContentType.Use);
        Write(button + "OKTxt", Text(EnterUseTxtID));
        Write(button + "BuyTxt", content == BuyItemContentType.GoShop ? $"<color=#fff000>{price}</color>" : price.ToString());
        // Without this, each refresh would add another handler and one tap would use or buy
        // several times.
        BuyButton.Click.Clear();
        BuyButton.Click.Add(isThere ? UseOne : OnBuyItemBtnClick);
    }

    void UseOne() => OnUseItemClick(false);

    /// <summary>
    /// Whole division drops the rest: a row that costs 100 gives 33 for one portion, and a negative
    /// cost gives 0.
    /// </summary>
    static int PriceOf(int store) => Math.Max(0, CDManager.Data<StoreInfoTable>().GetItemCost(store)) / ShelfPortions;

    void CallTutorial(int step, bool isThere)
    {
        if (step == 0)
            return;
        // Reads whether the advertisement button is shown, so ShowAdButton has to run before
        // RefreshInfo.
        var target = isThere || !AdButton.Object.Shown ? BuyButton : AdButton;
        After(0.5, () => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.GameFail, step, target.Object));
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    void Write(string path, string text) => Child(path)!.Get<Label>()!.Text = text;

    void Show(string path, bool on) => Child(path)!.Shown = on;
}
