/*
 * Leads the player from a puzzle task to the place where it can be done. GoToTaskTarget closes the
 * puzzle panel and then opens the guild, the daily tasks, the shop or the next level, depending on
 * the task's type.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game;

// The way to where a task can be done
public partial class PuzzleActivityManager
{
    /// <summary>Days only pass.</summary>
    public static bool LeadsAnywhere(PuzzleTaskType type) => type is not (PuzzleTaskType.Invalid or PuzzleTaskType.AccumulatedLogin);

    public void GoToTaskTarget(PuzzleTaskType type)
    {
        // Left before the panel is closed, so an invalid task changes nothing on the screen.
        if (type == PuzzleTaskType.Invalid)
            return;
        UIManager.ClosePanel(PanelName);
        switch (type)
        {
            case PuzzleTaskType.SpeechesOfTheGuild or PuzzleTaskType.GivesEnergyToGuildMembers:
                GoToGuild();
                break;
            case PuzzleTaskType.CompleteDailyTasks:
                GoToDailyTask();
                break;
            case PuzzleTaskType.AnyPurchase:
                GoToShop();
                break;
            // Any type not named above is done by playing levels. A login task matches no case:
            // the panel closes and nothing opens in its place.
            case not PuzzleTaskType.AccumulatedLogin:
                OpenCurMaxLevel();
                break;
        }
    }

    public void GoToGuild() => GuildManager.Instance.MainPanelOpen(GuildPanelMark.Default);
    public void GoToDailyTask() => UIManager.OpenPanel("DailyTaskDialog");
    public void GoToShop() => UIManager.OpenPanel("ShopPanel");

    public void OpenCurMaxLevel() => NextLevel.Play();
}
