namespace Tobrellan.Game;

public partial class NewDeviceAnimHandle : Component;
