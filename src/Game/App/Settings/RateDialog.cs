/*
 * Asks for a rating on one page and for feedback on another in the same dialog. AskWhenFree notes
 * a reason and queues the dialog; Fill takes the next reason into _showTag and marks it shown.
 * Confirming keeps that mark and opens the store, while CloseBtnOnClick takes it back. Feedback is
 * sent with isSending set and the busy panel open, and the dialog closes only after an answer.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Asks at a good moment how the player likes the game; who does not may say why.</summary>
public class RateDialog : TopPanel
{
    const int ThanksText = 201480, TooLongText = 201482;

    // From the template
    public SceneObject RateUsPanel = null!, FeedBackPanel = null!;
    public Button enterBtn = null!, emailUsBtn = null!, RatePanelCloseBtn = null!, FeedBackPanelCloseBtn = null!, BtnSendMessage = null!;
    public InputField FeedBackInput = null!;
    public Label TextCountText = null!;

    RateUsType _showTag;
    bool isSending;

    /// <summary>Asks as soon as no panel is in the way, unless this reason was shown or the player has rated the game.</summary>
    public static void AskWhenFree(RateUsType reason)
    {
        PlayerRuntimeData.SetAutoOpenRateUs(reason, true);
        if (PlayerRuntimeData.NeedAutoOpenRateUs())
            MultiPanelCtrl.Instance.OpenWhenFree(nameof(RateDialog));
    }

    public override void Init()
    {
        base.Init();
        enterBtn.Click.Add(onConfirmLike);
        emailUsBtn.Click.Add(EmailBtnOnClick);
        RatePanelCloseBtn.Click.Add(CloseBtnOnClick);
        FeedBackPanelCloseBtn.Click.Add(FeedBackCloseBtnOnClick);
        BtnSendMessage.Click.Add(() => Go(BtnSendMessageOnClick()));
        FeedBackInput.Changed.Add(OnFeedBackInputValueChanged);
    }

    protected override void Fill()
    {
        _showTag = PlayerRuntimeData.GetNextShowTag();
        // Error means that there is no reason to mark as shown.
        if (_showTag != RateUsType.Error)
            PlayerRuntimeData.ShowRateUsDlg(_showTag);
        if (_showTag == RateUsType.UnlockNewCity)
            PlayerRuntimeData.SetRateUsCity();
        PlayerRuntimeData.SetAskedForRating();
        MultiPanelCtrl.Instance.RemoveQueueAssignPanel(nameof(RateDialog));
        // Puts the dialog on the rating page with an empty message.
        FeedBackCloseBtnOnClick();
    }

    /// <summary>
    /// On the feedback page the back key returns to the rating page; only from there does it close
    /// the dialog.
    /// </summary>
    public override void OnBackKey() => (FeedBackPanel.Shown ? FeedBackPanelCloseBtn : RatePanelCloseBtn).Press();

    public void onConfirmLike()
    {
        if (Common.OpenCommNetErrorDialog())
            return;
        PlayerRuntimeData.SetHaveRateUs();
        Common.OpenWebInGame(Common.StoreUrl);
        Close();
    }

    /// <summary>The same moment may ask again.</summary>
    public void CloseBtnOnClick()
    {
        PlayerRuntimeData.RemoveShowedRateUsType(_showTag);
        Close();
    }

    // Feedback

    public void EmailBtnOnClick()
    {
        (RateUsPanel.Shown, FeedBackPanel.Shown) = (false, true);
        FeedBackInput.Begin();
    }

    public void FeedBackCloseBtnOnClick()
    {
        (RateUsPanel.Shown, FeedBackPanel.Shown) = (true, false);
        FeedBackInput.Text = "";
        // Called directly so that the counter and the button are set even if the text was already
        // empty.
        OnFeedBackInputValueChanged("");
    }

    public void OnFeedBackInputValueChanged(string text)
    {
        TextCountText.Text = $"{text.Length}/{FeedBackInput.MaxLength}";
        BtnSendMessage.Usable = !string.IsNullOrWhiteSpace(text);
        // Also true at exactly the limit: with 200 allowed, the 200th character already brings the
        // tip.
        if (text.Length >= FeedBackInput.MaxLength)
            ShowTips(Words.Of(TooLongText, FeedBackInput.MaxLength));
    }

    public async Task BtnSendMessageOnClick()
    {
        // The network check comes last, since it may open a dialog, which a second tap or a blank
        // message should not do.
        if (isSending || string.IsNullOrWhiteSpace(FeedBackInput.Text) || Common.OpenCommNetErrorDialog())
            return;
        isSending = true;
        UIManager.OpenPanel("BusynessDialog");
        var answer = await TobrellanApi.ServerHttpApiAsync.SendReviewAsync(new() { userId = Global.FBPFmanager.GetLocalPlayFabID(), review = FeedBackInput.Text });
        UIManager.ClosePanel("BusynessDialog");
        isSending = false;
        // The dialog may have been destroyed during the wait. The busy panel is closed before this
        // check, so that it does not stay behind.
        if (Object == null)
            return;
        // Without an answer the dialog stays open and keeps the text, so the player can send it
        // again.
        if (answer is null)
        {
            UIManager.OpenPanel("NetOffLineDialog");
            return;
        }
        CloseBtnOnClick();
        ShowTips(Words.Of(ThanksText));
    }

    public void ShowTips(string text) => Common.ShowPopErrorText(text);

    public void EmailUs() => Common.SendMail(null);
}
