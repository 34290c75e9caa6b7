/*
 * Separates using an item, buying it and going to the shop.
 */
namespace Tobrellan.Game;

public enum BuyItemContentType
{
    Use,
    Buy,
    GoShop,
}
