using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A question with two buttons. Without an action of its own the second one does what the first does.</summary>
public class GeneralPopUpDialog : WinBase
{
    public Button CloseBtnnew = null!;
    public Button EnterBtn = null!;
    public Label mDes = null!;
    public Label mTitle = null!;

    Action? callback, cancelCallback;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        if (mBaseBg is not null)
            mBaseBg.LocalPosition = Vector3.Zero;
        if (mParam is not null)
        {
            callback = mParam.GetParam("callback") as Action;
            cancelCallback = mParam.GetParam("cancelCallback") as Action;
            mTitle.Text = mParam.GetParam("title") as string ?? "";
            mDes.Text = mParam.GetParam("des") as string ?? "";
        }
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

    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        (cancelCallback ?? callback)?.Invoke();
        Close();
    }

    public override void OnBackKey() => CloseBtnnew.Press();

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }
}
