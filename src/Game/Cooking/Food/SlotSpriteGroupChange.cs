namespace Tobrellan.Game;

/// <summary>The same with a picture for each level of that ingredient, of which the last also stands for those that are missing.</summary>
public partial class SlotSpriteGroupChange : Component
{
    public Sprite[] FirstStyleSprites = [];
    public Sprite[] SecondStyleSprites = [];
    public Sprite[] ThirdStyleSprites = [];

    public Sprite? Style(int index, int level)
    {
        var levels = index switch { 0 => FirstStyleSprites, 1 => SecondStyleSprites, _ => ThirdStyleSprites };
        return levels.Length == 0 ? null : levels[Math.Clamp(level, 1, levels.Length) - 1];
    }
}
