/*
 * Selects how isCurrentActivity tests an activity: by dates, by weekdays or by an offer's end
 * time.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EActivityOpenType
{
    EAOT_Date = 1,
    EAOT_Week = 2,
    EAOT_GameCall = 3,
}
