/*
 * Halts a level that is about to be lost and lets the player go on or give up. FillInfo comes
 * before Open, since RefreshInfo picks the offer from IsLimit and GameResult and wires the main
 * button to using or buying. Both ways on meet in GoOn, which sets IsUsePropReturnGame, so that
 * ClosePanel tells the scene at once; Close sets IsEnterFail instead, and the scene hears of it
 * when the leaving animation ends. The static IsWork is true from Open to ClosePanel.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The level is about to be lost: goes on for a booster in stock, for diamonds or for an advertisement.</summary>
public partial class WaitFinishPanel : WinBase
{
    public const int TimerItemID = 100301;
    public const int CustomerItemID = 100302;
    public const int MoreChanceItemID = 100303;
    public const int TimerStoreID = 101;
    public const int CustomerStore = 102;
    public const int MoreChanceStore = 111;
    public const int WatchAdsMaxNum = 1;

    const int MoreTimeItemID = 100305;
    const int MoreCustomersItemID = 100304;
    const int EnterUseTxtID = 200084;
    const int ShelfPortions = 3;   // the shop sells three at once
    const float WalkSeconds = 0.3f;

    public static bool IsWork;
    public static bool isTutorial;
    public bool IsLimit;   // a rule was broken
    public ECheckResult GameResult;
    public bool IsTimeOver;
    public int useItemID = -1;
    public int WillBuyStoreID;
    public int WillButItemID;
    public bool mIsForceUse;
    public bool IsUsePropReturnGame;
    public bool IsEnterFail;
    [Pending] public ResetRemindType resetRemindType;   // what giving up costs in events
    [Pending] public Action? RemindResetCallBack;

    Button? buyButton, adButton;
    SceneObject? heroine, heroinePlace;

    /// <summary>What answers a loss: the booster, its row in the shop, and the words.</summary>
    sealed record Offer(int Item, int Store, int Title, int UseText, int BuyText, int TutorialStep);

    public void FillInfo(bool IsLimit, ECheckResult Result) => (this.IsLimit, GameResult) = (IsLimit, Result);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        CloseBtn = Child("BG/ConfirmBtn")?.Get<Button>();
        CloseBtn?.Click.Add(Close);
        buyButton = Child("BG/RescuedBtns/BuyItemBtn")?.Get<Button>();
        adButton = Child("BG/RescuedBtns/WatchAdBtn")?.Get<Button>();
        heroine = Child("BG/VezDb");
        heroinePlace = Child("BG/VezPos");
    }

    public override void Open()
    {
        base.Open();
        IsWork = true;
        if (IsAnimationing)
            return;
        // The ad button is settled before RefreshInfo, because CallTutorial looks at whether it is
        // shown.
        ShowAdButton();
        RefreshInfo();
        LevelDress.PutOn(Child("BG/TitleImg"), Child("BG/Fg"), Child("BG/ConfirmBtn/CloseImg"));
        TemporaryShowPanel();
        PlayDialogOpenAnimation();
        SetButtonsUsable();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // If the panel was closed during its opening animation, the heroine must not walk in any
        // more.
        if (heroine is null || heroinePlace is null || !IsWork)
            return;
        heroine.Shown = true;
        heroine.LocalPosition = heroinePlace.LocalPosition with { X = heroinePlace.LocalPosition.X - Screen.Width };
        heroine.MoveLocalTo(heroinePlace.LocalPosition, WalkSeconds);
    }

    void SetButtonsUsable()
    {
        // Runs on opening and closing, which also undoes the lock that WatchAd puts on the ad
        // button.
        foreach (var button in new[] { CloseBtn, buyButton, adButton })
        {
            if (button is not null)
                button.Usable = true;
        }
    }

    // What is offered

    Offer? FindOffer()
    {
        // A broken rule is looked at before time and customers. For a result not listed, title and
        // step are 0: the old title stays and no tutorial is called.
        if (IsLimit)
        {
            var (title, step) = GameResult switch
            {
                ECheckResult.ECR_LastCustomer => (300009, 3),
                ECheckResult.ECR_Burned => (300016, 4),
                ECheckResult.ECR_Abandon => (300007, 5),
                _ => (0, 0),
            };
            return new(MoreChanceItemID, MoreChanceStore, title, 300010, 300011, step);
        }
        // The booster 100305 is offered only if in stock, else 100301. Both point to the same shop
        // row, so the price does not depend on the choice.
        if (IsTimeOver)
            return PropManager.HaveProp(MoreTimeItemID)
                ? new(MoreTimeItemID, TimerStoreID, 200079, 300092, 300093, 1)
                : new(TimerItemID, TimerStoreID, 200079, 300012, 300013, 1);
        // In a level with a time limit that was not lost by time there is no offer, and
        // RefreshInfo leaves texts and button untouched.
        if (GameModeBase.MaxTime > 0)
            return null;
        return PropManager.HaveProp(MoreCustomersItemID)
            ? new(MoreCustomersItemID, CustomerStore, 200080, 300094, 300095, 2)
            : new(CustomerItemID, CustomerStore, 200080, 300014, 300015, 2);
    }

    void RefreshInfo()
    {
        // Must be set before FindOffer, which reads it.
        IsTimeOver = GameResult == ECheckResult.ECR_TimeOverFail;
        if (FindOffer() is not { } offer)
            return;
        if (!IsLimit)
            useItemID = offer.Item;
        // A booster in the level's temporary package can be used even with none in stock.
        mIsForceUse = PlayerRuntimeData.sLocalActMag.IsHaveItemInLevelTmpPackage(offer.Item);
        var stock = PropManager.GetPropCount(offer.Item);
        var isThere = stock > 0 || mIsForceUse;
        if (Child("BG/ItemIconImg")?.Get<Image>() is { } icon)
            icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/BigProp/prop_big_{offer.Item}.png");
        if (offer.Title != 0)
            Write("BG/TitleImg/MessageTxt_1", Text(offer.Title));
        Write("BG/MessageTxt_2", Text(isThere ? offer.UseText : offer.BuyText));
        Show("BG/ItemIconImg/ItemCountImg", isThere);
        // A stock of 4 reads *4, but a booster from the package reads *1 whatever the stock.
        Write("BG/ItemIconImg/ItemCountImg/ItemCountTxt", $"*{(mIsForceUse ? 1 : stock)}");
        ShowButton(isThere, PriceOf(offer.Store));
        CallTutorial(offer.TutorialStep, isThere);
    }

    void ShowButton(bool isThere, int price)
    {
        // A price of 10 with 10 diamonds is still Buy; with 9 it is GoShop. That only colours the
        // price: the tap runs OnBuyItemBtnClick in both cases, which opens the shop when the
        // purchase fails.
        var content = isThere ? BuyItemContentType.Use : price > PlayerRuntimeData.PlayerDiamons() ? BuyItemContentType.GoShop : BuyItemContentType.Buy;
        const string button = "BG/RescuedBtns/BuyItemBtn/";
        Show(button + "OKTxt", content == BuyItemContentType.Use);
        Show(button + "DiamondImg", content != BuyItemContentType.Use);
        Show(button + "BuyTxt", content != BuyItemContentType.Use);
        Write(button + "OKTxt", Text(EnterUseTxtID));
        Write(button + "BuyTxt", content == BuyItemContentType.GoShop ? $"<color=#fff000>{price}</color>" : price.ToString());
        // RefreshInfo can run several times on an open panel, so the old handler goes first;
        // otherwise one tap could both buy and use.
        buyButton?.Click.Clear();
        buyButton?.Click.Add(isThere ? UseOne : OnBuyItemBtnClick);
    }

    void UseOne() => OnUseItemClick(false);

    /// <summary>
    /// The row's cost is for three, so 30 gives 10 and 20 gives 6, rounded down. A negative cost
    /// counts as 0.
    /// </summary>
    static int PriceOf(int store) => Math.Max(0, CDManager.Data<StoreInfoTable>().GetItemCost(store)) / ShelfPortions;

    void CallTutorial(int step, bool isThere)
    {
        if (step == 0)
            return;
        // The tutorial points at the ad button only if the booster is missing and that button is
        // shown.
        var target = isThere || adButton is not { Object.Shown: true } ? buyButton : adButton;
        After(0.5, () => BeginnerGuideManager.Instance?.CheckTutorial(TriggerType.GameFail, step, target?.Object));
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    void Write(string path, string text)
    {
        if (Child(path)?.Get<Label>() is { } label)
            label.Text = text;
    }

    void Show(string path, bool on)
    {
        if (Child(path) is { } part)
            part.Shown = on;
    }

    // Going on

    public bool OnUseItemClick(bool isForceUse)
    {
        var item = IsLimit ? MoreChanceItemID : useItemID;
        // When the use is refused the panel stays open and unchanged, and the caller learns it
        // from false.
        if (!PropManager.UseProp(item, BoostUsedLocation.LEVEL_FAIL, 1, isForceUse || mIsForceUse))
            return false;
        PlayerRuntimeData.sLocalActMag.UseItemAtTmpPackage(item);
        GoOn();
        // Cleared only now, because GoOn still reports it.
        isTutorial = false;
        return true;
    }

    public void OnBuyItemBtnClick()
    {
        (WillBuyStoreID, WillButItemID) = IsLimit ? (MoreChanceStore, MoreChanceItemID)
            : IsTimeOver ? (TimerStoreID, TimerItemID)
            : (CustomerStore, CustomerItemID);
        var price = PriceOf(WillBuyStoreID);
        if (!PropManager.PlayerBuyItem(WillBuyStoreID, 1, price, BoostBoughtLocation.LEVEL_FAIL))
        {
            OpenShop(price);
            return;
        }
        // What was bought is used up at once, so a successful purchase leaves the stock as it was.
        if (!PropManager.UseProp(CDManager.Data<StoreInfoTable>().GetItemID(WillBuyStoreID), BoostUsedLocation.LEVEL_FAIL, 1, false))
        {
            RefreshInfo();   // it is paid and in stock
            return;
        }
        // GoOn clears IsLimit, so this has to be asked before it.
        if (IsLimit)
            PlayerLevelData.IsUseResume = true;
        GoOn();
    }

    void GoOn()
    {
        DataAnalysis.RecordMissionFailedContinue(GameResult.ToString(), isTutorial);
        // Cleared so that the next loss in the same level is judged afresh.
        IsLimit = IsTimeOver = false;
        IsUsePropReturnGame = true;
        ClosePanel();
    }

    void OpenShop(int price)
    {
        var count = Math.Max(0, CDManager.Data<StoreInfoTable>().GetItemCount(WillBuyStoreID));
        // With nothing to sell, no price or no network the shop stays shut and the panel waits as
        // it is.
        if (count == 0 || price == 0 || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.LEVEL_FAIL_MENU_BOOST, "GAME_STORE");
        // The shop is told the portions and the diamonds missing: a count of 3 makes 1 portion,
        // and a price of 30 with 12 in hand lacks 18.
        if (UIManager.OpenPanel("ShopPanel") is ShopPanel shop)
            shop.SetWantBuyDiamonds(WillBuyStoreID, WillButItemID, count / ShelfPortions, price, price - PlayerRuntimeData.PlayerDiamons(), true);
        WillBuyStoreID = 0;
    }

    /// <summary>The shop has sold what was missing.</summary>
    public void WaitFinishPanelRefresh()
    {
        // The refresh comes first because it rewires the button; the press then uses the booster
        // if it is in stock, or else tries to buy it.
        RefreshInfo();
        buyButton?.Press();
    }

    public void BuyGiftReturnPanel(bool isBuySuccess)
    {
        RefreshInfo();
        // The stock decides here, not the argument: if the booster cannot be used, the panel is
        // made visible again.
        if (!OnUseItemClick(false))
            TemporaryShowPanel();
    }

    public void TemporaryShowPanel() => Object.LocalScale = Vector3.One;
    /// <summary>
    /// Scale zero only hides the panel; IsWork, the offer and the handlers stay.
    /// </summary>
    public void TemporaryHidePanel() => Object.LocalScale = Vector3.Zero;
    public void SetIsTutorial(bool value) => isTutorial = value;

    // Closing

    /// <summary>Gives up.</summary>
    public override void Close()
    {
        // Without this, a tap on the close button while the panel leaves after GoOn would also
        // report the level as lost.
        if (!IsWork)
            return;
        IsEnterFail = true;
        ClosePanel();
    }

    void ClosePanel()
    {
        Show("RemindReset", false);
        // The base is called directly, since this class's own Close would mark the level as given
        // up.
        base.Close();
        // No further purchase or use can start during the leaving animation.
        buyButton?.Click.Clear();
        IsWork = false;
        SendHeroineAway();
        PlayDialogReviveAnimation();
        SetButtonsUsable();
        if (!IsUsePropReturnGame)
            return;
        // Reset before the message goes out, so that a later closing does not send it again.
        IsUsePropReturnGame = false;
        World.Find(GameLogicManager.ScenePath)?.Send("UsePropReturnGame");
    }

    void SendHeroineAway()
    {
        if (heroine is not { Shown: true } || heroinePlace is null)
            return;
        // Stops an entry still under way, or two moves would pull at her.
        Tweens.Kill(heroine);
        heroine.MoveLocalTo(heroinePlace.LocalPosition with { X = heroinePlace.LocalPosition.X - Screen.Width }, WalkSeconds).OnDone(() => heroine.Shown = false);
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // After going on there is nothing to report here, as ClosePanel has already told the
        // scene.
        if (!IsEnterFail)
            return;
        IsEnterFail = false;
        World.Find(GameLogicManager.ScenePath)?.Send("ComfirmGameFinish");
    }
}
