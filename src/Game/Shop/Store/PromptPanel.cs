/*
 * Tells the player how much gold or diamonds are missing and leads on from there. SetInfo belongs
 * before Open, which fills the texts and gives the button its action. Missing gold is paid for
 * with diamonds through the upgrade dialog if the player has enough, and otherwise a second dialog
 * offers the shop. Missing diamonds lead to the shop once this panel's closing animation has
 * ended.
 */
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

/// <summary>Diamonds or gold are short: says how many, and where to get them.</summary>
public class PromptPanel : WinBase
{
    const int GetMoreText = 200206;

    // From the template
    public Label TitleTxt = null!, InfoTxt = null!;
    public Image PropImg = null!;
    public Button EnterBuyBtn = null!;

    public PromptType PromptType;
    public int AbsentNum, AbsentDiamonds;
    public int PropId;
    public Action? WantButItemCb;
    public bool IsGoShop;
    public int mShop, mUpgradeID;   // for gold: whose rate counts, and what is paid for

    /// <summary>
    /// Worked out anew at each read from AbsentNum and mShop, so both must be set before Fill.
    /// </summary>
    int DiamondsForGold => CurrencyUtility.GetExchangeCount(ECurrencyType.CT_Gold, AbsentNum, ECurrencyType.CT_Diamon, mShop);

    public void SetInfo(PromptType promptType, int absentNum, int propId = 0, Action? wantBuyItemCb = null) =>
        (PromptType, AbsentNum, PropId, WantButItemCb) = (promptType, absentNum, propId, wantBuyItemCb);

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        CloseBtn!.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        IsGoShop = false;
        // A parameter that is not passed keeps the value of the last opening.
        mShop = mParam?.GetParam("shop") as int? ?? mShop;
        mUpgradeID = mParam?.GetParam("id") as int? ?? mUpgradeID;
        Fill();
        PlayDialogOpenAnimation();
    }

    void Fill()
    {
        var isGold = PromptType == PromptType.NotEnoughCoins;
        PropImg.Object.Shown = PropId >= 1;
        PropImg.Sprite = PropId >= 1 ? LevelIcons.Prop(PropId) : null;
        TitleTxt.Text = Text(isGold ? LanguageManager.contNotEnoughCoinTitleID : LanguageManager.contNotEnoughDiamondsTitleID);
        InfoTxt.Text = isGold
            ? string.Format(Text(LanguageManager.contNotEnoughCoinInfoID), AbsentNum, Red(DiamondsForGold))
            : string.Format(Text(LanguageManager.contNotEnoughDiamondsInfoID), Red(AbsentNum));
        // Fill runs at each opening, and a handler left from the last one would act as well.
        EnterBuyBtn.Click.Clear();
        EnterBuyBtn.Click.Add(isGold ? OnEnterBuyBtnClick : OnGoShopClick);
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);
    static string Red(int number) => $"<color=#FF3000>{number}</color>";

    public void OnEnterBuyBtnClick()
    {
        // With a price of 50 diamonds, a player who has 30 lacks 20 and is asked about the shop;
        // one who has 50 or more lacks nothing and pays.
        AbsentDiamonds = DiamondsForGold - PlayerDiamons();
        if (AbsentDiamonds > 0)
            AskForShop();
        else
            PayUpgrade();
        Close();
    }

    /// <summary>
    /// GoToShop is handed over as the callback, because this panel is closed by then and IsGoShop
    /// stays false.
    /// </summary>
    void AskForShop() => UIManager.OpenPanel("CommonSmallDialog", new UIParam()
        .SetSingParam("title", Text(GetMoreText))
        .SetSingParam("info", string.Format(Text(LanguageManager.contNotEnoughDiamondsInfoID), AbsentDiamonds))
        .SetSingParam("callback", (Action)GoToShop));

    // The upgrade dialog takes the price itself.
    static void PayUpgrade() => UIManager.GetExistencePanelByName<EnterUpgradePanel>("EnterUpgradePanel")?.UpGradeItemByExChangeDiamon();

    public void OnGoShopClick()
    {
        // Only a mark: ReviveAnimFinishCallback reads it and opens the shop after the animation.
        IsGoShop = true;
        Close();
    }

    public override void Close()
    {
        base.Close();
        EnterBuyBtn.Click.Clear();
        PlayDialogReviveAnimation();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        if (IsGoShop)
            GoToShop();
    }

    void GoToShop()
    {
        IsGoShop = false;
        // With the network error shown, neither the shop opens nor the buyer's callback runs.
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered();
        UIManager.OpenPanel("ShopPanel");
        WantButItemCb?.Invoke();
    }
}
