/*
 * Opens, fills and closes the shop, and carries the errand of a booster that waits for diamonds.
 * Open turns the player away when the store is not ready; otherwise Fill resets the state of this
 * opening and draws the pages. SetWantBuyDiamonds stores the errand in autoBuyItemData, and
 * CheckAutoBuyItem later buys the booster and may close the shop. Close notes what it still needs,
 * calls the caller back and decides what opens next. Both Close and a refused Open run
 * ForgetErrand, so an errand does not reach the next opening.
 */
using Tobrellan.Game.GameAds;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The shop: bundles and diamonds from the store, boosters and chests for diamonds.</summary>
public partial class ShopPanel : TopPanel
{
    const int LessonStep = 2165;
    const int LevelAfterLesson = 13;

    /// <summary>The booster that the player came for: it is bought as soon as he has the diamonds.</summary>
    public sealed record AutoBuyItemData(int StoreId, int ItemId, int ItemCount, int Cost, int ExtraDiamondCost, bool AutoCloseShop);

    // From the template
    public SceneObject ShopBG = null!;
    public SceneObject DoubleDiamondGo = null!;
    public Countdown DoubleDiamondLeftTimeText = null!;

    public bool AutoCloseShop;                     // after the next diamonds
    public bool IsConsumed;                        // something was bought in this opening
    public bool IsCanOpenPanelAfrerClose = true;   // nobody else takes over afterwards
    public bool IsFromTutorial;
    public bool isDoubleDiamond;
    public int YachtNum;
    public AutoBuyItemData? autoBuyItemData;
    public new Action? CloseCallBack;

    /// <summary>
    /// Remembers the outcome of the last Open, for a SetCloseCallBack that comes after it.
    /// </summary>
    bool wasRefused;

    /// <summary>
    /// Compares the start of the name, so "Home" also matches "Home4"; code that tells them apart
    /// must ask for "Home4" first.
    /// </summary>
    static bool IsIn(string scene) => Scenes.Active.Name.StartsWith(scene, StringComparison.Ordinal);

    public override void Init()
    {
        base.Init();
        WirePages();
        MakeDiamondRows();
        MakeBoosterRows();
        DoubleDiamondLeftTimeText.Over.Add(StopDoubleDiamondTweener);
    }

    public override void Open()
    {
        wasRefused = !PurchaseManager.Instance.CheckInitialized();
        if (wasRefused)
        {
            Refuse();
            return;
        }
        if (!IsOpened)
            base.Open();
    }

    protected override void Fill()
    {
        IsConsumed = false;
        isNeedSendBundlesRecord = true;
        IsFromTutorial = BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID is LessonStep or LessonStep + 1;
        // Off while the shop is open; both Close and OnDestroy turn it on again, or the game would
        // be left without multiple touches.
        Touches.Multi = false;
        FillInfo();
        // Comes before CheckToggleStatus, whose entrance of the rows skips hidden ones. Without an
        // errand 0 diamonds are missing and every pack shows.
        AutoHideDiamondItem(autoBuyItemData?.ExtraDiamondCost ?? 0);
        CheckDoubleDiamondState();
        CheckToggleStatus();
    }

    void Refuse()
    {
        Object.Shown = false;
        ReviveAnimFinishCallback();
        ForgetErrand();
        UIManager.OpenPanel("NetOffLineDialog");
    }

    // What callers want of it

    public void SetCannotOpenAdsPanelAfterClose() => IsCanOpenPanelAfrerClose = false;
    public void SetAutoCloseShop(bool close) => (AutoCloseShop, IsCanOpenPanelAfrerClose) = (close, !close);
    public void SetYachtNum(int num) => YachtNum = num;
    public void ClearAutoBuyItem() => autoBuyItemData = null;

    /// <summary>
    /// Storing a callback, even null, also rules out the video after this opening.
    /// </summary>
    public void SetCloseCallBack(Action? cb)
    {
        // It did not open, so it will not close.
        if (wasRefused && !PurchaseManager.IsInitialized())
            cb?.Invoke();
        else
            (CloseCallBack, IsCanOpenPanelAfrerClose) = (cb, false);
    }

    /// <summary>Before or after opening. Packs that would not make up for the missing diamonds are left out.</summary>
    public void SetWantBuyDiamonds(int storeid, int id, int count, int cost, int diamonds, bool autoClose)
    {
        autoBuyItemData = new(storeid, id, count, cost, diamonds, autoClose);
        ChangeTheToggleToDiamon();
        // Fill does this too when the shop opens later; here it serves a shop that is already
        // open.
        AutoHideDiamondItem(diamonds);
    }

    public void CheckAutoBuyItem()
    {
        var wanted = autoBuyItemData;
        // Cleared before anything is bought, so one errand can't buy twice.
        autoBuyItemData = null;
        var isBought = wanted is not null && BuyWanted(wanted);
        // The errand's own wish wins over the panel's, and it closes the shop even when the
        // booster could not be bought.
        if (wanted?.AutoCloseShop ?? AutoCloseShop)
            Close();
        if (isBought && WaitFinishPanel.IsWork && UIManager.GetExistencePanelByName<WaitFinishPanel>("WaitFinishPanel") is { IsOpened: true } offer)
            offer.WaitFinishPanelRefresh();
    }

