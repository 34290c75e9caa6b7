/*
 * Numbers the kinds of bought gift, with values written out.
 */
namespace Tobrellan.Game.DremloFile;

public enum EBoughtGiftType
{
    EBGT_Beginner = 0,
    EBGT_Notice = 1,
    EBGT_SpecialOffer = 2,
    EBGT_ImageMessage = 3,
    EBGT_TotalCount = 3,
}
