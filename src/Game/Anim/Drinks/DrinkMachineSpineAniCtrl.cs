using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A drink machine with a moving part of its own for each cup.</summary>
public partial class DrinkMachineSpineAniCtrl : MachineShow
{
    public ProductSpineAnimHandle[] SpineAnimHandle = [];   // one for each cup
    public bool IsPause;

    readonly bool[] SpineAnimIsPlay = new bool[3];

    protected override bool IsHeld => IsPause;

    protected override void OnLevelPause(bool paused) => IsPause = paused;

    public override void OnCreate() => PropManager.IsUsingProp_CookTime += ResetAll;

    public override void OnDestroy()
    {
        PropManager.IsUsingProp_CookTime -= ResetAll;
        base.OnDestroy();
    }

    public override void OnFirstFrame()
    {
        FollowLevel();
        for (var cup = 0; cup < SpineAnimHandle.Length; cup++)
            Show(SpineAnimHandle[cup].Live()?.Object, cup < Device.Level);
        if (PropManager.IsUseCutDownCookTime)
            ResetAll();
        for (var cup = 0; cup < Device.Level; cup++)
            DrinkMachineDoSth(cup);
    }

    public void DrinkMachineDoSth(int count)
    {
        if (PropManager.IsUseCutDownCookTime || !IsActive)
            return;
        if (count < 0 || count >= SpineAnimIsPlay.Length)
        {
            Log.Error($"{Name} has no cup {count}");
            return;
        }
        Stop($"Pour{count}");
        Run(Pour(count), $"Pour{count}");
    }

    IEnumerator<Wait> Pour(int cup)
    {
        VoiceManager.PlayCoffeeMachine(true);
        SpineAnimIsPlay[cup] = true;
        Play(cup, "work");
        yield return Working(CDManager.Data<MachineInfoTable>().GetDeviceProductTime(Device.TableId, Device.Level));
        Play(cup, "idle");
        SpineAnimIsPlay[cup] = false;
        if (!SpineAnimIsPlay.Contains(true))
            VoiceManager.PlayCoffeeMachine(false);
    }

    void Play(int cup, string clip)
    {
        if (At(SpineAnimHandle, cup).Live() is { Object.Shown: true } part)
            part.PlayDrangonAnimation(clip + Device.Level, 1);
    }

    public void ResetAll()
    {
        StopAll();
        VoiceManager.PlayCoffeeMachine(false);
        VoiceManager.PlayColaMachine(false);
        for (var cup = 0; cup < SpineAnimHandle.Length; cup++)
            Play(cup, "idle");
        Array.Clear(SpineAnimIsPlay);
    }
}
