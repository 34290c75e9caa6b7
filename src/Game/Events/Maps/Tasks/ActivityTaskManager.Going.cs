/*
 * Leads the player from a task's button to the place where the task is done. GoToTaskTarget closes
 * the task panel and then chooses by the task's type and by whether the active scene is an event
 * map, where level tasks open a level of that map at once.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.ConfigureTable.EActivityTaskType;

namespace Tobrellan.Game;

// The button of a task leads to where it is done.
public partial class ActivityTaskManager
{
    /// <summary>
    /// Decided by the scene's name alone, so event maps must keep this part in theirs.
    /// </summary>
    static bool IsOnLand => Scenes.Active.Name.Contains(ActivityScenePreName);

    /// <summary>The yacht and the day's tasks are reached from a city only.</summary>
    public static bool CanGoTo(EActivityTaskType type) => !IsOnLand || type is not (DailyTaskCompleteNum or ReplaceSkin or PlaySlot);

    /// <summary>
    /// Types without a case, and those whose condition fails, only close the panel. The conditions
    /// below repeat the rule of CanGoTo, so the two must change together.
    /// </summary>
    public void GoToTaskTarget(EActivityTaskType dtType)
    {
        if (dtType == EDTT_Invalid)
            return;
        UIManager.ClosePanel(Panel);
        var isOnMap = IsOnLand;
        switch (dtType)
        {
            case Christmas_SweetHouse or Christmas_Chicken or Christmas_Gingersnap or Christmas_GrenadineJuice or ChristamsRestOfferDish or ChristmasPassedCheckPoint:
                if (isOnMap)
                    OpenFirstLevel();
                else
                    Global.JumpActivitySceneAsync(EActivityCityType.Christmas, isAdditive: true);
                break;
            case ServeCustomer or WinningStreak or OfferDish or GetDiamond:
                if (isOnMap)
                    OpenFirstLevel();
                else
                    DailyTaskManager.Instance.OpenCurMaxLevel();
                break;
            case WatchAds:
                // The panel was closed above, so the callback opens it again.
                AdOffer.Watch(AdPlacement.RewardedVideoDailyTask, null, static () => UIManager.OpenPanel(Panel));
                break;
            case DailyTaskCompleteNum when !isOnMap:
                UIManager.OpenPanel("DailyTaskDialog");
                break;
            case ReplaceSkin or PlaySlot when !isOnMap && PlayerRuntimeData.ShipShopType() != 0:
                Global.SailToHome();
                break;
        }
    }

    static void OpenFirstLevel()
    {
        // Takes the first of the preselected levels; an empty list or an invalid level opens
        // nothing.
        if (FestivalActivityData.Instance.GetActivityRestaurantPreSelectLevels(PlayerRuntimeData.PlayerSelectedWorld, -1) is [var level, ..] && PlayerRuntimeData.IsVaildLevel(level))
            UIManager.CheckOpenActivityLevelPanel(level, false);
    }
}
