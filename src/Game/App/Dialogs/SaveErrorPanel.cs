namespace Tobrellan.Game;

/// <summary>The player's save cannot be read. The game stands still, so that nothing takes the save's place, and can only be quit.</summary>
public class SaveErrorPanel : WinBase
{
    public Button? ExitBtn;
    public Label? FolderTxt;

    /// <summary>One of them tells why: the save is damaged, or it could not be opened.</summary>
    public SceneObject? Damaged, Shut;

    /// <summary>Labels, and what they say when the damaged file is the one with all texts.</summary>
    public Label[] Labels = [];
    public string WithoutTexts = "";

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        ExitBtn?.Click.Add(Exit);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        FolderTxt?.Text = Files.Data;
        var isShut = Files.IsShut(DremloFile.DmFileManager.SaveFile);
        Shut?.Shown = isShut;
        Damaged?.Shown = !isShut;
        if (LanguageManager.Instance.LanguageDic.Count == 0)
            foreach (var (label, words) in Labels.Zip(WithoutTexts.Split('|')))
                label.Text = words;
        PlayOpenAnimation();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        Clock.Scale = 0;
    }

    public override void OnBackKey() => Exit();

    public void Exit() => Platform.Quit();
}
