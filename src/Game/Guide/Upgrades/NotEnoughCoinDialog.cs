/*
 * Offers to cover the gold missing for an upgrade. FillInfo must bring the amounts and the shop
 * before Open, which shows them and hands the shop to the video offer. The buy button either has
 * EnterUpgradePanel make the exchange or, with too few diamonds, sets IsGoShop; GoShop sets it as
 * well. Close reads that flag and goes on to the shop.
 */
namespace Tobrellan.Game;

/// <summary>Ways out when an upgrade is too dear: diamonds for the missing gold, a video, or the shop.</summary>
public partial class NotEnoughCoinDialog : WinBase
{
    public int CurGolds;
    public int NeedGolds;
    public int DiamondNum;
    public int ItemId;
    public int ShopID;
    public bool IsGoShop;
    public Button EnterBuyBtn = null!;

    Label cointxt = null!, dianotxt = null!, coinTxt = null!;
    Image coin = null!, propImg = null!;
    GoldOffer offer = null!;

    /// <summary>Before it opens.</summary>
    public void FillInfo(int curGolds, int needGolds, int diamondNum, int itemId, int shopId) =>
        (CurGolds, NeedGolds, DiamondNum, ItemId, ShopID) = (curGolds, needGolds, diamondNum, itemId, shopId);

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        var body = mBaseBg!;
        CloseBtn = body.Child("CloseBtn")!.Get<Button>()!;
        CloseBtn.Click.Add(Close);
        EnterBuyBtn = body.Child("EnterBuyBtn")!.Get<Button>()!;
        EnterBuyBtn.Click.Add(UpGradeItem);
        coin = EnterBuyBtn.Object.Child("coin")!.Get<Image>()!;
        cointxt = EnterBuyBtn.Object.Child("cointxt")!.Get<Label>()!;
        dianotxt = EnterBuyBtn.Object.Child("dianotxt")!.Get<Label>()!;
        coinTxt = body.Child("Info/Text")!.Get<Label>()!;
        propImg = body.Child("Info/PropImg")!.Get<Image>()!;
        var film = body.Child("AdsLabel")!;
        offer = new(film, film.Child("AdsBtn")!.Get<Button>()!, film.Child("Text")!.Get<Label>()!);
    }

    public override void Open()
    {
        base.Open();
        // Taking the video closes the dialog. Once the reward has been presented, the gold is read
        // anew, as the amount from FillInfo dates from before it.
        offer.Show(ShopID, Close, () =>
        {
            CurGolds = PlayerRuntimeData.PlayerGolds();
            ShowAmounts();
        });
        ShowAmounts();
        coin.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{UpgradeBenefitItem.Icons}{PlayerRuntimeData.PlayerSelectedWorld}.png");
        propImg.Sprite = UpgradableObject.CityCoin();
        // UpGradeItem switches the button off against a second tap, so each opening has to switch
        // it on again.
        EnterBuyBtn.Usable = true;
        PlayDialogOpenAnimation();
    }

    void ShowAmounts()
    {
        cointxt.Text = $"{CurGolds}";
        dianotxt.Text = $"{DiamondNum}";
        coinTxt.Text = $"{CurGolds}/{NeedGolds}";
        // The same comparison as in UpGradeItem, so a red price means that the button leads to the
        // shop. Having exactly DiamondNum is enough.
        dianotxt.Tint = PlayerRuntimeData.PlayerDiamons() < DiamondNum ? Global.NotEnoughMoney() : Color.White;
    }

    public void UpGradeItem()
    {
        EnterBuyBtn.Usable = false;
        IsGoShop = PlayerRuntimeData.PlayerDiamons() < DiamondNum;
        // The exchange is left to the upgrade panel, which must still exist; otherwise the dialog
        // just closes.
        if (!IsGoShop)
            UIManager.GetExistencePanelByName<EnterUpgradePanel>("EnterUpgradePanel")?.UpGradeItemByExChangeDiamon();
        Close();
    }

    public void GoShop()
    {
        IsGoShop = true;
        Close();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        // Read and cleared before the early return, so that a later plain closing does not lead to
        // the shop. When the network error dialog comes up, the shop stays shut.
        var wantsShop = IsGoShop;
        IsGoShop = false;
        if (!wantsShop || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_UPGRADE);
        (UIManager.OpenPanel("ShopPanel") as ShopPanel)?.SetCannotOpenAdsPanelAfterClose();
    }
}
