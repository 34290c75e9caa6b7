/*
 * Presents one item with its present and next level, and below them either the price or the
 * running delivery. InitData must come before Open, because the item's numbers decide what is
 * shown. ShowWayToNextLevel chooses between price and delivery by the seconds left in the record.
 * Paying and delivery leave their outcome in upgradeSuccess or isShowInstallView and then close
 * the panel; EndClosing acts on these flags when the panel has shrunk away.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Raises a device or an ingredient by one level: what it brings, what it costs, and how far its delivery has come.</summary>
public partial class EnterUpgradePanel : WinBase
{
    const int IngredientText = 200411, FasterAndMoreText = 200412, MoreRoomText = 205220, MoreAtOnceText = 205221, FasterText = 205222, LastsText = 205223;

    static readonly int[] bgHeight = [500, 630, 1013];   // top level with one benefit, with several; all else

    // From the template
    public Label itemNameText = null!;
    public Image itemIcon = null!;
    public Image nextIcon = null!;
    public SceneObject benefitInfoContent1 = null!;   // up to two lines
    public SceneObject benefitInfoContent2 = null!;
    public Label upgradeTipText = null!;
    public Label titleText = null!;
    public Box bgRect = null!;
    public SceneObject updateNode = null!;
    public SceneObject deliveryNode = null!;

    public int shopID;
    public int slotIndex;   // number within the restaurant
    public int slotID;      // table id
    public int curLevel;
    public bool isDevice;
    public bool isMaxLevel;

    /// <summary>
    /// The fader of the player's bar, kept so that OnHide can give the bar its taps back.
    /// </summary>
    Fader? counters;
    /// <summary>
    /// True only when the level was raised at once; an upgrade that starts a delivery leaves it
    /// false.
    /// </summary>
    bool upgradeSuccess;
    bool isShowInstallView;
    List<BenefitInfo> benefitInfoList = [];

    Wares Wares => Wares.Of(isDevice);
    /// <summary>
    /// Must match the name that the shelves read their restaurant from. It may find none, hence the
    /// Live() at its uses.
    /// </summary>
    DeviceUpgradePanel? Shelves => UIManager.GetExistencePanelByName<DeviceUpgradePanel>("DeviceUpgradePanel_" + shopID);

    /// <summary>Before the panel opens: what it is about.</summary>
    public void InitData(int _shopID, int _slotIndex, int _curLevel, bool _isDevice, bool _isMaxLevel)
    {
        (shopID, slotIndex, curLevel, isDevice, isMaxLevel) = (_shopID, _slotIndex, _curLevel, _isDevice, _isMaxLevel);
        // Only after isDevice is set, since Wares picks its table by it.
        slotID = Wares.TableId(shopID, slotIndex);
        maxLeftTime = isMaxLevel ? 0 : Wares.DeliverySeconds(slotID, curLevel);
        upgradeSuccess = isShowInstallView = false;
        // A countdown left from the item before would reach zero and close the panel on this one.
        leftTimeText.Stop();
    }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        CloseBtn = mBaseBg!.Child("CloseBtn")!.Get<Button>()!;
        CloseBtn.Click.Add(OnCloseBtnClick);
        Object.Get<Button>()?.Click.Add(Close);
        // Both buttons share one handler; UpgradeItem decides by the gold at hand how it is paid.
        foreach (var button in new[] { paymentBtn, mixedPaymentBtn })
            button.Click.Add(OnEnterUpgradeBtnClick);
        speedUpByDiamondBtn.Click.Add(SpeedUpByDiamon);
        speedUpByADBtn.Click.Add(OnAdsForSpeedUoBtnClick);
    }

    public override void Open()
    {
        base.Open();
        OfferGold();
        isShowInstallView = false;
        // Before the height is chosen, because this fills benefitInfoList: a top level with two
        // benefits gets 630, with one or none 500.
        ShowItem();
        updateNode.Shown = deliveryNode.Shown = false;
        bgRect.Height = bgHeight[!isMaxLevel ? 2 : benefitInfoList.Count > 1 ? 1 : 0];
        bgRect.Object.Get<ClipPlayer>()!.Play(isMaxLevel ? "top-level" : "next-level");
        if (!isMaxLevel)
            ShowWayToNextLevel();
        PlayOpenAnimation();
        GoBehindCounters();
    }

    // The gold that is being spent stays bright, but leads nowhere meanwhile.
    void GoBehindCounters()
    {
        // Index orders the children of one parent, so a bar that hangs elsewhere is left alone.
        if (UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel").Live()?.Object is not { } bar || bar.Parent != Object.Parent)
            return;
        if (Object.Index > bar.Index)
            Object.Index = bar.Index;
        counters = bar.Get<Fader>() ?? bar.Add<Fader>();
        counters.TakesTaps = false;
    }

    public override void OnHide()
    {
        base.OnHide();
        counters.Live()?.TakesTaps = true;
    }

    void ShowItem()
    {
        titleText.Text = LanguageManager.Instance.GetText(200069);
        itemNameText.Text = LanguageManager.Instance.GetText(Wares.NameId(slotID));
        ShowCard(itemIcon, curLevel);
        nextIcon.Object.Parent!.Shown = upgradeTipText.Object.Shown = !isMaxLevel;
        if (!isMaxLevel)
            ShowCard(nextIcon, curLevel + 1);
        // Before the tip, because DeviceTip reads the list that this fills.
        ShowBenefits();
        upgradeTipText.Text = LanguageManager.Instance.GetText(isDevice ? DeviceTip() : IngredientText);
    }

    // It promises only what the next level brings. The seconds of a fire and of ice are those that they last.
    int DeviceTip()
    {
        if (CDManager.Data<MachineInfoTable>().MachineInfos[slotID].tip is not 0 and var own)
            return own;
        if (!benefitInfoList.Exists(line => line.itemType == UpgradeBenefitItem.EBenefit.EB_CookTime))
            return MoreRoomText;
        // Time 10 to 8 with the count unchanged gives (-2, 0), so faster; time unchanged and count
        // 1 to 2 gives (0, 1), so more at once. A time that grows means it lasts longer, whatever
        // the count does.
        return (Growth(UpgradeBenefitItem.EBenefit.EB_CookTime), Growth(UpgradeBenefitItem.EBenefit.EB_UseableCount)) switch
        {
            ( > 0, _) => LastsText,
            ( < 0, 0) => FasterText,
            (0, > 0) => MoreAtOnceText,
            _ => FasterAndMoreText,
        };
    }

    /// <summary>
    /// A kind that has no line is found as a default value with null texts, fails the pattern and
    /// gives 0. The top level is ruled out first, because its next value is empty and would not
    /// parse.
    /// </summary>
    int Growth(UpgradeBenefitItem.EBenefit kind) => isMaxLevel ? 0 : benefitInfoList.Find(line => line.itemType == kind) is { nowValue: { } now, nextValue: { } next } ? int.Parse(next) - int.Parse(now) : 0;

    void ShowCard(Image icon, int level) => icon.Object.Parent!.Get<InstallItem>()!.Show(slotID, level);

    void ShowWayToNextLevel()
    {
        // Read from the record on each call, so the same method serves the opening, the moment
        // after paying and the return from the shop.
        leftSec = PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(slotID);
        updateNode.Shown = leftSec < 1;
        deliveryNode.Shown = leftSec > 0;
        if (leftSec > 0)
            ShowDelivery();
        else
            ShowPrice();
    }

    // Benefits

    public readonly record struct BenefitInfo(UpgradeBenefitItem.EBenefit itemType, string nowValue, string nextValue);

    void ShowBenefits()
    {
        var lines = benefitInfoList = Benefits();
        benefitInfoContent1.Shown = lines.Count <= 2;
        benefitInfoContent2.Shown = lines.Count > 2;
        var places = new List<UpgradeBenefitItem>();
        (lines.Count > 2 ? benefitInfoContent2 : benefitInfoContent1).AllBelow(places, hidden: true);
        // Hidden places were collected as well, or those that an earlier item switched off would
        // not come back.
        for (var i = 0; i < places.Count; i++)
        {
            places[i].Object.Shown = i < lines.Count;
            if (i < lines.Count)
                places[i].FillInfo(slotID, lines[i].itemType, isMaxLevel, lines[i].nowValue, lines[i].nextValue);
        }
    }

    List<BenefitInfo> Benefits()
    {
        if (!isDevice)
            return [Line(UpgradeBenefitItem.EBenefit.EB_GoldNum, level => CDManager.Data<IngredientInfoTable>().GetPrice(slotID, level))];

        var machines = CDManager.Data<MachineInfoTable>();
        var burnTime = machines.GetDeviceOvercookTime(slotID, curLevel);
        var lines = new List<BenefitInfo>();
        if (machines.GetDeviceProductTime(slotID, curLevel) != 0)
            lines.Add(Line(UpgradeBenefitItem.EBenefit.EB_CookTime, level => machines.GetDeviceProductTime(slotID, level)));
        if (machines.GetDeviceUsableCount(slotID, curLevel) != 0)
            lines.Add(Line(UpgradeBenefitItem.EBenefit.EB_UseableCount, level => machines.GetDeviceUsableCount(slotID, level)));
        // Shown only when this level changed it: 20 after 15 gets a line, 20 after 20 none. Level
        // 1 is compared with itself and so never has one.
        if (burnTime != 0 && burnTime != machines.GetDeviceOvercookTime(slotID, Math.Max(curLevel - 1, 1)))
            lines.Add(Line(UpgradeBenefitItem.EBenefit.EB_BurnTime, level => machines.GetDeviceOvercookTime(slotID, level)));
        return lines;
    }

    /// <summary>
    /// The next level is looked up only below the top.
    /// </summary>
    BenefitInfo Line(UpgradeBenefitItem.EBenefit kind, Func<int, int> value) =>
        new(kind, $"{value(curLevel)}", isMaxLevel ? "" : $"{value(curLevel + 1)}");

    // Closing

    public void OnCloseBtnClick() => Close();

    public void SetShowInstallView()
    {
        isShowInstallView = true;
        Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        // Otherwise the countdown would go on calling into a panel that is closing.
        leftTimeText.Stop();
        mPanelImg.Live()?.FadeTo(0, 0.3).Ease(Ease.Linear);
        mBaseBg!.ScaleTo(0, 0.3).Ease(Ease.InBack).OnDone(EndClosing);
    }

    void EndClosing()
    {
        Object.Shown = false;
        // Pay switched them off against a second tap; the next opening needs them again.
        paymentBtn.Usable = mixedPaymentBtn.Usable = true;
        // After a raise the animation refreshes the card itself. In all other cases, such as an
        // order just placed, the cards are refreshed at once.
        if (upgradeSuccess)
            Shelves.Live()?.ShowUpgradAnim();
        else
            Shelves.Live()?.ReFreshItemState();
        ReviveAnimFinishCallback();
        if (isShowInstallView)
            ShowInstallView();
        else if (upgradeSuccess)
            VoiceManager.PlayUpdateSound(true);
        isShowInstallView = false;
    }

    public void ShowInstallView() => InstallRestaurantSlotPanel.Show(isDevice, shopID, slotID);
}
