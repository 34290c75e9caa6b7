namespace Tobrellan.Game;

/// <summary>Opens the general message box.</summary>
public class MessageBoxManager : Singleton<MessageBoxManager>
{
    /// <summary>The box puts here how its two buttons are wired.</summary>
    public RegisterMessageBoxBtn? messageBoxCallBack;

    public void ShowMessageBox(EMessageBoxType type, string title, string btnName, string message, Action btnF, Action btnS)
    {
        UIManager.OpenPanel("MessageBox", null, null, false, true);
        if (UIManager.GetPanelByName<MessageBox>("MessageBox") is not { } box)
            return;
        box.type = type;
        box.SetText(title, btnName, message);
        box.RegisterBtn();
        messageBoxCallBack?.Invoke(btnF, btnS);
    }
}
