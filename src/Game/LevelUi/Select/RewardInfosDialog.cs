namespace Tobrellan.Game;

/// <summary>A word about rewards, with one button that puts it away. It shows no item of its own.</summary>
public class RewardInfosDialog : WinBase
{
    public Button EnterBtn = null!;   // from the template

    public void SetItem(int itemID, int count, Action? completeCB) { }
    public void RefreshInfo() { }
    public void OnConfirm() => Close();

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        EnterBtn.Click.Add(OnConfirm);
        Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        PlayDialogOpenAnimation();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        SetBasetBtnInteractable();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
    }
}
