/*
 * Opens the win panel without entering a level: it loads the configuration, sets up a blank
 * English player and a canvas, then checks the gold total.
 */
namespace Tobrellan.Game;

/// <summary>The prizes of a won level, with long numbers.</summary>
public sealed class WinStage : Stage
{
    protected override void Play()
    {
        Step("start the game", () =>
        {
            ConfigureTable.CDManager.LoadConfig();
            PlayerRuntimeData.SaveDataRef = new() { LanguageType = (int)LanguageType.English };
            PlayerRuntimeData.ForbidSaveData = true;
            LanguageManager.Instance.LoadLanguageConfig();
            // The panel's Init looks for the canvas by its tag, so this has to come first.
            Assets.Load<SceneObject>("pieces/canvas")!.Copy();
        });
        Step("win a hard level", () =>
        {
            var panel = UIManager.GetPanelByName<GameWinPanel>("GameWinPanel")!;
            panel.FillInfo(12480, 1140, 5, 3320, 1, 0, false, 2, false, 101903, 12);
            UIManager.OpenPanel("GameWinPanel", null, null, false, true);
            Seconds(7);
        });
        // The sum of 12480 gold, 1140 in tips and 3320 from combos.
        Expect("gold", () => Get<GameWinPanel>().WinRewardDic[WinRewardType.EWRT_Gold].RewardText!.Text, "16940");
    }
}
