/*
 * Names the events that a condition's type number is cast to. AchievementInfoTable.GetCondiMaxNum
 * uses Invalid and Activity as the bounds of its range, so a member added after Activity would
 * give 0 there.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchievementEventType
{
    EAET_Invalid = 0,
    EAET_SaledFoods = 1,
    EAET_FinishedLevel = 2,
    EAET_UsedIngredients = 3,
    EAET_UsableInCity = 4,
    EAET_UpgradeMachines = 5,
    EAET_UpgradeIngredients = 6,
    EAET_GetLikes = 7,
    EAET_SaledDishes = 8,
    EAET_Tasks = 9,
    EAET_Golds = 10,
    EAET_Diamons = 11,
    EAET_Combo = 12,
    EAET_UpgradeCount = 13,
    EAET_Activity = 14,
}
