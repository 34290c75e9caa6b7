namespace Tobrellan.Game;

[Pending]
public partial class BuildingRewardPanel : WinBase;
