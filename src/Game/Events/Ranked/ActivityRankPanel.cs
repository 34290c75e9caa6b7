namespace Tobrellan.Game;

[Pending]
public partial class ActivityRankPanel : WinBase;
