/*
 * Holds three independent sprite lists, each empty until it is assigned.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SlotSpriteGroupChange : Component
{
    public Sprite[] FirstStyleSprites = [];
    public Sprite[] SecondStyleSprites = [];
    public Sprite[] ThirdStyleSprites = [];
}
