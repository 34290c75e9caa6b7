/*
 * Puts the extras of running events on the win panel and tells them about the win.
 * EventWidget.Make can give null, and the code has an answer to that: the header reports false,
 * the piggy bank's diamonds and the burger score are booked directly. ActivityForPiggyBankInit
 * must run before the wheel's sign is started or the bank is fed, since it sets
 * luckyWheelHintIconCtrl and hasPiggyBank. The bank's widget is reached only through messages.
 */
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Action = System.Action;

namespace Tobrellan.Game;

// What running events add: a header, the piggy bank, the lucky wheel's sign and the burger bar.
public partial class GameWinPanel
{
    const string LuckyWheelHint = "Assets/Prefabs/Activity/LuckyWheelHint.prefab";
    const string PiggyBank = "Assets/Activity/PiggyBank/Prefabs/ActivityForPiggyBankClose.prefab";
    const string PiggyBankMessage = "ActivityForPiggyBankClose_";

    // From the template
    public SceneObject PiggyBankDiamondPos = null!;
    public SceneObject congredionParentTrans = null!;
    public SceneObject BasePsTrans = null!;

    public LuckyWheelHintIconCtrl? luckyWheelHintIconCtrl;

    /// <summary>
    /// The first is true only if the bank is active and its widget was made. The second keeps a
    /// repeated refresh from adding the diamonds again.
    /// </summary>
    bool hasPiggyBank, isPiggyBankFed;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>False when the event has no header.</summary>
    bool SetActivityGameWinAnim()
    {
        Body.Child("ImgAnim/Normal")!.Shown = false;
        var point = Body.Child("MainTagDBANim/ActivityPoint")!;
        if (EventWidget.Make(Festival.GetGameWinAnimPrefabPath(Restaurant), point) is not { } header)
            return false;
        (header.Name, header.LocalScale, point.Shown) = ("GameWinAnim", Vector3.One, true);
        congredionParentTrans.LocalPosition = Festival.GetActivityCongredionParentPos();
        BasePsTrans.LocalPosition = Festival.GetActivityBasePsTransPos();
        FestivalColours.Dye(congredionParentTrans[0]);
        if (header.Child("Anim")?.Get<SpineAnimCtrlBase>() is { } figure)
            figure.PlaySpineAnim("dan_bengchu", false, true, () => figure.PlaySpineAnim("dan_bengchu2", true));
        return true;
    }

    void ActivityForPiggyBankInit()
    {
        // The sign is made hidden and stays so until StartLuckyWheelHint shows it. Without a
        // running event the field stays null, and the later calls do nothing.
        if (!JackpotLuckyWheelManager.CheckIfTimeOut() && JackpotLuckyWheelManager.CountsHere && EventWidget.Make<LuckyWheelHintIconCtrl>(LuckyWheelHint, tagPointTrans) is { } hint)
        {
            luckyWheelHintIconCtrl = hint;
            hint.Object.Shown = false;
            hint.SetIcoBtnOnClickAction(OnLuckyWheelHintClick);
        }
        hasPiggyBank = ActivityForPiggyBankManager.Instance.GetPiggyBankState() && EventWidget.Make(PiggyBank, Child("GameWin")!) is not null;
    }

    // The lucky wheel

    void StartLuckyWheelHint()
    {
        if (luckyWheelHintIconCtrl.Live() is not { } hint)
            return;
        hint.Object.Shown = true;
        hint.GameWinPanelInitUI();
    }

    void OnLuckyWheelHintClick()
    {
        // Asked again at the tap, because the event can run out while the panel is open.
        if (JackpotLuckyWheelManager.CheckIfTimeOut())
            return;
        if (!JackpotLuckyWheelManager.CheckIfCanDisplayLuckyWheel())
        {
            UIManager.OpenPanel("LuckyWheelIntroducePanel");
            return;
        }
        // The wheel takes the panel's place. It is made under the panel's parent, so hiding the
        // panel does not hide the wheel.
        Object.Shown = false;
        OpenLuckyWheel();
    }

    // The piggy bank

    static void TellPiggyBank(string what) => MessageManager.Instance.DispatchMessage("UI", PiggyBankMessage + what);

    static void ActivityForPiggyBankShow() => TellPiggyBank("Show");

    /// <summary>The bank's widget puts the diamonds in. Without it they go in unseen.</summary>
    void ActivityForPiggyBankRefresh()
    {
        var bank = ActivityForPiggyBankManager.Instance;
        if (isPiggyBankFed || !bank.GetPiggyBankState())
            return;
        isPiggyBankFed = true;
        // Only what still fits goes in: with room for 100, 95 in stock and 10 to add, the amount
        // is 5. A full bank leaves nothing to add, which is why it gets the "Full" message
        // instead.
        var amount = Math.Min(bank.GetPiggyBankMax() - PlayerRuntimeData.GetPiggyBankStock(), bank.GetPiggyBankAddCount());
        if (PlayerRuntimeData.GetPiggyBankStock() >= bank.GetPiggyBankMax())
            TellPiggyBank("Full");
        else if (hasPiggyBank)
            MessageManager.Instance.DispatchMessage("UI", PiggyBankMessage + "Fixed", PiggyBankDiamondPos, amount);
        else
            bank.CreatPiggyBankAddition(amount);
    }

    // The burger event

    /// <summary>Its bar counts the win. Without it the win is counted unseen.</summary>
    void DuvedeDevivForGameWinInit(Action complete)
    {
        // The back button waits for complete, so both ways must call it: at once when there is no
        // bar, otherwise when the bar's animation ends.
        if (EventWidget.Make<DuvedeDevivFloating>(EventWidget.BurgerBar, Body.Child("DuvedeDevivTrans")!) is not { } bar)
        {
            DuvedeDevivDataMgr.Instance.SetCurrentScore(true);
            complete();
            return;
        }
        bar.onAnimComplete = complete;
        bar.PlayShowAnim(true, null);
    }
}
