/*
 * Gives lesson 2 after the gift, once the levels are back.
 */
namespace Tobrellan.Game;

public sealed class WestworldRepeatPanel : ActivityMapRepeatPanel
{
    protected override int GiftLesson => 2;
}
