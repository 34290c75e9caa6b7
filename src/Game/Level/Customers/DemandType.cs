/*
 * Separates tower dishes from others: CustomerManager chooses Special_Tower when GetDishSub lists
 * anything.
 */
namespace Tobrellan.Game;

public enum DemandType
{
    Normal = 0,
    Special_Tower = 1,
}
