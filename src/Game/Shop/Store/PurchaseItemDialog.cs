/*
 * Offers a booster for diamonds and shows the result of a purchase, with mStatus choosing between
 * the two faces. A player who can pay gets the booster at once; any other is sent to the shop
 * while this dialog stays open underneath. Static fields carry the request between the level, the
 * shop and PurchaseManager, so they describe one request at a time. They stay valid through the
 * closing animation, whose end runs the close callback, refreshes whoever asked and only then
 * resets the flags.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Sells three of a booster for diamonds, where the player has found that none is left.</summary>
public class PurchaseItemDialog : WinBase
{
    const int TitleText = 200191, contSuccess = 200291;
    const int Offer = 0, Bought = 1;
    const int PackSize = 3;

    public static QuickBuyType buyType;
    public static bool sIsPurchasing;       // bought, or gone to the shop from here
    public static bool sPurchasingStatus;   // bought
    public static PropItem? sHUDPropItem;   // the button in a level that asked

    // From the template
    public SceneObject PropPart = null!, BuyResultPart = null!, mLight = null!, BuyPropBtn = null!, BuyResultBtn = null!;
    public Image mPropImg = null!, NeedShowImg = null!;
    public Label TitleTxt = null!, NameTxt = null!, mPropCount = null!, mDescriptTxt = null!, mDiaCountTxt = null!, LackTxt = null!;
    public Button mConfrimBtn = null!;

    public int mPropID, mStatus, mCost;
    public int AniPropID, AniPropCount;   // fly to the top bar at the end
    public Image? InfoImg;                // what was last bought with money
    public Action? CloseAct;

    /// <summary>
    /// The tutorial sells a single piece. The price does not follow from this number; it comes in
    /// with the "cost" parameter.
    /// </summary>
    static int Count => SelectPanelItem.IsTutorial ? 1 : PackSize;

    public static BoostBoughtLocation ConvertToBoostBoughtLocation(QuickBuyType type) => type switch
    {
        QuickBuyType.FromLevSelect => BoostBoughtLocation.LEVEL_START,
        QuickBuyType.FromFailGame => BoostBoughtLocation.LEVEL_FAIL,
        QuickBuyType.FromPauseGame => BoostBoughtLocation.LEVEL_PAUSE,
        QuickBuyType.FromSweet => BoostBoughtLocation.LEVEL_HUD,
        _ => BoostBoughtLocation.None,
    };

    /// <summary>The booster is being bought here, or for diamonds that the player has gone to fetch.</summary>
    public static bool IsSelling(int propId) =>
        sIsPurchasing && UIManager.GetExistencePanelByName<PurchaseItemDialog>("PurchaseItemDialog")?.mPropID == propId;

    /// <summary>The player who came to the shop from here buys something else.</summary>
    public static void Drop()
    {
        if (!sIsPurchasing)
            return;
        // Cleared before the panel closes, so that IsSelling already answers no and the next sale
        // shows its receipt.
        sIsPurchasing = false;
        UIManager.ClosePanel("PurchaseItemDialog");
    }

    public void SetQuickBuyType(QuickBuyType type) => buyType = type;
    public void ADDCloseAction(Action? act) => CloseAct = act;
    public void AddCloseAniFlyItem(int Id, int count) => (AniPropID, AniPropCount) = (Id, count);
    /// <summary>
    /// Keeps the picture for the Bought face, which UpdateInfo shows.
    /// </summary>
    public void NeedShowDiamondBuyResult(Image img, string name) => InfoImg = img;
    public void SetPropID(int PropID) => mPropID = PropID;
    public int GetBuyStatus() => mStatus;
    public void NomalRefresh() => RefreshInfo();

    public void UpdateInfo(int status)
    {
        mStatus = status;
        RefreshInfo();
    }

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        CloseBtn!.Click.Add(OnClose);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        AddCloseAniFlyItem(0, 0);
        // Each opening starts as a new request; flags from the last one would make PurchaseManager
        // treat an ordinary sale as a quiet one.
        sIsPurchasing = sPurchasingStatus = false;
        mPropID = mParam?.GetParam("propID") as int? ?? 0;
        // A missing cost keeps the last one, whereas a missing propID becomes 0, which shows no
        // picture.
        mCost = mParam?.GetParam("cost") as int? ?? mCost;
        UpdateInfo(mParam?.GetParam("status") as int? ?? Offer);
        PlayOpenAnimation();
    }

    public void RefreshInfo()
    {
        // OnClose has disabled the button, and the dialog may be opened again.
        mConfrimBtn.Enabled = true;
        // Any other status leaves the dialog's look and its button's action as they are.
        if (mStatus is not (Offer or Bought))
            return;
        var isOffer = mStatus == Offer;
        PropPart.Shown = BuyPropBtn.Shown = mLight.Shown = CloseBtn!.Object.Shown = isOffer;
        BuyResultPart.Shown = BuyResultBtn.Shown = !isOffer;
        TitleTxt.Text = Text(isOffer ? TitleText : contSuccess);
        // The button serves both faces, so the other face's action has to go first.
        mConfrimBtn.Click.Clear();
        mConfrimBtn.Click.Add(isOffer ? OnConfirm : OnClose);
        if (isOffer)
            ShowOffer();
        else
            NeedShowImg.Sprite = InfoImg.Live()?.Sprite ?? NeedShowImg.Sprite;
    }

    void ShowOffer()
    {
        var boosters = CDManager.Data<BoosterInfoTable>();
        mPropImg.Sprite = mPropID == 0 ? null : LevelIcons.BigProp(mPropID);
        NameTxt.Text = Text(boosters.GetPropNameID(mPropID));
        mDescriptTxt.Text = Text(boosters.GetPropExplainID(mPropID));
        mPropCount.Text = $"x{Count}";
        // At a cost of 90, a player with 70 diamonds reads that 20 are missing; one with 90 can
        // pay and the line stays empty.
        LackTxt.Text = IsAffordable ? "" : string.Format(Text(LanguageManager.contNotEnoughDiamondsInfoID), mCost - PlayerRuntimeData.PlayerDiamons());
        mDiaCountTxt.Text = mCost.ToString();
        mDiaCountTxt.Tint = IsAffordable ? Color.White : Global.NotEnoughMoney();
        mDiaCountTxt.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(IsAffordable ? BtnColorType.Green : BtnColorType.Red);
    }

    bool IsAffordable => PlayerRuntimeData.PlayerDiamons() >= mCost;

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    void OnConfirm()
    {
        // Taps during the closing animation must not buy a second time.
        if (!IsOpened)
            return;
        VoiceManager.PlayTouch(true);
        if (IsAffordable)
            OnPurchase();
        else
            OnOpenShop();
    }

    public void OnPurchase()
    {
        sIsPurchasing = true;
        // The result is kept for the end of the closing animation, where it decides which rows
        // refresh. The dialog closes whether or not the purchase succeeded.
        sPurchasingStatus = PropManager.BuyProp(mPropID, Count, mCost, ConvertToBoostBoughtLocation(buyType));
        OnClose();
    }

    /// <summary>
    /// Prepares the shop by where the player came from. From level selection or a lost level, the
    /// shop is told to close by itself; from elsewhere it is told which booster is wanted, provided
    /// the store table knows it. This dialog is not closed here.
    /// </summary>
    public void OnOpenShop()
    {
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        // Set only once the network check has passed; from here on IsSelling names this booster
        // and PurchaseManager sells without a receipt.
        sIsPurchasing = true;
        var shop = UIManager.GetPanelByName<ShopPanel>("ShopPanel");
        if (buyType is QuickBuyType.FromLevSelect or QuickBuyType.FromFailGame)
            shop?.SetAutoCloseShop(true);
        else if (CDManager.Data<StoreInfoTable>().GetStoreInfoFromPropID(mPropID, out var store, out var count, out var cost, out _))
            shop?.SetWantBuyDiamonds(store, mPropID, count, cost, 0, true);
        DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
        UIManager.OpenPanel("ShopPanel");
    }

    // Closing

    public void OnClose()
    {
        mConfrimBtn.Enabled = false;
        Close();
    }

    /// <summary>
    /// On the Bought face the cross is hidden, so the back key presses the confirm button, which
    /// then does the closing.
    /// </summary>
    public override void OnBackKey()
    {
        if (mStatus == Bought)   // has no cross
            mConfrimBtn.Press();
        else
            base.OnBackKey();
    }

    /// <summary>
    /// An offer plays its closing animation at once. After a purchase the goods fly to the top bar
    /// first, if AddCloseAniFlyItem has named any, and the animation follows a second later.
    /// </summary>
    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        LimitItemAni.CloseOpenBubble();
        mLight.Shown = false;
        if (mStatus != Bought)
        {
            PlayReviveAnimation();
            return;
        }
        if (AniPropID != 0 && AniPropCount != 0)
            AnimationHelp.ShowShopBuyItemAnim([AniPropID], [AniPropCount], NeedShowImg.Object);
        After(1, PlayReviveAnimation);
    }

    /// <summary>
    /// The order matters: the close callback and the refresh still see the flags of this request,
    /// which are cleared after them.
    /// </summary>
    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        var then = CloseAct;
        // Emptied before the call, so that the callback may set a new one without losing it.
        CloseAct = null;
        then?.Invoke();
        PorpNumJumpNumAndRefresh();
        sIsPurchasing = sPurchasingStatus = false;
        buyType = QuickBuyType.None;
    }

    /// <summary>Whoever asked shows the new stock; a level goes on.</summary>
    public void PorpNumJumpNumAndRefresh()
    {
        // Taken and cleared at once, so that the next request does not refresh this button by
        // mistake. With a live button the level is served; without one, the rows of the panels
        // are.
        var button = sHUDPropItem.Live();
        sHUDPropItem = null;
        if (button is not null)
        {
            button.RefreshPropCount(sPurchasingStatus);
            // The level goes on after a cancelled offer too; using the booster at once is left to
            // a successful purchase.
            GameLogicManager.InScene.Live()?.ResumeWhenFree();
            if (sPurchasingStatus)
                button.QuickBuyAutoUseProp();
        }
        else if (sPurchasingStatus)
        {
            // Either panel may be absent, and then its row is null and is passed over.
            Row<SelectPanelItem>()?.SelectPropQuickBuyRefresh();
            Row<PausePanelItem>()?.PausePropQuickBuyRefresh();
        }
        else
        {
            Row<BoosterRow>()?.RefreshInfo();   // a chest of the shop may have held some
        }
    }

    /// <summary>
    /// Finds a row of the given kind that shows this booster, or null if there is none. Rows that
    /// are not initialised yet are left out.
    /// </summary>
    T? Row<T>() where T : BoosterRow
    {
        List<T> rows = [];
        World.All(rows);
        return rows.Find(row => row.isInited && row.ItemID == mPropID);   // a panel that has just been made shows the new stock by itself
    }
}
