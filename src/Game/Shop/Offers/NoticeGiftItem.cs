/*
 * Sells one offer inside a dialog, with its data taken either from the activity table or from a
 * remote pack. Both Setup methods go through Offer, which stores the product, the callback and the
 * activity type, asks for the price and writes the price texts. OnBuyClick hands OnBoughtResult to
 * the purchase manager, and that method turns a successful purchase into goods and delivers them.
 * isCtrlByDDNA decides where the discount and the contents come from, so a Setup has to run before
 * the offer is shown or bought.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>One offer of a dialog: its prices, its discount and its purchase. It comes from the tables, or with a remote pack.</summary>
public class NoticeGiftItem : Component
{
    public const int contNoticeGiftID = 100010;

    // From the template, as far as it shows them
    public int NameID;
    public Label? BuyText, NormalBuyText, DiscountTxt, MainDiamondTxt;
    public List<Image> PropImgArr = [];
    public Image? GiftImg;

    public int Id = -1;
    public string mAppleProductID = "";
    public Action? mCallback;   // when the receipt has been read
    public decimal ItemPrice;
    public string? ItmePriceTxt;
    public bool isCtrlByDDNA;
    public DmSaveData.SalePackData ThisProductData;
    public ELocalActType ThisProductType;
    public List<int> rewards = [], counts = [];

    static ActivityInfoTable Activities => CDManager.Data<ActivityInfoTable>();

    public static string GetShopNameByProductID(string pId) => "";

    public void Setup(string appleProductID, Action? callback, ELocalActType actType)
    {
        // Offer already reads this flag when it picks the discount, so it must be cleared before
        // the call.
        isCtrlByDDNA = false;
        Offer(appleProductID, callback, actType);
    }

    public void Setup(DmSaveData.SalePackData packData, Action? callback, ELocalActType actType)
    {
        (isCtrlByDDNA, ThisProductData) = (true, packData);
        Offer(packData.ProductName ?? "", callback, actType);
        RefreshRewardsImgInfo();
    }

    void Offer(string product, Action? callback, ELocalActType actType)
    {
        (mAppleProductID, mCallback, ThisProductType) = (product, callback, actType);
        // ELAT_None is not looked up in the table: Id becomes -1, and a table offer then asks for
        // its discount with that -1.
        Id = actType == ELocalActType.ELAT_None ? -1 : Activities.getIDFromType((int)actType);
        PurchaseManager.GetProductPriceAndText(product, out ItmePriceTxt, out ItemPrice);
        RefreshNormalBuyText();
    }

    public void RefreshNormalBuyText()
    {
        BuyText?.Text = ItmePriceTxt ?? "";
        // With a discount of 0 or less only the buy price is written; the former price and the
        // seal keep the text they had.
        var discount = isCtrlByDDNA ? ThisProductData.Discount : Activities.getDiscountOff(Id);
        if (discount <= 0)
            return;
        NormalBuyText?.Text = PackSale.PriceBefore(ItemPrice, discount);
        DiscountTxt?.Text = PackSale.DiscountText(discount, gap: "\n");
    }

    public void RefreshRewardsImgInfo()
    {
        var contents = RemoteContents();
        var others = contents.FindAll(static goods => !goods.IsDiamonds);
        MainDiamondTxt?.Text = $"{contents.Find(static goods => goods.IsDiamonds).Count}";
        foreach (var (index, slot) in PropImgArr.Index())
        {
            // Slots without goods are hidden: three slots and two goods leave the third one dark.
            // Goods beyond the last slot are not drawn, yet they are still delivered.
            slot.Object.Shown = index < others.Count;
            if (index >= others.Count)
                continue;
            slot.Sprite = LevelIcons.Prop(others[index].Id);
            slot.Object.GetBelow<Label>(hidden: true)?.Text = $"x{others[index].Count}";
        }
    }

    public void OnBuyClick()
    {
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            PurchaseManager.Instance.OnPurchaseClicked(mAppleProductID, OnBoughtResult, false, GiftImg, NameID == 0 ? "" : LanguageManager.Instance.GetText(NameID));
    }

    public void OnBoughtResult(bool isSucc, string info, int treasureID)
    {
        if (!isSucc)
            return;
        DataAnalysis.RecordJoinActivity(contNoticeGiftID);
        if (ThisProductType == ELocalActType.ELAT_NoticeGiftDialog)
            PlayerRuntimeData.RechargeGift(EBoughtGiftType.EBGT_Notice);
        // The treasure that the store reports counts only for offers from the tables; a remote
        // pack delivers what its own dictionary lists.
        var contents = isCtrlByDDNA ? RemoteContents() : PackSale.ContentsOf(treasureID);
        (rewards, counts) = (contents.ConvertAll(static goods => goods.Id), contents.ConvertAll(static goods => goods.Count));
        PackSale.Deliver(contents, mCallback);
    }

    /// <summary>Diamonds first. What is no number is left out.</summary>
    List<Goods> RemoteContents()
    {
        var contents = new List<Goods>();
        foreach (var (item, amount) in ThisProductData.RewardsDic ?? [])
        {
            // "2000" of "100402" becomes 2000 pieces of item 100402, while an amount of "0" or
            // "abc" is logged and skipped. A missing dictionary gives an empty list.
            if (int.TryParse(item, out var id) && int.TryParse(amount, out var count) && count > 0)
                contents.Add(new(id, count));
            else
                Log.Warn($"The pack {mAppleProductID} holds \"{amount}\" of \"{item}\"; left out");
        }
        // True sorts above false here, and the sort is stable, so the other goods keep their order
        // behind the diamonds.
        return [.. contents.OrderByDescending(static goods => goods.IsDiamonds)];
    }
}
