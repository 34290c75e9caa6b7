/*
 * Runs the package's board, from the offer through the purchase to the daily claims and the last
 * gift. Open reloads the data, builds the tiles and calls RefreshUI, which picks the sale view or
 * the bought view. Buying goes through the store, the receipt, ShowPurchase and
 * RewardsPanelCloseCallBack; a day's claim goes through Claim, ShowClaim and RewardsPanelCallBack.
 * In both, the record is written and the goods are granted before the reward animations start.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The growth package's board: on sale it shows price and time, once bought a button for each day's diamonds.</summary>
public partial class GrowthPackageSignInPanel : Component
{
    const string GrowthPackageItemPath = "Assets/Activity/GrowthPackage/Prefabs/GrowthPackageItem.prefab";
    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int FinalText = 200099, DailyText = 200753, TomorrowText = 208521, OverText = 208522;
    const int autoSignInMinSecond = 60;
    const int GiftBox = 6;

    // From the template
    public SceneObject DailyCheckContent = null!, BasicsItem = null!, FinalItem = null!, TimeBg = null!;
    public Label BasicAmount = null!, PercentText = null!, DiamondText = null!, PriceText = null!, BtnText = null!;
    public Image RewardImage = null!;
    public Button DailyCheckBtn = null!, PurchaseBtn = null!, RewardBtn = null!;
    public Countdown TimeText = null!;
    public LimitBoardAni LimitItem = null!;
    public RewardSlots LimitItemContent = null!;

    /// <summary>From the purchase until its diamonds have been shown.</summary>
    public bool isOpenRewardsPanel;

    /// <summary>
    /// In day order, so the tile of a day is at index day - 1.
    /// </summary>
    readonly List<GrowthPackageItem> growthPackageItemList = [];
    int currentDay;
    int autoSignedAmount;   // claimed with the purchase, and still to be shown

    static GrowthPackageDataMgr Package => GrowthPackageDataMgr.Instance;

    /// <summary>
    /// Adds click handlers, so a second call would make each click act twice.
    /// </summary>
    public void Init()
    {
        DailyCheckBtn.Click.Add(OnDailyCheckClick);
        RewardBtn.Click.Add(ShowLimitItem);
        PurchaseBtn.Click.Add(OnPurchaseBtnClick);
        TimeText.Over.Add(() => PurchaseBtn.Usable = false);
    }

    public void Open(bool isPlayDailyItemAnim)
    {
        Package.GetSaveDataRef();
        BasicAmount.Text = $"{Package.BasicRewardCount}";
        RewardImage.Sprite = Package.BasicRewardId == Diamonds ? AssetsManager.LoadSpriteFromSpriteAtlas("art/offers/heap") : LevelIcons.BigProp(Package.BasicRewardId);
        // What the purchase pays at once and what the days pay, as one sum: 650 and ten days worth
        // 260 show 910.
        DiamondText.Text = $"{Package.BasicRewardCount + Package.DailyRewardsDic.Values.Sum(static day => day.amount)}";
        PercentText.Text = PackSale.DiscountText(Package.Discount, gap: "\n");
        MakeTiles();
        RefreshUI(isPlayDailyItemAnim);
    }

    public void Close() => LimitItem.CloseSoonBoard(doCloseCallback: false);

    public override void OnFrame()
    {
        // Redraws when midnight changes the day, or when a purchase takes it from 0 to 1. While
        // the receipt is open it waits, and ShowPurchase redraws instead.
        if (currentDay != Package.GetCurrentDay() && !isOpenRewardsPanel)
            RefreshUI(isPlayDailyItemAnim: false);
    }

    public void RefreshUI(bool isPlayDailyItemAnim)
    {
        // Set first, because the button's text and the check for a lost gift below read it.
        currentDay = Package.GetCurrentDay();
        foreach (var tile in growthPackageItemList)
            tile.RefreshToday(currentDay);
        var isBought = Package.IsPurchasedBasicReward;
        (DailyCheckBtn.Object.Shown, PurchaseBtn.Object.Shown, TimeBg.Shown) = (isBought, !isBought, !isBought);
        BasicsItem.Child("GreyMask")!.Shown = isBought;
        if (isBought)
            PurchasedBasicRewardOpen();
        else
            NotPurchasedBasicRewardOpen();
        UpdateFinalRewardProgress(isDynamic: false);
        if (isPlayDailyItemAnim)
            PlayOpenAnim();
    }

    public void NotPurchasedBasicRewardOpen()
    {
        // Without a price the text is empty, and OnPurchaseBtnClick then ignores the click.
        PriceText.Text = PurchaseManager.GetProductPriceText(Package.ProductId) ?? "";
        PurchaseBtn.Usable = true;
        TimeText.Ask(static () => Package.GetPurchaseLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    public void PurchasedBasicRewardOpen()
    {
        TimeText.Stop();
        DailyCheckBtn.Usable = Package.CheckGrowthPackageRedDotTipsState();
        var isLastDay = currentDay >= Math.Min(growthPackageItemList.Count, GrowthPackageDataMgr.Days);
        // The order matters: on the last day the diamonds come first, then the gift, and only then
        // the closing text.
        BtnText.Text = Words.Of(Package.CanClaimToday ? DailyText : Package.CanClaimFinal ? FinalText : isLastDay ? OverText : TomorrowText);
    }

    public void ShowLimitItem()
    {
        if (LimitItem.isOpened)
        {
            LimitItem.CloseBoard(doCloseCallback: true);
            return;
        }
        LimitItemContent.Show([.. Package.FinalRewardsDic.Select(static item => new BonusItem { itemId = item.Key, param = item.Value })]);
        LimitItem.DisplayBoard(autoClose: true);
    }

    void MakeTiles()
    {
        foreach (var tile in growthPackageItemList)
            tile.Object.Destroy();
        growthPackageItemList.Clear();
        // No more than Days tiles, since a bought package closes after that day however long the
        // list is.
        for (var day = 1; day <= Math.Min(Package.DailyRewardsDic.Count, GrowthPackageDataMgr.Days); day++)
        {
            var tile = AssetsManager.LoadInstance(GrowthPackageItemPath, DailyCheckContent)!.Get<GrowthPackageItem>()!;
            tile.Object.Name = $"GrowthPackageItem{day}";
            tile.FillInfo(day, day, Package.GetCurrentDay());
            growthPackageItemList.Add(tile);
        }
    }

    // Buying

    public void OnPurchaseBtnClick()
    {
        if (PriceText.Text == "" || Package.IsPurchasedBasicReward || Package.GetPurchaseLeftTime() < TimeSpan.Zero)
            return;
        VoiceManager.PlayTouch(true);
        if (PurchaseItemDialog.sIsPurchasing)
        {
            PurchaseItemDialog.sIsPurchasing = false;
            UIManager.ClosePanel(nameof(PurchaseItemDialog));
        }
        PurchaseManager.Instance.OnPurchaseClicked(Package.ProductId, OnPurchaseResult, false, RewardImage);
    }

    public void OnPurchaseResult(bool isSuccess, string info, int treasureID)
    {
        if (!isSuccess)
            return;
        // These three calls run before the check for a live panel, since the store may answer
        // after the board is gone and the goods are still due. The record comes first because
        // CheckAutoSignIn reads the purchase date from it.
        Package.PurchaseBasicReward();
        PackSale.Grant([new(Package.BasicRewardId, Package.BasicRewardCount)]);
        CheckAutoSignIn();
        if (this.Live() is null || UIManager.GetExistencePanelByName<BuyResultDialog>(nameof(BuyResultDialog)) is not { } receipt)
            return;
        isOpenRewardsPanel = true;
        receipt.SetCloseCallBackAct(ShowPurchase);
    }

    /// <summary>Who buys in the last minute of a day has no time to claim it.</summary>
    public void CheckAutoSignIn()
    {
        var bought = Package.BuyBasicRewardDate;
        // Bought at 23:59:20, 40 seconds are left and day 1 is claimed at once; bought at
        // 23:58:50, 70 are left and the claim waits for the button.
        if ((bought.Date.AddDays(1) - bought).TotalSeconds <= autoSignInMinSecond)
            autoSignedAmount = Claim(day: 1);
    }

    public void RewardsPanelCloseCallBack()
    {
        isOpenRewardsPanel = false;
        Stamp(BasicsItem, delay: 0.2);
        // Copied and cleared before the delay, so the automatic claim is shown once.
        var amount = autoSignedAmount;
        autoSignedAmount = 0;
        if (amount > 0)
            After(0.7, () => ShowClaim(day: 1, amount));
    }

    void ShowPurchase()
    {
        // Shows the mask on BasicsItem, which holds the stamp that RewardsPanelCloseCallBack
        // plays.
        RefreshUI(isPlayDailyItemAnim: false);
        AnimationHelp.ShowRewardsPanelAnim([Package.BasicRewardId], [Package.BasicRewardCount], RewardsPanelCloseCallBack, null);
    }

    // Claiming

    public void OnDailyCheckClick()
    {
        var today = Package.GetCurrentDay();
        if (Package.CanClaimToday)
        {
            VoiceManager.PlayTouch(true);
            // The inner call runs first: the day is recorded before ShowClaim redraws the tile,
            // which would otherwise show no tick.
            ShowClaim(today, Claim(today));
        }
        else if (Package.CanClaimFinal)
        {
            ClaimFinal();
        }
    }

    static int Claim(int day)
    {
        // The day must have an entry, or the lookup throws.
        var amount = Package.DailyRewardsDic[day].amount;
        Package.ReceiveDailyReword(day);
        PackSale.Grant([new(Diamonds, amount)]);
        return amount;
    }

    void ShowClaim(int day, int amount)
    {
        var tile = growthPackageItemList[day - 1];
        tile.SignIn(day);
        // Turned off while the tick flies; RewardsPanelCallBack sets it again through
        // PurchasedBasicRewardOpen, perhaps now for the last gift.
        DailyCheckBtn.Usable = false;
        AnimationHelp.ShowRewardsPanelAnim([Diamonds], [amount], () => RewardsPanelCallBack(day), null);
    }

    void ClaimFinal()
    {
        List<Goods> gift = [.. Package.FinalRewardsDic.Select(static item => new Goods(item.Key, item.Value))];
        Package.ReceiveFinalReword();
        PackSale.Grant(gift);
        AnimationHelp.ShowGiftRewardsAnimNew(gift.ConvertAll(static goods => goods.Id), gift.ConvertAll(static goods => goods.Count), GiftBox, null, null, null);
        RefreshUI(isPlayDailyItemAnim: false);
        // Comes after RefreshUI, which has just shown the gift's mask that the stamp sits in.
        Stamp(FinalItem, delay: 0.8);
    }
}
