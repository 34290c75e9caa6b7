/*
 * Each of two buy buttons passes its own product and goods to the shared Buy, which hands them to
 * PackSale.Buy with Close as the callback. Init wires the clicks, and Fill sets prices, contents
 * and countdown when the panel is filled. The countdown takes its time from RemoveAdsPackManager
 * and disables both buttons when it is over. The top bar ignores touches from Fill until Close.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Two packs that end the forced advertisements: a small one, and a large one with diamonds and boosters.</summary>
public class RemoveAdsPackWindow : OfferPanel
{
    public const int _rewardId = 8001018;

    const string _purchaseKey_1 = "remove_advertising_package_3", _purchaseKey_2 = "remove_advertising_package_7";
    const int NoAdsItem = 100702;

    // From the template
    public PackBoard Board = null!;
    public Button BtnPurchaseLow = null!;
    public Label LowPriceText = null!;
    public Image BuyImage = null!;
    public int Discount;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    static PlayerInfoPanel? TopBar => UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel");

    /// <summary>
    /// Rows with the same id are added together: 2 and 3 of one item become a single entry of 5,
    /// for the display and for the sale.
    /// </summary>
    static List<Goods> LargePack =>
        [.. PackSale.ContentsOf(_rewardId).GroupBy(static goods => goods.Id, static (id, same) => new Goods(id, same.Sum(static goods => goods.Count)))];

    public override void Init()
    {
        base.Init();
        BtnPurchaseLow.Click.Add(() => Buy(_purchaseKey_1, [new(NoAdsItem, 1)]));
        Board.BuyBtn.Click.Add(() => Buy(_purchaseKey_2, LargePack));
        Board.TimeText?.Over.Add(() => Board.BuyBtn.Usable = BtnPurchaseLow.Usable = false);
    }

    protected override void Fill()
    {
        TopBar?.SetTouchEnable(false);
        PurchaseManager.RefreshBtnPriceText(LowPriceText, _purchaseKey_1);
        if (Board.ShowPrice(_purchaseKey_2, Discount))
            Board.NormalTxt!.Text = PackSale.PriceBefore(Math.Round((decimal)PurchaseManager.GetProductPriceByProductID(_purchaseKey_2)), Discount);
        // The no-ads item is kept out of the rows only; Buy still receives the whole of LargePack.
        Board.ShowContents(LargePack.FindAll(static goods => goods.Id != NoAdsItem));
        Board.ShowTime(static () => RemoveAdsPackManager.Instance.GetActivityLeftTime().TotalSeconds, Common.GetFormatTimeFromSecond);
        // Undoes the disabling that an earlier countdown may have left behind.
        Board.BuyBtn.Usable = BtnPurchaseLow.Usable = true;
    }

    public override void Close()
    {
        base.Close();
        TopBar?.SetTouchEnable(true);
    }

    void Buy(string product, List<Goods> contents)
    {
        // A player who is already rid of forced advertisements cannot pay for it again while the
        // window is still open.
        if (!PlayerRuntimeData.SeesNoForcedAds)
            PackSale.Buy(product, contents, BuyImage, "", shown: Close);
    }
}
