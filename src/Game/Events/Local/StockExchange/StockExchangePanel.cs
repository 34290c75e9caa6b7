/*
 * Takes the player from the opened chart to the sale and on to another run or the way out. Init
 * wires the buttons; each opening then goes through Fill, which shows the state as last drawn, and
 * OpenAnimFinishCallback, which sells at once or plays the waiting results. A sale by button goes
 * from ClickBtnSell over Sell to SellNow, one at the last stage through CheckAutoSell. SellNow
 * ends the run and hands over to the replay dialog, whose answer comes back in AfterAnswer.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Game;

/// <summary>The stock exchange: a chart that each result makes longer, and what selling would bring. "Drawing" has the chart.</summary>
public sealed partial class StockExchangePanel : OfferPanel
{
    const int Rules = 4345, AfterHelp = 4348;

    // From the template
    public Button BtnHelp = null!, BtnPlay = null!, BtnSell = null!;
    /// <summary>
    /// Indexed by stage, so the list must stand in the order of the stage table and have a tab for
    /// each stage.
    /// </summary>
    public List<StockTabCtr> Tabs = [];
    public SceneObject BuildPos = null!, TouchMask = null!, MainPanel = null!;
    public Countdown TimerText = null!;
    public Label Score = null!;
    public UISpineAnimCtrl RichAniCtr = null!;
    public HelpPage HelpPanel = null!;
    public EventLevelView LevelView = null!;
    public StockeExchangeSellPanel stockeExchangeSellPanel = null!;
    public StockExchangeRePlayPanel StockExchangeRePlayPanel = null!;
    public RewardBubble Tips = null!;

    SceneObject? building;

    static StockExchangeManager Exchange => StockExchangeManager.Instance;
    /// <summary>
    /// Counts results that are not drawn yet, unlike DrawnScore.
    /// </summary>
    static int NowScore => Math.Max(0, PlayerRuntimeData.GetStockExchangeNowScore());
    static List<StockInfo> Stages => CDManager.Data<StockInfoTable>().StockInfo;

    public override void Init()
    {
        base.Init();
        BtnHelp.Click.Add(() => ShowHelp(true));
        HelpPanel.Get<Button>()!.Click.Add(() => ShowHelp(false));
        BtnPlay.Click.Add(ClickBtnPlay);
        BtnSell.Click.Add(ClickBtnSell);
        stockeExchangeSellPanel.SellBtn.Click.Add(Sell);
        StockExchangeRePlayPanel.Answered = AfterAnswer;
        foreach (var tab in Tabs)
            tab.Tips = Tips;
    }

    protected override void Fill()
    {
        Exchange.LevelInfoBeforeOpenPanel = EventLevelView.CityLevel(Exchange.LevelInfoBeforeOpenPanel);
        InviteFriendsWindow.ShowCounters(HiddenTopUI.HUDType.Diamond);
        LevelView.Reset();
        Tips.CloseAtOnce();
        (HelpPanel.Object.Shown, stockeExchangeSellPanel.Object.Shown, StockExchangeRePlayPanel.Object.Shown, TouchMask.Shown) = (false, false, false, false);
        building.Live()?.Destroy();
        // A region of 0 or less leaves the place empty.
        building = Exchange.GetReginId() is > 0 and var region ? AssetsManager.LoadInstance($"Assets/Activity/StockExchange/Restaurant_{region}.prefab", BuildPos) : null;
        TimerText.Ask(static () => Exchange.GetActivityLeftTime().TotalSeconds);
        // Comes before SetHadLine, so that points dropped here get no arrow.
        CorrectExistingInflectionPointList();
        SetHadLine();
        InitTabs(DrawnScore, isAnimated: false);
        RichAniCtr.PlaySpineAnim("Idle", isLoop: true);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_StockExchange);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            return;
        // If the score drawn earlier has already reached the last stage, it is sold without
        // playing anything; otherwise DrawResults makes the same check at its end with the new
        // score.
        if (!CheckAutoSell(DrawnScore))
            Run(DrawResults());
        GuidedSteps.Give(Rules);
    }

    /// <summary>Lights the stage that a score has reached. Below the first one there is nothing to sell.</summary>
    public void InitTabs(int score, bool isAnimated)
    {
        // Below the first stage StageOf gives -1: tab 0 is then selected but not lit, and the sell
        // button is off.
        var stage = StockExchangeManager.StageOf(score);
        for (var i = 0; i < Tabs.Count; i++)
        {
            Tabs[i].InitTab();
            Tabs[i].Select(i == Math.Max(0, stage), stage >= 0, isAnimated);
        }
        BtnSell.Usable = stage >= 0;
    }

    // Selling

    public void ClickBtnSell()
    {
        if (StockExchangeManager.StageOf(NowScore) is >= 0 and var stage)
            stockeExchangeSellPanel.Open(Tabs[stage].Rewards);
    }

    void Sell()
    {
        if (stockeExchangeSellPanel.Take())
            SellNow();
    }

    /// <summary>The last stage sells by itself.</summary>
    public bool CheckAutoSell(int score)
    {
        if (Stages is not [.., var last] || score < last.minStageScore)
            return false;
        SellNow();
        return true;
    }

    // The run ends with the payment: nobody sells twice by leaving while the box opens.
    void SellNow()
    {
        // The stage paid is that of the full score, so results still waiting count; the score
        // given to CheckAutoSell only decides whether to sell.
        if (StockExchangeManager.StageOf(NowScore) is not (>= 0 and var stage))
            return;
        var gift = Tabs[stage].Rewards;
        Exchange.ReSetStockExchangeInfo(rePlay: false);
        Gift.Grant(gift, startsEnergy: true);
        Gift.Show(gift, Tabs[stage].Object, 0, StockExchangeRePlayPanel.Open);
        RichAniCtr.PlaySpineAnim("Happy", Complete: () => RichAniCtr.PlaySpineAnim("Idle", isLoop: true));
    }

    void AfterAnswer(bool isReplay)
    {
        if (isReplay)
            ReseetStockExchangePanel();
        else
            Close();
        ActivityPanelNew.OnMap?.RefreshInfo();
    }

    public void ReseetStockExchangePanel()
    {
        // OnPay has already cleared the points and the score, so this only has to show the empty
        // chart and a score of 0.
        SetHadLine();
        InitTabs(0, isAnimated: true);
    }

    // Other buttons

    public void ClickBtnPlay()
    {
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_StockExchange);
        // A score of 500 gives index 500 / 200 = 2, the third level of the region; a region
        // without levels opens nothing.
        if (!CommonDefine.Common.RefuseAfterEnd(Exchange.GetActivityLeftTime() > TimeSpan.Zero) && Exchange.GetCurrentLevelInfo() is { } level)
            LevelView.Open(level, this);
    }

    void ShowHelp(bool isOn)
    {
        HelpPanel.Show(isOn);
        if (!isOn)
            GuidedSteps.Give(AfterHelp);
    }

    /// <summary>
    /// One press closes one thing, whichever is found first. Leaving the replay dialog this way
    /// counts as a no, and with no dialog open the key does nothing while TouchMask is shown for
    /// the drawing.
    /// </summary>
    public override void OnBackKey()
    {
        if (HelpPanel.Object.Shown)
            ShowHelp(false);
        else if (LevelView.IsOpen)
            LevelView.Close();
        else if (StockExchangeRePlayPanel.Object.Shown)
            StockExchangeRePlayPanel.Close(isReplay: false);
        else if (stockeExchangeSellPanel.Object.Shown)
            stockeExchangeSellPanel.Close();
        else if (!TouchMask.Shown)
            base.OnBackKey();
    }

    public override void Close()
    {
        // Asked before base.Close, so that the city level is put back only for a panel that was
        // open.
        if (IsOpened)
            EventLevelView.PutBack(Exchange.LevelInfoBeforeOpenPanel);
        StopAll();
        base.Close();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_StockExchange);
    }
}
