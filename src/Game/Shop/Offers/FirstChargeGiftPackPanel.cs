/*
 * Gives a free gift after the first purchase, steered by two saved notices: one tells whether
 * anything was bought, the other whether the gift is still unclaimed. RefreshUI turns them into
 * either the button to the shop or the one that takes the gift. GoBtnOnClick opens the shop and
 * refreshes this panel when it closes; GetBtnOnClick hands the gift over and closes.
 */
using static Tobrellan.Game.EGameNoticeType;

namespace Tobrellan.Game;

/// <summary>A free gift for the first purchase. Until then it leads to the shop.</summary>
public partial class FirstChargeGiftPackPanel : OfferPanel
{
    public const int TreasureID = 8100397;

    const int BuyFirstText = 207821, ThanksText = 207822;

    // From the template
    public PackBoard Board = null!;
    public Button goBtn = null!, getBtn = null!;
    public Label Words = null!;

    /// <summary>Nothing has been bought yet.</summary>
    public bool isFirstCharge;

    public static bool IsUnclaimed => PlayerRuntimeData.IsShowNotice(EGNT_FirstChargePackage);

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        goBtn.Click.Add(GoBtnOnClick);
        getBtn.Click.Add(GetBtnOnClick);
    }

    public override void Open()
    {
        if (PurchaseManager.IsInitialized())
        {
            base.Open();
            return;
        }
        // Without the store the panel does not open: it stays hidden, finishes through the
        // callback and leaves the offline dialog in its place.
        Object.Shown = false;
        ReviveAnimFinishCallback();
        UIManager.OpenPanel("NetOffLineDialog");
    }

    protected override void Fill()
    {
        // Noted however the panel was opened, so the hub will not open it by itself afterwards.
        MultiPanelCtrl.Instance.Add2FirstAutoOpenedList(nameof(FirstChargeGiftPackPanel));
        DataAnalysis.RecordUIImpressed(nameof(FirstChargeGiftPackPanel));
        Board.ShowContents(PackSale.ContentsOf(TreasureID));
        RefreshUI();
    }

    public void RefreshUI()
    {
        isFirstCharge = PlayerRuntimeData.IsShowNotice(EGNT_FirstCharge);
        goBtn.Object.Shown = isFirstCharge;
        getBtn.Object.Shown = !isFirstCharge;
        getBtn.Usable = IsUnclaimed;
        Words.Text = Text(isFirstCharge ? BuyFirstText : ThanksText);
    }

    public void GoBtnOnClick()
    {
        if (UIManager.GetPanelByName<ShopPanel>(nameof(ShopPanel)) is not { } shop)
            return;
        shop.ShowBundles();
        // The shop may outlive this panel, so it is refreshed just if it is still there.
        shop.SetCloseCallBack(() => this.Live()?.RefreshUI());
        DataAnalysis.RecordShopEntered(EShopEnterSource.FIRST_CHARGE, nameof(EShopName.GAME_STORE));
        UIManager.OpenPanel(nameof(ShopPanel));
    }

    public void GetBtnOnClick()
    {
        if (!IsUnclaimed)
            return;
        var gift = PackSale.ContentsOf(TreasureID);
        getBtn.Usable = false;
        // Marked as claimed before anything is granted, so a second click stops at the check
        // above.
        PlayerRuntimeData.SetShowFlag(EGNT_FirstChargePackage, 1, 0);
        PackSale.Grant(gift);
        Close();
        AnimationHelp.ShowRewardsPanelAnim(gift.ConvertAll(static goods => goods.Id), gift.ConvertAll(static goods => goods.Count), null, null);
        // Comes after the notice is set, so the map's button can see that the gift is gone.
        ActivityPanelNew.OnMap?.RefreshFirstChargeGiftPackBtn();
    }
}
