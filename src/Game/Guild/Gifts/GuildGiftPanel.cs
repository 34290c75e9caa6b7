/*
 * Sells guild gift packs and then shows the goods. Fill reads the mode and, in Purchase mode only,
 * starts the countdown; PurchaseSetup names the pack on offer, Purchase hands it to the store, and
 * OnBought grants the contents before any show begins. Reveal, a tap and GoOn follow, ending in a
 * closed panel or in the list again. showsPurchase and rewardBtnAct carry the state from one of
 * these steps to the next.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildGift;

/// <summary>The packs side by side. What is bought is in the bag at once; the rest is show.</summary>
public partial class GuildGiftPanel : OfferPanel
{
    const int NameText = 200990, BoughtText = 200994;

    // From the template
    public Countdown timerTxt = null!;
    public SceneObject timerTra = null!, purchaseTra = null!, rewardTra = null!;
    public Label purchaseTxt = null!, purchaseAmountTxt = null!;
    public Image purchaseImg = null!;
    public Button purchaseBtn = null!, rewardBtn = null!;
    public RewardReveal rewardContentTra = null!;

    public GuildGiftMode mode;
    public GuildGiftProduct purchaseName;
    /// <summary>
    /// False until PurchaseSetup has named a pack. Without it a tap could buy guild_pack5, since
    /// that is 0 and so the default of purchaseName.
    /// </summary>
    public bool purchaseInit;

    /// <summary>
    /// Null except between the end of the reveal and the tap that answers it.
    /// </summary>
    Action? rewardBtnAct;
    /// <summary>
    /// True from a granted purchase until GoOn; it keeps CloseIfOver from closing over goods not
    /// yet seen.
    /// </summary>
    bool showsPurchase;

    static GuildGiftManager Gifts => GuildGiftManager.Instance;

    // It also opens from the guild's panel.
    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;

    public override void Init()
    {
        base.Init();
        purchaseBtn.Click.Add(Purchase);
        rewardBtn.Click.Add(() => rewardBtnAct?.Invoke());
        timerTxt.Over.Add(CloseIfOver);
        InitList();
    }

    protected override void Fill()
    {
        // A missing parameter, or one of another type, gives null here and so Repurchase.
        mode = mParam?.GetParam("Mode") as GuildGiftMode? ?? GuildGiftMode.Repurchase;
        mParam = null;
        rewardBtnAct = null;
        rewardTra.Shown = showsPurchase = false;
        timerTra.Shown = mode == GuildGiftMode.Purchase;
        timerTxt.Stop();
        FillList();
        if (mode == GuildGiftMode.Purchase)
            timerTxt.Ask(static () => Gifts.SecondsLeft, Common.GetActivityRemainTimeTxt);
    }

    // What was bought flies to the top bar first.
    public override void OnBackKey()
    {
        // The key does what a tap does. While the reveal still runs there is no action yet, and
        // the key has no effect.
        if (rewardTra.Shown)
            rewardBtnAct?.Invoke();
        else
            base.OnBackKey();
    }

    /// <summary>Goes, and may come again.</summary>
    public void OnShut() => PlayReviveAnimation();

    protected override void Clear()
    {
        timerTxt.Stop();
        rewardContentTra.Clear();
    }

    // What was bought last is seen first; then it closes by itself.
    void CloseIfOver()
    {
        if (!showsPurchase)
            Close();
    }

    // Buying

    public void PurchaseSetup(GuildGiftProduct product)
    {
        (purchaseName, purchaseInit) = (product, true);
        purchaseTra.Shown = true;
        PurchaseManager.GetProductPriceAndText($"{product}", out var price, out _);
        purchaseTxt.Text = price ?? "";
        purchaseAmountTxt.Object.Shown = mode == GuildGiftMode.Purchase;
        purchaseAmountTxt.Text = $"{Words.Of(BoughtText)} {PlayerRuntimeData.GetGuildGiftActivityPurchaseAmount()}/{GuildGiftDefine.ActivityPurchaseAmount}";
    }

    void Purchase()
    {
        VoiceManager.PlayTouch(true);
        if (purchaseInit && !Common.OpenCommNetErrorDialog())
            PurchaseManager.Instance.OnPurchaseClicked($"{purchaseName}", OnBought, false, purchaseImg, Words.Of(NameText));
    }

    void OnBought(bool isSuccess, string info, int treasureId)
    {
        if (!isSuccess)
            return;
        // Taken once, so that the grant and the later reveal use the same contents even if another
        // pack is named in between.
        var (product, contents) = (purchaseName, GuildGiftManager.Instance.DefineGiftPlayer[(int)purchaseName].Contents);
        if (mode == GuildGiftMode.Purchase)
            PlayerRuntimeData.AddGuildGiftActivityPurchaseAmount(1);
        PackSale.Grant(contents);
        PropManager.SuperHeartCtl(true, 0, 0);
        GuildManager.Instance.ServerChatGuildGiftPurchase(product);
        Gifts.ActivityRelatedRefresh();
        // The store may answer after the panel has gone. The goods are granted by then, so only
        // the show is left out.
        if (this.Live() is null || !IsOpened)
            return;
        ListStatus(false);
        (purchaseTra.Shown, showsPurchase) = (false, true);
        // An open receipt comes first; the reveal starts when it closes.
        if (UIManager.GetExistencePanelByName<BuyResultDialog>("BuyResultDialog") is { IsOpened: true } receipt)
            receipt.SetCloseCallBackAct(() => Reveal(contents));
        else
            Reveal(contents);
    }

    void Reveal(List<Goods> contents)
    {
        // Asked again, because the panel may have closed while the receipt was being read.
        if (this.Live() is null || !IsOpened)
            return;
        rewardTra.Shown = true;
        rewardContentTra.Show(contents, () => rewardBtnAct = () =>
        {
            // Emptied before the flight, so a second tap cannot start it twice.
            rewardBtnAct = null;
            rewardContentTra.Fly(GoOn);
        });
    }

    void GoOn()
    {
        rewardTra.Shown = showsPurchase = false;
        // If the time ran out during the show, CloseIfOver held back, and the panel closes here
        // instead.
        if (mode == GuildGiftMode.Repurchase || Gifts.ActivityStatus == ActivityStatus.None)
        {
            Close();
            return;
        }
        ListStatus(true);
        PurchaseSetup(purchaseName);
    }
}