    bool BuyWanted(AutoBuyItemData wanted)
    {
        Log.Info($"Auto buy item: {wanted.ItemId}");
        if (!PropManager.PlayerBuyItem(wanted.StoreId, wanted.ItemCount, wanted.Cost, BoostBoughtLocation.None))
            return false;
        // A purchase that is still under way takes the booster along for the animation at its
        // dialog's close; otherwise the animation plays at once.
        if (PurchaseItemDialog.sIsPurchasing)
            UIManager.GetExistencePanelByName<PurchaseItemDialog>("PurchaseItemDialog")?.AddCloseAniFlyItem(wanted.ItemId, wanted.ItemCount);
        else
            PlayBuyItemAnim(wanted.ItemId, wanted.ItemCount, null);
        return true;
    }

    public void PlayBuyItemAnim(int propId, int count, SceneObject? itemTrans) => AnimationHelp.ShowShopBuyItemAnim([propId], [count], itemTrans);

    /// <summary>The counters that bought things fly to.</summary>
    public List<SceneObject>? GetTargetTransform() =>
        IsIn("Home4") ? null
        : IsIn("Home") ? UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.GetTargetTransform()
        : UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();

    public void ChangeLayout(string Layout, int num)
    {
        var canvas = ShopBG.Get<Canvas>() ?? ShopBG.Add<Canvas>();
        // An empty name gives up the background's own sorting; any other puts it in that layer at
        // the given order.
        canvas.OwnSorting = Layout != "";
        if (canvas.OwnSorting)
            (canvas.Layer, canvas.Order) = (Layout, num);
    }

    // Double diamonds

    public void CheckDoubleDiamondState()
    {
        // ShowDoubleDiamonds stops the countdown, so it has to come before Ask starts it.
        ShowDoubleDiamonds(DoubleDiamondDataMgr.Instance.CheckDoubleDiamondState());
        if (isDoubleDiamond)
            DoubleDiamondLeftTimeText.Ask(static () => DoubleDiamondDataMgr.Instance.GetLeftTime().TotalSeconds, CommonDefine.Common.GetActivityRemainTimeTxt);
    }

    public void StopDoubleDiamondTweener() => ShowDoubleDiamonds(false);

    void ShowDoubleDiamonds(bool isOn)
    {
        isDoubleDiamond = isOn;
        DoubleDiamondLeftTimeText.Stop();
        DoubleDiamondGo.Shown = isOn;
        foreach (var row in DiamondItemList)
            row.trans!.Get<MallItem>()!.SetDoubleDiamondState(isOn);
        foreach (var row in BundleList)
            row.trans!.Get<ShopBundlesItem>()!.SetDoubleDiamondState(isOn);
    }

    // Closing

    public void ExitBtnClick() => Close();

    public override void Close()
    {
        if (!IsOpened)
            return;
        // Taken now, because ForgetErrand and GoBack reset these fields further down.
        var (then, offersVideo) = (CloseCallBack, !IsConsumed && IsCanOpenPanelAfrerClose && !IsFromTutorial);
        LimitItemAni.CloseOpenBubble();
        base.Close();
        DataAnalysis.ReSetShopParam();
        Touches.Multi = true;
        ForgetErrand();
        // Runs after ForgetErrand, so an errand that the callback leaves is not wiped.
        then?.Invoke();
        GoBack();
        // Checked last, as the callback or GoBack may have begun a tutorial or changed the scene.
        if (offersVideo && MayOfferVideo)
            UIManager.OpenPanel("RewardAdPanel");
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // A panel destroyed while open has not gone through Close.
        if (IsOpened)
            Touches.Multi = true;
    }

    static bool MayOfferVideo => !IsIn("GameScene") && !BeginnerGuideManager.IsTutorialOpening
        && PlayerRuntimeData.CanShowAfterShopRewardAd() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoAfterStoreClose);

    void ForgetErrand() => (CloseCallBack, AutoCloseShop, autoBuyItemData, ToggleFlag, IsCanOpenPanelAfrerClose) = (null, false, null, DiamondPage, true);

    void GoBack()
    {
        if (IsIn("Home") && YachtNum != 0)
        {
            UIManager.GetPanelByName<HomeItemSkinDialog>("HomeItemSkinDialog")?.FillInfo(YachtNum);
            UIManager.OpenPanel("HomeItemSkinDialog");
        }
        // The lesson counts as done when the shop was opened during it and no tutorial runs now.
        if (IsIn("City") && IsFromTutorial && !BeginnerGuideManager.IsTutorialOpening)
            UIManager.CheckOpenLevelPanel(LevelAfterLesson, isAutoOpen: false);
        if (IsIn("City"))
            MainSceneManager.instance.Live()?.CheckAutoOpenDoubleDiamondIntroducePanel();
        (YachtNum, IsFromTutorial) = (0, false);
    }
}
