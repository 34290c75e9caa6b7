using System.Globalization;
using static Tobrellan.Game.ConfigureTable.EDailyTaskType;

namespace Tobrellan.Game;

// Paying: with gold, or with all the gold there is and diamonds for the rest.
public partial class EnterUpgradePanel
{
    public Button paymentBtn = null!;
    public Image normalGoldIcon = null!;
    public Label goldsText = null!;
    public Button mixedPaymentBtn = null!;
    public Image mixedGoldIcon = null!;
    public Label mixedGoldsText = null!;
    public Label mixedDiamondText = null!;
    public SceneObject notEnoughTrans = null!;
    public Label notEnoughText = null!;
    public SceneObject upgradeTimeObj = null!;
    public Label maxUpgradeTimeText = null!;

    public int costGold => isMaxLevel ? 0 : Wares.Gold(slotID, curLevel);

    /// <summary>For the gold that is missing now; -1 when the restaurant exchanges none.</summary>
    public int costDiamond => PlayerRuntimeData.PlayerGolds() is var gold && gold >= costGold
        ? 0
        : CurrencyUtility.GetExchangeCount(ECurrencyType.CT_Gold, costGold - gold, ECurrencyType.CT_Diamon, shopID);

    void ShowPrice()
    {
        var (gold, price, diamonds) = (PlayerRuntimeData.PlayerGolds(), costGold, costDiamond);
        var isEnough = gold >= price;
        paymentBtn.Object.Shown = isEnough;
        mixedPaymentBtn.Object.Shown = notEnoughTrans.Shown = !isEnough;
        normalGoldIcon.Sprite = mixedGoldIcon.Sprite = UpgradableObject.CityCoin();
        paymentBtn.Usable = mixedPaymentBtn.Usable = true;
        goldsText.Text = Number(price);
        mixedGoldsText.Text = Number(gold);
        mixedDiamondText.Text = Number(Math.Max(0, diamonds));
        mixedDiamondText.Tint = ColorOfDiamonds(diamonds);
        notEnoughText.Text = string.Format(CultureInfo.InvariantCulture, LanguageManager.Instance.GetText(200672), Number(gold), Number(price));
        upgradeTimeObj.Shown = maxLeftTime > 0;
        maxUpgradeTimeText.Text = CommonDefine.Common.GetActivityRemainTimeTxt(Math.Max(0, maxLeftTime));
    }

    static string Number(int amount) => $"{amount}";
    static Color ColorOfDiamonds(int needed) => PlayerRuntimeData.PlayerDiamons() < needed || needed < 0 ? Global.NotEnoughMoney() : Color.White;

    public void OnEnterUpgradeBtnClick()
    {
        UpgradeItem();
        VoiceManager.PlayTouch(true);
    }

    public void UpgradeItem()
    {
        if (curLevel < 1 || isMaxLevel)
            return;
        if (PlayerRuntimeData.PlayerGolds() >= costGold)
            Pay(costGold, 0);
        else if (costDiamond is > 0 and var diamonds && PlayerRuntimeData.PlayerDiamons() >= diamonds)
            UpGradeItemByExChangeDiamon();
        else
            OpenShop(ShowPrice);
    }

    /// <summary>Takes all the gold, and diamonds for what is missing.</summary>
    public void UpGradeItemByExChangeDiamon()
    {
        var diamonds = costDiamond;
        if (diamonds < 0)
            return;
        if (PlayerRuntimeData.PlayerDiamons() >= diamonds)
        {
            Pay(Math.Min(costGold, PlayerRuntimeData.PlayerGolds()), diamonds);
            return;
        }
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetCannotOpenAdsPanelAfterClose();
        Close();
    }

    // The upgrade is in the record before it is paid, and both are in the file that paying writes.
    void Pay(int gold, int diamonds)
    {
        var price = costGold;
        if (!StartUpgrade())
            return;
        paymentBtn.Usable = mixedPaymentBtn.Usable = false;
        PlayerRuntimeData.PlayerGolds(-gold, true, 0, EExpendTargetType.Upgrade, slotID, 1);
        Global.BeginJumpNum(RewardType.Gold);
        if (diamonds > 0)
            TakeDiamonds(diamonds, EExpendTargetType.Upgrade);
        // Here, because it may be unpacked on another day, and on the map as well as at the shelf.
        DailyTaskManager.Instance.CheckDailyTask(EDTT_UpgradeCostGold, price);
        DailyTaskManager.Instance.CheckDailyTask(EDTT_Upgrade, 1);
        if (upgradeSuccess)
            Close();
        else
            ShowWayToNextLevel();
    }

    // Once for each opening, however often the button is hit.
    bool StartUpgrade()
    {
        if (!IsOpened || PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(slotID) >= 0)
            return false;
        if (maxLeftTime < 1)
            return upgradeSuccess = Wares.Raise(shopID, slotIndex);
        PlayerRuntimeData.StartDeliveryRestaurantSlot(slotID, maxLeftTime);
        return true;
    }

    // A counter runs through its last change, however old: only the one that changed is started.
    void TakeDiamonds(int count, EExpendTargetType purpose)
    {
        PlayerRuntimeData.PlayerDiamons(-count, true, purpose, slotID, 1);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    static void OpenShop(Action closed)
    {
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_UPGRADE);
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetCloseCallBack(closed);
    }
}
