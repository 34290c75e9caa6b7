/*
 * Gives lesson 2656 after the gift, once the levels are back.
 */
namespace Tobrellan.Game;

public sealed class CandyLandRepeatPanel : ActivityMapRepeatPanel
{
    protected override int GiftLesson => 2656;
}
