namespace Tobrellan.Game;

/// <summary>The languages of the game; saves hold the numbers.</summary>
public enum LanguageType
{
    ChineseSimplified = 0,
    English = 1,
    German = 2,
    Russian = 3,
    Japanese = 4,
    Korean = 5,
    French = 6,
    ChineseTraditional = 7,
    Spain = 8,
    Portuguese = 9,
    Italian = 10,
    LanguageNum = 11,
}
