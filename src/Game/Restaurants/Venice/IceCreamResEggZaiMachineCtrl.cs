namespace Tobrellan.Game;

/// <summary>The waffle iron rattles its lid while a baked waffle is on its way to burn.</summary>
public class IceCreamResEggZaiMachineCtrl : Component
{
    const float rattleEvery = 1.4f;   // seconds

    MachineMotion motion = null!;
    float untilRattle;

    public override void OnFirstFrame() => motion = Child(MachineMotion.Path)!.Get<MachineMotion>()!;

    public override void OnFrame()
    {
        if (motion.Now != MachineMotion.Stage.Done || PropManager.IsUseNoBurn)
            untilRattle = rattleEvery;
        else if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
            untilRattle -= Clock.Delta;
        if (untilRattle <= 0)
            ShowIsBurning();
    }

    public void ShowIsBurning()
    {
        untilRattle = rattleEvery;
        motion.Play("burning");
    }
}
