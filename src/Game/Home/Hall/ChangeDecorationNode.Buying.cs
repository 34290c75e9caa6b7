/*
 * Fills the sheet with one decoration and takes the payment for it. Init shows the offer and has
 * the item try it on; ConfirmCallBack leads to BuyYachtDeco, which checks the price and may let
 * coins fly before Pay books the purchase. isPaying holds from the accepted press until Pay has
 * closed the sheet, and meanwhile both confirm and cancel are ignored. BuyYachtDeco relies on the
 * buyItemID and costValue that Init has set.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Selling one decoration for the festival's currency.
public sealed partial class ChangeDecorationNode
{
    const float GuidedSize = 4;

    public Image buyImgIcon = null!, buyImgCostIcon = null!;
    public Label buyItemName = null!, buyItemCost = null!;
    public int skinID;
    public int buyItemID;
    public int costValue;
    public bool isGuide;

    bool isPaying;

    static BoosterInfoTable Props => CDManager.Data<BoosterInfoTable>();

    public void Init(int itemIndex, int skinID, bool isGuide)
    {
        // skinID is the festival's number and also the place in the item's list. A negative or too
        // high one, or an itemId of 0, finds nothing to sell.
        if (Table.GetYachtInfoListBItemIndex(itemIndex)?.ElementAtOrDefault(skinID) is not { itemId: > 0 } decoration)
        {
            Log.Warn($"Festival {skinID} sells nothing for item {itemIndex} of the hall");
            // The shop shuts dragging off when it opens, and no sheet will come up to free it.
            Hall?.SetTouchState(true);
            return;
        }
        Begin(itemIndex, buying: true);
        (this.skinID, this.isGuide, buyItemID, costValue) = (skinID, isGuide, decoration.itemId, decoration.quantity);
        if (isGuide)
            CameraHandle.Instance?.UpdateScreenSize(GuidedSize, 0.3f);
        var coin = Props.GetPropUseImgByID(Festival.GetActivityCurrency(), true);
        buyImgIcon.Sprite = ActivityYachtData.IconOf(decoration);
        buyImgCostIcon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/{coin}.png");
        buyItemName.Text = Words.Of(Props.GetPropNameID(buyItemID));
        buyItemCost.Text = costValue.ToString();
        // Places count from 0 and ids from 1: item 3 goes out as 2.
        ChangeYachtItemSkin.Raise((itemIndex - 1, skinID));
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ActivityYachtDecoUse, eventID);
    }

    public void BuyYachtDeco()
    {
        if (isPaying || PropManager.HaveProp(buyItemID))
            return;
        // Read once and handed to Pay, so the coins that fly and the coins taken are of the same
        // kind.
        var currency = Festival.GetActivityCurrency();
        if (!PropManager.CheckEnoughCost(currency, costValue))
        {
            UIManager.OpenPanel("ActivityCurrencyGetNavigation");
            return;
        }
        isPaying = true;
        TouchEventsManager.SetTouchEnable(false, true);
        // The bar never answers about a currency that it does not show.
        if (UIManager.UIHud.Live() is { } bar && bar.currencyList.Contains(currency))
            bar.FlyCurrencyToTarget(currency, buyImgCostIcon.Object, () => Pay(currency));
        else
            Pay(currency);
    }

    void Pay(int currency)
    {
        PropManager.ConsumptionProps(currency, costValue);
        PropManager.AddProp(buyItemID, 1, false);
        // The count is read after the payment: 300 less a price of 120 is recorded as 180.
        DataAnalysis.RecordActivityDecoChanged(buyItemID, PropManager.GetPropCount(currency));
        PlayerRuntimeData.RemoveNewUnLockYachtDeco(buyItemID);
        // Keeps the look that Init had the item try on, so the player need not choose it again.
        SaveYachtItemSkin.Raise(true);
        Reset();
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_Valentine_YachtItem, 1);
        isPaying = false;
        TouchEventsManager.SetTouchEnable(true, true);
        UIManager.OpenPanel("YachtDecoProgressDialog");
        if (ActivityHomeMenuPanel.ShopName is { } shop)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(shop, null, null, -1);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_ActivityCurrency);
    }
}
