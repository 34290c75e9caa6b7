/*
 * Numbers the shop names from 0 (NONE) to 5 (FIRST_CHARGE).
 */
namespace Tobrellan.Game;

public enum EShopName
{
    NONE,
    GAME_STORE,
    SPECIAL_OFFER_,
    BEGINNER_OFFER,
    FAIL_MINI_STORE,
    FIRST_CHARGE,
}
