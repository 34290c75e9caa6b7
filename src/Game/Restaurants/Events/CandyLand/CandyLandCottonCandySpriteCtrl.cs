namespace Tobrellan.Game;

/// <summary>Cotton candy in the shape and colour that were chosen.</summary>
public partial class CandyLandCottonCandySpriteCtrl : Component
{
    public SceneSprite? spriteRenderer;
    public Sprite[] xinSpriteArray = [];
    public Sprite[] zhuaSpriteArray = [];
    public Sprite[] xiongSpriteArray = [];

    public void SetCottonCandySprite(int slot_1, int slot_2)
    {
        if (spriteRenderer is null)
            return;
        var shapes = slot_1 switch { 4 => xinSpriteArray, 5 => zhuaSpriteArray, _ => xiongSpriteArray };
        spriteRenderer.Enabled = slot_2 <= 3;
        if (slot_2 < 1 || slot_2 > shapes.Length)
            return;
        var picture = spriteRenderer.Sprite = shapes[slot_2 - 1];
        if (spriteRenderer.Get<DmProduct>() is { } sugar)   // which shows its own when it is done
            sugar.NormalSprites = [picture, picture, picture];
    }
}
