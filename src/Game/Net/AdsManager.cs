/*
 * Answers that no rewarded ad is ready, whatever the placement.
 */
namespace Tobrellan.Game.GameAds;

[Pending]
public partial class AdsManager
{
    public static bool IsRewardedAdReady(AdPlacement adPlacement) => false;
}
