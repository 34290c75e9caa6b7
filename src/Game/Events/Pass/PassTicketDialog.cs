/*
 * Shows a ticket's price and the sum of what its track gives, and sells it through the store.
 * Subclasses supply the product key, the track and the grant. A tap starts the purchase, and
 * OnBoughtResult grants ticket and bonus on success. GetTicketCallBack hears false from Close, and
 * true only later, from the end of the reward animation.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Sells a season's ticket. The player has it with the store's success; all dialogs after that only show.</summary>
public abstract class PassTicketDialog : TopPanel
{
    const int TicketName = 200569;
    const int Bonus = 40;   // diamonds

    /// <summary>False at every closing; true once a bought ticket has been shown.</summary>
    public Action<bool>? GetTicketCallBack;

    // From the template
    public Button buyBtn = null!;
    public Label PriceText = null!;
    public Image rewardIcon = null!;
    public Label Boosters = null!, Diamonds = null!, Gold = null!;

    protected static BattlePassActivity Pass => BattlePassActivity.Instance;

    protected abstract string PurchaseKey { get; }
    protected abstract PassTrack Track { get; }
    protected abstract bool Grant();

    public void SetGetTicketCallBack(Action<bool> callback) => GetTicketCallBack = callback;

    public override void Init()
    {
        base.Init();
        buyBtn.Click.Add(BuyOnClick);
    }

    public override void Open()
    {
        // Price and purchase both come from the store, so until it is ready the offline dialog
        // opens in place of this one.
        if (PurchaseManager.IsInitialized())
        {
            base.Open();
            return;
        }
        Object.Shown = false;
        UIManager.OpenPanel("NetOffLineDialog");
    }

    protected override void Fill()
    {
        PriceText.Text = PurchaseManager.GetProductPriceText(PurchaseKey) ?? "";
        var (boosters, diamonds, gold) = (0, 0, 0);
        // A missing list, or a stage with nothing on this track, adds nothing to the sums.
        foreach (var stage in Pass.GetSeasonRewardList() ?? [])
        {
            foreach (var item in BattlePassActivity.RewardOf(stage, Track)?.rewards ?? [])
            {
                // Types 1, 2, 3 and 5 go into one sum; diamonds and gold are told apart by id. A
                // range counts with its first number: [2, 5] adds 2.
                if (item.type is 1 or 2 or 3 or 5)
                    boosters += item.range![0];
                else if (item.id == (int)EProp.EP_PropDiamonds)
                    diamonds += item.range![0];
                else if (item.id == (int)EProp.EP_PropGolds)
                    gold += item.range![0];
            }
        }
        (Boosters.Text, Diamonds.Text, Gold.Text) = ($"X{boosters}", $"X{diamonds}", $"X{gold}");
    }

    public override void Close()
    {
        base.Close();
        GetTicketCallBack?.Invoke(false);
    }

    public void BuyOnClick()
    {
        // Asked at the tap, because the season can end while the dialog stands open.
        if (!CommonDefine.Common.RefuseAfterEnd(Pass.CheckIfActivityNotTimeOut()))
            PurchaseManager.Instance.OnPurchaseClicked(PurchaseKey, OnBoughtResult, false, rewardIcon, LanguageManager.Instance.GetText(TicketName));
    }

    public void OnBoughtResult(bool isSuccess, string info, int treasureID)
    {
        if (!isSuccess)
            return;
        Grant();
        PackSale.Grant([new((int)EProp.EP_PropDiamonds, Bonus)]);
        DataAnalysis.RecordSeasonDataPayEvent();
        // Kept now, because the reward animation runs only after the result dialog closes, and the
        // field may hold another callback by then.
        var told = GetTicketCallBack;
        UIManager.GetExistencePanelByName<BuyResultDialog>("BuyResultDialog")?.SetCloseCallBackAct(() =>
            AnimationHelp.ShowRewardsPanelAnim([(int)EProp.EP_PropDiamonds], [Bonus], () => told?.Invoke(true), null));
        // This reports false, so after a sale the callback hears false first and true later.
        Close();
    }
}
