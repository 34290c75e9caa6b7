/*
 * Names kinds of currency; an unset value reads as Undefined, 0.
 */
namespace Tobrellan.Game;

public enum VirtualCurrency
{
    Undefined,
    Diamond,
    CityCoin,
    Boost,
    YachtCoin,
}
