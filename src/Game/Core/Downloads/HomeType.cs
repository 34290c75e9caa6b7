namespace Tobrellan.Game;

/// <summary>The yacht's floors, as far as they are downloaded by themselves.</summary>
public enum HomeType
{
    Home_1 = 1,
    Home_2 = 2,
    Home_3 = 3,
    Home_Activity = 4,
}
