/*
 * Finds its labels and buttons by path and lets MessageBoxManager connect them to two actions. The
 * manager opens the box, sets type and texts, calls RegisterBtn, and then invokes the wiring that
 * RegisterBtn has left in messageBoxCallBack. The type must be set before RegisterBtn, which reads
 * it to pick the button for the first answer. Close takes the listeners off again, so the next
 * opening starts with none.
 */
namespace Tobrellan.Game;

/// <summary>A text with one button, and a cross or the backdrop as the second one. Opened by <see cref="MessageBoxManager"/>.</summary>
public class MessageBox : WinBase
{
    public EMessageBoxType type;

    Label? titleText, funcText, messageText;
    Button? shadowBtn, closeBtn, funcBtn;

    public override void Init()
    {
        IsNeedClickBG = false;
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        base.Init();
        titleText = Object.FindComponentInPath<Label>("BG/TitleImg/Text");
        funcText = Object.FindComponentInPath<Label>("BG/FuncBtn/Text");
        messageText = Object.FindComponentInPath<Label>("BG/MessageText");
        shadowBtn = Get<Button>();
        closeBtn = Object.FindComponentInPath<Button>("BG/CloseBtn");
        funcBtn = Object.FindComponentInPath<Button>("BG/FuncBtn");
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
    }

    public void SetText(string title, string btnName, string message)
    {
        Write(titleText, title);
        Write(funcText, btnName);
        Write(messageText, message);
    }

    /// <summary>Tells the manager how to wire the two answers. The caller's action runs before the box closes.</summary>
    public void RegisterBtn()
    {
        // The first answer belongs to the cross, or to the backdrop when the cross is not wanted;
        // the second is always funcBtn.
        var first = closeBtn;
        if (type == EMessageBoxType.DontShowCloseBtn)
        {
            first = shadowBtn;
            if (closeBtn is not null)
                closeBtn.Object.Shown = false;
        }
        MessageBoxManager.Instance.messageBoxCallBack = (btnF, btnS) =>
        {
            Wire(first, btnF);
            Wire(funcBtn, btnS);
        };
    }

    /// <summary>
    /// Gives the first answer through the button that carries it. Only a box without a cross falls
    /// back to funcBtn.
    /// </summary>
    public override void OnBackKey()
    {
        if (type == EMessageBoxType.DontShowCloseBtn && shadowBtn is not null)
            shadowBtn.Press();
        else
            (closeBtn ?? funcBtn)?.Press();
    }

    public override void Close()
    {
        base.Close();
        // Cleared before the animation, so that presses during it do nothing and old actions do
        // not pile up on the next opening.
        shadowBtn?.Click.Clear();
        closeBtn?.Click.Clear();
        funcBtn?.Click.Clear();
        PlayReviveAnimation();
    }

    static void Wire(Button? button, Action? action)
    {
        // An answer without an action still gets the listener below and just closes the box.
        if (action is not null)
            button?.Click.Add(action);
        button?.Click.Add(static () => UIManager.ClosePanel("MessageBox"));
    }

    static void Write(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
