/*
 * Times the sounds of a machine with a run of its own: one sound as the run begins, another as it
 * ends. The run is set up once, on creation, and each start sends it off anew.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What a machine for sweets sounds like: rattling, and a jingle as it ends.</summary>
public class CandyLandCandyMatchineSoundCtrl : Component
{
    const float jingle = 1, laterByLevel = 0.2f;   // seconds

    readonly TimedRun rattling = new() { StepTime = 3, IdleWhenDone = true, IfNoTime = NoTime.Stop };

    public int deviceID = -1;

    public float maxWorkingTime { get => rattling.StepTime; set => rattling.StepTime = value; }

    public override void OnCreate()
    {
        rattling.Name = Name;
        rattling.Began = StartWorkSound;
        rattling.Finished = WorkDoneSound;
        if (deviceID == -1)
            return;
        var level = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, deviceID);
        // One second short of the work, so that the jingle still falls into it: 5 seconds at level
        // 2 give 5 + 0.4 - 1 = 4.4.
        maxWorkingTime = Math.Max(0, CDManager.Data<MachineInfoTable>().WorkSeconds(deviceID) + (level * laterByLevel) - jingle);
    }

    public void StartPlayWorkSound()
    {
        if (PropManager.IsUseCutDownCookTime)
        {
            // No run is started here, so the rattling is left out.
            WorkDoneSound();
            return;
        }
        rattling.Take();
        Run(rattling.Go());
    }

    public virtual void StartWorkSound() => VoiceManager.PlayCandyMachine1(true);
    public virtual void WorkDoneSound() => VoiceManager.PlayCandyMachine2(true);
}
