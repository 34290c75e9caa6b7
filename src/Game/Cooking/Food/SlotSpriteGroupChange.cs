namespace Tobrellan.Game;

/// <summary>Looks of food that follows two levels of another ingredient: nine of each kind.</summary>
public partial class SlotSpriteGroupChange : Component
{
    public Sprite[] FirstStyleSprites = [];
    public Sprite[] SecondStyleSprites = [];
    public Sprite[] ThirdStyleSprites = [];
}
