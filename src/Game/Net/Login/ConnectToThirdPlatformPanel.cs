namespace Tobrellan.Game;

[Pending]
public partial class ConnectToThirdPlatformPanel : WinBase;
