/*
 * Tells the two kinds of advertisement apart wherever they are loaded or recorded.
 */
namespace Tobrellan.Game.GameAds;

public enum AdType
{
    INTERSTITIAL,
    REWARDED_VIDEO,
}
