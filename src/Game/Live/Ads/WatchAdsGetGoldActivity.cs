namespace Tobrellan.Game;

[Pending]
public partial class WatchAdsGetGoldActivity : Singleton<WatchAdsGetGoldActivity>
{
    public void SetFailedCount(bool isWin) { }
    public bool CheckActivityIsActive() => false;
}
