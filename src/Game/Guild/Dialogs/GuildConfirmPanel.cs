namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild's question: a title, a text and up to three answers. Whoever asks closes it.</summary>
public class GuildConfirmPanel : GuildDialog
{
    /// <summary>A missing action hides its button.</summary>
    public struct GuildConfirmPanel_Data
    {
        public string? titleTxt, ContentTxt, cancelTxt, confirmTxt;
        public Action? cancelAct, confirmAct, closeAct;
    }

    // From the template
    public Label dialogTitleTxt = null!, dialogContentTxt = null!, dialogCancelTxt = null!, dialogConfirmTxt = null!;
    public Button dialogCloseBtn = null!, dialogCancelBtn = null!, dialogConfirmBtn = null!;

    // What lies under it stays as it is.
    protected override bool IsInQueue => false;

    protected override void Listen()
    {
        On<GuildConfirmPanel_Data>("Setup", Setup);
        MessageManager.Instance.RegisterMessage<int, string>(Object.Name, "Tips", Banner!.Show);
    }

    public void Setup(GuildConfirmPanel_Data data)
    {
        Banner!.Hide();
        dialogTitleTxt.Text = data.titleTxt ?? "";
        dialogContentTxt.Text = data.ContentTxt ?? "";
        dialogCancelTxt.Text = data.cancelTxt ?? "";
        dialogConfirmTxt.Text = data.confirmTxt ?? "";
        Offer(dialogCloseBtn, data.closeAct, VoiceManager.PlayCloseDialog);
        Offer(dialogCancelBtn, data.cancelAct, VoiceManager.PlayTouch);
        Offer(dialogConfirmBtn, data.confirmAct, VoiceManager.PlayTouch);
    }

    /// <summary>It must be answered: Esc takes the way out, if there is one.</summary>
    public override void OnBackKey()
    {
        if (dialogCloseBtn.IsActive)
            dialogCloseBtn.Press();
        else
            dialogCancelBtn.Press();
    }

    static void Offer(Button button, Action? answer, Action<bool> sound)
    {
        button.Object.Shown = answer is not null;
        button.Click.Clear();
        if (answer is null)
            return;
        button.Click.Add(answer);
        button.Click.Add(() => sound(true));
    }
}
