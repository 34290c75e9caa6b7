/*
 * Sends the player to the level that the activity table holds for the combo goal.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The longest combo, in the one level that counts it.</summary>
public sealed class ActivityMaxcomboPanel : LocalActivityPanel
{
    public override void EnterStart()
    {
        onOpenLevel();
        Close();
    }

    public void onOpenLevel()
    {
        var activities = PlayerRuntimeData.sLocalActMag;
        // Without a usable goal no level is set, and EnterStart still goes on to close the panel.
        if (!activities.IsUsableActivity(ELocalActType.ELAT_Maxcombo))
            return;
        var table = CDManager.Data<ActivityInfoTable>();
        activities.SetMaxComboLevel(table.getPointingAddress(table.getIDFromType((int)ELocalActType.ELAT_Maxcombo)));
        UIManager.OpenPanel("LevelSelectPanel");
    }
}
