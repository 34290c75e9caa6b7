namespace Tobrellan.Game;

/// <summary>Three looks of food that follows another ingredient: the kitchen file's "styles" names which.</summary>
public partial class SlotSpriteChange : Component
{
    public Sprite? FirstStyleSprite;
    public Sprite? SecondStyleSprite;
    public Sprite? ThirdStyleSprite;

    public Sprite? Style(int index) => index switch { 0 => FirstStyleSprite, 1 => SecondStyleSprite, _ => ThirdStyleSprite };
}
