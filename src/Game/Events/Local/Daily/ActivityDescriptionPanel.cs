/*
 * Shows a countdown for the activity whose id the panel was opened with, and sends the player from
 * its button to the next level or to the selected one.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>One that runs out, and leads into a level.</summary>
public class ActivityDescriptionPanel : LocalActivityPanel
{
    // From the template
    public Countdown TimeTxt = null!;
    public int SelectedLevel;   // without one, the newest level

    public int timeID;

    protected virtual string IdKey => "TimeID";

    /// <summary>
    /// Null, or text that is no number, gives 0.
    /// </summary>
    public void FillInfo(string str) => timeID = int.TryParse(str, out var id) ? id : 0;

    public override void RefreshInfo()
    {
        // Without the parameter, timeID keeps the value it had.
        if (mParam?.GetParam(IdKey) is string id)
            FillInfo(id);
        UpdateRemainTime(timeID);
    }

    public void UpdateRemainTime(int actype) => TimeTxt.Ask(() => SecondsLeft(actype), Common.GetActivityRemainTimeTxt);

    public override void EnterStart()
    {
        // Closed before the choice, so a locked level still ends with the panel gone.
        Close();
        if (SelectedLevel == 0)
        {
            NextLevel.Play();
            return;
        }
        if ((Common.ELevelStatus)PlayerRuntimeData.GetCityLevelStatus(SelectedLevel) is Common.ELevelStatus.LS_Lock or Common.ELevelStatus.LS_Passed3)
            return;
        PlayerRuntimeData.PlayerSelectedLevel = SelectedLevel;
        UIManager.OpenPanel("LevelSelectPanel");
    }

    /// <summary>
    /// Gives 0 when there is no map or it has no entry for the activity.
    /// </summary>
    static double SecondsLeft(int activity) => ActivityPanelNew.OnMap?.mLocalRemainSec.GetValueOrDefault(activity) ?? 0;
}
