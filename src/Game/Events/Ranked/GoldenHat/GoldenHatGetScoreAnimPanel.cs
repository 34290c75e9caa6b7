namespace Tobrellan.Game;

[Pending]
public partial class GoldenHatGetScoreAnimPanel : WinBase;
