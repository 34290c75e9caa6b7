namespace Tobrellan.Game;

/// <summary>A cocktail machine: a device that works again from each drink on.</summary>
public partial class CockTailAniCtrl : DeviceRunningAnimHandle
{
    public void PlayRunningAnim() => PlayRunningAnim(isAddOverCookTime: false);

    public void RealEnd() => StopAllDeviceAnim();
}
