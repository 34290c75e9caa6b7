namespace Tobrellan.Game;

/// <summary>A pack from the server as the save's special offer: its time runs from its first showing, and its purchase is not remembered.</summary>
public class NewGiftShopCommonPanel2 : SalePackPanel
{
    // From the template
    public Image disCountImg = null!;
    public SceneObject QuitAttentionTrans = null!;   // asks before the offer is given up, for an opener that shows it
    public Button CancelBtn = null!, OKBtn = null!;

    /// <summary>The message that it came with, if any. It goes with the panel.</summary>
    public SceneObject? DDNAMessageGO;

    public bool IsOneTime => salePackData.DuraSeconds == 0;

    public override void Init()
    {
        base.Init();
        CancelBtn.Click.Add(ShowOffer);
        OKBtn.Click.Add(Close);
    }

    public override void Open()
    {
        if (mParam?.GetParam(RemoteGiftManager.DataInfoStr) is DmSaveData.SalePackData pack && pack.IsSound())
        {
            salePackData = pack;
            base.Open();
            return;
        }
        Log.Info($"{nameof(NewGiftShopCommonPanel2)} {NoParameters}");
        Object.Shown = false;
        ReviveAnimFinishCallback();
    }

    protected override void Fill()
    {
        var title = $"{salePackData.Titlekey}";
        ShowOffer();
        ReleaseMap();
        ShowPack(salePackData.ActivityName, IsOneTime ? null : () => RemoteGiftManager.Instance.GetShowLeftTime(title));
        SetDiscountSprite();
    }

    public void SetDiscountSprite() => disCountImg.Sprite = NoticeOffersDialog.Picture(salePackData.RefreshInterval is -1 or 0 ? "oneTimeDiscountBg" : "discountImgRudder");

    protected override void RecordSale() => DataAnalysis.OneTimeOfferPurchased($"{salePackData.ProductName}_{salePackData.Titlekey}");

    protected override void Clear()
    {
        base.Clear();
        DDNAMessageGO.Live()?.Destroy();
    }

    void ShowOffer() => (mBaseBg!.Shown, QuitAttentionTrans.Shown) = (true, false);
}
