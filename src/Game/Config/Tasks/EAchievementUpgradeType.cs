/*
 * Tells machine upgrades from ingredient upgrades, starting at 1, so 0 is neither.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchievementUpgradeType
{
    EAUT_Machine = 1,
    EAUT_Ingredient = 2,
}
