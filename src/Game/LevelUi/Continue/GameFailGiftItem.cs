/*
 * Draws one pack and carries its purchase through. FillInfo looks up the goods and discount and
 * wires the button, which starts the purchase; the store's answer arrives in PurchaseCallBack. A
 * sale is delivered and saved, the shop panel closes, the goods are shown, and then
 * purchaseCompleteCB gets true. A failed purchase closes the panel and gives it false without
 * showing anything.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The card of a pack: what is in it, what it costs, and its purchase.</summary>
public partial class GameFailGiftItem : Component
{
    const string Pictures = "Assets/CommonPanel/Texture/Ultimate/gamefailgiftshoppanel/treasure_";

    // From the template
    public Button purchaseBtn = null!;
    public Image bundleImg = null!;
    public SceneObject disCountNode = null!;
    public Label discountTxt = null!;
    public SceneObject diamondItemTrans = null!;
    public Label diamondCountTxt = null!;
    public SceneObject propsItemTrans = null!;
    public Label priceTxt = null!;
    public SceneObject Row = null!;

    public string productName = "";
    public int treasureId;
    public List<BonusItem> rewardInfos = [];
    public int discount;
    public Action<bool>? purchaseCompleteCB;

    /// <summary>
    /// The product's bundleTextID serves as the treasure id, and a missing product id becomes an
    /// empty name.
    /// </summary>
    public void FillInfo(ProductInfo baseInfo, Action<bool>? callback) => FillInfo(baseInfo.bundleTextID, baseInfo.productID ?? "", callback);

    public void FillInfo(int treasureId, string productName, Action<bool>? callback)
    {
        (this.treasureId, this.productName, purchaseCompleteCB) = (treasureId, productName, callback);
        var packs = CDManager.Data<DailyBonusInfoTable>();
        // A pack without listed goods gives an empty list, so the card is still drawn, with no
        // diamonds and no rows.
        rewardInfos = packs.GetBonusItemsByTreasureID(treasureId) ?? [];
        discount = packs.GetDiscountByTreasureID(treasureId);
        // The card is filled again at each opening of the shop; without clearing, one click would
        // start a purchase for every earlier fill.
        purchaseBtn.Click.Clear();
        purchaseBtn.Click.Add(OnPurchaseClickHandle);
        RefreshPanel();
    }

    void RefreshPanel()
    {
        bundleImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Pictures}{treasureId}.png");
        bundleImg.NativeSize();
        ShowContents();
        disCountNode.Shown = discount > 0;
        discountTxt.Text = PackSale.DiscountText(discount);
        PurchaseManager.GetProductPriceAndText(productName, out var price, out _);
        priceTxt.Text = price ?? "";
    }

    void ShowContents()
    {
        // Diamonds are merged into one figure, so entries of 50 and 20 show 70, while other goods
        // get a row each.
        var diamonds = rewardInfos.Where(IsDiamonds).Sum(static item => item.param);
        diamondItemTrans.Shown = diamonds > 0;
        diamondCountTxt.Text = $"{diamonds}";
        var props = rewardInfos.FindAll(static item => !IsDiamonds(item));
        // Rows are added but not removed: after a pack with four props, one with two reuses the
        // first two rows and hides the rest.
        while (propsItemTrans.Count < props.Count)
            Row.Copy(propsItemTrans);
        for (var i = 0; i < propsItemTrans.Count; i++)
        {
            propsItemTrans[i].Shown = i < props.Count;
            if (i < props.Count)
                propsItemTrans[i].Get<NormalItem>()!.FillInfo(props[i].itemId, props[i].param, false);
        }
    }

    static bool IsDiamonds(BonusItem item) => item.itemId == (int)EProp.EP_PropDiamonds;

    public void OnPurchaseClickHandle()
    {
        VoiceManager.PlayTouch(true);
        PurchaseManager.Instance.OnPurchaseClicked(productName, PurchaseCallBack, false, Child("ShowImg")?.Get<Image>());
    }

    public void PurchaseCallBack(bool isSuccess, string info, int treasureID)
    {
        if (isSuccess)
            Deliver();
        // The panel learns of the sale as it closes, so it leaves the report to the continue offer
        // to purchaseCompleteCB, after the goods have been shown.
        this.Live()?.Object.GetAbove<GameFailGiftShopPanel>()?.CloseAfterPurchase(isSuccess);
        // With a receipt dialog the goods wait until it closes; without one they are shown at
        // once, so the callback isn't left hanging.
        if (!isSuccess)
            purchaseCompleteCB?.Invoke(false);
        else if (UIManager.GetPanelByName<BuyResultDialog>("BuyResultDialog") is { } receipt)
            receipt.CloseCallBack = ShowGoods;
        else
            ShowGoods();
    }

    /// <summary>It is paid: the player has it, saved, before any dialog tells so.</summary>
    void Deliver()
    {
        foreach (var item in rewardInfos)
            PropManager.AddProp(item.itemId, item.param, false);
        // The purchase record is set before it is added, and Save comes last so that one write
        // covers both goods and record.
        PlayerRuntimeData.SetCurPurchesInfo(CommonDefine.Common.constShopLabelGameFail, PurchaseManager.GetProductPriceByProductID(productName));
        PlayerRuntimeData.AddItem2PurchesInfo();
        PlayerRuntimeData.Save();
    }

    void ShowGoods()
    {
        Action shown = () => purchaseCompleteCB?.Invoke(true);
        // Ids and amounts travel as two parallel lists in the order of rewardInfos, so both must
        // come from the same unfiltered list.
        AnimationHelp.ShowRewardsPanelAnim(rewardInfos.ConvertAll(static item => item.itemId), rewardInfos.ConvertAll(static item => item.param), shown, null);
    }
}
