namespace Tobrellan.Game;

/// <summary>Pictures of food that changes with the levels of two ingredients.</summary>
public partial class CommonDualIngredientGradeStyleCtr : Component
{
    public int secondSlotId;
    public List<Sprite> Level1 = [];
    public List<Sprite> Level2 = [];
    public List<Sprite> Level3 = [];

    public Sprite? Look(int list, int index) =>
        (list switch { 1 => Level1, 2 => Level2, 3 => Level3, _ => null }) is { } looks && index >= 1 && index <= looks.Count ? looks[index - 1] : null;
}
