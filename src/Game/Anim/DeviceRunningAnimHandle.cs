namespace Tobrellan.Game;

[Pending]
public partial class DeviceRunningAnimHandle : Component
{
    public void PlayEndAnim() { }
}
