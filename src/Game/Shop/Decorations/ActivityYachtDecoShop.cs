/*
 * Sells the running festival's decorations and shows the gifts earned by collecting them. Init
 * wires the buttons, Fill rebuilds the shelf and the progress bar, and the end of the opening
 * animation unlocks scrolling and may start the tour. A tap on a row closes the shop and lets the
 * hall open its buying sheet. The hall's touches are off while the shop is filled and come back in
 * Close. GiftBtns and GiftLimits are paired by index, and curLimitItem holds the one gift board
 * that is open.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The shelf of a festival's decorations, and the gifts for collecting them. The hall itself takes the payment.</summary>
public partial class ActivityYachtDecoShop : OfferPanel
{
    const double SheetDelay = 0.5;

    // From the template
    public Countdown timeTxt = null!;
    public SceneObject yachtItem = null!, yachtItemContent = null!, ParticleTrans = null!;
    public ScrollBox sr = null!;
    public Button previewBtn = null!;
    public Slider ProgressImg = null!;
    public Label ProgressText = null!;
    public List<Button> GiftBtns = [];
    public float power = 60;

    /// <summary>
    /// In shelf order. The tour relies on entry 0 being the cheapest decoration not owned, if one
    /// is left.
    /// </summary>
    public readonly List<YachtDecoShopItem> yachtDecoShopItemList = [];

    /// <summary>
    /// Null while no board is open. Tapping the same gift again is recognised by comparing with it.
    /// </summary>
    LimitBoardAni? curLimitItem;
    /// <summary>
    /// Taken in Fill, so the hall is asked for the festival whose shelf was shown.
    /// </summary>
    int eventID;
    /// <summary>
    /// The tour's welcome turns it off; only Fill turns it on again.
    /// </summary>
    bool couldClick = true;

    public static Sprite? CurrencyIcon => Festival.GetActivityCurrency() is > 0 and var currency ? LevelIcons.Prop(currency) : null;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static ActivityHomeManager? Hall => ActivityHomeManager.instance.Live();
    static List<int> GiftLimits => Festival.ValentineYachtDecoGiftsRewardLimit;

    /// <summary>What the running festival sells, in the table's order.</summary>
    public static IEnumerable<SingleActivityYachtDecoInfo> Decorations =>
        (ActivityYachtData.GetSingleActivityYachtInfoListByActivityID(Festival.GetFestivalID()) ?? []).Where(static offer => offer.typeActivity.itemId > 0);

    public override void Init()
    {
        base.Init();
        previewBtn.Click.Add(() => Preview(isGuide: false));
        foreach (var (index, gift) in GiftBtns.Index())
            gift.Click.Add(() => ShowGift(index, autoClose: true));
        tour.Click.Add(GoOn);
        timeTxt.Over.Add(MakeWayForLastCall);
    }

    protected override void Fill()
    {
        (couldClick, sr.Enabled, eventID) = (true, false, Festival.GetFestivalID());
        RefreshYachtItemContent();
        RefreshProgress();
        ReSetGiftsPos();
        timeTxt.Until(Festival.GetFestivalEndTime(), Common.GetActivityRemainTimeTxt);
        Hall?.SetTouchState(false);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // Fill turned scrolling off for the length of the opening animation.
        sr.Enabled = true;
        if (IsOpened)
            ChooseTour();
    }

    /// <summary>
    /// Also ends a running tour. It gives the hall its touches back, so a caller that wants them
    /// off must say so afterwards, as Choose does.
    /// </summary>
    public override void Close()
    {
        EndTour();
        base.Close();
        CloseBoard();
        Hall?.SetTouchState(true);
    }

    /// <summary>
    /// Runs when the countdown ends. An open shop closes, and the exchange panel is queued only if
    /// the player still lacks at least one decoration.
    /// </summary>
    void MakeWayForLastCall()
    {
        if (!IsOpened)
            return;
        Close();
        if (Decorations.Any(static offer => !PropManager.HaveProp(offer.typeActivity.itemId)))
            MultiPanelCtrl.Instance.OpenWhenFree(Common.ActivityYachtAllExchangePanel);
    }

    public override void OnDestroy()
    {
        // Covers a panel destroyed without Close. Only the global flag is released, since EndTour
        // would also touch the tour's object.
        if (isTouring)
            BeginnerGuideManager.SetTutorialOpening(false);
        base.OnDestroy();
    }

    public void JumpToActivityHomeScene()
    {
        ReviveAnimFinishCallback();
        Global.JumpSceneToHome(4);
    }

    [DebugCommand("Festival: get so much of its currency")]
    public static void DebugButtonAction(int amount)
    {
        if (Festival.GetActivityCurrency() is not (> 0 and var currency))
            return;
        PropManager.AddProp(currency, amount, false);
        Global.BeginJumpNum(RewardType.Multifarious);
    }

    // The shelf

    public void RefreshYachtItemContent()
    {
        foreach (var row in yachtDecoShopItemList)
            row.Object.Destroy();
        yachtDecoShopItemList.Clear();
        // False sorts before true, so what is not owned comes first, each half by price: an owned
        // one at 30 and others at 50 and 20 give 20, 50, 30.
        foreach (var offer in Decorations.OrderBy(static offer => PropManager.HaveProp(offer.typeActivity.itemId)).ThenBy(static offer => offer.typeActivity.quantity))
        {
            var row = yachtItem.Copy(yachtItemContent).Get<YachtDecoShopItem>()!;
            (row.Object.Name, row.Object.Shown) = ($"Item{yachtDecoShopItemList.Count + 1}", true);
            row.Init(offer, () => Choose(offer.id));
            yachtDecoShopItemList.Add(row);
        }
        yachtItemContent.Box!.Offset = Vector2.Zero;
    }

    /// <summary>-1 when the player has it already.</summary>
    public int GetTheCheapestItemIndex()
    {
        // MinBy gives null for an empty shelf. On equal prices it takes the first row, and that is
        // one not owned if there is one.
        if (yachtDecoShopItemList.MinBy(static row => row.GetCostValue()) is { } cheapest)
            return cheapest.isHave ? -1 : yachtDecoShopItemList.IndexOf(cheapest);
        Log.Info("No decoration is left to buy");
        return -1;
    }

    void Choose(int item)
    {
        if (!couldClick || !IsOpened)
            return;
        Close();
        // Close has just turned the touches on; they go off again so that nothing in the hall is
        // tapped in the half second before the sheet comes.
        Hall?.SetTouchState(false);
        After(SheetDelay, () => Hall?.ShowSkinBuyNode(item, eventID, isGuide: false));
    }

    void Preview(bool isGuide)
    {
        Close();
        Hall?.PreviewEventDecotation(isGuide);
    }

    // The collection

    public void RefreshProgress()
    {
        // A negative count is shown as zero.
        var count = Math.Max(0, Festival.GetActivityYachtDecoGetCount());
        // The last limit is the full bar: 5 of 20 gives 0.25. The cast keeps this from being an
        // integer division, which would give 0.
        ProgressImg.Value = count / (float)GiftLimits[^1];
        ProgressText.Text = $"{count}/{GiftLimits[^1]}";
        foreach (var (gift, limit) in GiftBtns.Zip(GiftLimits))
            gift.Child("duigouImg")!.Shown = count >= limit;
    }

    /// <summary>
    /// Puts the images back on their places, in case a hop from ShowAllGifts was cut short.
    /// </summary>
    public void ReSetGiftsPos()
    {
        foreach (var gift in GiftBtns)
            gift.Child("Image")!.Box!.Offset = Vector2.Zero;
    }

    public void ShowGiftDialog(int rewardId, SceneObject obj, bool autoClose)
    {
        var board = obj.Child("LimitItem")!.Get<LimitBoardAni>()!;
        if (board == curLimitItem)
        {
            // A second tap on the same gift closes its board, and the close callback clears
            // curLimitItem.
            board.CloseBoard(doCloseCallback: true);
            return;
        }
        CloseBoard();
        curLimitItem = board;
        board.SetCloseCallback(() => curLimitItem = null);
        board.Child("Plate/group")!.Get<RewardSlots>()!.Show(CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(rewardId) ?? []);
        board.DisplayBoard(autoClose);
    }

    void ShowGift(int index, bool autoClose) => ShowGiftDialog(Festival.GetValentineYachtDecoGiftsRewardID(index), GiftBtns[index].Object, autoClose);

    void CloseBoard()
    {
        // The callback is left out because the field is cleared right here; a late callback could
        // forget a board opened since.
        curLimitItem?.CloseSoonBoard(doCloseCallback: false);
        curLimitItem = null;
    }
}
