/*
 * Lists the city's chests as rows and sells the ticket, with a help page that takes the place of
 * the list. Fill loads the city, then draws the ticket and the rows; the rows are copied from a
 * template the first time and refreshed from then on. A tap on a claim without the ticket leads to
 * help, where the same buy handler waits. OnBoughtResult records the ticket and, if the panel is
 * still there, returns to the list and redraws it.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>"ExplorerChestPanel": the chests of the selected city, and the ticket that opens them.</summary>
public sealed class ExplorerChestMainPanel : OfferPanel
{
    public const string PRODUCTID = "explorer_chest10";

    const int TicketName = 201148;
    const int Lesson = 2861;

    // From the template
    public SceneObject BoxTemplate = null!, itemContent = null!, MainPanel = null!, LoadingTextGo = null!, OwnTicket = null!;
    public Button BuyBtn = null!, HelpBtn = null!;
    public Label PriceText = null!, CityText = null!;
    public ScrollBox ItemScroll = null!;
    public Image TicketPicture = null!;
    public ExplorerChestHelpPanel ExplorerHelpPanel = null!;

    /// <summary>
    /// Filled by InitProgressAndReward when still empty; the order stays that of the table, even
    /// after rows have moved on screen.
    /// </summary>
    readonly List<ExplorerChestItem> chestItemList = [];
    /// <summary>
    /// Read in Fill and used by ShowTicket, which also runs after a purchase.
    /// </summary>
    bool purchaseIsInited;

    static ExplorerChestDataMgr Data => ExplorerChestDataMgr.Instance;

    public override void Init()
    {
        base.Init();
        BuyBtn.Click.Add(OnBuyBtnClick);
        HelpBtn.Click.Add(OnHelpBtnClick);
        ExplorerHelpPanel.SetCloseAction(OnCloseHelpClick);
    }

    protected override void Fill()
    {
        // Must come first: the ticket and the rows below read what this loads.
        Data.ExplorerChestDataInit();
        CityText.Text = Text(Data.GetCityMultiTextId(-1));
        ExplorerHelpPanel.Object.Shown = false;
        MainPanel.Shown = true;
        purchaseIsInited = PurchaseManager.IsInitialized();
        ShowTicket();
        SetProgressAndReward();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The panel may have been closed while it was still opening, and then the lesson is not
        // given.
        if (IsOpened)
            GuidedSteps.Give(Lesson, OnHelpBtnClick);
    }

    // The chests

    public void InitProgressAndReward()
    {
        // The template stays hidden, so each copy has to be shown by itself.
        BoxTemplate.Shown = false;
        foreach (var chest in Data.CityDataInfo ?? [])
        {
            var row = BoxTemplate.Copy(itemContent);
            // The stage finds a row by this name, as in "Chest21".
            row.Name = $"Chest{chest.Id}";
            row.Shown = true;
            var item = row.Get<ExplorerChestItem>()!;
            // The second handler serves a claim without a ticket, so it opens help rather than
            // starting a purchase.
            item.SetHandler(OnGoBtnClick, OnHelpBtnClick);
            item.SetData(chest.Id, chest.score, chest.ticketReward);
            chestItemList.Add(item);
        }
    }

    /// <summary>Opened chests gather at the end.</summary>
    public void SetProgressAndReward()
    {
        if (chestItemList.Count == 0)
            InitProgressAndReward();
        foreach (var item in chestItemList)
        {
            item.UpdateRewardItemObj();
            // Going through the list in table order keeps opened chests in that order too: of A,
            // B, C with A and B opened, the screen shows C, A, B.
            if (Data.GetRewardStateById(item.GetRewardId()))
                item.Object.ToFront();
        }
        // Stopped first, so that a scroll still under way does not carry the list off the place
        // set next.
        ItemScroll.StopMoving();
        ItemScroll.Position = new(0, 1);
    }

    public void OnGoBtnClick()
    {
        VoiceManager.PlayTouch(true);
        Close();
        NextLevel.Play();
    }

    // The ticket

    void ShowTicket()
    {
        OwnTicket.Shown = Data.GetCurrentCityBoxUnLockState();
        // The offer and the owned ticket exclude each other.
        BuyBtn.Object.Shown = TicketPicture.Object.Shown = !OwnTicket.Shown;
        BuyBtn.Usable = purchaseIsInited;
        PriceText.Text = PurchaseManager.GetProductPriceText(PRODUCTID) ?? "";
        (PriceText.Object.Shown, LoadingTextGo.Shown) = (purchaseIsInited, !purchaseIsInited);
        // Passes the same state on, so the help page's button and price change together with the
        // panel's own.
        ExplorerHelpPanel.SetBuyAction(OnBuyBtnClick, purchaseIsInited);
    }

    public void OnBuyBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // True means there is a network error, and then no purchase begins.
        if (CheckNetwork.CheckNetError(true))
            return;
        // Keeps a ticket that is already owned from being bought again.
        if (!Data.GetCurrentCityBoxUnLockState())
            PurchaseManager.Instance.OnPurchaseClicked(PRODUCTID, OnBoughtResult, false, TicketPicture, Text(TicketName));
    }

    /// <summary>Paid for, so the ticket is there before the receipt is read.</summary>
    public void OnBoughtResult(bool isSuccess, string info, int treasureID)
    {
        if (!isSuccess)
            return;
        Data.SetCurrentCityTicksState(-1);
        Data.NotifyExplorerRewardState();
        // The answer may come after the panel is gone. The ticket and the red dot are therefore
        // dealt with above, and only the drawing is skipped.
        if (this.Live() is null)
            return;
        // The purchase may have started on the help page; this brings the list back and does no
        // harm if it is already showing.
        OnCloseHelpClick();
        ShowTicket();
        SetProgressAndReward();
    }

    // Help

    public void OnHelpBtnClick()
    {
        HiddenTopUI._instance.Live()?.ChoseImgByType();
        ExplorerHelpPanel.Object.Shown = true;
        MainPanel.Shown = false;
        ExplorerHelpPanel.Open();
    }

    public void OnCloseHelpClick()
    {
        // Asks for the same three counters that the hub's entry names for this panel, since
        // opening help called for none.
        HiddenTopUI._instance.Live()?.ChoseImgByType(HiddenTopUI.HUDType.Gold, HiddenTopUI.HUDType.Diamond, HiddenTopUI.HUDType.Power);
        MainPanel.Shown = true;
        ExplorerHelpPanel.Object.Shown = false;
    }
}
