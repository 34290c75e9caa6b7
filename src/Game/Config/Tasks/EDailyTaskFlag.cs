/*
 * Marks a daily task row as closed, normal, difficult or, at 999, a progress gift.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EDailyTaskFlag
{
    EDTF_Close = 0,
    EDTF_Normal = 1,
    EDTF_Difficult = 2,
    EDTF_Target = 999,
}
