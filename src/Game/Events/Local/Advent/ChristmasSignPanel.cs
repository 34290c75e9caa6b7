/*
 * Holds the two calendar pages, turns between them and sells their tickets. Init wires the buttons
 * once; Fill brings the pages up to date on opening and chooses the house, and OnFrame refreshes
 * them when the day changes. The touchP cover is the shared lock: while a door shows its gift it
 * blocks scrolling, closing and the daily refresh. Tips appear only after the opening animation,
 * and from then on they follow each turn. Pages, TouchPads and TicketPictures are matched by index
 * and need the same order.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.ChristmasSign;

/// <summary>The two houses of the advent calendar, side by side.</summary>
public sealed class ChristmasSignPanel : OfferPanel
{
    const int GiftName = 201285, NotYetText = 201292, AllGiftsText = 201318, DiamondsText = 201320;
    const int Diamond = (int)EProp.EP_PropDiamonds;
    const int Lesson = 4075;
    const float TurnSeconds = 0.3f, BackSeconds = 0.15f, TipSeconds = 0.3f;
    const double PadSeconds = 5;

    // From the template
    public ScrollControl signScroll = null!;
    public List<AdventPage> Pages = [];
    public Button arrowL = null!, arrowR = null!, helpBtn = null!, helpPanelBtn = null!;
    public List<Button> TouchPads = [];
    public List<Image> TicketPictures = [];
    public HelpPage helpPanel = null!;
    public Label helpDes1 = null!, helpDiam = null!;
    public Countdown timeText = null!;
    public SceneObject touchP = null!;

    /// <summary>
    /// Index of the house in view, from 0. Only Turn changes it.
    /// </summary>
    int page;

    public string PurchaseKey1 => Pages[0].Product;
    public string PurchaseKey2 => Pages[1].Product;

    public override void Init()
    {
        base.Init();
        arrowL.Click.Add(OnScrollLeft);
        arrowR.Click.Add(OnScrollRight);
        // The third action moves back to the house already in view. As the page does not change,
        // Turn plays no sound then.
        signScroll.SetScrollAction(OnScrollLeft, OnScrollRight, () => Turn(page, BackSeconds));
        signScroll.SetScrollFunc(() => !touchP.Shown);
        helpBtn.Click.Add(() => OpenHelpPanel(page + 1));
        helpPanelBtn.Click.Add(CloseHelpPanel);
        foreach (var (index, row) in Pages.Index())
        {
            // Make comes before any Refresh, which Fill and OnFrame call on the same pages.
            row.Make(ShowTouchP);
            row.BuyBtn.Click.Add(() => BuyGiftBox(index));
            TouchPads[index].Click.Add(ShowCanNotSignText);
        }
        // At the end the clock is hidden and the map looks at its buttons again; the panel stays
        // open for doors that are left.
        timeText.Over.Add(() =>
        {
            timeText.Object.Parent!.Shown = false;
            ActivityPanelNew.OnMap?.RefreshInfo();
        });
    }

    protected override void Fill()
    {
        HiddenTopUI._instance.Live()?.ChoseImgByType();
        MultiPanelCtrl.Instance.Add2FirstAutoOpenedList(Common.ChristmasSignPanel);
        ShowTouchP(false);
        foreach (var row in Pages)
        {
            row.Refresh();
            // Scaled to nothing until ShowTip lets the tip of the house in view grow.
            row.Tips.LocalScale = Vector3.Zero;
        }
        timeText.Ask(static () => HubEntries.Until(ChristmasSignMgr.EventEnd ?? default), Common.GetActivityRemainTimeTxt);
        timeText.Object.Parent!.Shown = !ChristmasSignMgr.HasEnded;
        helpPanel.Object.Shown = false;
        // So short a turn puts the house in place practically at once, and sets the arrows on the
        // way.
        Turn(HouseToOpen, 0.01f);
        VoiceManager.PlayChristmasSignBgm(true);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            return;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, Lesson);
        // A tutorial that has just opened keeps the tip back. OpenPanelOver is then not set here
        // by ShowTip.
        if (!BeginnerGuideManager.IsTutorialOpening)
            ShowTip();
    }

    public override void Close()
    {
        // While a gift is on its way the panel stays, because the door's callback has yet to show
        // the reward and lift the lock.
        if (!IsOpened || touchP.Shown)
            return;
        VoiceManager.PlayTouch(true);
        ChristmasSignMgr.NotifyDot();
        VoiceManager.PlayChristmasSignBgm(false);
        base.Close();
    }

    // A new day opens doors while the panel stands.
    int shownDay = -2;

    public override void OnFrame()
    {
        var today = (int)ChristmasSignMgr.Instance.GetCurSignDay();
        // The starting value -2 is below the -1 of a calendar that has not begun, so the first
        // free frame refreshes. Under the lock shownDay is left alone, and a day that changes
        // meanwhile is caught up afterwards.
        if (today == shownDay || touchP.Shown)
            return;
        shownDay = today;
        foreach (var row in Pages)
            row.Refresh();
    }

    // Pages

    // After the end only the doors of a bought house are left to open.
    static int HouseToOpen => ChristmasSignMgr.HasEnded && !ChristmasSignMgr.CheckChristmasSignTicketStatus(0) ? 1 : 0;

    public void OnScrollLeft() => Turn(0, TurnSeconds);

    public void OnScrollRight() => Turn(1, TurnSeconds);

    void Turn(int to, float seconds)
    {
        if (page != to)
            VoiceManager.PlayTouch(true);
        page = to;
        // With two houses, 0 shows only the right arrow and 1 only the left.
        arrowL.Object.Shown = to > 0;
        arrowR.Object.Shown = to < Pages.Count - 1;
        signScroll.MoveTo(to, seconds);
        if (OpenPanelOver)
            ShowTip();
    }

    void ShowTip()
    {
        // Set here too, so that Turn calls ShowTip from now on.
        OpenPanelOver = true;
        foreach (var (index, row) in Pages.Index())
        {
            Tweens.Kill(row.Tips);
            row.Tips.ScaleTo(index == page ? 1 : 0, TipSeconds).Ease(Ease.OutBack);
        }
    }

    public void ShowTouchP(bool isShow) => touchP.Shown = isShow;

    public bool CheckDateCanSign() => ChristmasSignMgr.SignStart < Global.GetServerTimeUtc();

    public void ShowCanNotSignText()
    {
        // The pads rest for five seconds after a tap, so that the message does not pile up.
        Common.ShowPopErrorText(Text(NotYetText));
        foreach (var pad in TouchPads)
            pad.Usable = false;
        After(PadSeconds, () =>
        {
            foreach (var pad in TouchPads)
                pad.Usable = true;
        });
    }

    // Help

    public void OpenHelpPanel(int index)
    {
        VoiceManager.PlayTouch(true);
        // The help counts houses from 1, the list from 0.
        var row = Pages[index - 1];
        helpDes1.Text = Words.Of(AllGiftsText, PurchaseManager.GetProductPriceText(row.Product) ?? "…");
        helpDiam.Text = Words.Of(DiamondsText, row.Diamonds);
        helpPanel.Show(true);
    }

    public void CloseHelpPanel() => helpPanel.Show(false);

    // Tickets

    public void BuyGiftBox(int index)
    {
        // The checks stop at the first that applies: no network, ticket already owned, event over.
        // So no purchase starts for a house that is already paid for.
        if (Common.OpenCommNetErrorDialog() || ChristmasSignMgr.CheckChristmasSignTicketStatus(index) || Common.RefuseAfterEnd(!ChristmasSignMgr.HasEnded))
            return;
        PurchaseManager.Instance.OnPurchaseClicked(Pages[index].Product, (isSuccess, _, _) =>
        {
            if (isSuccess)
                OnBought(index);
        }, false, TicketPictures[index], Text(GiftName));
    }

    // Paid for, so the player has it before the receipt is read.
    void OnBought(int index)
    {
        // The same table value that the page advertises is the number of diamonds given along with
        // the ticket.
        var diamonds = CDManager.Data<ChristmasAdventCalendarInfoTable>().GetPriceByID(index * 2);
        ChristmasSignMgr.BuyChristmasSignTicket(index);
        PackSale.Grant([new(Diamond, diamonds)]);
        ActivityPanelNew.OnMap?.RefreshInfo();
        // The panel may be gone when the store answers. Ticket and diamonds are granted above this
        // line, so only the display is lost.
        if (this.Live() is null)
            return;
        Pages[index].Refresh();
        // The diamonds fly once the receipt is closed, not behind it. Without a receipt dialog
        // there is no animation, and the player has them all the same.
        UIManager.GetExistencePanelByName<BuyResultDialog>(nameof(BuyResultDialog))?.SetCloseCallBackAct(() =>
        {
            HiddenTopUI._instance.Live()?.ChoseImgByType(HiddenTopUI.HUDType.Gold, HiddenTopUI.HUDType.Diamond, HiddenTopUI.HUDType.Power);
            AnimationHelp.ShowRewardsPanelAnim([Diamond], [diamonds], () => After(1, static () => HiddenTopUI._instance.Live()?.ChoseImgByType()), null);
        });
    }
}
