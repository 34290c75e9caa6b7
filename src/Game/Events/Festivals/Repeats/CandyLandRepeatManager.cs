/*
 * Gives lesson 2655 when the cycle is full.
 */
namespace Tobrellan.Game;

public sealed class CandyLandRepeatManager : ActivityRepeatManager
{
    protected override int FullLesson => 2655;
}
