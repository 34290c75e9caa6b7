/*
 * Draws one mail as a row and reports a click on it. Refresh compares the row's own index with the
 * open one, and UpdateStatus picks sprites and tints from that and the mail's flags. BtnReadMail
 * changes nothing here: it sends RowChosen with the index, and the panel decides what to redraw.
 */
namespace Tobrellan.Game;

/// <summary>A row of the mailbox.</summary>
public partial class MailBoxMail : Component
{
    const string Art = "ui/Guide/Mail/art/";

    static readonly Color fresh = Color.Parse("#C54C46"), faded = Color.Parse("#7692B7");

    // From the template
    public Image BG = null!, MailImg = null!;
    public Label TimeTxt = null!, SubjectTxt = null!;
    public SceneObject ClaimedImg = null!, RedPoint = null!, GiftImg = null!;

    MailInfo info = null!;
    int index;
    bool isOn;

    public override void OnCreate() => BG.Get<Button>()!.Click.Add(BtnReadMail);

    public void Setup(MailInfo mail, int openIndex, int mailIndex)
    {
        // Must be set before Refresh, which compares it with openIndex.
        index = mailIndex;
        Refresh(mail, openIndex);
    }

    public void Refresh(MailInfo mail, int openIndex)
    {
        info = mail;
        UpdateStatus(openIndex == index);
    }

    public void UpdateStatus(bool ison)
    {
        isOn = ison;
        // The open row counts as neither done nor sealed, whatever its mail's flags say.
        var isDone = !isOn && info is { isRead: true, isClaimed: true };
        var isSealed = !isOn && !info.isRead;
        UpdateStatusTime();
        UpdateStatusSubject();
        BG.Sprite = Assets.Load<Sprite>(isOn ? "art/ui/row-own" : isDone ? "art/ui/row-locked" : "art/ui/row");
        MailImg.Sprite = Assets.Load<Sprite>(Art + (isSealed ? "closed" : isDone ? "done" : "open"));
        TimeTxt.Tint = SubjectTxt.Tint = isDone ? faded : fresh;
        ClaimedImg.Shown = info.isClaimed;
        GiftImg.Shown = !info.isClaimed;
        // An older unread mail keeps its closed envelope but gets no dot.
        RedPoint.Shown = isSealed && CommonDefine.Common.IsSameDay(info.Sent, Global.GetLocalTime());
    }

    public void UpdateStatusTime() => TimeTxt.Text = info.SentOn;

    public void UpdateStatusSubject() => SubjectTxt.Text = info.subject;

    public void BtnReadMail()
    {
        if (isOn)
            return;
        VoiceManager.PlayTurnOver(true);
        MessageManager.Instance.DispatchMessage("UI", MailBoxPanel.RowChosen, index);
    }
}
