/*
 * Setup draws the button, either at once from the saved stock or, when a deposit waits in the
 * manager, in stages. It first shows the stock before the win and plays the deposit clip.
 * TipsJumpRefresh then uses up the deposit and counts to the saved stock, and RefreshCurrent ends
 * the count. Setup runs on each show and on SetupMessage, which the panel sends after a break.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

/// <summary>What the pig's button in the hub has of its own: the stock, and the last win counted up. The hub counts the time.</summary>
public class ActivityForPiggyBankEnter : Component
{
    public const string SetupMessage = "ActivityForPiggyBankEnter_Setup";

    const string iconUndone = "idle_undone", iconFinish = "idle_finish", iconUndoneBuy = "idle_undone1", iconFinishBuy = "idle_finish1";
    const float TipAboveTime = -34, TipAlone = -72;

    // From the template
    public ClipPlayer iconSpi = null!, additionAni = null!;
    public SceneObject tipsTrans = null!, remainGo = null!, remainTxt = null!;
    public Label tipsUndoneTxt = null!, tipsFinishTxt = null!, additionTxt = null!;

    /// <summary>
    /// True from the start of the deposit clip until RefreshCurrent or OnHide. It keeps a further
    /// Setup from starting the clip again midway.
    /// </summary>
    bool isCounting;

    static ActivityForPiggyBankManager Bank => ActivityForPiggyBankManager.Instance;

    public override void OnCreate() => MessageManager.Instance.RegisterMessage("UI", SetupMessage, Setup);

    public override void OnDestroy() => MessageManager.Instance.RemoveMessage("UI", SetupMessage, Setup);

    public override void OnShow() => Setup();

    /// <summary>
    /// If the button is hidden before the clip is done, the deposit is still waiting in the
    /// manager, and the next show can play it anew.
    /// </summary>
    public override void OnHide() => isCounting = false;

    public void Setup()
    {
        var isBought = Bank.GetPiggyBankIsBought();
        remainGo.Shown = remainTxt.Shown = !isBought;
        // A bought bank shows no remaining time, so the tip takes another height.
        tipsTrans.Box!.Offset = new(0, isBought ? TipAlone : TipAboveTime);
        if (isCounting)
            return;
        if (!Bank.GetPiggyBankAdditionStatus())
        {
            RefreshCurrent();
            return;
        }
        Bank.GetPiggyBankAddition(out _, out var addition);
        (isCounting, additionTxt.Text) = (true, $"{addition}+");
        RefreshOriginal();
        additionAni.Play("deposit", times: 1, done: TipsJumpRefresh);
    }

    public void TipsJumpRefresh()
    {
        // Read before it is cleared, since clearing sets the original stock to 0 too. A win of 15
        // on a stock of 80 counts from 80 to 95.
        Bank.GetPiggyBankAddition(out var original, out _);
        Bank.ClearPiggyBankAddition();
        var counter = Get<JumpNumberText>()!;
        counter.CurrentTarget = -1;
        counter.ChangeTargetWithAnim(original, PlayerRuntimeData.GetPiggyBankStock(), ShowTip, RefreshCurrent);
    }

    public void RefreshOriginal()
    {
        Bank.GetPiggyBankAddition(out var original, out _);
        Refresh(original);
    }

    public void RefreshCurrent()
    {
        isCounting = false;
        Refresh(PlayerRuntimeData.GetPiggyBankStock());
    }

    void Refresh(int stock)
    {
        // Judged by the stock passed in, not the saved one: during a count the icon stays as it
        // was before the win, and changes only in RefreshCurrent.
        iconSpi.Play((stock >= Bank.GetPiggyBankMax(), Bank.GetPiggyBankIsBought()) switch
        {
            (true, true) => iconFinishBuy,
            (true, false) => iconFinish,
            (false, true) => iconUndoneBuy,
            _ => iconUndone,
        });
        ShowTip(stock);
    }

    void ShowTip(int stock)
    {
        // Runs for the numbers on the way as well, so the tip turns to full when the count gets to
        // the maximum, before the icon does.
        var isFull = stock >= Bank.GetPiggyBankMax();
        (tipsFinishTxt.Object.Parent!.Shown, tipsUndoneTxt.Object.Parent!.Shown) = (isFull, !isFull);
        tipsUndoneTxt.Text = $"{stock}";
    }
}
