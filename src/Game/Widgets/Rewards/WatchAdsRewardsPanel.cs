namespace Tobrellan.Game;

[Pending]
public partial class WatchAdsRewardsPanel : WinBase;
