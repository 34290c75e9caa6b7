/*
 * Numbers the states of a shop item from 1, so that a default zero matches none of them.
 */
namespace Tobrellan.Game;

public enum ShopItemState
{
    SIS_CanExchange = 1,
    Sis_IsNotEnoughCoin = 2,
    SIS_InRecovery = 3,
    SIS_CanNotExchangey = 4,
}
