namespace Tobrellan.Game;

/// <summary>Starts by itself after a while, so that several figures don't move in step.</summary>
public partial class SpineAnimRandomDelay : TouchAnimBase
{
    public float MinDelay;
    public float MaxDelay = 2;

    public override void OnFirstFrame() => After(Rand.Float(MinDelay, MaxDelay), () => SwitchState(EAnimState.EAS_Start));
}
