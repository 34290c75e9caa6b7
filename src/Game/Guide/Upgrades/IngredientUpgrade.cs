/*
 * Lets the shared shelf card stand for an ingredient, by its game id.
 */
namespace Tobrellan.Game.IngredientSystem;

public class IngredientUpgrade : UpgradableObject
{
    public int IngredientGameID;

    public override ItemType Type => ItemType.Ingredient;
    public override int GetGameId() => IngredientGameID;
}
