namespace Tobrellan.Game;

[Pending]
public partial class LevelDebugDialog : WinBase;
