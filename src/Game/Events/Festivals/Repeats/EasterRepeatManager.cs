/*
 * Gives lesson 2610 when the cycle is full.
 */
namespace Tobrellan.Game;

public sealed class EasterRepeatManager : ActivityRepeatManager
{
    protected override int FullLesson => 2610;
}
