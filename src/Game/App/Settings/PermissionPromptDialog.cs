/*
 * Explains a permission in a dialog whose two buttons both close it; of their handlers only
 * onClose plays the closing sound first.
 */
namespace Tobrellan.Game;

/// <summary>Explains a permission. Either answer only closes it.</summary>
public class PermissionPromptDialog : TopPanel
{
    public Button ConfirmBtn = null!, CancelBtn = null!;

    public override void Init()
    {
        base.Init();
        ConfirmBtn.Click.Add(OnConfirm);
        CancelBtn.Click.Add(onClose);
    }

    public void OnConfirm() => Close();

    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        Close();
    }
}
