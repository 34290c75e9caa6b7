namespace Tobrellan.Game;

/// <summary>Notices that wait, and steps that are taken only the first time.</summary>
public enum EGameNoticeType
{
    EGNT_All = -1,
    EGNT_Boost = 0,
    EGNT_Achi = 1,
    EGNT_Home = 2,
    EGNT_Map = 3,
    EGNT_MiniGameSlotMachine = 4,
    EGNT_MiniGameDollMachine = 5,
    EGNT_FirstEnterGame = 6,
    EGNT_FirstOpenSlotMachine = 7,
    EGNT_FirstActiveNew = 8,
    EGNT_FirstWatchAD = 9,
    EGNT_FirstChargePackage = 10,
    EGNT_FirstCharge = 11,
    EGNT_FirstQuestionnaire = 12,
    EGNT_FirstCheckEmoji = 13,
}
