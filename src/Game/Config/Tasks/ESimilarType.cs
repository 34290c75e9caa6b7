/*
 * Names the groups by which DailyTaskInfoTable pools its task types; Max is the bound above them,
 * not a group.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum ESimilarType
{
    Once = 0,
    Restaurant = 1,
    Consume = 2,
    StackWinningAndCombo = 3,
    Decoration = 4,
    Heart = 5,
    Guild = 6,
    Social = 7,
    Activity = 8,
    FestivalActivity = 9,
    Max = 10,
}
