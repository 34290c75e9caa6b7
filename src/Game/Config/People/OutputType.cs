namespace Tobrellan.Game.ConfigureTable;

public enum OutputType
{
    BattlePass = 0,
    MixGiftPack = 2,
    PuzzleActivity = 3,
}
