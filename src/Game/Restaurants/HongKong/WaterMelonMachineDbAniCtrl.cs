/*
 * Shows as many blenders as the device has levels and starts them, idle animation first and then
 * work.
 */
namespace Tobrellan.Game;

/// <summary>The blenders over the glasses, one for each level.</summary>
public class WaterMelonMachineDbAniCtrl : Component
{
    public List<FoodMakeMachineDBAniCtrl> Handles = [];
    public int MachineLevel = -1;

    public override void OnFirstFrame()
    {
        MachineLevel = Get<DmDevice>()!.GetItemLevel();
        Object.AllBelow(Handles, hidden: true);
        // The smaller number wins: level 3 with two handles shows two.
        for (var idx = 0; idx < Math.Min(MachineLevel, Handles.Count); idx++)
        {
            Handles[idx].Object.Shown = true;
            PlayIdleAni(idx);
            PlayWorkAni(idx);
        }
    }

    /// <summary>
    /// With the prop in use there is neither animation nor sound.
    /// </summary>
    public void PlayWorkAni(int idx)
    {
        if (PropManager.IsUseCutDownCookTime)
            return;
        Handles[idx].PlayDbWorkAni(MachineLevel, 1);
        VoiceManager.PlayBlender(true);
    }

    public void PlayIdleAni(int idx) => Handles[idx].PlayDbIdleAni(MachineLevel, 1);
}
