namespace Tobrellan.Game;

/// <summary>The clock of a machine that cooks one thing at a time, in one or more stages, and may burn it.</summary>
public partial class CommonCountDownCtr : Component
{
    public delegate void CountDownCallBack();

    public enum TargetState
    {
        Empty = 0,
        Working = 1,
        WorkDone = 2,
        Burn = 3,
    }
}
