/*
 * Carries the common course of a sale: a subclass supplies salePackData and calls ShowPack, which
 * fills in look, price, contents and countdown. A click starts the purchase only while the pack
 * runs, the network answers and a price is known. OnBoughtResult then records the sale and
 * delivers Contents. Subclasses can replace both Contents and RecordSale.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Sells one pack at a discount.</summary>
public abstract class SalePackPanel : OfferPanel
{
    protected const string NoParameters = "mParam  is wrong , please check";

    // From the template, or from the pack's look
    public OfferScene Scene = null!;
    public PackBoard Board = null!;

    public SalePackData salePackData;

    /// <summary>The store has told a price: before that, nothing can be bought.</summary>
    public bool IsHaveAddProductInit { get; private set; }

    // A pack that its template names has no dates.
    bool HasEnded => salePackData.EndTime > 0 && salePackData.SecondsLeft() < 0;

    protected virtual List<Goods> Contents => salePackData.Contents();

    public override void Init()
    {
        base.Init();
        Board.Live()?.BuyBtn.Click.Add(OnBuyBtnClick);
    }

    /// <summary>
    /// Asked again every frame, so the button goes dead when the end passes while the panel is
    /// open. An end date of 0 never counts as ended.
    /// </summary>
    public override void OnFrame() => Board.Live()?.BuyBtn.Usable = !HasEnded;

    /// <summary>
    /// The answer of ShowPrice becomes the flag that OnBuyBtnClick tests, so this has to run before
    /// a purchase can start.
    /// </summary>
    public void CheckPriceAndNormalPrice() => IsHaveAddProductInit = Board.ShowPrice(salePackData.ProductName ?? "", salePackData.Discount);

    public void SetRewardsInfo() => Board.ShowContents(Contents);

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        RemoteGiftManager.Instance.SetGiftPanelOpenFlag($"{salePackData.Titlekey}");
    }

    public void OnBuyBtnClick()
    {
        // The order matters: an ended pack raises no network dialog, while a player without a
        // connection gets one even if the price is still missing.
        if (!HasEnded && !CommonDefine.Common.OpenCommNetErrorDialog() && IsHaveAddProductInit)
            PurchaseManager.Instance.OnPurchaseClicked(salePackData.ProductName!, OnBoughtResult, false, Scene.Toy, Text(salePackData.TitleText()));
    }

    public void OnBoughtResult(bool isSuccess, string info, int treasureID)
    {
        if (!isSuccess)
            return;
        RecordSale();
        PackSale.Deliver(Contents, Close);
    }

    /// <summary>
    /// Takes the pack out of the running gifts; a pack that is kept elsewhere needs its own
    /// override.
    /// </summary>
    protected virtual void RecordSale() => RemoteGiftManager.Instance.RemoveBoughtGiftInfo(salePackData.Titlekey);

    /// <param name="place">Where analytics say that it was seen.</param>
    protected void ShowPack(string? place, Func<double>? secondsLeft)
    {
        Sky.Sprite = Scene.Sky;
        OfferScene.Write(Scene.Logo, salePackData.TitleText());
        CheckPriceAndNormalPrice();
        SetRewardsInfo();
        Board.ShowTime(secondsLeft);
        DataAnalysis.RecordGiftShow(salePackData.ProductName ?? "", place ?? "");
    }

    protected override void Clear() => Board.ClearRows();
}
