/*
 * Sells four bundles on cards that share one index with products, Pictures and Names. Init wires
 * the buy buttons and the recurring shine, Fill writes contents, prices and names, and
 * OnBoughtResult delivers the goods and looks at the first card again. That card is the only one
 * that gets locked, once the beginner gift counts as bought.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The shop's four bundles side by side. Light runs over their pictures now and then.</summary>
public class BeginnerGiftDialog : OfferPanel
{
    public const int contGiftActivityID = 100008;
    public const float contMaterialDelay = 5;

    const int FirstName = 500001, BoughtText = 200290;

    /// <summary>
    /// The order binds each product to its card, picture and name, and the first must stay the
    /// beginner bundle, because ShowBeginnerBundle locks items[0].
    /// </summary>
    static readonly string[] products =
        [PurchaseManager.contProductBundle1, PurchaseManager.contProductBundle2, PurchaseManager.contProductBundle3, PurchaseManager.contProductBundle4];

    // From the template
    public List<PackBoard> items = [];
    public List<Image> Pictures = [];
    public List<Label> Names = [];
    public float FlowAnimaSpeed = 1, IntervalStopFlowAnimaTime = 1.2f;

    public bool mIsBuying => PurchaseManager.IsBuying;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        foreach (var (index, card) in items.Index())
            card.BuyBtn.Click.Add(() => Buy(index));
        Every(1, contMaterialDelay, Shine);
    }

    protected override void Fill()
    {
        foreach (var (index, card) in items.Index())
        {
            card.ShowContents(PackSale.ContentsOf(PurchaseManager.TreasureOf(products[index])));
            card.ShowPrice(products[index], discount: 0);
            // The names have consecutive text ids, from 500001 for the first card to 500004 for
            // the fourth.
            Names[index].Text = Text(FirstName + index);
        }
        // Has to follow the loop, since ShowPrice would otherwise write the price over the
        // "bought" text.
        ShowBeginnerBundle();
        ChangeFlowMatAnimaSpeed(0);
    }

    public override void Close()
    {
        // Closing is ignored while a purchase is under way, so its result still finds the dialog
        // open.
        if (!mIsBuying)
            base.Close();
    }

    public void OnBoughtResult(bool isSucc, string info, int treasureID)
    {
        if (!isSucc)
            return;
        DataAnalysis.RecordJoinActivity(contGiftActivityID);
        PackSale.Deliver(PackSale.ContentsOf(treasureID));
        ShowBeginnerBundle();
    }

    public void ChangeFlowMatAnimaSpeed(float value)
    {
        // A speed of 0 also sets the colour factor to 0, and any positive speed sets it to 1.
        foreach (var picture in Pictures)
            (picture.Effect!["_Speed"], picture.Effect["_FlowColorMul"]) = (value, value > 0 ? 1 : 0);
    }

    void Shine()
    {
        ChangeFlowMatAnimaSpeed(FlowAnimaSpeed);
        // The light runs for IntervalStopFlowAnimaTime, 1.2 seconds unless the template says
        // otherwise, and is then switched off.
        After(IntervalStopFlowAnimaTime, () => ChangeFlowMatAnimaSpeed(0));
    }

    void Buy(int index)
    {
        if (!Common.OpenCommNetErrorDialog())
            PurchaseManager.Instance.OnPurchaseClicked(products[index], OnBoughtResult, false, Pictures[index]);
    }

    // It can be bought only once.
    void ShowBeginnerBundle()
    {
        var isBought = PlayerRuntimeData.IsRechargedGift(EBoughtGiftType.EBGT_Beginner);
        items[0].BuyBtn.Usable = !isBought;
        if (isBought)
            items[0].NowPrice.Text = Text(BoughtText);
    }
}
