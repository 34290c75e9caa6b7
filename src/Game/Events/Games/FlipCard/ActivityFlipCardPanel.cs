/*
 * Opens the flip card table, swaps it with its help and closes it when the event is over. Init
 * wires the buttons and the countdown; Fill then sets up the table and keeps it busy while the
 * panel comes in. OpenAnimFinishCallback ends that wait and either shows the cards or closes the
 * panel. The table and the help take turns, so opening one closes the other. Until isIn is set,
 * the countdown cannot close the panel.
 */
namespace Tobrellan.Game;

/// <summary>The table with the cards, and its help. Both only show what <see cref="ActivityFlipCardDataMgr"/> decides.</summary>
public sealed class ActivityFlipCardPanel : OfferPanel
{
    // From the template
    public ActivityFlipCardMain mainPanel = null!;
    public ActivityFlipCardHelp helpPanel = null!;
    public Button helpBtn = null!, helpBackBtn = null!;
    public Countdown leftTimeText = null!;

    bool isIn;

    static ActivityFlipCardDataMgr Cards => ActivityFlipCardDataMgr.Instance;

    public override void Init()
    {
        base.Init();
        mainPanel.Init(this);
        helpBtn.Click.Add(HelpButtonAction);
        helpBackBtn.Click.Add(HelpBackButtonAction);
        leftTimeText.Over.Add(CloseIfOver);
    }

    protected override void Fill()
    {
        isIn = false;
        Cards.SetSeen();
        Cards.RefreshLastDate();
        helpPanel.Close();
        mainPanel.Open(true);
        // HelpButtonAction returns while this is set, so the help cannot open before
        // OpenAnimFinishCallback clears it.
        mainPanel.IsBusy = true;
        leftTimeText.Ask(static () => Cards.GetLeftTime(), CommonDefine.Common.GetActivityRemainTimeTxt);
        VoiceManager.PlayFlipCardBg(true);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            return;
        // If the countdown ran out earlier, CloseIfOver did nothing; the state check below then
        // decides between showing the cards and closing.
        isIn = true;
        mainPanel.IsBusy = false;
        Global.BeginJumpNum(RewardType.Multifarious);
        if (Cards.CheckFlipCardState())
            mainPanel.ShowCardBag();
        else
            Close();
    }

    // It may also end while the panel comes in.
    void CloseIfOver()
    {
        if (isIn)
            Close();
    }

    public override void Close()
    {
        // Without this, a call on a panel that is not open would still start the city's music and
        // the counters.
        if (!IsOpened)
            return;
        mainPanel.Close();
        helpPanel.Close();
        leftTimeText.Stop();
        base.Close();
        Global.BeginJumpNum(RewardType.Diamond);
        Global.BeginJumpNum(RewardType.Gold);
        PropManager.SuperHeartCtl(true, 0, 0);
        VoiceManager.PlayCityBg(true);
    }

    public override void OnBackKey()
    {
        // From the help, the back key leads to the table first and does not leave the panel.
        if (helpPanel.Object.Shown)
            HelpBackButtonAction();
        else
            base.OnBackKey();
    }

    public void HelpButtonAction()
    {
        if (mainPanel.IsBusy)
            return;
        VoiceManager.PlayTouch(true);
        mainPanel.Close();
        helpPanel.Open();
    }

    /// <summary>The first click only completes what still grows.</summary>
    public void HelpBackButtonAction()
    {
        if (helpPanel.IsBusy)
        {
            helpPanel.CompleteAnimation();
            return;
        }
        helpPanel.Close();
        mainPanel.Open(false);
        mainPanel.ShowCardBag();
    }
}
