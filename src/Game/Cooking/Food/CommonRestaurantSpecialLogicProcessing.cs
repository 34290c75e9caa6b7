/*
 * Gives foods in one dish another picture when their partners call for it. A style from the
 * kitchen file goes first; otherwise a food with a CommonDualIngredientGradeStyleCtr is dressed by
 * the levels of two ingredients.
 */
namespace Tobrellan.Game;

/// <summary>Foods whose looks depend on what lies with them.</summary>
public static partial class CommonRestaurantSpecialLogicProcessing
{
    public static void CheckSpecialProduct(Dictionary<int, DmProduct> IngredientGroupDic, List<int> IngredientGroupList, IngredientGroup? ingredientGroup)
    {
        if (IngredientGroupDic.Count < 2 || KitchenFile.Of(PlayerRuntimeData.LevelRegion) is not { } file)
            return;
        var dish = new LaidDish(IngredientGroupDic, IngredientGroupList);
        foreach (var food in IngredientGroupDic.Values)
        {
            // The last style whose food is in the dish wins: with both foods of two styles
            // present, it is index 1. Without a match the other branch gets its turn.
            if (file.FoodOf(food.IngredientGameID)?.styles is { Count: > 0 } styles && styles.FindLastIndex(other => dish[other] is not null) is >= 0 and var style)
                Wear(food, food.Get<SlotSpriteChange>()?.Style(style) ?? food.Get<SlotSpriteGroupChange>()?.Style(style, Level(styles[style])));
            else if (food.Get<CommonDualIngredientGradeStyleCtr>() is { } looks)
                Wear(food, looks.Look(Level(food.IngredientGameID), Level(looks.secondSlotId)));
        }
    }

    static int Level(int food) => PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, food);

    static void Wear(DmProduct food, Sprite? picture)
    {
        if (picture is null)
            return;
        // The same picture for three levels, so a later Show of NormalSprites keeps this look.
        food.NormalSprites = [picture, picture, picture];
        if (food.Get<SceneSprite>() is { } shown)
            shown.Sprite = picture;
    }
}
