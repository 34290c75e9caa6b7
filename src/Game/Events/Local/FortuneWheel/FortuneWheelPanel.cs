/*
 * Shows the event's packs as pages on one sliding strip. Init wires the buttons and gives each
 * page its place in PageList, which is also the index of its pack. Fill then picks the page to
 * open on, refreshes the pages and puts the strip in place. Arrow buttons, drags and the mouse
 * wheel end in Move, which changes currentPage first and then slides the strip to it. isMoving and
 * PageRect.Enable change together there, as a lock that lasts until the slide is done.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Sells the packs of the fortune wheel, a page for each.</summary>
public sealed class FortuneWheelPanel : OfferPanel
{
    const float TurnSeconds = 0.3f, BackSeconds = 0.1f, BubbleSeconds = 0.2f;
    const double BubbleStays = 3;

    // From the template
    public Button HelpButton = null!, HideHelpButton = null!, NextPageButton = null!, PrevPageButton = null!;
    public SceneObject Bubble = null!;
    public Countdown TimerText = null!;
    public ScrollControl PageRect = null!;
    public List<SceneObject> PagePointList = [];
    public List<FortuneWheelSubPanel> PageList = [];

    int currentPage = -1;
    bool isMoving;

    static FortuneWheelActivity Event => FortuneWheelActivity.Instance;

    /// <summary>
    /// The strip runs from 0 to 1, so of three pages the middle one lies at 0.5.
    /// </summary>
    float PlaceOf(int page) => page / (PageList.Count - 1f);

    public override void Init()
    {
        base.Init();
        HelpButton.Click.Add(OpenHelpBubble);
        HideHelpButton.Click.Add(CloseHelpBubble);
        NextPageButton.Click.Add(MoveToLeft);
        PrevPageButton.Click.Add(MoveToRight);
        PageRect.SetScrollAction(MoveToRight, MoveToLeft, RollBackCurrentPage);
        PageRect.SetScrollFunc(CanSwitchPage);
        foreach (var (place, page) in PageList.Index())
            page.SetTurntableRewardList((byte)place);
    }

    protected override void Fill()
    {
        HiddenTopUI._instance.Live()?.ChoseImgByType();
        TimerText.Ask(static () => Event.GetActivityLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
        // Opens on the first pack still on sale. If none is, the page seen last stays, and the Max
        // below turns the initial -1 into 0.
        if (PageList.FindIndex(static page => page.IsOnSale) is >= 0 and var first)
            currentPage = first;
        currentPage = Math.Max(0, currentPage);
        // Releases the lock of Move here too, since otherwise only the end of a slide does so.
        isMoving = false;
        PageRect.Enable = true;
        foreach (var page in PageList)
            page.Refresh();
        RollBackCurrentPage();
        UpdatePageState();
    }

    /// <summary>It stays while a wheel turns.</summary>
    public override void Close()
    {
        // CanSwitchPage wants idle wheels, so closing is also refused while a page slides or a
        // wheel still shows its result.
        if (!IsOpened || !CanSwitchPage())
            return;
        VoiceManager.PlayTouch(true);
        HideHelpButton.Object.Shown = false;
        base.Close();
    }

    // Pages

    public bool CanSwitchPage() => !isMoving && PageList.TrueForAll(static page => page.IsCanSwitchPage());

    /// <summary>
    /// The names tell where the strip goes: to the left brings the next page, to the right the one
    /// before.
    /// </summary>
    public void MoveToLeft() => Move(1);

    public void MoveToRight() => Move(-1);

    public void RollBackCurrentPage() => PageRect.MoveTo(PlaceOf(currentPage), BackSeconds);

    public void UpdatePageState()
    {
        PrevPageButton.Object.Shown = currentPage > 0;
        NextPageButton.Object.Shown = currentPage < PageList.Count - 1;
        foreach (var (place, point) in PagePointList.Index())
            point.Shown = place == currentPage;
    }

    void Move(int pages)
    {
        VoiceManager.PlayTouch(true);
        if (!CanSwitchPage())
            return;
        // A drag may have pulled the strip past its first or last page, so it is sent back instead
        // of just being left there.
        if (currentPage + pages < 0 || currentPage + pages >= PageList.Count)
        {
            RollBackCurrentPage();
            return;
        }
        isMoving = true;
        PageRect.Enable = false;
        currentPage += pages;
        UpdatePageState();
        PageRect.MoveTo(PlaceOf(currentPage), TurnSeconds).OnDone(() =>
        {
            isMoving = false;
            PageRect.Enable = true;
        });
    }

    // Help

    public void OpenHelpBubble()
    {
        VoiceManager.PlayTouch(true);
        HideHelpButton.Object.Shown = true;
        Tweens.Kill(Bubble);
        Bubble.LocalScale = Vector3.Zero;
        Bubble.ScaleTo(1, BubbleSeconds).Ease(Ease.OutBack);
        // Scheduled by name, so that CloseHelpBubble can cancel it when a tap closes the bubble
        // before the time is up.
        After(BubbleStays, nameof(CloseHelpBubble));
    }

    public void CloseHelpBubble()
    {
        Cancel(nameof(CloseHelpBubble));
        Tweens.Kill(Bubble);
        Bubble.ScaleTo(0, BubbleSeconds).OnDone(() => HideHelpButton.Object.Shown = false);
    }
}
