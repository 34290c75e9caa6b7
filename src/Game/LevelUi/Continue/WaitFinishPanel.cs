/*
 * Offers a way on when a level is about to be lost, and carries the answer back to the level.
 * FillInfo sets the reason and Open builds the offer from it. Using a booster, buying one or
 * watching an advertisement leads through GoOn to ClosePanel, which tells the scene at once to
 * play on. Close gives up through the same ClosePanel, but the scene hears of it only when the
 * closing animation has ended. IsWork and IsAsking guard these paths, so that one offer gets one
 * answer.
 */
using Tobrellan.Game.ConfigureTable;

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
    const int NoTimeTxtID = 200079, NoCustomerTxtID = 200080, EnterUseTxtID = 200084;
    const int LimitAbandonTxtID = 300007, LimitBurnTxtID = 300016, LimitLastCustomerTxtID = 300009;
    const int TipUseMoreChanceTxtID = 300010, TipBuyMoreChanceTxtID = 300011;
    const int TipUseAddTimerTxtID = 300012, TipBuyAddTimerTxtID = 300013;
    const int TipUseAddCustomerTxtID = 300014, TipBuyAddCustomerTxtID = 300015;
    const int ShelfPortions = 3;   // the shop sells three at once
    const float WalkSeconds = 0.3f;

    // From the template
    public Button BuyButton = null!;
    public Button AdButton = null!;
    public Button PacksButton = null!;
    public SceneObject Heroine = null!;
    public SceneObject HeroinePlace = null!;
    public Slider ScoreBar = null!;
    public Image ScoreIcon = null!;
    public Label ScoreTxt = null!;

    /// <summary>
    /// True from Open until ClosePanel or OnDestroy. It is static, so callers can ask without
    /// holding the panel.
    /// </summary>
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

    /// <summary>What answers a loss: the booster, its row in the shop, and the words.</summary>
    sealed record Offer(int Item, int Store, int Title, int UseText, int BuyText, int TutorialStep);

    /// <summary>
    /// Call it before Open, whose RefreshInfo chooses the offer by these two values.
    /// </summary>
    public void FillInfo(bool IsLimit, ECheckResult Result) => (this.IsLimit, GameResult) = (IsLimit, Result);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        // Bound once here, unlike the buy and advertisement buttons, which are cleared and bound
        // again.
        PacksButton.Click.Add(OpenPacks);
    }

    public override void Open()
    {
        base.Open();
        // Set before the check below: a loss that comes while the panel is still closing leaves
        // only this mark, and ReviveAnimFinishCallback sees it and opens again.
        IsWork = true;
        if (IsAnimationing)
            return;
        mIsForceUse = false;
        DuvedeDevivForWaitGameFinish();
        ShowAdButton();
        RefreshInfo();
        ShowScore();
        LevelDress.PutOn(Child("BG/TitleImg"), Child("BG/Fg"), Child("BG/ConfirmBtn/CloseImg"));
        TemporaryShowPanel();
        PlayDialogOpenAnimation();
        SetButtonsUsable();
        // Comes before InitRemindResetInfos, or it would wipe out the reminder just prepared.
        ClearReminder();
        if (FestivalActivityData.Instance.CheckActivityMapIsCanAddBattlePassScore() || IsBurgerTime || Kind == LevelType.LT_StockExchanege)
            InitRemindResetInfos();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // A walk away that still runs would hide her at its end.
        Tweens.Kill(Heroine);
        Heroine.Shown = true;
        Heroine.LocalPosition = Wings.LeftOf(HeroinePlace.LocalPosition);
        Heroine.MoveLocalTo(HeroinePlace.LocalPosition, WalkSeconds);
    }

    public override void OnShow()
    {
        // Removing first keeps a single subscription if OnShow runs twice without an OnHide.
        PropManager.PropChangeCb -= OnStockChanged;
        PropManager.PropChangeCb += OnStockChanged;
        if (IsAsking)
            RefreshInfo();
    }

    public override void OnHide() => PropManager.PropChangeCb -= OnStockChanged;

    // The player went to the shop for diamonds and bought a pack with the booster in it.
    void OnStockChanged(int came)
    {
        if (came > 0 && IsAsking && UIManager.CheckPanelOpeningByName("ShopPanel"))
            RefreshInfo();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        IsWork = false;
    }

    // The level's own bar would lie dimmed under the diamonds.
    void ShowScore()
    {
        ScoreBar.Object.Shown = TargetLodingPanel.InScene is not null;
        if (TargetLodingPanel.InScene is not { } bar)
            return;
        (ScoreIcon.Sprite, ScoreTxt.Text, ScoreBar.Value) = bar.Score;
        // Copied first, then faded out; ClosePanel fades it in again.
        bar.FadeAway(true);
    }

    void SetButtonsUsable() => CloseBtn!.Usable = BuyButton.Usable = AdButton.Usable = true;

    /// <summary>While it comes or goes, nothing is used, bought or given up.</summary>
    bool IsAsking => IsWork && !IsAnimationing;

    // Going on

    public bool OnUseItemClick(bool isForceUse)
    {
        var item = IsLimit ? MoreChanceItemID : useItemID;
        // False means nothing was used and the offer stays. The advertisement counts its daily
        // turn only on true, and BuyGiftReturnPanel shows the panel again on false.
        if (!IsAsking || !PropManager.UseProp(item, BoostUsedLocation.LEVEL_FAIL, 1, isForceUse || mIsForceUse))
            return false;
        PlayerRuntimeData.sLocalActMag.UseItemAtTmpPackage(item);
        GoOn();
        // Only after GoOn, which still records whether this was the tutorial.
        isTutorial = false;
        return true;
    }

    public void OnBuyItemBtnClick()
    {
        if (!IsAsking)
            return;
        (WillBuyStoreID, WillButItemID) = IsLimit ? (MoreChanceStore, MoreChanceItemID)
            : IsTimeOver ? (TimerStoreID, TimerItemID)
            : (CustomerStore, CustomerItemID);
        var price = PriceOf(WillBuyStoreID);
        // A failed purchase leads to the shop for the missing diamonds.
        if (!PropManager.PlayerBuyItem(WillBuyStoreID, 1, price, BoostBoughtLocation.LEVEL_FAIL))
        {
            OpenShop(price);
            return;
        }
        if (!PropManager.UseProp(CDManager.Data<StoreInfoTable>().GetItemID(WillBuyStoreID), BoostUsedLocation.LEVEL_FAIL, 1, false))
        {
            RefreshInfo();   // it is paid and in stock
            return;
        }
        // Read before GoOn, which clears IsLimit.
        if (IsLimit)
            PlayerLevelData.IsUseResume = true;
        GoOn();
    }

    void GoOn()
    {
        DataAnalysis.RecordMissionFailedContinue(GameResult.ToString(), isTutorial);
        IsLimit = IsTimeOver = false;
        // Has to be set before ClosePanel, which reads it to tell the scene to play on.
        IsUsePropReturnGame = true;
        ClosePanel();
    }

    void OpenShop(int price)
    {
        var count = Math.Max(0, CDManager.Data<StoreInfoTable>().GetItemCount(WillBuyStoreID));
        if (count == 0 || price == 0 || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        if (!PurchaseManager.isInitialized)
        {
            UIManager.OpenPanel("NetOffLineDialog");
            return;
        }
        DataAnalysis.RecordShopEntered(EShopEnterSource.LEVEL_FAIL_MENU_BOOST, "GAME_STORE");
        // The price is already that of one portion, so the count is divided too: a row of 3 at a
        // portion price of 60, with 45 diamonds in hand, asks for 1 booster and 15 more diamonds.
        if (UIManager.OpenPanel("ShopPanel") is ShopPanel shop)
            shop.SetWantBuyDiamonds(WillBuyStoreID, WillButItemID, count / ShelfPortions, price, price - PlayerRuntimeData.PlayerDiamons(), true);
        WillBuyStoreID = 0;
    }

    void OpenPacks()
    {
        if (!IsOpened || IsAnimationing || !BuyButton.Usable || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        VoiceManager.PlayTouch(true);
        DataAnalysis.RecordShopEntered(EShopEnterSource.LEVEL_FAIL_MENU_BOOST, nameof(EShopName.FAIL_MINI_STORE));
        // Scaled to nothing instead of closed, so IsWork stays true and BuyGiftReturnPanel can use
        // a bought booster or bring the offer back.
        TemporaryHidePanel();
        UIManager.OpenPanel("GameFailGiftShopPanel");
    }

    /// <summary>The shop has sold what was missing.</summary>
    public void WaitFinishPanelRefresh()
    {
        // The refresh comes first because it binds the button by the new stock; the press then
        // uses the booster, or buys it if there is still none.
        RefreshInfo();
        BuyButton.Press();
    }

    public void BuyGiftReturnPanel(bool isBuySuccess)
    {
        if (!IsWork)
            return;
        // Stock decides here, not isBuySuccess: if the offered booster is there it is used at
        // once, otherwise the offer comes back.
        RefreshInfo();
        if (!OnUseItemClick(false))
            TemporaryShowPanel();
    }

    public void TemporaryShowPanel() => Object.LocalScale = Vector3.One;
    public void TemporaryHidePanel() => Object.LocalScale = Vector3.Zero;
    public void SetIsTutorial(bool value) => isTutorial = value;

    // Closing

    /// <summary>Gives up.</summary>
    public override void Close()
    {
        // A second tap ends here, because the first has cleared IsWork.
        if (!IsAsking)
            return;
        // Only marks the loss; ReviveAnimFinishCallback reports it after the animation.
        IsEnterFail = true;
        ClosePanel();
    }

    public override void OnBackKey()
    {
        // While a reminder is up the back key presses its cross, otherwise the offer's. A cross
        // that is missing, switched off or hidden is not pressed, so the key cannot skip a running
        // animation that has disabled it.
        if ((RemindBasTrans.Shown ? reminderCross : CloseBtn) is { Usable: true, Object.ShownInTree: true } cross)
            cross.Press();
    }

    void ClosePanel()
    {
        if (!IsWork)
            return;
        RemindBasTrans.Shown = false;
        base.Close();
        BuyButton.Click.Clear();
        IsWork = false;
        TargetLodingPanel.InScene?.FadeAway(false);
        SendHeroineAway();
        PlayDialogReviveAnimation();
        SetButtonsUsable();
        if (!IsUsePropReturnGame)
            return;
        IsUsePropReturnGame = false;
        // Sent while the panel is still closing, so the level may be lost again before the
        // animation ends.
        World.Find(GameLogicManager.ScenePath)?.Send("UsePropReturnGame");
    }

    void SendHeroineAway()
    {
        Tweens.Kill(Heroine);
        // Once hidden she is put back at her place, ready for the next walk in.
        Heroine.MoveLocalTo(Wings.LeftOf(HeroinePlace.LocalPosition), WalkSeconds).OnDone(() => (Heroine.Shown, Heroine.LocalPosition) = (false, HeroinePlace.LocalPosition));
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        if (IsWork)
            After(0, Open);   // lost again while it was still closing
        if (!IsEnterFail)
            return;
        // Reset before sending, so that a later closing after a booster does not report a loss.
        IsEnterFail = false;
        World.Find(GameLogicManager.ScenePath)?.Send("ComfirmGameFinish");
    }
}
