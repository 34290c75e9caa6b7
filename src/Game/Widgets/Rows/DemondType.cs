/*
 * Names the kinds of payment; LevelDemandFlyItem picks its trail's colour by them.
 */
namespace Tobrellan.Game;

public enum DemondType
{
    Gold,
    Good,
    Dish,
    Tips,
    Dombo,
    Fruit,
    Ingot,
    RainbowHeart,
}
