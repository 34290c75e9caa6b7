/*
 * Shows a title, a text and a button as the opening parameters say, with an optional picture in
 * place of the plain text. Init finds the parts, Open wires the buttons and fills the texts, and
 * both answers end in Close. "callback" runs on confirming, before the dialog closes; the
 * "callback_close" message to "callback_obj" and the treasure's rewards wait for the end of the
 * closing animation. FillInfo belongs after Open, because Open hides the picture and brings the
 * plain text back.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A title, a text and one button. Every opening wires its buttons anew: add listeners of your own after it.</summary>
public class CommonSmallDialog : WinBase
{
    /// <summary>
    /// The text id for the button when "btntext" is missing or empty.
    /// </summary>
    const int UsualButtonText = 200231;

    public string? mOpenDialogNameAfterClose;
    public Button? EnterBtn, CloseBtnnew;

    SceneObject? mDialog, mTitle, NeedShow;
    Label? mTitleTxt, mInfo, mBtnTxt;
    public Image? InfoImg;
    /// <summary>
    /// Kept from opening until the closing animation ends; only 1 and above shows rewards.
    /// </summary>
    int mShowTreasureID;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        mDialog = Child("BG");
        mTitle = Child("BG/TitleImg");
        mTitleTxt = Object.FindComponentInPath<Label>("BG/TitleImg/TitleTxt");
        mInfo = Object.FindComponentInPath<Label>("BG/DescriptionTxt");
        mBtnTxt = Object.FindComponentInPath<Label>("BG/EnterBtn/Text");
        EnterBtn = Object.FindComponentInPath<Button>("BG/EnterBtn");
        CloseBtnnew = Object.FindComponentInPath<Button>("BG/CloseBtn");
        NeedShow = Child("BG/NeedShow");
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        Rewire(EnterBtn, onConfirm);
        Rewire(CloseBtnnew, onClose);
        if (NeedShow is not null)
            NeedShow.Shown = false;
        if (mInfo is not null)
            mInfo.Object.Shown = true;
        Fill();
        if (mDialog is not null)
            mDialog.LocalPosition = Vector3.Zero;
        PlayDialogOpenAnimation();
        // Open can run many times on the same object, so the handle is added only if it is not
        // there yet.
        if (CloseBtnnew is { } close && close.Get<CloseBtnHandle>() is null)
            close.Object.Add<CloseBtnHandle>();
    }

    void Fill()
    {
        if (mDialog?.Get<Image>() is { } box)
            box.Tint = mParam?.GetParam("init_color") is Color color ? color : Color.White;
        // Without parameters only the tint is set, and the labels keep the texts they have.
        if (mParam is null)
            return;
        // Hidden only by a whole number of 1 or more. A missing value, 0 or another type leaves
        // the title shown.
        if (mTitle is not null)
            mTitle.Shown = mParam.GetParam("hide_title") is not >= 1;
        Write(mTitleTxt, mParam.GetParam("title") as string ?? "");
        Write(mInfo, mParam.GetParam("info") as string ?? "");
        Write(mBtnTxt, mParam.GetParam("btntext") is string { Length: > 0 } text ? text : LanguageManager.Instance.GetText(UsualButtonText));
        if (mParam.GetParam("showTreasureID") is int treasure)
            mShowTreasureID = treasure;
    }

    /// <summary>Shows a picture beside the text.</summary>
    public void FillInfo(Image propImg)
    {
        if (NeedShow is null)
            return;
        InfoImg = propImg;
        NeedShow.Shown = true;
        if (NeedShow.FindComponentInPath<Image>("NeedShowImg") is { } picture)
        {
            picture.Sprite = propImg.Sprite;
            picture.NativeSize();
        }
        // The text moves to the label beside the picture and the plain label is hidden, so it is
        // not seen twice.
        Write(NeedShow.FindComponentInPath<Label>("NeedShowTxt"), mInfo?.Text ?? "");
        if (mInfo is not null)
            mInfo.Object.Shown = false;
    }

    public void onConfirm()
    {
        VoiceManager.PlayTouch(true);
        (mParam?.GetParam("callback") as Action)?.Invoke();
        Close();
    }

    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        Close();
    }

    /// <summary>
    /// Presses the cross instead of calling onClose, so listeners added to the button after opening
    /// run too.
    /// </summary>
    public override void OnBackKey() => CloseBtnnew?.Press();

    public override void Close()
    {
        base.Close();
        InfoImg = null;
        PlayDialogReviveAnimation();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }

    /// <summary>
    /// Both answers come through here, so the message is sent whether the player confirmed or
    /// declined.
    /// </summary>
    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        if (mParam?.GetParam("callback_obj") is SceneObject listener && mParam.GetParam("callback_close") is string { Length: > 0 } message)
            listener.Live()?.Send(message);
        if (mShowTreasureID >= 1)
            AnimationHelp.ShowGiftRewardsAnimNew(mShowTreasureID, 0, null, null, null);
    }

    /// <summary>
    /// Clearing first keeps a reopened dialog from running its action twice for one press.
    /// </summary>
    static void Rewire(Button? button, Action action)
    {
        button?.Click.Clear();
        button?.Click.Add(action);
    }

    static void Write(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
