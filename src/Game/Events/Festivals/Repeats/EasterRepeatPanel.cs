/*
 * Gives lesson 2611 after the gift, once the levels are back.
 */
namespace Tobrellan.Game;

public sealed class EasterRepeatPanel : ActivityMapRepeatPanel
{
    protected override int GiftLesson => 2611;
}
