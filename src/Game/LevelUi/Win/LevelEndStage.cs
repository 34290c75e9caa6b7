/*
 * Brings a scripted run into a running kitchen, stops it and hands out new panels, so that the
 * stages derived from it need only fill and check them.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The whole game in a kitchen whose level has just begun.</summary>
public abstract class LevelEndStage : Stage
{
    protected void EnterLevel(int id) => Step($"enter level {id}", () =>
    {
        // Integer division drops the last digit: 10010041 becomes 1001004, and the remainder is 4.
        PlayerStand.Start(Run, Language, id / 10 % 1000);
        var level = PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(id)!;
        PlayerRuntimeData.PlayerLevelInfo(level.lvl, level.subLvl, true);
        Scenes.Replace($"GameScene{level.region}");
        Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning);
    });

    protected static void StopCooking()
    {
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        UIManager.ClosePanel("PlayerInfoPanel");
    }

    /// <summary>Without the one before it.</summary>
    protected T Fresh<T>() where T : WinBase
    {
        UIManager.GetExistencePanelByName<T>(typeof(T).Name)?.Object.Destroy();
        // Gives the destroyed panel time to go before the manager is asked for a new one.
        Seconds(0.1);
        return UIManager.GetPanelByName<T>(typeof(T).Name)!;
    }

    /// <summary>
    /// A missing object reads as empty text; one that is found must have a label.
    /// </summary>
    protected static string TextOf(string path) => World.Find(path)?.Get<Label>()!.Text ?? "";
}
