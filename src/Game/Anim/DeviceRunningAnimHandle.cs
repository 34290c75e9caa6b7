namespace Tobrellan.Game;

public partial class DeviceRunningAnimHandle : Component;
