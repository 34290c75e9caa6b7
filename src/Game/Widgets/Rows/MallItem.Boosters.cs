/*
 * Handles the boosters' side of a shop card: price, lock, purchase and explanation. RefreshItem
 * calls ShowBooster to redraw the card, and OnBuyBtnClick calls BuyBooster or, on a locked card,
 * PropIsLockOnClick. The flag isFreeOne makes the price 0 from SetIsTutorialProp until a purchase
 * succeeds.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// A card of boosters.
public partial class MallItem
{
    const int OwnedText = 200192, FreeText = 200207, LockedText = 200619;
    const float BesideDiamond = 37;

    // From the template
    public Label? ItemCountTxt, ItemHaveCountTxt, InfoTxt;
    public Button? PropInfoBtn;
    public SceneObject? DiamondImg, LockImg;

    public bool isFreeOne;   // the lesson's present

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    int FirstLevel => CDManager.Data<BoosterInfoTable>().GetUsableMinLevel(Info.itemId);
    /// <summary>
    /// Rounded up to whole diamonds: 25 at 0.7 is 17.5 and costs 18. The cast to decimal drops the
    /// float's tiny error, which could otherwise lift 30 at 0.8 from 24 to 25.
    /// </summary>
    int Cost => isFreeOne ? 0 : (int)Math.Ceiling((decimal)GetDiscount() * Info.price);

    /// <summary>
    /// Compares the next level to play with the booster's first. If that is level 5 of its city,
    /// the card is locked with 3 levels passed (4 &lt; 5) and open with 4.
    /// </summary>
    bool IsLocked => itemType == Booster && FirstLevel > 1
        && PlayerRuntimeData.PlayerPassedMaxLevel(Levels.GetCityFromTable(FirstLevel)) + 1 < Levels.GetMainLevelFromTable(FirstLevel);

    public void SetIsTutorialProp()
    {
        Log.Info("SetIsTutorialProp");
        isFreeOne = true;
        RefreshItemCostText();
    }

    public void BuyItemSuccess()
    {
        isFreeOne = false;
        RefreshItem();
    }

    public void RefreshItemCostText()
    {
        if (itemType != Booster)
            return;
        CostTxt.Text = isFreeOne ? Text(FreeText) : $"{Cost}";
        // With the diamond hidden, the word for free needs no room beside it.
        CostTxt.Object.Box!.Offset = CostTxt.Object.Box.Offset with { X = isFreeOne ? 0 : BesideDiamond };
        DiamondImg!.Shown = !isFreeOne;
    }

    void ShowBooster()
    {
        var isLocked = IsLocked;
        ItemImg.Get<GoodsPicture>()!.Show(LevelIcons.BigProp(Info.itemId));
        ItemCountTxt!.Text = $"x{Info.itemCount}";
        ItemHaveCountTxt!.Text = string.Format(Text(OwnedText), PropManager.GetPropCount(Info.itemId));
        ItemCountTxt.Object.Shown = ItemHaveCountTxt.Object.Parent!.Shown = !isLocked;
        LockImg!.Shown = isLocked;
        CommonDefine.Common.SetTargetGray(ItemImg.Object, isLocked, false);
        CommonDefine.Common.SetTargetGray(BuyBtn.Object, isLocked, false);
        CostTxt.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(isLocked ? BtnColorType.Grey : BtnColorType.Green);
        RefreshItemCostText();
    }

    void BuyBooster()
    {
        PurchaseItemDialog.Drop();
        // Cost must be read before BuyItemSuccess ends the free offer. A refused purchase keeps
        // the offer and turns the shop to its diamonds.
        if (!PropManager.PlayerBuyItem(Info.id, Info.itemCount, Cost, BoostBoughtLocation.None))
        {
            Shop?.ChangeTheToggleToDiamon();
            Shop?.SetAutoCloseShop(false);
            return;
        }
        Shop?.IsConsumed = true;
        Shop?.PlayBuyItemAnim(Info.itemId, Info.itemCount, Object);
        BuyItemSuccess();
    }

    public void OnPropInfoBtnClick()
    {
        if (IsLocked)
            PropIsLockOnClick();
        else
            ShowMesInfo(Text(CDManager.Data<BoosterInfoTable>().GetPropExplainID(Info.itemId)));
    }

    public void PropIsLockOnClick()
    {
        var city = Text(CDManager.Data<CityInfoTable>().GetCityNameTextID(Levels.GetCityFromTable(FirstLevel)));
        ShowMesInfo(string.Format(Text(LockedText), city, Levels.GetMainLevelFromTable(FirstLevel)));
    }

    void ShowMesInfo(string words)
    {
        InfoTxt!.Text = words;
        // Toggle closes a bubble that is open, so a second tap on the info button hides the words
        // again.
        InfoTxt.Object.Parent!.Get<LimitItemAni>()!.Toggle();
    }
}
