/*
 * Numbers activity goals in two ranges: counts from 11, combos from 21.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchievementActivityType
{
    EAAT_PepperCount = 11,
    EAAT_AppleCount = 12,
    EAAT_BananeCount = 13,
    EAAT_DrinkCount = 14,
    EAAT_MaxCombo = 21,
    EAAT_MaxComboGold = 22,
}
