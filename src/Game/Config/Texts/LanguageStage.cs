/*
 * Plays a change of language through the panel and checks the title before and after, then the
 * saved number. The steps build on one another: the texts and a save in English have to be there
 * before the panel opens and the toggle is tapped.
 */
namespace Tobrellan.Game;

/// <summary>The panel with the languages, as a player changes from English to Chinese.</summary>
public sealed class LanguageStage : Stage
{
    protected override void Play()
    {
        Step("speak English", () =>
        {
            ConfigureTable.CDManager.LoadConfig();
            PlayerRuntimeData.SaveDataRef = new() { LanguageType = (int)LanguageType.English };
            PlayerRuntimeData.ForbidSaveData = true;
            LanguageManager.Instance.LoadLanguageConfig();
        });
        Step("open the panel", () =>
        {
            // The canvas comes before the panel, because LanguagePanel.Init looks for the tagged
            // canvas to hang itself under.
            Assets.Load<SceneObject>("pieces/canvas")!.Copy();
            UIManager.OpenPanel("LanguagePanel");
            Seconds(1);
        });
        Expect("title", Title, "Language");
        Step("pick Chinese", () => Tap("ChineseSimplified"));
        Expect("title", Title, "语言");
        Expect("saved", () => PlayerRuntimeData.PlayerLanguage(), (int)LanguageType.ChineseSimplified);
    }

    string Title() => Get<LanguagePanel>().BG.Child("TitleImg")!.GetBelow<Label>(true)!.Text;
}
