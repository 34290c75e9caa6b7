/*
 * Takes a purchase from the tap to the seller's answer and looks up prices and titles for the
 * shop. OnPurchaseClicked stores the callback and asks the player, Decided places the order, and
 * Finish frees the manager before it reports. Sold then lets the seller grant, saves the game and
 * sees to the showing. The state of the running purchase is static, so there is one purchase at a
 * time for the whole game.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>
/// The one door to the store. Every request gets exactly one answer. The seller grants and saves in its callback, and leaves
/// only the showing to <see cref="BuyResultDialog.CloseCallBack"/>; <see cref="PackSale"/> does both.
/// </summary>
public partial class PurchaseManager : Component
{
    const double AskAgainSeconds = 3;
    const string Busy = "BusynessDialog";

    /// <param name="info">The product's id.</param>
    /// <param name="treasureID">Of a sold product: its diamonds or its package of rewards, if it has one of its own.</param>
    public delegate void PurchaseCompleteDelegate(bool isSuccess, string info, int treasureID);

    static PurchaseManager? instance;
    /// <summary>
    /// Set while IsBuying is true and null otherwise; it also tells a repeated tap from another
    /// seller's request.
    /// </summary>
    static PurchaseCompleteDelegate? mPurchaseCompleteCallback;

    public Image? BuyImg;
    public string BuyName = "";

    /// <summary>
    /// Made at first use, and again if the scene object has been destroyed.
    /// </summary>
    public static PurchaseManager Instance => instance.Live() ?? (instance = Make());

    /// <summary>From the tap on a price to the store's answer.</summary>
    public static bool IsBuying { get; private set; }

    public static bool isInitialized => IsInitialized();
    public static bool IsInitialized() => StoreClient.IsReady;
    public bool CheckInitialized() => IsInitialized();

    /// <summary>Asks the store what it sells, until it answers.</summary>
    public void Connect()
    {
        if (IsInitialized())
            return;
        // Without a network the question is skipped, but the timer below still runs, so the asking
        // resumes by itself.
        if (CheckNetwork.Check())
            StoreClient.AskForProducts();
        // Connect may be called while a retry is waiting; without this, each call would add
        // another chain of timers.
        Cancel(nameof(Connect));
        After(AskAgainSeconds, nameof(Connect));
    }

    // Prices

    public static string? GetProductPriceText(string productId) => StoreClient.Find(productId) is { } product ? StoreClient.PriceText(product.Price) : null;
    public static string GetProductTitleByProductID(string productId) => StoreClient.Find(productId) is { } product ? StoreClient.TitleOf(product) : "";

    /// <summary>
    /// An unknown product gives a null text and a price of 0, unlike GetProductPriceByProductID,
    /// which gives -1.
    /// </summary>
    public static void GetProductPriceAndText(string productId, out string? priceTxt, out decimal price) =>
        (priceTxt, price) = (GetProductPriceText(productId), StoreClient.Find(productId)?.Price ?? 0);

    public static float GetProductPriceByProductID(string productId)
    {
        var product = StoreClient.Find(productId);
        // Before the store has answered, a missing product is normal; after that, it means a wrong
        // id.
        if (product is null && IsInitialized())
            Log.Error($"productId = {productId}");
        return (float)(product?.Price ?? -1);
    }

    public static void RefreshBtnPriceText(Button buyButton, string productId) => RefreshBtnPriceText(buyButton.Object.GetBelow<Label>(hidden: true), productId);

    public static void RefreshBtnPriceText(Label? priceTxt, string productId)
    {
        // Without a price the label keeps its present text.
        if (priceTxt is not null && GetProductPriceText(productId) is { } price)
            priceTxt.Text = price;
    }

    // Buying

    public void OnPurchaseClicked(string productId, PurchaseCompleteDelegate? callback, bool isBanDialog = false, Image? needbuyImg = null, string needbuyName = "", Image? giftImg = null)
    {
        // No answer to a second tap: the first one's is still to come, and the seller would take a failure for that.
        if (IsBuying)
        {
            // Delegates are equal when target and method are. A button that passes the same method
            // again stays unanswered, while another seller is refused at once. PackSale.Buy makes
            // a new closure each time, so its second tap is answered with a failure, which it
            // ignores.
            if (callback != mPurchaseCompleteCallback)
                callback?.Invoke(false, productId, 0);
            return;
        }
        if (!IsInitialized() || !CheckNetwork.Check())
        {
            // Nothing has been stored yet, so there is no state to undo and the seller can be
            // answered directly.
            UIManager.OpenPanel("NetOffLineDialog");
            callback?.Invoke(false, productId, 0);
            return;
        }
        (BuyImg, BuyName) = (needbuyImg, needbuyName != "" ? needbuyName : GetProductTitleByProductID(productId));
        // Filled before the outcome is known, because Finish and Sold only add how it ended.
        Receipt?.FillInfo(needbuyImg, BuyName, giftImg);
        if (UIManager.GetExistencePanelByName<PurchaseItemDialog>("PurchaseItemDialog") is { } quickBuy)
            quickBuy.InfoImg = needbuyImg;
        (IsBuying, mPurchaseCompleteCallback, PlayerGS) = (true, callback, EPlayerGameStatus.EPGS_Busyness);
        // An unknown product, or a sheet that cannot ask, fails through the loop. The seller then
        // gets its answer after this method has returned, not in the middle of its own call.
        if (StoreClient.Find(productId) is not { } product || !StoreSheet.Ask(product, BuyName, needbuyImg.Live()?.Sprite, wants => Decided(productId, wants)))
            Loop.Post(() => Finish(productId, StoreOutcome.Failed));
    }

    /// <summary>Gives a package of rewards. Gold goes to the newest city.</summary>
    public void TakeGiftToPlayer(int recoredType, int treasureID) => PackSale.Grant(PackSale.ContentsOf(treasureID));

    /// <summary>The player has paid for something: among other things, no ad is forced on him any more.</summary>
    public static void PurchaseComplete()
    {
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstCharge, 1, 0);
        PlayerRuntimeData.AddPlayerPaymentTimes();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_FirstChange);
        PlayerRuntimeData.SetSpecialDoneFlag(SthSpecialDoneFlag.SSDF_NoAds);
    }

    /// <summary>
    /// Null where there is no canvas to show it on; the sale itself must go through all the same.
    /// </summary>
    static BuyResultDialog? Receipt => World.Tagged("UICanvas") is null ? null : UIManager.GetPanelByName<BuyResultDialog>("BuyResultDialog");

    static PurchaseManager Make()
    {
        var holder = new SceneObject(nameof(PurchaseManager));
        // An order can outlast the scene it was placed in, and so must the retry timer of Connect.
        holder.KeepAcrossScenes();
        return holder.Add<PurchaseManager>();
    }

    static void Decided(string productId, bool wants)
    {
        if (!wants)
        {
            Finish(productId, StoreOutcome.Cancelled);
            return;
        }
        // Opened only after the player has agreed; Finish closes it when the store answers.
        UIManager.OpenPanel(Busy);
        StoreClient.Order(productId, outcome => Finish(productId, outcome));
    }

    static void Finish(string productId, StoreOutcome outcome)
    {
        // Copied before the state is cleared. The state is cleared before the seller is called, so
        // that its callback can start another purchase.
        var callback = mPurchaseCompleteCallback;
        (IsBuying, mPurchaseCompleteCallback, PlayerGS) = (false, null, EPlayerGameStatus.EPGS_Idle);
        if (UIManager.CheckPanelOpeningByName(Busy))
            UIManager.ClosePanel(Busy);
        if (outcome == StoreOutcome.Bought)
        {
            Sold(productId, callback);
            return;
        }
        // The receipt comes first, so that it is already set up when the seller hears of the
        // failure.
        if (Receipt is not null)
            Common.OpenCommPurchaseDialog(isSuccess: false, isCancel: outcome == StoreOutcome.Cancelled);
        callback?.Invoke(false, productId, 0);
    }

    static void Sold(string productId, PurchaseCompleteDelegate? callback)
    {
        if (productId == contProductBundle1)
            PlayerRuntimeData.RechargeGift(EBoughtGiftType.EBGT_Beginner);
        DataAnalysis.RecordTransaction(productId, GetProductTitleByProductID(productId), productId, "", StoreClient.Find(productId)?.Price ?? 0, "", "", "", null);
        var receipt = Receipt;
        // Read before the seller's callback, which may change the flag. A quiet sale belongs to
        // the quick-buy dialog, which shows the result itself.
        var isQuiet = PurchaseItemDialog.sIsPurchasing;
        if (!isQuiet && receipt is not null)
            Common.OpenCommPurchaseDialog(isSuccess: true, isCancel: false);
        if (callback is not null)
        {
            // Marked before the callback, so that the seller's own save already includes it.
            PurchaseComplete();
            callback(true, productId, TreasureOf(productId));
            PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.AnyPurchase, 1);
        }
        // Saves once more, since the puzzle progress comes after the seller's own save.
        PlayerRuntimeData.Save();
        // No receipt will be closed in a quiet sale, so what the seller left for that moment is
        // run here, after the save.
        if (isQuiet)
            receipt?.RunCloseCallBack();
        // Comes after the local save, so that the upload is tried with the purchase already
        // recorded.
        Global.Instance.Live()?.TryUploadSave();
        PropManager.EnableUse();
    }
}
