/*
 * Numbers the activities; code casts these values to int for table lookups, so a member put in
 * between shifts those that follow it.
 */
namespace Tobrellan.Game;

public enum ELocalActType
{
    ELAT_None,
    ELAT_DayAct,
    ELAT_ScoreTop,
    ELAT_RankTop,
    ELAT_Drink,
    ELAT_Maxcombo,
    /// <summary>
    /// Has the same value as ELAT_Maxcombo.
    /// </summary>
    ELAT_Num = 5,
    ELAT_BeginnerGift = 8,
    ELAT_WatchAds,
    ELAT_NoticeGiftDialog,
    ELAT_NoticeExDialog,
    ELAT_NoticeLeDialog,
    ELAT_Uninterrupt = 1000,
    ELAT_Fruit,
}
