namespace Tobrellan.Game.ConfigureTable;

public enum OutputType
{
    BattlePass = 0,
    MixGiftPack = 2,
    PuzzleActivity = 3,
    Keys = 4,   // earned with so many keys in all
    City = 5,   // earned on coming to that city
}
