namespace Tobrellan.Game;

[Pending]
public partial class BackpackPanel : WinBase;
