/*
 * Gives lesson 1 when the cycle is full and opens its panel without queueing.
 */
namespace Tobrellan.Game;

public sealed class WestworldRepeatManager : ActivityRepeatManager
{
    protected override int FullLesson => 1;
    protected override bool PanelIsQueued => false;
}
