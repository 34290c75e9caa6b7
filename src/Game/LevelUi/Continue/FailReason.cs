/*
 * Reasons for a failed level; their numbers key the already-shown flags.
 */
namespace Tobrellan.Game;

public enum FailReason
{
    Angry,
    Abandon,
    Burned,
    TimeOver,
    GoldLack,
    GoodLack,
    DishLack,
    TipLack,
    FruitLack,
    DrinkLack,
    CustomerOver,
    RainbowHeartLack,
}
