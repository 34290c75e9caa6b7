namespace Tobrellan.Game;

/// <summary>Kinds of events that the device runs by itself.</summary>
public enum ELocalActType
{
    ELAT_None = 0,
    ELAT_DayAct = 1,
    ELAT_ScoreTop = 2,
    ELAT_RankTop = 3,
    ELAT_Drink = 4,
    ELAT_Uninterrupt = 1000,
}
