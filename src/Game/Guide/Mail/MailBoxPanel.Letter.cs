/*
 * Fills the letter beside the list and runs the single and the group button. RefreshInfo draws the
 * mail that Selected gives, or hides the letter if there is none. A click passes BeginWaiting,
 * goes to MailInfoManager, and its answer ends in EndWaiting, which rebuilds the list or reports
 * the failure. Captions and actions both follow isClaimed, so that flag must be set before the
 * redraw.
 */
namespace Tobrellan.Game;

// The letter that is being read, and the two buttons.
public partial class MailBoxPanel
{
    const int SubjectText = 200597, SenderText = 201284, Sender = 201293;
    const int ClaimText = 200099, DeleteText = 200599, ClaimAllText = 200561, DeleteAllText = 200560;
    const float AttachmentPitch = 173;

    // From the template
    public SceneObject Letter = null!, RewardDesc = null!;
    public Label SubjectLabel = null!, SubjectTxt = null!, FormLabel = null!, FormTxt = null!, ContentTxt = null!, TimeTxt = null!;
    public ScrollBox BodyScroll = null!, RewardScroll = null!;
    public Button SingleBtn = null!, GroupBtn = null!;

    /// <summary>
    /// Grows to the largest number of attachments shown so far; the items are hidden and used again
    /// for the next letter.
    /// </summary>
    readonly List<MailBoxItem> listItemDepot = [];

    bool HasUnclaimed => listMailAndGiftInfo.Exists(static mail => !mail.isClaimed);

    // Chinese and Japanese letters are as wide as their colon.
    static string Colon => LanguageManager.Instance.CurrentLanguage is LanguageType.ChineseSimplified or LanguageType.ChineseTraditional or LanguageType.Japanese ? "：" : ":";

    static string Words(int text) => LanguageManager.Instance.GetText(text);

    public void RefreshInfo()
    {
        Letter.Shown = Selected is not null;
        if (Selected is not { } info)
            return;
        RefreshInfoContent(info);
        RefreshInfoItem(info);
        RefreshInfoButton(info);
        // Waiting gifts are created as read, so they do not get here.
        if (!info.isRead)
            Mails.PanelToReadAnMail(info, null);
    }

    public void RefreshInfoContent(MailInfo info)
    {
        SubjectLabel.Text = Words(SubjectText) + Colon;
        SubjectTxt.Text = $"{info.subject} {info.subDate}".TrimEnd();
        FormLabel.Text = Words(SenderText) + Colon;
        FormTxt.Text = GetMailType();
        TimeTxt.Text = info.SentOn;
        ContentTxt.Text = info.content;
        ContentTxt.Object.Box!.Height = ContentTxt.PreferredHeight;
        ContentTxt.Object.Box.Offset = Vector2.Zero;
        // A text that fits its box cannot be scrolled; the offset above puts each new letter back
        // at its top.
        BodyScroll.Vertical = ContentTxt.PreferredHeight >= BodyScroll.Object.Box!.Height;
    }

    static string GetMailType() => Words(Sender);

    public void RefreshInfoItem(MailInfo info)
    {
        // Hides all first, since this letter may have fewer attachments than the last.
        CleanInfoItem();
        // A claimed mail shows none, even though its accessory still holds them.
        var items = info.isClaimed ? [] : info.accessory ?? [];
        var grid = RewardScroll.Content!;
        foreach (var (index, (id, count)) in items.Index())
        {
            // Indexes rise by one from 0, so one new item at a time is enough.
            if (index == listItemDepot.Count)
                listItemDepot.Add(AssetsManager.LoadInstance("UIWindow/MailBoxItem.prefab", grid.Object)!.Get<MailBoxItem>()!);
            listItemDepot[index].Setup(id, count);
        }
        // Few stand in the middle; many begin at the left and scroll.
        var (width, window) = (items.Count * AttachmentPitch, RewardScroll.Object.Box!.Width);
        // Five items need 5 * 173 = 865. In a window of 700 the grid is 865 wide and scrolls; in
        // one of 900 it is 900 wide and stays put.
        grid.Width = Math.Max(width, window);
        grid.Offset = Vector2.Zero;
        RewardScroll.Horizontal = width > window;
        RewardDesc.Shown = items.Count > 0;
    }

    public void CleanInfoItem() => listItemDepot.ForEach(static item => item.Object.Shown = false);

    // Buttons

    public void RefreshInfoButton(MailInfo info) => Write(SingleBtn, info.isClaimed ? DeleteText : ClaimText, warns: info.isClaimed);

    public void RefreshListButton()
    {
        var isEmpty = listMailAndGiftInfo.Count == 0;
        NullTexts.ForEach(text => text.Shown = isEmpty);
        GroupBtn.Object.Shown = !isEmpty;
        Write(GroupBtn, HasUnclaimed ? ClaimAllText : DeleteAllText, warns: !HasUnclaimed);
    }

    static void Write(Button button, int text, bool warns)
    {
        // The same name with "-pressed" must exist as a sprite too.
        var look = "art/ui/button-pill-" + (warns ? "tomato" : "leaf");
        button.Get<Image>()!.Sprite = Assets.Load<Sprite>(look);
        button.Get<ButtonLook>()!.Pressed = Assets.Load<Sprite>(look + "-pressed");
        var caption = button.Child("Text")!;
        caption.Get<Label>()!.Text = Words(text);
        caption.Get<KitCaption>()!.SetNewBtnColor(warns ? BtnColorType.Red : BtnColorType.Green);
    }

    void OnSingleBtnClick()
    {
        // Selected is tested first, so that without a letter there is neither a sound nor a
        // waiting dialog.
        if (Selected is not { } info || !BeginWaiting())
            return;
        if (info.isClaimed)
            Mails.PanelToDeleteAnMail(info, deleted => EndWaiting(deleted, gone: info));
        else
            Mails.PanelToClaimAnMail(info, EndClaim);
    }

    void OnGroupBtnClick()
    {
        if (!BeginWaiting())
            return;
        // Tests what chose the caption, so the button does what it says. Gifts are handed over
        // separately, because the manager's store holds only channel mails.
        if (HasUnclaimed)
            Mails.PanelToClaimAllMails(EndForAll, hasGift: listGiftInfo.Count > 0, isOnlyGift: listMailInfo.Count == 0, listGiftInfo);
        else
            Mails.PanelToDeleteAllMails(EndForAll);
    }

    static bool BeginWaiting()
    {
        VoiceManager.PlayTouch(true);
        // After false nothing is left to close; after true, EndWaiting must follow to close the
        // dialog opened below.
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return false;
        UIManager.OpenPanel("BusynessDialog");
        return true;
    }

    void EndClaim(bool taken) => EndWaiting(taken, gone: null);

    void EndForAll(bool done)
    {
        // The manager's store may have lost mails by deletion or gained new ones, and listMailInfo
        // is only a copy of it.
        listMailInfo = Mails.PanelToGetAllMails() ?? [];
        EndWaiting(done, gone: null);
    }

    /// <summary>
    /// The deleted mail is still in the copied listMailInfo and is filtered out here by reference;
    /// null filters out nothing.
    /// </summary>
    void EndWaiting(bool done, MailInfo? gone)
    {
        UIManager.ClosePanel("BusynessDialog");
        // The answer can come after the panel is destroyed; the waiting dialog is closed even
        // then.
        if (Object == null)
            return;
        if (done)
            InitMailList(listMailInfo.FindAll(mail => mail != gone));
        else
            UIManager.OpenPanel("NetOffLineDialog");
    }
}
