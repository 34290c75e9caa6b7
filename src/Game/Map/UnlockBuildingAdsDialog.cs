namespace Tobrellan.Game;

[Pending]
public partial class UnlockBuildingAdsDialog : WinBase;
