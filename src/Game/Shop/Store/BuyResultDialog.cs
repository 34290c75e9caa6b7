/*
 * Shows how a store purchase ended, with the picture and name of the goods. Open only reads what
 * the two FillInfo overloads have stored, so both belong before it. Both buttons end in Close,
 * which hands over to the stored callback; PurchaseManager runs that callback itself when a sale
 * shows no receipt.
 */
namespace Tobrellan.Game;

/// <summary>The receipt: what was bought, or that nothing was.</summary>
public class BuyResultDialog : WinBase
{
    const int SuccessText = 200291, FailureText = 200292, CancelText = 300060;

    // From the template
    public Label mTitleTxt = null!, NeedShowTxt = null!;
    public Button EnterBtn = null!;
    public GoodsPicture NeedShowImg = null!, NeedShowGiftImg = null!;
    public SceneObject SuccessT = null!, FailedT = null!, CancelT = null!, Shine = null!;

    public bool BuyIsSuccess, BuyIsCancel;
    public Sprite? InfoImg, giftImg;
    public string ShowName = "";

    /// <summary>Only for showing: the game may end before it runs.</summary>
    public new Action? CloseCallBack;

    /// <summary>For a product without a picture.</summary>
    public static Sprite? AnyGoods => AssetsManager.LoadSpriteFromSpriteAtlas("art/ui/gift-tomato");

    public void FillInfo(Image? propImg, string name, Image? _giftImg) => (InfoImg, ShowName, giftImg) = (propImg.Live()?.Sprite, name, _giftImg.Live()?.Sprite);
    public void FillInfo(bool isSuccess, bool isCancel) => (BuyIsSuccess, BuyIsCancel) = (isSuccess, isCancel);
    public void SetCloseCallBackAct(Action? cb) => CloseCallBack = cb;
    public void SetPropID(int Id) { }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        EnterBtn.Click.Add(onConfirm);
        CloseBtn!.Click.Add(onClose);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        // Success outranks cancellation: with both flags set, the title and the marks below show
        // success.
        mTitleTxt.Text = LanguageManager.Instance.GetText(BuyIsSuccess ? SuccessText : BuyIsCancel ? CancelText : FailureText);
        SuccessT.Shown = Shine.Shown = BuyIsSuccess;
        FailedT.Shown = !BuyIsSuccess && !BuyIsCancel;
        CancelT.Shown = !BuyIsSuccess && BuyIsCancel;
        NeedShowTxt.Text = ShowName;
        // Without a picture of its own the product gets the general one; a missing gift picture
        // just stays hidden.
        NeedShowImg.Show(InfoImg ?? AnyGoods);
        NeedShowImg.Get<Image>()!.Alpha = BuyIsSuccess ? 1 : 0.5f;
        NeedShowGiftImg.Show(giftImg);
        PlayDialogOpenAnimation();
    }

    public void onConfirm()
    {
        VoiceManager.PlayTouch(true);
        Close();
    }

    public void onClose() => Close();

    public override void Close()
    {
        // A second call while the closing animation plays must not start it again.
        if (!IsOpened)
            return;
        base.Close();
        PlayDialogReviveAnimation();
        RunCloseCallBack();
    }

    // One that was closed while it came in would stay on the screen.
    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            PlayDialogReviveAnimation();
    }

    public void RunCloseCallBack()
    {
        // Taken out before it runs, so that it runs once, and a callback set from inside it is
        // kept for the next closing.
        var then = CloseCallBack;
        CloseCallBack = null;
        then?.Invoke();
    }
}
