namespace Tobrellan.Game;

/// <summary>The block where pork is sliced before it goes on the grills.</summary>
public class BarbecueSandwichMachineManager : BaseProductManager
{
    const float sliceTime = 1;   // seconds

    Action? sliced;

    public bool IsCuttingMeat => IsWorking();

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        maxWorkingTime = sliceTime;
    }

    public void PlayQierouAnim(Action then)
    {
        sliced = then;
        Run(StartMaking());
    }

    public override void WorkDone()
    {
        state = EMachineState.EMS_Idle;
        sliced?.Invoke();
    }
}
