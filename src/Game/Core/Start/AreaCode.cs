/*
 * Gives three areas of the game distinct constant numbers.
 */
namespace Tobrellan.Game;

public static class AreaCode
{
    public const int UI = 1;
    public const int CHARACTER = 2;
    public const int AUDIO = 3;
}
