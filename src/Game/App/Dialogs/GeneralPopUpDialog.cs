/*
 * Fills a title and a text from the opening parameters and shows a second button only if there is
 * a "cancelCallback". Init stores where the confirm button stands, and Open starts from that place
 * each time, as a message with one button moves it. Either answer runs its callback first and then
 * closes.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A question with two buttons, or a message with one when there is nothing to decline.</summary>
public class GeneralPopUpDialog : WinBase
{
    public Button CloseBtnnew = null!;
    public Button EnterBtn = null!;
    public Label mDes = null!;
    public Label mTitle = null!;

    Action? callback, cancelCallback;
    Vector2 place;   // of the first button, beside the other

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        place = EnterBtn.Object.Box!.Offset;
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        if (mBaseBg is not null)
            mBaseBg.LocalPosition = Vector3.Zero;
        // Opened without parameters, the dialog keeps the texts and callbacks it already has.
        if (mParam is not null)
        {
            callback = mParam.GetParam("callback") as Action;
            cancelCallback = mParam.GetParam("cancelCallback") as Action;
            mTitle.Text = mParam.GetParam("title") as string ?? "";
            mDes.Text = mParam.GetParam("des") as string ?? "";
        }
        CloseBtnnew.Object.Shown = cancelCallback is not null;
        // Alone, the button goes to X 0 at its usual height; beside the other it returns to the
        // stored place.
        EnterBtn.Object.Box!.Offset = cancelCallback is not null ? place : place with { X = 0 };
        EnterBtn.Click.Clear();
        EnterBtn.Click.Add(onConfirm);
        CloseBtnnew.Click.Clear();
        CloseBtnnew.Click.Add(onClose);
        PlayDialogOpenAnimation();
    }

    public void onConfirm()
    {
        VoiceManager.PlayTouch(true);
        callback?.Invoke();
        Close();
    }

    /// <summary>
    /// The back key leads here too. Without a cancelCallback it runs the confirm callback, so a
    /// message with one button gets the same answer either way.
    /// </summary>
    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        (cancelCallback ?? callback)?.Invoke();
        Close();
    }

    public override void OnBackKey()
    {
        // Once the dialog is closed the key must not run a callback again.
        if (IsOpened)
            onClose();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }
}
