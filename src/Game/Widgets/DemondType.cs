/*
 * Tells kinds of demand apart; Gold to Dish are 0 to 2, RainbowHeart is 7.
 */
namespace Tobrellan.Game;

public enum DemondType
{
    Gold,
    Good,
    Dish,
    RainbowHeart = 7,
}
