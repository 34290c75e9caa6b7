/*
 * Runs one page of the event: three wheels, a price and a buy button. SetTurntableRewardList ties
 * the page to a pack, and Refresh decides whether it can be sold now. A press on the buy button
 * turns the first idle wheel without a prize, or starts the purchase once each wheel holds one.
 * The prizes are gathered into a list before the store is asked, and Deliver grants that same list
 * when the store reports success.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>A pack: its diamonds, the three wheels that choose the rest, and the button that turns them and then buys.</summary>
public sealed class FortuneWheelSubPanel : Component
{
    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int SoldOut = 1, NotReady = 2;
    const int SoldOutText = 200290, NotReadyText = 200008, PackText = 201183;

    // From the template
    public List<TurntableController> TurntableList = [];
    public List<Button> SpinBtns = [];
    public Button BuyButton = null!;
    public Label Diamond = null!, discountPrice = null!, originalPrice = null!, saleoffText = null!, cantBuyText = null!, _canBuyTimes = null!;
    public SceneObject Former = null!, Seal = null!;
    public Image Picture = null!;

    byte panelIndex;
    bool purchaseIsInited;
    FortuneWheelPackInfo? mPackInfo;

    static FortuneWheelActivity Event => FortuneWheelActivity.Instance;

    public bool IsOnSale => Event.GetPackCanBuy(panelIndex);

    public void PanelInit()
    {
        foreach (var (wheel, button) in TurntableList.Zip(SpinBtns))
        {
            // Cleared first because PanelInit runs with each SetTurntableRewardList, and a second
            // handler would report a single tap twice.
            button.Click.Clear();
            button.Click.Add(() =>
            {
                VoiceManager.PlayTouch(true);
                wheel.RunTurntable();
                // Comes after RunTurntable, so the report already names the prize just drawn,
                // though the wheel is still turning.
                OnTurntableSpin("wheelRewards");
            });
        }
        BuyButton.Click.Clear();
        BuyButton.Click.Add(OnBuyBtnClick);
    }

    public void SetTurntableRewardList(byte panelIndex)
    {
        PanelInit();
        this.panelIndex = panelIndex;
        mPackInfo = Event.GetFortuneWheelPackInfoByIndex(panelIndex);
        // Without a pack the wheels stay unfilled, and PurchaseInit later shows the page as not
        // ready.
        if (mPackInfo is null)
            return;
        Diamond.Text = $"{mPackInfo.Diamond}";
        var prizes = mPackInfo.LotteryTurntable;
        foreach (var (wheel, pool) in TurntableList.Zip([prizes.Reward1, prizes.Reward2, prizes.Reward3]))
            wheel.SetRewardPool(pool);
    }

    /// <summary>At every opening: the store may be there by now, and a new period has other counts.</summary>
    public void Refresh()
    {
        _canBuyTimes.Text = Event.GetCanBuyTimesStr(panelIndex);
        if (IsOnSale)
            PurchaseInit();
        else
            DisableAllButtons(SoldOut);
    }

    /// <summary>
    /// Asks the store again at each call, so a page that was not ready recovers at a later opening.
    /// Prices are only read once both the store and the pack are there.
    /// </summary>
    public void PurchaseInit()
    {
        purchaseIsInited = PurchaseManager.IsInitialized();
        if (!purchaseIsInited || mPackInfo is null)
        {
            DisableAllButtons(NotReady);
            return;
        }
        SetUsable(true);
        PurchaseManager.GetProductPriceAndText(mPackInfo.Iap, out var text, out var price);
        discountPrice.Text = text ?? "";
        originalPrice.Text = PackSale.PriceBefore(price, mPackInfo.discount);
        saleoffText.Text = PackSale.DiscountText(mPackInfo.discount, gap: "\n");
        Former.Shown = Seal.Shown = mPackInfo.discount > 0;
    }

    /// <summary>
    /// Takes SoldOut or NotReady for the text to show. Another number still disables the buttons,
    /// but leaves the text empty.
    /// </summary>
    public void DisableAllButtons(int param)
    {
        SetUsable(false);
        Former.Shown = Seal.Shown = false;
        cantBuyText.Text = param is SoldOut or NotReady ? Words.Of(param == SoldOut ? SoldOutText : NotReadyText) : "";
    }

    /// <summary>
    /// A wheel showing its result is not idle yet, so the page is held until that time has passed
    /// too.
    /// </summary>
    public bool IsCanSwitchPage() => TurntableList.TrueForAll(static wheel => wheel.TurntableIsIdle());

    public override void OnFrame()
    {
        // holdIndex is set when a turn starts, so the caption changes at the start of the first
        // turn, not at its end.
        foreach (var (wheel, button) in TurntableList.Zip(SpinBtns))
            button.Get<SpinCaption>()!.Show(isAgain: wheel.holdIndex >= 0);
    }

    void SetUsable(bool usable)
    {
        BuyButton.Usable = usable;
        foreach (var button in SpinBtns)
            button.Usable = usable;
        (discountPrice.Object.Shown, cantBuyText.Object.Shown) = (usable, !usable);
    }

    // Buying

    /// <summary>Turns the wheels one after another. Once each holds a prize, it buys.</summary>
    public void OnBuyBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (CheckNetwork.CheckNetError(true))
            return;
        // Checked again at the press, because the period can end while the panel is open.
        if (!IsOnSale || mPackInfo is null || CommonDefine.Common.RefuseAfterEnd(Event.GetActivityLeftTime() > TimeSpan.Zero))
            return;
        List<Goods> goods = [new(Diamonds, mPackInfo.Diamond)];
        foreach (var wheel in TurntableList)
        {
            // A wheel with a prize adds it to the goods. An idle one without is turned, and the
            // press ends there. One that turns or shows its result does neither, so the loop goes
            // on and may start a later wheel meanwhile.
            if (wheel.CanGetReward() && wheel.GetReward(false) is { } prize)
            {
                goods.Add(new(prize.id, prize.number));
            }
            else if (wheel.TurntableIsIdle())
            {
                wheel.RunTurntable();
                return;
            }
        }
        // The diamonds count as one entry, so three wheels need four. If one wheel is still busy
        // there are only three, and nothing is bought.
        if (goods.Count > TurntableList.Count)
            PurchaseGiftPack(goods);
    }

    /// <summary>
    /// Needs mPackInfo to be set, which OnBuyBtnClick has checked.
    /// </summary>
    public void PurchaseGiftPack(List<Goods> goods)
    {
        OnTurntableSpin("packPurchased");
        PurchaseManager.Instance.OnPurchaseClicked(mPackInfo!.Iap, (isSuccess, _, _) =>
        {
            // On failure nothing is reset: the wheels keep their prizes, and the player can press
            // again.
            if (isSuccess)
                Deliver(goods);
        }, false, Picture, Words.Of(PackText));
    }

    // Paid for, so the player has it before the receipt is read.
    void Deliver(List<Goods> goods)
    {
        Event.SetFortuneWheelPackInfoByInfo(panelIndex);
        PackSale.Grant(goods);
        Event.CheckAndHideEnter();
        // The panel may be gone by the time the store answers. The goods are granted by then, and
        // what follows only concerns the display.
        if (this.Live() is null)
            return;
        // Takes the prizes away, so that a further purchase needs new turns.
        foreach (var wheel in TurntableList)
            wheel.ResetTurnable();
        Refresh();
        // The gift show waits until the result dialog is closed. Without that dialog it is left
        // out, but the goods have been granted above.
        UIManager.GetExistencePanelByName<BuyResultDialog>(nameof(BuyResultDialog))?.SetCloseCallBackAct(() =>
        {
            HiddenTopUI._instance.Live()?.ChoseImgByType(HiddenTopUI.HUDType.Diamond, HiddenTopUI.HUDType.Power);
            Gift.Show(Gift.Sum(goods), Object, look: 0, OnRewardFlyEnd);
        });
    }

    public void OnRewardFlyEnd() => HiddenTopUI._instance.Live()?.ChoseImgByType();

    /// <summary>
    /// Prize ids in the order of the wheels, with a space for a wheel that holds none: prizes 5 and
    /// 7 around an unturned wheel give "5, ,7".
    /// </summary>
    public void OnTurntableSpin(string fortuneName) => DataAnalysis.FortuneWheelPack(fortuneName, mPackInfo?.Iap ?? "",
        string.Join(",", TurntableList.Select(static wheel => wheel.GetReward(true) is { } prize ? $"{prize.id}" : " ")));
}
