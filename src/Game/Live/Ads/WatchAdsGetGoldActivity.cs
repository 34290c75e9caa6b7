/*
 * Holds the Consecutive counter that the gold ad report sends as adClickTimes, and answers that
 * the activity is not active.
 */
namespace Tobrellan.Game;

[Pending]
public partial class WatchAdsGetGoldActivity : Singleton<WatchAdsGetGoldActivity>
{
    public int Consecutive;

    public void SetFailedCount(bool isWin) { }
    public bool CheckActivityIsActive() => false;
}
