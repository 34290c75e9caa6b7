/*
 * Tells ways of watching ads apart; unset means NormalWatch, 0.
 */
namespace Tobrellan.Game;

public enum WatchAdsType
{
    NormalWatch,
    WatchMore,
}
