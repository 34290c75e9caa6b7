namespace Tobrellan.Game;

[Pending]
public partial class SlotSpriteChange : Component
{
    public Sprite? FirstStyleSprite;
    public Sprite? SecondStyleSprite;
    public Sprite? ThirdStyleSprite;
}
