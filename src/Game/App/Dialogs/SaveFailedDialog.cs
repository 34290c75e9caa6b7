namespace Tobrellan.Game;

/// <summary>The save could not be written. The game goes on, and every later save tries again.</summary>
public class SaveFailedDialog : WinBase
{
    public Label FolderTxt = null!;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        CloseBtn!.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        FolderTxt.Text = Files.Data;
        PlayDialogOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
    }
}
