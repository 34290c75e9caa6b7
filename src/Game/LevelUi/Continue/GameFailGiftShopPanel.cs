namespace Tobrellan.Game;

/// <summary>Two packs for real money beside the offer to go on. Whatever happens, it leads back to that offer.</summary>
public partial class GameFailGiftShopPanel : WinBase
{
    const int SecondCardAfter = 2;

    public static readonly string[] ProductID = ["ministore2", "ministore5", "ministore7", "ministore10", "ministore15", "ministore30"];
    public static readonly int[] GiftID = [8100464, 8100243, 8100465, 8100244, 8100466, 8100467];

    public GameFailGiftItem[] GiftItems = [];   // from the template
    public List<ProductInfo> bundleList = [];
    public int targetIndex = 1;

    bool isSold;   // the offer hears of it when the goods have been shown

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        bundleList = [.. ProductID.Zip(GiftID, static (product, pack) =>
            new ProductInfo { productID = product, productPrice = PurchaseManager.GetProductPriceByProductID(product), bundleTextID = pack })];
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        CloseBtn!.Click.Add(Close);
    }

    public override void Open()
    {
        if (!PurchaseManager.isInitialized)
        {
            Object.Shown = false;
            ReturnWaitfinishPanel(false);
            ReviveAnimFinishCallback();
            UIManager.OpenPanel("NetOffLineDialog");
            return;
        }
        base.Open();
        (targetIndex, isSold) = (1, false);
        for (var card = 0; card < GiftItems.Length; card++)
        {
            var product = bundleList[targetIndex + card * SecondCardAfter];
            GiftItems[card].FillInfo(product, PurchaseComplete);
            DataAnalysis.RecordGiftShow(product.productID!, "GameFailedGift");
        }
        PlayOpenAnimation();
    }

    /// <summary>The store has answered.</summary>
    public void CloseAfterPurchase(bool isSuccess)
    {
        isSold = isSuccess;
        Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        ReviveAnimFinishCallback();
        Object.Shown = false;
        // The pack is in stock by now, and the level would go on behind the dialogs that show it.
        if (!isSold)
            ReturnWaitfinishPanel(false);
    }

    public void PurchaseComplete(bool isSuccess) => ReturnWaitfinishPanel(isSuccess);

    public void ReturnWaitfinishPanel(bool isBuySuccess) => UIManager.GetExistencePanelByName<WaitFinishPanel>("WaitFinishPanel")?.BuyGiftReturnPanel(isBuySuccess);

    public int GetTargetIndex() => 0;
}
