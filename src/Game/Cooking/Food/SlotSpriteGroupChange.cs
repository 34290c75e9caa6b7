namespace Tobrellan.Game;

/// <summary>Looks of food that follows two levels of another ingredient: up to nine of each kind, of which the last also stands for those that are missing.</summary>
public partial class SlotSpriteGroupChange : Component
{
    public Sprite[] FirstStyleSprites = [];
    public Sprite[] SecondStyleSprites = [];
    public Sprite[] ThirdStyleSprites = [];
}
